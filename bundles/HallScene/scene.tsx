/*
 * Lays out the hall as a tree of nodes and hands the drawings of plays to the HallScene component
 * as named sprite frames. The tree holds a single gameItem, which the component fills and copies
 * for the other plays. HallScene finds its nodes by path and name, so renaming or regrouping them
 * here means changing the paths there. The hot flag and the gift button start hidden and are
 * switched on by the component.
 */
import { icon } from 'art';
import { Button, Canvas, Layout, Node, Sprite } from 'engine/scene';
import { Board } from '../resources/elements/board';
import { RoundButton } from '../resources/elements/round-button';
import { Host, Theatre, Title } from '../resources/elements/theatre';
import { Words } from '../resources/elements/words';
import { plays } from './plays';

const frames = Object.entries(plays).map(([name, $drawing]) => ({ $drawing, name, density: 1 }));

/** A ribbon's end with a flame over the card's corner. */
const HotFlag = () => (
  <Board name="classifyTag" piece="flag" at={[252, 136]} size={[166, 58]} scale={1.2} turn={-4} hidden>
    <Node name="flame" at={[-38, 8]} picture={icon('flame', { size: 60 })} />
    <Words name="text" say="ui.hall_scene.hot" at={[20, 1]} size={[84, 44]} fontSize={32} outlineWidth={5} />
  </Board>
);

/**
 * Shared by the scroll view and its view. The view hangs half of this height lower with its anchor
 * at the bottom, so the two cover the same area while the list can be measured from the lower
 * edge.
 */
const list = { width: 750, height: 1060 };

export default (
  <Canvas anchor={[0.5, 0.5]} components={[{ type: 'HallScene', frameSpriteFrame: frames }]}>
    <Theatre />
    <Title say="ui.hall_scene.game_selection" tone="violet" />
    <Host y={419} />
    <Node name="levelNameFrame" />
    <Node
      name="pageScrollView"
      size={[list.width, list.height]}
      at={[0, -91]}
      components={[{ type: 'ScrollView', content: { $node: './view/content' } }]}
    >
      <Node name="view" size={[list.width, list.height]} at={[0, -list.height / 2]} anchor={[0.5, 0]}>
        <Layout name="content" size={[670, 1020]} direction="column" gap={36} resize>
          <Button name="gameItem" size={[670, 316]} pressedScale={0.96}>
            <Sprite name="iconSprite" natural />
            <Words name="label" at={[0, -114]} size={[480, 74]} fontSize={56} outlineWidth={7} />
            <HotFlag />
          </Button>
        </Layout>
      </Node>
    </Node>
    <RoundButton name="btnBack" icon="back" face={104} edges={{ left: 18, top: 104 }} />
    <RoundButton name="btnReceiveEntry" icon="gift" tone="yellow" face={104} edges={{ right: 18, top: 104 }} hidden />
    <RoundButton name="btnFeedback" icon="heart" face={92} edges={{ right: 24, top: 220 }} hidden />
  </Canvas>
);
