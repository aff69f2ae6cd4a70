import { pictureOf } from '#content/common/stage';
import { instances } from '#framework';

const lit = 0x7fefff;

/** Lights the switch towers of those names, and no others. */
export function lightTowers(isLit: (name: string) => boolean): void {
  for (const { object } of instances('main', 'chipswitch')) {
    const [, name = ''] = object.objects.find(({ metadata }) => metadata.interact)?.metadata.args ?? [];
    pictureOf(object).tint = isLit(name) ? lit : undefined;
  }
}
