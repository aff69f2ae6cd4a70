// What all bullets of Zimble have in common: where they are follows from their age, so that time can be turned back.
import type { KintarObject } from '#engine/scene';

/** Keeps nothing but what was decided at its birth, and at which age it was hit. */
export interface Bullet extends KintarObject {
  /** Decides where to begin, whom to aim at and the like. `index` is its place in the round. */
  begin?(index: number): void;
  /** Brings it to where it is at that age. */
  place(age: number, index: number): void;
  /** By how much it shakes the screen then. */
  quake?(age: number): number;
}

export interface Sight {
  /** Whether it is there at all. */
  active: boolean;
  object: KintarObject;
  shake: number;
}

export type BulletBuilder = (index: number, age: number) => Sight;

/** The bullets of the round under way, by kind and place. They are made once, however often time is turned back. */
export const hyper_bullet_storage = {
  entries: new Map<string, KintarObject>(),
  of<Thing extends KintarObject>(key: string, make: () => Thing): Thing {
    let thing = this.entries.get(key) as Thing | undefined;
    if (!thing) {
      thing = make();
      this.entries.set(key, thing);
    }
    return thing;
  },
};

/** A kind of bullet that lasts for so many ticks. Asked for an older one, it makes it and shows nothing. */
export function kind(name: string, lasts: number, make: () => Bullet): BulletBuilder {
  return (index, age) => {
    const object = hyper_bullet_storage.of(`${name}/${index}`, make);
    const active = age < lasts;
    if (!active) return { active, object, shake: 0 };
    if (age === 0) object.begin?.(index);
    object.place(age, index);
    return { active, object, shake: object.quake?.(age) ?? 0 };
  };
}

/** A shock of two pixels that dies down in half a second. */
export const shock = (ticks: number): number => (ticks < 0 || ticks > 15 ? 0 : 2 * (1 - ticks / 15));

/** A tick of an animation to begin at, so that no two bullets flicker alike. */
export const anyTick = () => ({ time: Math.floor(Math.random() * 15) });
