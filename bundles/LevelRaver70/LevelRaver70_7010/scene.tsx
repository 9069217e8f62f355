import {
  Backdrop,
  breathes,
  drawn,
  Figure,
  Item,
  Level,
  Meter,
  Node,
  photo,
  pops,
  rocks,
  Speaker,
  scenery,
  spot,
  Zone,
} from 'Script/Game/Level/scene';
import { bold, effect, swatch } from 'art';
import * as boat from './boat';
import * as crew from './crew';
import * as phone from './phone';
import * as river from './river';

const gunwale = spot(370, 966);
const seats = [-206, -78, 50];
const up = ([x, y]: readonly [number, number]) => [x, -y] as const;
/** Things grow in the hand. */
const sharp = (art: string) => ({ art, density: 2.4 });
const screenWide = [1400, 1900] as const;

const shocked = ['langhua_7', 'langhua_6', 'langhua_8'];
const later = [...shocked, 'redFire_01', 'langhua_2', 'langhua_14', 'glad'];
const faces = [{ face: 'sleepy' }, { face: 'crying', extra: 'none' }, { face: 'angry' }] as const;
const rivalRower = crew.rowerRig(crew.rival, { shirt: '#5A58D6', face: { face: 'smug' }, scale: boat.rivalScale });
const rivalPaddle = crew.paddleRig(crew.rival, '', boat.rivalScale);
const prizeOar = bold(crew.oar, { scale: 0.8, turn: 140 });
const bitingShark = { art: river.bitingShark, name: 'bitingShark' };
const wing = { art: boat.wing, name: 'wing', density: 1 };

const ourBoat = [
  <Figure
    name="dragonBoat1"
    rig={boat.stern}
    animation="animation"
    without={['root14', 'root7', 'root10', 'langhua_28', 'langhua_25', 'gladDrummer']}
  />,
  ...crew.rowers.map((who, i) => (
    <Figure
      name={`player${i + 1}`}
      at={[seats[i], 0]}
      rig={crew.rowerRig(who, { face: faces[i] })}
      animation="animation"
      without={i === 1 ? later : [...later, 'langhua_0']}
    />
  )),
  <Item name="peopleDrag" at={[seats[0], 0]} size={[124, 220]} anchor={[0.5, 0]} opacity={0}>
    <Node name="bodyNormal" picture={crew.offended(false)} components={[breathes()]} />
    <Node name="bodyStrong" picture={crew.offended(true)} components={[breathes()]} hidden />
  </Item>,
  <Figure name="dragonBoat2" rig={boat.prow} animation="animation" without={['pins', 'bite', 'blaze', 'medal']} />,
  ...crew.rowers.map((who, i) => (
    <Figure
      name={`paddle${i + 1}`}
      at={[seats[i], 0]}
      rig={crew.paddleRig(who, crew.kitchenware[i])}
      animation="animation"
      without={['langhua_13', 'langhua_16']}
    />
  )),
];

