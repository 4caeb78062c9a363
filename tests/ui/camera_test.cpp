/*
 * Drives a CameraController with simulated fingers and a wheel, then checks its size, its position
 * and the taps it reports. SetUp() builds the world and the camera, calls Init() and subscribes
 * `clicks`, so that each test starts with an empty list and the widest view.
 */
#include "interface.h"
#include "ui/restaurant/camera.h"

// A world of 3840 by 2160 units under a camera of 1920 by 1080: the widest view shows all of it.
struct CameraTest : Ui {
    CameraController* camera = nullptr;
    std::vector<QPointF> clicks;
    Owner listener;

    void SetUp() override {
        Ui::SetUp();
        camera = make<CameraController>(R"(C.CameraController {
            objectName: "camera"; width: 1920; height: 1080; _maxZoomSize: 99; _content: Qt.rect(0, 0, 3840, 2160)
            _world: world; Item { id: world; width: 3840; height: 2160 } })");
        camera->setPosition({0, 0});
        camera->Init();
        camera->OnClickAsObservable().subscribe(
            listener, [this](const CameraController::TouchData& touch) { clicks.push_back(touch.WorldPoint); });
    }
};

TEST_F(CameraTest, AFingerMovesTheViewAsFarAsThereIsSomething) {
    // Size is half the height in view, in hundreds of units: 10.8 shows 2160 units, and 5.4 shows
    // 1080, where a pixel equals a unit.
    EXPECT_NEAR(camera->Size(), 10.8, 0.01);
    camera->Zoom({960, 540}, 5.4);
    EXPECT_EQ(camera->CameraPosition(), QPointF(1920, 1080));
    finger.drag("camera", {-300, 100});
    EXPECT_GT(camera->CameraPosition().x(), 2400); // it glides on
    EXPECT_LT(camera->CameraPosition().x(), 2500);
    finger.drag("camera", {-900, 0});
    finger.drag("camera", {-900, 0});
    // At size 5.4 the view is 1920 wide, so its middle stops 960 before the edge of the world:
    // 3840 - 960 = 2880.
    EXPECT_NEAR(camera->CameraPosition().x(), 2880, 1e-6);
    EXPECT_TRUE(clicks.empty());

    camera->Draggable = false; // nothing moves, and every release counts as a tap
    finger.drag("camera", {300, 0});
    EXPECT_NEAR(camera->CameraPosition().x(), 2880, 1e-6);
    EXPECT_EQ(clicks.size(), 1u);
}

TEST_F(CameraTest, ATapTellsThePlaceInTheWorld) {
    camera->Zoom({0, 0}, 5.4);
    finger.touch({100, 200});
    ASSERT_EQ(clicks.size(), 1u);
    EXPECT_NEAR(clicks[0].x(), 100, 1e-6);
    EXPECT_NEAR(clicks[0].y(), 200, 1e-6);
}

TEST_F(CameraTest, TwoFingersAndTheWheelZoom) {
    finger.pinch("camera", 2);
    EXPECT_NEAR(camera->Size(), 5.4, 0.01);
    EXPECT_NEAR(camera->CameraPosition().x(), 1920, 1); // about the middle of the fingers
    double least = camera->Size();
    Owner watch;
    // The camera and `least` are parameters, not captures, because the coroutine outlives this
    // temporary lambda. `least` is declared before `watch`, so it is still there when the Owner
    // goes.
    watch.start([](CameraController* camera, double& least) -> Task<> {
        for (;; co_await nextFrame()) least = std::min(least, camera->Size());
    }(camera, least));
    finger.pinch("camera", 8); // below the smallest size it resists, and springs back
    finger.step(0.2);
    EXPECT_LT(least, 3);
    EXPECT_GE(least, 2.5);
    EXPECT_NEAR(camera->Size(), 3, 1e-6);
    finger.wheel("camera", -20);
    EXPECT_NEAR(camera->Size(), 10.8, 0.01);
    EXPECT_TRUE(clicks.empty());
}

TEST_F(CameraTest, ItGoesWhereItIsSent) {
    bool arrived = false;
    camera->StartZoomingAndCentering({1000, 700}, 4, 0.5);
    finger.step(0.6);
    EXPECT_NEAR(camera->Size(), 4, 1e-6);
    EXPECT_NEAR(camera->CameraPosition().x(), 1000, 1e-6);
    camera->StartCentering({3840, 0}, 0.2, [&] { arrived = true; });
    finger.step(0.3);
    EXPECT_TRUE(arrived);
    // At size 4 the view is 800 high and about 1422 wide, so its middle stops near (3129, 400)
    // instead of (3840, 0).
    EXPECT_NEAR(camera->ScreenToWorldPoint({1920, 0}).x(), 3840, 1e-6); // no further than the edge
    EXPECT_NEAR(camera->ScreenToWorldPoint({1920, 0}).y(), 0, 1e-6);
}
