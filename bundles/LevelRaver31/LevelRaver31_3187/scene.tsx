/*
 * Lays out a courtroom in which four souls are judged one after another, with a pot and a lotus
 * waiting for them below the bench. Pictures come from `people` and `court`, and the list in
 * `accused` says which evidence belongs to whom. These lists are walked side by side by index, so
 * all must keep one order. Much of the scene starts hidden and is addressed by name, which makes
 * the names part of the contract with the play. Two photos, a cover and an ending, are then taken
 * of the same level with some nodes shown, hidden or moved.
 */
import {
  appears,
  breathes,
  Choice,
  Figure,
  Item,
  Level,
  Node,
  named,
  photo,
  pops,
  rocks,
  Speaker,
  scenery,
  spot,
  Words,
  Zone,
} from 'Script/Game/Level/scene';
import { effect, ink, shadow, thing } from 'art';
import { accused, hell, rebirth } from './accused';
import * as court from './court';
import * as people from './people';

/**
 * In the order of the souls. The last, 13, is the one below 18, and so the only age that is drawn
 * over a smudge.
 */
const ages = [24, 31, 45, 13];
/**
 * Pictures for the evidence, matched by index to `accused`; a swap here would put the wrong thing
 * on the table without any error.
 */
const exhibits = [court.knife, thing('typing', { size: 160 }), court.doll, court.exhibitShovel];
/**
 * All four exhibits lie on this one spot, so no more than one of them should be shown at a time.
 */
const exhibit = spot(140, 1096);
/**
 * The closed book, its tap zone and its drop zone share this centre and must move together.
 */
const book = spot(375, 1102);
/**
 * Places of the heads in the pot, one for each soul by index.
 */
const inPot = [spot(180, 774), spot(66, 782), spot(126, 790), spot(186, 782)];
/**
 * The same four souls in the lotus, so that either verdict has its place ready.
 */
const inLotus = [spot(640, 940), spot(596, 930), spot(684, 930), spot(640, 860)];
/**
 * One scale for guards and souls alike, since they stand on the same dock.
 */
const large = 1.1;
/**
 * One named picture that four nodes share; the rail below is likewise used on both sides.
 */
const ten = named('ten', court.ten);
const rail = named('rail', court.rail, 1.2);

/**
 * Later nodes lie over earlier ones: the reborn sit between `bloom` and `bloomFront`, and so seem
 * to be inside the flower. Each soul starts 500 to the left of the dock, without the slots that
 * its confrontation puts on; `tx` and `whiskers` are left off besides. Evidence exists twice on
 * one spot, as a plain node and as a draggable item with opacity 0, both under one picture name.
 * The watchers get 0.8, 1, 1.2 and 1.4 for their breathing, so they don't move as one.
 */
