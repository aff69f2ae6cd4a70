import { instances } from '#framework';

const lit = 0x7fefff;

/** Lights the switch towers of those names, and no others. */
export function lightTowers(isLit: (name: string) => boolean): void {
  for (const tower of instances('main', 'chipswitch')) {
    const [, name = ''] = tower.box('interact')?.metadata.args ?? [];
    tower.picture.tint = isLit(name) ? lit : undefined;
  }
}
