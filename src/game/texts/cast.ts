/**
 * Builds the cast roll once, when the module loads, as plain data that `extra` hands on under
 * `final_frontier`. Each opponent passes through `actor`, which keeps name and author on top and
 * gathers the four outcome texts under `text`. The swords skip `actor`, having only a name and an
 * author. Keys and shown names are independent: `finalghost` shows GHASTREL and `snelly` shows
 * SNELLIWICK, so a name can change without touching its key. The overflow fixture measures the
 * outcome texts and the swords' names against 148 pixels, but no author and no opponent's name.
 */
interface Part {
  /** The work done on the film. */
  author: string;
  /** Said of somebody whom the player never came to know. It has to bear that they may be gone. */
  basic: string;
  /**
   * Required, so the compiler rejects an entry without it. The row break is part of the string:
   * 'Understood,\nin every pond' reaches `cast.opponents.tadrook.text.spare` unchanged, as `actor`
   * neither wraps nor trims. Place the break by hand and keep both rows short, since the fixture
   * allows 148 pixels at size 16. `misfits` would not notice a row that is too long here, because
   * `fits` only judges strings that open with a width such as `<24>` and lets others pass.
   */
  spare: string;
  /**
   * Required like `spare`, with the same two rows and the same 148 pixels. Where one entry stands
   * for two, as `dogs` and `rg` do, the line has to suit both of them. `actor` picks its fields by
   * name, so a further outcome has to be added to this interface, to the parameters of `actor` and
   * to the `text` object it returns; added here alone, it would be dropped without an error. Once
   * it is in `text`, the overflow fixture measures it too, since that takes whatever values `text`
   * holds.
   */
  flirt: string;
  /** Left out where nobody can be driven off. */
  bully?: string;
}

/** One of the cast: the name, and what has become of them, in two lines. */
const actor = (name: string, { author, basic, spare, flirt, bully = '' }: Part) => ({
  name,
  author,
  text: { basic, spare, flirt, bully },
});

