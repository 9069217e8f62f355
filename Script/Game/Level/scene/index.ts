/**
 * What levels' scenes are written with, beside the drawing kit:
 *
 * `<Level name="LevelRaver40_4098" place={place('park')}>` is the whole scene, with clock, subtitle and curtain;
 * on it lie `<Item>` things to drag, `<Zone>` places to drop on or tap, `<Speaker>` who speaks, `<Figure>` who moves and
 * `<Node>` everything else. `spot(x, y)` is a place as the stage was drawn, `photo(scene)` a picture of the scene itself.
 */
export { Figure, Label, Layout, Mask, Node, ProgressBar, ScrollView, Sprite } from 'engine/scene';
export { Finds } from './finds';
export { Clock, Counter, Pill, Score, Steps } from './gauges';
export { Curtain, Level } from './level';
export { drawn, photo } from './photo';
export { placeSize, scenery, spot } from './place';
export { Speaker, Subtitle } from './speech';
export { breathes, Item, pops, Reach, rocks, Zone } from './things';
