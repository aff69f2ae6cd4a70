// Against Tessop, Tavrin has four songs that help for a turn. The same one twice running helps half as much.
import { slowDown } from '#content/common';
import { battler, choicer, mechanics } from '#framework';
import { SAVE } from '#game/save';
import { citadelText } from '../../text';
import type { Answer, Notes } from './notes';

const text = citadelText.b_opponent_tessop;

/**
 * The place of a song in this list is the number that the menu gives for it, and the lines spoken
 * before and after it are looked up by that number too. A change of order has to be made in the
 * texts as well.
 */
const spells: readonly ((notes: Notes) => void)[] = [
  function nocturne({ repeat }) {
    // Taking off 15% instead of 30% is the half effect. Nobody waits for the promise, so the talk
    // goes on meanwhile.
    void slowDown(repeat ? 0.85 : 0.7, 1);
  },
  function solstice({ repeat }) {
    const isUsual = !SAVE.data.b._overrideStat && mechanics.base_inv === 30;
    // At the usual base of 30 both forms agree: 30 + 30 is twice as long, and 30 + 15 is 1.5
    // times. With any other base only the factor keeps that proportion.
    battler.stat.invulnerability.modifiers.push(
      isUsual ? ['add', repeat ? 15 : 30, 1] : ['multiply', repeat ? 1.5 : 2, 1],
    );
  },
  function serenade(notes) {
    notes[notes.repeat ? 'dream2' : 'dream1'] = true;
  },
  function eclipse({ repeat }) {
    battler.stat.monsteratk.modifiers.push(['add', repeat ? -1 : -2, 1]);
  },
];

export async function play({ vars }: Answer): Promise<void> {
  vars.acted = true;
  await battler.human(...text.act_tavrin(vars.last_act));
  const spell = choicer.result;
  // Has to come before `last_act` is overwritten, or each song would count as a repeat.
  vars.repeat = spell === vars.last_act;
  vars.last_act = spell;
  await battler.human(...text.act_tavrin_text[spell]);
  // The song reads `repeat` from these same notes, so it can only be called once that is set.
  spells[spell](vars);
  await battler.human(...text.act_tavrin_confirm[spell]);
}
