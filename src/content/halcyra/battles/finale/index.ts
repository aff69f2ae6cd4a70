// Vexalon's second form, in his last show.
import { content, inventories } from '#assets';
import { createOpponent, epiphany } from '#content/common';
import { hasGoneOnKilling, isKillingRoute } from '#content/common/story/run';
import { KintarInventory } from '#engine/assets';
import { battler } from '#framework';
import { speech } from '#game/core';
import type { Act } from '#game/records';
import { halcyraText } from '../../text';
import { boast, flirt, heel, noteStunt, pose, scream, showItem, throwSpanner } from './audience';
import { fight } from './fight';
import { createHost, speakAside } from './figure';
import { goOn } from './show';
import { showAssets } from './turns';
import { CABLES, type ShowAnswer, showNotes } from './vars';

const text = halcyraText.b_opponent_vexalon2;

/** Without an audience nobody has to be pleased. */
function acts(): Act<keyof typeof answers | 'check'>[] {
  const check: Act<'check'> = ['check', entry => text.act_check(showNotes(entry).wires)];
  if (isKillingRoute()) return [check];
  if (hasGoneOnKilling()) return [check, ['cut', []]];
  return [check, ['pose', []], ['flirt', []], ['scream', []], ['boast', []], ['heel', []]];
}

/** The player looks for scissors. The first time, the text explains how they cut a cable. */
async function lookForScissors({ vars: { wireprogress, wires } }: ShowAnswer): Promise<void> {
  const isFirst = wires === CABLES && wireprogress === 0;
  const again = text.act_cutAgain[(CABLES - wires) % text.act_cutAgain.length];
  await battler.human(...(wires === 0 ? text.act_cutNone : isFirst ? text.act_cut : again));
}

const answers = { boast, flirt, heel, pose, scream, cut: lookForScissors };

/** Deep thoughts don't reach Vexalon in any form. */
async function ponder(answer: ShowAnswer): Promise<void> {
  const { figure } = answer.volatile;
  const { tint } = figure;
  const face = speech.emoters.vexalon;
  const index = face?.index;
  const sign = answer.volatile.container.metadata.ti;
  answer.talk = [];
  await epiphany(
    { ...answer, dialogue: speakAside(answer.volatile) },
    {
      immune: true,
      lines: text.epiphaNOPE(),
      before() {
        figure.tint = undefined;
        if (sign) sign.alpha.value = 0;
      },
      after() {
        figure.tint = tint;
        if (face && index !== undefined) face.index = index;
        if (sign) sign.alpha.value = 1;
      },
    },
  );
}

/** What Vexalon says in his armor. Behind him the boat gets away, and he has less and less to hold out with. */
function holdOn({ vars, volatile: { hp, opponent } }: ShowAnswer): ShowAnswer['talk'] {
  if (hp < opponent.hp / 4) return text.armorTalkLast;
  return vars.ap < 1 / 3 ? text.armorTalk : text.armorTalkLate;
}

/** What Vexalon has to say before the next piece. */
function announce(answer: ShowAnswer): void {
  const { choice, vars } = answer;
  if (vars.finalthreat) answer.talk = text.looseTalk(vars.looseTalks++);
  else if (choice.type !== 'none') answer.talk = isKillingRoute() ? holdOn(answer) : text.pieceTalk(vars.turns);
  else if (vars.isReturn) answer.talk = text.retryTalk();
  vars.isReturn = false;
}

export const vexalon2 = createOpponent({
  acts,
  assets: new KintarInventory(inventories.avVexalon, showAssets, content.avBimm),
  df: 10,
  ghost: true,
  hp: 400,
  name: () => text.name,
  sprite: createHost,
  answers: {
    bubble: () =>
      isKillingRoute() ? [{ x: 195, y: 25 }, battler.bubbles.zimble] : [{ x: 160, y: 128 }, battler.bubbles.vxo],
    prechoice: noteStunt,
    fight,
    act: answers,
    preitem: showItem,
    item: { epiphany: ponder, spanner: throwSpanner },
    postchoice({ vars }) {
      vars.turns++;
    },
    pretalk: announce,
    poststatus: goOn,
  },
});
