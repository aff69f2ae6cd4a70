// Everybody has been called but Tavrin. Now he is called, and would rather not have been heard.
import { SAVE } from '#game/save';
import { roars } from './voice';

/** What the player sees. If they have hurt anybody in this run, only what they can do. */
const tells = (sight: string, plain: string) => (): string[] =>
  SAVE.data.b.oops ? [`<32>{#p/story}* ${plain}`] : [`<32>{#p/basic}* ${sight}`];

/** Said so slowly that it is hardly said. */
const softly = (...lines: string[]): string[] => roars(...lines.map(line => ['smilingTear', `{#i/4}${line}`] as const));

/** Tavrin can't hold his voice still. */
const shaking = (amount: string) => `{@random=${amount}/${amount}}`;
const cry = (words: string, pause: number): string[] => [`<17>{*}{#p/tavrin3}${shaking('1.1')}${words}{^${pause}}{%}`];

export const found = {
  saveTalk1: roars(['afraid', '...Do you mean me?']),
  saveTalk2: roars(
    ['fierce', 'No. I know how that goes.'],
    ['fierce', 'I come out. Then the game is over.'],
    ['sad', 'Then everybody goes home, and I am what is left.'],
  ),
  saveTalk3: roars(
    ['sad', 'You know me. I was in the very first room.'],
    ['tearful', 'Step one, I said. I wanted you to stay for step two.'],
    ['afraid', 'I was the flower. There. Now go on and hate me.'],
  ),
  saveTalk4: roars(
    ['afraid', 'Why are you still standing there?'],
    ['strained', 'I shall throw FIRE at you, $(name)!'],
    ['tearful', 'It will not burn. I cannot make it burn anymore.'],
  ),
  saveTalk5: roars(
    ['tearful', 'There was a lid.'],
    ['tearful', 'You hear everything under a lid. Boots. Plates.'],
    ['crying', 'At first I did not knock. You would have heard me, $(name).'],
    ['crying', 'I wanted to be good at it. Once.'],
  ),
  saveTalk6: roars(
    ['sad', 'Then it was dark, and I was angry.'],
    ['sad', 'You can live on that. It keeps very well.'],
    ['strained', 'I have been angry with you for so long, $(name).'],
    ['crying', 'If I put that down, it is just late.'],
    ['crying', 'And I am eleven.'],
    ['sad', 'And you have to go home.'],
  ),
  saveTalk7: roars(
    ['afraid', 'One more round.'],
    ['afraid', 'I will do the counting. I will count slowly.'],
    ['crying', 'You can have the best hiding place.'],
    ['afraid', 'Please.'],
  ),
  saveTalk8: roars(
    ['strained', `{#i/4}${shaking('1.1')}I can let go of all the others.`],
    ['sobbing', `{#i/4}${shaking('1.2')}I cannot let go of you.`],
  ),
  // For once Tavrin talks like anybody else.
  cryTalk1: cry("DON'T GO HOME!", 30),
  cryTalk2: cry("I DON'T WANT TO HIDE ANYMORE!", 40),

  // Nothing is left but a face, and a hand that is held out to it.
  endStatus1: tells('He fills the whole sky, and cries like somebody very small.', 'SAVE him.'),
  endTalk1: softly('...It is quiet.', '$(name)? Are you still out there?'),
  endStatus2: tells("He looks at your hand. You don't have to say anything clever.", 'SAVE him.'),
  endTalk2: softly('Is there still soup, $(name)?'),
  endStatus3: tells('You can hear him feel along the edge for a handle.', 'SAVE him.'),
  endTalk3: softly('I was so good at it, $(name). Nobody ever knew.'),
  endStatus4: tells('It only ever opened from the outside.', 'SAVE him.'),
  endTalk4: softly('I think I would like to come out now, $(name).'),
  endStatus5: tells('Hold the lid.', 'SAVE him.'),
  endTalk5: softly('...Ready or not.'),
};