const level = (
  <Level
    name="LevelRaver70_7010"
    place={scenery(river.night, 0.6)}
    front={[
      <Meter label="totalNumberLabel" mark="trophy" say="common.ranking1" width={182} />,
      <Node name="phoneMask" size={screenWide} picture={swatch('#1B0D2A', 0.6)} blocks hidden />,
      <Node name="phonePopNode" opacity={0} hidden>
        <Node name="screen" picture={{ art: phone.phone(drawn(ourBoat)), density: 1 }} />
        <Node name="speedSelection" at={[216, -148]}>
          <Node name="speedTouchNode" picture={phone.button(1, '#FFFFFF')} components={[rocks(3, 0.4)]} hidden />
          <Node name="#548-ui-pop-1" at={[0, 132]} picture={phone.menu} components={[pops()]} hidden />
          <Zone name="doubleSpeedTouchNode" at={[0, 132]} size={[192, 124]} hidden />
        </Node>
        <Node name="#548-ui-pop-2" at={[216, -148]} picture={phone.doubled} hidden />
      </Node>,
      <Node name="bgMask" size={screenWide} blocks hidden />,
    ]}
  >
    <Backdrop name="backgroundNode" art={river.town} width={1500} density={0.8} />
    <Node name="salvoNode" hidden>
      {(
        [
          [110, 430, '#FFD34E'],
          [270, 310, '#FF7FB8'],
          [470, 330, '#7FE8FF'],
        ] as const
      ).map(([x, y, colour], i) => (
        <Node
          name="rocket"
          at={spot(x, y)}
          picture={{ art: river.firework(colour), density: 1 }}
          components={[pops(0.3 + i * 0.25), rocks(10, 0.5)]}
        />
      ))}
    </Node>
    <Node name="#548-s-zd" at={[750, 230]} picture={{ art: river.finishLine, density: 1 }} />

    <Node name="dragonBoatNPC" at={[0, 6]}>
      {[1, 2, 3].map((seat) => (
        <Figure name={`NPC${seat}`} at={[seat * 90 - 210, 0]} rig={rivalRower} animation="animation" without={shocked} />
      ))}
      <Figure name="dragonBoatNPC1" rig={boat.rivalBoat} animation="animation" />
      {[1, 2, 3].map((seat) => (
        <Figure name="rivalPaddle" at={[seat * 90 - 210, 0]} rig={rivalPaddle} animation="animation" />
      ))}
      <Node name="coach" at={[-310, -20]} scale={0.8} picture={bitingShark} components={[rocks(9, 0.15)]} hidden />
    </Node>
    <Node name="farLane" at={spot(540, 560)}>
      <Node name="#548-g-fj" at={[0, 192]} picture={{ art: river.emptyCopter, density: 1 }} hidden />
    </Node>

    <Node name="wake" at={spot(370, 1070)} picture={{ art: boat.spray, density: 0.7 }} components={[pops(), rocks(2, 0.15)]} hidden />
    <Node name="dragonBoatPlayer" at={gunwale}>
      <Node name="wings" at={[40, 40]} components={[pops(0.5)]} hidden>
        <Node name="farWing" at={[110, 110]} scale={0.95} picture={wing} components={[rocks(12, 0.25)]} />
        <Node name="nearWing" at={[-40, 76]} scale={1.15} picture={wing} components={[rocks(12, 0.25)]} />
      </Node>
      {ourBoat}
      <Node name="#548-pi" at={[-320, -20]} picture={{ art: effect('fart', { scale: 1.3, flip: true }), density: 1 }} opacity={0} hidden />
      <Node name="#548-r-a-Shark-2" at={[-340, -40]} picture={bitingShark} hidden />
      <Zone name="phoneTouchNode" at={[seats[1] - 6, 66]} size={[110, 130]} />
    </Node>
    <Node name="splash" at={spot(375, 1220)} picture={effect('splash')} components={[pops()]} hidden />

    <Node name="copter" at={spot(540, 368)} components={[rocks(2, 0.8)]}>
      <Node name="carp" picture={river.copter} />
      <Node name="rotor" at={[0, 96]} picture={{ art: river.rotor, name: 'rotor' }} />
    </Node>
    <Item name="sharkDrag" at={spot(250, 1226)} size={[200, 120]}>
      <Figure name="shark" rig={river.swimmingShark} animation="animation" />
    </Item>
    <Node name="overboard" at={spot(375, 1230)} picture={crew.swimming} components={[pops(), rocks(6, 0.7)]} hidden />
    <Zone name="drumTouchNode" at={spot(542, 880)} size={[110, 210]} />
    <Zone name="capTouchNode" at={spot(620, 630)} size={[150, 110]} />
    <Node name="aboard" at={gunwale}>
      <Item name="drumstickDrag" at={up(boat.berths.drumstick)} picture={sharp(boat.drumstick)} touch={[130, 110]} opacity={0} />
      <Item
        name="cattailDrag"
        at={up(boat.berths.cushion)}
        picture={sharp(boat.cushion)}
        touch={[120, 120]}
        touchAt={[0, 10]}
        opacity={0}
      />
      <Item name="albumenPowderDrag" at={up(boat.berths.powder)} picture={sharp(boat.powder)} touch={[120, 130]} opacity={0} />
      <Item name="energyDrinkDrag" at={up(boat.berths.drink)} picture={sharp(boat.drink)} touch={[110, 110]} opacity={0} />
    </Node>
    {/* Whoever grabs the helicopter is left with its rotor. */}
    <Item
      name="copterPropellerDrag"
      at={spot(540, 272)}
      picture={{ art: river.rotor, name: 'rotor' }}
      touch={[300, 250]}
      touchAt={[0, -70]}
      opacity={0}
    />
    <Node name="lady" at={spot(270, 424)} components={[pops()]} hidden>
      <Node name="#548-g-gjhj-1" at={[-92, -46]} picture={prizeOar} />
      <Figure name="reporter" rig={river.lady} animation="idle" />
      <Node name="#548-luobo" at={[100, 4]} picture={river.radish} />
      <Item name="oarDrag" at={[-92, -46]} picture={prizeOar} touch={[130, 170]} touchAt={[-16, 16]} opacity={0} hidden />
      <Item name="radishDrag" at={[100, 4]} picture={sharp(river.radish)} touch={[100, 150]} opacity={0} hidden />
    </Node>

    <Zone name="dragonBoatConnector" at={spot(375, 860)} size={[750, 440]} />
    <Zone name="waterConnector" at={spot(375, 1310)} size={[1100, 450]} />
    <Speaker name="rivalSay" at={spot(250, 510)} leans="left" widest={300} figure="NPC1" />
    <Speaker name="rowerSay" at={spot(300, 730)} figure="player2" />
    <Speaker name="dragonSay" at={spot(650, 640)} widest={300} figure="dragonBoat2" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 820), tall: 620, hide: ['dragonBoatNPC'] });

const each = (figure: string, slots: string[]) => [1, 2, 3].flatMap((seat) => slots.map((slot) => `${figure}${seat}.${slot}`));
const of = (figure: string, slots: string[]) => slots.map((slot) => `${figure}.${slot}`);
export const end = photo(level, {
  at: spot(375, 664),
  tall: 688,
  hide: [
    ...[
      'dragonBoatNPC',
      'copter',
      'sharkDrag',
      '#548-s-zd',
      'player2.langhua_0',
      ...each('player', ['langhua_5']),
      ...each('paddle', ['makeshift']),
    ],
    ...of('dragonBoat1', ['langhua_21', 'langhua_23', 'langhua_37', 'langhua_38', 'tub', 'tubRope', 'buoy', 'buoyRope']),
    ...of('dragonBoat2', ['nightcap', 'snore', 'langhua_22', 'foam']),
  ],
  show: [
    ...['salvoNode', 'wings', ...each('player', ['glad', 'langhua_14']), ...each('paddle', ['langhua_13', 'langhua_16'])],
    ...of('dragonBoat1', ['root14', 'root7', 'root10', 'langhua_28', 'langhua_25', 'gladDrummer']),
    ...of('dragonBoat2', ['pins', 'bite', 'blaze', 'medal']),
  ],
  plays: { dragonBoat2: 'glad' },
  moved: { dragonBoatPlayer: [10, 110] },
  turned: { dragonBoatPlayer: 7 },
});
