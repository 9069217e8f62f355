import 'engine/mini/ground';
import { OPPO } from 'Script/Core/Platform/OPPO/OPPO';
import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { completed } from 'engine/mini/quick-game';
import { startInMiniGame } from './mini';

declare const qg: Parameters<typeof completed>[0];

startInMiniGame({ qg }, completed(qg), PlatformType.OPPO, OPPO);
