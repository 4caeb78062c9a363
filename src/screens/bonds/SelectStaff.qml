import QtQuick
import Tarvik
import "widgets"

// Whose room.
CharacterRoomChoice { title: Game.text("ui_character_room_select"); setText: Game.text("ui_character_room_select_ok") }
