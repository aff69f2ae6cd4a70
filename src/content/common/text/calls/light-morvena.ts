// Morvena is back in Orvald's house, where a kitchen door has marks on it. She has taken up the pencil again.
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import type { Facts, Guard } from './facts';
import { type Caller, click, morvena, ring } from './lines';

/** How tall the first of the guard was who is missing. */
const heights: Readonly<Record<Guard, string>> = {
  vesto: 'One guard is missing. He left a dent in the wall. I measured that.',
  lesserdog: 'One dog is missing. How tall was he? They said: it depends.',
  dogs: "A couple is missing. I'm told they would have shared a line.",
  greatdog: 'The biggest dog is missing. I measured the hole in the hedge.',
  fexa: 'One guard is missing. I measured the ring in her bathtub.',
  royalguards: 'Two guards are missing. Their armor stands so close, I drew one line.',
  sorvak: 'A magician is missing. I measured his hat. It moved.',
  somnard: 'A knight is missing. He never got up, so his line is on the floor.',
};

/** Who couldn't come to be measured. */
function missing({ firstDead, guards, kills, nerethLies, osbrick, vexalon }: Facts): string[] {
  // Gives each line the same face, so say('x') becomes morvena(['compassion', 'x']). The const
  // assertion keeps each pair a two-part tuple; without it the type would widen to a plain array
  // of strings.
  const say = (...lines: string[]) => morvena(...lines.map(line => ['compassion', line] as const));
  // Stands for a guard of 0 or 1, where nobody is left to hold up a hand.
  const hooks = 'For the guard, I used the coat hooks in their hall.';
  // Stands for a guard of 2 to 6, enough to have a friend who remembers the height.
  const hands = 'For some of the guard, a friend held up a hand. About this tall.';
  // With no kills at all the other facts are not looked at, and the one person who gets a mention
  // is hurt, not dead.
  if (kills === 0) return say("The captain can't stand up yet. I left her some room, near the top.");
  // A single death is put down to the captain only while nerethLies is false. With it true, one
  // kill falls through to the tests below and can end up counted as two.
  if (kills === 1 && !nerethLies) return say("The captain is missing. I measured her helmet. It isn't the same.");
  // Tested before Osbrick, so when both are missing she tells of the poster and leaves the cape
  // out.
  if (!vexalon) {
    // Opens all three answers of this branch; the size of the guard decides what follows.
    const poster = 'The man from the television is missing. I used his poster.';
    // Leaving early for 0 and 1 means the choice below has only guards of 2 or more to sort.
    if (guards < 2) return say(poster, hooks, "It made a very even row. I didn't care for that.");
    // Six guards still get the raised hands. Seven or more get the cousin, and the guard goes
    // unmentioned.
    return guards < 7
      ? say(poster, hands, 'They kept it up for quite a while.')
      : say(poster, 'His cousin held it for me. He shook, so the line is wide.');
  }
  // Reached only while Vexalon is there. The same fact later decides whether the tall young man
  // cooks with her or Gribb sets a third place, so the two passages agree.
  if (!osbrick) {
    // Comes first in each answer of this branch, ahead of anything about the guard.
    const cape = 'Gribb came with a cape. He held it up as high as he could.';
    // Coat hooks again for 0 or 1, here without the remark about the even row.
    if (guards < 2) return say(cape, hooks);
    // From 7 guards up the cape stands alone. A firstDead is not mentioned in that case, because
    // its test lies further down.
    return guards < 7 ? say(cape, hands) : say(cape);
  }
  // From here on both Vexalon and Osbrick are there, so the guard can have the answer to itself.
  if (guards < 2) return say(hooks);
  // Covers 2 to 6, which leaves the lines below with a guard of at least 7.
  if (guards < 7) return say(hands);
  // Names one guard even if several are gone. The table has an entry for each Guard, so a
  // firstDead that is set always finds its line.
  if (firstDead) return say(heights[firstDead]);
  // Number() turns the boolean into 0 or 1, so one kill with nerethLies true makes 2, as do two
  // kills with it false. A smaller sum does not get this far, because the first two tests have
  // already answered it.
  const gone = kills + Number(nerethLies);
  // Starts at 10, for example with 9 kills and nerethLies true.
  if (gone > 9) return say("So many are missing. I've started on the back of the door.");
  // Sums of 3 to 9 are a few. What remains is exactly 2, which is why the last line can give the
  // number outright.
  return gone > 2
    ? say('A few are missing. I left room between the others.')
    : say('Two are missing. I left room between the others.');
}

/**
 * The whole facts object goes on to missing(), while the branches here read the same values, so
 * who is measured and who is talked about afterwards come from one source. Lines outside the
 * branches have to hold for every mix of those values.
 */
