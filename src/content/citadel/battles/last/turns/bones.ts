// Osbrick and Gribb: bones that slide through the box, and beams across it.
import { type BlasterOptions, type BoneSpawner, brez, osbrBlaster, osbrPattern, osbrWaver } from '#content/common';
import { battler, box } from '#framework';
import { SAVE } from '#game/save';
import { milestone } from '#game/story';
import type { TavrinTurn } from './turn';

const WHITE = 0;
const BLUE = 1;
const ORANGE = 2;
/** These reach through the whole box. */
const FULL = 80;

interface Weapons {
  bone: BoneSpawner;
  blaster: (options: BlasterOptions) => Promise<void>;
  wait: (ms: number) => Promise<void>;
  /** Has something done whenever the heart lands after a jump. */
  onLanding: (listener: () => void) => void;
}
type Script = (weapons: Weapons) => Promise<unknown>;

/** A player who has killed anybody before meets the beams, too. */
const hard: readonly Script[] = [
  async ({ blaster, bone, wait }) => {
    for (let round = 0; round < 4; round++) {
      await wait(round ? 900 : 600);
      for (const pause of [400, 400, 400, 300]) {
        bone(WHITE, 15, 2.5);
        await wait(pause);
      }
      void blaster({ aim: -90, from: { x: 65, y: -30 }, rotation: 45, to: { x: 65, y: 170 } });
    }
    await wait(1000);
    // The left one is Osbrick's, who has never taken anybody's last HP.
    const gentle = { damage: 5, factor: 1, osbrick: true };
    void blaster({ ...gentle, aim: -45, from: { x: 85, y: -30 }, rotation: 90, to: { x: 85, y: 80 } });
    await blaster({ aim: 45, from: { x: 235, y: -30 }, rotation: -90, to: { x: 235, y: 80 } });
  },
  async ({ blaster, bone, onLanding, wait }) => {
    await wait(600);
    // Each jump brings the beams nearer.
    let height = box.y1;
    onLanding(() => {
      height += box.sy / 40;
    });
    const fireOn = async () => {
      for (;;) {
        void blaster({ aim: 90, from: { x: 255, y: -30 }, rotation: -45, to: { x: 255, y: height } });
        await wait(500);
      }
    };
    void fireOn();
    for (const [index, kind] of [0, 2, 1, 2, 0, 2, 1].entries()) {
      if (index) await wait(450);
      for (let count = 0; count < kind + 2; count++) {
        await wait(450);
        bone(WHITE, [35, 25, 15][kind], 2.5);
      }
    }
  },
];

const usual: readonly Script[] = [
  async ({ bone, wait }) => {
    const gates = () => {
      for (const speed of [3, -3]) for (const size of [15, -55]) bone(WHITE, size, speed);
    };
    const hill = async (speed: number) => {
      for (const [index, size] of [15, 25, 35, 25, 15].entries()) {
        if (index) await wait(133);
        bone(WHITE, size, speed);
      }
    };
    const waves = async (speed: number) => {
      for (let count = 0; count < 3; count++) {
        if (count) await wait(133);
        bone(WHITE, -50, speed).on('tick', osbrWaver(2, -50, -30));
        bone(WHITE, 10, speed).on('tick', osbrWaver(2, 10, 30));
      }
    };
    await wait(600);
    gates();
    await wait(1000);
    gates();
    await wait(1000);
    await hill(4);
    await wait(800);
    await hill(-4);
    await wait(1200);
    await waves(3.5);
    await wait(800);
    await waves(-3.5);
    await wait(1600);
    for (const speed of [-5, 5]) bone(BLUE, FULL, speed);
  },
  async ({ bone, wait }) => {
    const gates = (speed: number) => {
      for (const size of [15, -55]) bone(WHITE, size, speed);
      for (const size of [35, -35]) bone(WHITE, size, -speed);
    };
    const stairs = async (speed: number) => {
      for (const [index, size] of [15, 25, 35, 45].entries()) {
        if (index) await wait(1000);
        bone(WHITE, size, speed);
      }
    };
    await wait(600);
    gates(2);
    await wait(2000);
    gates(-2);
    await wait(2000);
    bone(ORANGE, FULL, 2.5);
    bone(BLUE, FULL, -2.5);
    await wait(1600);
    await stairs(-3);
    await wait(1600);
    bone(BLUE, FULL, 2.5);
    bone(ORANGE, FULL, -2.5);
    await wait(1600);
    await stairs(3);
  },
];

/** Where a heart is that stands on the floor, or lower. */
const GROUND = 188;

export async function bones(turn: TavrinTurn): Promise<void> {
  const { SOUL } = battler;
  await turn.wait(brez(125, 65));
  const { genocide_milestone: worst, killed_gribb: killed } = SAVE.flag.n;
  const script = (worst >= milestone.osbrickDead ? hard : usual)[battler.pattern('lostsoul_b', [true, false]) ? 0 : 1];
  const factor = killed >= 1 ? 1.25 : 1;
  const state = {
    get d() {
      return turn.isOver;
    },
  };
  const weapons = {
    blaster: (options: BlasterOptions) =>
      osbrBlaster(state, {
        charge: 150,
        damage: 4,
        factor,
        move: 500,
        osbrick: false,
        scale: { x: 1, y: 1.5 },
        ...options,
      }),
    onLanding(listener: () => void) {
      let isUp = false;
      const look = () => {
        if (isUp && SOUL.y >= GROUND) listener();
        isUp = SOUL.y < GROUND;
      };
      SOUL.on('tick', look);
      turn.atEnd(() => void SOUL.off('tick', look));
    },
    wait: (ms: number) => turn.pause(ms / factor),
  };
  await osbrPattern(state, bone => script({ ...weapons, bone }), { damage: 4, factor, osbrick: false });
}
