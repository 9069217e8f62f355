import 'engine/mini/ground';
import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { WX } from 'Script/Core/Platform/WX/WX';
import type { MiniHost } from 'engine/mini/host';
import { startInMiniGame } from './mini';

declare const wx: MiniHost;

startInMiniGame({ wx }, wx, PlatformType.WXMiniGame, WX);
