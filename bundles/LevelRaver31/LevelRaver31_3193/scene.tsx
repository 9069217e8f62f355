import { breathes, Counter, faceIn, Head, Level, Node, photo, rocks, Subtitle, spot, Zone } from 'Script/Game/Level/scene';
import { bold, type Person, put } from 'art';
import type { Parts } from 'art/people/parts';
import * as people from './passengers';
import * as station from './station';
import * as things from './things';

const floor = 1104;
const door = { art: station.door, name: 'door', density: 1 };

interface PassengerProps {
  name: string;
  who: Parts;
  body: string;
  look: Person;
  /** The look of somebody who is only too glad to be rid of it. */
  glad?: Person;
  /** The feet, on the stage. */
  at: readonly [x: number, y: number];
  /** Seconds of a breath: no two in step. */
  pace: number;
  /** What is worn below the chin. */
  clothes?: unknown;
  children?: unknown;
}
const Passenger = ({ name, who, body, look, glad, at, pace, clothes, children }: PassengerProps) => (
  <Node name={`${name}All`} at={spot(...at)} components={[breathes(1.012, pace)]}>
    <Node name={`${name}Body`} picture={body} />
    {clothes}
    <Head name={name} of={who} look={look} blinksEvery={pace * 2.3} />
    {glad && <Head name={`${name}Glad`} of={who} look={glad} blinksEvery={pace * 2.3} hidden />}
    {children}
  </Node>
);

/** So that the middle of the face is here. */
const faceAt = (who: Parts, x: number, y: number) => [x, y - who.at('face')[1]] as const;
const fromFace = (who: Parts, x: number, down: number) => [x, -who.at('face')[1] - down] as const;
const { courier, oldMan, clerk, tourist, granny, woman, muscleman, boy, guard } = people;
const shoulders = -people.shoulderY;

/** Where it all ends up: the name, the thing, its place on the stage, its size and how it lies. From back to front. */
const lostProperty: [string, string, number, number, number, number][] = [
  ['#r4-dadiyi1', things.jumper, 512, 1172, 0.56, 14],
  ['#r4-heisi1', things.tights, 268, 1166, 0.56, -16],
  ['kuaidi2', things.parcel, 90, 1236, 0.8, -4],
  ['#r6-baobao', things.schoolbag, 680, 1222, 0.72, 8],
  ['#r4-kuzi1', things.trousers, 580, 1262, 0.7, -20],
  ['#r3-diannao1', things.laptop, 92, 1156, 0.72, -4],
  ['#r1-cailanzi1', things.basket, 206, 1284, 0.72, 0],
  ['#r4-waitao1', things.coat, 375, 1374, 1.1, 0],
  ['#r7-jiafa1', things.wig, 375, 1134, 0.86, -6],
  ['#r3-yanjing1', things.glasses, 375, 1214, 0.72, 4],
  ['#r5-beizi1', things.mug, 640, 1290, 0.62, 0],
  ['#r7-xiangji1', things.camera, 470, 1284, 0.56, -14],
  ['#r8--mbao-you', things.loaf, 196, 1206, 0.8, -62],
  ['#r8--mbao-zuo', things.loaf, 226, 1212, 0.8, -76],
  ['#r8-tiantianquan1', things.doughnuts, 586, 1200, 0.76, 8],
  ['#r8-qkli1', things.chocolate, 556, 1286, 0.76, 24],
  ['#r1-jiaya1', things.teeth, 96, 1240, 0.8, -10],
];

/** What is tapped or swiped: its middle on the stage, and its size. Those that come later are `hidden`. */
const Touch = (name: string, x: number, y: number, width: number, height: number, hidden = false) => (
  <Zone name={name} at={spot(x, y)} size={[width, height]} hidden={hidden} />
);

const front = [<Counter say="common.door" />, <Subtitle edges={{ top: 226 }} />];

