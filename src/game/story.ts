// What the numbers mean that the save keeps of the story. Nothing else in the game knows them.

/** How far the story has come: each point is reached when what it names has happened. */
export const at = {
  // The Outlands.
  landing: 0,
  welcome: 1,
  dance: 2,
  danceEnd: 2.01,
  gates: 2.1,
  firstGate: 2.11,
  secondGate: 2.12,
  thirdGate: 2.2,
  gatesEnd: 2.21,
  dummy: 2.3,
  dummyAsked: 2.31,
  dummyAskedTwice: 2.32,
  dummyMet: 2.4,
  dummyEnd: 2.41,
  riddle: 2.5,
  ambush: 2.6,
  /** The screen has been read, the caretaker been asked, or both. */
  riddleRead: 2.601,
  riddleAsked: 2.602,
  riddleReady: 2.603,
  riddleSolved: 2.61,
  riddleEnd: 2.62,
  longRoom: 2.7,
  longRoomLeft: 2.71,
  longRoomCrossed: 3,
  waiting: 4,
  /** A small dog lies on the caretaker's phone, until it is called for the sixth time. */
  dogOnPhone: 4.1,
  dogOffPhone: 4.2,
  onTheirOwn: 5,
  puzzle1: 5.1,
  puzzle2: 5.2,
  puzzle3: 5.3,
  puzzle4: 5.4,
  ghost: 6,
  ghostGone: 6.1,
  courtyard: 6.2,
  broughtHome: 7,
  bedroom: 8,
  firstNight: 8.1,
  morning: 8.2,
  cooking: 9,
  breakfast: 9.1,
  homesick: 10,
  firstAlley: 11,
  secondAlley: 12,
  thirdAlley: 13,
  caretaker: 14,
  /** Tavrin has been met at the way out. */
  hornkin: 14.1,
  wayOut: 15,
  outlandsEnd: 16,

  // Brumewick.
  fog: 16.1,
  gribb: 17,
  gribbMet: 17.001,
  crossroads: 17.1,
  brothers: 18,
  vesto: 19,
  maze: 20,
  lesserdog: 20.2,
  crossword: 21,
  dogCouple: 23,
  chips: 24,
  moreChips: 24.1,
  moreChipsSolved: 25,
  machine: 26,
  tiles: 27,
  greatdog: 28,
  bridge: 30,
  firstThought: 30.01,
  secondThought: 30.02,
  thirdThought: 30.1,
  osbrick: 31,
  brumewickEnd: 32,
  evening: 33,

  // The Foundry.
  fexa: 35,
  firstBeams: 36,
  secondBeams: 37,
  kingSeen: 37.1,
  captainSeen: 37.11,
  raft: 37.2,
  bimmCarried: 38.01,
  telescope: 38.1,
  abyss: 38.2,
  tibbra: 39,
  quavra: 40,
  plank: 42,
  fallen: 42.1,
  madDummy: 43,
  kingTessop: 44,
  thirdBeams: 45,
  bimmHanging: 46,
  bimmSpeaks: 47,
  captainSpeech: 47.1,
  captainHunts: 47.2,
  captain: 48,

  // Halcyra.
  verdict: 48.1,
  tessop: 49,
  firstGuards: 51,
  firstBarricade: 52,
  secondBarricade: 53,
  thirdBarricade: 54,
  firstCorridor: 55,
  craftShow: 55.1,
  craftShowEnd: 56,
  secondCorridor: 58.1,
  secondCorridorHalf: 58.2,
  secondCorridorEnd: 59,
  priceShow: 59.1,
  priceShowEnd: 60,
  secondGuards: 61,
  lastBarricade: 62,
  cousins: 63,
  opera: 64,
  operaAlone: 64.1,
  operaEnd: 65,
  hotel: 66,
  darkFigures: 66.1,
  darkFiguresEnd: 66.2,
  core: 67,
  gunner: 67.1,
  lastShow: 68,
  coreEnd: 68.1,

  // The Citadel, and after it.
  longRide: 69,
  kingWalks: 70,
  judgement: 71,
  offer: 71.1,
  archiveEnd: 71.2,
  fieldOpen: 72,
} as const;

