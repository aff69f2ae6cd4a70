import type { KintarAnimationResources, KintarImage } from '#engine/assets';
import type { PointLike } from '#engine/core';
import { ZorvaneMultivisualObject } from '#game/records';

type Look = KintarAnimationResources | KintarImage;

/** What the small dog of the guards looks like, which barks, jumps and waits for them. */
export const pup = (look: Look, anchor: PointLike, position: PointLike): ZorvaneMultivisualObject =>
  new ZorvaneMultivisualObject({ position, scale: 0.5 }, { active: true, anchor }).use(look);
