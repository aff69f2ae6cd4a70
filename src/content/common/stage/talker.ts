import { KintarUtils, type Provider } from '#engine/core';
import type { KintarObject, KintarSprite } from '#engine/scene';
import { autoNav, type DialogueBox, dialogue, instance, type Tag, talkFinder } from '#framework';
import { speech, typer } from '#game/core';
import { aboveBox } from './look-away';

/** Lets pictures move while lines are typed that stand between the cues `name` and `name!`, until `end` is called. */
export function talkerEngine(name: string, ...sprites: KintarSprite[]): { end: () => void } {
  const silence = () => {
    for (const sprite of sprites) if (speech.targets.delete(sprite)) sprite.reset();
  };
  const listen = (cue: string) => {
    if (cue === name) for (const sprite of sprites) speech.targets.add(sprite);
    else if (cue === `${name}!`) silence();
  };
  typer.on('header', listen);
  return {
    end() {
      typer.off('header', listen);
      silence();
    },
  };
}

/** Lets a figure of the room, if it is there, speak what stands after a cue. */
async function withTalker(cue: string, figure: KintarObject | undefined, talk: () => Promise<void>): Promise<void> {
  const mouth = figure && talkFinder()(figure);
  const talker = talkerEngine(cue, ...(mouth ? [mouth] : []));
  try {
    await talk();
  } finally {
    talker.end();
  }
}

/**
 * Shows lines while a figure of the room, if it is there, speaks those after the cue "n1". The box that hides nobody doesn't
 * hide a figure who stands lower than the player, either.
 */
export async function talkWith(figure: KintarObject | undefined, box: DialogueBox, ...lines: string[]): Promise<void> {
  const talk = () => withTalker('n1', figure, () => dialogue(box, ...lines));
  const isAbove = figure && box === 'auto' && autoNav() === 'dialoguerBottom';
  await (isAbove ? aboveBox(talk, figure.y) : talk());
}

/** Shows lines that two figures of the room speak in turn, by their tags. The second one's come after the cue "n2". */
export async function talkInTurn(
  first: Tag,
  second: Tag | undefined,
  box: DialogueBox,
  ...lines: string[]
): Promise<void> {
  await withTalker('n2', second && instance('main', second)?.object, () =>
    talkWith(instance('main', first)?.object, box, ...lines),
  );
}

/** The figure with that tag says something, in the box that hides nobody. */
export const sayAs = (tag: Tag, ...lines: string[]): Promise<void> =>
  talkWith(instance('main', tag)?.object, 'auto', ...lines);

/** The same in the box at the bottom. */
export const sayBelowAs = (tag: Tag, ...lines: string[]): Promise<void> =>
  talkWith(instance('main', tag)?.object, 'dialoguerBottom', ...lines);

/** Whoever stands there says their words of the moment, by the name that the room gives them. */
export async function talkTo(who: Tag, words: Readonly<Record<string, Provider<string[]>>>): Promise<void> {
  const somebody = instance('main', who)?.object;
  if (somebody && Object.hasOwn(words, who)) await talkWith(somebody, 'auto', ...KintarUtils.provide(words[who]));
}
