import { characters, hornkin } from '#content/common';
import type { Arrivals } from '#content/common/stage';
import { hasTessopTurnedAway, isKillingRoute } from '#content/common/story/run';
import { KintarCharacter } from '#engine/scene';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { awaitListener } from '../scenes/opera/invitation';
import { awaitGuest } from '../scenes/opera/lead-in';
import { remarkInHall, remarkInLift } from '../scenes/opera/remarks';
import { operaShow } from '../scenes/opera/show';
import { layWreck } from '../scenes/opera/stage';

/** The parting of the ways, the lift to the opera, and what is left of it. */
export const opera: Arrivals = {
  a_split: awaitListener,
  a_elevator2: remarkInLift,
  a_elevator3: awaitGuest,
  a_elevator4: remarkInHall,
  a_auditorium() {
    const { n } = SAVE.data;
    if (isKillingRoute() && n.plot > at.operaAlone) layWreck();
    if (n.plot >= at.operaEnd || !hasTessopTurnedAway()) return;
    // Tessop has turned away, and the song begins without her.
    n.plot = at.operaAlone;
    const { music } = game;
    void music?.gain.modulate(renderer, 300, 0).then(music.stop);
    return operaShow(isKillingRoute() ? hornkin : new KintarCharacter({ key: 'nobody', preset: characters.none }));
  },
};
