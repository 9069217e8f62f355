/*
 * Runs the host checks under pretended surroundings. Each table row sets host globals and system
 * facts, then collects the names of the checks that answer true, so a row also proves that the
 * others in the list stay false. This works after the import because PlatformUtils reads the
 * globals on each call.
 */
import { system } from 'engine';
import { afterEach, expect, it, vi } from 'vitest';
import { PlatformUtils } from './PlatformUtils';

/**
 * isOV is left out: it holds for OPPO and vivo alike and would add a second name to the vivo row.
 */
const tests = ['isTT', 'isWechat', 'isKS', 'isQQ', 'isOppo', 'isVivo', 'isHW', 'isIOS', 'isAndroid', 'isWebMobile'] as const;
const page = { isNative: false, browser: 'chrome' };
const app = { isNative: true, browser: '', isMobile: true };
const before = { ...system };

afterEach(() => {
  vi.unstubAllGlobals();
  // The tests share one system object, so the facts of a row would leak into the next without
  // this.
  Object.assign(system, before);
});

it.each([
  ['a page', [], page, ['isWebMobile']],
  ['a test without a host', [], {}, ['isWebMobile']],
  ['Douyin', ['tt', 'wx'], {}, ['isTT']],
  ['WeChat', ['wx'], {}, ['isWechat']],
  ['Kuaishou', ['ks', 'wx'], {}, ['isKS']],
  ['QQ', ['qq', 'wx'], {}, ['isQQ']],
  ['a page inside WeChat', ['wx'], page, ['isWechat', 'isWebMobile']],
  ['vivo', ['qg'], { ...app, os: 'Android' }, ['isVivo']],
  ['Huawei', ['hbs'], {}, ['isHW']],
  ['a host with two faces', ['qg', 'hbs'], {}, []],
  ['the Android app', [], { ...app, os: 'Android' }, ['isAndroid']],
  ['the iOS app', [], { ...app, os: 'iOS' }, ['isIOS']],
  ['a native desktop', [], { ...app, isMobile: false, os: 'Windows' }, []],
])('knows %s', (_name, globals, facts, expected) => {
  for (const name of globals) vi.stubGlobal(name, {});
  Object.assign(system, facts);
  expect(tests.filter((test) => PlatformUtils[test]())).toEqual(expected);
});

it('knows OPPO by its progress bar', () => {
  vi.stubGlobal('qg', { setLoadingProgress() {} });
  expect([PlatformUtils.isOppo(), PlatformUtils.isVivo()]).toEqual([true, false]);
});
