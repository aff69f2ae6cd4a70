import { sounds } from '#assets';
import { heal, showDamage, tremble } from '#framework';
import { renderer } from '#game/core';
import type { BattleEntry } from '#game/records';
import { SAVE } from '#game/save';
import { armoredOf } from '../figure';
import { showNotes } from '../vars';
import { MANY, MOST } from './shields';

/** How many pieces Vexalon's whole shield has. He has put on more of it for a player who let the time run out. */
const strength = () => (SAVE.data.b.a_state_awaiter ? 300 : 200);

/** What the heart has caught is missing from Vexalon's shield. */
export async function breakShield(host: BattleEntry, caught: number): Promise<void> {
  const notes = showNotes(host);
  const figure = armoredOf(host);
  const before = 1 - notes.ap;
  const loss = caught / strength();
  notes.ap = Math.min(notes.ap + loss, 1);
  const hide = showDamage(host, {
    after: 1 - notes.ap,
    before,
    fill: 0x007fff,
    loss: Math.round(200 * loss),
    sprite: figure,
    tint: 0xffffff,
    whole: 1,
  });
  sounds.strike.instance(renderer);
  sounds.superstrike.instance(renderer).gain.value *= (caught / MOST) ** 3;
  if (caught >= MANY) void renderer.pause(300).then(() => heal(4));

  const { blow } = figure;
  blow.strength = 0.25;
  const fade = () => {
    blow.strength *= 0.75;
  };
  figure.on('tick', fade);
  await tremble(figure, false, 'y');
  figure.off('tick', fade);
  blow.strength = 0;
  hide();
}
