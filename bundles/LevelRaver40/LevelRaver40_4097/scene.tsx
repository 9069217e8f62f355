/*
 * Builds the tree of nodes that the level class works on, and reuses its pictures for a cover, a
 * closing picture and the answer. Names are what ties the two together: the class finds strips,
 * cases, arrows and witnesses by strings such as `article_0` and `case_0`, so a renamed node has
 * to be renamed there too. Strips, cases and witnesses are mapped from lists, and an equal index
 * stands for the same culprit in each. Whatever appears later in the game starts hidden.
 */
import { Choice, Figure, Label, Layout, Level, Mask, Node, photo, pops, rocks, Speaker, spot, Words, Zone } from 'Script/Game/Level/scene';
import { ink, put } from 'art';
import * as features from './features';
import * as people from './people';
import * as station from './station';

/**
 * Measured down from the top, while positions inside a node count upwards, hence the minus signs
 * in `BehindDesk`. There the mask's middle is 384 - 690 + 250 = -56 and its lower edge -306, which
 * is 306 below the speaker at 384: exactly 690. With a depth of 196 the feet come to 886, out of
 * sight.
 */
const deskEdge = 690;
const overHeads = 384;
/**
 * One place for each case, in the order of the culprits. The level reads these positions from the
 * nodes when the game begins and returns the cases to them at the end.
 */
const onTheDesk = [spot(238, 866), spot(512, 862), spot(236, 1146), spot(514, 1142)];

// Pictures that several nodes show.
const lit = { art: station.lit, name: 's1' };
/**
 * Each arrow holds this picture and the lit one, and the level shows one of the two by the names
 * `$s1` and `$s5`.
 */
const dimmed = { art: station.dimmed, name: 's5' };
const unknown = { art: station.unknown, name: 'unknown' };
const bars = { art: station.bars, name: 'bars' };
const delight = { art: people.delight, name: 'delight' };
const anger = { art: people.anger, name: 'anger' };

/**
 * Starts as the first page needs it: the left arrow dimmed, as there is nothing before page 0, and
 * the right one lit. One picture serves both sides, flipped for the left. At 282 from the middle
 * the arrows stand clear of the window, which reaches 183.
 */
const Arrow = ({ side, strip }: { side: 'left' | 'right'; strip: number }) => (
  <Node name={`${side}Btn_${strip}`} at={[side === 'left' ? -282 : 282, -station.rows[strip]]} size={[104, 104]} flip={side === 'left'}>
    <Node name="$s1" picture={lit} hidden={side === 'left'} />
    <Node name="$s5" picture={dimmed} hidden={side === 'right'} />
  </Node>
);

/** What reaches above the desk, of somebody whose feet are so far below its edge. */
const BehindDesk = ({ depth, children }: { depth: number; children?: unknown }) => (
  <Mask name="aboveDesk" at={[0, overHeads - deskEdge + 250]} size={[700, 500]}>
    <Node name="feet" at={[0, -250 - depth]}>
      {children}
    </Node>
  </Mask>
);

/**
 * Each strip is five options of 370 wide, 1850 in all, and at x 740 its left edge is at -185. That
 * puts the first option's middle at 0, right in the window, and each page turned shifts the row by
 * one option; on the last page x is -740. A sixth option would need a new width and a new start.
 * `pairIndex` keeps the option's number through the shuffle. The zone named `witness` takes the
 * taps that cut a line short, for whichever witness is speaking, and ends at the desk's edge.
 */
