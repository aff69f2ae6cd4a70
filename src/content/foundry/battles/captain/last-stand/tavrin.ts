// Tavrin steps in, and explains the arrows.
import { content, music, sounds } from '#assets';
import { Head } from '#content/common';
import { blackout, fadeAway } from '#content/common/stage';
import { FEET, KintarSprite } from '#engine/scene';
import { battler } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { helping } from '#game/story';
import { foundryText } from '../../../text';
import { notesOn } from '../notes';

/**
 * Halts the last stand against Nereth for one speech and then hands the fight back. The heart is
 * hidden, the song silenced and Nereth frozen through the shared notes while Tavrin speaks;
 * afterwards each is restored. At the end the help is marked as given, and lookAtLastStand then
 * chooses other status lines.
 */
const text = foundryText.b_opponent_nereth;

/** Everything stands still while Tavrin speaks. */
export async function explain(entry: BattleEntry): Promise<void> {
  const notes = notesOn(entry);
  const { SOUL, music: song } = battler;
  const heart = SOUL.alpha.value;
  // Both are set to 0 below, so they are kept here to be put back; without a song they stay 0.
  const [gain, rate] = [song?.gain.value ?? 0, song?.rate.value ?? 0];
  SOUL.alpha.value = 0;
  song?.gain.set(0);
  song?.rate.set(0);
  music.nerethpregeno.stop();
  await blackout({ fall: 850 }, async () => {
    notes.freeze = true;
    sounds.noise.instance(renderer);
    renderer.shake.task?.();
    renderer.shake.value = 0;
    await renderer.pause(300);

    const face = new Head('tavrinPlain', { x: -0.5, y: -56.5 });
    const tavrin = new KintarSprite({
      anchor: FEET,
      frames: [content.ibcTavrinAssist],
      objects: [face],
      position: { x: 160, y: 120 },
    });
    renderer.attach('menu', tavrin);
    sounds.noise.instance(renderer);
    await renderer.pause(1500);
    await face.say({ x: 180.5, y: 50 }, 'zimble', text.tavrinExplain());

    notes.freeze = false;
    song?.rate.set(rate);
    void song?.gain.modulate(renderer, 1000, gain);
    void fadeAway(tavrin, 850, 'menu');
  });
  // Read before the notes change to given: the status function runs later and still has to use the
  // stage at which Tavrin came.
  const { tavyAssist } = notes;
  battler.status = () => text.trueGenoStatusX(tavyAssist);
  SAVE.flag.n.tavy_assist = notes.tavyAssist = helping.given;
  SOUL.alpha.value = heart;
}
