// Gallomere, the gunner on the bridge, can only be disarmed by a player who comes near enough, and the guns grow on the
// way.
import { content, music, sounds } from '#assets';
import { charm, checkUp, defaultSetup, enlighten, idleTurn, isPerishing, resident } from '#content/common';
import { isKillingRoute, isTavrinAlong } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { KintarValue } from '#engine/core';
import { FEET, KintarSprite } from '#engine/scene';
import { battler, dropShake, type OpponentAnswer, world } from '#framework';
import { renderer } from '#game/core';
import { type BattleEntry, ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';
import { halcyraPatterns } from '../patterns';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** Gallomere is turning round, and how far he has. */
    spinning?: boolean;
    /**
     * Runs between 1, facing as drawn, and -1, mirrored; figure feeds it into the width on each
     * tick.
     */
    spinScale?: KintarValue;
  }
}

const text = halcyraText.b_opponent_gallomere;

declare module '#game/records/battle' {
  interface BattleVars {
    /** How near the player has come to Gallomere. */
    travel?: number;
  }
}

/**
 * Travel stays between 0 and NEAR, because travel and distance both stop at their end. It is used
 * as a bare index into talks and sights, so those need a row for each value from 0 to 2.
 */
const vars = {
  /** How many steps the player has come nearer. */
  travel: 0,
  disarmed: false,
};

type Notes = typeof vars;
type Answer = OpponentAnswer<Notes>;

/** From here one can reach the gun. */
const NEAR = 2;

/** How high Gallomere stands above his feet, for a player who is far away, and how far down there is room for it. */
const HEIGHT = 112;
const ROOM = 70;

/**
 * An entry may have no vars, and any note may be absent, so readers must supply their own default.
 */
const notesOn = ({ vars = {} }: BattleEntry) => vars as Partial<Notes>;

const stepsTo = (entry: BattleEntry): number => notesOn(entry).travel ?? 0;

/** Whether one step is missing. A killer never gets the gun, however near. */
const isNearly = (steps: number): boolean => steps === NEAR - 1 && !isKillingRoute();

const talks = [
  [text.idleTalkA1, text.idleTalkA2, text.idleTalkA3, text.idleTalkA4],
  [text.idleTalkB1, text.idleTalkB2, text.idleTalkB3],
  [text.idleTalkC1, text.idleTalkC2, text.idleTalkC3],
];
/**
 * One row for each number of steps. The first line of a row is also the one shown right after a
 * step nearer.
 */
const sights = [
  [text.randStatusA1, text.randStatusA2, text.randStatusA3, text.randStatusA4],
  [text.travelStatus1, text.travelStatus1b],
  [text.travelStatus2, text.travelStatus2b],
];

function travel(answer: Answer): void {
  const { vars } = answer;
  if (vars.disarmed || vars.travel === NEAR) return;
  // The index is the old count and the increment comes after: from 0 he says travelTalk1, and
  // travel is 1 by the time the status is asked for, which gives travelStatus1.
  answer.talk = [text.travelTalk1, text.travelTalk2][vars.travel++];
  answer.status = () => sights[vars.travel][0];
}

function distance(answer: Answer): void {
  const { vars } = answer;
  if (vars.disarmed || vars.travel === 0) return;
  vars.travel--;
  answer.talk = text.distanceTalk;
}

/**
 * Takes the gun if the player is near enough. The outcome is settled in order: already disarmed,
 * too far away, killing route, success. Success goes on after a pause, so talk, status and pacify
 * are set only when the promise is done.
 */
async function disarm(answer: Answer): Promise<void> {
  const { vars, volatile: entry } = answer;
  if (vars.disarmed) return;
  if (vars.travel < NEAR) {
    answer.talk = isNearly(vars.travel) ? text.disarmTalk1 : text.disarmTalk0;
    return;
  }
  const song = battler.music;
  if (isKillingRoute()) {
    // A killer is put back to the start with the gun still in Gallomere's hands, and the figure
    // shrinks back by itself because it follows travel.
    vars.travel = 0;
    if (song) song.rate.value = 1.2;
    answer.talk = text.disarmTalkGeno;
    return;
  }
  song?.stop();
  sounds.grab.instance(renderer);
  void dropShake(entry.container, false);
  // Set before the pause, so that a second call meanwhile returns at once and the figure can
  // change its picture without waiting for the words.
  vars.disarmed = true;
  await renderer.pause(1650);
  answer.talk = text.disarmTalk;
  answer.status = () => text.freeStatus;
  answer.pacify = SAVE.data.b.spared_gallomere = true;
  // The old song was stopped above; battler.music has to be replaced too, or later code would go
  // on handling the stopped one.
  battler.music = music.saved.instance(renderer);
  battler.music.rate.value = 0.75;
}

