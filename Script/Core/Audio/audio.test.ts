/*
 * Runs the manager and the component on a bare stage and compares what the player can hear with
 * the names expected. Clips load with a delay, so a test first acts, then waits through `hears`,
 * and only then looks. The switches read `isOn` at the moment they are asked, which lets a test
 * flip them while a clip is still loading.
 */
import { openBareStage } from 'Script/Core/bare-stage';
import { AudioClip, log, stage } from 'engine';
import type { Player } from 'engine/driver/player';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AudioComponent } from './AudioComponent';
import { AudioManager } from './AudioManager';
import { switches } from './switches';

let player: Player;
let manager: AudioManager;
let isOn = { sound: true, music: true };

beforeEach(async () => {
  const clips = { 'Audio/click': { seconds: 1 }, 'Audio/bgm': { seconds: 9 }, 'Audio/other': { seconds: 9 }, 'Plot/saw': { seconds: 5 } };
  player = await openBareStage({ resources: { clips } });
  isOn = { sound: true, music: true };
  // Replaced for the whole module; the functions read the variable anew, so the fresh object of
  // each test counts.
  switches.isSoundOn = () => isOn.sound;
  switches.isMusicOn = () => isOn.music;
  // Made directly instead of through getInstance, so that no remembered track or sound number
  // passes from one test to the next.
  manager = new AudioManager();
});
/**
 * The short wait lets pending loads finish; the order of the names counts too.
 */
const hears = async (...names: string[]) => {
  await player.wait(0.05);
  expect(player.sounds()).toEqual(names);
};

describe('sounds of the screens', () => {
  it.each([
    ['click', true, 'click', 1],
    ['Plot/saw', true, 'saw', 5],
    ['nothing', true, undefined, 0],
    ['click', false, undefined, 0],
  ])('"%s" with the switch at %s', async (name, sound, heard, seconds) => {
    isOn.sound = sound;
    const played = vi.fn();
    manager.playSound(name, false, 1, played);
    // With the switch off the answer comes at once; otherwise it waits for the load, even for a
    // clip that does not exist.
    expect(played).toHaveBeenCalledTimes(sound ? 0 : 1);
    await hears(...(heard ? [heard] : []));
    expect(played.mock.calls).toEqual([[heard ? expect.any(Number) : -1, seconds]]);
    manager.stopByName(name);
    await hears();
  });

  // The number enters the manager's map only when the clip has loaded, so stopByName finds none
  // yet, and stopAll reaches only what already sounds.
  it('one still on its way can not be stopped', async () => {
    manager.playSound('click');
    manager.stopByName('click');
    manager.stopAll();
    await hears('click');
  });
});

describe('music', () => {
  it('goes on when it is asked for again, and begins anew once it was stopped', async () => {
    manager.playBGM('bgm');
    await hears('bgm');
    // Same name and still playing: playBGM returns before it stops or loads anything.
    manager.playBGM('bgm');
    await hears('bgm');
    manager.stopMusic();
    await hears();
    manager.playBGM('bgm');
    await hears('bgm');
    manager.playBGM('other');
    await hears('other');
  });

  it('asked for while it is switched off it begins with the switch', async () => {
    isOn.music = false;
    // The name is kept before the switch is asked, which is how resumeMusic knows what to play.
    manager.playBGM('bgm');
    await hears();
    isOn.music = true;
    manager.resumeMusic();
    await hears('bgm');
  });

  // The switch is asked a second time when the clip arrives.
  it('switched off while it loads it stays silent', async () => {
    manager.playBGM('bgm');
    isOn.music = false;
    await hears();
  });

  // resumeAll touches the music alone, so the saw stays paused even after the switch is back on.
  it('alone comes back after a break', async () => {
    manager.playSound('Plot/saw');
    manager.playBGM('bgm');
    await hears('saw', 'bgm');
    manager.pauseAll();
    await hears();
    isOn.music = false;
    manager.resumeAll();
    await hears();
    isOn.music = true;
    manager.resumeAll();
    await hears('bgm');
  });
});

describe('voices and sounds of a level', () => {
  let voices: AudioComponent;
  beforeEach(() => {
    const audiosClip = ['hello', 'bye', 'rain', 'wind'].map((name) => new AudioClip(name, { seconds: 2 }));
    voices = stage.canvas!.node.addComponent(AudioComponent, { audiosClip });
  });

  it('play by name while sound is on', async () => {
    expect([voices.getClipByName('hello')?.duration, voices.getClipByName('hm')]).toEqual([2, null]);
    expect([voices.playAudio('hm'), log.texts('error')]).toEqual([-1, ['播放音频失败,未找到 hm']]);
    expect(voices.getDuration(voices.playAudio('hello'))).toBe(2);
    isOn.sound = false;
    // Still one error, from the call above: with sound off the missing name is not even looked up.
    expect([voices.playAudio('hm'), voices.playAudio('hello'), log.texts('error').length]).toEqual([-1, -1, 1]);
  });

  it('loops are stopped by name or all at once, the others play on', async () => {
    for (const name of ['rain', 'wind', 'rain']) voices.playAudio(name, true);
    voices.playAudioAsync('hello');
    // Two loops bear this name; the first is stopped and the later one, after the wind, plays on.
    voices.stopRepeatAudioByName('rain');
    await hears('wind', 'rain', 'hello');
    voices.pauseRepeatAudio();
    await hears('hello');
    voices.resumeRepeatAudio();
    await hears('wind', 'rain', 'hello');
    voices.stopRepeatAudio();
    await hears('hello');
  });

  it('the line that is being said can be held up, or cut off', async () => {
    voices.playAudio('hello');
    voices.pauseOrStopCurrentAudio();
    await hears();
    voices.resumeCurrentAudio();
    await hears('hello');
    voices.stopCurrentAudio();
    await hears();
    voices.playAudio('bye');
    // A loop empties the place of the current sound, so stopCurrentAudio has nothing to stop and
    // "bye" goes on.
    voices.playAudio('rain', true);
    voices.stopCurrentAudio();
    await hears('bye', 'rain');
  });

  it('all that is kept track of ends together', async () => {
    // The loop comes first, so that "hello" is still the current sound when everything is stopped.
    voices.playAudio('rain', true);
    voices.playAudio('hello');
    voices.playAudioAsync('bye');
    voices.stopAllAudio();
    await hears('bye');
  });
});
