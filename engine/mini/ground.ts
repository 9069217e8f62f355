/** What the hosts lack of the language and of a browser's globals. Loaded before all else. */
import './built-ins';
import '../system/fill-ins';

const opened = Date.now();

// The graphics library reads these while it loads.
if (typeof navigator === 'undefined') Object.assign(globalThis, { navigator: { userAgent: '' } });
if (typeof performance === 'undefined') Object.assign(globalThis, { performance: { now: () => Date.now() - opened } });