/** The cast roll, in the order in which the areas met them. */
export const cast = {
  header: '(( CAST ))',
  opponents: {
    tadrook: actor('TADROOK', {
      author: 'dialogue',
      basic: 'Excellent speaker.\nOf Croak.',
      spare: 'Understood,\nin every pond',
      flirt: 'Was bowed to.\nPractices daily.',
      bully: 'Says good morning\nfrom farther away',
    }),
    sebbly: actor('SEBBLY', {
      author: 'assistant to the lamp',
      basic: 'A moth. Sorry,\na moth.',
      spare: 'Flew home\nin a straight line',
      flirt: 'Made those wings.\nTells people so.',
      bully: 'Leaves the room\nwhen a lamp is lit',
    }),
    squelbin: actor('SQUELBIN', {
      author: 'stunts, in theory',
      basic: 'Trembling early,\nto beat the rush',
      spare: 'Was patted once.\nWobbles with pride.',
      flirt: 'Now trembles\non purpose',
      bully: 'Still trembles.\nNow it knows why.',
    }),
    yorv: actor('YORV', {
      author: 'camera',
      basic: 'One large eye.\nNo small glances.',
      spare: 'You blinked first.\nIt forgives you.',
      flirt: 'Bought a monocle.\nA large one.',
    }),
    yurvo: actor('YURVO', {
      author: 'dance double',
      basic: 'Not a dancer.\nPlease look away.',
      spare: 'Danced it all out\nbehind a shut door',
      flirt: 'Hums\nin public now',
      bully: 'Dances\nsomewhere else',
    }),
    pobbet: actor('POBBET', {
      author: 'security',
      basic: 'Very dangerous.\nAsk anybody.',
      spare: 'Taken seriously\nfor a whole minute',
      flirt: 'Polishes its boots\nfor no reason',
      bully: 'Put the cannon\nin a drawer',
    }),
    finalghost: actor('GHASTREL', {
      author: 'stand-in, seated',
      basic: 'A good hat,\nand patience',
      spare: 'Sat with you\nuntil you were done',
      flirt: 'Wears the good hat\non weekdays',
    }),
    glimwyrm: actor('GLIMWYRM', {
      author: 'jokes',
      basic: 'Knock knock.\nAnybody?',
      spare: 'Got its laugh.\nRetired undefeated.',
      flirt: 'Laughed first,\nfor a change',
    }),
    rimewyrm: actor('RIMEWYRM', {
      author: 'the same jokes',
      basic: 'Tells it slowly.\nLeaves out the end.',
      spare: 'You laughed.\nLater, so did it.',
      flirt: 'Thawed a little\naround the edges',
      bully: 'Stops\nat the first knock',
    }),
    gyrolla: actor('GYROLLA', {
      author: 'reception',
      basic: 'On the air.\nOn one station.',
      spare: 'Gets two stations\nnow. One is you.',
      flirt: 'Plays requests.\nOnly yours.',
      bully: 'Listens\nto the static',
    }),
    burlo: actor('BURLO', {
      author: 'also present',
      basic: 'Also there.\nWherever it was.',
      spare: 'Was ditched.\nCame along anyway.',
      flirt: 'Was blown a kiss.\nFollowed it home.',
    }),
    mouse: actor('MOUSE', {
      author: 'animals',
      basic: 'A vague feeling\nabout cheese',
      spare: 'A mouse!\nIt says so itself.',
      flirt: 'Whatever it is,\nit is a nice one',
      bully: "Lives in a hole.\nCan't say why.",
    }),
    vesto: actor('VESTO', {
      author: 'motion capture',
      basic: 'Saw nothing.\nReported it.',
      spare: 'Was petted.\nStill has no leads.',
      flirt: 'Heard a whistle.\nSalutes the wind.',
      bully: 'Watches the road.\nIt never moves.',
    }),
    lesserdog: actor('LESSERDOG', {
      author: 'crane shots',
      basic: 'Regular size,\nto begin with',
      spare: 'Was petted.\nAsk the ceiling.',
      flirt: 'Has his head\nin the clouds',
      bully: 'Keeps his head\nbelow the fence',
    }),
    dogs: actor('TARRAK & TARRELINA', {
      author: 'final cut',
      basic: 'Two noses,\none opinion',
      spare: 'Sniffed you again\nand took it all back',
      flirt: 'Each is sure\nyou meant the other',
      bully: 'Walk closer together\nthan they used to',
    }),
    greatdog: actor('GREATDOG', {
      author: 'best boy',
      basic: 'Mostly armor.\nThe rest is dog.',
      spare: 'Called, petted\nand played with',
      flirt: 'Blushed.\nThe armor hid it.',
    }),
    lavvik: actor('LAVVIK', {
      author: 'wardrobe, again',
      basic: 'Clean.\nThen cleaner.',
      spare: 'Got you clean.\nIt lasted an hour.',
      flirt: 'Ironed a shirt\nfor the occasion',
      bully: 'There is one stain\nit leaves alone',
    }),
    squelgor: actor('SQUELGOR', {
      author: 'body double for a jelly',
      basic: 'A small jelly.\nNothing to see.',
      spare: 'Shook your hand\nup to the elbow',
      flirt: 'Was called large,\nvery nicely',
      bully: 'Takes up less room\nthan it did',
    }),
    bloxen: actor('BLOXEN', {
      author: 'makeup',
      basic: 'One good side.\nThis one.',
      spare: 'You praised it.\nThe mirror agreed.',
      flirt: 'The mirror\nis jealous',
      bully: 'Turned its mirror\nto the wall',
    }),
    quavra: actor('QUAVRA', {
      author: 'background vocals',
      basic: 'A voice,\nseen from behind',
      spare: 'You hummed.\nShe turned around.',
      flirt: 'Looked back once.\nThat was the encore.',
      bully: 'Sings to the wall.\nQuietly.',
    }),
    fexa: actor('FEXA', {
      author: 'reports on Fexa',
      basic: 'A good dog.\nSource: Fexa.',
      spare: 'Bathed, walked,\npetted. Confirmed.',
      flirt: 'Reports a flutter.\nInvestigating.',
    }),
    tibbra: actor('TIBBRA', {
      author: 'catering and verdicts',
      basic: 'Justice,\nwith two sugars',
      spare: 'Case dismissed.\nKeep the cup.',
      flirt: 'Flattery admitted\nas evidence',
    }),
    fulgrin: actor('FULGRIN', {
      author: 'lighting, reluctantly',
      basic: 'Nervous about\nits other end',
      spare: 'It went off\nvery well',
      flirt: 'There were sparks.\nIt apologized.',
      bully: 'Keeps well away\nfrom candles',
    }),
    blushwing: actor('BLUSHWING', {
      author: 'aerial unit',
      basic: "A fine pilot.\nDon't look.",
      spare: 'Flies by daylight\nnow. In a scarf.',
      flirt: 'Landed in a hedge.\nWorth it.',
      bully: 'Grounded,\nat its own request',
    }),
    zenthra: actor('ZENTHRA', {
      author: 'drums and feathers',
      basic: 'One beat ahead\nof the song',
      spare: 'You rhymed.\nIt let it slide.',
      flirt: 'Missed a beat\nfor the first time',
      bully: 'Keeps time.\nKeeps it to itself.',
    }),
    rg: actor('ROYAL GUARDS', {
      author: 'crowd control',
      basic: 'Everything said,\nexcept one thing',
      spare: 'Said it.\nBoth at once.',
      flirt: 'Saluted you.\nHeld hands to do it.',
      bully: '01 goes ahead.\n02 goes later.',
    }),
    zeffa: actor('ZEFFA', {
      author: 'notes',
      basic: 'Point one:\nbeing listed here',
      spare: 'No complaints.\nWe checked twice.',
      flirt: 'Point nine: you.\nWithdrawn.',
    }),
    snelly: actor('SNELLIWICK', {
      author: 'smile by arrangement',
      basic: 'Smiling.\nThere is a clause.',
      spare: 'Smiled once\noff the clock',
      flirt: 'Kept the receipt.\nIt has a frame.',
    }),
    sorvak: actor('SORVAK', {
      author: 'visual effects',
      basic: 'Now you see it.\nThat was the trick.',
      spare: 'Vanished.\nBack for applause.',
      flirt: 'Found a flower\nbehind your ear',
    }),
    somnard: actor('SOMNARD', {
      author: 'night shoots',
      basic: 'On guard.\nPlease whisper.',
      spare: 'Tucked in,\nhelmet and all',
      flirt: 'Said thank you\nin its sleep',
    }),
    tadrookex: actor('TADROOKEX', {
      author: 'subtitles',
      basic: 'All the answers.\nIn Old Croak.',
      spare: 'Quoted correctly,\nfor once',
      flirt: 'Wrote you a poem.\nIt has one word.',
      bully: 'Has nothing to add.\nIt used to.',
    }),
    sebblore: actor('SEBBLORE', {
      author: 'key light',
      basic: 'Too polite\nto sit down',
      spare: 'Sat down.\nWhat a day.',
      flirt: 'Bowed so low\nit met the carpet',
      bully: 'Still standing.\nFarther off.',
    }),
    blinkrel: actor('BLINKREL', {
      author: 'choreography',
      basic: 'One partner short\nof a waltz',
      spare: 'Danced with you.\nCounted out loud.',
      flirt: 'It winked.\nOr it blinked.',
      bully: 'Sits this one out.\nAnd the next.',
    }),
    yurvoel: actor('YURVOEL', {
      author: 'slow motion',
      basic: 'Danced once.\nAsk the floor.',
      spare: 'Danced again.\nNobody saw. Good.',
      flirt: 'Hummed\nall the way home',
      bully: 'Went home\nbefore the music',
    }),
    gallomere: actor('GALLOMERE', {
      author: 'bridges',
      basic: 'Kept people away.\nMissed them.',
      spare: 'Put it down.\nHad both hands free.',
      flirt: 'Coughed.\nThat was a thank you.',
      bully: 'Still on the bridge.\nLooks the other way.',
    }),
  },
  swords: {
    osbrick: { name: 'OSBRICK', author: 'hospitality and regulations' },
    gribb: { name: 'GRIBB', author: 'lunch' },
    nereth: { name: 'NERETH', author: 'direction, from the top' },
    tessop: { name: 'TESSOP', author: 'science, give or take' },
    purrla: { name: 'PURRLA', author: 'as herself, unopened' },
    sullimoop: { name: 'SULLIMOOP', author: 'music, from the other room' },
    vexalon: { name: 'VEXALON', author: 'star, star and star' },
    morvena: { name: 'MORVENA', author: 'breakfast and house lights' },
    orvald: { name: 'ORVALD', author: 'steps' },
    pemberkin: { name: 'BIMM PEMBERKIN', author: 'first assistant' },
    tavrin: { name: 'TAVRIN', author: 'original music' },
  },
};