const level = (
  <Level name="LevelRaver31_3187" place={court.court}>
    {people.audience.map((art, i) => (
      <Node name={`watcher${i + 1}`} at={spot([52, 156, 600, 700][i], 424)} picture={art} components={[breathes(1.03, 0.8 + i / 5)]} />
    ))}
    <Node name="mobile" at={spot(640, 436)} picture={court.mobile} components={[rocks(4, 0.8)]} />
    <Node name="leftRail" at={spot(18, 412)} picture={rail} />
    <Node name="rightRail" at={spot(732, 412)} picture={rail} />
    {[62, 164, 590, 692].map((x, i) => (
      <Node name={`ten${i + 1}`} at={spot(x, 420)} picture={ten} components={[pops(0.3 + i / 8)]} hidden />
    ))}

    <Node name="cook" at={spot(126, 800)} picture={people.cook} components={[rocks(4, 0.5)]} />
    <Node name="pot" at={spot(126, 890)} scale={0.92} picture={court.pot} />
    {people.stewed.map((art, i) => (
      <Node name={`stewed${i + 1}`} at={inPot[i]} picture={art} {...appears} />
    ))}
    <Node name="bud" at={spot(640, 960)} picture={court.bud} components={[breathes(1.04, 1.2)]} />
    <Node name="bloom" at={spot(640, 960)} picture={court.bloom} {...appears} />
    {people.reborn.map((art, i) => (
      <Node name={`reborn${i + 1}`} at={inLotus[i]} picture={art} {...appears} />
    ))}
    <Node name="bloomFront" at={spot(640, 966)} picture={court.bloomFront} {...appears} />

    <Node name="dock" at={spot(375, 1050)}>
      <Node name="#bwc" at={[-900, 0]} picture={shadow(90)}>
        <Figure name="sternGuard" scale={large} rig={people.sternGuard} animation="idle" />
        <Figure name="gladGuard" scale={large} rig={people.gladGuard} animation="idle" hidden />
      </Node>
      {Object.entries(people.souls).map(([name, rig], i) => (
        <Figure
          name={name}
          at={[-500, 0]}
          rig={rig}
          scale={large}
          animation="pleading"
          without={[...(accused[i].confronted.on ?? []), ...[[], ['tx'], [], ['whiskers']][i]]}
          hidden
        />
      ))}
    </Node>
    <Zone name="peopleConnector" at={spot(375, 740)} size={[380, 590]} />

    <Node name="bench" at={spot(0, 0)} picture={scenery(court.bench, 0.6)} />
    <Node name="bookOnTable" at={book} picture={court.closedBook} />
    <Zone name="bookOnTableClickNode" at={book} size={[200, 120]} hidden />
    <Zone name="bookConnector" at={book} size={[240, 170]} />
    {accused.map(({ evidence: [name, copy] }, i) => [
      <Node name={copy} at={exhibit} picture={{ art: exhibits[i], name: copy }} components={[pops()]} hidden />,
      <Item name={name} at={exhibit} picture={{ art: exhibits[i], name: copy }} touch={[190, 140]} opacity={0} hidden />,
    ])}
    <Item name="swkDrag" at={spot(626, 1146)} size={[130, 180]} anchor={[0.5, 0]} locked>
      <Node name="statue" picture={people.statue} />
      <Node name="gleam" at={[0, 170]} picture={effect('sparkles', { scale: 0.5 })} components={[rocks(10, 0.4)]} hidden />
    </Item>
    <Node name="allBtn" at={spot(375, 1230)} components={[pops()]} hidden>
      <Choice name={hell} say="level3187.txt1" tone="red" at={[-192, 0]} size={[270, 104]} />
      <Choice name={rebirth} say="level3187.txt2" tone="green" at={[192, 0]} size={[270, 104]} />
    </Node>

    <Node name="book" size={[1100, 1734]} hidden>
      <Node name="pages" at={spot(375, 950)} picture={{ art: court.openBook, density: 1 }} components={[pops()]}>
        {ages.map((years, i) => (
          <Node name={`page${i + 1}`} hidden>
            <Node name="portrait" at={[-160, 56]} picture={{ art: people.portraits[i], name: `portrait${i}` }} />
            <Node
              name="years"
              at={[-160, -100]}
              picture={{ art: (years < 18 ? court.smudge : '') + court.age(years), name: `years${i}` }}
            />
            <Words
              name="charge"
              say={`level3187.addedPage${i + 1}`}
              at={[160, 10]}
              size={[270, 300]}
              fontSize={38}
              colour={ink}
              outline={undefined}
            />
          </Node>
        ))}
        <Zone name="smudgedAge" at={[-130, -100]} size={[190, 110]} hidden />
        <Node name="#ssp-2" at={[-160, -100]} picture={court.trueAge} components={[pops()]} hidden />
        <Node name="#b-2" at={[-40, -24]} picture={thing('paintbrush', { size: 140 })} opacity={0} hidden />
      </Node>
    </Node>
    <Node name="swk1" at={spot(420, 900)} picture={people.leapingMonkey} hidden />
    <Figure name="swk2" at={spot(620, 800)} rig={people.monkey} animation="cheer" hidden />
    <Node
      name="#zhua2"
      at={spot(500, 620)}
      picture={{ art: effect('impact', { scale: 2.6 }), density: 0.6 }}
      components={[pops()]}
      hidden
    />
    <Node name="#b" at={spot(375, 780)} picture={{ art: court.flyingShovel, density: 0.7 }} opacity={0} />
    <Node name="contract" at={spot(375, 872)} picture={{ art: court.contract, density: 1.1 }} {...appears} />
    <Node name="clerk" at={spot(640, 1170)} picture={people.clerk} {...appears} />
    <Speaker name="peopleSay" at={spot(375, 476)} figure={['sternGuard', 'gladGuard']} />
  </Level>
);
export default level;

/**
 * The typist waits at -500 on the dock; moving him by 500 brings him to its middle, x = 375, where
 * the photo is centred.
 */
export const cover = photo(level, { at: spot(375, 740), tall: 600, show: ['jianpanxia'], moved: { jianpanxia: [500, 0] } });
/**
 * Shows the outcome of the winning play: the first soul reborn, the other three in the pot. The
 * guard is moved by 900 to cancel his -900. Pot and cook rise by 110 with the heads, and the
 * flower by 134 with its soul; each group needs a single offset, or the heads would leave the pot.
 */
export const end = photo(level, {
  at: spot(375, 530),
  tall: 688,
  show: [
    'gladGuard',
    'contract',
    'clerk',
    'ten1',
    'ten2',
    'ten3',
    'ten4',
    'stewed2',
    'stewed3',
    'stewed4',
    'bloom',
    'reborn1',
    'bloomFront',
  ],
  hide: ['sternGuard', 'swkDrag', 'bud'],
  moved: {
    '#bwc': [900, 0],
    ...Object.fromEntries(['cook', 'pot', 'stewed2', 'stewed3', 'stewed4'].map((name) => [name, [0, 110]])),
    ...Object.fromEntries(['bloom', 'reborn1', 'bloomFront'].map((name) => [name, [0, 134]])),
  },
});