const level = (
  <Level name="LevelRaver40_4097" place={station.office}>
    <Node name="backlog">
      <Node name="left" at={spot(92, 704)} picture={station.files(8)} components={[rocks(1, 1.3)]} />
      <Node name="right" at={spot(664, 704)} picture={station.files(11)} components={[rocks(1.2, 1.1)]}>
        <Node name="telephone" at={[0, 354]} picture={station.telephone} components={[rocks(5, 0.08)]} />
      </Node>
      <Node name="magnifier" at={spot(70, 1010)} picture={station.magnifier} />
    </Node>
    <Node name="fishTank" at={spot(124, 712)} picture={{ art: station.fishTank, density: 1.2 }} components={[pops()]} hidden />
    <Node name="hens" at={spot(650, 712)} components={[pops()]} hidden>
      <Node name="flock" picture={{ art: people.hens, density: 1.2 }} components={[rocks(3, 0.3)]} />
    </Node>
    <Node name="coffee" at={spot(680, 1010)} picture={station.coffee} />

    <Node name="referNode" at={spot(556, 528)} picture={station.board} hidden>
      <Words name="caption" say="level4097.text1" at={[0, 123]} size={[240, 44]} fontSize={32} outline={undefined} />
      <Node name="referContent">
        {[64, 64, 8, -78, -78].map((y, i) => (
          <Label
            name={`referLabel_${i}`}
            at={[0, y]}
            size={[310, i === 3 ? 116 : 58]}
            fontSize={32}
            lineHeight={56}
            align="left"
            colour={ink}
            bold
            hidden
          />
        ))}
      </Node>
    </Node>

    <Node name="drawNode" at={spot(375, 924)} picture={{ art: station.kit, density: 1.2 }} components={[pops()]} hidden>
      <Node name="blankFace" picture={features.blankFace} />
      <Mask name="window" size={[366, 500]}>
        <Node name="articleAll">
          {features.strips.map((options, strip) => (
            <Layout name={`article_${strip}`} at={[740, 0]} size={[1850, 500]} direction="row">
              {options.map((art, pairIndex) => (
                <Node name={`article_${strip}_${pairIndex}`} size={[370, 500]} components={[{ type: 'ToolMate', pairIndex }]}>
                  <Node name={`feature_${strip}_${pairIndex}`} picture={art} />
                </Node>
              ))}
            </Layout>
          ))}
        </Node>
      </Mask>
      {station.rows.flatMap((_, strip) => [<Arrow side="left" strip={strip} />, <Arrow side="right" strip={strip} />])}
    </Node>
    <Node
      name="#anniu"
      at={spot(375, 1232)}
      size={[320, 92]}
      anchor={[0.5, 0.5]}
      components={[{ type: 'Sprite', enabled: false }, pops()]}
      hidden
    >
      <Choice name="anniu" say="level4097.addedConfirm" tone="green" size={[320, 92]} />
    </Node>

    {onTheDesk.map((at, i) => (
      <Node name={`case_${i}`} at={at} turn={[3, -2, -3, 2][i]} picture={unknown}>
        <Node name={`mugShot_${i}`} picture={station.mugShots[i]} components={[pops()]} hidden />
        <Node name={`bars_${i}`} picture={bars} hidden />
      </Node>
    ))}

    <Speaker name="policeAll" at={spot(375, overHeads)} mouth="#zui">
      <BehindDesk depth={186}>
        <Figure name="officer" rig={people.police} animation="animation" />
        <Node name="#zui" picture={people.openMouth} hidden />
      </BehindDesk>
      <Node name="#jc-3" at={[150, -30]} picture={people.delight} components={[rocks(9, 0.6)]} hidden />
      <Node name="#jc-2" at={[-140, -60]} picture={people.anger} components={[rocks(9, 0.2)]} hidden />
    </Speaker>
    {people.witnesses.map((rig, i) => (
      <Speaker name={`crowdAll_${i}`} at={spot(150, overHeads)} figure={`witness_${i}`} leans="left" hidden>
        <BehindDesk depth={people.depths[i]}>
          <Figure name={`witness_${i}`} rig={rig} animation="animation" />
        </BehindDesk>
        <Node name={`happyNode_${i}`} at={[150, -50]} picture={delight} components={[pops()]} hidden />
        <Node name={`angryNode_${i}`} at={[140, -40]} picture={anger} components={[pops()]} hidden />
      </Speaker>
    ))}
    <Zone name="witness" at={spot(150, 540)} size={[300, 300]} />
  </Level>
);
export default level;

/**
 * A plain wall centred on 0, 0 and painted first, so what is put on it counts its places from the
 * middle.
 */
const wall = (art: string) => <rect x={-700} y={-500} width={1400} height={1000} fill="#7FB4E0" /> + art;
export const cover = {
  art: wall(put(station.misfits[0], { x: -120, turn: -5 }) + put(station.misfits[1], { x: 120, turn: 4 })),
  cut: [0, 0, 330] as const,
};

/**
 * The bars are added after the photo and so lie over it. Odd numbers lean one way and even ones
 * the other.
 */
const locked = (i: number, x: number, y: number) => put(station.mugShots[i] + station.bars, { x, y, turn: i % 2 ? 3 : -3, scale: 0.8 });
/**
 * The tree's own fish tank and hens are hidden at the start, so they are put in again by hand,
 * after the desk so that they stand in front of it. The cases are hidden and three locked photos
 * take their place, at x 165, 375 and 585.
 */
export const end = {
  art:
    photo(level, { hide: ['backlog', 'case_0', 'case_1', 'case_2', 'case_3', 'coffee'], plays: { officer: 'pleased' } }) +
    station.desk +
    put(station.fishTank, { x: 60, y: 716, scale: 1.2 }) +
    put(people.hens, { x: 700, y: 716, scale: 1.3 }) +
    [1, 2, 3].map((i) => locked(i, 375 + (i - 2) * 210, 806)).join(''),
  cut: [375, 645, 570] as const,
};

/** The four culprits, in the order of their witnesses. */
export const answer = {
  art: wall(station.mugShots.map((shot, i) => put(shot + people.portraits[i], { x: i % 2 ? 150 : -130, y: i < 2 ? -144 : 144 })).join('')),
  cut: [0, 0, 600] as const,
};
