// What Sorvak and Somnard have in common, who step out of the dark in the core.
import { music } from '#assets';
import { befriend, charm, enlighten, isPerishing } from '#content/common';
import { inTheDark } from '#content/common/stage';
import { flirtCount } from '#content/common/story/run';
import { battler, dialogue_primitive, fader, type OpponentAnswer, type StatusLines, world } from '#framework';
import { game, renderer } from '#game/core';
import { SAVE } from '#game/save';
import { halcyraText } from '../../text';

/** How the ambush goes. "Shocked" is Somnard when he is awake, and Sorvak when he thinks that the player is dead. */
export const result = { none: 0, charmed: 1, content: 2, shocked: 3 } as const;

export interface AmbushNotes {
  result: (typeof result)[keyof typeof result];
  flirtProgress: number;
  /** He has been won over so completely that he leaves without waiting for mercy. */
  instaSpare: boolean;
}

export const unmoved: AmbushNotes = { result: result.none, flirtProgress: 0, instaSpare: false };

export interface Mood {
  talk: readonly string[][];
  status: readonly StatusLines[];
}

/** A player has to have flirted with this many opponents to charm these two. */
const CHARMER = 15;

/** The hooks that Sorvak and Somnard have. `mood` tells what one of them usually says, and what there is to see. */
export function ambusher<Notes extends AmbushNotes>(key: 'sorvak' | 'somnard', mood: (notes: Notes) => Mood) {
  type Answer = OpponentAnswer<Notes>;
  const text = halcyraText[`b_opponent_${key}`];

  function win(answer: Answer): void {
    answer.vars.result = result.content;
    befriend(key, answer.volatile);
  }

  function kill(): void {
    SAVE.data.b[`killed_${key}`] = true;
  }

  return {
    win,
    hooks: {
      kill,
      defaultTalk: ({ vars }: Answer) => mood(vars).talk,
      defaultStatus: ({ vars }: Answer) => mood(vars).status,
      item: { epiphany: enlighten(key, () => text.epiphany, kill) },
      /** Wendimoop does something for him in the dark, which wins him over at once. */
      async assist(answer: Answer) {
        const gain = game.music?.gain;
        if (gain) gain.value = 0;
        await answer.dialogue(false, ...text.assistTalk1);
        const dark = fader({ priority: 2000 });
        battler.garbage.push(['menu', dark]);
        await dark.alpha.modulate(renderer, 1350, 1);
        await renderer.pause(1350);
        music[`${key}Sting`].instance(renderer);
        await inTheDark(() => dialogue_primitive(...text.assistAction));
        void gain?.modulate(renderer, 1350, world.level);
        await dark.alpha.modulate(renderer, 1350, 0);
        await renderer.pause(1000);
        await answer.dialogue(false, ...text.assistTalk2);
        SAVE.data.b[`assist_${key}`] = answer.vars.instaSpare = true;
        win(answer);
        answer.talk = [];
      },
      prestatus(answer: Answer) {
        if (isPerishing(answer.volatile)) answer.status = () => text.hurtStatus;
      },
      poststatus({ target, vars }: Answer) {
        if (vars.instaSpare) battler.spare(target);
      },
    },
    /** It takes two compliments, from a player who has had practice. */
    flirt(answer: Answer): void {
      const { vars, volatile: entry } = answer;
      if (vars.result !== result.none) return;
      if (flirtCount() < CHARMER) {
        answer.talk = text.flirtTalk0;
        return;
      }
      charm(key, entry);
      if (++vars.flirtProgress < 2) {
        answer.talk = text.flirtTalk1;
        answer.status = () => text.flirtStatus1;
        return;
      }
      answer.talk = text.flirtTalk2;
      answer.status = () => text.flirtStatus2;
      answer.pacify = true;
      vars.result = result.charmed;
    },
  };
}
