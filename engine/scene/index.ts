/** What scenes are written with. These run only while the game is built; the phone gets the plain data that they return. */
export { Button, Canvas, EditBox, Figure, Label, Layout, Mask, PageView, ProgressBar, ScrollView, Sprite } from './elements';
export { type DetailedPicture, Node, type NodeProps, type Picture } from './node';
