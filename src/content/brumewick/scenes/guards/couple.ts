// Tarrak and Tarrelina show a stranger what they can do: first the dance, then the axe.
import { content, music } from '#assets';
import { hornkin } from '#content/common';
import { markTurns, say, still, walkOff } from '#content/common/stage';
import { isKillingRoute, isTavrinAlong } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import type { KintarEntity } from '#engine/scene';
import { antifreeze, battler, player, quickresume } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { brumewickGroups } from '../../battles';
import { brumewickStates } from '../../states';
import { brumewickText } from '../../text';
import { enterDog } from './cast';
import { mourn } from './mourning';

/**
 * Runs the meeting with Tarrak and Tarrelina: ambush() decides whether it is due, and meet() then
 * takes the player through entrance, dance, battle and farewell. The battle leaves its result in
 * the save, and that number picks the couple's last lines, whether mourn() follows, and what
 * lookBack() returns. The track and the battle load while the scene already plays, and both are
 * awaited just before they are needed.
 */
const text = brumewickText.a_brumewick;
const outcomes = outcome.brumewick_dogs;

type Steps = readonly Partial<PlainPoint>[];

/**
 * Both paths close where appear() left the dancers: his last steps name x 50 and then y 80, hers x
 * 110 and then y 80.
 */
const dance: Readonly<Record<'his' | 'hers', Steps>> = {
  his: [
    ...[{ y: 60 }, { x: 30 }, { y: 80 }, { x: 50, y: 60 }, { x: 110 }],
    ...[{ y: 110 }, { x: 30 }, { x: 10, y: 80 }, { x: 50, y: 40 }, { y: 80 }],
  ],
  hers: [
    ...[{ x: 150 }, { y: 100 }, { x: 110, y: 80 }, { y: 110 }, { x: 70 }, { y: 40 }],
    ...[{ x: 90 }, { y: 20 }, { x: 100 }, { y: 40 }, { x: 120 }, { y: 60 }, { x: 110 }, { y: 80 }],
  ],
};

/** They come on the first visit, while the story hasn't gone on. */
export function ambush(): Promise<void> | undefined {
  const state = brumewickStates.room('s_puzzle1');
  if (state.active || SAVE.data.n.plot >= at.dogCouple) {
    state.active = true;
    return undefined;
  }
  // Both marks are set before the scene starts, so a further call while it plays gets undefined.
  state.active = true;
  SAVE.data.n.plot = at.dogCouple;
  return still(meet);
}

async function meet(): Promise<void> {
  const [track, piece] = isKillingRoute() ? [content.amDogbeat, music.dogbeat] : [content.amDogbass, music.dogbass];
  const loading = track.load();
  const group = brumewickGroups.dogs;
  const ready = battler.load(group);
  await player.walk(renderer, 3, { x: 80, y: 80 });
  if (isTavrinAlong()) void stepBack();
  game.music?.stop();
  const he = enterDog(content.ionSTarrak, { x: 220, y: 90 });
  const she = enterDog(content.ionSTarrelina, { x: 220, y: 70 });
  // They take the stranger between them, and both look at them.
  she.scale.x = -1;
  // The player stands at 80, 80, so the two stop 30 to the left and 30 to the right. He passes
  // below the player and she above, then both come level.
  await Promise.all([appear(he, { x: 60 }, { x: 50, y: 80 }), appear(she, { x: 100 }, { x: 110, y: 80 })]);
  player.face = 'left';
  const speak = (lines: string[]) => markTurns(he, she, () => say(...lines));
  await antifreeze([loading, speak(isKillingRoute() ? text.marriage4 : text.marriage1)]);

  piece.instance(renderer);
  await Promise.all([he.walk(renderer, 3, ...dance.his), she.walk(renderer, 3, ...dance.hers)]);
  await speak(isKillingRoute() ? text.marriage5 : text.marriage2);
  await battler.battlefall(player);
  await antifreeze([ready]);
  track.unload();
  hornkin.metadata.override = false;
  await battler.start(group);
  battler.unload(group);

  const state = SAVE.data.n.state_brumewick_dogs;
  if (state === outcomes.killed) {
    renderer.detach('main', he, she);
    await mourn('dogs');
  } else {
    // A missing sequence counts as 0; 1 still gives false, and 2 gives true.
    await speak(farewell(state, (battler.volatile[0].vars.sequence ?? 0) >= 2));
    void walkOff(he, () => he.walk(renderer, 4, { x: 62.5, y: 255 }));
    void walkOff(she, () => she.walk(renderer, 4, { x: 97.5, y: 255 }));
  }
  if (!SAVE.data.b.oops) await say(...lookBack(state));
  quickresume(state === outcomes.killed);
}

/** Tavrin has come up behind the player, and would hide them. */
async function stepBack(): Promise<void> {
  hornkin.metadata.override = true;
  // meet() has just brought the player to y 80, so the goal here is y 116.
  await hornkin.walk(renderer, 2, { y: player.y + 36 });
  hornkin.face = 'up';
}

async function appear(dog: KintarEntity, ...steps: Steps): Promise<void> {
  // Set before the first await, so no frame shows the dog before it fades in.
  dog.alpha.value = 0;
  await dog.alpha.modulate(renderer, 300, 1);
  await dog.walk(renderer, 4, { x: 80 });
  await dog.walk(renderer, 2, ...steps);
}

function farewell(state: number, sniffed: boolean): string[] {
  if (state === outcomes.spared) return text.marriage3a;
  if (state === outcomes.bullied) return sniffed ? text.marriage3d : text.marriage3c;
  return sniffed ? text.marriage3e : text.marriage3b;
}

/** What there is to remember of all the guards so far. */
function lookBack(state: number): string[] {
  const { state_brumewick_lesserdog: small, state_brumewick_vesto: vesto } = SAVE.data.n;
  // With nobody spared dogs2 is said, with this couple spared dogs1, and with only Lesserdog or
  // Vesto spared fetch(). All three ends are compared with the couple's own number for spared, so
  // the guards have to share it.
  if ([state, small, vesto].every(end => end !== outcomes.spared)) return text.truetext.dogs2;
  return state === outcomes.spared ? text.truetext.dogs1 : text.truetext.fetch();
}
