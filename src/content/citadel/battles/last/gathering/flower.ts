// What Zimble, the flower, does without a word.
import { sounds } from '#assets';
import { faces } from '#content/common';
import { faceNumber, type Look } from '#content/common/speech/expressions';
import { renderer, speech } from '#game/core';
import type { Action, Stage } from './stage';
import type { Flower } from './vines';

export const look =
  (face: Look<'zimble'>): Action =>
  () => {
    speech.emoters.zimble.index = faceNumber('zimble', face);
  };

/** It laughs, again and again if need be. */
export function laughAloud(): void {
  speech.emoters.zimble.index = faceNumber('zimble', 'laugh');
  faces.zimbleLaugh.enable();
  sounds.zimbleLaugh.stop().instance(renderer);
}

const flowerOf = (stage: Stage) => stage.who('zimble') as Flower;

/** It comes up, or goes down. */
export const rise =
  (height: number, ms = 800): Action =>
  stage =>
    flowerOf(stage).height.modulate(renderer, ms, height, height);

export const moveTo =
  (x: number): Action =>
  stage => {
    flowerOf(stage).position.x = x;
  };
