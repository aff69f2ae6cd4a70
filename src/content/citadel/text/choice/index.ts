/*
 * Holds what is said at the last door, from the walk up to it until the seventh sleeper lies down,
 * with the question in the middle. Entries that depend on the save are functions, so they read it
 * when the scene asks for them; the others are built once on import. A single count of refusals
 * ties the question to the answer: choice1b words the question by it, and choice2b the reply to a
 * no. Both read that count and leave it as it is.
 */
import { choicer, nth } from '#framework';
import { SAVE } from '#game/save';
import { areSleepersGone, hasKilled } from '../../story';
import { orvald, tell, tessop } from '../lines';

const stay = () => choicer.create('* (Stay with him?)', 'Yes', 'No');

/**
 * Read anew on each call, since the number grows between one question and the next.
 */
const refusals = () => SAVE.data.n.state_citadel_refuse;

/** What Orvald says to a player who comes back, and to the next no. He gets used to it. */
const again = [
  orvald(['hopeful', 'You came back. I did not move. I thought you might look for me here.']),
  orvald(['hopefulSide', 'There you are. It is the same question.']),
  orvald(['pensiveSmile', 'I was thinking about tea. Excuse me. Would you like to stay?']),
  orvald(['hopeful', 'Well?']),
];
/**
 * Starts at no refusals, while the list above starts at one, so it needs one entry more: five
 * here, four there. Both reach their last entry at a count of 4. Whoever lengthens one should
 * lengthen the other.
 */
const refused = [
  orvald(
    ['wat', 'No?'],
    ['pensive', '...'],
    ['contemplative', 'Nobody has ever said that. I have nothing prepared.'],
    ['pensiveSmile', 'Then look around a little longer. I will be here.'],
  ),
  orvald(['pensiveSmile', 'All right. No is not such a bad word, once you know it.']),
  orvald(['hopeful', 'No. You say it very nicely.']),
  orvald(['funni', 'I said no to the kettle today. It boiled anyway.']),
  orvald(['pensiveSmile', 'Not yet, then.']),
];

/** The last door, and Orvald's question. */
export const choice = {
  story: {
    /** Orvald says it to everybody, at every step. */
    choice1: orvald(
      ['hopeful', 'Mind the...'],
      ['pensiveSmile', 'No. There is no step here.'],
      ['contemplative', 'This is the field. Behind it is everything else.'],
    ),
    // The empty beds are tested first and win over the shortcut, so a player to whom both apply
    // hears about the beds. The line about killing is decided apart from that and can follow each
    // of the three speeches.
    choice1a: () => [
      ...(areSleepersGone()
        ? orvald(
            ['pensive', 'You walked past six beds. This morning they were not empty.'],
            ['contemplative', 'Six children slept in them. I should have told you.'],
            ['pensive', 'Tessop carried them out, because of you.'],
            ['hopeful', 'They dreamed of home. Nothing could hurt them there.'],
          )
        : SAVE.data.b.ultrashortcut
          ? // They have never met.
            orvald(
              ['hopeful', 'You slept in my house. I am Orvald. I did not want to wake you.'],
              ['pensive', 'You have seen the six. They sleep, too.'],
              ['hopeful', 'They dream of home. Nothing can hurt them there.'],
            )
          : orvald(
              ['pensive', 'You have seen the six. So you know what I left out.'],
              ['contemplative', 'They sleep. I always mean to say it, and then the kettle boils.'],
              ['hopeful', 'They dream of home. Nothing can hurt them there.'],
            )),
      ...(hasKilled() ? orvald(['pensive', 'It is quieter behind you now. I would still bring you a blanket.']) : []),
    ],
    // Subtracts one because the first entry of the list belongs to a count of 1. At 0 the full
    // question is put instead, so the index never becomes -1. The prompt comes last, after
    // whatever Orvald says.
    choice1b: () => [
      ...(refusals() > 0
        ? nth(again, refusals() - 1)
        : orvald(
            ['contemplative', 'If you stay, you will sleep, too, and the field will open.'],
            ['hopeful', 'Would you like to stay?'],
          )),
      stay(),
    ],
    /** After the archive. Orvald has gone to look after the others. */
    smasher2: tessop(
      ['neutralSweat', "I can f-feel the field in my teeth. I've never stood this close."],
      ['theFactIs', "Just FIGHT it. Sixteen times. It can't hit back."],
      ['yeahYouKnowWhatsUp', "I'll stand behind you. Way behind you."],
    ),
    choice2a: orvald(['hopeful', 'Thank you.'], ['pensiveSmile', 'Come. I will show you which one is yours.']),
    choice2d: orvald(
      ['hopefulSide', 'They usually ask how long it takes. It feels like one night.'],
      ['pensiveSmile', 'I will leave the light on.'],
    ),
    choice3a: orvald(['hopeful', 'This one. I put a cushion in it.']),
    choice4a: orvald(['pensive', 'Tessop. Would you?']),
    choice4b: tessop(['shocked', 'Y-yes! Now? Yes. Of course.']),
    choice5: tessop(
      ['neutralSweat', "It's cold for a second. Then it isn't."],
      ['worried', 'P-please remember what I told you.'],
    ),
    choice6a: orvald(['pensiveSmile', 'Sleep well.']),
    choice6b: orvald(
      ['pensive', 'That is the seventh.'],
      ['contemplative', 'I always stay until they smile. You are taking your time.'],
    ),
    choice7: tell('He always does. Some of them took until morning.'),
    // Takes the count as it was before this no. With 0 stored, the first no gets "No?", and the
    // next question, at 1, gets "You came back." If the count were raised before this is read,
    // "No?" would never be heard.
    choice2b: () => nth(refused, refusals()),
  },
};
