/*
 * Lays out the store as a tree of named nodes that the level's code shows, hides, swaps and moves
 * by name. States that replace each other, such as whole and broken glass, stand on the same
 * point, and the later one starts hidden. Zones and touch areas take the gestures, items are
 * dragged, and figures play the animations of their rigs. A node renamed here must be renamed in
 * the level's code and in the end photo as well.
 */
import { Figure, Item, Level, Node, photo, pops, rocks, Speaker, spot, Words, Zone } from 'Script/Game/Level/scene';
import { bold, effect, shadow } from 'art';
import * as people from './people';
import * as store from './store';
import * as things from './things';

/**
 * Plinth, crack, blast and her three figures share this point, so a swap changes her pose without
 * a jump. The zone ladyTouch reaches from 505 to 1035 and so ends at her feet.
 */
const feet = spot(345, 1034);
/**
 * All three dummies stand here. The offering hand ends 40 to the right and 200 above this point,
 * and sunhatDrag lies 46 to the right and 184 above it, as if held out.
 */
const dummy = spot(118, 1030);
/**
 * It is 109 to the left of her feet and 134 above them; the cloud and whatever is being filled
 * appear here.
 */
const behindHer = spot(236, 900);
const fan = spot(100, 300);
const rail = spot(100, 420);
/**
 * The broken glass lies here. The area glassTouch is centred on 566 and its glass hangs 24 lower,
 * at 590, so both pictures cover the same place.
 */
const cabinet = spot(482, 590);
const guard = spot(520, 1280);
const handbag = spot(342, 1180);
/**
 * Living and dead plant share this point, so the dead one turns up where the other was taken from.
 */
const floor = spot(92, 1190);

// Pictures that several nodes show.
const plant = { art: things.plant, name: 'plant' };
/**
 * One hat passes from the dragged item to the one in flight and the one he wears at last, so all
 * three show this picture.
 */
const sunHat = { art: things.sunHat, name: 'sunHat' };
/**
 * The coat she wears is part of her figure, so coatDrag lies over it at opacity 0, unseen but
 * there to be grabbed.
 */
const coat = { art: things.coat, name: 'coat' };
/**
 * The keys are the stems that inflate is called with. Each gives a Filling node behind her and a
 * Floating node at the ceiling, so key and stem must stay equal.
 */
const filled = Object.entries({ garbageBag: things.fullBag, silkStockings: things.fullStockings, ballon: things.fullBalloon });

/**
 * The mask bgMask closes the list, so that it lies over everything and blocks it. Within ceiling,
 * scaled by 0.7, the three things sit at -270, 0 and 270, which puts them at 267, 456 and 645 in
 * the store; their own 1.3 leaves them at 0.91 of full size. Children of manNode move and turn
 * with him, so hat and coat stay on him when he walks. The item garbageBagDrag starts at opacity 0
 * over #ljd3, the bag that is seen until then.
 */