export const light_morvena: Caller = facts => {
  // Here kills changes one line, and only while Vexalon is there: at 0 everybody is alive, which
  // matches the captain's gap near the top of the door in missing().
  const { guards, kills, osbrick, vexalon } = facts;
  // Any state other than unhurt counts as a quarrel. The result is used twice, for the greeting
  // and for the first words after it, so that soot on her sleeve is never followed by a peaceful
  // goodbye.
  const parted = SAVE.data.n.state_wastelands_morvena !== outcome.wastelands_morvena.unhurt;
  // The same limit that sends missing() to the coat hooks. One guard leaves a quiet house and a
  // pencil swinging on its string; two are enough for somebody to stand at the door and claim to
  // have grown.
  const isEmpty = guards < 2;
  return {
    a: [
      ...ring,
      ...(parted
        ? morvena(
            ['concern', "It's only me."],
            ['cutscene2', 'I still have soot on my sleeve from the day we fought.'],
            ['cutscene1', "It's nearly washed out. I was sorry about that."],
            ['concern', "Is that silly? It's quite silly."],
          )
        : morvena(
            ['concern', "It's only me."],
            ['cutscene2', "I thought I'd wait for you to call me. I had a book."],
            ['cutscene1', 'Then I had another book.'],
            ['concern', "I've run out of books, dear."],
          )),
    ],
    b: [
      ...morvena([
        'compassion',
        parted
          ? 'We quarreled, you and I. People do. Then they telephone.'
          : "When we parted, I went first. I looked back. You hadn't moved.",
      ]),
      ...morvena(
        ['concern', "Are you sitting down? You're in a spaceship. I suppose you are."],
        ['compassion', 'Orvald is taking six children home. He called before he left.'],
        ['compassionSmile', 'He had forgotten how. He said hello four times.'],
        ['cutscene2', 'So I came up, and there was his house. It used to be ours.'],
        ['WTF', 'He dusts three chairs. And the fourth? He sits in that one.'],
        ['cutscene1', 'They needed a queen, and I was the one with the broom.'],
        ['concern', "They bow. I say: straighten up, I can't see how tall you are."],
        ['compassion', 'Then I went into the kitchen, and there were the marks.'],
        ['compassion', 'Little lines on the door. One for each birthday.'],
        ['cutscene2', 'Tavrin at six. Tavrin at eight. Tavrin at ten.'],
        ['compassion', 'He stops at ten.'],
        ['WTF2', 'He stood on his toes for that one. I let him.'],
        ['compassionSmile', 'I thought: this door has waited long enough. I picked up the pencil.'],
        ['cutscene2', 'I measured them all. They stood in line down to the street.'],
        ['concern', 'Even a ghost. I asked him to hold still. He tried so hard.'],
      ),
      ...missing(facts),
      ...(vexalon
        ? morvena(
            ['cutscene2', 'They showed you to me on the television. You looked thin.'],
            ['concern', 'I turned it off. Then I turned it on again.'],
            [
              'concern',
              kills === 0
                ? 'Everybody is alive. You only walked past somebody.'
                : "They didn't show the rest. I asked to hear it all the same.",
            ],
          )
        : morvena(
            ['cutscene2', "There's no television. At dinner I ask about those I never met."],
            ['concern', 'At first nobody ate. Now they all talk with their mouths full.'],
            ['cutscene2', 'I allow it. How else would I get to know them?'],
          )),
      ...morvena(
        ['concern', "You'll want to know if I'm angry."],
        ['compassion', 'I was. I baked eleven pies. Nobody dared to say a word to me.'],
        ['compassion', 'Then I was only tired.'],
        ['compassionSmile', 'And then I went and looked at that door again.'],
      ),
      ...morvena([
        'concern',
        isEmpty
          ? 'The house is so quiet. I can hear the pencil swing on its string.'
          : "There's always somebody standing there who says they've grown.",
      ]),
      ...morvena(
        ['cutscene2', 'Do you know what I noticed?'],
        ['cutscene1', 'They all grew while nobody was looking.'],
        ['cutscene1', 'In spring I reached down to them. In fall I reached up.'],
        ['cutscene2', 'You never see it happen. You only come back with a pencil.'],
        ['cutscene1', "I think it's the same on the inside."],
      ),
      ...morvena([
        'concern',
        isEmpty
          ? "There aren't many left who'd measure you kindly. I'm one."
          : 'Some here measure you by what you did. I have my own pencil.',
      ]),
      ...morvena(
        ['compassion', 'I taught you how to open a door.'],
        ['compassion', 'I never told you that people live behind them.'],
        ['concern', 'That was my lesson to give. I put it off until tomorrow.'],
        ['cutscene2', 'I thought we had so many of those.'],
        ['compassionSmile', 'So here is tomorrow, dear. People live behind them.'],
        ['compassion', "They hear you knock. They're frightened, and they open it anyway."],
        ['cutscene2', "That's the whole lesson. There's no test."],
      ),
      ...(osbrick
        ? morvena(
            ['cutscene2', 'A tall young man cooks with me. The door was too short for him.'],
            ['concern', 'So we kept going, along the ceiling. He was so proud.'],
            ['compassion', "He asked me where your line is. I said: it's late."],
            ['concern', "He sharpens the pencil for you. There's hardly any left."],
          )
        : morvena(
            ['cutscene2', 'Gribb eats with me in the evening and sets a third place.'],
            ['concern', 'He never talks about his brother. He talks about spaghetti.'],
            ['compassion', 'Last night he asked me if a door can be made taller.'],
            ['concern', 'I said: we shall take out the ceiling.'],
          )),
      ...morvena(
        ['cutscene1', "There's a bare spot on the wood. It's about as high as my elbow."],
        ['cutscene2', 'I know how tall you are. I had my hand on your head once.'],
        ['concern', "But I won't draw you from memory."],
        ['compassion', 'I did that once, for somebody. It came out too small.'],
        ['compassion', "They always do, when they're gone."],
        ['cutscene1', "So you'll have to come and stand there yourself."],
        ['cutscene2', 'Shoes off. Heels against the wood. No tiptoes.'],
        ['concern', "I'll say: how you've grown! I say that to everybody."],
        ['cutscene1', "Sometimes it's true."],
        ['cutscene2', 'Go on, now. You have buttons to press. I hear them beeping.'],
        ['concern', 'Eat something. And put on a scarf.'],
        ['compassion', "The pencil's on its string."],
        ['cutscene1', "Light's on."],
      ),
      ...click,
    ],
  };
};
