interface Size {
  width: number;
  height: number;
}
interface Room extends Size {
  x: number;
  y: number;
}

/**
 * Lays rectangles onto as few squares as they need, the tallest first, each into the free room that fits it most tightly.
 * Free rooms overlap: each is as large as it can be.
 */
export function arrange<Item extends Size>(items: Item[], side: number): { item: Item; x: number; y: number }[][] {
  const sheets: { rooms: Room[]; placed: { item: Item; x: number; y: number }[] }[] = [];
  const order = [...items].sort((a, b) => b.height - a.height || b.width - a.width);
  for (const item of order) {
    let sheet = sheets.find(({ rooms }) => bestRoom(rooms, item));
    if (!sheet) {
      sheet = { rooms: [{ x: 0, y: 0, width: side, height: side }], placed: [] };
      sheets.push(sheet);
    }
    const room = bestRoom(sheet.rooms, item);
    if (!room) throw new Error(`A picture of ${item.width} × ${item.height} pixels fits no sheet.`);
    const taken = { x: room.x, y: room.y, width: item.width, height: item.height };
    sheet.placed.push({ item, x: taken.x, y: taken.y });
    sheet.rooms = outermost(sheet.rooms.flatMap((free) => without(free, taken)));
  }
  return sheets.map(({ placed }) => placed);
}

/** The highest place keeps sheets flat; between equals the one that leaves the least beside it. */
function bestRoom(rooms: Room[], { width, height }: Size): Room | undefined {
  return rooms
    .filter((room) => room.width >= width && room.height >= height)
    .sort(
      (a, b) =>
        a.y + height - (b.y + height) || Math.min(a.width - width, a.height - height) - Math.min(b.width - width, b.height - height),
    )[0];
}

function without(room: Room, taken: Room): Room[] {
  const [right, bottom] = [room.x + room.width, room.y + room.height];
  const [takenRight, takenBottom] = [taken.x + taken.width, taken.y + taken.height];
  if (taken.x >= right || takenRight <= room.x || taken.y >= bottom || takenBottom <= room.y) return [room];
  return [
    { ...room, width: taken.x - room.x },
    { ...room, height: taken.y - room.y },
    { ...room, x: takenRight, width: right - takenRight },
    { ...room, y: takenBottom, height: bottom - takenBottom },
  ].filter(({ width, height }) => width > 0 && height > 0);
}

const outermost = (rooms: Room[]) =>
  rooms.filter((room, i) => !rooms.some((other, j) => i !== j && holds(other, room) && (j < i || !holds(room, other))));

const holds = (a: Room, b: Room) => b.x >= a.x && b.y >= a.y && b.x + b.width <= a.x + a.width && b.y + b.height <= a.y + a.height;
