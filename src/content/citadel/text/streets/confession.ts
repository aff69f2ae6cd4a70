import { choicer } from '#framework';
import { tell, think } from '../lines';

/**
 * Whoever has told what there is to see says "I" for the first time, in six parts along the last road.
 * From here on the voice has a name, and something in its hands.
 */
export const confession = [
  () => [
    ...tell(
      'The field is gone. Outside, people are pointing at stars.',
      'Nobody else is in here now. Good.',
      'There is something I have to tell you.',
    ),
    ...think('Who said that?'),
    ...tell(
      'I did. I have said nearly everything since you landed.',
      'The lamps, the chairs, the cold tea. That was me.',
      'You thought it was you. It was a fair guess. I stand very close.',
      'Take the road back to the city. I find this easier when somebody is walking.',
    ),
  ],
  () =>
    tell(
      'There is a diary in the Outlands. Tavrin wrote it, about a friend called $(name).',
      'I am $(name).',
      'I fell out of the sky, as you did. His parents gave me soup, and then a birthday.',
      'I lived with them for three years. Then I died. That was a hundred years ago.',
      "You needn't walk any slower. I'm used to it.",
      'I had stopped talking. But you look at chairs.',
      'Nobody looks at chairs. So I told you about them.',
    ),
  () =>
    tell(
      'Tavrin and I played hide-and-seek. First in the house. Then in all five areas.',
      'One day he found the best place there is. It was a sleeping pod. The lid shut.',
      'I looked for him for three days.',
      'I opened every door on the outpost. Some of them were only painted on.',
      'People held out sandwiches. I said thank you, and ran.',
      'He was told that I fell ill, and stopped looking.',
      'I did fall ill.',
      'I never stopped looking.',
    ),
  () =>
    tell(
      'On the third day I found something small and bright. It was beating.',
      "It was Tavrin's heart. I hadn't known that they go out alone.",
      "I shut both hands around it, so that it wouldn't get cold.",
      'It was warm. I thought I would carry it home. It was a long way.',
      'They buried me with my hands shut. Nobody looked inside. They are a polite family.',
      'I am still holding it.',
      "That's why I never got a door for you. I would have liked to.",
    ),
  () => [
    ...tell(
      'May I ask you for something? It is small.',
      'I have stood next to a good many hugs. I described them.',
      "I haven't had one for a hundred years. My hands are full.",
      "You would have to do it alone. There is nothing to see, and you'd look silly.",
      'The road is empty. I checked.',
    ),
    choicer.create('* (How will you hug?)', 'Softly', 'Tightly', 'Carefully', 'Desperately'),
    ...tell('Oh.', 'Yes. That was the right way.', 'You can let go now. Or in a moment.'),
  ],
  () =>
    tell(
      "That's the city. I had better finish before there are people.",
      'Tavrin let everybody go today, and then he went off by himself.',
      'He felt all that with hearts he had borrowed. They have gone home. It is wearing off.',
      'I could give him his own.',
      'He is in the Outlands, in the room where you landed.',
      'My hands get warmer when you turn that way.',
      'Cold, warm, hot. It is still the game.',
      "I don't know what becomes of me when I open them.",
      'It is a long way back. You are tired, and somebody has baked.',
      "So I won't ask.",
      'I am only telling you where things are. It is what I do.',
      'The lift goes both ways.',
    ),
];
