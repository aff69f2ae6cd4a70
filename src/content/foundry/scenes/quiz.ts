// A resident who asks questions, one each time, and remembers the answers.
import { held, type Scenes, talkWith } from '#content/common/stage';
import { isOver } from '#content/common/story/run';
import { choicer, instance } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryText } from '../text';

/**
 * A talk runs down one ladder of checks and ends at the first that fits: two story states come
 * first, then three saved numbers in turn, where zero means not asked yet. Answers are stored
 * above zero, so the next talk gets one step further.
 */
const text = foundryText.a_foundry;

async function answerQuestion(): Promise<void> {
  const asker = instance('main', 'f_npc86')?.object;
  if (!asker) return;
  const { b, n } = SAVE.data;
  const say = (...lines: string[]) => talkWith(asker, 'auto', ...lines);
  if (isOver()) return say(...text.npc86x());
  if (n.plot === at.captainHunts) return say(...text.npc86z());
  if (n.state_foundry_npc86 === 0) {
    await say(...text.npc86a());
    const isWilling = choicer.result === 0;
    if (isWilling) await say(...text.npc86b());
    // The result is read afresh after the second text. A refusal stores 1, while a willing player
    // whose result is now 1 stores 2 + 1 = 3.
    n.state_foundry_npc86 = isWilling ? 2 + choicer.result : 1;
    return say(...text.npc86c);
  }
  if (n.state_foundry_npc86_mood === 0) {
    await say(...text.npc86d());
    n.state_foundry_npc86_mood = 1 + choicer.result;
    return say(...text.npc86e());
  }
  if (n.state_foundry_npc86_feelings === 0) {
    await say(...text.npc86f());
    n.state_foundry_npc86_feelings = 1 + choicer.result;
    return say(...text.npc86g());
  }
  b.f_state_done86 = true;
  return say(...text.npc86h());
}

export const quiz = { npc86: held(answerQuestion) } satisfies Scenes;
