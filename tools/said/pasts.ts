// Pasts that a player could have had: what each deed leaves in the save, as the scenes write it.
import { isKilled, killCount } from '../../src/content/common/story/run';
import { judge } from '../../src/content/halcyra/story/judgement';
import { world } from '../../src/framework';
import { SAVE } from '../../src/game/save';
import { at, beating, evening, habit, judged, outcome, phoned } from '../../src/game/story';

interface Deed {
  tells: string;
  /** The point of the story at which it is done. Saves from before that stay as they are. */
  since: number;
  /** If given, the deed takes the player from `since` straight to this point, so nothing can be heard in between. */
  until?: number;
  leave: () => void;
}

const { b, n, s } = SAVE.data;

type Count = keyof typeof n;
type Mark = keyof typeof b;

/** Writes what every killing leaves in the save: experience, and the mark that somebody has been hurt. */
function slay(exp: number): void {
  b.oops = true;
  n.exp += exp;
}

const death = (who: string, since: number, exp: number, leave: () => void): Deed => ({
  tells: `${who} has been killed`,
  since,
  leave() {
    slay(exp);
    leave();
  },
});

/** A death that the save keeps as an outcome; `isMarkedDead` is for those that it keeps as a mark. */
const dies = (who: string, since: number, exp: number, key: Count, killed: number): Deed =>
  death(who, since, exp, () => {
    n[key] = killed;
  });
const isMarkedDead = (who: string, since: number, exp: number, key: Mark): Deed =>
  death(who, since, exp, () => {
    b[key] = true;
  });

/** The point of the story by which the player has met the people of each area. */
const met = { wastelands: at.ghost, brumewick: at.crossword, foundry: at.secondBeams, halcyra: at.secondCorridor };
type Area = keyof typeof met;

const kill = (area: Area, count: number): void => {
  slay(25 * count);
  n.kills += count;
  n[`kills_${area}`] += count;
  if (area === 'foundry') n.state_foundry_bimmdeath += count;
};
const beat = (area: Area, count: number): void => {
  b.oops = true;
  n.bully += count;
  n[`bully_${area}`] += count;
  if (area === 'foundry') n.state_foundry_bimmrunner += count;
};
/** Kills or beats `counts` people in the Outlands, Brumewick, the Foundry and Halcyra, in this order. */
const inEach = (tells: string, treat: typeof kill, ...counts: number[]): Deed[] =>
  (Object.keys(met) as Area[]).flatMap((area, index) =>
    counts[index] ? [{ tells, since: met[area], leave: () => treat(area, counts[index]) }] : [],
  );

/** Nereth respects whoever beats everybody and kills nobody. */
const rivalry: Deed = {
  tells: 'Nereth has found a rival',
  since: at.captain,
  leave() {
    b.nereth_respecc = true;
  },
};

const quavraBeaten: Deed = {
  tells: 'Quavra has been booed and beaten until she left',
  since: at.quavra,
  leave() {
    b.oops = b.bullied_quavra = true;
    n.bully++;
  },
};

/** Holds the evenings with friends at a point, as if none had come after it. */
const stopEveningsAt = (point: number): void => {
  n.plot_date = Math.min(n.plot_date, point);
  if (n.plot_date < evening.captain) n.nereth_drink = 0;
};
const eveningEnds = (tells: string, since: number, point: number): Deed => ({
  tells,
  since,
  leave: () => stopEveningsAt(point),
});

/** Sullimoop doesn't wait for the player after the price show, so that nobody finds out who his cousin is. */
const familyApart = (since: number): Deed => ({
  tells: 'Sullimoop and his cousin have not met again',
  since,
  leave() {
    b.a_state_wendimoop = false;
  },
});

/** Deletes all that the save knows under matching keys, as if the player had never been there. */
function unmeet(pattern: RegExp): void {
  for (const store of [b, n, s])
    for (const key of Object.keys(store)) if (pattern.test(key)) delete store[key as never];
}

const { brumewick_osbrick, foundry_nereth, wastelands_morvena, wastelands_sullimoop } = outcome;

