// Glimwyrm lives for one laugh. Once one of them has been killed the next, Rimewyrm, tells the same jokes, and they end
// differently.
import { isTavrinAlong } from '#content/common/story/run';
import { battler } from '#framework';
import { SAVE } from '#game/save';

/** What is said in the one form and in the other. */
const both = (warm: string[], cold: string[]) => (): string[] => (SAVE.data.b.s_state_rimewyrm ? cold : warm);

/** What is said depends on whether it sulks, which a laugh can't mend. */
const unlessSulking = (usual: () => string[], sulking: () => string[]) => (): string[] =>
  battler.target?.vars.heckled ? sulking() : usual();

/** Beside a killer, Tavrin does the talking. */
const unlessTavrin = (usual: () => string[], tavrin: string) => (): string[] => (isTavrinAlong() ? [tavrin] : usual());

/**
 * The helpers nest because each returns a function and the outer two expect functions: the outer
 * one chooses a branch and only then calls it. If Tavrin is along, act_check gives his line and
 * never gets to the question of which form it is. For jokeTalk1, a heckled target and a set
 * s_state_rimewyrm lead through sulking to the cold line, "You don't mean it." Without a target,
 * heckled counts as unset and the usual line is used. The order of arguments carries the meaning:
 * warm before cold, usual before sulking. Swapped arrays would still compile, and give each form
 * the other's words.
 */
