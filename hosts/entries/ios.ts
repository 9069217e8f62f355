import 'engine/system/fill-ins';
import { IOS } from 'Script/Core/Platform/IOS/IOS';
import { PlatformType } from 'Script/Core/Platform/PlatformConfig';
import { startInApp } from './app';

startInApp('iOS', PlatformType.IOS, IOS);
