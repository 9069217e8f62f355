import { t } from './translate';

/** 9999 and 10,000, which is 10.000 in Vietnamese. */
export const grouped = (value: number): string =>
  Math.abs(value) < 10_000 ? String(value) : String(value).replace(/\B(?=(\d{3})+$)/g, t('added.thousands'));
