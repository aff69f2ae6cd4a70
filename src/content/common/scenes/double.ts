import { content } from '#assets';
import { KintarAnimation, KintarHitbox } from '#engine/scene';
import { dialogue, instance, player, ultimaFacer } from '#framework';
import { game, speech, typer } from '#game/core';
import { SAVE } from '#game/save';
import { sides } from '../pictures';
import { speakers } from '../speech';
import { commonText } from '../text';

const pictures = sides('Tamsel', 'VeyraFake');

/** How near the player has to be to see the double, and to see them best. */
const SIGHT = 80;
const CLOSE = 20;

/** Shows the double in the new home after the good end of the rescue run. At any other time they are removed. */
export function wakeDouble(): void {
  const double = instance('main', 'veyratrigger');
  if (!double) return;
  const { freedom, svr } = SAVE.data.b;
  if (!freedom || !svr) {
    double.destroy();
    return;
  }
  const { children, metadata, position } = double.object;
  if (metadata.active) return;
  metadata.active = true;
  const body = children.find(child => child instanceof KintarHitbox);
  const picture = children.find(child => child instanceof KintarAnimation);
  if (!body || !picture) return;
  const resting = picture.resources;

  double.object.on('tick', () => {
    const speaks = typer.mode !== 'empty' && speech.state.preset === speakers.basic;
    picture.resources = speaks ? content[pictures[ultimaFacer({ position, size: body.size })]] : resting;
    const distance = position.extentOf(player.position);
    const nearness = distance > SIGHT ? 0 : 1 - Math.max(distance - CLOSE, 0) / (SIGHT - CLOSE);
    double.object.alpha.value = 0.2 + 0.6 * nearness;
  });
}

export function talkToDouble(): Promise<void> {
  const { veyratrigger } = commonText.a_common;
  return dialogue('auto', ...veyratrigger[game.room as keyof typeof veyratrigger]());
}
