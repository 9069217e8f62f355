/**
 * What levels' scenes are written with, beside the drawing kit:
 *
 * `<Level name="LevelRaver40_4098" place={place('park')}>` is the whole scene, with clock, subtitle and curtain;
 * on it lie `<Item>` things to drag, `<Zone>` places to drop on or tap, `<Speaker>` who speaks, `<Figure>` who moves and
 * `<Node>` everything else. `spot(x, y)` is a place as the stage was drawn, `photo(scene)` a picture of the scene itself.
 * Before it lies what its kind of level needs: `<Finds>`, `<Prices>`, `<Meter>`, `<Strip>`, `<Replies>`.
 */
export { Figure, Label, Layout, Mask, Node, ProgressBar, ScrollView, Sprite } from 'engine/scene';
export { Backdrop } from './backdrop';
export { Finds, Prices } from './finds';
export { Flash } from './flash';
export { Clock, Counter, Meter, Pill, Score, Steps } from './gauges';
export { faceIn, Head } from './head';
export { Curtain, Level } from './level';
export { drawn, photo } from './photo';
export { type Layer, Pile, piled } from './pile';
export { placeSize, scenery, spot, zoomed } from './place';
export { DetailCard, Mirror, Priced } from './priced';
export { Choice, Replies } from './replies';
export { Scissors } from './scissors';
export { Speaker, Subtitle } from './speech';
export { Stack } from './stack';
export { Strip, StripItem } from './strip';
export { appears, breathes, Item, named, pops, Reach, rocks, Zone } from './things';
export { Words } from './words';
