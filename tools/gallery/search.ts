/** Other words for what the kit has, a line for each thing. */
const alike = `
rock stone boulder pebble
couch sofa settee
rubbish trash litter garbage bin dustbin
fridge refrigerator icebox
telly tv television
phone telephone mobile receiver
lift elevator
biscuit cookie
sweet candy lollipop
chips fries
sweater jumper cardigan
trousers pants jeans
trainer sneaker
shoe boot slipper
lorry truck
motorbike motorcycle moped scooter
car automobile engine
plane aeroplane airplane aircraft
boat ship sailboat
present gift parcel
money cash banknote
bag handbag purse backpack
rabbit bunny hare
chicken hen
rooster cock
puppy dog
mouse rat
kitten cat
cupboard cabinet wardrobe closet
bath bathtub tub
toilet loo flush
plaster bandage
pot pan saucepan
cup mug
plate dish
picture photo painting
camera shutter
alarm siren
boom explosion bang blast
break shatter smash glassbreak porcelain
hit blow punch thump slap smack
fall drop crash thump
cry sob weep
laugh giggle chuckle
scream shriek howl
cheer applause clap
door knock doorbell
eat chew munch crunch
drink sip slurp gulp
fart wind
burp belch
magic sparkle transformation
throw toss whoosh
cut snip scissors
dig scrape
spring bounce boing
music party romance
grandma granny grandmother
grandpa grandad grandfather
happy glad
sad unhappy crying
angry cross furious
afraid scared frightened`
  .trim()
  .split('\n')
  .map((line) => line.split(' '));

/**
 * The word itself, then every line that holds it: "thump" stands in two lines and brings both.
 * Likeness goes one step only, and the word must match whole.
 */
const othersFor = (word: string) => [word, ...alike.filter((words) => words.includes(word)).flat()];

/** Every word has to be found, or another for the same; behind an "or" one can ask for something else. */
export function search(asked: string) {
  // "tiger or couch" becomes [['tiger'], ['couch']]. An "or" needs blanks on both sides, so the
  // one in "door" splits nothing. An empty search becomes [[]].
  const ways = asked
    .toLowerCase()
    .split(/\sor\s/)
    .map((way) => way.split(/\s+/).filter(Boolean));
  const wanted = ways.map((words) => words.map(othersFor));
  return {
    ways,
    // One way is enough, but within it each word needs a hit. A way without words asks for
    // nothing, so the empty search finds everything. Parts of words count: "red" is also found in
    // "scared".
    finds: (text: string) => wanted.some((words) => words.every((others) => others.some((word) => text.toLowerCase().includes(word)))),
  };
}
