import { Choice, Label, Node, Words } from 'Script/Game/Level/scene';
import { ink, inked } from 'art';

const chalk = { type: 'ToolTouchGraphics', lineWidth: 12, lineCap: 'round', strokeColor: '#ffffff' };
const board = [chalk, { type: 'ToolNumberRecognizer' }, { type: 'ToolNumberRecognizerBoard' }];

export const sums = {
  nodes: [
    <Node name="subjectAll" at={[0, 410]}>
      {[0, 1, 2, 3].map((row) => (
        <Node name={`row${row}`} at={[0, -150 * row]}>
          <Words name="subjectLabel" at={[-80, 0]} fontSize={72} />
          <Node name="answerNode" at={[130, 0]}>
            <Words name="answerLabel" fontSize={72} />
          </Node>
        </Node>
      ))}
    </Node>,
    <Node name="score" at={[290, 410]} picture={<circle r={50} {...inked('#FFD34E')} />}>
      <Label name="label" text="0" fontSize={40} colour={ink} />
    </Node>,
    <Node
      name="recognizerBoard"
      at={[0, -280]}
      picture={<rect x={-340} y={-190} width={680} height={380} rx={20} {...inked('#2F6B55')} />}
      components={board}
    />,
    <Choice name="rubberBtn" at={[0, -570]} size={[200, 112]} />,
  ],
};
