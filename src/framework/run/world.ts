// What the player has made of the world. Every answer is worked out from the save store at each read.

import { music, musicRegistry } from '#assets';
import type { KintarDaemon } from '#engine/audio';
import { KintarUtils } from '#engine/core';
import { game, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { at, beating, judged, outcome, rewound } from '#game/story';
import { flirts } from './flirts';
import {
  antiAteThreshold,
  ateThreshold,
  bulliesIn,
  currentLetter,
  findArea,
  isGenocide,
  killsIn,
  mostIn,
  population,
} from './population';

/** Counts what has happened, each by its weight. */
const tally = (...events: [happened: boolean, weight?: number][]): number =>
  events.reduce((sum, [happened, weight = 1]) => (happened ? sum + weight : sum), 0);

/** Pieces that keep their pace however empty the area is. */
const steadyMusic = new Set<KintarDaemon | undefined>([
  music.morvena,
  music.rain,
  music.radiosong,
  music.generator,
  music.muscle,
  music.yibbie,
  music.drone,
  music.youscreweduppal,
  music.barrier,
  music.birds,
]);

const roomMusic = (room: string): KintarDaemon | undefined => musicRegistry.get(rooms.of(room).score.music ?? '');

/** Lets the room's music slow down with the area. */
function retuneMusic(): void {
  game.music?.rate.set(rooms.of(game.room).score.rate * world.ambiance);
}

/** Whether Vexalon has met the end that `bad_robot` announces. */
export const postSIGMA = (): boolean => world.bad_robot && SAVE.data.n.plot > at.gunner;

export const world = {
  /** Whether the player is inside an archive. */
  archive: false,
  /** Set by scenes that keep the music to themselves. */
  cutscene_override: false,

  // Who is left.

  population_area: population,
  get population() {
    return population();
  },
  /** The size of Brumewick, the Foundry or Halcyra before the player came. */
  popmax: (index: 0 | 1 | 2) => mostIn(findArea('sfa'[index])!),
  popmax_area(letter = currentLetter()) {
    if (letter === 'c') return world.genocide ? 0 : 1;
    const area = findArea(letter);
    return area ? mostIn(area) : 1;
  },

  /** Counts a kill. */
  kill() {
    const inhabited = population() !== 0;
    SAVE.data.n.kills++;
    if (!inhabited) return;
    const area = findArea(currentLetter());
    // The Outlands count theirs when they are left.
    if (area && area.letter !== 'w') SAVE.data.n[`kills_${area.name}`]++;
    if (ateThreshold()) retuneMusic();
  },

  /** Counts somebody who was bullied away. */
  bully() {
    const inhabited = population() > 0;
    SAVE.data.n.bully++;
    if (!inhabited) return;
    const area = findArea(currentLetter());
    if (area) SAVE.data.n[`bully_${area.name}`]++;
    if (antiAteThreshold()) retuneMusic();
  },

  /** Whether bullying has outweighed killing. */
  bullied_area(letter = currentLetter()) {
    const area = findArea(letter);
    return area !== undefined && killsIn(area) * 2 <= bulliesIn(area);
  },
  get bullied() {
    return world.bullied_area();
  },
  get killed0() {
    return population() <= 0 && !world.bullied;
  },
  get killed5() {
    return population() < 6 && !world.bullied;
  },
  get genocide() {
    return isGenocide();
  },

  // Who has died.

  get killed_gallomere() {
    return SAVE.data.n.plot >= at.gunner && !SAVE.data.b.nk_gallomere && !SAVE.data.b.spared_gallomere;
  },

  /** The deaths that count before Vexalon's and Orvald's. */
  get falseKills() {
    const { b, n } = SAVE.data;
    return (
      n.kills +
      n.corekills +
      tally(
        [n.state_wastelands_morvena === outcome.wastelands_morvena.killed],
        [world.genocide && n.plot > at.fog],
        [n.state_brumewick_vesto === outcome.brumewick_vesto.killed],
        [n.state_brumewick_lesserdog === outcome.brumewick_lesserdog.killed],
        [n.state_brumewick_dogs === outcome.brumewick_dogs.killed, 2],
        [n.state_brumewick_greatdog === outcome.brumewick_greatdog.killed],
        [n.state_brumewick_osbrick === outcome.brumewick_osbrick.killed && !b.osbrick_secret],
        [n.state_foundry_fexa === outcome.foundry_fexa.killed],
        [n.state_foundry_tibbra === outcome.foundry_tibbra.killed],
        [b.killed_quavra],
        [n.state_foundry_maddummy === outcome.foundry_maddummy.killed],
        [n.state_foundry_nereth === outcome.foundry_nereth.killed],
        [n.state_halcyra_royalguards > outcome.halcyra_royalguards.spared, 2],
        [b.killed_zeffa],
        [b.killed_sorvak],
        [b.killed_somnard],
        [world.killed_gallomere],
      )
    );
  },

  get trueKills() {
    const { plot } = SAVE.data.n;
    return (
      world.falseKills +
      tally(
        [SAVE.data.b.killed_vexalon || ((world.genocide || world.bad_robot) && plot > at.gunner)],
        [world.genocide && plot > at.judgement],
      )
    );
  },

  /** Tessop hardly hears of the Outlands, and not of Vexalon. */
  get tessop_percieved_kills() {
    return world.trueKills - (SAVE.data.n.kills_wastelands * 7) / 8 - tally([SAVE.data.b.killed_vexalon]);
  },

  get dead_dog() {
    const { n } = SAVE.data;
    return (
      n.state_brumewick_vesto === outcome.brumewick_vesto.killed &&
      n.state_brumewick_dogs === outcome.brumewick_dogs.killed &&
      n.state_brumewick_greatdog === outcome.brumewick_greatdog.killed
    );
  },
  get dead_canine() {
    return world.dead_dog && SAVE.data.n.state_brumewick_lesserdog === outcome.brumewick_lesserdog.killed;
  },
  get dead_skeleton() {
    return SAVE.data.n.state_brumewick_osbrick === outcome.brumewick_osbrick.killed || world.genocide;
  },

  // What that has done to the others.

  get bad_lizard() {
    return SAVE.data.b.bad_lizard ? judged.suspect : SAVE.data.n.bad_lizard;
  },
  get badder_lizard() {
    const { b, n } = SAVE.data;
    return (
      n.state_foundry_nereth === outcome.foundry_nereth.killed || n.bad_lizard + tally([b.bad_lizard]) >= judged.threat
    );
  },
  get baddest_lizard() {
    return (
      world.badder_lizard &&
      (world.tessop_percieved_kills >= 10 || SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.killed)
    );
  },
  get bad_robot() {
    return world.bad_lizard === judged.threat && SAVE.data.n.state_halcyra_basekill + 3 <= world.falseKills;
  },

  /** Whether those who were bullied too often have left without the player. */
  get runaway() {
    return (
      (SAVE.data.n.plot === at.fieldOpen || game.room === 'c_exit') &&
      SAVE.flag.n.pacifist_marker_bully >= beating.tavrin
    );
  },
  get bulrun() {
    return world.bullied || world.runaway;
  },
  get meanie() {
    return world.trueKills > 9 || SAVE.data.n.bully > 9 || world.genocide;
  },

  // From bad to worse.

  get edgy() {
    const { n } = SAVE.data;
    return (
      world.genocide ||
      n.kills_wastelands + tally([n.state_wastelands_morvena !== outcome.wastelands_morvena.unhurt, 7]) >= 16
    );
  },
  get edgy_x() {
    return world.edgy || (population('s') <= 0 && !world.bullied_area('s'));
  },
  get edgy_xx() {
    const { n } = SAVE.data;
    return (
      world.edgy_x &&
      (world.dead_skeleton ||
        n.kills_foundry > 0 ||
        n.state_foundry_fexa === outcome.foundry_fexa.killed ||
        n.state_foundry_tibbra === outcome.foundry_tibbra.killed ||
        n.state_foundry_maddummy === outcome.foundry_maddummy.killed ||
        n.state_foundry_nereth === outcome.foundry_nereth.killed ||
        n.kills_halcyra > 0 ||
        n.state_halcyra_royalguards === outcome.halcyra_royalguards.killed)
    );
  },
  get edgy_xxx() {
    return world.killed0 || world.edgy_xx;
  },

  /** Whether so much has gone wrong that the end is a dark one. */
  get darker() {
    const { b, n } = SAVE.data;
    if (
      n.state_wastelands_morvena === outcome.wastelands_morvena.killed ||
      n.state_brumewick_osbrick === outcome.brumewick_osbrick.killed ||
      b.killed_vexalon ||
      world.runaway
    )
      return true;
    const grief = tally(
      [n.state_brumewick_vesto === outcome.brumewick_vesto.killed],
      [n.state_brumewick_lesserdog === outcome.brumewick_lesserdog.killed],
      [n.state_brumewick_dogs === outcome.brumewick_dogs.killed, 2],
      [n.state_brumewick_greatdog === outcome.brumewick_greatdog.killed],
      [n.state_foundry_nereth === outcome.foundry_nereth.leftLying, 4],
      [b.f_state_bimm_betray, 3],
      [b.a_state_sullidecline, 2],
      [world.sad_ghost],
    );
    return world.trueKills + grief >= 10;
  },

  get sad_ghost() {
    const { struck, struckSulking } = outcome.wastelands_sullimoop;
    return [struck, struckSulking].some(end => end === SAVE.data.n.state_wastelands_sullimoop);
  },
  get happy_ghost() {
    const { b, n } = SAVE.data;
    if (world.sad_ghost || b.a_state_sullidecline) return false;
    return (
      b.sulli_performance ||
      n.state_foundry_moopdate === outcome.foundry_moopdate.over ||
      (b.a_state_wendimoop && n.plot >= at.operaEnd)
    );
  },
  get scared_ghost() {
    const diedNearby = ['f_moopy', 'f_sullimoop'].includes(SAVE.data.s.state_foundry_deathroom);
    return SAVE.data.b.killed_vexalon || postSIGMA() || diedNearby;
  },

  // Whether Tavrin or Bimm walks along.

  get hornkin() {
    const { plot } = SAVE.data.n;
    const away = (plot >= at.greatdog && plot <= at.thirdThought) || (plot >= at.telescope && plot <= at.fallen);
    return world.genocide && plot > at.fog && plot < at.fieldOpen && !away;
  },
  get bimmo() {
    const { plot } = SAVE.data.n;
    return (plot > at.raft && plot < at.plank) || (world.genocide && plot > at.fallen && plot < at.captain);
  },

  // Who was flirted with.

  get flirt_state1() {
    const { b, n } = SAVE.data;
    return [
      n.state_wastelands_dummy === outcome.wastelands_dummy.flattered,
      n.state_wastelands_sullimoop === outcome.wastelands_sullimoop.charmed,
      b.cell_flirt,
      ...flirts.map(name => b[`flirt_${name}`]),
    ];
  },
  get flirt_state2() {
    const { b } = SAVE.data;
    return [b.flirt_tessop, b.flirt_tavrin, b.cell_flirt_orvald];
  },
  get flirt() {
    return [...world.flirt_state1, ...world.flirt_state2].filter(Boolean).length;
  },

  get postnoot() {
    return SAVE.flag.n.neutral_zimble_stage >= rewound.over;
  },

  // The music of the rooms. A room change takes this record as its options, so these work without it as well.

  /** Whether a scene sees to the music, so that a room change leaves it alone. */
  cutscene() {
    if (world.cutscene_override) return true;
    switch (SAVE.data.n.plot) {
      case at.longRoomLeft:
      case at.fog:
      case at.captainHunts:
        return true;
      case at.outlandsEnd:
        return game.room === 'w_exit' || game.room.startsWith('s');
      case at.opera:
        return !world.badder_lizard;
      case at.operaAlone:
        return world.badder_lizard;
      case at.fieldOpen:
        return !SAVE.data.b.freedom;
      default:
        return false;
    }
  },
  gain: (room: string) => (roomMusic(room)?.gain ?? 0) * rooms.of(room).score.gain,
  get level() {
    return world.gain(game.room);
  },
  /** The emptier an area, the slower its music. */
  rate(source: KintarDaemon | string) {
    const daemon = typeof source === 'string' ? roomMusic(source) : source;
    const rate = daemon?.rate ?? 1;
    if (steadyMusic.has(daemon)) return rate;
    const empty = population() === 0;
    if (ateThreshold()) return rate * (empty ? 0.5 : 0.8);
    if (antiAteThreshold()) return rate * (empty ? 0.8 : 0.92);
    return rate;
  },
  get ambiance() {
    return world.rate(game.room);
  },

  nootflags: {
    add(name: string) {
      if (!world.nootflags.has(name)) SAVE.data.s.nootflags = KintarUtils.serialize([...readNootflags(), name]);
    },
    has: (name: string): boolean => readNootflags().includes(name),
  },
};

const readNootflags = () => KintarUtils.parse<string[]>(SAVE.data.s.nootflags, []);
