// Tavrin has been called. First he remembers, then he begs, and in the end he lets go.
import { content } from '#assets';
import { resetBox } from '#content/common';
import { wait, whiteout } from '#content/common/stage';
import { KintarAnimation } from '#engine/scene';
import { antifreeze, battler, fader } from '#framework';
import { atlas, renderer, typer } from '#game/core';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';
import { citadelText } from '../../../../text';
import { azSaveInvAndHP } from '../../checkpoint';
import { azReturnToOW } from '../../homecoming';
import { azIsolateSaveButton, azResetBattleMenu } from '../../menu';
import { azAssets6 } from '../../packs';
import { azMusicEmotion } from '../../songs';
import { attacks, type Chapter, MENU, smallBox, survives } from './chapter';

const text = citadelText.b_opponent_tavrin;

/**
 * With no menu asked for at its end, playOn runs straight on into the memories. They rely on what
 * this leaves behind: a hidden heart and a renderer at alpha 0.
 */
const call: Chapter = {
  until: trueEnding.memories,
  async play({ dialogue }) {
    atlas.switch(null);
    battler.SOUL.alpha.value = 0;
    const loading = azAssets6.load();
    void dialogue(true, ...text.saveTalk1);
    // The scene goes on when the typer has fired its idle event, not when the dialogue is done,
    // and clears the typer itself a second later.
    await typer.on('idle');
    await wait(1000);
    typer.reset(true);
    await whiteout({ priority: 2000, rise: 3000 }, async () => {
      await wait(1000);
      await renderer.alpha.modulate(renderer, 3000, 0);
    });
    await antifreeze([loading, wait(1000)]);
    azSaveInvAndHP(trueEnding.memories);
    azMusicEmotion();
  },
};

/** Five evenings of a hundred years ago, by their places in the picture book. */
const EVENINGS = { first: 12, last: 16 };

const memories: Chapter = {
  until: trueEnding.plea,
  // playOn calls resume on the first open chapter alone. Whoever comes here out of the call has
  // both values already.
  resume() {
    battler.SOUL.alpha.value = 0;
    renderer.alpha.value = 0;
  },
  async play() {
    const picture = new KintarAnimation({
      anchor: { x: 0 },
      extrapolate: false,
      index: EVENINGS.first,
      position: { x: 160, y: 31 },
      resources: content.ieStory,
    });
    const dark = fader({ alpha: 1, objects: [picture], priority: 1999 });
    // The pictures 12 to 16 get 500 ms to appear and 3000 ms to be seen. The first four also fade
    // out for 500 ms, but the fifth stays until the white has covered it.
    for (let evening = EVENINGS.first; evening <= EVENINGS.last; evening++) {
      picture.index = evening;
      await renderer.alpha.modulate(renderer, 500, 1);
      await wait(3000);
      if (evening < EVENINGS.last) await renderer.alpha.modulate(renderer, 500, 0);
    }
    const white = fader({ fill: 0xffffff, priority: 2000 });
    await white.alpha.modulate(renderer, 2000, 1);
    // The white is full by now, so the dark can go and the box can shrink behind it unseen.
    azSaveInvAndHP(trueEnding.plea);
    renderer.detach('menu', dark);
    smallBox();
    await white.alpha.modulate(renderer, 2000, 0);
    renderer.detach('menu', white);
  },
};

/** What Tavrin still throws hardly hurts, and then no longer does. */
const pleas = [
  { sub: 0, talk: 'saveTalk2', until: trueEnding.secondPlea },
  { sub: 4, talk: 'saveTalk3', until: trueEnding.thirdPlea },
  { talk: 'saveTalk4', until: trueEnding.fourthPlea },
  { talk: 'saveTalk5', until: trueEnding.fifthPlea },
  { talk: 'saveTalk6', until: trueEnding.sixthPlea },
  { talk: 'saveTalk7', until: trueEnding.breakdown },
] as const;

const plea = ({ talk, until, ...attack }: (typeof pleas)[number]): Chapter => ({
  until,
  resume: smallBox,
  async play(answer) {
    await wait(1000);
    await answer.dialogue(false, ...text[talk]);
    // The key is looked for, not its value, because the first plea has sub 0 and a test for truth
    // would send it to the drizzle.
    const lives =
      'sub' in attack
        ? await survives(answer, attacks.stream, { damage: 1, duration: 6000, sub: attack.sub })
        : await survives(answer, attacks.drizzle);
    // A broken heart doesn't repeat the plea. The marker moves on just the same, but without a new
    // checkpoint of what the player has.
    if (lives) azSaveInvAndHP(until);
    else SAVE.flag.n.pacifist_marker = until;
  },
});

const breakdown: Chapter = {
  until: trueEnding.last,
  resume: smallBox,
  async play(answer) {
    await wait(1000);
    await answer.dialogue(false, ...text.saveTalk8);
    await survives(answer, attacks.breakdown);
    azSaveInvAndHP(trueEnding.last);
    // Turns 15 to 18 are counted up in lettingGo, and the fifth choice finds 19 there.
    answer.vars.turns = 15;
    await resetBox(true);
    azIsolateSaveButton();
    azResetBattleMenu();
    // Without this, playOn would go on into lettingGo at once and count a turn that the player
    // hasn't taken.
    return MENU;
  },
};

/** The fifth time that the player reaches out, Tavrin comes. */
const LAST_TURN = 19;

const lettingGo: Chapter = {
  until: trueEnding.tears,
  async play({ dialogue, vars }) {
    if (vars.turns === LAST_TURN) {
      battler.music?.stop();
      void dialogue(true, ...text.endTalk5);
      await azReturnToOW();
      return MENU;
    }
    vars.turns++;
    smallBox();
    await wait(450);
    await resetBox(true);
    return MENU;
  },
};

/**
 * The order is that of the story, and playOn relies on it: it skips a chapter whose until has been
 * reached and plays the others from left to right.
 */
export const foundChapters: readonly Chapter[] = [call, memories, ...pleas.map(plea), breakdown, lettingGo];
