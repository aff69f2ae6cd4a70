// Where the drone came down: at the very beginning, and at the very end, when Tavrin or Morvena is there.

import { content } from '#assets';
import { areFew } from '#content/common';
import { type Arrivals, lookAway, say, still } from '#content/common/stage';
import { isKilled, isParty, isRescue } from '#content/common/story/run';
import { FEET, KintarAnimation, KintarHitbox } from '#engine/scene';
import { fader, temporary } from '#framework';
import { SAVE } from '#game/save';
import { at, reminder } from '#game/story';
import { playFinale } from '../scenes/finale';
import { AWAKEN } from '../scenes/finale/awaken';
import { plays } from '../stage/things';
import { awakenSystem } from '../states';
import { morvSV } from '../story/morvena';
import { outlandsText } from '../text';

/** Tavrin or Morvena stands there, sad, and can be talked to. */
function place(tag: 'latetavrin' | 'latemorvena', picture: KintarAnimation, size: { x: number; y: number }) {
  // The hitbox carries the picture as a child and takes the talking; its tag lets other code find
  // the figure.
  const somebody = new KintarHitbox({
    anchor: FEET,
    metadata: { ...plays(tag), tags: [tag] },
    objects: [picture],
    position: { x: 160, y: 295 },
    size,
  });
  return temporary(somebody, 'main');
}

const figure = (resources: KintarAnimation['resources']) => new KintarAnimation({ anchor: FEET, resources });

async function endStory(): Promise<void> {
  // Placed before the check of `oops`, so he stands there even when no finale follows.
  const tavrin = place('latetavrin', figure(content.iocTavrinTrueDownSad), { x: 20, y: 3 });
  const { b, n } = SAVE.data;
  if (b.oops) return;
  // The reminder is saved before it is spoken and comes once, whereas the finale below is played
  // at each entry that gets this far.
  if (n.svr_adv < reminder.landing) {
    n.svr_adv = reminder.landing;
    await say(...outlandsText.a_outlands.finaltext.c);
  }
  await playFinale(tavrin);
}

async function enterStart(): Promise<void> {
  const { s } = SAVE.data;
  // Set before the scene begins, so the awakening can't start twice. Once it is set, a later entry
  // falls through to the other cases.
  if (!awakenSystem.state && isRescue() && s.room === 'w_start') {
    awakenSystem.state = true;
    await still(() =>
      lookAway(camera => {
        // The camera is in place before the awakening starts, and the fader is handed over with
        // its alpha already at 1.
        camera.position.set(160, 260);
        return AWAKEN(fader({ alpha: 1 }));
      }),
    );
  } else if (isParty()) {
    await endStory();
  } else if (isMissed()) {
    place('latemorvena', figure(content.iocMorvenaSad), { x: 25, y: 5 });
  }
}

/** Whether Morvena stands here because she misses the child. */
const isMissed = (): boolean => {
  const { b, n } = SAVE.data;
  // Both ends are excluded: at `at.captainHunts` itself she isn't here yet, and at `at.archiveEnd`
  // she is gone.
  const inTime = n.plot > at.captainHunts && n.plot < at.archiveEnd;
  return morvSV() && !isKilled('wastelands_morvena') && !areFew() && inTime && !b.w_state_lateleave;
};

export const landing: Arrivals = { w_start: enterStart };
