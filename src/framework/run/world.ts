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

  /** How many who would fight are left in an area, which the first letter of its rooms names. */
  population_area: population,
  /** How many who would fight are left where the player is. */
  get population() {
    return population();
  },
  /** The size of Brumewick, the Foundry or Halcyra before the player came. */
  popmax: (index: 0 | 1 | 2) => mostIn(findArea('sfa'[index])!),
  /** The size of any area before the player came, by the letter of its rooms. In the Citadel a killer finds nobody. */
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
  /** The people of the present area have run away from the player, rather than died. */
  get bullied() {
    return world.bullied_area();
  },
  /** Nobody is left there, and most of them are dead. */
  get killed0() {
    return population() <= 0 && !world.bullied;
  },
  /** So many have died there that the others hide, or are brought to safety. */
  get killed5() {
    return population() < 6 && !world.bullied;
  },
  /** The player walks the killing road: everybody dies, and Tavrin goes with them. */
  get genocide() {
    return isGenocide();
  },

  /** The gunner on the bridge of the core has died. */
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

  /** How many have died by the player's hand, from the first frog to the king. */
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

  /** Of the dogs who guarded Osbrick's road, only the smallest can still be alive. */
  get dead_dog() {
    const { n } = SAVE.data;
    return (
      n.state_brumewick_vesto === outcome.brumewick_vesto.killed &&
      n.state_brumewick_dogs === outcome.brumewick_dogs.killed &&
      n.state_brumewick_greatdog === outcome.brumewick_greatdog.killed
    );
  },
  /** All dogs of Osbrick's road are dead. Fexa, the last guard dog, fights in earnest then. */
  get dead_canine() {
    return world.dead_dog && SAVE.data.n.state_brumewick_lesserdog === outcome.brumewick_lesserdog.killed;
  },
  /** Osbrick is dead, or will be. Gribb, his brother, waits for the player nowhere, and his friends mourn. */
  get dead_skeleton() {
    return SAVE.data.n.state_brumewick_osbrick === outcome.brumewick_osbrick.killed || world.genocide;
  },

  /** What Tessop, the scientist, takes the player for: one of `judged`. */
  get bad_lizard() {
    return SAVE.data.b.bad_lizard ? judged.suspect : SAVE.data.n.bad_lizard;
  },
  /** Tessop has turned away from the player. They get through Halcyra and its shows without her calls and her help. */
  get badder_lizard() {
    const { b, n } = SAVE.data;
    return (
      n.state_foundry_nereth === outcome.foundry_nereth.killed || n.bad_lizard + tally([b.bad_lizard]) >= judged.threat
    );
  },
  /** Tessop also mourns too many to go on. In the Citadel she neither waits for the player nor minds the sleepers. */
  get baddest_lizard() {
    return (
      world.badder_lizard &&
      (world.tessop_percieved_kills >= 10 || SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.killed)
    );
  },
  /**
   * The player has gone on killing since Tessop saw through them. Vexalon's last show is a fight to the death then, without
   * an audience, and the Citadel is empty when they come.
   */
  get bad_robot() {
    return world.bad_lizard === judged.threat && SAVE.data.n.state_halcyra_basekill + 3 <= world.falseKills;
  },

  /** In the last fight, the player has beaten their friends and Tavrin until nobody got up. All have left without them. */
  get runaway() {
    return (
      (SAVE.data.n.plot === at.fieldOpen || game.room === 'c_exit') &&
      SAVE.flag.n.pacifist_marker_bully >= beating.tavrin
    );
  },
  /** Where nobody is, they have run from the player, and aren't dead. */
  get bulrun() {
    return world.bullied || world.runaway;
  },
  /**
   * The player is known for hurting people. Shopkeepers buy nothing from them, and what others would drink or read serves
   * them as a weapon.
   */
  get meanie() {
    return world.trueKills > 9 || SAVE.data.n.bully > 9 || world.genocide;
  },

  /** Word has come from the Outlands that the child kills. In Brumewick nobody plays with them, and Gribb hardly talks. */
  get edgy() {
    const { n } = SAVE.data;
    return (
      world.genocide ||
      n.kills_wastelands + tally([n.state_wastelands_morvena !== outcome.wastelands_morvena.unhurt, 7]) >= 16
    );
  },
  /** `edgy`, or Brumewick has been emptied by killing. Nobody asks the player home anymore. */
  get edgy_x() {
    return world.edgy || (population('s') <= 0 && !world.bullied_area('s'));
  },
  /** `edgy_x`, and somebody has died after that: Gribb doesn't ask the player to dinner in Halcyra's hotel either. */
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
  /** `edgy_xx`, or everybody around the player is dead. Gribb has left his posts on the way, and shut his stand. */
  get edgy_xxx() {
    return world.killed0 || world.edgy_xx;
  },

  /** Too much has gone wrong for comfort: there is no place behind the fire to crawl into, and no pillow is warm. */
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

  /** Sullimoop, the ghost who lay in the way, was struck for it. He expects nothing good of the player. */
  get sad_ghost() {
    const { struck, struckSulking } = outcome.wastelands_sullimoop;
    return [struck, struckSulking].some(end => end === SAVE.data.n.state_wastelands_sullimoop);
  },
  /** Sullimoop is fond of the player, and has enough courage from it to leave his door open for his cousin Vexalon. */
  get happy_ghost() {
    const { b, n } = SAVE.data;
    if (world.sad_ghost || b.a_state_sullidecline) return false;
    return (
      b.sulli_performance ||
      n.state_foundry_moopdate === outcome.foundry_moopdate.over ||
      (b.a_state_wendimoop && n.plot >= at.operaEnd)
    );
  },
  /** Sullimoop hides: the captain has died at his door or next to it, or his cousin has met his end. */
  get scared_ghost() {
    const diedNearby = ['f_moopy', 'f_sullimoop'].includes(SAVE.data.s.state_foundry_deathroom);
    return SAVE.data.b.killed_vexalon || postSIGMA() || diedNearby;
  },

  /** Tavrin, the boy with the horns, walks along. He only does with a killer. */
  get hornkin() {
    const { plot } = SAVE.data.n;
    const away = (plot >= at.greatdog && plot <= at.thirdThought) || (plot >= at.telescope && plot <= at.fallen);
    return world.genocide && plot > at.fog && plot < at.fieldOpen && !away;
  },
  /** Bimm, who admires the captain, walks along. */
  get bimmo() {
    const { plot } = SAVE.data.n;
    return (plot > at.raft && plot < at.plank) || (world.genocide && plot > at.fallen && plot < at.captain);
  },

  /** Whether the player has flirted with each of those whom they meet on the way, and with the three who wait at its end. */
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
  /** With how many of all these the player has flirted. */
  get flirt() {
    return [...world.flirt_state1, ...world.flirt_state2].filter(Boolean).length;
  },

  /**
   * Zimble has turned time back, and has been beaten. From then on the puzzles are already solved, and people feel as if they
   * had lived it all before.
   */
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
