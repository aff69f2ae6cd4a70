// Squelmock: Squelgor hides as a small jelly. A player who touches it finds out.
import { content } from '#assets';
import { bimmHandler, enlighten, resident, withBimm } from '#content/common';
import { FEET, KintarSprite } from '#engine/scene';
import { battler, type OpponentAnswer } from '#framework';
import { renderer } from '#game/core';
import { foundryText } from '../../text';
import { jellyAssets, squelgor } from './squelgor';

const { b_opponent_squelgor: tall, b_opponent_squelmock: text } = foundryText;

/**
 * Names from the acts below that give the disguise away. Checking is left out, so it can be done
 * without a reveal.
 */
const touches = ['flirt', 'pat', 'slap'];

/** It gets up in the place of the small one, as hurt and as flattered as that was. */
async function reveal({ target, volatile: mask }: Pick<OpponentAnswer, 'target' | 'volatile'>): Promise<void> {
  const { volatile } = battler;
  const { container, flirted, hp } = mask;
  mask.alive = false;
  container.alpha.value = 0;
  // The new entry lands at its own index, so the two then change places: with target 0 and added
  // 1, Squelgor ends up at 0 and the mask at 1. Whatever goes by target afterwards reaches
  // Squelgor.
  const added = battler.add(squelgor, { x: container.x, y: 180 });
  // Both have 70 hp, so the number carries over as it is: a mask left with 50 becomes a Squelgor
  // with 50.
  const entry = Object.assign(volatile[added], { flirted, hp });
  volatile[added] = mask;
  volatile[target] = entry;
  battler.status = tall.status1;
  await Promise.all([
    entry.container.position.modulate(renderer, 1000, { y: 150 }, { y: 130 }, { y: 120 }),
    battler.monster(false, { x: container.x + 28, y: 56 }, battler.bubbles.dummy, ...tall.idleTalk1),
  ]);
}

export const squelmock = resident('squelgor', {
  acts: [
    ['check', () => text.act_check],
    ['pat', () => text.act_imitate],
    ['slap', () => text.act_slap],
    ['flirt', () => text.act_flirt],
  ],
  assets: [content.ibcSquelbin, ...jellyAssets],
  bullyable: false,
  df: 4,
  exp: 46,
  g: 28,
  hp: 70,
  mouth: { x: 28, y: -54 },
  name: () => text.name,
  sprite: () => new KintarSprite({ anchor: FEET, frames: [content.ibcSquelbin] }),
  answers: {
    defaultTalk: () => text.smalTalk,
    defaultStatus: () => [text.fakeStatus1, text.fakeStatus2, text.fakeStatus3, text.fakeStatus4],
    item: { epiphany: enlighten('squelgor', () => text.smalTalk) },
    postfight: withBimm('squelbin').postfight,
    async postchoice(answer) {
      // After a touch or a hit the reveal comes first, and bimmHandler gets the entry that now
      // stands at target, as answer.volatile is still the mask. Otherwise bimmHandler comes first,
      // and answer.dead is read again because the copy taken here would miss a change.
      const { choice, dead, hurt, target, vars } = answer;
      if (dead) return;
      if (hurt || (choice.type === 'act' && touches.includes(choice.act))) {
        await reveal(answer);
        await bimmHandler({ dead, hurt, vars, volatile: battler.volatile[target] }, 'squelgor');
      } else if ((await bimmHandler(answer, 'squelbin')) && !answer.dead) await reveal(answer);
    },
  },
});
