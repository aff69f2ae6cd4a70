// Those who live in the halls behind the opera, and those who eat there.
import { isKillingRoute, isRescue } from '#content/common/story/run';
import { beside } from '#content/common/text/sights';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { adultEvac, areGuardsBeaten, areGuardsDead } from '../../../story';
import { chat } from '../../chat';
import { resident, tell, think } from '../../lines';

/** Whether the player has been seen on stage. A player who comes by taxi has missed it, and so have the guests. */
const wasOnStage = () => !SAVE.data.b.ubershortcut;
/** Glimwyrm, the drakes' son, makes jokes in the fog, or doesn't anymore. If everybody packs, he had only run away. */
const isSonGone = () => SAVE.data.b.s_state_rimewyrm;

export const firstFloor = {
  /** A small scorpion with a tray, too young to be told. */
  a_scorvin: chat({
    usual: [
      () =>
        wasOnStage()
          ? resident(
              'What happened at the opera? I bring the drinks in, and they all stop talking!',
              'You were IN it! Was there kissing? Was there a bill?',
            )
          : resident(
              "What's going on downstairs? I bring the drinks in, and they all stop talking!",
              "You don't know, either? How old are you?",
            ),
      resident("I'm nine and three quarters! I've carried worse things than a secret!"),
    ],
    after: [
      resident("The show's over! Where does a show GO when it's over?", 'Does it have a home?'),
      resident("When I'm ten, I'll ask again. I wrote it down."),
    ],
    silent: resident('They all whisper. Even the ones who never whisper.', "I don't want to be told anymore."),
    over: [
      resident('They told me! They told me everything!', 'It was mostly about luggage.'),
      resident('There was something about the sky, too. I asked to hear that part again.'),
    ],
  }),
  /** Fumarel, a small blue flame, who is sorry. */
  a_fumarel: chat({
    usual: [
      resident(
        "I'm so sorry about the curtain. And the rug. And the other curtain.",
        "It was Fulgrin. I'd just like someone to say it's all right.",
      ),
      resident("It's all right? Oh, thank you!", "I'll tell the rug."),
    ],
    missing: resident("I'm sorry.", "I don't know what for. It's just so quiet, and I'm sorry."),
    after: [
      resident('I wrote to the studio. Nothing was on fire, so I said sorry for that.'),
      resident("They'd been looking forward to it so much."),
    ],
    over: [
      resident('The new planet has a sea, they say. A whole sea!', 'I already apologized to it.'),
      resident("It hasn't answered. It's so far away. I'm sorry to keep you."),
    ],
  }),
  /** A rope that burns at one end. */
  a_fulgrin: chat({
    usual: [
      resident(
        'I was just LOOKING at the curtain! With my HEAD!',
        'All I want is a room with stone furniture. They put me in the one with the HAY!',
      ),
      resident('Is it warm in here? Wherever I go, it gets warm!'),
    ],
    missing: resident('It used to be warm in here. I thought that was me.'),
    after: [
      resident("The last show had fireworks! And they didn't ask ME!"),
      resident("I'd have done it for free. I do it for free all the TIME!"),
    ],
    over: [
      resident("I'm traveling in a METAL box! With the SPOONS!", 'STONE furniture, and METAL friends!'),
      resident('Fumarel has the box next door. I can hear the apologies.'),
    ],
  }),
};

export const diningHall = {
  /** Grivena, a tureen with a face, who is the counter and the evening's dish. Nobody may be there to say it. */
  a_foodreceptionist() {
    if (isRescue()) return think('The counter. Nobody is behind it.');
    if (isKillingRoute())
      return beside('a_foodreceptionist', ['plainClosed', 'Nobody. Then we shall not need a table.']);
    if (adultEvac()) return tell('Nobody is behind the counter. The lids are still warm.');
    return welcome();
  },
  /** The drake father can't get to the end of his son's joke. */
  a_drakedad: chat({
    usual: [
      () =>
        isSonGone()
          ? resident("I've ordered for three. I always do.", "Our son didn't call on Sunday. He had a new joke.")
          : resident(
              'Our son is a comedian! He calls on Sundays! A Gyrolla walks into a... HA HA HA!',
              "We've never gotten to the end of one. I'd really love to know how they END!",
            ),
      () =>
        isSonGone()
          ? resident("It's all right. I remember how they begin.")
          : resident('...into a... into a LAMP SHOP! HA HA! No, wait, I need to sit down!'),
    ],
    missing: () =>
      isSonGone()
        ? resident('My wife went out to look for our son.', "I'm keeping the table. I can see the door from here.")
        : resident('I went upstairs to see if my wife was all right.', 'She let me win at chess. She never does that.'),
    silent: resident('I know how a joke begins.', "I don't feel like beginning one tonight."),
    over: [
      () =>
        isSonGone()
          ? resident("My wife went out and found our son! They're saving me a seat!", "He isn't telling jokes yet.")
          : resident("He has a joke for the trip! It's as long as the TRIP!", 'A Gyrolla... HA HA HA!'),
      () =>
        isSonGone()
          ? resident('So I called and told HIM one. I got stuck in the middle.', 'He told me how it ENDS!')
          : resident("We'll hear the end of it in ORBIT! My wife has brought a pillow to scream into!"),
    ],
  }),
  /** Ulmeric, a very small owl with a thimble on, who chairs committees that nobody has called. */
  a_ulmeric: chat({
    usual: [
      resident(
        'Order! The committee on napkins is in session. I need one more member.',
        'You have hands? Then I assume one of them is up.',
      ),
      resident('Carried! By two votes against the soup.', 'The soup may appeal.'),
    ],
    after: [
      resident('The committee on what to watch at eight has met.', "There's nothing on. We all agreed. It was awful."),
      resident('I move that someone says something.'),
    ],
  }),
  /** The oni, a drum with horns, who looks furious, and isn't. */
  a_oni: chat({
    usual: [
      resident("I'm not ANGRY! That's my FACE!", 'I have a table for TWO! I just want someone to sit DOWN!'),
      () => {
        if (areGuardsDead())
          return resident(
            'Two guards used to have that table. One soup, two spoons.',
            "No one sits there now. I'm not telling anyone to.",
          );
        if (!wasOnStage() || SAVE.data.n.plot < at.secondGuards)
          return resident("You're still here! I'm SMILING! It's farther IN!");
        return resident(
          areGuardsBeaten()
            ? 'Two guards just LEFT! One had hurt his hand! The other one held his SPOON!'
            : 'Two guards just LEFT! They held hands under the table! They thought no one SAW!',
          "I'm SMILING! It's farther IN!",
        );
      },
    ],
    after: [
      resident("Now that there's no show at eight, people eat with each OTHER!", 'Someone asked me for the SALT!'),
      resident('I gave it to him! I gave him ALL of it!'),
    ],
  }),
};

const welcome = chat({
  usual: [
    resident(
      'Good evening! Tonight we have soup, or the other soup.',
      "Please don't lift my lid. I've always wanted to be a surprise.",
    ),
    resident("It's soup. There. Now I've said it."),
  ],
  missing: resident('Good evening. Sit wherever you like.', 'I mean that. Every table is free.'),
  over: [
    resident("It's the last supper in this house! I put in everything!", 'There was a clock. It may be al dente.'),
    resident("Take a bowl for the road. Take me. I'm one."),
  ],
});
