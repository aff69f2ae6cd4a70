// Sorvak and Somnard, two dark figures who have been told to wait for the player. It's their first evening.
import { sounds } from '#assets';
import { picture } from '#content/common';
import { comesTo, say, sayBelow, still } from '#content/common/stage';
import { hasTessopTurnedAway, isKillingRoute } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import { FEET, KintarEntity } from '#engine/scene';
import { battler, player, temporary } from '#framework';
import { renderer, typer } from '#game/core';
import type { ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import { approach, at } from '#game/story';
import { halcyraGroups } from '../../battles';
import { clearDoor } from '../../stage';
import { halcyraText } from '../../text';
import { hear } from './phone';

const text = halcyraText.a_halcyra;

/** They are seen from the front, wherever they go. */
function darkFigure(position: PlainPoint): KintarEntity {
  const front = picture('ionADarkman', { anchor: FEET });
  return temporary(
    new KintarEntity({ position, sprites: { down: front, left: front, right: front, up: front } }),
    'main',
  );
}

interface Ambush {
  figure: KintarEntity;
  group: ZorvaneGroup;
  /** What Tessop can still say before it begins, and what she says after it. */
  before: string[];
  after: () => string[];
}

const ambush = ({ after, before, figure, group }: Ambush) =>
  still(async () => {
    const isHeard = !hasTessopTurnedAway();
    player.face = 'up';
    if (isHeard) void sayBelow(...before);
    await figure.walk(renderer, 3, { x: player.x, y: player.y - 60 });
    await renderer.pause(500);
    // Cuts off whatever Tessop was saying.
    if (isHeard) typer.reset(true);
    await battler.shatter(group);
    await battler.encounter(player, group, { keepMusic: true, notify: false });
    renderer.detach('main', figure);
    if (isHeard) await hear(...after());
  });

/** Tessop phones as soon as the player is down here, and stays on the line. */
async function greet(): Promise<void> {
  const { b, n } = SAVE.data;
  if (!hasTessopTurnedAway() && !b.a_state_corecall && n.plot < at.lastShow) {
    b.a_state_corecall = true;
    sounds.phone.instance(renderer);
    await hear(...text.core2a());
  } else if (isKillingRoute() && n.plot_approach < approach.firstHall) {
    clearDoor('left');
    await say(...text.genotext.core0());
    n.plot_approach = approach.firstHall;
  }
}

export async function enterFirstHall(): Promise<void> {
  const { n } = SAVE.data;
  await greet();
  if (isKillingRoute() || n.plot >= at.darkFigures || !(await comesTo(() => player.y < 360))) return;
  const figure = darkFigure({ x: 340, y: 240 });
  await ambush({ after: text.core4, before: text.core3, figure, group: halcyraGroups.sorvak });
  n.plot = at.darkFigures;
}

/** Where Sorvak or Somnard stood, until they heard who was coming. */
async function remarkOnNobody(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot_approach >= approach.secondHall || !(await comesTo(() => player.y < 170))) return;
  n.plot_approach = approach.secondHall;
  n.plot = at.darkFiguresEnd;
  if (SAVE.flag.n.ga_tavrinCore1++ < 1) await say(...text.genotext.core1);
}

export async function enterSecondHall(): Promise<void> {
  const { n } = SAVE.data;
  if (n.plot >= at.darkFiguresEnd) return;
  if (isKillingRoute()) return remarkOnNobody();
  const figure = darkFigure({ x: 160, y: 60 });
  if (!(await comesTo(() => player.y < 190))) return;
  await ambush({ after: text.core6, before: text.core5, figure, group: halcyraGroups.somnard });
  n.plot = at.darkFiguresEnd;
}
