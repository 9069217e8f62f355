import 'engine/system/fill-ins';
import { Android } from 'Script/Core/Platform/Android/Android';
import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { hearApp } from 'engine/web/app';
import { startInApp } from './app';

hearApp('vornGameSDKCallbacks');
startInApp('Android', PlatformType.Android, Android);