const level = (
  <Level name="LevelRaver31_3193" place={station.station} front={front}>
    <Node name="redLamp" at={spot(375, 298)} picture={station.redLamp} components={[breathes(1.15, 0.4)]} />
    <Passenger name="oldMan" who={oldMan} body={people.holding(oldMan)} look={{ face: 'sleepy' }} at={faceAt(oldMan, 280, 450)} pace={2.1}>
      <Node name="#r5-beizi" at={fromFace(oldMan, -6, 140)} picture={things.mug} />
    </Passenger>
    <Passenger
      name="tourist"
      who={tourist}
      body={people.holding(tourist)}
      look={{ face: 'shocked', mouth: 'small' }}
      at={faceAt(tourist, 618, 486)}
      pace={1.6}
    >
      <Node
        name="#r7-jiafa"
        at={fromFace(tourist, 0, -76)}
        picture={bold(things.wig, { scale: 0.92, turn: 8 })}
        components={[rocks(3, 0.9)]}
      />
      <Node name="#r7-xiangji" at={fromFace(tourist, 36, 128)} picture={bold(things.camera, { scale: 0.9, turn: 8 })} />
    </Passenger>
    <Passenger
      name="clerk"
      who={clerk}
      body={people.holding(clerk)}
      look={{ face: 'scared', tint: 'none', mouth: 'wobble' }}
      glad={{ face: 'happy' }}
      at={faceAt(clerk, 450, 456)}
      pace={1.3}
    >
      <Node name="#r3-yanjing" at={fromFace(clerk, 0, -6)} picture={bold(things.glasses, 0.88)} />
      <Node name="#r3-diannao" at={fromFace(clerk, -24, 140)} picture={bold(things.laptop, { scale: 0.92, turn: -6 })} />
    </Passenger>
    <Passenger
      name="courier"
      who={courier}
      body={people.holding(courier)}
      look={{ eyes: 'side', brows: 'sad', mouth: 'wobble' }}
      glad={{ face: 'smug' }}
      at={faceAt(courier, 126, 480)}
      pace={1.5}
    >
      <Node name="kuaidi1" at={fromFace(courier, -4, 144)} picture={bold(things.parcel, { turn: -5 })} />
    </Passenger>

    <Passenger
      name="muscleman"
      who={muscleman}
      body={people.musclemanBody}
      look={{ face: 'smug' }}
      at={[540, floor]}
      pace={1.1}
      clothes={[
        <Node name="qiaokeli" picture={people.belly} hidden>
          <Node name="#r8-fujinan3-qkl" at={[0, shoulders - 100]} picture={bold(things.chocolate, 0.9)} />
        </Node>,
        <Node name="#whiteFuji" picture={people.sixPack} />,
        <Node name="rightHand2" hidden>
          <Node name="cuffRight" picture={put(people.rolledSleeve, { flip: true })} />
          <Node name="#r8-fujinan2-you-mb" at={[-84, shoulders + 24]} picture={bold(things.loaf, { scale: 0.86, turn: 24 })} />
        </Node>,
        <Node name="leftHand2" picture={people.rolledSleeve} hidden>
          <Node name="#r8-fujinan2-zuo-mb" at={[84, shoulders + 24]} picture={bold(things.loaf, { scale: 0.86, turn: -24 })} />
        </Node>,
        <Node name="rightHand" picture={put(people.sleeve, { flip: true })} />,
        <Node name="leftHand" picture={people.sleeve} />,
        <Node name="#xiongji" picture={people.chest} />,
      ]}
    >
      <Node name="tears" picture={people.tears} hidden />
    </Passenger>
    <Passenger
      name="woman"
      who={woman}
      body={people.womanBody}
      look={{ face: 'sleepy', extra: 'sweat', mouth: 'wobble' }}
      at={[292, floor]}
      pace={1.4}
      clothes={[
        <Node name="#r4-heisi" at={[0, 92]} picture={things.tights} />,
        <Node name="#r4-kuzi" at={[0, 88]} picture={things.trousers} />,
        <Node name="#r4-dadiyi" at={[0, 218]} picture={bold(things.jumper, 0.9)} />,
        <Node name="#r4-waitao" at={[0, 222]} picture={bold(things.coat, 0.92)} />,
      ]}
    />
    <Passenger name="granny" who={granny} body={people.grannyBody} look={{ mouth: 'small' }} at={[122, floor]} pace={1.9}>
      <Node name="#r1-wuya" picture={people.gums} hidden />
      <Node name="grin" picture={people.grin} />
      <Node name="#r1-ya" at={fromFace(granny, 0, 46)} picture={things.teeth} components={[rocks(7, 0.12)]} hidden />
      <Node name="#r1-lanzi" at={[-4, 66]} picture={things.basket} />
    </Passenger>
    <Passenger name="boy" who={boy} body={people.boyBody} look={{ face: 'begging' }} glad={{ face: 'happy' }} at={[648, floor]} pace={1.2}>
      <Node name="#r6-shubao1" at={[-20, 30]} picture={bold(things.schoolbag, { scale: 0.78, turn: -14 })} />
    </Passenger>

    <Node name="leftDoor" at={[-516, -50]} picture={door} />
    <Node name="rightDoor" at={[516, -50]} picture={door} flip />
    <Node name="#ditie-guanmen-zuo" at={[-176, -50]} picture={{ art: station.door, density: 1 }} hidden />
    <Node name="#ditie-guanmen-you" at={[176, -50]} picture={{ art: station.door, density: 1 }} flip hidden />
    <Node name="#ditie-kuang" at={[0, -50]} picture={station.seal} hidden>
      <Node name="greenLamp" at={[0, 419]} picture={station.greenLamp} />
    </Node>

    <Node name="onThePlatform" at={spot(...faceAt(guard, 375, 1220))} components={[breathes(1.01, 0.9)]}>
      <Head name="guard" of={guard} look={{ face: 'furious', tint: 'none' }}>
        <Node name="redPaddle" picture={people.signalling('#F2343F')} zIndex={-1} />
      </Head>
      <Head name="happyGuard" of={guard} look={{ face: 'laughing' }} hidden>
        <Node name="greenPaddle" picture={people.signalling('#3FC86A')} zIndex={-1} />
      </Head>
    </Node>
    <Node name="throwAll">
      {lostProperty.map(([name, art, x, y, scale, turn]) => (
        <Node name={name} at={spot(x, y)} picture={bold(art, { scale, turn })} hidden />
      ))}
    </Node>

    {Touch('cap', 126, 392, 170, 88)}
    {Touch('moustache', 622, 534, 120, 88)}
    {Touch('kuaidiClickNode', 122, 624, 166, 134)}
    {Touch('bun', 120, 700, 90, 88)}
    {Touch('cupClickNode', 282, 586, 146, 130)}
    {Touch('yanjingClickNode', 450, 452, 160, 100)}
    {Touch('diannaoClickNode', 426, 596, 136, 112)}
    {Touch('hairClickNode', 620, 404, 170, 124)}
    {Touch('xiangjiClickNode', 654, 610, 120, 104)}
    {Touch('teethTouchNode', 122, 846, 130, 110)}
    {Touch('yachiClickNode', 122, 846, 130, 110, true)}
    {Touch('caiClickNode', 118, 1036, 150, 150)}
    {Touch('heisiClickNode', 292, 1034, 150, 120, true)}
    {Touch('kuziClickNode', 292, 1034, 170, 120)}
    {Touch('yellowClothClickNode', 292, 890, 170, 166, true)}
    {Touch('redClothClickNode', 292, 890, 200, 166)}
    {Touch('rightHandTouchNode', 440, 806, 96, 130)}
    {Touch('rightHandClickNode', 446, 806, 104, 130, true)}
    {Touch('leftHandTouchNode', 640, 806, 96, 130)}
    {Touch('leftHandClickNode', 634, 806, 104, 130, true)}
    {Touch('xiongjiClickNode', 540, 834, 104, 88)}
    {Touch('fujiTouchNode', 536, 926, 116, 96)}
    {Touch('qiaokeliClickNode', 536, 926, 116, 96, true)}
    {Touch('baoClickNode', 634, 1066, 140, 150)}
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 650), tall: 660 });

const luggage = ['kuaidi1', '#r3-yanjing', '#r3-diannao', '#r1-lanzi', '#r5-beizi', '#r6-shubao1', '#r7-jiafa', '#r7-xiangji', 'grin'];
const padding = ['#r4-waitao', '#r4-dadiyi', '#r4-kuzi', '#r4-heisi', '#xiongji', '#whiteFuji', 'rightHand', 'leftHand'];
const closed = ['#ditie-guanmen-zuo', '#ditie-guanmen-you', '#ditie-kuang'];
const worried = ['courier', 'clerk', 'boy'];
const relieved = worried.map((name) => `${name}Glad`);
const aboard = ['oldMan', 'tourist', 'granny', 'woman', 'muscleman', ...relieved];
export const end = photo(level, {
  at: spot(375, 790),
  tall: 1020,
  hide: [...luggage, ...padding, ...worried, 'leftDoor', 'rightDoor', 'guard'],
  show: [...lostProperty.map(([name]) => name), ...closed, ...relieved, 'happyGuard', 'tears', '#r1-wuya'],
  plays: Object.fromEntries(aboard.map((name) => [faceIn(name), 'cheer'])),
});