const level = (
  <Level name="LevelRaver70_7047" place={store.fashionFloor} counter>
    <Node name="cable" at={spot(84, 350)} picture={store.cable} />
    <Node name="exhaustFan" at={fan} picture={store.fan} />
    <Figure name="exhaustFanSpine" at={fan} rig={store.runningFan} animation="running" hidden />
    <Node name="buttonTouch" at={spot(84, 516)} size={[100, 110]} hidden>
      <Node name="button" picture={store.button} />
    </Node>
    <Node name="buttonClose" at={spot(84, 516)} picture={store.pressedButton} hidden />
    <Node name="curtainRail" at={rail} picture={store.curtainRail} />
    <Node name="curtain" at={rail} picture={store.curtain} />
    <Node name="drawnCurtain" at={rail} picture={store.drawnCurtain} hidden />
    <Zone name="curtainTouch" at={spot(100, 520)} size={[140, 210]} />
    <Node name="siren" at={spot(482, 518)} picture={store.siren} />
    <Node name="glassTouch" at={spot(482, 566)} size={[100, 190]}>
      <Node name="glass" at={[0, -24]} picture={store.glass} />
    </Node>
    <Node name="glassBroken" at={cabinet} picture={store.brokenGlass} hidden />
    {/* Scaled down, so that what floats about in it keeps clear of the fan. */}
    <Node name="ceiling" at={spot(456, 300)} scale={0.7}>
      {filled.map(([stem, art], i) => (
        <Node name={`${stem}Floating`} at={[i * 270 - 270, 0]} scale={1.3} picture={{ art, name: `${stem}Full` }} hidden />
      ))}
    </Node>

    <Node name="manNode" at={spot(620, 960)} picture={shadow(84)}>
      <Node name="torchlight" at={[-126, 90]} picture={people.torchlight} components={[rocks(6, 1.5)]} />
      <Figure name="man" rig={people.villain} animation="idle" />
      <Figure name="manSpine" rig={people.villain} animation="walk" hidden />
      <Node name="smitten" at={[0, 400]} picture={effect('hearts')} components={[pops()]} hidden />
      <Node name="hisNewHat" at={[0, 452]} turn={-8} picture={sunHat} hidden />
      <Node name="#y" at={[0, 190]} turn={14} picture={bold(things.coat, 0.95)} hidden />
    </Node>

    <Node name="plinth" at={feet} picture={store.plinth} />
    <Node name="crack" at={feet} picture={store.crack} hidden />
    <Node name="dummyTouch" at={dummy} picture={people.dummy} />
    <Node name="dummyPosture" at={dummy} picture={people.offeringDummy} hidden />
    <Node name="faintedDummy" at={dummy} picture={people.faintedDummy} hidden />
    <Node name="draught" at={spot(206, 800)} picture={store.draught} components={[rocks(2, 0.15)]} hidden />
    <Node name="cloud" at={behindHer} flip picture={effect('fart', { scale: 0.8 })} components={[rocks(6, 0.2)]} hidden />
    <Node name="#huap" at={spot(226, 962)} picture={things.plant} components={[rocks(5, 0.1)]} hidden />
    {filled.map(([stem, art]) => (
      <Node
        name={`${stem}Filling`}
        at={behindHer}
        turn={stem === 'ballon' ? 90 : -90}
        scale={0.5}
        picture={{ art, name: `${stem}Full` }}
        hidden
      />
    ))}
    <Node name="blast" at={feet} picture={{ art: store.blast, density: 1 }} components={[pops()]} hidden />
    <Figure name="ladyStandSpine" at={feet} rig={people.lady} animation="holdingOn" />
    <Figure name="ladyCrouchSpine" at={feet} rig={people.crouching} animation="animation" hidden />
    <Node name="coatless" at={feet} picture={people.coatless} hidden />
    <Node name="#nbb" at={spot(340, 856)} picture={bold(things.heatPack, 0.8)} components={[pops()]} hidden />
    <Node name="mzi" at={spot(345, 570)} picture={sunHat} hidden />
    <Zone name="ladyTouch" at={spot(345, 770)} size={[170, 530]} />
    <Item name="coatDrag" at={spot(345, 876)} touch={[150, 170]} picture={coat} opacity={0} />
    <Item name="ballonDrag" at={spot(222, 566)} touch={[88, 250]} touchAt={[0, -65]} picture={things.balloon} />
    <Item name="sunhatDrag" at={spot(164, 846)} turn={-20} touch={[140, 96]} picture={sunHat} hidden />

    <Node name="rack" at={spot(668, 1186)} picture={things.rack} />
    <Item name="silkStockingsDrag" at={spot(668, 1058)} touch={[100, 150]} picture={things.stockings} />
    <Figure name="guardOut" at={guard} rig={people.guardOut} animation="animation" />
    <Node name="guardAwake" at={guard} picture={people.guardAwake} hidden />
    <Zone name="dazedGuard" at={spot(520, 1160)} size={[150, 240]} />
    <Zone name="guardsCap" at={spot(456, 1056)} size={[120, 88]} />
    <Node name="stopper" at={spot(536, 1222)} picture={things.pocket} />
    <Zone name="murdereeTouch" at={spot(524, 1210)} size={[150, 140]} />
    <Node name="perfumeTouch" at={spot(650, 1232)} size={[100, 110]} hidden>
      <Node name="perfume" picture={things.perfume} components={[rocks(20, 0.2)]} />
    </Node>
    <Node name="perfumeSpine" at={spot(660, 1250)} picture={things.spilt} components={[pops()]} hidden />
    <Node name="handbag" at={handbag} picture={things.handbag} />
    <Node name="bagOpen" at={handbag} picture={things.openHandbag} hidden />
    <Zone name="bagTouch" at={spot(342, 1170)} size={[124, 124]} />
    <Item name="warmPasteDrag" at={spot(342, 1136)} turn={10} touch={[96, 104]} picture={things.heatPack} hidden />
    <Node name="asleep" at={spot(342, 1130)} picture={things.sleepingWind} components={[pops()]} hidden />
    <Node name="pottedStatus2" at={floor} picture={things.deadPlant} components={[pops()]} hidden />
    <Item name="pottedDrag" at={floor} touch={[116, 164]} picture={plant} />
    <Node name="#ljd3" at={spot(220, 1240)} picture={things.bag} />
    <Item name="garbageBagDrag" at={spot(220, 1240)} touch={[120, 130]} picture={things.liftedBag} opacity={0} />

    <Node name="alarmLightOpen" hidden>
      <Node name="#d2" picture={{ art: store.redLight, density: 0.05 }} />
      <Node name="#d1" at={spot(482, 496)} picture={{ art: store.sirenBeam, density: 0.5 }} />
    </Node>
    <Zone name="ladyConnector" at={spot(345, 770)} size={[250, 560]} />
    <Zone name="manConnector" at={spot(630, 730)} size={[230, 480]} />
    <Node name="notYet" at={spot(375, 1040)} picture={store.notice} components={[pops()]} hidden>
      <Words name="reason" say="level7047.added1" size={[340, 44]} fontSize={32} />
    </Node>
    <Node name="blackImg" picture={{ art: store.darkness, density: 0.05 }} opacity={0} hidden>
      <Node name="eyesInTheDark" at={[0, 120]} picture={bold(people.glare, 2.4)} />
      <Node name="seeingStars" at={[-110, -150]} picture={people.dazedInTheDark} components={[pops()]} hidden />
      <Node name="bigMallet" at={[250, -160]} turn={-20} picture={{ art: bold(things.mallet, 1.9), density: 0.8 }} hidden />
    </Node>
    <Speaker name="ladySay" at={spot(345, 490)} leans="left" />
    <Speaker name="manSay" at={spot(620, 490)} figure="man" />
    <Node name="bgMask" size={[1100, 1734]} blocks hidden />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(400, 750), tall: 560 });

/**
 * The frame reaches from 346 to 1034. Moves count upwards, so guardAwake goes from 520, 1280 to
 * 650, 1030 and just comes into it, and she rises from 1034 to 884. No story runs for a photo, so
 * what the actions and the win leave behind is listed by hand, and plays picks her last animation.
 */
export const end = photo(level, {
  at: spot(375, 690),
  tall: 688,
  hide: ['manNode', 'dummyTouch', 'ballonDrag', 'curtain', 'glassTouch', 'exhaustFan', 'silkStockingsDrag', 'rack', 'guardOut'],
  show: ['blast', 'faintedDummy', 'drawnCurtain', 'buttonClose', 'glassBroken', 'guardAwake', ...filled.map(([stem]) => `${stem}Floating`)],
  moved: {
    ladyStandSpine: [0, 150],
    guardAwake: [130, 250],
    garbageBagFloating: [-240, -240],
    silkStockingsFloating: [260, -240],
    ballonFloating: [40, -440],
  },
  plays: { ladyStandSpine: 'zhan_fangpi4' },
});