/**
 * How far the killing road has ever been walked, in any run: `genocide_milestone`. `_genocide_milestone_last` is what was
 * reached last, by which Tavrin notices that the player has gone back to before it.
 */
export const milestone = {
  none: 0,
  osbrickDead: 1,
  captainDead: 2,
  /** In the laboratory, Vexalon has asked both up to the stage. */
  stageOpen: 3,
  vexalonDead: 4,
  /** Tessop has shown herself after her first attack, in the Citadel. */
  tessopFound: 5,
  tessopDead: 6,
  /** Both are on their way out, and the core is about to go. */
  shipReached: 7,
} as const;

/** The evenings with Osbrick and with the captain, as `plot_date` keeps them. */
export const evening = {
  none: 0,
  /** Osbrick has walked the player home, and asked them into his room. */
  atHisHouse: 0.1,
  inHisRoom: 0.2,
  osbrick: 1,
  osbrickEnd: 1.1,
  /** He waits at the captain's door with the player, and she has opened it. */
  atHerDoor: 1.2,
  doorOpen: 1.3,
  captain: 2,
  captainEnd: 2.1,
} as const;

/** Which calls have come in, by where the phone rings: `plot_call`. */
export const phoned = {
  puzzle1: 1,
  puzzle2: 2,
  puzzle4: 3,
  pacing: 4,
  web: 5,
  /** On the walkway of the second patrol; on the killing road, in a side room of the core. */
  walkway: 6,
  sideRoom: 6,
  lift: 7,
  core: 7.1,
  bridge: 8,
} as const;

/** How near the end is, as `plot_approach` keeps it. On the way home to the Outlands it counts rooms. */
export const approach = {
  none: 0,
  /** With Tavrin, who has something to say in each of these places. */
  operaHall: 1,
  operaHallEnd: 2,
  hotel: 3,
  firstHall: 4,
  secondHall: 5,
  core: 6,
  checkpoint: 7,
  ship: 8,
  /** In a city that is afraid, the scientist has fled from the courtyard, and from the hall upstairs. */
  courtyard: 1,
  upstairs: 2,
} as const;

/** How much of the answer to the second puzzle of Brumewick Osbrick has given away: `plot_puzzlecheck`. */
export const hints = { none: 0, first: 1, second: 2, third: 3, answer: 4 } as const;

/** Whom the player has been reminded of in the Citadel, since an evening was promised: `plot_datecheck`. */
export const reminded = { never: 0, ofOsbrick: 1, ofCaptain: 2 } as const;

/** How far Bimm has come with the view of the city: he has seen it, or has been called away from it: `plot_bimm`. */
export const cityView = { seen: 3.3, told: 3.4, left: 4 } as const;

/** Where the flower has watched the child in the Outlands, in the order of the way: `plot_stalker`. */
export const glimpse = {
  lobby: 1,
  gates: 2,
  riddle: 3,
  ambush: 4,
  puzzle4: 5,
  pacing: 6,
  courtyard: 7,
  lastAlley: 8,
} as const;

/** Who has been visited after the end of the story, one after the other. */
export const visit = { lab: 1, hall: 2, garden: 3, platform: 4, caretaker: 5, phoned: 6 } as const;

/** Where the player has felt that something is left to do, after the end of the story: `svr_adv`. */
export const reminder = {
  alley: 1,
  frontDoor: 2,
  /** From here on it counts the places that they have said goodbye to, on the way to fetch Tavrin back. */
  landing: 3,
} as const;

/**
 * Where Tavrin has last said something to a killer, on the way up through Halcyra: `state_halcyra_monologue`. Before that,
 * in the laboratory, it counts what he says.
 */
export const remarked = { walkway: 4, patrol: 5, patrolEnd: 6, lift: 7 } as const;

/** What Tessop takes the player for, since they came into her laboratory: `bad_lizard`. */
export const judged = {
  friend: 0,
  /** They have done things that she would rather not know. */
  suspect: 1,
  /** She has locked herself in, and has the others warned. */
  threat: 2,
  /** They leave nobody alive. */
  killer: 3,
} as const;

/** The book in the Foundry, which can only be taken by who sees it in its light: `epiphany`. */
export const tome = { hidden: 0, shining: 1, taken: 2 } as const;

