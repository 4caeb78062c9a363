// What the game may be told at its start: name, value and what it does, one to a line. ./play reads them here, too:
// it refuses others before it builds anything.
OPTION("server", "URL", "plays against the game server there, one player at a time")
OPTION("data", "DIR", "keeps the player's files and the local server's state there")
OPTION("fresh", "", "begins anew: forgets the player and the local server's state")
OPTION("language", "ja|en", "from now on; a new player begins in that of the system")
OPTION("debug", "", "shows the floating button of the workshop")
OPTION("version", "", "tells which one this is")