export const deeds: Readonly<Record<string, Deed | readonly Deed[]>> = {
  hurt: {
    tells: 'somebody has been hit once, which leaves many things with less to say: compare other deeds to this one',
    since: at.ghost,
    leave() {
      b.oops = true;
    },
  },
  'morvena-dead': death('Morvena', at.caretaker, 200, () => {
    n.state_wastelands_morvena = wastelands_morvena.killed;
    SAVE.flag.n.state_morvena = habit.killed;
    SAVE.flag.b._primer = true;
  }),
  'osbrick-dead': death('Osbrick', at.osbrick, 200, () => {
    n.state_brumewick_osbrick = brumewick_osbrick.killed;
    stopEveningsAt(evening.none);
  }),
  'tibbra-dead': dies('Tibbra', at.tibbra, 100, 'state_foundry_tibbra', outcome.foundry_tibbra.killed),
  'quavra-dead': death('Quavra', at.quavra, 80, () => {
    b.killed_quavra = true;
    if (n.state_foundry_tibbra !== outcome.foundry_tibbra.killed) n.state_foundry_bimmdeath++;
  }),
  'nereth-dead': [
    death('Nereth, the captain,', at.captain, 1000, () => {
      n.state_foundry_nereth = foundry_nereth.killed;
      stopEveningsAt(evening.osbrickEnd);
    }),
    familyApart(at.priceShowEnd),
  ],
  'nereth-left': {
    tells: 'Nereth, the captain, was left lying in the heat',
    since: at.captain,
    leave() {
      n.state_foundry_nereth = foundry_nereth.leftLying;
      stopEveningsAt(evening.osbrickEnd);
    },
  },
  'zeffa-dead': death('Zeffa', at.cousins, 120, () => {
    b.killed_zeffa = true;
    b.a_state_wendimoop = false;
  }),
  'morvena-fought': {
    tells: 'Morvena has let the player go after a fight, and lets the phone ring',
    since: at.caretaker,
    leave() {
      b.oops = true;
      n.state_wastelands_morvena = wastelands_morvena.spared;
    },
  },
  'vexalon-dead': death('Vexalon', at.coreEnd, 3000, () => {
    b.killed_vexalon = true;
    b.a_state_wendimoop = false;
  }),

  'vesto-dead': dies('Vesto', at.vesto, 60, 'state_brumewick_vesto', outcome.brumewick_vesto.killed),
  'lesserdog-dead': dies(
    'the lesser dog',
    at.lesserdog,
    18,
    'state_brumewick_lesserdog',
    outcome.brumewick_lesserdog.killed,
  ),
  'couple-dead': dies('the dog couple', at.dogCouple, 60, 'state_brumewick_dogs', outcome.brumewick_dogs.killed),
  'greatdog-dead': dies(
    'the great dog',
    at.greatdog,
    80,
    'state_brumewick_greatdog',
    outcome.brumewick_greatdog.killed,
  ),
  'fexa-dead': dies('Fexa', at.fexa, 100, 'state_foundry_fexa', outcome.foundry_fexa.killed),
  'dummy-dead': dies('the mad dummy', at.madDummy, 100, 'state_foundry_maddummy', outcome.foundry_maddummy.killed),
  'guards-dead': dies(
    'the royal guards',
    at.secondGuards,
    200,
    'state_halcyra_royalguards',
    outcome.halcyra_royalguards.killed,
  ),
  'sorvak-dead': isMarkedDead('Sorvak', at.core, 150, 'killed_sorvak'),
  'somnard-dead': isMarkedDead('Somnard', at.core, 150, 'killed_somnard'),
  'gallomere-dead': death('Gallomere', at.gunner, 200, () => {
    b.nk_gallomere = b.spared_gallomere = false;
  }),

  'ten-dead': inEach('ten have been killed, none of them a friend', kill, 4, 3, 3),
  'nine-dead': inEach('nine have been killed in the Outlands; with morvena-dead, Brumewick is warned', kill, 9),
  'one-dead': inEach('somebody without a name has been killed in the Outlands', kill, 1),
  'many-dead': inEach('half of each area has been killed, none of them a friend', kill, 8, 7, 6, 5),
  'dozen-beaten': inEach(
    'a dozen have been beaten up in the Foundry and Halcyra, and nobody is dead',
    beat,
    0,
    0,
    7,
    5,
  ),
  'many-beaten': [...inEach('many have been beaten up, and nobody is dead', beat, 9, 8, 7, 6), rivalry],
  'all-beaten': [
    ...inEach('everybody has been beaten up, and nobody is dead', beat, 16, 11, 7, 4),
    {
      tells: 'Osbrick has been beaten up',
      since: at.osbrick,
      leave() {
        b.oops = b.bullied_osbrick = true;
        n.bully++;
      },
    },
    {
      tells: 'the dogs who guard the road have been beaten up, and a Glimwyrm',
      since: at.bridge,
      leave() {
        const { brumewick_dogs, brumewick_greatdog, brumewick_lesserdog, brumewick_vesto } = outcome;
        n.state_brumewick_dogs = brumewick_dogs.bullied;
        n.state_brumewick_greatdog = brumewick_greatdog.bullied;
        n.state_brumewick_lesserdog = brumewick_lesserdog.bullied;
        n.state_brumewick_vesto = brumewick_vesto.bullied;
        b.s_state_rimewyrm = true;
        n.bully += 5;
      },
    },
    quavraBeaten,
    {
      tells: 'the royal guards have been beaten up',
      since: at.secondGuards,
      leave() {
        b.bullied_rg03 = b.bullied_rg04 = true;
        n.bully += 2;
      },
    },
    rivalry,
  ],
  'quavra-beaten': quavraBeaten,

  'evening-refused': eveningEnds('Osbrick still waits to walk the player home', at.osbrick, evening.none),
  'evening-left': eveningEnds('the player has left Osbrick in his house', at.osbrick, evening.atHisHouse),
  'date-refused': eveningEnds(
    'the player has followed Osbrick to his room, and said no',
    at.osbrick,
    evening.inHisRoom,
  ),
  'visit-forgotten': eveningEnds('nobody has called on Nereth yet', at.captain, evening.osbrickEnd),
  'visit-refused': eveningEnds("the player has said no at Nereth's door", at.captain, evening.atHerDoor),
  'visit-left': eveningEnds('the player has left Nereth as soon as they were in', at.captain, evening.doorOpen),
  'show-left': [
    {
      tells: 'the player has left the price show after its first round',
      since: at.priceShowEnd,
      leave() {
        b.failshow = true;
      },
    },
    familyApart(at.priceShowEnd),
  ],
  'ghost-visited': {
    tells: "the player has spent an evening at Sullimoop's",
    since: at.madDummy,
    leave() {
      n.state_foundry_moopdate = outcome.foundry_moopdate.over;
    },
  },

  'bimm-betrayed': {
    tells: 'Bimm was left hanging above the pit',
    since: at.bimmSpeaks,
    leave() {
      b.oops = b.f_state_bimm_betray = b.f_state_bimm_betray_wait = true;
    },
  },
  'robot-betrayed': {
    tells: "the player has used up the robot's chip, which was to see the world",
    since: at.machine,
    leave() {
      n.state_brumewick_npc98 = outcome.brumewick_npc98.betrayed;
    },
  },
  'ghost-struck': {
    tells: 'Sullimoop was struck',
    since: at.ghostGone,
    leave() {
      b.oops = true;
      b.sulli_performance = false;
      n.state_wastelands_sullimoop = wastelands_sullimoop.struck;
    },
  },
  'ghost-unmet': {
    tells: 'Morvena has carried the player home, who never met Sullimoop',
    since: at.ghostGone,
    leave() {
      b.sulli_performance = false;
      n.state_wastelands_sullimoop = wastelands_sullimoop.unmet;
    },
  },
  'friends-beaten': {
    tells:
      'in the last fight the player has beaten friends and Tavrin until nobody got up, and all have left without them',
    since: at.fieldOpen,
    leave() {
      SAVE.flag.n.pacifist_marker_bully = beating.tavrin;
    },
  },
  // Before the opera, the boat only comes to a player who has killed 30 or more.
  boat: [
    ...inEach('30 have been killed, none of them a friend', kill, 14, 11, 5),
    {
      tells: 'a boat has taken the player past Nereth and most of Halcyra, to the hotel',
      since: at.captainSpeech,
      until: at.hotel,
      leave() {
        n.plot = Math.max(n.plot, at.darkFiguresEnd);
        unmeet(/^(a_|state_halcyra_|flirt_(nereth|zeffa|vexalon|rg0)|(kills|bully|evac)_halcyra|nereth_|pms)/);
        stopEveningsAt(evening.osbrickEnd);
        b.ubershortcut = true;
        n.bad_lizard = judged.suspect;
      },
    },
  ],
  tub: {
    tells: "the player has dozed off in Osbrick's cell, and woken up in the Citadel",
    since: at.bridge,
    until: at.kingWalks,
    leave() {
      unmeet(
        /^(a_|f_|state_halcyra_|state_foundry_|killed_|(kills|bully|evac)_(halcyra|foundry)|nereth_|pms|plot_bimm)/,
      );
      unmeet(/^(flirt|spared|bullied)_(osbrick|nereth|zeffa|vexalon|tibbra|quavra|fexa|gallomere|sorvak|somnard|rg0.)/);
      n.plot_date = evening.none;
      n.plot_call = phoned.pacing;
      n.state_osbrick_capture = 3;
      b.nk_gallomere = b.ultrashortcut = true;
    },
  },
};

