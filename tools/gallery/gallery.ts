/** Shows the catalogue. Cards are drawn when one scrolls to them, and move only while one sees them. */

import type { Slice } from 'art';
import { once } from 'jsx';
import { type Entry, type Section, sections } from './catalogue';
import { compose } from './compose';
import { player } from './player';
import { search } from './search';

/**
 * Neither the id nor the kind is checked, so the page must hold an element of that id and kind.
 */
const found = <Kind extends HTMLElement>(id: string) => document.getElementById(id) as Kind;
const gallery = found('gallery');

type Box = readonly [x: number, y: number, width: number, height: number];
/**
 * The view box and the size are equal, so one unit of the drawing is one pixel of the picture.
 */
const svgOf = ([x, y, width, height]: Box, art: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${width} ${height}" width="${width}" height="${height}">${once(art)}</svg>`;
const addressOf = (svg: string) => URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));

// ---------------------------------------------------------------- drawing a card

/** The box that drawn things fill, with their lines. */
function measured(drawn: SVGGraphicsElement, border = 16): Box {
  // getBBox() leaves out the width of lines, hence the border on all four sides: a shape at x 10
  // that is 100 wide gives x -6 and width 132.
  const { x, y, width, height } = drawn.getBBox();
  return [x - border, y - border, width + 2 * border, height + 2 * border];
}

/**
 * Shapes can be measured only while they are rendered in the document. An SVG without size that
 * hides its overflow allows that and shows nothing; `display: none` would not do.
 */
const desk = document.createElementNS('http://www.w3.org/2000/svg', 'svg');
desk.setAttribute('style', 'position:absolute;width:0;height:0;overflow:hidden');
document.body.append(desk);

/**
 * The group is gone as soon as `look` returns, so `look` has to measure at once and hand back
 * plain values, not the group.
 */
function onDesk<Result>(art: string, look: (group: SVGGElement) => Result): Result {
  const group = document.createElementNS('http://www.w3.org/2000/svg', 'g');
  group.innerHTML = art;
  desk.append(group);
  const result = look(group);
  group.remove();
  return result;
}
const boxOf = (art: string): Box => onDesk(art, (group) => measured(group));

/** The same with the lines exactly, for pieces whose edges matter. */
function edgesOf(art: string): Box {
  return onDesk(art, (group) => {
    const [across, down]: number[][] = [[], []];
    for (const shape of group.querySelectorAll<SVGGraphicsElement>('path, rect, circle, ellipse')) {
      const { stroke, strokeWidth } = getComputedStyle(shape);
      // Half of a line lies outside its shape: a stroke of 4 adds 2 on each side.
      const line = stroke === 'none' ? 0 : Number.parseFloat(strokeWidth) / 2;
      const { x, y, width, height } = shape.getBBox();
      // Leads from the shape's own coordinates to those of the group. Both matrices include the
      // way to the desk, and the inverse takes it out again.
      const place = group.getCTM()!.inverse().multiply(shape.getCTM()!);
      const corners = [new DOMPoint(x - line, y - line), new DOMPoint(x + width + line, y + height + line)].map((point) =>
        point.matrixTransform(place),
      );
      for (const corner of corners) {
        across.push(corner.x);
        down.push(corner.y);
      }
    }
    // Smallest and largest over all corners, so a mirrored shape, whose corners change places,
    // still counts rightly.
    const [x, y] = [Math.min(...across), Math.min(...down)];
    return [x, y, Math.max(...across) - x, Math.max(...down) - y];
  });
}

/**
 * An entry without a box passes undefined, and only then is the art measured.
 */
const picture = (art: string, box: Box = boxOf(art)) => Object.assign(new Image(), { src: addressOf(svgOf(box, art)) });

/** A board as a screen would stretch it. */
function stretched({ art, insets: [left, top, right, bottom] }: Slice, room: number) {
  const box = edgesOf(art);
  const [across, down] = [box[2], box[3]].map(Math.ceil);
  const scale = 0.5;
  const board = document.createElement('div');
  board.className = 'stretched';
  // Insets begin at the left, CSS at the top.
  const cut = [top, right, bottom, left];
  // Only a direction with insets is stretched. In a room of 300 such a board is at least 258 wide
  // and 180 high; otherwise it keeps half its drawn size. Border widths are halved too, while the
  // cuts in the border image count in pixels of the full picture.
  Object.assign(board.style, {
    width: `${left + right ? Math.max(room * 0.86, across * scale) : across * scale}px`,
    height: `${top + bottom ? Math.max(room * 0.6, down * scale) : down * scale}px`,
    borderWidth: cut.map((part) => `${part * scale}px`).join(' '),
    borderImage: `url("${addressOf(svgOf(box, art))}") ${cut.join(' ')} fill stretch`,
  });
  return board;
}

/**
 * Filled when a moving card is drawn and read by the frame loop at the end; still cards have no
 * entry.
 */
const playing = new Map<Element, (seconds: number) => void>();

function moving({ rig, animation }: Entry, card: Element) {
  const svg = document.createElementNS('http://www.w3.org/2000/svg', 'svg');
  const figure = document.createElementNS('http://www.w3.org/2000/svg', 'g');
  svg.append(figure);
  const play = player(figure, rig!(), animation!);
  playing.set(card, play);
  // Sets the first pose, so that there is something to measure below and to see while motion is
  // switched off.
  play(0);
  // Room for jumps and outstretched arms.
  requestAnimationFrame(() => {
    // Waits for the next frame because draw() puts the SVG into its card only after this function
    // has returned, and outside the document nothing can be measured. The border is 30, and the
    // top gets 30 more; adding the same to the height leaves the lower edge where it was.
    const [x, y, width, height] = measured(figure, 30);
    svg.setAttribute('viewBox', `${x} ${y - 30} ${width} ${height + 30}`);
  });
  return svg;
}

