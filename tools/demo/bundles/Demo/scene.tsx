/*
 * Lays out the demo in units of a 750 by 1334 design whose origin is the middle and whose y goes
 * up. The Demo component on the canvas finds its nodes by name, so grandma, bubble, melon, popup,
 * card and the labels must keep theirs. The park is hung from the top left corner and drawn 175
 * units wider on both sides and 200 higher and lower than the design, which leaves scenery for
 * windows of other shapes. Later siblings lie over earlier ones, and the popup comes last, hidden
 * until a dish is tapped.
 */
import { button, insets, panel, place, rigOf, roundButton, speech, thing } from 'art';
import { Button, Canvas, Figure, Label, Node, ScrollView, Sprite } from 'engine/scene';

/**
 * Fixed with "as const" so that words such as 'bun' keep their literal types and rigOf can check
 * them against the ones it knows.
 */
const grandma = {
  age: 'grandma',
  hair: 'bun',
  hairColour: '#E9E4EF',
  face: 'happy',
  top: { kind: 'cardigan', colour: '#E0457B' },
} as const;

/** Borders as pictures have them. */
const cut = ({ left, top, right, bottom }: (typeof insets)[keyof typeof insets]): [number, number, number, number] => [
  left,
  top,
  right,
  bottom,
];

/**
 * Chinese first, Vietnamese second; the rows below take the pairs apart in that order. The place
 * in the list also names the button, so 蛋炒饭 at index 6 is dish6, and the tests tap it by that
 * name: put new dishes at the end. Eight rows of 96 with seven gaps of 8 make 824 units, far more
 * than the 280 that the list shows, so it has to scroll.
 */
const dishes = [
  ['红烧狮子头', 'Thịt viên kho'],
  ['麻婆豆腐', 'Đậu phụ Tứ Xuyên'],
  ['小笼包', 'Bánh bao nhỏ hấp'],
  ['越南河粉', 'Phở bò Hà Nội'],
  ['糖醋里脊', 'Thịt xào chua ngọt'],
  ['葱油拌面', 'Mì trộn hành phi'],
  ['蛋炒饭', 'Cơm chiên trứng'],
  ['酸辣汤', 'Súp chua cay'],
];

/** Something of everything: a walk, a thing to drag, a list, a popup over it, letters of two languages. */
export default (
  <Canvas components={[{ type: 'Demo' }]}>
    <Node name="park" at={[-375, 667]} picture={{ art: place('park'), seen: [-175, -200, 1100, 1734] }} />
    <Figure name="grandma" rig={rigOf(grandma)} animation="walk" at={[-230, -440]} />
    <Node name="bubble" at={[-10, 130]} picture={{ art: speech({ width: 460, height: 150, tail: 0.2 }), insets: cut(insets.speech) }}>
      <Label
        name="words"
        at={[230, -75]}
        size={[400, 130]}
        overflow="wrap"
        fontSize={32}
        colour="#3b1b20"
        text="奶奶饿了。Bà đói bụng quá, cháu ơi!"
      />
    </Node>
    <Node name="melon" at={[220, -540]} picture={thing('melon', { size: 130 })} />

    <Node name="menu" at={[0, 420]}>
      <Sprite
        name="board"
        picture={{ art: panel({ width: 300, height: 300 }), insets: cut(insets.panel) }}
        sliced
        size={[620, 350]}
        anchor={[0.5, 0.5]}
      />
      <ScrollView name="list" at={[0, 5]} size={[560, 280]} content={{ direction: 'column', gap: 8 }}>
        {dishes.map(([chinese, vietnamese], i) => (
          <Button name={`dish${i}`} size={[540, 96]} pressedScale={0.96}>
            <Sprite
              picture={{ art: speech({ width: 200, height: 100, tail: false }), name: 'row', insets: cut(insets.speech) }}
              sliced
              size={[540, 96]}
              anchor={[0.5, 0.5]}
            />
            <Label
              name="chinese"
              at={[-230, 0]}
              anchor={[0, 0.5]}
              size={[220, 60]}
              align="left"
              fontSize={34}
              bold
              colour="#3b1b20"
              text={chinese}
            />
            <Label
              name="vietnamese"
              at={[230, 0]}
              anchor={[1, 0.5]}
              size={[250, 60]}
              align="right"
              fontSize={28}
              colour="#7a4a50"
              text={vietnamese}
            />
          </Button>
        ))}
      </ScrollView>
    </Node>

    <Node name="popup" hidden edges="fill" size={[750, 1334]} blocks>
      <Node name="shade" edges="fill" opacity={150} picture={{ art: '<rect width="8" height="8" fill="#1b0b20"/>', name: 'shade' }} />
      <Node name="card">
        <Sprite
          name="frame"
          picture={{ art: panel({ width: 300, height: 300 }), insets: cut(insets.panel) }}
          sliced
          size={[600, 520]}
          anchor={[0.5, 0.5]}
        />
        <Label name="title" at={[0, 150]} size={[480, 80]} fontSize={56} bold colour="#ffd34e" outline="#3b1b20" outlineWidth={5} />
        <Label name="story" at={[0, 10]} size={[460, 160]} overflow="wrap" fontSize={34} colour="#3b1b20" rich />
        <Button name="close" at={[0, -170]} anchor={[0.5, 0.5]} picture={button({ width: 260, height: 100, tone: 'green' })}>
          <Label at={[0, 5]} fontSize={40} bold outline="#1d5b3a" outlineWidth={4} text="真香！" />
        </Button>
        <Button name="cross" at={[280, 245]} picture={roundButton({ size: 84, tone: 'red', icon: 'close' })} />
      </Node>
    </Node>
  </Canvas>
);