/** Takes back the flags that tell that Gallomere was left alive. */
function kill(): void {
  // Serves both as the kill answer and as the callback given to enlighten, so both ways clear the
  // same flags.
  SAVE.data.b.nk_gallomere = SAVE.data.b.spared_gallomere = false;
}

/** From near by one looks Gallomere in the eye: he is bigger, and his feet are out of sight. */
function standNear(rooster: KintarSprite, steps: number, side = 1): KintarSprite {
  // One step gives scale 1.5 and a depth of 56, which fits into ROOM. Two steps give scale 2 and a
  // depth of 112: he is lowered by 70, and the 42 left over are cropped.
  const scale = 1 + steps / 2;
  rooster.scale.set(scale * side, scale);
  const depth = HEIGHT * (scale - 1);
  rooster.position.y = Math.min(depth, ROOM);
  // Divided by the scale to get from enlarged pixels to those of the picture: 42 / 2 = 21.
  rooster.crop.bottom = Math.max(depth - ROOM, 0) / scale;
  return rooster;
}

/**
 * Gallomere looms larger the nearer the player is, and turns round now and then to see whether anybody is behind him.
 */
function figure(entry: BattleEntry): KintarSprite {
  const spinScale = new KintarValue(1);
  // Chosen once, when the figure is built: about one turn in 60 ticks of waiting if he can be
  // spared by then, otherwise one in 600. Becoming sparable later doesn't change it.
  const chance = entry.sparable ? 1 / 60 : 1 / 600;
  const rooster = new KintarSprite({
    anchor: FEET,
    frames: [content.ibcGallomereBody],
    metadata: { spinning: false, spinScale },
  });
  async function spin(): Promise<void> {
    // Keeps the tick below from starting a second turn while this one is still changing spinScale.
    rooster.metadata.spinning = true;
    // Four half turns of 150 ms with 100 ms of rest after each, about a second in all. The last
    // side must be 1, or he would stay mirrored.
    for (const side of [-1, 1, -1, 1]) {
      await spinScale.modulate(renderer, 150, side);
      await renderer.pause(100);
    }
    rooster.metadata.spinning = false;
  }
  let steps = stepsTo(entry);
  const look = () => {
    // Each tick covers a third of what is left, so a step from 0 to 1 passes through about 0.33,
    // 0.56 and 0.70 and he glides nearer instead of jumping.
    steps += (stepsTo(entry) - steps) / 3;
    rooster.frames[0] = notesOn(entry).disarmed ? content.ibcGallomereBodyDisarmed : content.ibcGallomereBody;
    standNear(rooster, steps, spinScale.value);
  };
  // Sets size, place and picture before the first tick, so he doesn't appear for a moment at his
  // plain size.
  look();
  return rooster.on('tick', () => {
    look();
    if (!rooster.metadata.spinning && Math.random() < chance) void spin();
  });
}

