import 'engine/mini/ground';
import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { TT } from 'Script/Core/Platform/TT/TT';
import type { MiniHost } from 'engine/mini/host';
import { startInMiniGame } from './mini';

declare const tt: MiniHost;

startInMiniGame({ tt }, tt, PlatformType.TTMiniGame, TT);
