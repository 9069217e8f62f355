/** What the hosts lack of the language and of a browser's globals. Loaded before all else. */
import './built-ins';
import '../system/fill-ins';

const opened = Date.now();

// The graphics library reads these while it loads.
if (typeof navigator === 'undefined') Object.assign(globalThis, { navigator: { userAgent: '' } });
if (!tellsTime()) Object.defineProperty(globalThis, 'performance', { value: { now: () => Date.now() - opened } });

/** On Kuaishou the object is there, but asking it is an error. */
function tellsTime() {
  try {
    return performance.now() >= 0;
  } catch {
    return false;
  }
}
