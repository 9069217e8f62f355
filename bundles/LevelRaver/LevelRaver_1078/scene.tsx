/*
 * Sets up a bedroom in which eleven love letters are found, and takes the cover and the end
 * picture from that same scene. Letters are listed among the furniture that hides them, because
 * later siblings are drawn over earlier ones. Names hold it together: the Letter helper, the pegs
 * and the end picture build theirs from the same places, so a place must be spelled alike
 * everywhere. The scene gives the starting state, and nodes marked hidden wait to be shown by
 * name.
 */
import {
  Figure,
  Item,
  Level,
  Mask,
  Node,
  Priced,
  Prices,
  photo,
  pops,
  Reach,
  rocks,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { confetti, put, shadow, stroke } from 'art';
import * as room from './bedroom';
import * as couple from './couple';
import { corner, type HidingPlace, hidingPlaces, letter, miner, peg, portrait, rivals } from './letters';

/**
 * A density of 2 for things looked at closely, such as letters and portraits. Broad furniture like
 * the bed and the wardrobe goes without it.
 */
const crisp = (art: string) => ({ art, density: 2 });

/**
 * The tilt goes into the drawing of the letter and not to its node, so the touch area of 104 by
 * 100 stays upright.
 */
interface LetterProps {
  place: HidingPlace;
  at: readonly [x: number, y: number];
  tilt?: number;
  /** To be seen from the start. */
  peeps?: boolean;
}

/**
 * The place picks the name, the price, the drawing and the texts of a letter. The answer texts
 * count from 1 while indexOf counts from 0, so the first of hidingPlaces gets answerText1, and
 * reordering that list changes which text belongs to which letter. A letter that peeps gets no
 * pops, which is kept for those that appear later.
 */
const Letter = ({ place, at, tilt, peeps }: LetterProps) => (
  <Priced
    name={`answerLoveLetter${place}`}
    at={at}
    touch={[104, 100]}
    picture={crisp(letter(place, tilt))}
    say={`level1078.answerText${hidingPlaces.indexOf(place) + 1}`}
    price={rivals[place].sum}
    line={`level1078.added${place}`}
    speaker="girlSay"
    hidden={!peeps}
    components={peeps ? [] : [pops()]}
  />
);

/**
 * Twelve spots, the lower row at 346 first: index 0 is (218, 346), index 5 is (704, 346) and index
 * 6 is (218, 240). The places take them in list order, and index 11 is kept for the sock.
 */
const pegs = [346, 240].flatMap((y) => [218, 532, 132, 618, 46, 704].map((x) => spot(x, y)));
const pegPicture = { art: peg, name: 'peg' };
const slipper = { ...crisp(couple.slipper), name: 'slipper' };
/**
 * An envelope of 34 by 25 about the origin, its flap dipping to (0, 3). Prices is given the
 * function and not a picture, so the colour is chosen there.
 */
const mark = (colour: string) => stroke('M-17 -12H17V13H-17ZM-17 -12L0 3L17 -12', 4, colour);

/**
 * Things with several states share one spot, so that changing #bed2 for bed3 doesn't shift the
 * bed. Letters and most zones have spots of their own and must be moved along by hand.
 */
const bed = spot(596, 812);
const bear = spot(680, 1086);
const table = spot(566, 962);
const vanity = spot(102, 1056);
const wardrobe = spot(102, 812);
const boards = spot(528, 1054);

/**
 * Places given by spot count downwards, while plain pairs count upwards from the parent. So the
 * postman at -118 stands below the lower edge of his mask, which cuts him off at the sill. In the
 * coat, the bin and the wardrobe the letter comes between the back and the front part, and that
 * order must stay. The hammer starts hidden almost where the cabinet letter lies, at 722 against
 * 726.
 */
const level = (
  <Level name="LevelRaver_1078" place={room.gable} front={<Prices count={11} mark={mark} goal="/45000" />}>
    <Node name="scene1">
      <Node name="lines" at={spot(0, 0)} picture={scenery(room.lines)} />
      <Mask name="casement" at={spot(375, 460)} size={[300, 300]} anchor={[0.5, 0]}>
        <Figure name="postman" at={[0, -118]} rig={couple.postman} animation="idle" />
      </Mask>
      <Node name="sill" at={spot(375, 464)} picture={room.sill} />
      {hidingPlaces.map((place, i) => (
        <Node name={`peg${place}`} at={pegs[i]} components={[rocks(3, 0.9 + (i % 4) / 7)]}>
          <Node name={`rival${place}`} picture={crisp(portrait(place, 'love'))} components={[pops()]} hidden />
          <Node name={`jilted${place}`} picture={crisp(portrait(place, 'sobbing'))} hidden />
          <Node name="peg" picture={pegPicture} />
        </Node>
      ))}
      <Node name="sock" at={pegs[11]} picture={room.sock + peg} components={[rocks(4, 1.2)]} />

      <Node name="nook" at={spot(640, 574)} picture={room.nook + room.rail} />
      <Node name="paintCorner" at={spot(708, 582)} picture={corner(0, 0, 90)} />
      <Letter place="Paint" at={spot(640, 580)} tilt={6} />
      <Reach name="#paint" at={spot(640, 574)} picture={crisp(room.painting)} touch={[190, 140]} touchAt={[20, 8]} />

      <Node name="cabinet" at={wardrobe} picture={room.wardrobe} />
      <Letter place="Cabinet" at={spot(102, 726)} tilt={-8} />
      <Node name="#cabinetDoor" at={wardrobe} picture={room.wardrobeDoors} />
      <Zone name="cabinetClickNode" at={spot(102, 664)} size={[164, 318]} />

      <Node name="coat" at={spot(240, 520)} picture={crisp(room.coat)} />
      <Letter place="Pocket" at={spot(240, 630)} tilt={-8} peeps />
      <Node name="pocket" at={spot(240, 520)} picture={crisp(room.pocket)} />

      <Node name="bed" at={bed} picture={room.bed} />
      <Node name="bed3" at={bed} picture={room.quiltUp} hidden />
      <Letter place="Bed" at={spot(594, 706)} tilt={-6} />
      <Node name="#bed2" at={bed} picture={room.quiltDown} />
      <Zone name="bedTouchNode" at={spot(596, 736)} size={[290, 140]} />

      <Node name="dressingTable" at={vanity} picture={room.dressingTable} />
      <Node name="drawerCorner" at={spot(132, 984)} picture={corner(0, 4, 180)} />
      <Node name="#dressingTable2" at={vanity} picture={room.drawer} hidden />
      <Letter place="Drawer" at={spot(102, 954)} tilt={5} />
      {/* Low enough that a finger which pulls at the drawer is lifted inside. */}
      <Zone name="dressingTableClickNode" at={spot(102, 978)} size={[172, 306]} />

      <Node name="bin" at={spot(246, 1086)} picture={room.bin} />
      <Letter place="TrashCan" at={spot(244, 998)} tilt={-20} peeps />
      <Node name="binFront" at={spot(246, 1086)} picture={room.binFront} />

      <Node name="#table1" at={table} picture={room.tableUpright} />
      <Node name="#table2" at={table} picture={room.tableOver} components={[pops(0.2)]} hidden />
      <Letter place="Desk" at={spot(568, 906)} tilt={4} />
      <Zone name="tableTouchNode" at={spot(566, 896)} size={[156, 144]} />

      <Reach name="#crack" at={boards} picture={room.crack} touch={[160, 90]} />
      <Node name="floor" at={boards} picture={room.hole} hidden>
        <Node name="miner" picture={crisp(miner)} components={[pops(), rocks(3, 0.6)]} hidden />
      </Node>
      <Letter place="Floor" at={spot(530, 1044)} tilt={-10} />
      <Zone name="floorConnector" at={boards} size={[190, 90]} />

      <Node name="#bearDoll1" at={bear} picture={crisp(room.bearWhole)} />
      <Node name="bearDoll2" at={bear} picture={crisp(room.bearOpen)} hidden />
      <Node name="#bearDoll3" at={bear} picture={crisp(room.bearEmptied)} hidden />
      <Letter place="BearDoll" at={spot(680, 1040)} tilt={8} />
      <Zone name="bearDollClickNode" at={spot(680, 1002)} size={[124, 172]} />

      <Letter place="Hand" at={spot(460, 908)} tilt={-10} peeps />
      <Node name="her" at={spot(372, 1010)} picture={shadow(84)}>
        <Figure name="girl" rig={couple.girl} animation="idle" without={['sweat', 'moreSweat']} />
        <Node name="otherSlipper" at={[-32, -8]} picture={slipper} />
        <Reach name="slipperOn" at={[38, -8]} picture={crisp(put(corner(8, 0, 180), { scale: 1.2 }) + couple.slipper)} />
      </Node>
      <Node name="shoe" at={spot(330, 1068)} turn={24} anchor={[0.5, 0.5]} picture={slipper} opacity={0} />
      <Letter place="Shoe" at={spot(408, 1040)} tilt={-4} />
      <Zone name="girlShoeClickNode" at={spot(384, 1004)} size={[150, 100]} />

      <Item name="#hammer" at={spot(102, 722)} touch={[110, 124]} picture={crisp(room.hammer)} components={[pops()]} hidden />

      <Node name="wedding" hidden>
        <Node name="carpet" at={spot(385, 1020)} picture={couple.carpet} />
        <Node name="cake" at={spot(375, 456)} picture={couple.cake} components={[pops()]} />
        <Node name="groom" at={spot(506, 1066)} picture={shadow(90)} components={[pops()]}>
          <Figure name="groomFigure" rig={couple.groom} animation="idle" />
        </Node>
        <Node name="bride" at={spot(258, 1070)} components={[pops()]}>
          <Figure name="brideFigure" rig={couple.bride} animation="idle" />
          <Node name="flounces" picture={couple.skirt} />
        </Node>
        <Node name="confetti" at={spot(0, 440)} picture={{ art: confetti({ width: 750, height: 600, count: 36 }), density: 0.8 }} />
      </Node>
      <Speaker name="girlSay" at={spot(376, 590)} figure={['girl']} widest={400} />
    </Node>
  </Level>
);
export default level;

/**
 * Shows the starting state, since nothing is hidden, moved or shown for it.
 */
export const cover = photo(level, { at: spot(400, 800), tall: 500 });

/**
 * Lids that have been opened, and two of the letters that were in sight from the start.
 */
const opened = ['#cabinetDoor', '#bed2', '#table1', '#crack', '#bearDoll1', 'answerLoveLetterHand', 'answerLoveLetterPocket'];
/**
 * Hiding and showing go in pairs here: #bed2 gives way to bed3, #bearDoll1 to #bearDoll3, and she
 * to the wedding. A name changed in the scene must be changed here too. Moves are offsets from the
 * place in the scene, so -200 puts the painting to the left, as the player's slide does.
 */
export const end = photo(level, {
  at: spot(375, 570),
  tall: 690,
  hide: [...opened, 'answerLoveLetterTrashCan', 'bin', 'binFront', 'paintCorner', 'drawerCorner', 'her', 'postman'],
  // The couple step back, to get into the picture.
  moved: { '#paint': [-200, 0], carpet: [0, 96], groom: [0, 150], bride: [0, 160] },
  show: ['wedding', 'bed3', '#bearDoll3', ...hidingPlaces.map((place) => `jilted${place}`)],
});
