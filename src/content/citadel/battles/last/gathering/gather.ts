// What follows the last blow, in five parts. Whoever comes back after a part finds everybody as it ended.
import { content } from '#assets';
import { saveEnding } from '#content/common/stage';
import { battler } from '#framework';
import { atlas, events, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { barrierGraphics, type hum } from '../../../stage';
import { azAssets1, azAssets2 } from '../packs';
import { arrivals, assembled } from './arrivals';
import { Stage } from './stage';

/** Notes how far it has come. A full store mustn't close the way that the last save still has before it. */
function reach(stage: number): void {
  const { n } = SAVE.flag;
  const note = () => {
    n.pacifist_marker = stage;
  };
  if (n.pacifist_marker > 0) note();
  else saveEnding('c_exit', note);
}

const LOW = { x: 160, y: 280 };

/** Nothing is left of the battle but whoever will stand in it. */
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

/** The menu goes, and the light of the field. */
async function quieten(stage: Stage, sound?: ReturnType<typeof hum>): Promise<void> {
  const song = battler.music;
  song?.gain.modulate(renderer, 4000, 0).then(song.stop);
  sound?.sound.gain.modulate(renderer, 2000, 0).then(sound.end);
  renderer.shake.modulate(renderer, 2000, 0);
  barrierGraphics.alpha.modulate(renderer, 2000, 0);
  await renderer.pause(1000);
  renderer.attach('menu', stage);
  battler.alpha.modulate(renderer, 1000, 0).then(() => clear(stage));
}

export async function gather(sound?: ReturnType<typeof hum>): Promise<void> {
  const stage = new Stage();
  const done = SAVE.flag.n.pacifist_marker;
  if (done < 1) {
    azAssets1.load();
    azAssets2.load();
    content.amLab.load();
    await quieten(stage, sound);
    await stage.play(arrivals);
    reach(1);
  } else {
    barrierGraphics.alpha.value = 0;
    clear(stage);
    await stage.play(assembled);
  }
  events.fire('exit');
}
