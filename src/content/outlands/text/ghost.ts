/*
 * Holds the ghost's lines for a meeting in a corridor: two openings that end in a question, and
 * the closing words for the different ways it can turn out. The openings are functions, so their
 * choice is created anew on each call, while the closing words are fixed lists.
 */
import { haveManyDiedHere } from '#content/common/story/run';
import { choicer } from '#framework';

/** Sullimoop, a ghost who lies in the way and talks like a message on an answering machine. */
export const ghost = {
  // Both greetings end in the same question with Yes before No. Keep that order alike in the two
  // branches, or the same pick would mean different things depending on how many have died.
  moopy1: () =>
    haveManyDiedHere()
      ? [
          '<32>{#p/sullimoop}* Hello. This is Sullimoop.\n* Nobody stepped over me today.',
          '<32>* I always used to mind that.',
          choicer.create('* (He lies across the whole corridor. Say something?)', 'Yes', 'No'),
        ]
      : [
          "<32>{#p/sullimoop}* Hello. This is Sullimoop. I can't come to the corridor right now.",
          "<32>* I'm lying in it.",
          "<32>* You needn't say anything after the tone.",
          '<32>* Beep.',
          choicer.create('* (He lies across the whole corridor. Say something?)', 'Yes', 'No'),
        ],
  // Skips the greeting and doesn't look at the deaths.
  moopy2: () => [
    "<32>{#p/sullimoop}* You've reached the same ghost.",
    choicer.create('* (Say something?)', 'Yes', 'No'),
  ],
  // Cheered up.
  moopy3: [
    "<32>{#p/sullimoop}* I feel well.\n* It's probably nothing.",
    "<32>* I'll take it home before it wears off.",
    '<32>* You looked at me the whole time. It was all right.',
  ],
  // Charmed.
  moopy4: [
    '<32>{#p/sullimoop}* Nobody has said that to me before. Not even by mistake.',
    "<32>* I've saved the message. I'll play it on Sundays.",
  ],
  // Struck while Sullimoop was already sad.
  moopy5: ["<32>{#p/sullimoop}* It's all right. I was just telling myself the same thing."],
  // Scared, then flattered.
  moopy6: ['<32>{#p/sullimoop}* First you shouted. Then you were charming.', "<33>* I'll go before the third thing."],
  // Struck.
  moopy7: [
    '<32>{#p/sullimoop}* That went right through me. Most things do.',
    '<32>* I would have moved. You only had to ask.',
  ],
};
