import { content, sounds } from '#assets';
import { characters } from '#content/common';
import { atCues, say, still, tagged, wait, walkOff } from '#content/common/stage';
import { haveAllFled, isOver } from '#content/common/story/run';
import { type Face, FEET, KintarSprite } from '#engine/scene';
import { character, player, shake } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { visit } from '#game/story';
import { citadelStates } from '../../states';
import { citadelText } from '../../text';

/** Before the picnic, and not yet among those who sit there. */
const isAtTable = () => player.x <= 360 || (player.y >= 290 && player.x <= 390);

/** How Orvald holds the cake, from each side. */
const hands: Readonly<Record<Face, { x: number; y: number }>> = {
  down: { x: 0, y: -20 },
  left: { x: -18, y: -17 },
  right: { x: 18, y: -17 },
  up: { x: 0, y: -20 },
};

/** Half as wide as Orvald and a goose together. */
const ROOM = 48;

/** The goose on skates rolls aside where Orvald will stop right before it. */
function makeRoom(place: number): void {
  const [goose] = tagged('picnic_proskater');
  if (goose && Math.abs(goose.x - place) < ROOM)
    void goose.position.modulate(renderer, 900, { x: place - ROOM, y: goose.y });
}

/** When everything is over, Orvald comes out to a player who looks in, and nearly drops what he is carrying. */
export async function welcome(): Promise<void> {
  const memory = citadelStates.room('c_courtyard');
  const { n } = SAVE.data;
  if (!isOver() || n.plot_epilogue >= visit.garden || haveAllFled() || memory.susser) return;
  memory.susser = true;
  await renderer.when(() => game.room === 'c_courtyard' && game.movement && isAtTable());
  await still(comeOut);
}

async function comeOut(letGo: () => void): Promise<void> {
  SAVE.data.n.plot_epilogue = visit.garden;
  const king = character('orvald', characters.orvald, { x: 250, y: 150 }, 'down', { alpha: 0 });
  const cake = new KintarSprite({ anchor: FEET, frames: [content.iooCCake] });
  cake.on('tick', () => {
    cake.position.set(hands[king.face]);
    cake.alpha.value = king.face === 'up' ? 0 : 1;
  });
  await Promise.all([content.iooCCake.load(), king.alpha.modulate(renderer, 300, 1)]);
  king.attach(cake);
  makeRoom(player.x - 60);
  await king.walk(renderer, 3, { y: player.y }, { x: player.x - 60 });
  king.face = 'right';
  const stumble = () => {
    void shake(1, 400);
    sounds.shake.instance(renderer);
  };
  await atCues({ x1: stumble }, () => say(...citadelText.a_citadel.story.epilogue3));
  await wait(1000);
  letGo();
  await walkOff(king, () => king.walk(renderer, 3, { x: 250 }, { y: 150 }));
}
