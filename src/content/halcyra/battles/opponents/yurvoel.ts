/*
 * Sets up a battle opponent whose replies mostly turn on one question: is Blinkrel alive in this
 * battle, and is it looking? Humming, praise and the default lines ask that anew when they are
 * chosen, so nothing has to be kept in step when Blinkrel changes. Humming unseen is the turning
 * point: it sets `danced`, befriends the entry and swaps the picture of the figure's body. The
 * idle movement reads that picture to know when to stop.
 */
import { content } from '#assets';
import { befriend, charm, checkUp, enlighten, isPerishing, resident } from '#content/common';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { battler, sineWaver } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { isBereft } from '../../story';
import { halcyraText } from '../../text';
import { countLoss } from '../loss';
import { blinkrel, isWatching } from './blinkrel';
import { inTurn } from './rounds';

const text = halcyraText.b_opponent_yurvoel;

declare module '#game/records/battle' {
  interface BattleVars {
    /** Lets the figure fade, where it is shown outside of battles. */
    fade?: boolean;
  }
}

/** Blinkrel, who always looks, if it's there. */
const watcher = (): BattleEntry | undefined => battler.alive.find(({ opponent }) => opponent === blinkrel);

/**
 * False when Blinkrel is gone as well as when it looks elsewhere, so humming also succeeds once
 * Yurvoel is alone.
 */
const isWatched = (): boolean => {
  const other = watcher();
  return other !== undefined && isWatching(other);
};

class Beetle extends KintarSprite {
  readonly body: KintarAnimation;

  constructor({ sparable, vars }: BattleEntry) {
    const body = new KintarAnimation({
      active: sparable,
      anchor: FEET,
      resources: sparable ? content.ibcYurvoelHappi : content.ibcYurvoel,
    });
    super({ objects: [new KintarSprite({ anchor: FEET, frames: [content.ibcYurvoelLegs] }), body] });
    this.body = body;
    // Asked again each time, because `cheerUp` can swap the picture at any moment.
    const isCalm = () => body.resources === content.ibcYurvoel;
    body.on('tick', async () => {
      // Only the resting frame can start a change, so a second one can't begin while the pause
      // below is running.
      if (!isCalm() || body.index !== 0 || Math.random() >= 1 / 90) return;
      body.index = Math.random() < 0.5 ? 1 : 2;
      const length = Math.random();
      // The curve gathers the pauses near both ends of 100 to 850 ms: a `length` of 0.1 gives 121,
      // 0.5 gives 475.
      await renderer.pause(100 + 750 * length ** 2 * (3 - 2 * length));
      // The picture may have been swapped during the pause, and then the index belongs to the
      // other animation.
      if (isCalm()) body.index = 0;
    });
    const start = renderer.time;
    this.on('tick', () => {
      this.scale.y = sineWaver(start, 2000, 1.04, 0.96);
      if (vars?.fade) this.alpha.value = Math.max(this.alpha.value - 1 / 30, 0);
    });
  }
}

/** Lets it come out of its wings. */
export function cheerUp(entry: BattleEntry): void {
  const { body } = entry.figureAs(Beetle);
  // A second call does nothing, so an animation that is already running isn't disturbed.
  if (body.resources !== content.ibcYurvoelHappi) body.use(content.ibcYurvoelHappi).enable();
}

/** Yurvoel, a shy beetle who can dance, as long as nobody looks. */
export const yurvoel = resident('yurvoel', {
  acts: [
    ['check', checkUp(text)],
    [
      'hum',
      ({ vars }) => {
        if (vars.danced) return text.act_hum3;
        return isWatched() ? text.act_hum1 : text.act_hum2;
      },
    ],
    ['praise', () => (isWatched() ? text.act_praise1 : text.act_praise2)],
    ['flirt', () => text.act_flirt],
  ],
  assets: [
    content.ibcYurvoel,
    content.ibcYurvoelHappi,
    content.ibcYurvoelHurt,
    content.ibcYurvoelLegs,
    content.ibbYurvo,
  ],
  beaten: content.ibcYurvoelHurt,
  df: 6,
  exp: 60,
  g: 50,
  hp: 80,
  mouth: { x: 22, y: -56 },
  name: () => text.name,
  sprite: entry => new Beetle(entry),
  answers: {
    vars: {
      /** Whether it has danced to the player's tune. */
      danced: false,
    },
    kill: countLoss,
    defaultTalk() {
      if (isBereft()) return [text.griefTalk1, text.griefTalk2];
      // Grief goes before this, and being alone goes before being watched, since `isWatched` can't
      // tell a missing Blinkrel from one that looks away.
      if (!watcher()) return [text.soloTalk1, text.soloTalk2, text.soloTalk3];
      return isWatched()
        ? inTurn([text.idleTalk1, text.idleTalk2, text.idleTalk3, text.idleTalk4])
        : inTurn([text.freeTalk1, text.freeTalk2]);
    },
    defaultStatus({ volatile: entry }) {
      const other = watcher();
      // Being alone outranks being sparable here: `spareStatus` is only reached while Blinkrel is
      // alive.
      if (!other) return text.soloStatus;
      if (entry.sparable) return text.spareStatus;
      // Blinkrel keeps its eye shut for good once it trusts the player.
      return [other.sparable ? halcyraText.b_opponent_blinkrel.shutStatus : text.randStatus1, text.randStatus2];
    },
    act: {
      hum(answer) {
        // This leaves before `danced` is set, so a watched attempt costs nothing lasting and
        // humming can still work later.
        if (isWatched()) {
          answer.talk = text.humTalk1;
          answer.status = () => text.hummedStatus;
          return;
        }
        answer.vars.danced = true;
        answer.talk = text.humTalk2;
        answer.status = () => text.spareStatus;
        befriend('yurvoel', answer.volatile);
        cheerUp(answer.volatile);
      },
      praise(answer) {
        answer.talk = isWatched() ? text.praiseTalk1 : text.praiseTalk2;
      },
      flirt(answer) {
        answer.talk = answer.volatile.sparable ? text.flirtTalk2 : text.flirtTalk1;
        charm('yurvoel', answer.volatile);
      },
    },
    item: { epiphany: enlighten('yurvoel', () => text.epiphany, countLoss) },
    prestatus(answer) {
      if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
    },
  },
});
