// First half of Vexalon's craft show. The names of things are colored: yellow to be fetched, red when the truth comes
// out.
import { iFancyYourVilliany } from '#framework';
import { tessop, vexalon } from '../lines';
import { call, host } from './lines';

/**
 * The pause becomes part of the text: 20 gives {^20} in front of the closing {%}. Both
 * announcements carry their own timing this way and don't go through vexalon().
 */
const announce = (line: string, pause: number) => `<32>{#p/vexalon}{*}* ${line}{^${pause}}{%}`;

/**
 * Where host gets two lists, the first is for an ordinary guest and the second for a villain. They
 * tell the same step of the show, so a change to what happens belongs in both.
 */
export const cooking = {
  // The camera is in from the start, and stays as it is until the last word.
  cooker1a: vexalon(
    'My card says: "Camera goes IN on the star."',
    'IN.',
    "...That's as far IN as we can AFFORD. Go OUT.",
  ),
  cooker1b: [
    announce('Live from a kitchen that no one paid for:', 20),
    announce('It\'s time for "LET US TINKER"!', 30),
  ],
  cooker2a1: host(
    ['Good evening to all FIFTEEN of you! One of you brought a chair!'],
    ['Good evening to all FIFTEEN of you! Hold on to your purses!'],
  ),
  cooker2a2: host(
    ['Tonight we bake a CAKE! One cake, three ingredients, no recipe!'],
    ['Tonight a VILLAIN bakes a CAKE! One cake, three ingredients, no witnesses!'],
  ),
  cooker2b: host(
    ["And here is our cook! They've never cooked! Clap, before they find out!"],
    ['Here is our cook: $(moniker1u)! No one move! They can smell applause.'],
  ),
  // The second string is written out by hand, with its own <32> and star, because it doesn't go
  // through vexalon(). It names no speaker, so it has to stay right behind his first line. Each
  // colored word is followed by #fff, or the yellow would run on into the rest of the sentence.
  // The villain question is asked for both strings, and a change to one branch has to suit its
  // partner.
  cooker3a: () => [
    ...vexalon(
      iFancyYourVilliany() ? "What a silence! They're scared STIFF!" : 'Thank you! Enough! I said ENOUGH, row two!',
    ),
    iFancyYourVilliany()
      ? '<32>* On that shelf: {@fill=#ff0}SUGAR{@fill=#fff}, {@fill=#ff0}SYRUP{@fill=#fff} and {@fill=#ff0}OIL{@fill=#fff}! Do what you do best!'
      : "<32>* On that shelf you'll find {@fill=#ff0}SUGAR{@fill=#fff}, {@fill=#ff0}SYRUP{@fill=#fff} and {@fill=#ff0}OIL{@fill=#fff}!",
  ],
  cooker3b: host(
    ['Get all three and put them on the counter!', "I'll do the hard part. I'll look surprised."],
    ['Steal all three and put them on the counter!', "I'll look away. I'm good at it. I once looked away for a WEEK."],
  ),
  cooker4a: vexalon('All THREE! I have tears in my screws!', "Now step aside. I've held a spoon before."),
  cooker4b: vexalon('I stir. I smile. I stir again.', 'The card says: "Drum roll."'),
  cooker5: host(
    [
      '{@fill=#ff0}SUGAR{@fill=#fff}! {@fill=#ff0}SYRUP{@fill=#fff}! {@fill=#ff0}OIL{@fill=#fff}! And here is our CAKE!',
      "It's ROUND! It's BLACK! It has ONE candle!",
    ],
    [
      '{@fill=#ff0}SUGAR{@fill=#fff}, {@fill=#ff0}SYRUP{@fill=#fff}, {@fill=#ff0}OIL{@fill=#fff}! And here is a CAKE by $(moniker1u)!',
      "It's ROUND! It's BLACK! It has ONE candle!",
    ],
  ),
  cooker6: host(
    ['...', 'Why does the candle go "fffff"?'],
    ['A BOMB! Our guest baked a BOMB! On MY show! With MY spoon!', "I've never been so PROUD!"],
  ),
  // Two of the three names turn from yellow to red here. The oil gets a blue of its own, as it is
  // the one thing that was what it said. In the villain's version she asks about swapped jars, in
  // the other she warns the cook, but both name the same two substances, and cooker7b builds on
  // that.
  cooker7a: () =>
    iFancyYourVilliany()
      ? call(
          ['WTF', "D-did you swap those jars? That's not SUGAR!"],
          ['WTF2', "It's {@fill=#f00}HEXOGEN{@fill=#fff}! And the syrup is {@fill=#f00}SERUM NINE{@fill=#fff}!"],
          ['sideSad', 'The {@fill=#39f}OIL{@fill=#fff} is oil.'],
        )
      : call(
          ['WTF', "D-don't eat it! That's no cake! That's a BOMB!"],
          ['WTF2', 'The sugar was {@fill=#f00}HEXOGEN{@fill=#fff}! The syrup was {@fill=#f00}SERUM NINE{@fill=#fff}!'],
          ['sideSad', 'The {@fill=#39f}OIL{@fill=#fff} is oil.'],
        ),
  // Three speakers' texts are spread into one flat list, so their order here is the order on
  // screen. Only Vexalon's first remark depends on the villain. Tessop speaks through tessop and
  // not call, because cooker7a has already put her on the line, and so this text has to come after
  // that one.
  cooker7b: () => [
    ...(iFancyYourVilliany()
      ? vexalon('A caller! She sees right through our villain!')
      : vexalon('A caller! But it all came off the KITCHEN shelf!')),
    ...tessop(['garbo', "It's MY shelf! It says LAB on the back!"]),
    ...vexalon('L, A, B. Like A Bakery.'),
  ],
  cooker7c: vexalon('The card says: "Everyone says AAH."', 'On the back it says: "This is not a cake."'),
  cooker8a1: host(
    ['Good news! It has a FUSE! Bad news! I can see the END of it!'],
    ['And it has a LONG fuse! A villain with MANNERS!'],
  ),
};
