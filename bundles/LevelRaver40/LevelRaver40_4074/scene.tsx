/*
 * Describes the level as one tree of named nodes and takes two still pictures from it. Different
 * states of the same thing, such as a flat and a full tyre, lie in the tree together with the
 * later ones hidden, so a change of state means showing and hiding names. Some things to drag are
 * separate items laid over a picture they match, a few of them with zero opacity. Places are
 * either stage points passed through spot or offsets from a parent node. The cover shows the tree
 * nearly as it stands, while the end picture lists what gives way and what replaces it.
 */
import { Backdrop, Figure, Item, Level, Meter, Node, named, photo, pops, Reach, rocks, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow, swatch } from 'art';
import * as car from './car';
import * as track from './track';

/**
 * Holds a stage point, whose y grows downwards, but also what from returns, an offset whose y
 * grows upwards. The type does not tell them apart, so take care that an offset never goes through
 * spot.
 */
type Place = readonly [x: number, y: number];

/**
 * The stage point the car stands on. carNode is anchored at the middle of its lower edge, so its
 * children count upwards from here: manAll at [16, 306] comes to 405 + 16 = 421 and 1096 - 306 =
 * 790 on the stage.
 */
const road: Place = [405, 1096];
/**
 * Sideways distance of each wheel from the middle of the car, in the order of wheelParts. Wheel 1
 * stands at 405 + 195 = 600 and wheel 2 at 405 - 225 = 180, both at height 1096 - 70 = 1026.
 */
const axles = [195, -225];
/** For what the script places by numbers: a place on the stage, counted from another. */
const from = ([left, top]: Place, x: number, y: number): Place => [x - left, top - y];
/**
 * Origin of wheelTools. The inflator, at 349, 970 on the stage, gets the offset [-56, -70]; that
 * is the very point of InflatorCar, 405 - 56 and 1096 - 126. The oil drum likewise repeats the
 * point of '#c2-2'. Neither follows by itself when the car or the can is moved.
 */
const betweenWheels: Place = [405, 900];
/**
 * Origin of cutting; the scissors at 484, 1252 get the offset [234, -372], to the right of it and
 * below.
 */
const besidePoster: Place = [250, 880];
/**
 * Origin of cutOut. The cloth at 225, 808 gets the offset [6, 72], which puts it exactly on
 * posterNode (405 - 180, 1096 - 288), where '#c2-4' shows the same suit. One can therefore take
 * the other's place without a jump.
 */
const belowPoster: Place = [219, 880];

// Pictures that several nodes show.
const oilCan = named('c2-2', car.oilCan);
/**
 * Shown by the helmet item and by '#r1-8' on the driver's head, so what is dragged and what is
 * worn look alike.
 */
const helmet = named('r1-8', car.helmet);
/**
 * Each of the two helmets has its own hidden patch, tapeHelmet and tapeMan; showing one does not
 * show the other.
 */
const patch = named('patch', car.patch);
const suit = named('c2-4', car.suit);
const confetti = named('confetti', car.confetti);
/**
 * Each arm is drawn once per sleeve, in nodes that must be switched in pairs: '#r1-2' with
 * '#r1-5', '#r1-3' with '#r1-6', '#r1-10' with '#r1-12', '#r1-11' with '#r1-13'.
 */
const { everyday, racing } = car.sleeves;

/** The pictures of each wheel: rusty, oiled, squealing, gleaming. */
const wheelParts = [
  ['#c1-8', '#c1-2', '#c1-4', '#c1-6'],
  ['#c1-9', '#c1-1', '#c1-5', '#c1-7'],
];

/**
 * The driver is split into manAll and coach, with the car's body and door listed between them;
 * both stand at [16, 306], so they must move together. The helicopter's pieces also share numbers:
 * '#m2' comes to 540 - 94 = 446, the height of aircraftSpine and the girl, and the propeller lies
 * at 446 - 88 = 358, where track.tsx mounts the rotor. The string '12345678' spreads into eight
 * names, so carSpine keeps racer 9.
 */
