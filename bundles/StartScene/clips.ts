import type { ClipData } from 'jsx';
import added from 'languages/added.json';
import plot from 'languages/plot.json';
import { secondsOf } from 'sound';

/** What the woman says, in the notation of the voice kit: first while nothing is built yet, then after each stage. */
const lines: [line: string, mood?: string][] = [
  ['ru2guo3 hai2zi0 de0 ba4ba0 hai2 zai4 jiu4hao3 le0…', 'crying'],
  ['ting1shuo1 ni3shi4 qiang2 ge1 de0 peng2you0, shi4 ma0'],
  ['xie4xie0 ni3 bang1 wo3men0 bu3 hao3le0 men2'],
  ['xie4xie0 ni3 bang1 wo3men0 xiu1hao3 le0 chuang1'],
  ['mei2you3 ni3, wo3men0 mu3nv3 ke3neng2 ao2bu2guo4 qu4le0', 'scared'],
  ['mei2xiang3dao4 ni3 zhe4me0 neng2gan4, yi2xia4zi0 jiu4 xiu1hao3 le0 di4ban3'],
  ['zhe4 shi4 wo3 he2 qiang2 ge1 de0 hai2zi0', 'happy'],
  ['hai2zi0 ye3 hai2 xiao3, huan4 cheng2 huo3lu2 geng4 an1quan2 le0'],
  ['dou1shi4 xie1 chen2 nian2 jiu4 shang1, ma2fan0 ni3 le0'],
  ['ma2fan0 ni3 le0, bu4jin3 gei3 hai2zi0 dai4 le0 nai3fen3 hai2 qin1shou3zuo4 le0 yi4zhuo1 hao3cai4'],
  ['ping2shi2 wo3yao4 dai4 hai2zi0, wei4sheng1 nan2mian3hui4 you3 shu1hu0'],
  ['zhe4 shi4 ni3 qin1shou3zuo4 de0 ying1er2 chuang2 ma0, tai4 li4hai4 le0', 'happy'],
  ['tang3zai4 zhe4 zhang1 chuang2shang4, wo3 jiu3wei2 de0 gan3dao4 an1xin1'],
  ['wo3men0 de0 sheng1huo2 yue4lai2yue4hao3 le0, zhe4 yi2qie4dou1 yao4 duo1xie4 ni3', 'happy'],
  ['hai2zi0 hai2 xiao3, bu2yong4 mai3 na4me0 duo1 wan2ju4 de0'],
  ['xie4xie0 ni3, qiang2 ge1 you3 ni3 zhe4me0 hao3de0 peng2you0 shi4 wo3de0 xing4yun4', 'happy'],
  ['qi2shi2 wo3 zhen1de0 hen3pa4 lao3shu3 de0', 'scared'],
  ['ni3 zhen1de0 hen3hao3, ke3yi3 zuo4 wo3 hai2zi0 de0 gan1 ba4 ma0', 'happy'],
];

/** What the subtitles read meanwhile. */
export const texts = [added.home_first_line, ...Object.entries(plot).flatMap(([key, words]) => (key.startsWith('text') ? words : []))];

export default Object.fromEntries(
  lines.map(([line, mood], stage): [string, ClipData] => [
    `Audio/Plot/${stage}`,
    { line, voice: 'woman', seconds: secondsOf(texts[stage].zh_cn, 'woman', mood), ...(mood && { mood }) },
  ]),
);
