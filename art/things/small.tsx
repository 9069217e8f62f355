/**
 * Small things to hold, drag or throw. They are drawn after the flat emoji set (MIT licence), with our ink line around them.
 * A new one: look for it in the set (`@iconify-json/fluent-emoji-flat`) and give it a plain name here. What it lacks is drawn in `own`.
 */
import { icons } from '@iconify-json/fluent-emoji-flat';
import { bold, element, ink, line, put, type Where } from '../base';
import { ownThings } from './own';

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
  greenApple: 'green-apple', pear: 'pear', kiwi: 'kiwi-fruit', lime: 'lime', avocado: 'avocado', blueberries: 'blueberries', olive: 'olive',
  broccoli: 'broccoli', aubergine: 'eggplant', pepper: 'bell-pepper', cabbage: 'leafy-green', ginger: 'ginger-root', peanuts: 'peanuts',
  beans: 'beans', peas: 'pea-pod', chestnut: 'chestnut', bacon: 'bacon', steak: 'cut-of-meat', shrimp: 'fried-shrimp', croissant: 'croissant',
  pretzel: 'pretzel', pancakes: 'pancakes', waffle: 'waffle', pie: 'pie', butter: 'butter', pudding: 'custard', dango: 'dango',
  riceBall: 'rice-ball', riceCracker: 'rice-cracker', spaghetti: 'spaghetti', taco: 'taco', salad: 'green-salad', lunchBox: 'bento-box',
  takeaway: 'takeout-box', curry: 'curry-rice', shavedIce: 'shaved-ice', fortuneCookie: 'fortune-cookie',
  // drinks and kitchen
  milk: 'glass-of-milk', coffee: 'hot-beverage', tea: 'teacup-without-handle', teapot: 'teapot', beer: 'beer-mug', wine: 'wine-glass',
  champagne: 'bottle-with-popping-cork', cola: 'cup-with-straw', juice: 'beverage-box', bubbleTea: 'bubble-tea', babyBottle: 'baby-bottle',
  salt: 'salt', can: 'canned-food', jar: 'jar', bowl: 'bowl-with-spoon', plate: 'fork-and-knife-with-plate', spoon: 'spoon',
  chopsticks: 'chopsticks', kitchenKnife: 'kitchen-knife', pan: 'shallow-pan-of-food',
  cocktail: 'cocktail-glass', coconutDrink: 'tropical-drink', whisky: 'tumbler-glass', sake: 'sake', ice: 'ice', fork: 'fork-and-knife',
  // tools and household
  hammer: 'hammer', axe: 'axe', saw: 'carpentry-saw', wrench: 'wrench', screwdriver: 'screwdriver', pickaxe: 'pick', toolbox: 'toolbox',
  magnet: 'magnet', hook: 'hook', chain: 'chains', scissors: 'scissors', razor: 'razor', plunger: 'plunger', broom: 'broom',
  bucket: 'bucket', sponge: 'sponge', soap: 'soap', toothbrush: 'toothbrush', toiletPaper: 'roll-of-paper', paintbrush: 'paintbrush',
  brick: 'brick', log: 'wood', needle: 'sewing-needle', yarn: 'yarn', safetyPin: 'safety-pin', plug: 'electric-plug', battery: 'battery',
  bulb: 'light-bulb', torch: 'flashlight', candle: 'candle', lantern: 'red-paper-lantern', extinguisher: 'fire-extinguisher',
  bin: 'wastebasket', basket: 'basket', mousetrap: 'mouse-trap', umbrella: 'umbrella', closedUmbrella: 'closed-umbrella',
  fan: 'folding-hand-fan', shoppingCart: 'shopping-cart',
  gear: 'gear', nut: 'nut-and-bolt', clamp: 'clamp', ladder: 'ladder', mirror: 'mirror', lotion: 'lotion-bottle', comb: 'hair-pick',
  thread: 'thread', knot: 'knot', windChime: 'wind-chime', vase: 'amphora', urn: 'funeral-urn', oilDrum: 'oil-drum', cane: 'white-cane',
  // clothes
  shirt: 't-shirt', dress: 'dress', jeans: 'jeans', shorts: 'shorts', underpants: 'briefs', bikini: 'bikini', socks: 'socks', coat: 'coat',
  scarf: 'scarf', gloves: 'gloves', tie: 'necktie', cap: 'billed-cap', topHat: 'top-hat', sunHat: 'womans-hat',
  helmet: 'rescue-workers-helmet', crown: 'crown', shoe: 'mans-shoe', trainer: 'running-shoe', highHeel: 'high-heeled-shoe',
  boot: 'womans-boot', sandal: 'thong-sandal', glasses: 'glasses', sunglasses: 'sunglasses', ring: 'ring', gem: 'gem-stone',
  handbag: 'handbag', purse: 'purse', backpack: 'backpack', suitcase: 'luggage', lipstick: 'lipstick',
  kimono: 'kimono', swimsuit: 'one-piece-swimsuit', labCoat: 'lab-coat', safetyVest: 'safety-vest', goggles: 'goggles', flatShoe: 'flat-shoe',
  divingMask: 'diving-mask', armyHelmet: 'military-helmet', balletShoes: 'ballet-shoes', hikingBoot: 'hiking-boot', iceSkate: 'ice-skate',
  rollerSkate: 'roller-skate', graduationCap: 'graduation-cap', ribbon: 'ribbon', rosette: 'rosette', briefcase: 'briefcase',
  clutchBag: 'clutch-bag', shoppingBags: 'shopping-bags', nailPolish: 'nail-polish',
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
  coin: 'coin', redEnvelope: 'red-envelope', identityCard: 'identification-card', nameBadge: 'name-badge', chartUp: 'chart-increasing',
  chartDown: 'chart-decreasing', receiver: 'telephone-receiver', television: 'television', videoCamera: 'video-camera',
  filmCamera: 'movie-camera', projector: 'film-projector', cassette: 'videocassette', disc: 'dvd', floppyDisk: 'floppy-disk',
  fax: 'fax-machine', typing: 'keyboard', computerMouse: 'computer-mouse', joystick: 'joystick', satelliteDish: 'satellite-antenna',
  telescope: 'telescope', microscope: 'microscope', scales: 'balance-scale', serviceBell: 'bellhop-bell', label: 'label',
  fountainPen: 'fountain-pen', palette: 'artist-palette', notepad: 'spiral-notepad', setSquare: 'triangular-ruler', postbox: 'postbox',
  // medicine
  pill: 'pill', syringe: 'syringe', plaster: 'adhesive-bandage', thermometer: 'thermometer', stethoscope: 'stethoscope', crutch: 'crutch',
  wheelchair: 'manual-wheelchair', testTube: 'test-tube', tooth: 'tooth', xRay: 'x-ray',
  microbe: 'microbe', brain: 'brain', eye: 'eye', ear: 'ear', nose: 'nose', mouth: 'mouth', foot: 'foot', muscle: 'flexed-biceps',
  // toys and presents
  football: 'soccer-ball', basketball: 'basketball', tennisBall: 'tennis', bowlingPins: 'bowling', boxingGlove: 'boxing-glove',
  teddy: 'teddy-bear', kite: 'kite', yoYo: 'yo-yo', dice: 'game-die', puzzle: 'puzzle-piece', balloon: 'balloon', present: 'wrapped-gift',
  partyPopper: 'party-popper', gamepad: 'video-game', skateboard: 'skateboard', scooter: 'kick-scooter', sled: 'sled', wand: 'magic-wand',
  crystalBall: 'crystal-ball', trophy: 'trophy', medal: 'sports-medal', playingCard: 'joker', slotMachine: 'slot-machine',
  bouquet: 'bouquet', rose: 'rose', mask: 'performing-arts', fishingRod: 'fishing-pole', parachute: 'parachute', lifebelt: 'ring-buoy',
  anchor: 'anchor',
  baseball: 'baseball', volleyball: 'volleyball', rugbyBall: 'rugby-football', tableTennis: 'ping-pong', badminton: 'badminton',
  goal: 'goal-net', eightBall: 'pool-8-ball', frisbee: 'flying-disc', target: 'bullseye', chessPawn: 'chess-pawn', mahjong: 'mahjong-red-dragon',
  nestingDolls: 'nesting-dolls', mirrorBall: 'mirror-ball', sparkler: 'sparkler', confetti: 'confetti-ball', goldMedal: '1st-place-medal',
  carousel: 'carousel-horse', ferrisWheel: 'ferris-wheel', christmasTree: 'christmas-tree', robot: 'robot',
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
  toyBicycle: 'bicycle', racingCar: 'racing-car', motorcycle: 'motorcycle', pickup: 'pickup-truck', fastTrain: 'high-speed-train',
  tram: 'tram-car', speedboat: 'speedboat', canoe: 'canoe', smallPlane: 'small-airplane', satellite: 'satellite', warning: 'warning',
  noEntry: 'no-entry', placard: 'placard', toiletSign: 'restroom', busStop: 'bus-stop',
  // nature and oddities
  sun: 'sun', moon: 'crescent-moon', star: 'star', rainbow: 'rainbow', snowflake: 'snowflake', snowman: 'snowman', cactus: 'cactus',
  potPlant: 'potted-plant', sunflower: 'sunflower', tulip: 'tulip', clover: 'four-leaf-clover', leaf: 'leaf-fluttering-in-wind',
  rock: 'rock', shell: 'spiral-shell', nest: 'nest-with-eggs', web: 'spider-web', feather: 'feather', poo: 'pile-of-poo', skull: 'skull',
  pumpkin: 'jack-o-lantern', drop: 'droplet', fire: 'fire', heart: 'red-heart', brokenHeart: 'broken-heart', crab: 'crab', snail: 'snail',
  worm: 'worm', butterfly: 'butterfly', octopus: 'octopus', bat: 'bat',
  cloud: 'cloud', rainCloud: 'cloud-with-rain', tornado: 'tornado', volcano: 'volcano', planet: 'ringed-planet', fullMoon: 'full-moon',
  comet: 'comet', mapleLeaf: 'maple-leaf', herb: 'herb', seedling: 'seedling', wiltedRose: 'wilted-flower', blossom: 'cherry-blossom',
  lotus: 'lotus', hibiscus: 'hibiscus', palm: 'palm-tree', fir: 'evergreen-tree', riceSheaf: 'sheaf-of-rice', coral: 'coral',
  bubbles: 'bubbles', footprints: 'footprints', pawPrints: 'paw-prints', hedgehog: 'hedgehog', squirrel: 'chipmunk', parrot: 'parrot',
  peacock: 'peacock', swan: 'swan', flamingo: 'flamingo', eagle: 'eagle', dolphin: 'dolphin', whale: 'spouting-whale', blowfish: 'blowfish',
  jellyfish: 'jellyfish', squid: 'squid', lobster: 'lobster', oyster: 'oyster', camel: 'camel', giraffe: 'giraffe', zebra: 'zebra',
  kangaroo: 'kangaroo', koala: 'koala', sloth: 'sloth', deer: 'deer', unicorn: 'unicorn', dinosaur: 't-rex', longNeck: 'sauropod',
  hippo: 'hippopotamus', rhino: 'rhinoceros', gorilla: 'gorilla', llama: 'llama', beetle: 'beetle', ladybird: 'lady-beetle', ant: 'ant',
  cricket: 'cricket', scorpion: 'scorpion', lizard: 'lizard', seal: 'seal', beaver: 'beaver',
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

export const Thing = element(thing);
