// The last room of the works: a cup of water for Nereth, and a door.
import { sounds } from '#assets';
import { helmetneth } from '#content/common';
import { doors, held, type Scenes, say } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { choicer, oops, player, teleport, ultimaFacer, waterpour, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { foundryStates } from '../../states';
import { foundryText } from '../../text';

const text = foundryText.a_foundry;

/** Sends the player a step back. */
function step(x: number): void {
  player.position.x += x;
  player.face = x < 0 ? 'left' : 'right';
}

/** Nereth lies there since the player has left her. */
const FALLEN = { position: { x: 60, y: 100 }, size: { x: 49, y: 5 } };

export const wayOut = {
  watercooler: held(async () => {
    const { b } = SAVE.data;
    if (b.water) return say(...text.watercooler3());
    await say(...text.watercooler1());
    if (choicer.result !== 0) return say(...text.watercooler2b);
    b.water = true;
    sounds.equip.instance(renderer);
    await say(...text.watercooler2a);
  }),
  /** A player who comes with water goes on to the scene that waits for it. */
  fallenfish: held(async () => {
    if (!SAVE.data.b.water) {
      await say(...text.fallenfish);
      step(3);
      return;
    }
    if (Math.abs(player.y - 100) > 3) await player.walk(renderer, 3, { y: 100 });
    await player.walk(renderer, 3, { x: 100 });
    player.face = 'left';
    foundryStates.room('f_exit').water?.confirm();
  }),
  fallenfish2: held(async () => {
    if (!SAVE.data.b.water || ultimaFacer(FALLEN) !== 'right') return say(...text.fallenfish2);
    player.face = 'left';
    await waterpour();
    await say(...text.fallenfish3);
  }),
  exit: held(async () => {
    if (!isKillingRoute() && SAVE.data.n.plot < at.captain) {
      await say(...text.finalpre());
      if (choicer.result !== 0) return step(-3);
      oops();
    }
    await teleport(...doors['foundry exit'], world);
  }),
  /** Before the last bridge the phone rings for a player who has killed many: it is Tessop. */
  async escape() {
    const { n } = SAVE.data;
    if (!game.movement || n.plot >= at.captainSpeech || !(helmetneth() || isKillingRoute())) return;
    n.plot = at.captainSpeech;
    if (!isKillingRoute()) sounds.phone.instance(renderer);
    await say(...(isKillingRoute() ? text.genotext.bimmFinal3() : text.escape));
  },
} satisfies Scenes;
