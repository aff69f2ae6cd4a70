// The player's blows in Nereth's last stand, and the one that ends it.
import { content, music } from '#assets';
import { KintarValue } from '#engine/core';
import { FEET, KintarAnimation, KintarSprite } from '#engine/scene';
import { antifreeze, battler, reachMilestone } from '#framework';
import { renderer, speech } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { helping, milestone } from '#game/story';
import { foundryText } from '../../../text';
import { fall } from '../endings';
import { notesOn } from '../notes';
import { playArrows } from './arrows';
import { explain } from './tavrin';

const text = foundryText.b_opponent_nereth;

/** Nereth's face when there is nothing left. */
const FADING = 24;

/** Before a blow: Tavrin explains what he can add to it, if it is time. Tells whether he has. */
export async function assist(entry: BattleEntry): Promise<boolean> {
  if (notesOn(entry).tavyAssist !== helping.due) return false;
  await explain(entry);
  return true;
}

/** Tells whether that was the last blow. */
export async function strikeTogether(entry: BattleEntry, score: number): Promise<boolean> {
  const multiplier = notesOn(entry).tavyAssist === helping.given ? await playArrows() : 1;
  const isFatal = entry.hp <= battler.calculate(entry, score, multiplier);
  const song = battler.music;
  if (isFatal) {
    // First of all, since a music that is still there would go on.
    battler.music = null;
    song?.stop();
    SAVE.flag.b._victory = true;
    reachMilestone(milestone.captainDead);
  }
  await battler.attack(entry, { multiplier, noVaporize: true, noVictory: true, power: score });
  if (isFatal) await die(entry);
  return isFatal;
}

async function die(entry: BattleEntry): Promise<void> {
  const { container } = entry;
  const { wt } = notesOn(entry);
  const body = entry.figureAs(KintarSprite);
  const face = speech.emoters.nereth;
  const force = new KintarValue();
  const head = new KintarAnimation({ anchor: FEET, position: 0.5, resources: content.ibcNerethHead });
  const tremble = () => {
    head.index = face.index;
    for (const { offsets } of [body, head]) {
      offsets[0].set((2 * Math.random() - 1) * force.value, (2 * Math.random() - 1) * force.value);
    }
  };
  await renderer.pause(1000);
  face.index = FADING;
  container.attach(head);
  container.on('tick', tremble);
  void force.modulate(renderer, 1000, 1);
  await wt(text.genoDeath1);

  await antifreeze([content.amNerethgenoFinal.load(), renderer.pause(450)]);
  const song = music.nerethgenoFinal.instance(renderer);
  const isOver = () => song.stopped;
  await renderer.pause(1650);
  await wt(text.genoDeath2);
  void force.modulate(renderer, 1000, 0);
  await renderer.pause(2450);
  container.off('tick', tremble);
  container.detach(head);
  body.index = 1;
  await wt(text.genoDeath3);
  await Promise.race([renderer.pause(2450), renderer.when(isOver)]);
  body.index = 2;
  await renderer.when(isOver);
  await wt(text.genoDeath4);
  await fall(entry, body);
}