export const glimwyrm = {
  // A name is a single string, so it can't go through both, which returns arrays. It asks the same
  // flag, though, and has to: the narration spells out Glimwyrm or Rimewyrm by hand, and a
  // different condition here would let the name and the text disagree. Since nothing is
  // remembered, a change of the flag shows in the name and in the lines from the next call on.
  // Code that shows names has to call this one, where the other opponents have a plain string.
  name: () => (SAVE.data.b.s_state_rimewyrm ? '* Rimewyrm' : '* Glimwyrm'),

  act_check: unlessTavrin(
    both(
      ['<32>{#p/story}* GLIMWYRM - ATK 10 DEF 2\n* Lives for one laugh. Has its joke ready.'],
      ['<32>{#p/story}* RIMEWYRM - ATK 10 DEF 2\n* Tells the same jokes. Somebody is missing from them.'],
    ),
    '<32>{#p/tavrin2}* It collects laughs. You used to give them away.',
  ),
  act_check2: both(
    ["<32>{#p/story}* GLIMWYRM - ATK 10 DEF 2\n* Still smiling. It thinks you'll get it in a moment."],
    ["<32>{#p/story}* RIMEWYRM - ATK 10 DEF 2\n* Isn't surprised."],
  ),
  act_check3: both(
    ['<32>{#p/story}* GLIMWYRM - ATK 10 DEF 2\n* Blushes. Wonders if that was a joke.'],
    ["<32>{#p/story}* RIMEWYRM - ATK 10 DEF 2\n* Didn't know ice could blush."],
  ),
  act_check4: both(
    ['<32>{#p/story}* GLIMWYRM - ATK 10 DEF 2\n* Somebody laughed. It has written down the time.'],
    ['<32>{#p/story}* RIMEWYRM - ATK 10 DEF 2\n* Somebody agreed. That was all.'],
  ),
  act_flirt: [
    "<32>{#p/human}* (You say it's the best hat on this road.)",
    '<32>{#p/story}* Somebody under it says thank you.',
  ],

  // The jokes. Rimewyrm knows them all, but for the endings.
  idleTalk1: both(
    ["<11>{#p/basic}{~}Why's the road tired? It runs!"],
    ["<11>{#p/basic}{~}Why's the road tired? They ran."],
  ),
  idleTalk2: both(['<11>{#p/basic}{~}A sock walks in. Just one!'], ['<11>{#p/basic}{~}A sock walks in. Just one.']),
  idleTalk3: both(["<11>{#p/basic}{~}Knock, knock! It's fog!"], ['<11>{#p/basic}{~}Knock, knock. ...Fog.']),
  idleTalk4: both(['<11>{#p/basic}{~}Two bells walk in. Ding dong!'], ['<11>{#p/basic}{~}Two bells walk in. Ding.']),
  idleTalk5: both(["<11>{#p/basic}{~}What's late and gray? Dad!"], ["<11>{#p/basic}{~}What's late and gray? Help."]),
  idleTalk6: both(['<11>{#p/basic}{~}This hat was a dare. I won!'], ['<11>{#p/basic}{~}This hat was a dare. He won.']),
  idleTalk7: both(["<11>{#p/basic}{~}I know a long one! It's over."], ['<11>{#p/basic}{~}I know a short one. It was.']),

  // Laughing, or agreeing: after a compliment, before there was a joke, at the first one, and again.
  jokeText0: both(
    ['<32>{#p/human}* (You laugh.)', '<32>{#p/story}* Glimwyrm wonders if the compliment was the joke.'],
    ['<32>{#p/human}* (You agree.)', '<32>{#p/story}* Rimewyrm asks with what. You only liked its hat.'],
  ),
  jokeText1: unlessSulking(
    both(
      ['<32>{#p/human}* (You laugh.)', "<32>{#p/story}* A little early. Glimwyrm hadn't opened its mouth."],
      ['<32>{#p/human}* (You agree.)', "<32>{#p/story}* Rimewyrm hasn't said anything yet."],
    ),
    both(
      ['<32>{#p/human}* (You laugh.)', '<32>{#p/story}* Glimwyrm can tell a laugh from a sorry.'],
      ['<32>{#p/human}* (You agree.)', '<32>{#p/story}* Rimewyrm has heard what you think.'],
    ),
  ),
  jokeText2: both(
    [
      "<32>{#p/human}* (You laugh. You didn't mean to.)",
      "<32>{#p/story}* Glimwyrm forgets the next joke. It doesn't need one.",
    ],
    ["<32>{#p/human}* (You say it's true.)", '<32>{#p/story}* You can hear the ice on the hat crack.'],
  ),
  jokeText3: both(
    ['<32>{#p/human}* (You laugh again.)', '<32>{#p/story}* Glimwyrm thanks you. So does the hat, a little later.'],
    ['<32>{#p/human}* (You nod.)', '<32>{#p/story}* Rimewyrm is relieved. Nobody has to be funny.'],
  ),
  jokeTalk0: both(['<11>{#p/basic}{~}Was it the hat?'], ["<11>{#p/basic}{~}It's just a hat."]),
  jokeTalk1: unlessSulking(
    both(["<11>{#p/basic}{~}Wait! I haven't told it!"], ["<11>{#p/basic}{~}I haven't said it yet."]),
    both(["<11>{#p/basic}{~}You're just being nice."], ["<11>{#p/basic}{~}You don't mean it."]),
  ),
  jokeTalk2: both(['<11>{#p/basic}{~}Dad never laughs at that!'], ['<11>{#p/basic}{~}My friend never got to finish.']),
  jokeTalk3: both(["<11>{#p/basic}{~}Mom laughs. But she's my mom!"], ['<11>{#p/basic}{~}Mom asks who tells it now.']),
  jokeTalk4: both(['<11>{#p/basic}{~}Again! No, leave it perfect!'], ["<11>{#p/basic}{~}That's enough. Thank you."]),

  // The player tells one.
  punText1: ['<32>{#p/human}* (You tell the one about the duck. You do the duck.)'],
  punTalk1: both(["<11>{#p/basic}{~}Ha! I'm telling Dad!"], ['<11>{#p/basic}{~}Ha.']),
  punTalk2: both(['<11>{#p/basic}{~}Do the duck again!'], ['<11>{#p/basic}{~}My friend would like that.']),
  punTalk3: both(['<11>{#p/basic}{~}Good! Too good! My turn!'], ['<11>{#p/basic}{~}The duck gets home. Good.']),

  heckleTalk1: both(['<11>{#p/basic}{~}Fine. YOU tell one.'], ['<11>{#p/basic}{~}Go on. I know.']),
  heckleTalk2: both(['<11>{#p/basic}{~}The fog ate the end.'], ['<11>{#p/basic}{~}Say that to his hat.']),
  heckleTalk3: both(['<11>{#p/basic}{~}That one took me all week.'], ["<11>{#p/basic}{~}I don't cry. It freezes."]),
  heckleText1: both(
    [
      "<32>{#p/human}* (You say you've heard that one.)",
      '<32>{#p/story}* So has Glimwyrm. It hoped it was the only one.',
    ],
    ['<32>{#p/human}* (You tell it to stop.)', '<32>{#p/story}* Rimewyrm keeps going, more quietly.'],
  ),
  heckleText2: both(
    ['<32>{#p/human}* (You shout out the ending.)', '<32>{#p/story}* Glimwyrm says it, too, a little later.'],
    ["<32>{#p/human}* (You say nobody's listening.)", "<32>{#p/story}* Rimewyrm says it knows who isn't."],
  ),
  heckleText3: both(
    ['<32>{#p/human}* (You boo.)', "<32>{#p/story}* Glimwyrm says good night to everybody. That's you."],
    ['<32>{#p/human}* (You tell it to go home.)', "<32>{#p/story}* Rimewyrm asks who'd be there."],
  ),

  flirtTalk1: ['<11>{#p/basic}{~}Is that the joke? I like it!'],
  flirtTalk2: ['<11>{#p/basic}{~}NOW you like the hat.'],

  status1: both(
    ['<32>{#p/story}* Glimwyrm has a joke for you, and room for one laugh.'],
    ['<32>{#p/story}* Somebody steps out of the fog. You know the joke.'],
  ),
  randStatus1: both(
    ['<32>{#p/story}* Glimwyrm tells a joke and watches your mouth.'],
    ['<32>{#p/story}* Rimewyrm tells a joke without looking up.'],
  ),
  randStatus2: both(
    ["<32>{#p/story}* Glimwyrm laughs first, to show you how it's done."],
    ["<32>{#p/story}* Ice ticks on Rimewyrm's hat, like slow clapping."],
  ),
  randStatus3: both(
    ['<32>{#p/story}* Glimwyrm has more jokes than claws. One laugh would stop it.'],
    ['<32>{#p/story}* The pause after each joke is getting longer.'],
  ),
  randStatus4: both(
    ['<32>{#p/story}* Somewhere in the fog, nobody laughs.'],
    ['<32>{#p/story}* It smells like snow. There is no snow.'],
  ),
  randStatus5: both(
    ["<32>{#p/story}* One laugh would do. It doesn't have to be a big one."],
    ["<32>{#p/story}* It isn't funny. It would help if somebody agreed."],
  ),
  jokeStatus: both(
    ['<32>{#p/story}* Glimwyrm is so happy that it has stopped being funny.'],
    ["<32>{#p/story}* Water drips from Rimewyrm's hat."],
  ),
  jokeStatus2: both(
    ['<32>{#p/story}* Glimwyrm tells the fog about you.'],
    ['<32>{#p/story}* Nobody says anything. A good silence.'],
  ),
  heckleStatus: both(
    ['<32>{#p/story}* Glimwyrm tells its next joke to a tree behind you. The tree lights up.'],
    ['<32>{#p/story}* Rimewyrm tells its next joke to a tree behind you. The tree stays dark.'],
  ),
  hurtStatus: unlessTavrin(
    both(
      ["<32>{#p/story}* Glimwyrm laughs. It's the only one."],
      ["<32>{#p/story}* There's a name in Rimewyrm's hat. It's somebody else's."],
    ),
    '<32>{#p/tavrin2}* It has one joke left. We will not wait for it.',
  ),
  genoStatus: both(
    ['<32>{#p/tavrin2}* It is waiting for us to laugh. Let it wait.'],
    ['<32>{#p/tavrin2}* The same joke. We have heard how it ends.'],
  ),
  genoStatus2: both(
    ['<32>{#p/tavrin2}* Now it is laughing for us.'],
    ['<32>{#p/tavrin2}* This one does not even expect it.'],
  ),
};
