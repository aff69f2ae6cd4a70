// Tavrin tells his life on the way through the city, to the child, whom he takes for the other half of it.
import type { Said } from '#content/common/text/lines';
import { dark } from '../lines';

/**
 * A pair of face and text, in the form that dark takes. Since the list of parts is declared with
 * this type, each pair is checked where it is written and stays a tuple, without the const
 * assertions that the conditional lines in afterfight and handInHand need.
 */
type Line = Said<'tavrin2'>;

/**
 * One stretch of the story, which can begin in three ways: with its recap after a load, with its
 * opening if there was none, or straight away. Recap and opening are never said together, so
 * neither may rely on the other. A part may leave out both; the second part does, and so does the
 * one that begins "A flower has time."
 */
interface Part {
  /**
   * Said in every case, so the first of these has to make sense after the opening, after the recap
   * and after nothing at all. The part about the birthday, for example, starts with "You did not
   * know your birthday." in an unbroken run, and with "You had the bed next to ours." before it in
   * a resumed one.
   */
  lines: Line[];
  /** What Tavrin begins with, unless the run has been loaded since the last part. */
  opening?: Line;
  /** Where Tavrin was, for a player who comes back to it. */
  recap?: Line[];
}

/**
 * The order is part of the text. A recap takes up what the part before it told: "We were at the
 * presents" follows the part with the presents, and "Rule four. That is where we were." the part
 * with the rules. Other threads run further. Rule three is skipped among the rules and comes back
 * two parts later as the missing handle, and the seventies left out there return in afterfight and
 * handInHand. Whoever moves, splits or adds a part has to look at the recap after it, and at every
 * place that picks a part by its position.
 */
