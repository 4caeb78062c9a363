#pragma once
#include "base/pending.h"
#include "base/task.h"
#include <QCoreApplication>
#include <QThreadPool>

// Runs `work` on another thread and hands its result back on this one. The work owns all that it uses: it goes on to
// its end, whether or not somebody still waits.
template <class F, class T = std::invoke_result_t<F>> Call<T> inBackground(F work) {
    struct Job {
        F work;
        T result{};
        std::exception_ptr failure;
        Completion<T> finished;
        Pending pending;
    };
    static auto* here = new QObject; // outlives the application, whose end waits for the workers
    auto* job = new Job{std::move(work)};
    auto call = job->finished.wait();
    QThreadPool::globalInstance()->start([job] {
        try {
            job->result = job->work();
        } catch (...) { job->failure = std::current_exception(); }
        QMetaObject::invokeMethod(
            here,
            [job] {
                std::unique_ptr<Job> end(job);
                if (job->failure) job->finished.fail(job->failure);
                else job->finished.set(std::move(job->result));
            },
            Qt::QueuedConnection);
    });
    return call;
}
