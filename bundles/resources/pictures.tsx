import { animal, colours, icon, piece, put, type ThingName, thing } from 'art';
import { KeyCap } from 'art/interface/key-cap';

/** Edged light and dark, so that it shows on a ground of its own colour. */
const Ring = ({ colour }: { colour: string }) => (
  <g>
    <circle r={56} fill="none" stroke="#3B1B20" stroke-width={10} />
    <circle r={56} fill="none" stroke="#fff" stroke-width={7} />
    <circle r={56} fill="none" stroke={colour} stroke-width={4} />
  </g>
);

const small = (name: ThingName, turn = 0) => thing(name, { size: 92, turn });
const standing = (name: Parameters<typeof piece>[0], scale: number, y: number) => put(piece(name), { y, scale });

/** What each stage of the home brings, in their order. */
const homeGifts = [
  small('brick'),
  standing('door', 0.14, 46),
  standing('window', 0.27, 42),
  small('fire'),
  small('hammer'),
  small('babyBottle'),
  standing('stove', 0.3, 42),
  small('plaster'),
  small('stew'),
  small('broom'),
  standing('cot', 0.3, 40),
  standing('bed', 0.16, 30),
  small('picture'),
  small('teddy'),
  small('dress'),
  animal('fish', { y: 30, scale: 0.75 }),
  small('moneyBag'),
];

/** Pictures that screens and levels ask for by path. */
export default {
  'Common/share': icon('share', { size: 60 }),
  'Common/video': icon('film', { size: 60 }),
  'Common/circleRed': <Ring colour={colours.red} />,
  'Common/circleGreen': <Ring colour={colours.green} />,
  'Common/icon_upgrade_unlock': icon('hammer', { size: 72 }),
  'Common/keyUp': <KeyCap face={colours.cream} />,
  'Common/keyDown': <KeyCap face={colours.yellow} sunk={8} />,
  ...Object.fromEntries(homeGifts.map((gift, stage) => [`Plot/Reward/${stage + 1}`, gift])),
  'SignIn/icon_key_sign_in': small('oldKey'),
  'SignIn/icon_tips_sign_in': small('bulb'),
  'SignIn/icon_6_sign_in': small('alarmClock'),
  'SignIn/icon_time_p': small('hourglass'),
};