const level = (
  <Level
    name="LevelRaver40_4074"
    place={{ ...scenery(track.sunset), density: 0.7 }}
    front={[
      <Meter label="totalNumberLabel" mark="trophy" say="common.ranking" width={230} />,
      <Node name="consoleDetail" hidden>
        <Node name="mask" size={[1400, 1900]} picture={swatch('#1B0D2A', 0.6)} />
        <Node name="panel" picture={{ art: car.panel, density: 1 }} blocks />
        {car.sliderXs.map((x, i) => (
          <Node name={`barNode${i + 1}`} at={[x, -111]} size={[120, 130]}>
            <Node name="knob" picture={car.knob(i)} />
          </Node>
        ))}
      </Node>,
    ]}
  >
    <Backdrop name="bgImg" art={track.circuit} density={0.8} />
    <Node name="#tiao" at={[750, 75]} picture={{ art: track.finishLine, density: 0.8 }} />
    <Node name="slipstream" at={spot(0, 0)} picture={{ art: track.slipstream, density: 0.5 }} components={[rocks(0.5, 0.05)]} hidden />

    <Node name="farLane" at={spot(270, 540)}>
      <Node name="#m2" at={[0, 94]} picture={track.emptyHull} hidden />
    </Node>
    <Figure name="aircraftSpine" at={spot(270, 446)} rig={track.helicopter} animation="animation" />
    <Node name="hitching" at={spot(374, 400)} picture={track.thumbingALift} components={[pops(), rocks(8, 0.3)]} hidden />

    <Figure
      name="carSpine"
      at={spot(570, 640)}
      rig={track.rival}
      animation="animation"
      without={[...'12345678', 'jingya']}
      timeScale={0.5}
    />

    <Node name="carShadow" at={spot(...road)} picture={shadow(330, 0, 0, 0.35)} />
    <Node name="carNode" at={spot(...road)} size={[660, 440]} anchor={[0.5, 0]}>
      <Figure name="fireNode" rig={car.fire} animation="animation" />
      <Figure name="propellerSpine" at={[-334, 250]} rig={car.propeller} animation="animation" hidden />
      <Node name="cabin" picture={car.cabin} />
      <Node name="manAll" at={[16, 306]} size={[230, 300]} anchor={[0.45, 0.6]}>
        <Node name="steeringWheel" picture={car.steeringWheel} />
        <Node name="leftArmNode">
          <Node name="#r1-2" picture={car.farArm(everyday)} />
          <Node name="#r1-5" picture={car.farArm(racing)} hidden />
        </Node>
        <Node name="#r1-1" picture={car.shirt} />
        <Node name="#r1-4" picture={car.suitWorn} hidden />
      </Node>
      <Node name="body" picture={car.body}>
        <Node name="learnerPlate" at={[62, 112]} picture={car.learnerPlate} />
      </Node>
      <Node name="posterNode" at={[-180, 288]} size={[170, 190]}>
        <Node name="poster" picture={car.poster} />
        <Node name="#c2-4" picture={suit} />
      </Node>
      <Node name="openDoorNode" picture={car.openDoor} hidden />
      <Node name="hose" picture={car.hose} />
      <Node name="#c1-10" picture={car.door} />
      <Node name="#c1-11" picture={car.doorHandle} />
      <Figure name="InflatorCar" at={[-56, 126]} rig={car.pump} hidden />
      <Node name="robotCarNode" at={[-70, 410]} picture={car.robot} components={[pops()]} hidden />
      <Node name="girlAll" at={[-176, 196]} picture={car.passenger} components={[pops()]} hidden>
        <Node name="cup" at={[-84, 24]} picture={car.cup} components={[rocks(8, 0.3)]} />
      </Node>
      {/* He leans out of the window. */}
      <Node name="coach" at={[16, 306]}>
        <Node name="rightArmNode">
          <Node name="#r1-3" picture={car.nearArm(everyday)} />
          <Node name="#r1-6" picture={car.nearArm(racing)} hidden />
        </Node>
        <Figure name="coachHead" rig={car.coachHead} animation="idle" />
        <Node name="#r1-8" at={[2, 58]} scale={1.08} picture={helmet} hidden>
          <Node name="tapeMan" picture={patch} hidden />
        </Node>
        <Node name="#r1-7" picture={car.bullish} components={[pops()]} hidden />
        <Node name="headArmNode" hidden>
          <Node name="#r1-10" picture={car.clutchingArm(everyday, true)} />
          <Node name="#r1-11" picture={car.clutchingArm(everyday, false)} />
          <Node name="#r1-12" picture={car.clutchingArm(racing, true)} hidden />
          <Node name="#r1-13" picture={car.clutchingArm(racing, false)} hidden />
        </Node>
      </Node>
      <Node name="consoleTouch" at={[238, 190]} size={[110, 120]} anchor={[0.5, 0]} components={[pops()]} hidden>
        <Node name="consoleLamp" at={[0, 82]} picture={car.beacon} components={[rocks(14, 0.2)]} />
        <Node name="slidersDown" picture={car.dashboard(-30)} />
        <Node name="slidersUp" picture={car.dashboard(-66)} hidden />
      </Node>
    </Node>
    {wheelParts.map(([rusty, oiled, squealing, gleaming], i) => (
      <Node name="axle" at={spot(road[0] + axles[i], road[1] - 70)}>
        <Node name={`wheelDeflate${i + 1}`} picture={named('flatTyre', car.flatTyre)} components={[rocks(3, 0.2)]} />
        <Node name={`wheelNode${i + 1}`} size={[190, 180]}>
          <Node name={`wheelComplete${i + 1}`} picture={named('fullTyre', car.fullTyre)} components={[pops()]} hidden />
          <Node name={rusty} picture={car.rustyHub} />
          <Node name={oiled} picture={car.shinyHub} hidden />
        </Node>
        <Node name={squealing} picture={car.squeal} components={[rocks(8, 0.08)]} />
        <Node name={gleaming} picture={car.gleam} components={[rocks(12, 0.4)]} hidden />
      </Node>
    ))}
    <Zone name="doorTouch" at={spot(345, 972)} size={[150, 140]} />

    <Node name="trailer" at={spot(0, 0)} picture={scenery(track.trailer, 1)} />
    <Node name="cone" at={spot(486, 1216)} picture={track.cone} />
    <Reach name="redToolbox" at={spot(316, 1258)} touch={[200, 90]} picture={track.redToolbox} />
    <Reach name="greenToolbox" at={spot(640, 1270)} touch={[180, 90]} picture={track.greenToolbox} />
    <Node name="#c2-2" at={spot(130, 1222)} picture={oilCan} />
    <Item name="toyCar" at={spot(274, 1176)} picture={car.toyCar} touch={[140, 92]} touchAt={[-10, 0]} />
    <Item name="bullBeverage" at={spot(380, 1162)} picture={car.drink} touch={[88, 130]} />
    <Item name="tape" at={spot(486, 1128)} picture={car.tape} touch={[100, 92]} />
    <Item name="helmet" at={spot(630, 1202)} picture={helmet} touch={[160, 120]}>
      <Node name="tapeHelmet" picture={patch} components={[pops()]} hidden />
    </Item>
    {/* Whoever grabs the helicopter is left with its rotor. */}
    <Item name="propeller" at={spot(270, 358)} picture={track.rotor} touch={[360, 210]} touchAt={[-50, -66]} opacity={0} />
    <Item name="girl" at={spot(270, 446)} picture={track.floating} opacity={0} hidden />

    <Node name="wheelTools" at={spot(...betweenWheels)}>
      <Item name="inflator" at={from(betweenWheels, 349, 970)} size={[110, 130]} opacity={0} hidden>
        <Figure name="inflatorSpine" rig={car.pump} />
      </Item>
      <Item name="oilDrum" at={from(betweenWheels, 130, 1222)} picture={oilCan} opacity={0}>
        <Node name="oilDrops" picture={car.oilDrops} hidden />
      </Item>
    </Node>
    <Node name="cutOut" at={spot(...belowPoster)}>
      <Item name="posterCloth" at={from(belowPoster, 225, 808)} picture={suit} components={[rocks(6, 0.3)]} locked hidden />
    </Node>
    <Node name="cutting" at={spot(...besidePoster)}>
      <Item name="scissors" at={from(besidePoster, 484, 1252)} size={[130, 92]}>
        <Node name="down" picture={car.blade(true)} />
        <Node name="up" picture={car.blade(false)} />
      </Item>
    </Node>

    <Node name="victory" hidden>
      <Node name="laurels" at={spot(500, 450)} picture={track.laurels} components={[pops(0.5), rocks(4, 0.6)]} />
      {[spot(120, 400), spot(640, 430), spot(620, 660)].map((at, i) => (
        <Node name="burst" at={at} picture={confetti} flip={i % 2 === 1} components={[pops(0.3 + i * 0.2), rocks(10, 0.5)]} />
      ))}
    </Node>

    <Zone name="toyCarConnector" at={spot(405, 840)} size={[640, 530]} />
    <Zone name="manConnector" at={spot(430, 810)} size={[230, 250]} />
  </Level>
);
export default level;

