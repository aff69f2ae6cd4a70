// Osbrick and Gribb: bones that slide through the box, and beams across it.
import {
  type BlasterOptions,
  type BoneOptions,
  brez,
  type Cue,
  osbrWaver,
  sendBlaster,
  sendBone,
  spaced,
  type Timetable,
  times,
} from '#content/common';
import { battler, box } from '#framework';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import type { TavrinTurn } from './turn';

const DAMAGE = 4;
/** The length of bones that reach through the whole box. */
const FULL = 80;

interface Hands {
  turn: TavrinTurn;
  /** A factor on all speeds. */
  factor: number;
}

const bone =
  (color: BoneOptions['color']) =>
  (size: number, speed: number, swing?: Parameters<typeof osbrWaver>): Cue<Hands> =>
  ({ factor, turn }) => {
    const { bullet, detached } = sendBone(turn, { color, damage: DAMAGE, osbrick: false, size, speed: speed * factor });
    if (swing) bullet.on('tick', osbrWaver(...swing));
    return detached;
  };
const white = bone('white');
const blue = bone('blue');
const orange = bone('orange');

const beam =
  (options: BlasterOptions): Cue<Hands> =>
  ({ factor, turn }) =>
    sendBlaster(turn, {
      charge: 150,
      damage: DAMAGE,
      factor,
      move: 500,
      osbrick: false,
      scale: { x: 1, y: 1.5 },
      ...options,
    });

/** Each jump brings the beams nearer, which go on until the last bone is gone. */
const hunt: Cue<Hands> = hands => {
  const { factor, turn } = hands;
  let height = box.y1;
  onLanding(turn, () => {
    height += box.sy / 40;
  });
  turn.repeat(() => {
    void beam({ aim: 90, from: { x: 255, y: -30 }, rotation: -45, to: { x: 255, y: height } })(hands);
    return turn.pause(500 / factor);
  });
  return undefined;
};

/** A player who has killed anybody before meets the beams, too. */
const hard: readonly Timetable<Hands>[] = [
  [
    600,
    spaced(
      900,
      ...times(4, [
        spaced(400, ...times(4, white(15, 2.5))),
        300,
        beam({ aim: -90, from: { x: 65, y: -30 }, rotation: 45, to: { x: 65, y: 170 } }),
      ]),
    ),
    1000,
    // The left beam is Osbrick's, which leaves the player at least 1 HP. The turn can end before it has gone.
    ({ turn }) =>
      void sendBlaster(turn, {
        aim: -45,
        charge: 150,
        damage: 5,
        from: { x: 85, y: -30 },
        move: 500,
        rotation: 90,
        scale: { x: 1, y: 1.5 },
        to: { x: 85, y: 80 },
      }),
    beam({ aim: 45, from: { x: 235, y: -30 }, rotation: -90, to: { x: 235, y: 80 } }),
  ],
  [
    600,
    hunt,
    spaced(450, ...[0, 2, 1, 2, 0, 2, 1].map(kind => times(kind + 2, [450, white([35, 25, 15][kind], 2.5)]))),
  ],
];

const gates = [3, -3].flatMap(speed => [15, -55].map(size => white(size, speed)));
const hill = (speed: number) => spaced(133, ...[15, 25, 35, 25, 15].map(size => white(size, speed)));
const waves = (speed: number) =>
  spaced(133, ...times(3, [white(-50, speed, [2, -50, -30]), white(10, speed, [2, 10, 30])]));

const lanes = (speed: number) => [
  ...[15, -55].map(size => white(size, speed)),
  ...[35, -35].map(size => white(size, -speed)),
];
const stairs = (speed: number) => spaced(1000, ...[15, 25, 35, 45].map(size => white(size, speed)));

const usual: readonly Timetable<Hands>[] = [
  [
    ...[600, gates, 1000, gates],
    ...[1000, hill(4), 800, hill(-4)],
    ...[1200, waves(3.5), 800, waves(-3.5)],
    ...[1600, blue(FULL, -5), blue(FULL, 5)],
  ],
  [
    ...[600, lanes(2), 2000, lanes(-2)],
    ...[2000, orange(FULL, 2.5), blue(FULL, -2.5), 1600, stairs(-3)],
    ...[1600, blue(FULL, 2.5), orange(FULL, -2.5), 1600, stairs(3)],
  ],
];

/** Where a heart is that stands on the floor, or lower. */
const GROUND = 188;

/** Has something done whenever the heart lands after a jump. */
function onLanding(turn: TavrinTurn, listener: () => void): void {
  const { SOUL } = battler;
  let isUp = false;
  turn.listen(SOUL, 'tick', () => {
    if (isUp && SOUL.y >= GROUND) listener();
    isUp = SOUL.y < GROUND;
  });
}

export async function bones(turn: TavrinTurn): Promise<void> {
  await turn.wait(brez(125, 65));
  const { genocide_milestone: worst, killed_gribb: killed } = SAVE.flag.n;
  const timetables = worst >= milestone.osbrickDead ? hard : usual;
  const timetable = timetables[battler.pattern('lostsoul_b', [true, false]) ? 0 : 1];
  const factor = killed >= 1 ? 1.25 : 1;
  await turn.follow(timetable, { factor, turn }, factor);
}
