import { ink, slice, type Tone } from 'art';
import { Layout, Node, type NodeProps, Sprite } from 'engine/scene';
import type { NodeData } from 'jsx';
import { pops } from './things';
import { Words } from './words';

interface ChoiceProps extends Omit<NodeProps, 'picture'> {
  /** Its phrase; without one the script writes the words. */
  say?: string;
  tone?: Tone;
}

/** A button with words. Long ones break, then shrink. */
export const Choice = ({ say, tone = 'yellow', size = [640, 112], ...props }: ChoiceProps): NodeData => (
  <Sprite {...props} size={size} anchor={[0.5, 0.5]} picture={slice('button', { tone })} sliced>
    <Words name="text" say={say} at={[0, 5]} size={[size[0] - 60, size[1] - 32]} fontSize={36} colour={ink} outline={undefined} />
  </Sprite>
);

/**
 * What the player can reply, one below the other at the lower edge. `LevelDialogueBase` writes the words of three buttons
 * itself; for `LevelDialogueBase6` give the phrases of each question, the first of which is "answers_0" with "answers_0_0".
 */
export const Replies = ({ questions }: { questions?: readonly (readonly string[])[] }): NodeData =>
  questions ? (
    <Node name="answersAll" size={[640, 356]} edges={edges} hidden>
      {questions.map((replies, question) => (
        <Group name={`answers_${question}`} replies={replies} />
      ))}
    </Node>
  ) : (
    <Group name="answers" replies={[undefined, undefined, undefined]} edges={edges} />
  );

const edges = { bottom: 64 };

const Group = ({ name, replies, edges }: Pick<NodeProps, 'edges'> & { name: string; replies: readonly (string | undefined)[] }) => (
  <Layout name={name} size={[640, 356]} edges={edges} direction="column" gap={10} components={[pops()]} hidden>
    {replies.map((say, reply) => (
      <Choice name={`${name}_${reply}`} say={say} />
    ))}
  </Layout>
);
