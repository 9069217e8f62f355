/** Plays every sound by name, and speaks any Chinese sentence, through the same device as the game. */

import { WebSound } from 'engine/web/audio/web-sound';
import { effect, effectSeconds, moodNames, names, type Sound, say, secondsOf, tuneNames, voiceNames } from 'sound';
import { recipes } from 'sound/effects';
import { spoken } from './pinyin';

const device = new WebSound();
const find = <T extends Element>(selector: string, inside: ParentNode = document) => inside.querySelector<T>(selector)!;

const playing = new Set<{ stop(): void }>();

function drawWave(canvas: HTMLCanvasElement, { samples }: Sound): void {
  canvas.width = canvas.clientWidth * devicePixelRatio;
  canvas.height = canvas.clientHeight * devicePixelRatio;
  const pen = canvas.getContext('2d')!;
  const middle = canvas.height / 2;
  pen.fillStyle = '#ffb454';
  for (let x = 0; x < canvas.width; x++) {
    const stretch = samples.subarray((x / canvas.width) * samples.length, ((x + 1) / canvas.width) * samples.length + 1);
    const height = stretch.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0) * middle;
    pen.fillRect(x, middle - height, 1, Math.max(1, height * 2));
  }
}

const namesOf = (recipe: string) => Object.keys(names).filter((name) => names[name] === recipe);

const cards = [...tuneNames, ...Object.keys(recipes)].map((recipe) => {
  const card = document.createElement('button');
  card.className = 'sound';
  card.innerHTML = '<b></b> <span></span><canvas></canvas><small></small>';
  find('b', card).textContent = recipe;
  find('small', card).textContent = namesOf(recipe).join(' · ') || '–';
  card.onclick = () => {
    const clip = { effect: recipe, seconds: effectSeconds(recipe) };
    playing.add(device.play(clip, { loop: find<HTMLInputElement>('#loop').checked, volume: 1 }));
  };
  return { recipe, card };
});
find('main').append(...cards.map(({ card }) => card));

/** One at a time, so that the page can be used meanwhile. */
async function drawAll(): Promise<void> {
  for (const { recipe, card } of cards) {
    const sound = effect(recipe);
    find('span', card).textContent = `${sound.seconds.toFixed(2)} s`;
    drawWave(find('canvas', card), sound);
    await new Promise((resolve) => setTimeout(resolve));
  }
}

const search = find<HTMLInputElement>('#search');
search.oninput = () => {
  for (const { card } of cards) card.hidden = !card.textContent?.toLowerCase().includes(search.value.toLowerCase());
};

find<HTMLButtonElement>('#stop').onclick = () => {
  for (const sound of playing) sound.stop();
  playing.clear();
};

const choices = (id: string, all: string[]) => {
  const select = find<HTMLSelectElement>(id);
  select.append(...all.map((name) => new Option(name)));
  return select;
};
const voices = choices('#voice', voiceNames);
const moods = choices('#mood', moodNames);

const speech = find<HTMLFormElement>('#speech');
speech.onsubmit = (event) => {
  event.preventDefault();
  try {
    speak();
  } catch (error) {
    find('output', speech).textContent = String(error);
  }
};

function speak(): void {
  const [voice, mood, sentence] = [voices.value, moods.value, find<HTMLInputElement>('#sentence').value];
  const line = spoken(sentence);
  const seconds = secondsOf(sentence, voice, mood);
  playing.add(device.play({ line, voice, mood, seconds }, { loop: false, volume: 1 }));
  find('output', speech).textContent = `${line} (${seconds.toFixed(2)} s)`;
  drawWave(find('canvas', speech), say(line, { voice, mood }));
}

void drawAll();
