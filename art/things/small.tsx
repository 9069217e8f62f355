/**
 * Small things to hold, drag or throw. They are drawn after the flat emoji set (MIT licence), with our ink line around them.
 * A new one: look for it in the set (`@iconify-json/fluent-emoji-flat`) and give it a plain name here. What it lacks is drawn in `own`.
 */
import { icons } from '@iconify-json/fluent-emoji-flat';
import { bold, ink, line, put, type Where } from '../base';
import { ownThings } from './own';

/** Plain names, by theme, and what the set calls them. */
// biome-ignore format: one line a name would be hard to read
const names = {
  // food
  apple: 'red-apple', banana: 'banana', orange: 'tangerine', lemon: 'lemon', melon: 'watermelon', grapes: 'grapes',
  strawberry: 'strawberry', cherries: 'cherries', peach: 'peach', pineapple: 'pineapple', carrot: 'carrot', corn: 'ear-of-corn',
  tomato: 'tomato', onion: 'onion', garlic: 'garlic', potato: 'potato', chilli: 'hot-pepper', cucumber: 'cucumber', mushroom: 'mushroom',
  egg: 'egg', friedEgg: 'cooking', bread: 'bread', baguette: 'baguette-bread', cheese: 'cheese-wedge', meat: 'meat-on-bone',
  drumstick: 'poultry-leg', bone: 'bone', burger: 'hamburger', fries: 'french-fries', pizza: 'pizza', hotDog: 'hot-dog',
  sandwich: 'sandwich', sushi: 'sushi', rice: 'cooked-rice', noodles: 'steaming-bowl', dumpling: 'dumpling', stew: 'pot-of-food',
  popcorn: 'popcorn', sweetPotato: 'roasted-sweet-potato', cake: 'birthday-cake', slice: 'shortcake', cupcake: 'cupcake',
  doughnut: 'doughnut', cookie: 'cookie', chocolate: 'chocolate-bar', sweet: 'candy', lollipop: 'lollipop', iceCream: 'soft-ice-cream',
  honey: 'honey-pot', greenApple: 'green-apple', pear: 'pear', blueberries: 'blueberries', broccoli: 'broccoli', pepper: 'bell-pepper',
  cabbage: 'leafy-green', peanuts: 'peanuts', bacon: 'bacon', steak: 'cut-of-meat', shrimp: 'fried-shrimp', croissant: 'croissant',
  pretzel: 'pretzel', waffle: 'waffle', pudding: 'custard', dango: 'dango', spaghetti: 'spaghetti', salad: 'green-salad',
  takeaway: 'takeout-box', shavedIce: 'shaved-ice',
  // drinks and kitchen
  milk: 'glass-of-milk', coffee: 'hot-beverage', tea: 'teacup-without-handle', teapot: 'teapot', wine: 'wine-glass',
  champagne: 'bottle-with-popping-cork', cola: 'cup-with-straw', juice: 'beverage-box', bubbleTea: 'bubble-tea', babyBottle: 'baby-bottle',
  salt: 'salt', can: 'canned-food', plate: 'fork-and-knife-with-plate', spoon: 'spoon', chopsticks: 'chopsticks',
  kitchenKnife: 'kitchen-knife', pan: 'shallow-pan-of-food', cocktail: 'cocktail-glass', coconutDrink: 'tropical-drink', sake: 'sake',
  fork: 'fork-and-knife',
  // tools and household
  hammer: 'hammer', axe: 'axe', saw: 'carpentry-saw', wrench: 'wrench', pickaxe: 'pick', hook: 'hook', scissors: 'scissors', razor: 'razor',
  plunger: 'plunger', broom: 'broom', bucket: 'bucket', sponge: 'sponge', soap: 'soap', toothbrush: 'toothbrush',
  toiletPaper: 'roll-of-paper', paintbrush: 'paintbrush', brick: 'brick', yarn: 'yarn', battery: 'battery', bulb: 'light-bulb',
  candle: 'candle', lantern: 'red-paper-lantern', extinguisher: 'fire-extinguisher', bin: 'wastebasket', basket: 'basket',
  umbrella: 'umbrella', fan: 'folding-hand-fan', lotion: 'lotion-bottle', comb: 'hair-pick', thread: 'thread', vase: 'amphora',
  urn: 'funeral-urn', oilDrum: 'oil-drum',
  // clothes
  shirt: 't-shirt', dress: 'dress', jeans: 'jeans', socks: 'socks', coat: 'coat', scarf: 'scarf', gloves: 'gloves', topHat: 'top-hat',
  sunHat: 'womans-hat', crown: 'crown', shoe: 'mans-shoe', trainer: 'running-shoe', highHeel: 'high-heeled-shoe', boot: 'womans-boot',
  glasses: 'glasses', sunglasses: 'sunglasses', ring: 'ring', gem: 'gem-stone', handbag: 'handbag', purse: 'purse', backpack: 'backpack',
  suitcase: 'luggage', lipstick: 'lipstick', kimono: 'kimono', safetyVest: 'safety-vest', flatShoe: 'flat-shoe', divingMask: 'diving-mask',
  hikingBoot: 'hiking-boot', graduationCap: 'graduation-cap', ribbon: 'ribbon', rosette: 'rosette', briefcase: 'briefcase',
  nailPolish: 'nail-polish',
  // money, keys, phones, paper
  money: 'dollar-banknote', flyingMoney: 'money-with-wings', moneyBag: 'money-bag', creditCard: 'credit-card', key: 'key',
  oldKey: 'old-key', lock: 'locked', openLock: 'unlocked', bell: 'bell', phone: 'mobile-phone', telephone: 'telephone', laptop: 'laptop',
  computer: 'desktop-computer', camera: 'camera', radio: 'radio', megaphone: 'megaphone', microphone: 'microphone', headphones: 'headphone',
  alarmClock: 'alarm-clock', stopwatch: 'stopwatch', hourglass: 'hourglass-not-done', book: 'closed-book', openBook: 'open-book',
  books: 'books', notebook: 'notebook', newspaper: 'newspaper', letter: 'envelope', loveLetter: 'love-letter', parcel: 'package',
  clipboard: 'clipboard', map: 'world-map', scroll: 'scroll', pencil: 'pencil', crayon: 'crayon', magnifier: 'magnifying-glass-tilted-left',
  picture: 'framed-picture', pin: 'round-pushpin', abacus: 'abacus', coin: 'coin', redEnvelope: 'red-envelope',
  identityCard: 'identification-card', receiver: 'telephone-receiver', typing: 'keyboard', scales: 'balance-scale',
  serviceBell: 'bellhop-bell', label: 'label', palette: 'artist-palette', setSquare: 'triangular-ruler',
  // medicine
  plaster: 'adhesive-bandage', thermometer: 'thermometer', stethoscope: 'stethoscope', crutch: 'crutch', wheelchair: 'manual-wheelchair',
  tooth: 'tooth', ear: 'ear', mouth: 'mouth', muscle: 'flexed-biceps',
  // toys and presents
  football: 'soccer-ball', basketball: 'basketball', boxingGlove: 'boxing-glove', teddy: 'teddy-bear', dice: 'game-die', balloon: 'balloon',
  present: 'wrapped-gift', partyPopper: 'party-popper', gamepad: 'video-game', skateboard: 'skateboard', wand: 'magic-wand',
  trophy: 'trophy', medal: 'sports-medal', bouquet: 'bouquet', rose: 'rose', fishingRod: 'fishing-pole', lifebelt: 'ring-buoy',
  anchor: 'anchor', baseball: 'baseball', mahjong: 'mahjong-red-dragon', mirrorBall: 'mirror-ball', goldMedal: '1st-place-medal',
  christmasTree: 'christmas-tree',
  // weapons and bangs
  bomb: 'bomb', shield: 'shield', rocket: 'rocket',
  // instruments
  guitar: 'guitar', violin: 'violin', drum: 'drum', trumpet: 'trumpet', saxophone: 'saxophone', flute: 'flute', note: 'musical-note',
  // vehicles
  toyCar: 'automobile', taxi: 'taxi', policeCar: 'police-car', lorry: 'delivery-truck', motorbike: 'motor-scooter', plane: 'airplane',
  sailboat: 'sailboat', metro: 'metro', wheel: 'wheel', satellite: 'satellite', noEntry: 'no-entry',
  // nature and oddities
  sun: 'sun', moon: 'crescent-moon', star: 'star', rainbow: 'rainbow', snowflake: 'snowflake', snowman: 'snowman', cactus: 'cactus',
  potPlant: 'potted-plant', sunflower: 'sunflower', tulip: 'tulip', leaf: 'leaf-fluttering-in-wind', rock: 'rock', shell: 'spiral-shell',
  web: 'spider-web', feather: 'feather', poo: 'pile-of-poo', skull: 'skull', drop: 'droplet', fire: 'fire', heart: 'red-heart',
  brokenHeart: 'broken-heart', crab: 'crab', snail: 'snail', worm: 'worm', butterfly: 'butterfly', octopus: 'octopus', bat: 'bat',
  cloud: 'cloud', rainCloud: 'cloud-with-rain', planet: 'ringed-planet', mapleLeaf: 'maple-leaf', herb: 'herb', seedling: 'seedling',
  wiltedRose: 'wilted-flower', blossom: 'cherry-blossom', lotus: 'lotus', hibiscus: 'hibiscus', palm: 'palm-tree', fir: 'evergreen-tree',
  riceSheaf: 'sheaf-of-rice', coral: 'coral', bubbles: 'bubbles', squirrel: 'chipmunk', swan: 'swan', flamingo: 'flamingo',
  dolphin: 'dolphin', blowfish: 'blowfish', lobster: 'lobster', unicorn: 'unicorn', ant: 'ant',
} as const;

export type ThingName = keyof typeof names | keyof typeof ownThings;
export const thingNames = [...Object.keys(ownThings), ...Object.keys(names)] as ThingName[];

/** `size` is the side of the square box around the thing; the ink line is equally thick at every size. */
export function thing(name: ThingName, { size = 110, ...where }: Where & { size?: number } = {}): string {
  if (name in ownThings) return bold(ownThings[name as keyof typeof ownThings](), { ...where, scale: ((where.scale ?? 1) * size) / 110 });
  const { body } = icons.icons[names[name as keyof typeof names]];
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