const parts: Part[] = [
  {
    opening: ['focus', 'This was our street. We used to rule it.'],
    recap: [['ohReally', 'We had only just begun.']],
    lines: [
      ['plain', 'We were a prince. It was not hard work.'],
      ['cocky', 'There was a crown for special days. There were no special days.'],
      ['plain', 'The caretaker taught us the piano. The king turned pages.'],
      ['focusSide', 'We had everything but somebody to show it to.'],
    ],
  },
  {
    lines: [
      ['plain', 'Then something fell into the garden.'],
      ['smirk', 'You. Upside down, in the hedge.'],
      ['smirk', 'You held out a branch and said: excuse me, is this yours?'],
      ['plain', 'Nobody had ever asked us anything but what we wanted for lunch.'],
      ['cocky', 'You said your name was $(name). We said ours was longer.'],
      ['plain', 'You got the bed next to ours.'],
      ['plainClosed', 'That was the first night we did not mind the dark.'],
    ],
  },
  {
    recap: [['plain', 'You had the bed next to ours.']],
    lines: [
      ['plain', 'You did not know your birthday.'],
      ['cocky', 'We had one to spare. We cut it down the middle.'],
      ['smirk', 'You took the half with the evening in it.'],
      ['plain', 'There were two presents. After the game, we said.'],
      ['focusSide', 'Do not ask us what is in them.'],
    ],
  },
  {
    opening: ['smirk', 'Now, the music.'],
    recap: [
      ['ohReally', 'We were at the presents.'],
      ['focus', 'They are still there. Do not look.'],
      ['plain', 'The music, then.'],
    ],
    lines: [
      ['cocky', 'We wrote four songs. You clapped along, on the wrong beat.'],
      ['plain', 'Played softly, they put flowers to sleep. Played loudly, people.'],
      ['smirk', 'Nocturne. Solstice. Serenade. Eclipse. You liked long words.'],
    ],
  },
  {
    opening: ['plain', 'From here on it gets quieter.'],
    recap: [
      ['plain', 'Four songs. Yes.'],
      ['ohReally', 'You had just asked who they were for.'],
    ],
    lines: [
      ['plain', 'There is an agreement. Seven humans must stay, then the field opens.'],
      ['smirk', 'You counted on your fingers and said: I am one.'],
      ['plain', 'The king laughed and made up six more beds.'],
      ['plainClosed', 'Nobody came.'],
      ['plain', 'Every evening he spoke into the radio. It never answered.'],
      ['plain', 'Until they come, you said, we could play something.'],
      ['focus', 'It was your idea. We want that noted.'],
    ],
  },
  {
    recap: [
      ['plain', 'Six empty beds, and a radio.'],
      ['plain', 'So we played.'],
    ],
    lines: [
      ['plain', 'Hide-and-seek. At first only in this house.'],
      ['smirk', 'The score was forty-one to six. Do not ask who had the six.'],
      ['plain', 'Then in the street. Then in the lift.'],
      ['smirk', 'Then in the Foundry. You stood in a barrel for a day.'],
      ['cocky', 'In the end it was the whole outpost, and one round took a week.'],
      ['plain', 'People left out sandwiches for whoever was hiding.'],
      ['smirk', 'They never told. You tried to bribe them with a yo-yo.'],
      ['focus', 'It is the longest game there has ever been. Nobody has ended it.'],
    ],
  },
  {
    recap: [
      ['plain', 'The whole outpost, and sandwiches.'],
      ['cocky', 'A game of that size needs laws.'],
    ],
    lines: [
      ['cocky', 'There were five rules.'],
      ['plain', 'One: everything counts, to the end of the outpost.'],
      ['plain', 'Two: you count to a hundred, aloud.'],
      ['focusSide', 'Three... we shall skip three.'],
      ['plain', 'Four: nobody stops looking while the other one is hiding.'],
      ['plain', 'Five: a call brings everybody home. We shall not say it here.'],
      ['smirk', 'You wrote in our diary, in capitals.'],
      ['cocky', 'We signed with our full name. That took a second page.'],
      ['focus', 'Rule four was your idea, too.'],
    ],
  },
  {
    recap: [['focus', 'Rule four. That is where we were.']],
    lines: [
      ['cocky', 'One day we found the best place there is.'],
      ['plain', 'There was a bed of glass in the lab. It was not quite finished.'],
      ['smirk', 'We could lie in it and watch everybody look in the wrong places.'],
      ['plain', 'It was so good that we laughed out loud.'],
      ['plain', 'There was a flower in a pot beside it. We told it to keep quiet.'],
      ['smirk', '$(name) will never think of this, we told it.'],
      ['plainClosed', 'We were right.'],
    ],
  },
  {
    recap: [['plain', 'The bed of glass.']],
    lines: [
      ['plain', 'The lid came down. It fit very well.'],
      ['plain', 'We lay there and waited to hear you count.'],
      ['smirk', 'You always left out the seventies.'],
      ['plain', 'After a while we wanted a drink of water.'],
      ['furrow', 'There was no handle on the inside. That was rule three.'],
      ['plain', 'We knocked. Quietly, since it was a game.'],
      ['fear', 'Then not quietly.'],
    ],
  },
  {
    recap: [['furrow', 'The lid. We remember.']],
    lines: [
      ['plain', 'So we did the counting ourselves.'],
      ['plain', 'In fours. It goes by faster with a beat.'],
      ['plainClosed', 'We played all four songs on the glass, with one finger.'],
      ['plain', 'We do not know which number we got to.'],
      ['focusSide', 'We only know that you never came.'],
    ],
  },
  {
    recap: [['focusSide', 'You never came.']],
    lines: [
      ['plain', 'Later they told us what happened.'],
      ['plain', 'You looked for us for three days. Then you got sick.'],
      ['focus', 'Then you stopped looking.'],
      ['focus', 'You lay down in our bed, and stopped.'],
      ['evil', 'Only one rule counted, $(name). And it was yours.'],
      ['plain', 'We have been angry for a hundred years. It has a key and a tempo.'],
      ['focus', 'We meant to say it to your face.'],
      ['plain', 'And now you walk beside us, on the wrong beat, and we...'],
      ['fear', '...w-we have lost our place.'],
    ],
  },
  {
    opening: ['ohReally', 'You must have wondered about the flower.'],
    recap: [
      ['ohReally', 'The flower. We still owe you the flower.'],
      ['plain', 'It is a short part. It is just not a nice one.'],
    ],
    lines: [
      ['plain', 'Everything we knew had to go somewhere, so it went into the pot.'],
      ['plain', 'We woke up with roots. We remembered love. It was like reading it.'],
      ['cocky', 'He is called Zimble, and has our jokes without the reasons.'],
      ['plain', "He took the caretaker's heart. That is why we can stand here."],
      ['furrow', 'We can feel it. It keeps wanting to ask you if you have eaten.'],
    ],
  },
  {
    lines: [
      ['plain', 'A flower has time. He has lived the same few days, over and over.'],
      ['plain', 'When they ended badly, he began again.'],
      ['smirk', 'Once he was nice to everybody. It took him a week.'],
      ['plain', 'Then he was not. That took longer.'],
      ['focusSide', 'He knows what each of them says at the end. So do we, now.'],
      ['plain', 'All that time he was hiding. Nobody ever came to look.'],
      ['plain', 'Then somebody fell from the sky again. It was you.'],
      ['smirk', 'He was so glad that he tried to kill you.'],
      ['cocky', 'That is how people say hello here.'],
    ],
  },
  {
    recap: [
      ['plain', 'That was our life. You know the rest. You did it.'],
      ['focus', 'What is left is the end.'],
    ],
    lines: [
      ['plain', 'So, $(name). This is what we shall do.'],
      ['focus', 'Behind the king is the field. Behind the field is nothing at all.'],
      ['cocky', 'No barrels. No lids. No corners.'],
      ['plain', 'Nobody can hide out there. We have thought about it a lot.'],
      ['smirk', 'We shall go out together, side by side, where we can see you.'],
      ['focusSide', 'At the gate you will take our hand.'],
      ['plain', 'It is not tender. It is so that nobody gets lost.'],
    ],
  },
];

/** By part, and by whether the run has been loaded since the last one. */
export const monologue = parts.map(({ lines, opening, recap = [] }) => (isResumed: boolean): string[] => {
  // A load decides first: then the opening is dropped, even where there is no recap to take its
  // place. The opening is a single pair and is wrapped in a list so that both cases can be spread
  // alike, and the empty default for recap keeps the spread from throwing where a part has none.
  // For the part about the music, false gives one opening and three lines, true gives three lines
  // of recap and the same three. The part with the hedge gives its seven lines both ways. Nothing
  // is counted here, so calling a part twice gives the same words.
  const first = isResumed ? recap : opening ? [opening] : [];
  return dark(...first, ...lines);
});