/**
 * When the player comes into her laboratory, Tessop judges them, and the save notes how many they have beaten and
 * killed.
 */
function settle(): void {
  if (n.plot >= at.verdict) n.bad_lizard = judge();
  if (n.plot < at.tessop) return;
  n.state_halcyra_basebully = n.bully;
  n.state_halcyra_basekill = world.trueKills;
}

/** Writes a past into the save. Answers false if one of its deeds takes the player past this point of the story. */
export function live(past: readonly string[]): boolean {
  const done = past.flatMap(name => deeds[name]).filter(({ since }) => n.plot >= since);
  if (done.some(({ until = 0 }) => n.plot < until)) return false;
  const early = done.filter(({ since }) => since < at.tessop);
  for (const { leave } of early) leave();
  // The captain opens her door to nobody who has killed.
  if (n.plot >= at.captain && killCount() > 0) stopEveningsAt(evening.osbrickEnd);
  if (early.length > 0 && !b.ubershortcut && !b.ultrashortcut) settle();
  for (const { leave, since } of done) if (since >= at.tessop) leave();
  return true;
}

/** Those of the story who don't live anymore. */
export const theDead = (): string[] =>
  [
    isKilled('wastelands_morvena') && 'Morvena',
    isKilled('brumewick_osbrick') && 'Osbrick',
    isKilled('foundry_nereth') && 'Nereth',
    isKilled('foundry_tibbra') && 'Tibbra',
    b.killed_quavra && 'Quavra',
    b.killed_zeffa && 'Zeffa',
    b.killed_vexalon && 'Vexalon',
  ].filter(name => name !== false);
