/** Some hosts promise no more of the language than ES2015. The bundler runs these with this module's body, so it has no other imports. */
import 'core-js/modules/es.array.flat';
import 'core-js/modules/es.array.flat-map';
import 'core-js/modules/es.array.includes';
import 'core-js/modules/es.array.sort';
import 'core-js/modules/es.object.entries';
import 'core-js/modules/es.object.from-entries';
import 'core-js/modules/es.object.get-own-property-descriptors';
import 'core-js/modules/es.object.values';
import 'core-js/modules/es.promise.all-settled';
import 'core-js/modules/es.promise.finally';
import 'core-js/modules/es.string.match-all';
import 'core-js/modules/es.string.pad-end';
import 'core-js/modules/es.string.pad-start';
import 'core-js/modules/es.string.trim-end';
import 'core-js/modules/es.string.trim-start';
