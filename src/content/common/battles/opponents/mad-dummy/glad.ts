// The mad dummy after the Outlands were emptied: nobody is left who could annoy it.

import { content, sounds } from '#assets';
import type { KintarImage } from '#engine/assets';
import { KintarSprite } from '#engine/scene';
import { battler, nth, type OpponentAnswer, oops } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { commonText } from '../../../text';
import { epiphany } from '../../epiphany';
import { loneHandler } from '../../lone-handler';
import { endMusic } from '../../music';
import { first, type MadNotes } from './notes';
import { say } from './speech';

const text = commonText.b_opponent_maddummy;

/**
 * Swaps the picture in place, so the figure keeps its position. A figure that isn't a plain sprite
 * is left as it is.
 */
const show = ({ figure }: BattleEntry, image: KintarImage) => {
  if (figure instanceof KintarSprite) figure.frames = [image];
};

type Answer = OpponentAnswer<MadNotes>;

/** It goes, content. */
function part({ volatile: entry }: Answer, way: keyof typeof outcome.foundry_maddummy): void {
  // `way` is a key of the story's outcomes, so the compiler rejects an ending that the story
  // doesn't know.
  SAVE.data.n.state_foundry_maddummy = outcome.foundry_maddummy[way];
  entry.sparable = true;
  battler.spare();
}

async function hug(answer: Answer): Promise<void> {
  show(answer.volatile, content.ibcDummyGladHugged);
  await answer.dialogue(false, ...text.hugTalk1());
  part(answer, 'hugged');
}

async function slap(answer: Answer): Promise<void> {
  oops();
  endMusic();
  sounds.slidewhistle.instance(renderer);
  // Not awaited, so that the dummy is still rising when it leaves: `part` is called after 650 of
  // the 1250 that the flight takes, about halfway up.
  void answer.volatile.container.position.modulate(renderer, 1250, { y: -80 });
  await renderer.pause(650);
  part(answer, 'slapped');
}

/**
 * A function rather than a list, so the texts are read at each call and not once on loading.
 */
const thanks = () => [text.gladTalk1, text.gladTalk2, text.gladTalk3, text.gladTalk4, text.gladTalk5, text.gladTalk6];

export const answerGladly = loneHandler<MadNotes>({
  vars: first,
  say,
  act: {
    flirt() {
      SAVE.data.b.flirt_maddummy = true;
    },
    hug,
    slap,
  },
  item: { epiphany: answer => epiphany(answer, { immune: true, lines: text.epiphaNOPE2, x: 108 }) },
  // The kill is noted before the attack is awaited. The same attack, `multiply` with power 0,
  // serves `bimmFight` in party.ts for an opponent that could be spared.
  fight({ volatile: entry }) {
    show(entry, content.ibcDummyShock);
    SAVE.data.n.state_foundry_maddummy = outcome.foundry_maddummy.killed;
    return battler.attack(entry, { operation: 'multiply', power: 0 });
  },
  async postchoice(answer) {
    // `alive` is tested first, so a dummy that is gone doesn't raise the counter. From 0, the
    // first four choices give 1 to 4 and return; the fifth gives 5, and the dummy leaves out of
    // boredom.
    if (!answer.volatile.alive || ++answer.vars.turns < 5) return;
    endMusic();
    await battler.human(...commonText.b_opponent_dummy.bored);
    part(answer, 'bored');
  },
  // The count is raised after it is read, so `nth` gets 0 for the first thanks, then 1, and so on.
  defaultTalk: ({ vars }) => nth(thanks(), vars.gratitude++),
  attack() {},
  defaultStatus: () => [() => text.gladStatus1, () => text.gladStatus2, () => text.gladStatus3],
});