/**
 * Names that both photos hide; the list includes the node it is called after.
 */
const trailer = ['trailer', 'cone', 'redToolbox', 'greenToolbox'];
/**
 * Needs no show list, because the tree already starts in the state pictured. The propeller and the
 * girl are not listed either, having zero opacity.
 */
export const cover = photo(level, {
  at: spot(385, 780),
  tall: 680,
  hide: ['toyCar', 'bullBeverage', 'tape', ...trailer, 'aircraftSpine'],
});

/**
 * What the finished car has lost. Wheel 1 gives up '#c1-8' and '#c1-4', wheel 2 '#c1-9' and
 * '#c1-5'; a name left out here would show through beside its replacement.
 */
const shabby = ['wheelDeflate1', 'wheelDeflate2', '#c1-8', '#c1-9', '#c1-4', '#c1-5', '#r1-1', '#r1-2', '#r1-3', '#c2-4', 'hose'];
/**
 * The counterparts, hidden in the tree: '#c1-2' and '#c1-6' belong to wheel 1, '#c1-1' and '#c1-7'
 * to wheel 2.
 */
const tuned = ['wheelComplete1', 'wheelComplete2', '#c1-1', '#c1-2', '#c1-6', '#c1-7', 'robotCarNode', 'consoleTouch', 'propellerSpine'];
/**
 * Showing a parent brings along those children that are not hidden themselves. So consoleTouch
 * needs its lamp and slidersDown hidden again, victory without its laurels leaves the three
 * bursts, and tapeMan has to be named as well as '#r1-8'.
 */
export const end = photo(level, {
  at: spot(375, 790),
  tall: 660,
  hide: [...shabby, 'consoleLamp', 'slidersDown', 'laurels', 'carSpine', 'aircraftSpine', 'bullBeverage', 'tape', ...trailer],
  show: [...tuned, 'slidersUp', '#r1-4', '#r1-5', '#r1-6', '#r1-7', '#r1-8', 'tapeMan', 'girlAll', 'slipstream', 'victory'],
  plays: { coachHead: 'thrilled', fireNode: 'animation2' },
});
