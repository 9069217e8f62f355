export { drawRig, inkLine, placesOf } from './frame';
