import { icon, inked } from 'art';
import { EditBox, Node } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Board } from '../resources/elements/board';
import { Popup, room } from '../resources/elements/popup';
import { Ink } from '../resources/elements/words';

const kinds = ['虚假宣传', '数据丢失', '游戏卡死', '无法看广告'];

const Heading = ({ text, y }: { text: string; y: number }) => (
  <Ink name="heading" text={text} at={[0, y]} size={[room, 44]} fontSize={34} align="left" bold />
);

const Kind = ({ text, place }: { text: string; place: number }) => (
  <Board name={`toggle${place + 1}`} piece="row" at={[place % 2 ? 133 : -133, place < 2 ? 48 : -48]} size={[256, 88]}>
    <Node name="box" at={[-88, 0]} picture={<circle r={20} {...inked('#FFFFFF', 4)} />} />
    <Node name="check" at={[-86, 4]} picture={icon('check', { size: 56 })} hidden />
    <Ink name="text" text={text} at={[26, 0]} size={[170, 44]} fontSize={32} align="left" bold />
  </Board>
);

const Field = ({ name, hint, maxLength, y }: { name: string; hint?: string; maxLength: number; y: number }) => (
  <Board name="field" piece="row" at={[0, y]} size={[room, 88]}>
    <EditBox name={name} hint={hint} size={[room - 20, 88]} fontSize={30} maxLength={maxLength} />
  </Board>
);

export default (
  <Popup
    name="FeedbackPopup"
    tone="blue"
    closes="beside"
    closer="background"
    title="反馈与建议"
    height={860}
    fields={{
      feedbackToggle: { $node: 'kinds' },
      proposalEditBox: { $node: 'proposal', component: 'EditBox' },
      phoneEditBox: { $node: 'phone', component: 'EditBox' },
      bgSubmit: { $node: 'bgSubmit' },
    }}
    inside={[
      <Heading text="*问题反馈" y={312} />,
      <Node name="kinds" at={[0, 190]}>
        {kinds.map((text, place) => (
          <Kind text={text} place={place} />
        ))}
      </Node>,
      <Heading text="具体建议" y={60} />,
      <Field name="proposal" hint="请详细描述投诉或反馈原因" maxLength={200} y={-12} />,
      <Heading text="联系方式" y={-96} />,
      <Field name="phone" maxLength={40} y={-168} />,
    ]}
  >
    <BigButton name="bgSubmit" text="提 交" at={[0, -304]} size={[380, 112]} />
  </Popup>
);