/** What the player has drunk at the captain's table: `nereth_drink`. */
export const cup = { water: 0, punch: 1, cocoa: 2, tea: 3 } as const;

/** How something has turned out, by the name that the save gives it after `state_`. */
export const outcome = {
  morvena_book: { unknown: 0, offered: 1, read: 2 },
  morvena_food: { unknown: 0, asked: 1, cooking: 2, made: 3, taken: 4 },
  /** The pie by the bed. */
  pie: { none: 0, waiting: 1, taken: 2 },

  wastelands_dummy: { talked: 0, struck: 1, fled: 2, bored: 3, hugged: 4, slapped: 5, flattered: 6 },
  /** The pie in the kitchen: smashed before the first night, or after it. */
  wastelands_mash: { whole: 0, early: 1, late: 2 },
  /** How the child has parted from her. Some have run: after she had stopped fighting, or before that. */
  wastelands_morvena: { unhurt: 0, spared: 1, killed: 2, fledMercy: 3, fledFight: 4 },
  wastelands_sullimoop: { cheered: 0, charmed: 1, struckSulking: 2, awkward: 3, struck: 4, unmet: 5 },
  /** The frog that was asked to jump out at the child. */
  wastelands_tadrook: { praised: 1, charmed: 2, fled: 3, hurt: 4, killed: 5 },

  brumewick_dogs: { spared: 0, fetched: 1, killed: 2, bullied: 3 },
  /** The ice-cream vendor, who has few customers. */
  brumewick_frostello: { unsold: 0, sold: 1 },
  brumewick_greatdog: { spared: 0, fetched: 1, killed: 2, bullied: 3 },
  brumewick_lesserdog: { spared: 0, fetched: 1, killed: 2, bullied: 3 },
  /** The robot beside the road, and its two chips. */
  brumewick_npc98: { met: 0, oneChip: 1, twoChips: 2, empty: 3, betrayed: 4, betrayedTwice: 4.1 },
  brumewick_osbrick: { alive: 0, killed: 1 },
  /** Whoever had too little for the inn the first time never pays. Else the money is counted each time. */
  brumewick_sleep: { never: 0, free: 1, paid: 2 },
  /** The plate of spaghetti that Osbrick has put by the road. */
  brumewick_spaghetti: { frozen: 0, thawed: 1, taken: 2 },
  /** The search for the small dog: Gribb has asked for it, and it is out of its cage. */
  brumewick_trashprogress: { none: 0, hunting: 1, free: 2 },
  brumewick_vesto: { spared: 0, fetched: 1, killed: 2, bullied: 3 },

  foundry_fexa: { spared: 0, killed: 1, wonOver: 2, charmed: 3 },
  foundry_maddummy: { spared: 0, killed: 1, bored: 3, hugged: 4, slapped: 5 },
  /** The evening at the ghost's place. */
  foundry_moopdate: { none: 0, running: 1, over: 2 },
  foundry_nereth: { alive: 0, leftLying: 1, killed: 2 },
  /** The ghost's new song. */
  foundry_swansong: { unknown: 0, mentioned: 1, declined: 2, good: 3, bad: 4 },
  foundry_tibbra: { spared: 0, killed: 1, wonOver: 2, charmed: 3 },

  /** Two ways through the core: after the lamps or the fights of the first and the second room comes a switch. */
  halcyra_corepath_puzzle: { untouched: 0, first: 1, second: 2, switched: 3 },
  halcyra_corepath_warrior: { untouched: 0, first: 1, second: 2, switched: 3 },
  /** The way that the scientist takes for the chosen one. */
  halcyra_corepath_state: { none: 0, puzzle: 1, warrior: 2 },
  /** How far the flight from the craft show went, and whether the time was up. */
  halcyra_crafterresult: { never: 0, short: 1, far: 2, late: 3, early: 4 },
  halcyra_royalguards: { spared: 0, killed: 1 },

  /** Whether the player has told Osbrick that they would share his spaghetti. */
  osbrick_spaghet: { unasked: 0, shared: 1, refused: 2 },
} as const;

// What follows outlives the run: a player who begins anew, or comes back to an ending, is remembered.

