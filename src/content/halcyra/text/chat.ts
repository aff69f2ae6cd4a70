// How a resident talks who stands about in Halcyra: what they say changes with what has happened there.
import { areFew } from '#content/common/story/population';
import { isOver } from '#content/common/story/run';
import { KintarUtils, type Provider } from '#engine/core';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { isShowOver } from '../story';

type Said = Provider<string[]>;
/** The first time, and then again and again until the player has been elsewhere. */
type Talk = readonly [first: Said, again: Said];

interface Chat {
  usual: Talk;
  /** Since there are people who don't come by anymore. */
  missing?: Said;
  /** Since the last show has been on. */
  after?: Talk;
  /** When its host has not survived it. */
  silent?: Said;
  /** While everybody packs. */
  over?: Talk;
}

export function chat({ after, missing, over, silent, usual }: Chat): () => string[] {
  const [talk, later, goodbye] = [usual, after ?? usual, over ?? usual].map(said => pager.create(0, ...said));
  return () => {
    if (over && isOver()) return goodbye();
    if (silent && SAVE.data.b.killed_vexalon) return KintarUtils.provide(silent);
    if (missing && areFew()) return KintarUtils.provide(missing);
    return isShowOver() ? later() : talk();
  };
}
