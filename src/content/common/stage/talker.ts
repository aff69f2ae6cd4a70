import type { KintarSprite } from '#engine/scene';
import { speech, typer } from '#game/core';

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
