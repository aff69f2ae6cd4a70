// Where a killer comes along, nobody reads out anything. The hall goes dark, and Tessop strikes.
import { content, filters, music, sounds } from '#assets';
import { comesTo, ground, lookAway, lookRound, sayAbove, still, wait } from '#content/common/stage';
import { KintarImageUtils } from '#engine/assets';
import { KintarValue } from '#engine/core';
import { KintarRectangle } from '#engine/scene';
import { battler, instance, player, shake, sineWaver } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at, milestone } from '#game/story';
import { citadelGroups } from '../../battles';
import { citadelStates } from '../../states';
import { citadelText } from '../../text';

/** Past the last pillar, right before Orvald's door. */
const LINE = 1120;

/** Colors the pillars and the wall behind them; without a color they are as they were. */
function lightHall(tint?: number): void {
  for (const thing of [instance('above', 'pillars')?.object, ground()]) if (thing) thing.tint = tint;
}

/** The beam that goes through the hall and the player, and lights up both. Gives what ends it. */
async function strike(): Promise<() => void> {
  const start = renderer.time;
  const force = new KintarValue();
  const beam = new KintarRectangle({
    anchor: 0,
    area: renderer.area,
    fill: 0xffffff,
    filters: [filters.bloomX],
    position: player.position.subtract(0, 15),
    priority: 999,
    size: { x: 400, y: 0 },
  });
  beam.on('tick', () => {
    const pulse = sineWaver(start, 200, 0, 1);
    beam.size.y = (10 + 2 * pulse) * force.value;
    lightHall(KintarImageUtils.gradient(0, 0xffffff, 0.2 + 0.1 * pulse));
  });
  renderer.shake.value = 4;
  renderer.attach('main', beam);
  await force.modulate(renderer, 100, 1);
  await wait(770);
  return () => {
    renderer.detach('main', beam);
    lightHall();
  };
}

/** Waits for the player at the end of the hall. */
export async function awaitStrike(): Promise<void> {
  const group = citadelGroups.tessop;
  const loading = battler.load(group);
  if (!(await comesTo(() => player.x > LINE))) {
    citadelStates.room('c_courtroom').active = false;
    battler.unload(group);
    return;
  }
  await still(() => beStruck(loading));
}

async function beStruck(loading: Promise<void>): Promise<void> {
  const { flag, data } = SAVE;
  data.n.plot = at.offer;
  music.approach.stop();
  content.amApproach.unload();
  void shake(2, 500);
  sounds.pathway.instance(renderer);
  lightHall(0);
  await Promise.all([loading, wait(310)]);
  const hum = sounds.electropulse.instance(renderer);
  await wait(430);
  // A player who has seen Tessop knows who it was.
  if (flag.n.genocide_milestone < milestone.tessopFound) flag.b.mad_lizard = true;
  const clear = await strike();
  hum.stop();
  battler.SOUL.metadata.color = 'cyan';
  renderer.shake.value = 0;
  await battler.encounter(player, citadelGroups.tessop, { destination: 160, notify: false });
  battler.unload(citadelGroups.tessop);
  clear();
  if (flag.n.ga_tavrinFinally++ < 1) {
    // A pillar hides whoever stands on the line.
    await lookAway(async camera => {
      await camera.look(1000, { x: LINE + 60 });
      await lookRound('left', () => sayAbove(...citadelText.a_citadel.genotext.afterfight1));
      await camera.lookBack(500);
    });
  }
}
