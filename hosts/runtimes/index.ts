export { AndroidApp, IOSApp } from './apps';
export { CloudDatabase } from './CloudDatabase';
export { Douyin } from './Douyin';
export { Kuaishou } from './Kuaishou';
export { MiniRuntime } from './MiniRuntime';
export { Oppo } from './Oppo';
export { type Outcome, Runtime } from './Runtime';
export { WeChat } from './WeChat';
