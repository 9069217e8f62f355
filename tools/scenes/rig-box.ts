/*
 * Finds the size and anchor of a figure from its bones and the pictures they carry. Each picture's
 * corners go through its bone, and through all bones above that, into the space of the figure,
 * where the outermost values make the box.
 */
import type { PictureData, RigBone, RigData } from 'jsx';

type Size = Pick<PictureData, 'width' | 'height' | 'anchorX' | 'anchorY'>;
type Point = [x: number, y: number];
type Place = (point: Point) => Point;

/** The box that a figure fills as it stands at first, its own 0, 0 as the anchor. */
export function rigBox(rig: RigData, pictures: Record<string, Size>): Size | undefined {
  const bones = placesOf(rig.bones);
  const corners = rig.slots.flatMap(({ bone, attachment }) => {
    const worn = attachment ? rig.attachments[attachment] : undefined;
    const place = bones.get(bone);
    // A slot that wears nothing, or whose bone is unknown, adds nothing to the box.
    if (!worn || !place) return [];
    const picture = worn.picture ? pictures[worn.picture] : undefined;
    return picture ? cornersOf(picture).map(([x, y]) => place([x + worn.x, y + worn.y])) : [];
  });
  // Without corners the extremes below would be infinite.
  if (!corners.length) return undefined;
  const [across, down] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  const [left, right, top, bottom] = [Math.min(...across), Math.max(...across), Math.min(...down), Math.max(...down)];
  const [width, height] = [Math.max(1, Math.round(right - left)), Math.max(1, Math.round(bottom - top))];
  // From -30 to 70 across and -80 to 20 down, the box is 100 by 100 with the anchor 0.3, 0.2, as
  // `anchorY` counts from the bottom.
  return { width, height, anchorX: +(-left / width).toFixed(5), anchorY: +(bottom / height).toFixed(5) };
}

function placesOf(bones: RigBone[]): Map<string, Place> {
  const places = new Map<string, Place>();
  for (const { name, parent, x, y, rotation, scaleX, scaleY } of bones) {
    // A parent has to stand before its children in the list; otherwise it is not found and the
    // child counts as a root.
    const above = parent === undefined ? undefined : places.get(parent);
    const [cos, sin] = [Math.cos((rotation * Math.PI) / 180), Math.sin((rotation * Math.PI) / 180)];
    places.set(name, ([px, py]) => {
      const [sx, sy] = [px * scaleX, py * scaleY];
      // Scaled first, then turned, then moved: with x 10, y 0, 90 degrees and scaleX 2, the point
      // 5, 0 lands on 10, 10.
      const here: Point = [x + sx * cos - sy * sin, y + sx * sin + sy * cos];
      return above ? above(here) : here;
    });
  }
  return places;
}

/** In the space of the drawing, y downwards. */
function cornersOf({ width, height, anchorX, anchorY }: Size): Point[] {
  const [left, top] = [-anchorX * width, (anchorY - 1) * height];
  return [
    [left, top],
    [left + width, top],
    [left, top + height],
    [left + width, top + height],
  ];
}
