export enum Language {
  NONE = 'none',
  ZH_CN = 'zh_cn',
  ZH_CHT = 'zh_cht',
  ZH_EN = 'zh_en',
  ZH_JP = 'zh_jp',
  ZH_VE = 'zh_ve',
}

/** By what a system calls it; who speaks none of ours reads English. */
export function languageFor(system: string): Language {
  const code = system.toLowerCase();
  if (code.includes('zh')) return /hant|hk|mo|tw/.test(code) ? Language.ZH_CHT : Language.ZH_CN;
  if (code.includes('ja')) return Language.ZH_JP;
  return code.includes('vi') ? Language.ZH_VE : Language.ZH_EN;
}
