/** What must be known before the first popup: components that any screen may be written with, and the host's videos. */
export * from './adFlow';
export * from './Caption';
export * from './Confetti';
export * from './Headline';
export * from './Logo';
export * from './LongScreen';
export * from './ScrollThumb';
export * from './StageCurtain';
export * from './ToastBoard';
export * from './WideWindow';
