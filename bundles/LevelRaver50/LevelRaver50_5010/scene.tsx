/*
 * Lays out the picture of the level: eight storeys in one tall building, the girl before it, the
 * speech bubbles, and the dark and the winning scene that cover it at the end. The building moves
 * as a whole while the girl and the bubbles keep their places, so the storeys seem to pass her.
 * Many nodes start hidden, and the level's code finds them by name to show, swap or move them, so
 * a name changed here must change there too.
 */
import { breathes, drawn, Item, Level, Node, photo, Replies, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { effect, piece, place, put, thing } from 'art';
import { slab, times } from 'art/places/brush';
import { painted } from 'art/places/light';
import * as people from './people';

/**
 * Shared by the outer wall of the flats and the stairwell, so the two read as one house.
 */
const brick = '#D9785C';
/**
 * The floor of the top storey starts at this height, and a slide of the right length brings the
 * next floor to the same line.
 */
const floorLine = 880;

/** One flat cut open, with its piece of the outer wall and of the pipe. It stands on y 0. */
const flat = (wall: string) =>
  painted('day', 'indoors', () => (
    <>
      <rect x={150} y={-662} width={775} height={734} fill={brick} />
      {times(18, (i) => slab(154 + (i % 2) * 22, -650 + i * 40, 44, 22, '#E8967A', { round: 4 }))}
      <rect x={226} y={-630} width={699} height={640} fill={wall} />
      {times(9, (i) => (
        <rect x={250 + i * 76} y={-630} width={34} height={560} fill="#FFFFFF" fill-opacity={0.2} />
      ))}
      <rect x={226} y={-84} width={699} height={16} fill="#FFF3DC" />
      <rect x={226} y={-68} width={699} height={98} fill="#D9A066" />
      {slab(150, 30, 775, 40, '#F4E3C8', { round: 0 })}
      <rect x={170} y={-662} width={32} height={734} fill="#4F7F9E" />
      <rect x={175} y={-662} width={8} height={734} fill="#9CC8E0" />
      {[-520, -60].map((y) => slab(162, y, 48, 22, '#38607C'))}
    </>
  ));

/** Pavement, kerb and road before the house. */
const street = painted('day', 'outdoors', () => (
  <>
    <rect x={-175} y={70} width={1100} height={160} fill="#CFC8DE" />
    {times(9, (i) => (
      <rect x={-120 + i * 130} y={84} width={5} height={120} fill="#B4ABC9" />
    ))}
    <rect x={-175} y={206} width={1100} height={26} fill="#F0EAF6" />
    <rect x={-175} y={232} width={1100} height={460} fill="#77709C" />
    {times(6, (i) => slab(-150 + i * 190, 330, 110, 18, '#E4DDF0', { round: 4 }))}
  </>
));

/** Storey 1 is the top one, where she lives. */
const Storey = ({ number, wall, furniture, children }: { number: number; wall: string; furniture: string; children?: unknown }) => (
  <Node name={`${number}L`} at={[0, number === 1 ? 0 : -730 - (number - 2) * 700]}>
    <Node name={`flat${number}`} picture={{ art: flat(wall), density: 0.7 }} />
    <Node name={`furniture${number}`} at={[0, 40]} picture={{ art: furniture, density: 1.1 }} />
    {children}
    {number > 1 && <Node name="shas" at={[905, -14]} picture={people.barber} hidden />}
  </Node>
);

/**
 * A place within a storey. Leaving adds 380 to x, so someone who starts at 450 ends at 830, behind
 * the stairwell.
 */
const home = [450, 0] as const;
/**
 * The mouth is a child of the body, so it breathes and moves along with it. Its number has to
 * follow the order of the turns, since the level builds names such as #zui2 from its count.
 */
const neighbour = (name: string, mouth: string, { still, talking }: typeof people.cook) => (
  <Node name={name} at={home} picture={still} components={[breathes()]}>
    <Node name={mouth} picture={talking} hidden />
  </Node>
);

/**
 * The storeys lie at 0, -730, -1430 and so on down to -4930 for the eighth, and the slides add up
 * to the same: 730 and then six times 700. The mouths of the boy and the tycoon are siblings of
 * their bodies, so they wouldn't follow a body that moved or breathed. The stick starts locked
 * until the guard's question is shown, and two zones take it: one for the guard, and a smaller one
 * for his hand beside the place where it leans.
 */
const building = (
  <Node name="lou" at={spot(0, floorLine)}>
    <Storey number={1} wall="#FFD0DC" furniture={piece('mirror', { x: 650, scale: 0.7 })}>
      <Node name="shas1" at={[480, 0]} picture={people.barber} components={[breathes()]} />
    </Storey>
    <Storey number={2} wall="#A8E0D0" furniture={piece('treadmill', { x: 620, scale: 0.6 })}>
      {neighbour('#jrn1', '#zui1', people.strongman)}
    </Storey>
    <Storey number={3} wall="#FFE2A8" furniture={piece('wardrobe', { x: 640, scale: 0.65 })}>
      {neighbour('#ns2', '#zui2', people.selfieStar)}
    </Storey>
    <Storey number={4} wall="#B4D8FA" furniture={piece('bookcase', { x: 650, scale: 0.7 })}>
      <Node name="#xh3" at={home} picture={people.boy.still + people.desk} />
      <Node name="#zui3" at={home} picture={people.boy.talking} hidden />
      <Node name="#xh33" at={home} picture={people.fleeingBoy} hidden />
      <Node name="#zhuo" at={home} picture={people.desk} hidden />
    </Storey>
    <Storey number={5} wall="#F5D77A" furniture={piece('safe', { x: 660, scale: 0.7 })}>
      <Node name="#bm4" at={[315, 0]} picture={people.housekeeper.still} components={[breathes()]}>
        <Node name="wangmazui" picture={people.housekeeper.talking} hidden />
        <Node name="#sq" at={[56, 290]} picture={effect('anger', { scale: 0.6 })} hidden />
      </Node>
      <Node name="#zc" at={[485, 0]} picture={people.tycoon.still} />
      <Node name="#zc2" at={[485, 0]} picture={people.leavingTycoon} hidden />
      <Node name="#zui4" at={[485, 0]} picture={people.tycoon.talking} hidden />
    </Storey>
    <Storey number={6} wall="#C8E8A0" furniture={piece('stove', { x: 645, scale: 0.7 }) + put(people.stewPot, { x: 645, y: -177 })}>
      {neighbour('#mm', '#zui5', people.cook)}
    </Storey>
    <Storey number={7} wall="#C4B4F0" furniture={piece('television', { x: 640, scale: 0.6 })}>
      {neighbour('#fz', '#zui6', people.gamer)}
    </Storey>
    <Storey number={8} wall="#DCE8EC" furniture={piece('lift', { x: 640, scale: 0.62, y: -26 })}>
      <Node name="street" picture={{ art: street, density: 0.5 }} />
      <Node name="#ban1" at={home} picture={people.guard.still} components={[breathes()]}>
        <Node name="#zui7" picture={people.guard.talking} hidden />
      </Node>
      <Node name="#ban2" at={home} picture={people.armedGuard.still} hidden>
        <Node name="#zui8" picture={people.armedGuard.talking} hidden />
      </Node>
      <Zone name="jingcha" at={[501, 210]} size={[342, 460]} />
      <Zone name="hisHand" at={[320, 200]} size={[80, 130]} />
      <Item name="bang" at={[268, 80]} picture={put(people.stick, { turn: -10, y: 66, x: 10, scale: 0.85 })} touch={[100, 220]} locked />
    </Storey>
  </Node>
);

/** On the tip of the guard's bubble. */
const win = (
  <Speaker name="win" at={spot(375, 500)} hidden>
    <Node name="street" at={[-375, 500]} picture={scenery(place('city-street'), 0.8)} />
    {Object.entries(people.neighbours).map(([name, art], i) => (
      <Node name={name} at={[[-318, -206, -106, 122, 226, 326][i], -370]} picture={art} components={[breathes(1.02, 0.4 + i / 10)]} />
    ))}
    <Node name="savedGirl" at={[-225, -660]} picture={people.savedGirl} components={[breathes()]} />
    <Node name="proudGuard" at={[10, -630]} picture={people.proudGuard} components={[breathes()]} />
    <Node name="beatenBarber" at={[215, -680]} picture={people.beatenBarber} />
  </Speaker>
);

/**
 * Reaches 550 to either side and 867 up and down from its node. The level draws it at zIndex 110,
 * below the looming barber at 111, the shorn girl and the brawl at 112 and her bubble at 113, so
 * it covers the house and leaves those in view.
 */
const dark = <rect x={-550} y={-867} width={1100} height={1734} fill="#5B4690" fill-opacity={0.96} />;
/**
 * One picture of three pieces, so that the brawl node rocks them together.
 */
const scuffle = effect('dust', { scale: 3.2 }) + effect('impact', { scale: 1.4 }) + thing('scissors', { size: 130, x: 190, y: -190 });

/**
 * The stairwell comes after the building and lies over it. It covers x 751 to 931 of the
 * building's own count, and so the place at 905 where the barbers wait; moving 250 to the left
 * brings one out to 655. The questioner's mouth is set anew by the level as the turns go on, while
 * jingchaSay has the armed guard's #zui8 from the start.
 */
const level = (
  <Level name="LevelRaver50_5010" place={scenery(place('sky'), 0.6)} clock={false} front={[<Replies />, win]}>
    {building}
    <Node name="stairwell" picture={{ art: <rect x={376} y={-867} width={180} height={1734} fill={brick} />, density: 0.5 }} />
    <Node name="girl" at={spot(106, 790)} picture={people.girl.still}>
      <Node name="#zui" picture={people.girl.talking} hidden />
    </Node>
    <Speaker name="answerer" at={spot(120, 470)} leans="right" />
    <Speaker name="questioner" at={spot(460, 450)} />
    <Speaker name="shaSay" at={spot(520, 450)} />
    <Speaker name="wangma" at={spot(315, 540)} />
    <Speaker name="jingchaSay" at={spot(450, 450)} mouth="#zui8" />
    <Node name="#hse" picture={{ art: dark, density: 0.1 }} zIndex={110} hidden />
    <Node name="#shas2" at={spot(510, 1000)} picture={{ art: people.loomingBarber, density: 1 }} zIndex={111} hidden />
    <Node name="#hh" at={spot(190, 1080)} picture={people.shornGirl} zIndex={112} hidden />
    <Speaker name="shornSay" at={spot(190, 1120)} zIndex={113} hangs />
    <Node name="brawl" picture={{ art: scuffle, density: 1 }} components={[rocks(8, 0.08)]} zIndex={112} hidden />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 650), tall: 560 });
/**
 * The winning picture starts hidden, so it has to be named in show to be drawn.
 */
export const end = { art: drawn([win], { show: ['win'] }), cut: [0, 168, 690] as const };
