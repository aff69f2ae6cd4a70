import { beforeEach, expect, test, vi } from 'vitest';
import { rehearse } from '#content/common/battles/fights.fixture';
import type { KintarHitbox } from '#engine/scene';
import { battler, world } from '#framework';
import { renderer } from '#game/core';
import { ZorvaneGroup } from '#game/records';
import { SAVE } from '#game/save';
import { halcyraOpponents } from '../..';
import { dancerOf } from '../figure';
import { graphMetadata } from '../ratings';
import type { ShowAnswer } from '../vars';
import { pieceOf, vexalon2 } from '.';

const { finish, meet } = rehearse('a_core_exit1');
const { SOUL } = battler;

let turn: ShowAnswer;

beforeEach(() => {
  renderer.clear('menu');
  graphMetadata.eventQueue = [];
  const [entry] = meet(new ZorvaneGroup({ opponents: [[halcyraOpponents.vexalon2, { x: 160, y: 120 }]] }));
  turn = { dialogue: async () => {}, vars: entry.vars, volatile: entry } as unknown as ShowAnswer;
});

const isHard = (hard: boolean) => vi.spyOn(world, 'bad_robot', 'get').mockReturnValue(hard);

/** Waits for something of that size that can be shot or touched. */
async function find(size: number): Promise<KintarHitbox[]> {
  const seen = () => (renderer.layers.menu.list as KintarHitbox[]).filter(({ size: own }) => own?.x === size);
  await finish(renderer.when(() => seen().length > 0));
  return seen();
}

test('the program is played once; then he repeats what has not been seen lately, and every sixth turn his heart', () => {
  for (const [hard, length, hearts] of [
    [false, 18, { 24: 12, 30: 6 }],
    [true, 12, { 18: 6, 24: 12, 30: 6 }],
  ] as const) {
    const shown: number[] = [];
    for (let number = 1; number <= 40; number++) shown.push(pieceOf(number, shown.slice(-3), hard));
    expect(shown.slice(0, length)).toEqual(Array.from({ length }, (_, index) => index + 1));
    for (const [number, piece] of Object.entries(hearts)) expect(shown[Number(number) - 1]).toBe(piece);
    for (const [index, piece] of shown.entries())
      expect(shown.slice(Math.max(index - 3, 0), index)).not.toContain(piece);
  }
});

test.each<[number: number, shots: number, hard: boolean, lost: string]>([
  [6, 12, false, ''],
  [12, 13, false, ''],
  [12, 14, false, 'arms'],
  [18, 16, false, 'legs'],
  [12, 20, true, ''],
])('the heart of turn %d, shot %d times (hard: %s), costs him "%s"', async (number, shots, hard, lost) => {
  isHard(hard);
  SAVE.data.b.a_state_armwrecker = number === 18;
  const figure = dancerOf(turn.volatile);
  figure.body.index = 4;
  const over = vexalon2({ number, turn });
  const [heart] = await find(10);
  for (let shot = 0; shot < shots; shot++) heart.fire('shot', 0, 0);
  await finish(over);
  expect([figure.pose.hideArms && 'arms', figure.pose.hideLegs && 'legs'].filter(Boolean).join()).toBe(lost);
  expect([SAVE.data.b.a_state_armwrecker, SAVE.data.b.a_state_legwrecker]).toEqual([
    lost !== '' || number === 18,
    lost === 'legs',
  ]);
});

test.each<[answer: number, score: number]>([
  [0, -400],
  [3, 400],
])('the quiz keeps answer %d, which is worth %d', async (answer, score) => {
  isHard(false);
  const over = vexalon2({ number: 5, turn });
  const buttons = await find(20);
  if (answer) SOUL.position.set(buttons[answer - 1].position);
  await finish(over);
  expect(SAVE.data.n.state_halcyra_vxoanswer).toBe(answer);
  expect(graphMetadata.eventQueue.map(event => event.score)).toEqual([score]);
});

test('six shots at the scissors cut a cable, and none counts right after another', async () => {
  isHard(true);
  turn.vars.wires = 8;
  const over = vexalon2({ cuts: true, number: 1, turn });
  const [scissors] = await find(18);
  for (let shot = 0; shot < 6; shot++) {
    expect(turn.vars.wireprogress).toBeCloseTo(shot / 6);
    scissors.fire('shot', 0, 0);
    scissors.fire('shot', 0, 0);
    await finish(renderer.pause(600));
  }
  expect(turn.vars.wireprogress).toBe(1);
  await finish(over);
});
