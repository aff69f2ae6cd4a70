import { SAVE } from '#game/save';

export const c_name_common = {
  keyring: 'Keyring',
  hello_orvald: 'Say Hello',
  about_orvald: 'About Yourself',
  dad: 'Call Him "Dad"',
  flirt_orvald: 'Flirt',
  insult_orvald: 'Insult',
};

/** The caretaker's phone, with somebody on it who dreams of the call. */
const asleep = (...noises: string[]) => [
  '<32>{#p/human}* (A small dog sleeps on the phone.)',
  `<32>{#p/basic}* ${noises[0]}`,
  `<32>* ${noises[1]}`,
];

/** Calls that nobody answers, and those to Orvald after the credits. */
export const c_call_common = {
  start: '<32>{#s/phone}{#p/event}* Dialing...',
  end: '<32>{#s/equip}{#p/event}* Click...',
  nobody0: ['<32>{#p/human}* (It crackles. You shake it.)'],
  nobody1: ['<32>{#p/human}* (It rings. You let it ring.)'],
  nobody2: ['<32>{#p/basic}* You wait. Nobody comes to the phone.'],
  nobody3: ['<32>{#p/human}* (No tone at all.)'],
  nobody4: asleep('Hff... pff...', 'Hff...'),
  nobody4a: asleep('Hff... pff... hff... pff...', 'Hff... pff... pffffff...'),
  nobody4f: asleep('Hff... hrf?!', '...Pff.'),
  nobody4m: asleep('Hff... mrf?', 'Mrf... hff...'),
  nobody4i: asleep('Hff... nnn...', 'Nnn... pff.'),

  hello: [
    [
      '<25>{#p/orvald}{#f/21}* Tamsel! You called.\n* I was near the phone anyway. All morning.',
      "<25>{#f/7}* I don't know how to end these.",
      '<25>{#f/6}* I shall put it down very gently.',
    ],
    [
      '<25>{#p/orvald}{#f/5}* Was that the phone? I thought it was the soup.',
      '<25>{#f/21}* Both are ready.\n* Hello, Tamsel.',
      "<25>{#f/6}* Come by if you are hungry. Or if you aren't.",
    ],
    [
      '<25>{#p/orvald}{#f/5}* I am on a ladder.',
      '<25>{#f/5}* I was told not to answer on the ladder.',
      '<25>{#f/6}* But it could have been you.',
      '<25>{#f/7}* It was. I can come down now.',
    ],
    ['<25>{#p/orvald}{#f/5}* Hello, Tamsel.', '<25>{#f/6}* I like that it rings.'],
  ],
  about1: [
    '<25>{#p/orvald}{#f/5}* About me? I am broad. I am slow. I garden.',
    '<25>{#f/7}* I was a king. It was mostly sitting.',
    '<25>{#f/6}* When I came in, they all stood up.',
    '<25>{#f/6}* Now I come in, and they ask me where the butter is.',
    '<25>{#f/21}* I know where the butter is.',
  ],
  about2: ["<25>{#p/orvald}{#f/5}* There isn't much more.", "<25>{#f/7}* I can whistle.\n* I'm saving it."],
  dad1: [
    '<25>{#p/orvald}{#f/6}* Speak up. I have soil in one ear.',
    '<25>{#f/24}* You said...',
    '<25>{#f/21}* Wait. I am putting down the watering can.',
    '<25>{#f/6}* There.',
    '<25>{#f/6}* If you like, say it again. I am listening with both ears.',
  ],
  dad2: [
    '<25>{#p/orvald}{#f/24}* You said it again.',
    '<25>{#f/6}* I told the tomatoes. They took it well.',
    "<25>{#f/21}* I'll answer to it. I have practiced.",
  ],
  dad3: [
    '<25>{#p/orvald}{#f/24}* Dad?',
    '<25>{#f/6}* Before, it was my horns you liked.',
    "<25>{#f/5}* This suits me better. I'll keep the horns.",
  ],
  flirt1: [
    '<25>{#p/orvald}{#f/20}* My horns?',
    '<25>{#f/4}* They are only horns. I dry the towels on them.',
    '<25>{#f/6}* Thank you. Nobody has ever bowed to me by phone.',
    '<25>{#f/5}* I bowed, too.\n* I have hit the lamp.',
    '<25>{#f/6}* I should see to the lamp.',
  ],
  flirt2: [
    '<25>{#p/orvald}{#f/20}* My cloak, this time.',
    '<25>{#f/20}* It is a curtain.',
    '<25>{#f/6}* It is a very good curtain. I shall tell the window.',
  ],
  flirt3: [
    '<25>{#p/orvald}{#f/20}* First you call me Dad. Then you praise my ears.',
    '<25>{#f/6}* I think that is how a family works.',
    "<25>{#f/5}* I'll go and ask somebody.",
  ],
  insult1: () =>
    SAVE.data.b.ufokinwotm8
      ? [
          '<25>{#p/orvald}{#f/1}* Yes.',
          '<25>{#f/1}* I have thought so, too.',
          "<25>{#f/6}* The door isn't locked. I tried it this morning.",
        ]
      : [
          '<25>{#p/orvald}{#f/8}* "A rug with horns." May I write that down?',
          '<26>{#f/6}* Nobody has been rude to me since I got the crown.',
          '<25>{#f/21}* It is like rain.\n* You forget how nice it was.',
        ],
  insult2: () =>
    SAVE.data.b.ufokinwotm8
      ? ['<25>{#p/orvald}{#f/1}* You may say it.', "<25>{#p/orvald}{#f/6}* I'll be here. I am bad at leaving."]
      : ['<25>{#p/orvald}{#f/21}* I have told everybody the one about the rug.'],
};
