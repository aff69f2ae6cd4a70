// The last fight, with Tavrin. It can't be lost, and can't be won by force; it is over when he has been found.
import { content, music } from '#assets';
import { createOpponent } from '#content/common';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { events, renderer } from '#game/core';
import { ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import { beating, trueEnding } from '#game/story';
import { citadelText } from '../../../text';
import { azInitSetup } from '../backdrop';
import { arena } from '../boss';
import { azBullyHitCount, azTurns } from '../checkpoint';
import { azActivateSaveButton, azIsolateSaveButton, azStatus } from '../menu';
import { azMusicDespair, azMusicEmotion, azMusicHyper } from '../songs';
import { stageNow } from '../stage';
import { strike } from './blow';
import { acts, callFriend, deeds, mercy, things } from './deeds';
import { appear } from './figure';
import { type Answer, openingNotes } from './notes';
import { playOn } from './stages';

const text = citadelText.b_opponent_tavrin;

/** Shown in place of the player's HP near the end of the fight. */
const NEARLY_NOTHING = '00.0000000001';

/**
 * Both listen and poststatus ask this, so that a pause set before the talk is lifted after it.
 */
const plays = (): boolean => stageNow() < trueEnding.change;

/** What Tavrin says after a choice, by the number of his turn. */
function words({ vars }: Answer): string[] {
  const { fluff, turns } = vars;
  // Turns 0 to 12 give turnTalk1 to turnTalk13, which are functions because the words depend on
  // petting. Turns 13 and 14 are silent, 15 to 18 give endTalk1 to endTalk4, and later ones are
  // silent again.
  if (turns < 13) return text[`turnTalk${turns + 1}` as 'turnTalk1'](fluff);
  return turns > 14 && turns < 19 ? text[`endTalk${turns - 14}` as 'endTalk1'] : [];
}

function listen(answer: Answer): void {
  const { bully, hits, power } = answer.vars;
  const { boss } = arena;
  if (power && plays()) {
    if (boss) boss.pause = true;
  } else if (stageNow() >= trueEnding.last) {
    // Each call darkens the scene by one step: the first leaves it at full brightness, the fifth
    // makes it black.
    boss?.fade();
  } else {
    // The hit must come from this choice and go beyond the saved count, so a blow that was already
    // answered before the fight was taken up again isn't answered twice.
    const isNew = bully && hits > SAVE.flag.n.pacifist_marker_bully_hits;
    // This replaces the talk even when there is nothing new, which then means silence. From the
    // seventh hit on it is attackTalk7.
    answer.talk = isNew ? text[`attackTalk${Math.min(hits, 7)}` as 'attackTalk1'] : [];
  }
}

export const tavrin = createOpponent({
  acts,
  assets: new KintarInventory(
    ...(['1', '2'] as const).map(number => content[`ibcTavrinFullbody${number}`]),
    ...(['', 'Shaker1', 'Shaker2'] as const).map(face => content[`ibcTavrinFullhead${face}`]),
    content.amTavrinboss,
    content.asAppear,
    content.asBark,
    content.asBomb,
    content.asBoom,
    content.asCast,
    content.asDogsword,
    content.asGonerCharge,
    content.asLanding,
    content.asLightningstrike,
    content.asPrebomb,
    content.asShatter,
    content.asSpecout,
    content.asStab,
    content.asStarfall,
    content.asSword,
    content.asTarget,
    content.asUpgrade,
    content.asWind,
    content.avTavrin,
    content.avTavrin3,
    content.avTavrin4,
    content.ibbAsteroid,
    content.ibbAsteroidfragment,
    content.ibbAwesomesword,
    content.ibbBigbolt,
    content.ibbBlastship,
    content.ibbFirebol,
    content.ibbFirework,
    content.ibbGalaxystar,
    content.ibbHypergrid,
    content.ibbPaw,
    content.ibbPawInverted,
    content.ibbPomsleep,
    content.ibbPomwake,
    content.ibbGlint,
    content.ibbStardrop,
    content.ibbWater,
    content.ibcTavrinBg,
    content.iooASpeedline,
  ),
  ghost: true,
  hp: 2 ** 31 - 1,
  mercyoverride: mercy,
  metadata: { corndogger: true, noEpiphany: true, nootexempt: true, noShake: true, reactArtifact: true },
  name: () => text.name(),
  safe: true,
  sprite: appear,
  answers: {
    act: deeds,
    bubble: ({ x, y }) => [{ x: x + 32, y: y - 100 }, battler.bubbles.zimble],
    defaultStatus: ({ vars }) => azStatus(vars.turns),
    defaultTalk: words,
    fight: strike,
    item: things,
    // Every entry of deeds sets acted, while a friend's name has no entry there and leaves it
    // false. A new deed that doesn't set it would be taken for a friend to call. Pets count only
    // in a row: any act but petting starts them again at 0.
    async postact(answer, act) {
      if (!answer.vars.fluff) answer.vars.pets = 0;
      if (!answer.vars.acted) await callFriend(answer, act);
    },
    poststatus({ vars }) {
      const { boss } = arena;
      // Tavrin has stood still while he talked.
      if (vars.power && plays() && boss?.pause) boss.reset();
      // Not awaited, so this handler ends without waiting for the battle to go on. From the stage
      // of tears onwards it no longer resumes the battle itself.
      if (stageNow() < trueEnding.tears) void battler.resume();
    },
    prechoice({ vars, volatile: entry }) {
      Object.assign(vars, { acted: false, bully: false, dream: false, fluff: false, hp: entry.hp });
      // NaN marks notes that haven't been filled yet. The saved counts are read just once, since
      // strike raises hits during the fight and reading again would overwrite that.
      if (Number.isNaN(vars.turns)) Object.assign(vars, { hits: azBullyHitCount(), turns: azTurns() });
      // Kept as it was at the choice, because the boss's own power may change before listen and
      // poststatus look at it.
      vars.power = arena.boss?.power ?? false;
    },
    prestatus: playOn,
    pretalk: listen,
    vars: openingNotes,
  },
});

/**
 * Tavrin's song, or whatever is heard at the stage that the fight is taken up at. Tells whether the player is to
 * choose.
 */
function takeUp(): boolean {
  // The stages are tested in rising order, and each test relies on the returns above it. A stage
  // moved out of order would get the wrong song or menu.
  const now = stageNow();
  if (now < trueEnding.sky) {
    battler.music = music.tavrinboss.instance(renderer, 0, true);
    return now < trueEnding.change;
  }
  if (now < trueEnding.dark) azMusicDespair();
  if (now < trueEnding.saving) return false;
  azActivateSaveButton();
  if (now < trueEnding.found) {
    // With the last pair's mark set there is nobody left to call, so neither the song nor the menu
    // starts here.
    if (SAVE.flag.n.pacifist_marker_bully === beating.lastPair) return false;
    azMusicHyper();
    return true;
  }
  // At exactly the found stage no song is started, and the next line returns false.
  if (now > trueEnding.found) azMusicEmotion();
  if (now < trueEnding.last) return false;
  azIsolateSaveButton();
  battler.fakehp = NEARLY_NOTHING;
  return true;
}

export const tavrinGroup = new ZorvaneGroup({
  flee: false,
  opponents: [[tavrin, { x: 160, y: 120 }]],
  init() {
    const isOpen = takeUp();
    azInitSetup();
    // True leaves the choice to the player. Otherwise the battle is made visible and a spare is
    // fired in their place, so that the fight moves on without a menu.
    if (isOpen) return true;
    battler.alpha.value = 1;
    events.fire('choice', { type: 'spare' });
    return false;
  },
});
