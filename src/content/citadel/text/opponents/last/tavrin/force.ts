// The player beat everybody free. Tavrin is the last, and he has never been hit before.
import { roars } from './voice';

/**
 * Only the first line names the voice, and the ones after it rely on that voice still being set,
 * so they have to be shown in this order. The second line gets width 33 and the others 32. At
 * least two lines are needed: with one, the second would read "undefined", and the type doesn't
 * prevent that. With exactly two, nothing is added after them.
 */
const thoughts = ([first, second, ...others]: string[]): string[] => [
  `<32>{#p/human}* (${first})`,
  `<33>* (${second})`,
  ...others.map(line => `<32>* (${line})`),
];

/**
 * None of these texts looks at the save, so they are plain arrays, built once when the module
 * loads. In each pair the face comes before the words. The name in its round brackets is ordinary
 * text to TypeScript, which only fills in curly ones inside backticks, so it is still in the
 * string when it leaves here and has to be replaced later.
 */
export const force = {
  confrontation: thoughts([
    'They are out. Nobody has thanked you.',
    'They hold on to each other. Not to you.',
    'You could have asked. It takes longer.',
    'Your knuckles hurt. You look at them.',
    'All day people got out of your way. It was convenient.',
    'One is still in there. He is the smallest.',
    'He is looking at the spanner.',
    'You know how this is done.',
  ]),
  attackTalk1: roars(
    ['afraid', 'Ow!'],
    ['angry', 'That hurt. That is not in the rules.'],
    ['fierce', 'You are supposed to LOOK for me.'],
    ['calm', 'It was an accident. I shall let it pass.'],
  ),
  attackTalk2: roars(
    ['angry', 'That was no accident.'],
    ['sad', 'They told me about you. I thought they made it up.'],
    ['calm', 'Come on, then. I am as large as the sky.'],
  ),
  attackTalk3: roars(
    ['strained', 'I can do that, too.'],
    ['wild', 'I did it for a hundred years. I was GOOD at it!'],
    ['fierce', 'It does not help. I could have told you.'],
  ),
  attackTalk4: roars(
    ['sad', '$(name) once said sorry to a hedge.'],
    ['sad', '$(name) brought me soup.'],
    ['shut', 'What happened to you?'],
  ),
  attackTalk5: roars(
    ['shut', 'Stop for a moment.'],
    ['sad', 'I have waited for somebody to come.'],
    ['sad', 'I had a speech ready, $(name). It had four movements.'],
    ['tearful', 'There was nothing in it about this.'],
    ['tearful', 'I should have stayed where I was.'],
  ),
  attackTalk6: roars(
    ['strained', 'Wait.'],
    ['afraid', 'You can have the field. It is open. You can go home.'],
    ['afraid', 'You can have all the hearts. I have not broken any.'],
    ['crying', 'I will get back in. I know where it is.'],
    ['crying', 'I will not knock.'],
    ['strained', 'Nobody ever has to know that I came out.'],
    ['strained', '{#i/3}{@random=1.1/1.1}Please. I am eleven.'],
  ),
  attackTalk7: roars(['smilingTear', '{#i/4}...All right. I am out.']),
  /** After that nobody says anything for a while. */
  attackTalk7x: roars(['smilingTear', '{#i/4}If you see $(name)... say I waited.']),
};
