/*
 * Builds the scene as one tree of named nodes and takes two still pictures from it. Questions and
 * replies are numbered from 0, and these numbers tie the parts together: the card `answers_2_1`
 * offers the reply whose stroke on the easel is `image_2_1`. Strokes, rows of cards and the man's
 * other moods start hidden and are found by name. The two photos at the end hide and show such
 * names to get their moments out of the same tree.
 */
import { Figure, Layout, Level, Node, photo, pops, rocks, Speaker, spot, Words } from 'Script/Game/Level/scene';
import { effect, ink, place, shadow } from 'art';
import * as portrait from './portrait';
import * as stall from './stall';

const face = spot(500, 640);
const feet = spot(150, 1066);

/** The numbers of the labels, for each question. */
const labels = [
  [1, 2, 3],
  [4, 21, 5],
  [6, 7, 8],
  [9, 10, 11],
  [12, 13, 14],
  [15, 16, 17],
  [18, 19, 20],
];
/**
 * One object serves all 21 cards, seven rows of three.
 */
const card = { art: stall.card, name: 'card' };
const sparkles = { art: effect('sparkles', { scale: 0.7 }), name: 'sparkles' };

/**
 * Both this node and the rows in it start hidden, so a row is only seen once `answersAll` and its
 * own `answers_…` are shown.
 */
const offers = (
  <Node name="answersAll" at={spot(375, 1150)} components={[pops()]} hidden>
    {labels.map((three, question) => (
      <Layout name={`answers_${question}`} size={[700, 250]} direction="row" gap={8} hidden>
        {three.map((label, reply) => (
          <Node name={`answers_${question}_${reply}`} size={[228, 250]}>
            <Node name="card" picture={card} />
            <Node name={`sample_${question}_${reply}`} at={[0, 30]} picture={portrait.samples[question][reply]} />
            <Words
              name="text"
              say={`level4105.label${label}`}
              at={[0, -90]}
              size={[200, 46]}
              fontSize={30}
              colour={ink}
              outline={undefined}
            />
          </Node>
        ))}
      </Layout>
    ))}
  </Node>
);

/**
 * The reply's number is taken before empty entries drop out, so a gap does not shift the others:
 * with the second of three pictures missing, `image_4_0` and `image_4_2` remain. The suffix keeps
 * apart two layers of the same reply, as with the hair of question 3, which has a part behind the
 * face and one before it.
 */
const strokesOf = (question: number, pictures: string[], suffix = '') =>
  pictures.flatMap((art, reply) =>
    art ? <Node name={`image_${question}_${reply}${suffix}`} picture={art} components={[pops()]} hidden /> : [],
  );

/**
 * Children are drawn in their order, so the easel lists its strokes by depth and not by question:
 * hair behind, face, eyes, mouth, nose, front hair, and the ledge and frame over them. The four
 * works hang 118 apart, at x 324, 442, 560 and 678, and the second number for `rocks` grows from
 * 1.1 to 1.7, so that they do not swing in step.
 */
const level = (
  <Level name="LevelRaver41_4105" place={place('bridge', { light: 'morning' })} front={offers}>
    <Node name="line" at={spot(375, 240)} picture={stall.line} />
    {stall.works.map((art, i) => (
      <Node name={`work_${i}`} at={spot(324 + i * 118, [240, 240, 238, 232][i])} picture={art} components={[rocks(3, 1.1 + i / 5)]} />
    ))}

    <Node name="easel" at={face} picture={stall.easel}>
      {strokesOf(3, portrait.hairBehind, '_1')}
      {strokesOf(0, portrait.faces)}
      {strokesOf(1, portrait.eyes)}
      <Node name="wink" picture={portrait.wink} hidden />
      {strokesOf(4, portrait.smiles)}
      {strokesOf(2, portrait.noses)}
      {strokesOf(3, portrait.hair)}
      {strokesOf(5, portrait.moles)}
      {strokesOf(6, portrait.jobs)}
      <Node name="ledge" picture={stall.ledge} />
      <Node name="masterpiece" picture={stall.goldFrame} components={[pops()]} hidden>
        <Node name="syringe" at={[176, -214]} turn={-10} picture={portrait.syringe} components={[rocks(7, 0.4)]} />
        <Node name="above" at={[150, 190]} picture={sparkles} components={[rocks(9, 0.7)]} />
        <Node name="below" at={[-160, -130]} picture={sparkles} components={[rocks(9, 0.9)]} />
      </Node>
    </Node>

    <Node name="man" at={feet} picture={shadow(110)}>
      <Figure name="manHopeful" rig={stall.hopeful} animation="talk" />
      <Figure name="manLecherous" rig={stall.smitten} animation="animation" hidden />
      <Figure name="manAngry" rig={stall.cheated} animation="animation" hidden />
      <Node name="#469-r-m-m-brother-3" at={[-22, 320]} picture={stall.heartbeat} />
      <Figure name="xin" at={[0, 560]} rig={stall.hearts} animation="animation" hidden />
    </Node>

    <Node name="paintTable" at={spot(375, 1140)} picture={{ art: stall.paintTable, density: 1 }} />
    <Node name="handNode" at={[236, -245]}>
      <Node name="brush" at={[20, 30]} picture={{ art: stall.arm, density: 1.2 }} />
    </Node>

    <Speaker name="questioner" at={spot(150, 410)} />
    <Speaker name="answerer" at={spot(640, 900)} />
  </Level>
);
export default level;

/**
 * Reply 0 of each question: `image_0_0` to `image_6_0`, the replies that the winning solution
 * picks too.
 */
const dreamt = labels.map((_, question) => `image_${question}_0`);
/**
 * Strokes for the first four questions only, so the cover shows a portrait that is still being
 * painted.
 */
const nightmare = ['image_0_1', 'image_1_1', 'image_2_2', 'image_3_0'];
/**
 * His moods stand on the same spot, so the one shown from the start has to be hidden whenever
 * another is called up.
 */
export const cover = photo(level, { at: spot(375, 630), tall: 470, hide: ['manHopeful'], show: ['manLecherous', ...nightmare] });
/**
 * The hand with the brush goes as well, or it would lie over the framed portrait.
 */
export const end = photo(level, {
  at: spot(375, 680),
  tall: 690,
  hide: ['manHopeful', 'handNode'],
  show: ['manLecherous', 'xin', 'masterpiece', 'wink', ...dreamt],
});