export const gallomere = resident('gallomere', {
  acts: [
    ['check', checkUp(text)],
    [
      'travel',
      entry => {
        const { disarmed, travel = 0 } = notesOn(entry);
        return disarmed ? text.travelText4 : [text.travelText1(), text.travelText2, text.travelText3][travel];
      },
    ],
    [
      'disarm',
      entry => {
        const { disarmed, travel = 0 } = notesOn(entry);
        if (disarmed) return text.disarmText3;
        // Distance is tested before the route, so a killer who is too far away reads disarmText1
        // and learns of the refusal only from near by.
        if (travel < NEAR) return isNearly(travel) ? text.disarmText1b : text.disarmText1;
        return isKillingRoute() ? text.disarmText4 : text.disarmText2;
      },
    ],
    [
      'distance',
      entry => {
        const { disarmed, travel } = notesOn(entry);
        if (disarmed) return text.travelText4;
        return travel ? text.distanceText1 : text.distanceText2;
      },
    ],
    ['flirt', () => text.flirtText],
  ],
  assets: [
    content.ibcGallomereBody,
    content.ibcGallomereBodyDisarmed,
    content.ibcGallomereHurt,
    content.ibcGallomereHurtDisarmed,
    content.ibbCrosshair,
    content.ibbExplosion,
    content.ibbLiteralBullet,
    content.ibbNuker,
    content.ibbPopcorn,
    content.ibbTank,
    content.ibbTankarm,
    content.asAppear,
    content.asBomb,
    content.asBombfall,
    content.asBoom,
    content.asGrab,
    content.asNode,
    content.asNoise,
  ],
  df: 6,
  exp: 320,
  g: 100,
  // Uses the same standNear and the same notes as the living figure, so that the hurt picture
  // matches it in size, depth and gun.
  goodbye: entry =>
    standNear(
      new KintarSprite({
        anchor: FEET,
        frames: [notesOn(entry).disarmed ? content.ibcGallomereHurtDisarmed : content.ibcGallomereHurt],
      }),
      stepsTo(entry),
    ),
  hp: 290,
  mouth: { x: 30, y: -80 },
  name: () => text.name,
  sprite: figure,
  answers: {
    vars,
    // The nearer Gallomere is, the further his beak stands out.
    bubble({ x, y }) {
      // Reads the first opponent, which holds while Gallomere fights alone, as in bridge. At two
      // steps the bubble moves from x + 36, y - 88 to x + 64, y - 64.
      const { travel = 0 } = notesOn(battler.volatile[0]);
      return [{ x: x + 36 + 14 * travel, y: y - 88 + 12 * travel }, battler.bubbles.dummy];
    },
    kill,
    defaultTalk({ vars }) {
      // The killing route comes first, so neither nearness nor the gun changes what he says there.
      if (isKillingRoute()) return [text.genoTalk1, text.genoTalk2, text.genoTalk3];
      return vars.disarmed ? [text.idleTalkD1, text.idleTalkD2, text.idleTalkD3] : talks[vars.travel];
    },
    defaultStatus({ vars }) {
      if (isTavrinAlong()) return [text.genoStatus1, text.genoStatus2, text.genoStatus3];
      return vars.disarmed ? [text.freeStatus, text.freeStatus2] : sights[vars.travel];
    },
    act: {
      travel,
      distance,
      disarm,
      flirt(answer) {
        answer.talk = answer.vars.travel ? text.flirtTalk2 : text.flirtTalk1;
        // From far away the flirt gets an answer but doesn't charm him.
        if (!answer.vars.travel) return;
        charm('gallomere', answer.volatile);
        answer.status = () => text.flirtStatus;
      },
    },
    item: { epiphany: enlighten('gallomere', () => text.epiphany, kill) },
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});

export const bridge = new ZorvaneGroup({
  assets: new KintarInventory(content.amCore, content.amSaved, content.amYouscreweduppal),
  flee: false,
  grid: content.ibuGrid1,
  handler: defaultSetup(
    async (_, __, entry) => {
      // Once he can be spared there is no attack, only an idle turn.
      if (entry.sparable) {
        await idleTurn();
        return;
      }
      // The pattern is started and not awaited; the timer after it sets how long the turn lasts.
      halcyraPatterns.gallomere(notesOn(entry).travel);
      await battler.turnTimer(10_000);
    },
    { x: 100, y: 100 },
    true,
  ),
  opponents: [[gallomere, { x: 135, y: 120 }]],
  status: text.status0,
  init() {
    battler.multitext.active = false;
    battler.music = (isKillingRoute() ? music.youscreweduppal : music.CORE).instance(renderer);
    // Multiplied rather than set, so the song keeps its own rate: an ambiance of 0 leaves it
    // alone, and 1 makes it a fifth faster.
    battler.music.rate.value *= 1 + 0.2 * world.ambiance;
    return true;
  },
});
