// What follows the last blow, in five parts. A player who comes back after a part finds everybody as it ended.
import { content } from '#assets';
import { borderManager } from '#content/common';
import { KintarObject, KintarSprite } from '#engine/scene';
import { battler, sineWaver } from '#framework';
import { atlas, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { barrierGraphics, barrierPower, genBarrierGraphics, type hum } from '../../../stage';
import { azAssets1, azAssets2, azAssets3 } from '../packs';
import { ambush, bound } from './ambush';
import { arrivals, assembled } from './arrivals';
import { reach } from './reach';
import { frozen, rescue } from './rescue';
import { challenge, reveal, revealed } from './reveal';
import { type Cue, Stage } from './stage';

/** The light of the field behind those who have come to it. It covers itself many times over, so that alpha wouldn't dim it. */
const FAINT = 0x3a3a80;

/** Where in its pulse the field is while they talk: it breathes, and never goes out. */
const BREATH = { from: 0.42, to: 0.5, ms: 6000 };

/** The friends stand on the terrace before the field. */
function showField(stage: Stage): void {
  const field = genBarrierGraphics();
  // The filters would keep the field's glow as bright as ever.
  field.filters = [];
  field.metadata.tint = FAINT;
  field.on('tick', () => {
    field.metadata.timephase = sineWaver(0, BREATH.ms, BREATH.from, BREATH.to);
  });
  const terrace = new KintarSprite({ anchor: 0, frames: [content.ibTerrace] });
  const place = new KintarObject({ alpha: 0, objects: [field, terrace] });
  void place.alpha.modulate(renderer, 2000, 1);
  stage.showBehind(place);
}

const LOW = { x: 160, y: 280 };

/** Nothing is left of the battle but those who will stand in it. */
function clear(stage: Stage): void {
  atlas.detach(renderer, 'menu', 'battlerAdvanced', 'battlerAdvancedText');
  atlas.switch('battlerSimple');
  // In front of what the battle still shows.
  renderer.detach('menu', stage);
  renderer.attach('menu', stage);
  battler.box.position.set(LOW);
  battler.box.size.set(0);
  battler.SOUL.alpha.value = 0;
}

/** The menu goes, and most of the light of the field. */
async function quieten(stage: Stage, sound?: ReturnType<typeof hum>): Promise<void> {
  const song = battler.music;
  void song?.gain.modulate(renderer, 4000, 0).then(() => song.stop());
  void sound?.sound.gain.modulate(renderer, 2000, 0).then(sound.end);
  void renderer.shake.modulate(renderer, 2000, 0);
  void barrierPower.modulate(renderer, 2000, 0);
  void barrierGraphics.alpha.modulate(renderer, 2000, 0);
  await renderer.pause(1000);
  renderer.attach('menu', stage);
  void battler.alpha.modulate(renderer, 1000, 0).then(() => {
    clear(stage);
    showField(stage);
    void battler.alpha.modulate(renderer, 1000, 1);
  });
}

/** The parts, and what is there for a player who comes back after one of them. */
const parts: readonly (readonly [part: readonly Cue[], after: readonly Cue[]])[] = [
  [arrivals, assembled],
  [ambush, bound],
  [rescue, [...bound, ...frozen]],
  [reveal, revealed],
];

export async function gather(sound?: ReturnType<typeof hum>): Promise<void> {
  const stage = new Stage();
  const { n } = SAVE.flag;
  const done = Math.floor(n.pacifist_marker);
  if (n.pacifist_marker > done) {
    // The program was closed while everything turned white. That begins anew, and until then nobody knows of Tavrin.
    n.pacifist_marker = done;
    borderManager.updateBorder();
  }
  if (done === 0) {
    for (const pack of [azAssets1, azAssets2, content.amLab]) void pack.load();
    await quieten(stage, sound);
  } else {
    barrierGraphics.alpha.value = 0;
    // The player's HP are seen until time stands still.
    battler.alpha.value = done < trueEnding.frozen ? 1 : 0;
    if (done < parts.length) await Promise.all([azAssets1, azAssets2, azAssets3].map(pack => pack.load()));
    clear(stage);
    if (done < parts.length) showField(stage);
    await stage.play(parts[done - 1][1]);
  }
  for (const [index, [part]] of [...parts.entries()].slice(done)) {
    await stage.play(part);
    reach(index + 1);
  }
  await challenge(stage);
}
