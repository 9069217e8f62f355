/** What most levels are built on, fetched while the player still chooses. */
import 'Script/Game/Level';
import 'Script/Game/Tool';
