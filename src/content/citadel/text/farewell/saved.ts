// What Tavrin says to a player who has held out their hand to him.
import { SAVE } from '#game/save';
import { ask, bimm, plain, tavrin, tell, think } from '../lines';

/** Tavrin's hands are full of everybody's hearts, and he has two eyes. */
export const talks = {
  sad0: () =>
    tavrin(
      ['sade3', 'Do not look. I am leaking.'],
      ['sade2', 'It is everybody. They are all in here, and I only have two eyes.'],
    ),

  /** Until now Tavrin has taken the child for a friend of his. */
  sad1: () => [
    ...tavrin(
      ['exhaust', 'That is better. Somebody in here must have put the kettle on.'],
      ['huh', '$(name)... You have held that spanner right side up all day.'],
      ['ohReally', '$(name) could not even do that with a spoon.'],
      ['nervous', 'You are not $(name).\n* Are you?'],
    ),
    ...think('You shake your head.', 'You tell him your own name.'),
    ...tavrin(
      ['booped', 'Tamsel.'],
      ['exhaust', 'You are Tamsel. And I have called you $(name) for days.'],
      ['huh', 'Why did you never say anything?'],
    ),
    ...think('Nobody asked.'),
    ...tavrin(
      ['ondiri', '...How do you do, Tamsel.'],
      ['nervous', 'I am Tavrin. I tried to end the world at you.'],
      ['sade1', 'I took you for my friend. The one who stopped looking for me.'],
    ),
  ],

  /** Tavrin can feel what all of them feel. */
  sad2: () =>
    tavrin(
      ['huh', 'It is so loud in here. I had forgotten that people are loud.'],
      ['ohReally', 'One of them keeps thinking about a stove. That is my mother.'],
      ['smirkHappy', 'And one of them thinks: mind the step. Over and over. That is Father.'],
      ['booped', 'There is a chair in there. In both of them.'],
      ['sade1', 'It is a small one. Nobody else may sit on it.'],
      ['sade3', 'I thought they had stopped waiting.'],
    ),

  sad3: () =>
    ask(
      tavrin(
        ['exhaust', 'I was the flower, Tamsel. I expect you saw.'],
        ['sade1', 'I tied up your friends today. I did it so that you would watch.'],
        ['ohReally', 'They will wake up and think they dozed off. You will not.'],
        ['nervous', 'Is that all right?'],
      ),
      'Tell him it is all right?',
    ),
  sad4a: () =>
    tavrin(['booped', 'Oh.'], ['grateful', 'I shall keep that.'], ['nervous', 'I have no pockets. I shall hold it.']),
  sad4b: () =>
    tavrin(
      ['sade1', 'No.'],
      ['exhaust', 'No. It is not.'],
      ['ondiri', 'Everybody in here would have said yes, to be kind. You looked first.'],
    ),

  /** What opens the field. Tavrin has lain under one of those lids. */
  sad4c: () =>
    tavrin(
      ['ohReally', 'They have to go home now. Some of them have work tomorrow.'],
      ['furrow', 'And there are seven who never could. Six asleep, and you.'],
      ['ohReally', 'The agreement says the field opens when seven guests have been kept.'],
      ['sade1', 'Everybody thought that meant: with the lid shut.'],
      ['sade1', 'I have been under a lid. That is not kept. That is lost.'],
      ['determined', 'So I am going to let you go. All seven. And then we shall see.'],
      ['nervous', 'You had better stand back. I have never let go of anything.'],
    ),

  /** They have all gone home. */
  sad5: () =>
    ask(
      tavrin(
        ['grateful', 'That was everybody. Every last one.'],
        ['exhaust', 'It is quiet in here. It was so full, a moment ago.'],
        ['sade1', 'They were borrowed. I have no heart of my own.'],
        ['sade1', 'A little is left. Then I will be the flower again.'],
        ['nervous', 'I wanted to ask you for something. I have forgotten what.'],
      ),
      'Hold him for a moment?',
    ),
  sad6: () => tavrin(['booped', 'That was it.'], ['grateful', 'You will have to let go first. I never learned how.']),
  sad7: () =>
    tavrin(
      ['ondiri', 'What I felt was not borrowed.'],
      ['huh', 'I do not know where I felt it. I have no heart.'],
      ['grateful', 'But I was there when it happened.'],
    ),

  /** At x1 the child looks round. */
  sad9: () =>
    tavrin(
      ['nervous', 'Tamsel?{#x1}'],
      ['sade1', 'Do not tell my mother and father that it was me.'],
      ['sade2', 'They would wait up.'],
    ),
};

/** Those who stand around the sleeping child are heard, and not seen. */
const unseen = {
  gribb: plain('without'),
  nereth: plain('nereth'),
  orvald: plain('orvald'),
  osbrick: (...lines: string[]) => lines.map((line, index) => `<18>${index ? '' : '{#p/osbricknt}'}${line}`),
  tessop: plain('tessop'),
};

/** Nobody there knows what the child is called. Orvald has looked after six who slept, and woke none of them. */
export const sad10 = (): string[] => [
  ...unseen.osbrick('IS THE TRAVELER BROKEN?'),
  ...unseen.orvald('Asleep. I know what that looks like.'),
  ...unseen.tessop("The pulse is fine. Ninety-nine percent. I d-don't like the other one."),
  ...unseen.gribb('best sleeper i ever saw. no training, either.'),
  ...unseen.nereth('QUIET! ...Sorry. The human said something. In their sleep.'),
  ...unseen.orvald('A name. "Tamsel."'),
  ...unseen.osbrick('TAMSEL? WE NEVER ASKED!', 'IT SAYS "TRAVELER" ON THE CAKE.'),
  ...unseen.orvald('Come. We will let them wake up by themselves.', 'I have never tried that.'),
];

/** Bimm has been sent to look. */
export const sad11 = (): string[] =>
  SAVE.data.b.f_state_bimm_betray
    ? bimm(
        ['killer', 'You are awake. They asked me to look.'],
        ['killer', 'The field is gone. Everyone is in the garden.'],
        ['side', 'There is a plate for you. I carried it.'],
      )
    : bimm(
        ['starstruck', "You're awake! First time I woke someone up by just standing there!"],
        ['aww', "The field's gone! There's an outside, and it goes all the way up!"],
        ['cutscene1', "They're in the garden, and there's cake, and I was so quiet!"],
        ['serene', 'I only fell over once.'],
      );

export const others = {
  /** What Tavrin says to everybody, however it went. */
  sad8: tavrin(
    ['ondiri', 'I have to go now. Before it runs out.'],
    ['exhaust', 'After that I am no fun to stand next to.'],
    ['sade1', 'You do not have to look for me. Nobody does.'],
  ),
  sad8x: tell('He always says that. Then he leaves one foot sticking out.'),
  sad9x: tell('He walks slowly. Anybody could catch up with him.'),
  /** Nobody has come for a player whom everybody is afraid of. */
  sad11y: think('Nobody has come.', 'There are beds all the way home. Nobody is in them.'),
  sad11x: tell('The way home is open.', 'So is the way back.'),
  /** The end of the legend that begins the game. It broke off at the seventh. */
  abreak: '<24>{#p/mythwright}The seventh guest\nwas let go. And then\nthe field was open.{^35}{%}',
};
