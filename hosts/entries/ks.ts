import 'engine/mini/ground';
import { KS } from 'Script/Core/Platform/KS/KS';
import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import type { MiniHost } from 'engine/mini/host';
import { startInMiniGame } from './mini';

declare const ks: MiniHost;

startInMiniGame({ ks }, ks, PlatformType.KSMiniGame, KS);
