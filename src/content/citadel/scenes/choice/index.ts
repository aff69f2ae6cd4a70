// At the end of the last road Orvald asks his question.
import { content, music } from '#assets';
import { type Camera, lookAway, type Scenes, sayAbove, still, wait } from '#content/common/stage';
import { hasGoneOnKilling, isKillingRoute, killCount } from '#content/common/story/run';
import type { KintarCharacter } from '#engine/scene';
import { choicer, instance, player } from '#framework';
import { game } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { isPastAsking } from '../../story';
import { citadelText } from '../../text';
import { strikeKing } from '../barrier';
import { stay } from './stay';

const text = citadelText.a_citadel.story;

/** Where the camera sees the field above Orvald, and where it sees the two who talk. */
const views = { field: -100, talk: -40 };

async function ask(camera: Camera): Promise<void> {
  const { b, n } = SAVE.data;
  music.thechoice.stop();
  content.amChoice.unload();
  b.choiceloop = false;
  const isFirst = n.state_citadel_refuse < 1;
  await wait(isFirst ? 2000 : 1000);
  await camera.look(2000, { y: views.field });
  if (isFirst) {
    await wait(3000);
    await sayAbove(...text.choice1);
    void camera.look(5000, { y: views.talk });
    await wait(6000);
    await sayAbove(...text.choice1a());
    await wait(3000);
  } else {
    await wait(1000);
    await camera.look(1000, { y: views.talk });
  }
  const king = instance('main', 'observer')?.object as KintarCharacter | undefined;
  if (king) king.face = 'down';
  await sayAbove(...text.choice1b());
  // A player who has done too much isn't let go with a no.
  const isHeld = hasGoneOnKilling() || killCount() > 29;
  if (choicer.result === 0 || isHeld) {
    if (!isHeld) {
      await wait(1650);
      await sayAbove(...text.choice2a);
    }
    return stay();
  }
  if (isFirst) await wait(2450);
  await sayAbove(...text.choice2b());
  n.state_citadel_refuse++;
  if (king) king.face = 'up';
  // Off the line on which Orvald would ask again.
  player.position.y += 3;
  await camera.look(2000, { y: player.y });
}

/** Called when the player comes up to Orvald, and when they talk to him. */
async function final(): Promise<void> {
  const { n } = SAVE.data;
  if (!game.movement || n.plot > at.offer || isKillingRoute()) return;
  n.plot = at.offer;
  await still(isPastAsking() ? strikeKing : () => lookAway(ask));
}

export const choice = { final } satisfies Scenes;
