/** From Simplified Chinese to the characters and words of Taiwan. */

import { ConverterBuilder } from 'opencc-js/core';
import * as preset from 'opencc-js/preset/cn2t';
import { own } from './taiwan';

/** OpenCC takes these for words about computers. In a comic they are not: a 對象 is somebody's date, no 物件. */
const everyday = new Set(
  `對象 打開 查看 查找 點擊 添加 保存 支持 消息 文件 項目 類型 高級 高端 低級 窗口 菜單 涼菜 循環 聲明 發佈 發布 發送 連接 運行 程序 進程 設備
  溢出 拋出 刷新 局部 全局 萬象 奔馳 擴展 指針 調製 調度 調用 重裝 重載 實例 審核 權限 掛斷 觸摸 剪切 截取 呼出 腳本 交互 接口 圖像 導入
  導出 屏蔽 比特 拉洛 拉莫 集成 仿真 鏡像 映射 參數 數據 社區 禁用 卸載 創建 註銷 字體 隊列 分區 綁定 在線 刻錄 花屏 算法 預設`.split(
    /\s+/,
  ),
);

const { s2twp } = preset.configs;
const [characters, [words, ...variants]] = s2twp.conversionChain;
const wanted = String(words)
  .split('|')
  .filter((pair) => !everyday.has(pair.split(' ')[0]))
  .join('|');
const configs = { s2twp: { ...s2twp, conversionChain: [characters, [wanted, ...variants]] } };

const convert = ConverterBuilder({ ...preset, configs })({ from: 'cn', to: 'twp' });

const ours = new RegExp(`(${[...own.keys()].sort((a, b) => b.length - a.length).join('|')})`);
const quotes: Record<string, string> = { '“': '「', '”': '」', '‘': '『', '’': '』' };

/** A sentence, cut at our own words: these have the odd places, what is between them is left to OpenCC. */
export const pieces = (text: string) => text.replace(/(?<=\d)只/g, '隻').split(ours);

export const traditional = (text: string): string =>
  pieces(text)
    .map((piece, place) => (place % 2 ? own.get(piece) : convert(piece)))
    .join('')
    .replace(/[“”‘’]/g, (quote) => quotes[quote]);
