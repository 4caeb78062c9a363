import QtQuick
import Tarvik
import "widgets"

// What the host wears at home; the one who wears it becomes the host.
CharacterRoomChoice { wardrobe: true; title: Game.text("ui_character_room_host"); setText: Game.text("ui_character_room_host_ok") }
