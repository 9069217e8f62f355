/**
 * Small things to hold, drag or throw. They are drawn after the flat emoji set (MIT licence), with our ink line around them.
 * A new one: look for it in the set (`@iconify-json/fluent-emoji-flat`) and give it a plain name here.
 */
import { icons } from '@iconify-json/fluent-emoji-flat';
import { element, ink, line, put, type Where } from '../base';

/** Plain names, by theme, and what the set calls them. */
// biome-ignore format: one line a name would be hard to read
const names = {
  // food
  apple: 'red-apple', banana: 'banana', orange: 'tangerine', lemon: 'lemon', melon: 'watermelon', grapes: 'grapes',
  strawberry: 'strawberry', cherries: 'cherries', peach: 'peach', pineapple: 'pineapple', coconut: 'coconut', carrot: 'carrot',
  corn: 'ear-of-corn', tomato: 'tomato', onion: 'onion', garlic: 'garlic', potato: 'potato', chilli: 'hot-pepper', cucumber: 'cucumber',
  mushroom: 'mushroom', egg: 'egg', friedEgg: 'cooking', bread: 'bread', baguette: 'baguette-bread', cheese: 'cheese-wedge',
  meat: 'meat-on-bone', drumstick: 'poultry-leg', bone: 'bone', burger: 'hamburger', fries: 'french-fries', pizza: 'pizza',
  hotDog: 'hot-dog', sandwich: 'sandwich', sushi: 'sushi', rice: 'cooked-rice', noodles: 'steaming-bowl', dumpling: 'dumpling',
  stew: 'pot-of-food', popcorn: 'popcorn', sweetPotato: 'roasted-sweet-potato', cake: 'birthday-cake', slice: 'shortcake',
  cupcake: 'cupcake', doughnut: 'doughnut', cookie: 'cookie', chocolate: 'chocolate-bar', sweet: 'candy', lollipop: 'lollipop',
  iceCream: 'soft-ice-cream', honey: 'honey-pot',
  // drinks and kitchen
  milk: 'glass-of-milk', coffee: 'hot-beverage', tea: 'teacup-without-handle', teapot: 'teapot', beer: 'beer-mug', wine: 'wine-glass',
  champagne: 'bottle-with-popping-cork', cola: 'cup-with-straw', juice: 'beverage-box', bubbleTea: 'bubble-tea', babyBottle: 'baby-bottle',
  salt: 'salt', can: 'canned-food', jar: 'jar', bowl: 'bowl-with-spoon', plate: 'fork-and-knife-with-plate', spoon: 'spoon',
  chopsticks: 'chopsticks', kitchenKnife: 'kitchen-knife', pan: 'shallow-pan-of-food',
  // tools and household
  hammer: 'hammer', axe: 'axe', saw: 'carpentry-saw', wrench: 'wrench', screwdriver: 'screwdriver', pickaxe: 'pick', toolbox: 'toolbox',
  magnet: 'magnet', hook: 'hook', chain: 'chains', scissors: 'scissors', razor: 'razor', plunger: 'plunger', broom: 'broom',
  bucket: 'bucket', sponge: 'sponge', soap: 'soap', toothbrush: 'toothbrush', toiletPaper: 'roll-of-paper', paintbrush: 'paintbrush',
  brick: 'brick', log: 'wood', needle: 'sewing-needle', yarn: 'yarn', safetyPin: 'safety-pin', plug: 'electric-plug', battery: 'battery',
  bulb: 'light-bulb', torch: 'flashlight', candle: 'candle', lantern: 'red-paper-lantern', extinguisher: 'fire-extinguisher',
  bin: 'wastebasket', basket: 'basket', mousetrap: 'mouse-trap', umbrella: 'umbrella', closedUmbrella: 'closed-umbrella',
  fan: 'folding-hand-fan', shoppingCart: 'shopping-cart',
  // clothes
  shirt: 't-shirt', dress: 'dress', jeans: 'jeans', shorts: 'shorts', underpants: 'briefs', bikini: 'bikini', socks: 'socks', coat: 'coat',
  scarf: 'scarf', gloves: 'gloves', tie: 'necktie', cap: 'billed-cap', topHat: 'top-hat', sunHat: 'womans-hat',
  helmet: 'rescue-workers-helmet', crown: 'crown', shoe: 'mans-shoe', trainer: 'running-shoe', highHeel: 'high-heeled-shoe',
  boot: 'womans-boot', sandal: 'thong-sandal', glasses: 'glasses', sunglasses: 'sunglasses', ring: 'ring', gem: 'gem-stone',
  handbag: 'handbag', purse: 'purse', backpack: 'backpack', suitcase: 'luggage', lipstick: 'lipstick',
  // money, keys, phones, paper
  money: 'dollar-banknote', flyingMoney: 'money-with-wings', moneyBag: 'money-bag', creditCard: 'credit-card', receipt: 'receipt',
  key: 'key', oldKey: 'old-key', lock: 'locked', openLock: 'unlocked', bell: 'bell', phone: 'mobile-phone', telephone: 'telephone',
  laptop: 'laptop', computer: 'desktop-computer', camera: 'camera', radio: 'radio', speaker: 'speaker-high-volume', megaphone: 'megaphone',
  microphone: 'microphone', headphones: 'headphone', watch: 'watch', alarmClock: 'alarm-clock', stopwatch: 'stopwatch',
  hourglass: 'hourglass-not-done', calendar: 'tear-off-calendar', book: 'closed-book', openBook: 'open-book', books: 'books',
  notebook: 'notebook', newspaper: 'newspaper', letter: 'envelope', loveLetter: 'love-letter', parcel: 'package', paper: 'page-facing-up',
  clipboard: 'clipboard', map: 'world-map', ticket: 'ticket', scroll: 'scroll', pen: 'pen', pencil: 'pencil', crayon: 'crayon',
  ruler: 'straight-ruler', magnifier: 'magnifying-glass-tilted-left', picture: 'framed-picture', globe: 'globe-showing-europe-africa',
  pin: 'round-pushpin', clip: 'paperclip', printer: 'printer', folder: 'file-folder', abacus: 'abacus',
  // medicine
  pill: 'pill', syringe: 'syringe', plaster: 'adhesive-bandage', thermometer: 'thermometer', stethoscope: 'stethoscope', crutch: 'crutch',
  wheelchair: 'manual-wheelchair', testTube: 'test-tube', tooth: 'tooth', xRay: 'x-ray',
  // toys and presents
  football: 'soccer-ball', basketball: 'basketball', tennisBall: 'tennis', bowlingPins: 'bowling', boxingGlove: 'boxing-glove',
  teddy: 'teddy-bear', kite: 'kite', yoYo: 'yo-yo', dice: 'game-die', puzzle: 'puzzle-piece', balloon: 'balloon', present: 'wrapped-gift',
  partyPopper: 'party-popper', gamepad: 'video-game', skateboard: 'skateboard', scooter: 'kick-scooter', sled: 'sled', wand: 'magic-wand',
  crystalBall: 'crystal-ball', trophy: 'trophy', medal: 'sports-medal', playingCard: 'joker', slotMachine: 'slot-machine',
  bouquet: 'bouquet', rose: 'rose', mask: 'performing-arts', fishingRod: 'fishing-pole', parachute: 'parachute', lifebelt: 'ring-buoy',
  anchor: 'anchor',
  // weapons and bangs
  bomb: 'bomb', firecracker: 'firecracker', dagger: 'dagger', swords: 'crossed-swords', bow: 'bow-and-arrow', shield: 'shield',
  boomerang: 'boomerang', waterPistol: 'water-pistol', rocket: 'rocket', cigarette: 'cigarette',
  // instruments
  guitar: 'guitar', violin: 'violin', drum: 'drum', trumpet: 'trumpet', saxophone: 'saxophone', keyboard: 'musical-keyboard',
  flute: 'flute', accordion: 'accordion', banjo: 'banjo', note: 'musical-note',
  // vehicles
  toyCar: 'automobile', taxi: 'taxi', policeCar: 'police-car', ambulance: 'ambulance', fireEngine: 'fire-engine', lorry: 'delivery-truck',
  tractor: 'tractor', motorbike: 'motor-scooter', helicopter: 'helicopter', plane: 'airplane', train: 'locomotive', ship: 'ship',
  sailboat: 'sailboat', ufo: 'flying-saucer', metro: 'metro', wheel: 'wheel', trafficLight: 'vertical-traffic-light',
  stopSign: 'stop-sign', roadBlock: 'construction', petrolPump: 'fuel-pump',
  // nature and oddities
  sun: 'sun', moon: 'crescent-moon', star: 'star', rainbow: 'rainbow', snowflake: 'snowflake', snowman: 'snowman', cactus: 'cactus',
  potPlant: 'potted-plant', sunflower: 'sunflower', tulip: 'tulip', clover: 'four-leaf-clover', leaf: 'leaf-fluttering-in-wind',
  rock: 'rock', shell: 'spiral-shell', nest: 'nest-with-eggs', web: 'spider-web', feather: 'feather', poo: 'pile-of-poo', skull: 'skull',
  pumpkin: 'jack-o-lantern', drop: 'droplet', fire: 'fire', heart: 'red-heart', brokenHeart: 'broken-heart', crab: 'crab', snail: 'snail',
  worm: 'worm', butterfly: 'butterfly', octopus: 'octopus', bat: 'bat',
} as const;

export type ThingName = keyof typeof names;
export const thingNames = Object.keys(names) as ThingName[];

/** `size` is the side of the square box around the thing; the ink line is equally thick at every size. */
export function thing(name: ThingName, { size = 110, ...where }: Where & { size?: number } = {}): string {
  const { body } = icons.icons[names[name]];
  const unit = size / 32;
  const art = (
    <g transform={`scale(${unit.toFixed(3)}) translate(-16 -16)`} stroke-linejoin="round" stroke-linecap="round">
      <g stroke={ink} stroke-width={(2 * line) / unit}>
        {body}
      </g>
      <g stroke="none">{body}</g>
    </g>
  );
  return put(art, where);
}

export const Thing = element(thing);
