import { Choice, Figure, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { bold, effect, put, shadow } from 'art';
import * as bedroom from './bedroom';
import * as ghost from './ghost';
import * as girl from './girl';
import { bonesToDeactivate, lineUps } from './marks';

const mattress = 1016;
const hem = 1052;

const level = (
  <Level name="LevelRaver50_5073" place={scenery(bedroom.midnight, 0.5)} counter="heart">
    <Node name="#chuang-ren" at={spot(0, 0)} picture={scenery(bedroom.fourPoster, 0.7)}>
      <Node name="bedding" at={[375, -667]}>
        <Node name="leftSheet" at={spot(282, hem)} picture={bedroom.leftSheet} />
        <Node name="strand" at={spot(660, hem + 136)} picture={girl.strand} hidden />
        <Node name="rightSheet" at={spot(644, hem)}>
          <Node name="sheetHem" picture={bedroom.rightSheet} />
        </Node>
        <Node name="bedGirl" at={spot(644, hem)} hidden>
          <Node name="her" at={[0, -80]} picture={bold(girl.underTheBed, 0.84)} components={[pops()]} />
          <Node name="liftedSheet" picture={bedroom.liftedSheet} />
        </Node>
      </Node>
    </Node>

    <Node name="girlMain">
      <Figure name="ghost" at={spot(375, 410)} rig={ghost.conjuror} animation="idle" />
      {lineUps[0].map((marks, i) => (
        <Figure
          name={`spGirl${i + 1}`}
          at={spot(195 + i * 180, mattress)}
          rig={girl.lookalike}
          animation="huxi"
          without={bonesToDeactivate.filter((mark) => !marks.includes(mark))}
        />
      ))}
    </Node>
    {/* The left one hides them from the waist down, the right one from there up. */}
    <Node name="hand">
      <Node name="leftHand" at={[-900, 0]}>
        <Node name="lower" at={spot(375, mattress - 196)} picture={{ art: ghost.bigHand(208, '#F2545B'), density: 1.1 }} flip />
      </Node>
      <Node name="rightHand" at={[900, 0]}>
        <Node name="upper" at={spot(375, mattress - 502)} picture={{ art: ghost.bigHand(312, '#5CC46B'), density: 1.1 }} />
      </Node>
    </Node>
    <Figure name="hero" at={spot(70, 1262)} rig={bedroom.hero} animation="idle" />
    <Node name="askMe" at={spot(66, 908)} picture={bedroom.askMe} components={[pops(), rocks(5, 0.6)]} hidden />
    <Zone name="heroTouch" at={spot(76, 1064)} size={[140, 404]} />
    <Node name="columns" at={spot(375, 770)} hidden>
      {lineUps[0].map((_, i) => (
        <Zone name={`column${i}`} at={[(i - 1) * 180, 0]} size={[176, 500]} />
      ))}
    </Node>
    <Zone name="bedScope" at={spot(650, hem + 76)} size={[200, 170]} hidden />
    <Zone name="girlWin" at={spot(650, hem + 76)} size={[200, 170]} hidden />
    <Node name="answers" at={spot(375, 1268)} hidden>
      {['text5', 'text4', 'text6'].map((words, i) => (
        <Choice name={`answer${i}`} say={`ui.LevelRaver50_5073.${words}`} at={[(i - 1) * 184, 0]} size={[212, 120]} scale={0.75} />
      ))}
    </Node>
    <Node name="#shibai" at={spot(400, 680)} picture={{ art: ghost.suitor, density: 1 }} components={[pops()]} hidden />

    <Node name="#chenggong-s-bg" at={spot(0, 0)} picture={scenery(bedroom.morning, 0.6)} opacity={0} hidden />
    <Node name="spGirlEnd" opacity={0} hidden>
      <Node name="washing" at={spot(190, 270)} picture={{ art: bedroom.washingLine, density: 1 }}>
        <Node name="laundry" picture={ghost.laundry} components={[rocks(2, 0.9)]} />
        <Node name="props" at={[300, 0]} picture={ghost.wigs + put(ghost.hisHat, { x: 200 })} />
      </Node>
      <Node name="basket" at={spot(670, 1290)} picture={shadow(86) + bedroom.basket} />
      <Node name="him" at={spot(226, 1230)} picture={shadow(100)}>
        <Figure name="gladHero" rig={bedroom.gladHero} animation="idle" />
      </Node>
      <Node name="she" at={spot(510, 1230)} picture={shadow(110)}>
        <Figure name="rescued" rig={girl.rescued} animation="idle" />
      </Node>
      <Node name="hearts" at={spot(376, 720)} picture={effect('hearts', { scale: 0.6 })} components={[rocks(10, 0.5)]} />
    </Node>

    <Speaker name="girlSay" at={spot(214, 380)} figure={['ghost', 'rescued']} leans="left" />
    <Speaker name="girlSay1" at={spot(536, 380)} figure="ghost" leans="right" />
    <Speaker name="girlFailSay" at={spot(400, 440)} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 600), tall: 688 });

export const end = photo(level, {
  at: spot(375, 870),
  tall: 688,
  hide: ['girlMain', 'hand', 'props'],
  show: ['#chenggong-s-bg', 'spGirlEnd'],
  moved: { washing: [-190, -340], him: [70, 0], she: [70, 0], hearts: [70, 0], basket: [140, 120] },
});
