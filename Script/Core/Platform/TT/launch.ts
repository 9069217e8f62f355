import { Constant } from 'Script/Game/Data/Constant';
import { GameData } from 'Script/Game/Data/GameData';
import { GameUser } from 'Script/Game/Data/GameUser';
import type { LaunchOptions } from '../common/api';

const liveRooms: unknown[] = ['103010', '023010'];
const issuers: unknown[] = ['023002', '023001', '103001', '103002'];
const pushCards: unknown[] = ['023040', '103040'];

/** Where in the app the game was opened decides its first screen, and the cards that call players back bring gifts. */
export function heedLaunch({ scene, query }: LaunchOptions = {}): void {
  const user = GameUser.getInstance();
  if (liveRooms.includes(scene)) user.liveRoomComeIn = true;
  if (issuers.includes(scene)) GameData.issuerComeIn = true;
  const card = pushCards.includes(scene) && String(query?.card_id);
  if (card === Constant.TT_PUSH_CARD_SIGN) {
    GameData.showTTPushCardSign = true;
    user.unLevelAllForCard = true;
  }
  if (card === Constant.TT_PUSH_CARD_RECALL) {
    GameData.showTTPushCardRecall = true;
    // The cloud is not open yet; it hears of them with the next change of the tips.
    user.prompt += 3;
  }
}