/** How far Zimble, the flower, has got with his lesson at the landing: `progress_zimble`. */
export const lesson = {
  none: 0,
  /** A pellet has hit, or none has. */
  hit: 1,
  dodged: 1.5,
  /** He has come back to that. */
  again: 2,
  /** Morvena has thrown her fire at him. */
  rescued: 3,
  /** He has talked about it, and doesn't show himself there anymore. */
  over: 4,
} as const;

/** How the fights with Morvena have ended, run after run: `state_morvena`. The tenths count what Zimble has said to it. */
export const habit = {
  none: 0,
  killed: 1,
  spared: 3,
  killedAgain: 7,
  sparedAgain: 8,

  // A change of mind, after the first time or after more than one.
  thenSpared: 2,
  thenKilled: 4,
  atLastSpared: 9,
  atLastKilled: 10,

  // A second change of mind, right after the first.
  backToKilling: 5,
  backToSparing: 6,

  // A change of mind that has lasted.
  killsNow: 11,
  sparesNow: 12,
  killsAtLast: 13,
  sparesAtLast: 14,

  /** And then they have changed their mind once more. */
  undecided: 15,
} as const;

/** What Tavrin adds to the player's blows against the captain, on the killing road: `tavy_assist`. */
export const helping = {
  none: 0,
  /** He is about to explain it. */
  due: 1,
  given: 2,
} as const;

/**
 * How far the end has come that begins with all friends at the field: `pacifist_marker`. What lies between two of these
 * belongs to the first.
 */
export const trueEnding = {
  none: 0,

  // The friends come together. These count what is over by then.
  gathered: 1,
  /** Zimble holds them in his vine. */
  bound: 2,
  /** Everybody has come, and time stands still for them. */
  frozen: 3,
  /** They are gone, and everything is white. */
  white: 3.1,
  revealed: 4,

  // The last fight.
  /** Tavrin plays. */
  game: 5,
  /** Tavrin takes on his last form. */
  change: 6,
  /** He fills the sky: he attacks, and talks about it. */
  sky: 7,
  skyTalk: 7.1,
  secondAttack: 7.2,
  secondTalk: 7.3,
  thirdAttack: 7.4,
  /** The same for a player whose heart has broken. That is something new to talk about. */
  heartBroken: 7.5,
  fourthAttack: 7.6,
  nightfall: 7.7,
  /** Everything is dark. */
  dark: 7.8,
  /** There are friends to be saved. */
  saving: 8,
  /** There is only Tavrin. */
  found: 9,
  memories: 9.1,
  plea: 9.2,
  secondPlea: 9.3,
  thirdPlea: 9.4,
  fourthPlea: 9.5,
  fifthPlea: 9.6,
  sixthPlea: 9.7,
  breakdown: 9.8,
  /** Tavrin lets go. */
  last: 10,

  // His farewell. A player who leaves in the middle comes back to the beginning of what they were in.
  tears: 11,
  names: 11.1,
  hearts: 11.2,
  pardon: 11.3,
  decision: 12,
  field: 13,
  landing: 14,
  embrace: 15,
  thanks: 15.1,
  goodbye: 15.2,
  request: 15.3,
  waking: 16,
  /** The player has saved in an open world. */
  end: 16.1,
} as const;

/** What comes of beating the friends free in the last fight: `pacifist_marker_bully`. At first it counts their pairs. */
export const beating = {
  /** That was the last pair, and nobody has talked about it yet. */
  lastPair: 3,
  /** Only Tavrin is left to hit. From here on it counts the blows that have hit him. */
  tavrin: 4,
} as const;

/** How far the end has come in which Zimble turns time back: `neutral_zimble_stage`. */
export const rewound = {
  none: 0,
  seized: 1,
  /** The way to the sun. */
  road: 2,
  rounds: [3, 3.1, 3.2, 3.3, 3.4, 3.5, 3.6] as readonly number[],
  light: 4,
  found: 5,
  answered: 5.1,
  over: 6,
} as const;

/** What the player has answered when they found Zimble: `neutral_zimble_choice`. */
export const lastAnswer = { mercy: 0, fight: 1 } as const;

/** How far the end has come in which nobody is asked and nobody is left: `lv20`. */
export const loneFlight = {
  none: 0,
  kingDead: 1,
  hangar: 2,
  ship: 3,
  over: 4,
} as const;
