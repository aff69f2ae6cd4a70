/*
 * Prepares the street, the house and both bedrooms on entering. The two rooms where Osbrick can
 * stand keep him in their room state as `osbrs`, and both bring up the kitty text only when the
 * player comes from `_void`.
 */
import type { Arrivals } from '#content/common/stage';
import { instance, instances, player, temporary, ultimaFacer } from '#framework';
import { SAVE } from '#game/save';
import { enter, listen } from '../scenes/brothers/cast';
import { waitInStreet } from '../scenes/house/guest';
import { Host, isHosting } from '../scenes/house/host';
import { shutKitchen } from '../scenes/house/kitchen';
import { kittytext } from '../stage/kittytext';
import { plays } from '../stage/things';
import { brumewickStates } from '../states';
import { roomready } from '../story';

/** The house of Osbrick and Gribb, and the street before it. */
export const house: Arrivals = {
  s_town2: waitInStreet,
  s_bonehouse(from) {
    const state = brumewickStates.room('s_bonehouse');
    instance('main', 'couch')?.object.priority.set(42_000);
    for (const { object } of instances('main', 'botto')) object.priority.value = -5000;
    if (!state.kitchen) shutKitchen();
    // The host gets a function and not a value, so a kitchen that changes during the visit is
    // noticed. Without a host, `osbrs` is cleared and the kitty steps are skipped.
    state.osbrs = isHosting() ? temporary(new Host(() => Boolean(state.kitchen)), 'main') : undefined;
    if (!state.osbrs) return undefined;
    if (from === 's_town2' && player.y > 200) state.kitty = 0;
    return from === '_void' ? kittytext() : undefined;
  },
  s_osbrickroom(from) {
    if (!roomready()) return undefined;
    const osbrick = enter('osbrick', [145, 140], 'down');
    listen(osbrick, plays('osbrdate'));
    osbrick.size.x = 20;
    // Facing is worked out anew on each tick, as the player moves around him.
    osbrick.on('tick', () => {
      osbrick.face = ultimaFacer(osbrick);
    });
    brumewickStates.room('s_osbrickroom').osbrs = osbrick;
    return from === '_void' ? kittytext() : undefined;
  },
  s_gribbroom() {
    instance('below', 'yousleptinthebed')?.object.alpha.set(SAVE.data.b.amogus ? 1 : 0);
  },
};
