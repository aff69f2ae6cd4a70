// The mad dummy after the Outlands were emptied: nobody is left who could annoy it.

import { content, sounds } from '#assets';
import type { KintarImage } from '#engine/assets';
import { KintarSprite } from '#engine/scene';
import { battler, nth, oops } from '#framework';
import { renderer } from '#game/core';
import type { BattleChoice, BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { commonText } from '../../../text';
import { epiphany } from '../../epiphany';
import { dummyNotes } from './notes';
import { say } from './speech';

const text = commonText.b_opponent_maddummy;

const show = ({ figure }: BattleEntry, image: KintarImage) => {
  if (figure instanceof KintarSprite) figure.frames = [image];
};

/** It goes, content. */
function part(entry: BattleEntry, way: keyof typeof outcome.foundry_maddummy): void {
  SAVE.data.n.state_foundry_maddummy = outcome.foundry_maddummy[way];
  entry.sparable = true;
  battler.music?.stop();
  battler.spare();
}

export async function answerGladly(choice: BattleChoice, target: number, entry: BattleEntry): Promise<void> {
  const notes = dummyNotes(entry);
  const deed = choice.type === 'act' ? choice.act : choice.type === 'item' ? choice.item : choice.type;
  switch (deed) {
    case 'fight':
      show(entry, content.ibcDummyShock);
      SAVE.data.n.state_foundry_maddummy = outcome.foundry_maddummy.killed;
      await battler.attack(entry, { operation: 'multiply', power: 0 });
      battler.music?.stop();
      return;
    case 'hug':
      show(entry, content.ibcDummyGladHugged);
      await say(entry, ...text.hugTalk1());
      part(entry, 'hugged');
      return;
    case 'slap':
      oops();
      battler.music?.stop();
      sounds.slidewhistle.instance(renderer);
      void entry.container.position.modulate(renderer, 1250, { y: -80 });
      await renderer.pause(650);
      part(entry, 'slapped');
      return;
    case 'spare':
      battler.music?.stop();
      battler.spare();
      return;
    case 'flirt':
      SAVE.data.b.flirt_maddummy = true;
      break;
    case 'epiphany':
      await epiphany(
        { dialogue: (_, ...lines) => say(entry, ...lines), target, volatile: entry },
        { immune: true, lines: text.epiphaNOPE2, x: 108 },
      );
  }
  if (++notes.turns === 5) {
    battler.music?.stop();
    await battler.human(...commonText.b_opponent_dummy.bored);
    part(entry, 'bored');
    return;
  }
  const thanks = [text.gladTalk1, text.gladTalk2, text.gladTalk3, text.gladTalk4, text.gladTalk5, text.gladTalk6];
  await say(entry, ...nth(thanks, notes.gratitude++));
  battler.tellNext([() => text.gladStatus1, () => text.gladStatus2, () => text.gladStatus3]);
  await battler.resume();
}
