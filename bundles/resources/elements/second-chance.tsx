import type { Mood, Tone } from 'art';
import { Node, type Picture } from 'engine/scene';
import type { NodeData } from 'jsx';
import { BigButton } from './big-button';
import { Popup, room } from './popup';
import { Ink, Words } from './words';

interface Props {
  name: string;
  /** Of its phrases. */
  group: string;
  /** Of the button that takes the offer, and of its phrase. */
  button: readonly [name: string, phrase: string];
  mood: Mood;
  tone?: Tone;
  picture: Picture;
  /** A second line below the offer. */
  warning?: string;
}

/** What is shown when time or steps run out. */
export const SecondChance = ({ name, group, button: [button, add], mood, tone, picture, warning }: Props): NodeData => (
  <Popup
    name={name}
    title={`ui.${group}.title`}
    tone={tone}
    mood={mood}
    height={776}
    inside={
      <Node name="body">
        <Node name="picture" at={[0, warning ? 210 : 196]} picture={picture} />
        <Words name="tips2" at={[0, warning ? 100 : 62]} size={[room, 84]} fontSize={58} colour="#ffc42e" outlineWidth={8} />
        <Ink name="tips1" say={`ui.${group}.tips_1`} at={[0, warning ? 32 : -18]} size={[room, 46]} fontSize={36} bold />
        {warning && <Ink name="tips3" say={warning} at={[0, -26]} size={[room, 64]} fontSize={26} colour="#a8672e" bold />}
      </Node>
    }
  >
    <BigButton name={button} icon="film" say={`ui.${group}.${add}`} at={[0, -132]} />
    <BigButton name="btnCancel" tone="grey" say={`ui.${group}.btn_cancel`} at={[0, -264]} />
  </Popup>
);
