import { choicer } from '#framework';
import { tell, think } from '../lines';

/**
 * Whoever has told what there is to see says "I" for the first time, in six parts along the last road. The child stands
 * still for the first one and for the fifth.
 */
export const confession = [
  () => [
    ...tell(
      'The field is gone. In the garden they are letting lanterns go.',
      'Nobody else is here now. Good. There is something I have to tell you.',
    ),
    ...think('Who said that?'),
    ...tell(
      'I did. I have said nearly everything since you landed.',
      'The lamps, the chairs, the cold tea. You thought that was you.',
      "Take the road back to the city. I can only say this while you're walking.",
    ),
  ],
  () =>
    tell(
      'I am $(name). The one they took you for.',
      "I fell out of the sky, as you did. Tavrin's parents gave me soup, and then a birthday.",
      'Three years later I died. That was a hundred years ago.',
      "You needn't walk any slower. I'm used to it.",
      'I had stopped talking. But you look at chairs. So I told you about them.',
    ),
  () =>
    tell(
      'Tavrin and I played hide-and-seek. One day he found the best place there is.',
      'It was a sleeping pod. The lid shut.',
      'I looked for him for three days. I opened every door on the outpost.',
      'He was told that I fell ill, and stopped looking.',
      'I did fall ill.',
      'I never stopped looking.',
    ),
  () =>
    tell(
      'On the third day I found something small and bright. It was beating.',
      "It was Tavrin's heart. I shut both hands around it, so that it wouldn't get cold.",
      'It was warm. I thought I would carry it home. It was a long way.',
      'They buried me with my hands shut. I am still holding it.',
      "That's why I never got a door for you. I would have liked to.",
    ),
  () => [
    ...tell(
      'May I ask you for something? It is small.',
      'I have described a good many hugs. I have not had one in a hundred years.',
      "My hands are full. You would have to do it alone, and you'd look silly.",
      'The road is empty. I checked.',
    ),
    choicer.create('* (How will you hug?)', 'Softly', 'Tightly', 'Carefully', 'Desperately'),
    ...tell('Oh.', 'Yes. That was the right way.', 'You can let go now. Or in a moment.'),
  ],
  () =>
    tell(
      'Tavrin let everybody go today, and then he went off by himself.',
      'He felt all that with hearts he had borrowed. It is wearing off.',
      'I could give him his own.',
      'He is in the Outlands, in the room where you landed.',
      "I don't know what becomes of me when I open my hands.",
      "It is a long way back, and somebody has baked. So I won't ask.",
      'I am only telling you where things are. The lift goes both ways.',
    ),
];
