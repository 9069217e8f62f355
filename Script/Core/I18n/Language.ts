export enum Language {
  NONE = 'none',
  ZH_CN = 'zh_cn',
  ZH_CHT = 'zh_cht',
  ZH_EN = 'zh_en',
  ZH_JP = 'zh_jp',
  ZH_VE = 'zh_ve',
}
