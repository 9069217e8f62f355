import { pinyin } from 'pinyin-pro';
import { moodNames, say, secondsOf, voiceNames } from 'sound';
import { spell } from 'sound/voice/letters';
import { describe, expect, it } from 'vitest';
import { guessed, spoken } from './pinyin';

describe('Spoken lines', () => {
  it.each([
    ['你好，小老鼠！', 'ni3hao3,xiao3lao3shu3!'],
    ['给你100分', 'gei3ni3yi4bai3fen1'],
    ['他有12.5元', 'ta1you3shi2er4dian3wu3yuan2'],
    ['钱包到账5201314元', 'qian2bao1dao4zhang4wu3er4ling2yi1san1yi1si4yuan2'],
    ['我们去玩儿吧~', 'wo3men0qu4wanr2ba0~'],
    ['女儿呢？', 'nv3er2ne0?'],
    ['“OK”（才怪）……', 'ou1ke4cai2guai4…'],
  ])('%s is said as %s', (sentence, line) => {
    // Where words begin depends on the dictionary of the machine.
    expect(spoken(sentence).replaceAll(' ', '')).toBe(line);
  });

  it.each([
    ['病得不轻，就得加钱，得奖也得还钱', 'bing4de0bu4qing1,jiu4dei3jia1qian2,de2jiang3ye3dei3huan2qian2'],
    ['只剩一只猫，还睡不着', 'zhi3sheng4yi4zhi1mao1,hai2shui4bu4zhao2'],
    ['头上长草，尾巴变长', 'tou2shang4zhang3cao3,wei3ba0bian4chang2'],
    ['看着眼熟，饺子谢谢你', 'kan4zhe0yan3shu2,jiao3zi0xie4xie0ni3'],
    ['照我干啥？饼干还没干', 'zhao4wo3gan4sha2?bing3gan1hai2mei2gan1'],
    ['假发跑调，沙发倒是发光', 'jia3fa4pao3diao4,sha1fa1dao4shi4fa1guang1'],
  ])('read characters by what stands around them: %s', (sentence, line) => {
    expect(spoken(sentence).replaceAll(' ', '')).toBe(line);
  });

  it('say how they are read where nothing else can tell, and hear of it as long as they do not', () => {
    expect([spoken('假没批'), guessed('假没批')]).toEqual(['jia3 mei2 pi1', ['假 jia3']]);
    expect([spoken('假没批', '假 jia4'), guessed('假没批', '假 jia4')]).toEqual(['jia4 mei2 pi1', []]);
    expect(guessed('校长放假，长发')).toEqual([]);
    expect(() => spoken('假没批', '长 zhang3')).toThrow('长 zhang3');
  });

  const sentences = [
    '你怎么现在才来？快进来坐！',
    '啊',
    '……',
    '！！！',
    '哪儿都不许去，这儿有1005只小猫～',
    '50%的人，在2026年都说“YES”！',
    '第1天、第2天；然后呢：\n没有然后了。',
    '3:15出发，+10分，AI说KTV没有WiFi',
    '😀好的 好的',
  ];

  // Every voice has every mood and says every sentence, and every sentence is said in every mood; not all three at once.
  it.each(voiceNames)('last exactly as long as the written sentence says when spoken by: %s', (voice) => {
    for (const [i, mood] of moodNames.entries())
      for (const sentence of sentences.filter((_, j) => (i + j + voiceNames.indexOf(voice)) % 3 === 0)) {
        const { samples, seconds, peak } = say(spoken(sentence), { voice, mood });
        expect(seconds, `${sentence} ${mood}`).toBeCloseTo(secondsOf(sentence, voice, mood), 4);
        expect(peak).toBeLessThanOrEqual(0.951);
        expect(Math.abs(samples[samples.length - 1])).toBeLessThan(0.001);
      }
  });

  it('can be said whatever characters they hold', () => {
    const characters = Array.from({ length: 0x9fa6 - 0x4e00 }, (_, n) => String.fromCharCode(0x4e00 + n));
    const readings = characters.flatMap((character) => pinyin(character, { toneType: 'none', type: 'array', multiple: true, v: true }));
    const syllables = new Set(readings.map((reading) => reading.replace('ê', 'ei')).filter((reading) => /^[a-zü]+$/.test(reading)));
    expect(syllables.size).toBeGreaterThan(390);
    for (const syllable of syllables) expect(() => spell(syllable), syllable).not.toThrow();
  });

  it('refuse a voice or mood that nobody has', () => {
    expect(() => secondsOf('你好', 'uncle')).toThrow('uncle');
    expect(() => secondsOf('你好', 'man', 'hungry')).toThrow('hungry');
  });
});