function draw(card: HTMLElement, entry: Entry, size: number) {
  const stage = card.firstElementChild!;
  try {
    if (entry.rig) stage.append(moving(entry, card));
    else if (entry.slice) stage.append(stretched(entry.slice(), size));
    else stage.append(picture(entry.art!(), entry.box));
  } catch (error) {
    // One drawing that fails shows its message on its own card, and the others are still drawn.
    stage.textContent = String(error);
  }
}

// ---------------------------------------------------------------- cards and their section

const waiting = new Map<Element, () => void>();
const visible = new Set<Element>();
/**
 * Drives both drawing and moving. The margin counts a card as seen 200 pixels before it scrolls
 * in, so it is usually drawn by then.
 */
const watch = new IntersectionObserver(
  (changes) => {
    for (const { target, isIntersecting } of changes) {
      if (!isIntersecting) {
        visible.delete(target);
        continue;
      }
      visible.add(target);
      // Drawn at the first sight only: once the entry is deleted, later sights just put the card
      // back among the visible.
      waiting.get(target)?.();
      waiting.delete(target);
    }
  },
  { rootMargin: '200px' },
);

/**
 * Gives back an empty card at once. Its drawing waits until the card stands in the page and the
 * observer reports it.
 */
function cardOf(entry: Entry, size: number): HTMLElement {
  const card = document.createElement('button');
  card.className = 'card';
  card.title = entry.words;
  card.innerHTML = '<div class="stage"></div><div class="name"></div>';
  card.lastElementChild!.textContent = entry.name;
  card.onclick = () => copy(entry.words);
  waiting.set(card, () => draw(card, entry, size));
  watch.observe(card);
  return card;
}

/**
 * All that a search looks through, the section's title included, so a title finds its whole
 * section.
 */
const textOf = ({ title }: Section, { name, words, also = '' }: Entry) => `${title} ${name} ${words} ${also}`;

const shelves = sections.map((section, i) => {
  const shelf = document.createElement('section');
  shelf.id = `section-${i}`;
  shelf.style.setProperty('--size', `${section.size}px`);
  shelf.innerHTML = '<h2></h2><div class="cards"></div>';
  shelf.firstElementChild!.textContent = section.title;
  const cards = section.entries.map((entry) => ({ card: cardOf(entry, section.size), text: textOf(section, entry) }));
  shelf.lastElementChild!.append(...cards.map(({ card }) => card));
  gallery.append(shelf);
  const link = Object.assign(document.createElement('a'), { href: `#${shelf.id}`, textContent: section.title });
  found('sections').append(link);
  return { shelf, link, cards };
});

// ---------------------------------------------------------------- searching, copying, moving

const field = found<HTMLInputElement>('search');

/** What the words make together. */
const composed = document.createElement('section');
composed.style.setProperty('--size', '300px');
composed.innerHTML = '<h2>Together</h2><div class="cards"></div>';
gallery.prepend(composed);

/** The address keeps the words, so that a search can be sent to somebody. */
function sift() {
  const { ways, finds } = search(field.value);
  let count = 0;
  for (const { shelf, link, cards } of shelves) {
    let any = false;
    for (const { card, text } of cards) {
      card.hidden = !finds(text);
      // A style sheet that sets `display` on cards would override `hidden`; the inline style wins
      // over it.
      card.style.display = card.hidden ? 'none' : '';
      if (!card.hidden) count++;
      any ||= !card.hidden;
    }
    shelf.hidden = link.hidden = !any;
  }
  // Each way behind an "or" can make a figure of its own. An empty field gives one way without
  // words, which makes none.
  const figures = ways.flatMap((words) => compose(words) ?? []);
  composed.hidden = !figures.length;
  composed.lastElementChild!.replaceChildren(...figures.map((figure) => cardOf(figure, 300)));
  found('found').textContent = `${count + figures.length}`;
  // Replaces the address rather than adding to the history, or each typed letter would be a step
  // back.
  history.replaceState(null, '', field.value ? `?find=${encodeURIComponent(field.value)}` : location.pathname);
}
// Has to come before the first sift(), which writes the field back into the address and would
// otherwise wipe the words that came with it.
field.value = new URLSearchParams(location.search).get('find') ?? '';
field.oninput = sift;
sift();

let hiding = 0;
async function copy(words: string) {
  const note = found('copied');
  try {
    await navigator.clipboard.writeText(words);
    note.textContent = words;
  } catch {
    // Without the right to the clipboard the words can still be marked and copied by hand.
    window.prompt('Copy:', words);
    return;
  }
  note.classList.add('shown');
  // A second click within 1.8 seconds gets its full time; the older timer would hide the note too
  // early.
  clearTimeout(hiding);
  hiding = window.setTimeout(() => note.classList.remove('shown'), 1800);
}

const motion = found<HTMLInputElement>('motion');
let last = 0;
// Asks for the next frame first, so the loop goes on when this one is skipped. With 60 frames a
// second, those 17 ms apart are passed over and every second one, at 33 ms, is played. Time comes
// from the page's clock, so figures switched on again go on from where they would be by now.
requestAnimationFrame(function frame(now: number) {
  requestAnimationFrame(frame);
  if (!motion.checked || now - last < 30) return;
  last = now;
  for (const card of visible) playing.get(card)?.(now / 1000);
});
