/*
 * Gives the text for signs and things in the puzzle rooms and halls of the Foundry, each as a
 * function under its key. Plain entries are tables of variants that sights turns into functions.
 * Where the state of the run needs a decision of its own, a function here makes it: guarded for
 * Fexa's signs, creamSign for the ice cream, and the two in companions for whoever comes along.
 * All of these ask about the run when they are read, so nothing about it is fixed while the module
 * loads.
 */
import { hasCartStayed } from '#content/common/story/cart';
import { isBimmHushed, isKilled, isOver, isRescue } from '#content/common/story/run';
import { bimm, look, sights, tavrin, tell, think } from '../lines';

/**
 * These four are kept apart from the other signs because they are not exported as they are: works
 * passes each through guarded first. That is also why none of them has a dead text, as the words
 * for Fexa's death are given to guarded instead. In remark and beside the first string names a
 * face and the second is what is said, while in usual both strings are text. Swapping the two in a
 * remark would put the name of a face into the box.
 */
const post = sights({
  f_fexa1: {
    rescued: 'GUARD DOG. You look around for her. You were looking forward to it.',
    remark: ['smirkHappy', 'Stand still! No, wait. That was the other dogs.'],
    beside: ['smirk', 'A guard dog. Let her guard.'],
    moving: ['GUARD DOG, says the sign.', 'NOT ON DUTY. PLEASE PET.'],
    usual: ['The sign says: GUARD DOG AHEAD.', 'SHE HAS SEEN YOU.'],
  },
  f_fexa3: {
    rescued: 'SHE IS COUNTING TO TEN. You count along.',
    beside: ['focusSide', 'She gives us ten seconds. We need none.'],
    usual: ['The sign says: SHE IS COUNTING TO TEN.', 'THAT IS ONLY FAIR.'],
  },
  f_fexa5: {
    rescued: 'SHE ONLY KNOWS FIVE. You say six for her.',
    remark: ['kawaii', 'I tried to teach her six. She buried it.'],
    beside: ['ohReallyClosed', 'She can only count to five. Then it is five.'],
    usual: ['The sign says: SHE CAN ONLY COUNT TO FIVE.', 'SORRY.'],
  },
  f_fexa_sign: {
    rescued: 'You sign below. NO LEAVES.',
    remark: ['smirkHappy', 'She spoke to a leaf for an hour. It confessed.'],
    beside: ['plain', 'She has checked every room. She never found anything like us.'],
    usual: ['The sign says: GUARD FEXA HAS CHECKED THIS ROOM.', 'RESULT: IT IS A ROOM.'],
    again: 'You check, too. She was right.',
  },
});

/** What Fexa's signs say once nobody charges at anybody there. */
const guarded = (sign: () => string[], after: string) => (): string[] =>
  isKilled('foundry_fexa') && !isRescue() ? tell(after) : sign();

/**
 * Each entry has at least rescued and usual, and the other variants are there where a sign has
 * something special to say. The dead texts are about the captain, as on wallsign4 and f_hub_sign,
 * so they do not suit the loss of somebody else. The moving texts belong to the time when
 * everybody leaves. Some numbers are told more than once and have to change together: the drawing
 * has nine arms, you have two, so again says seven short. The six pylons of f_puzzle3_sign come up
 * in rescued, beside and usual.
 */
const signs = sights({
  f_armor_sign: {
    rescued: 'HAVE YOU SEEN THIS HUMAN? You check YES.',
    remark: ['kawaii', 'Horns! They have drawn the wrong one of us.'],
    beside: ['smirk', 'They are looking for us. They cannot draw.'],
    dead: 'HAVE YOU SEEN THIS HUMAN? asks the notice. Nobody is asking anymore.',
    moving: ['HAVE YOU SEEN THIS HUMAN? asks the notice.', 'Everybody has checked YES.'],
    usual: ['HAVE YOU SEEN THIS HUMAN? asks the notice.', 'The human in the drawing has nine arms.'],
    again: 'You count your arms. Seven short. You should be safe.',
  },
  f_puzzle1_sign: {
    rescued: "You push a pylon, for old times' sake. It sighs.",
    remark: ['smirkHappy', 'They complain when they are pushed. I thought that was me.'],
    beside: ['plain', 'Push, and throw the switch. The light will do as it is told.'],
    usual: ['PUSH THE PYLONS SO THE LIGHT REACHES ITS MARK. THEN THROW THE SWITCH.', 'PUSH KINDLY.'],
  },
  f_puzzle2_sign: {
    rescued: 'Each pylon has had a turn. You pat the last one.',
    beside: ['focusSide', 'It says that all of them have to take part. So they will.'],
    usual: ['The sign says: THE LIGHT HAS TO VISIT EVERY PYLON.', 'OTHERWISE THEY SULK.'],
  },
  f_puzzle3_sign: {
    rescued: 'Six pylons. They look tired, and proud.',
    remark: ['exhaust', 'I never solved this one. I told everybody I had no time.'],
    beside: ['ohReally', 'Six of them. Somebody wants us to stay.'],
    usual: ['SIX PYLONS, TWO LIGHTS. FOUR OF THEM ONLY GO IN CIRCLES.', "WE'VE ALL HAD DAYS LIKE THAT."],
  },
  f_path1: {
    rescued: 'LAST PUZZLE AHEAD. It is behind you now.',
    beside: ['plainClosed', 'One more puzzle. They are running out of ideas.'],
    usual: ['The sign says: LAST PUZZLE AHEAD.', 'PEOPLE HAVE SOLVED IT.'],
  },
  f_path2: {
    rescued: 'IT WAS TWO PEOPLE. You wonder who.',
    remark: ['nervous', 'Not me. I held the list.'],
    beside: ['plain', 'Two people, in a hundred years. Nobody here is in a hurry.'],
    usual: ['The second sign says: IT WAS TWO PEOPLE.', 'ONE OF THEM BUILT IT.'],
  },
  f_path3: {
    rescued: 'THE OTHER ONE LEANED ON IT. You lean on the wall.',
    beside: ['plainClosed', 'Leaning. We could do that.'],
    usual: ['The third sign says: THE OTHER ONE LEANED ON IT.', 'WE COUNTED THAT.'],
  },
  wallsign4: {
    rescued: 'You drink some water. You have been told.',
    remark: ['sade1', 'She read this every day. A cup would not have suited the song.'],
    beside: ['focusSide', 'Heat ahead. It will not trouble us. She wears armor.'],
    dead: 'HOT AHEAD, says the sign. The captain knew.',
    moving: ['HOT AHEAD, says the sign.', "The captain's cup hangs beside it now. It has been used."],
    usual: ['The sign says: HOT AHEAD. DRINK SOMETHING.', 'Below, in pencil: ARMOR IS NOT A DRINK.'],
  },
  f_entrance_sign: {
    rescued: 'KEEP OFF THE GRASS. You go around it, this once.',
    remark: ['nervous', 'I hid in there once, for a whole day. The grass knew.'],
    beside: ['focusSide', 'Tall grass. Somebody could stand in it and listen.'],
    moving: ['The sign says: KEEP OFF THE GRASS.', 'The grass is waving goodbye, or there is a draft.'],
    usual: ['The sign says: KEEP OFF THE GRASS.', 'The grass is taller than you.'],
    again: 'Something rustles. You were breathing.',
  },
  f_error_sign: {
    rescued: 'The screen still shows the error. You wave at it.',
    remark: ['smirkHappy', 'I pressed one button. One! It has looked like that for ninety years.'],
    beside: ['ohReallyClosed', 'A warning. It does not say of what. It will find out.'],
    moving: ['The sign says: THE SCREEN SHOWS AN ERROR.', "NOW IT'S SOMEBODY ELSE'S PROBLEM."],
    usual: ['The sign says: THE SCREEN SHOWS AN ERROR.', 'THE ERROR IS THE SCREEN.'],
  },
  f_path_sign: {
    rescued: 'You take your break. Nobody is counting the minutes.',
    remark: ['kawaii', 'Sit! I have always wanted to take a break from something.'],
    empty: 'The sign says: TAKE YOUR BREAK HERE. Everybody has.',
    moving: ['The sign says: TAKE YOUR BREAK HERE.', 'Somebody took one, and packed the chair.'],
    usual: ['The sign says: TAKE YOUR BREAK HERE.', 'The floor is worn by people who almost did.'],
    again: "You take a short one. It's very good.",
  },
  f_pacing_sign: {
    rescued: 'ALMOST THERE. You have been told that before, and it was true.',
    beside: ['focus', 'Almost there. Do not run now. It looks eager.'],
    dead: 'ALMOST THERE, says the sign. Nobody is singing.',
    usual: ['The sign says: ALMOST THERE.', 'IF YOU HEAR SINGING, PLEASE WAIT FOR THE END OF THE VERSE.'],
  },
  f_backsign: {
    rescued: 'The sign still says OTHER SIDE. You trust it.',
    remark: ['kawaii', 'The other side says so, too. I ran around to look.'],
    beside: ['ohReallyClosed', 'The back of a sign. We are not missing anything.'],
    usual: ['You see the back of a sign.', 'OTHER SIDE, it says.'],
    again: "You lean over. You can't see the other side. You can see a long way down.",
  },
  f_hub_sign: {
    rescued: 'You know the way to everybody. Nobody is home.',
    remark: ['smirkHappy', 'I turned the arrows at night. Somebody always put them back.'],
    beside: ['plain', 'Three ways, and somebody at the end of each. How tidy.'],
    empty: 'Three arrows. There is nobody at the end of any of them.',
    dead: 'UP: THE CAPTAIN, says the sign. Her lamps are still on.',
    moving: ['UP: THE CAPTAIN. DOWN: GHOSTS AND SNAILS.', 'A new arrow points at the ceiling: ALL OF THEM.'],
    usual: ['UP: THE CAPTAIN. DOWN: GHOSTS AND SNAILS. RIGHT: WAY OUT.', "PLEASE DON'T MIX THEM UP."],
  },
});

/**
 * An again text is for whoever looks a second time, and it takes up what usual has said. At the
 * window usual ends with one crystal being late, and again says that it has caught up, which means
 * nothing without the first line. Whoever rewords one should read the other. The order in which
 * the variants are written differs between entries, as at f_cheesetable, where beside comes before
 * rescued.
 */
const things = sights({
  f_lobbywindow: {
    rescued: 'You wipe the pane with your sleeve. More crystals.',
    remark: ['grateful', 'That one waved. I am nearly sure that it waved.'],
    beside: ['focus', 'Crystals. They go up and down. They never go anywhere.'],
    usual: ['Through the window you watch crystals go up and down.', 'One is late.'],
    again: 'It has caught up.',
  },
  f_cheesetable: {
    beside: ['huh', 'That table was something else just now. So were we.'],
    rescued: 'You keep an eye on the cheese.',
    moving: ['A table with some cheese.', 'Nobody wants to be on a ship with it.'],
    usual: ['A table with some cheese on it.', "For a moment it wasn't."],
    again: 'You look away, and back. Cheese. You look away. You look back very fast. Cheese.',
  },
  f_telescope: {
    rescued: 'You look through the telescope. One star is moving. It is theirs.',
    remark: ['grateful', 'Let me see. Let me see! ...They have curtains.'],
    beside: ['focusSide', 'We need nothing to look up to.'],
    moving: ['A telescope.', 'You can see where everybody is going.'],
    usual: ['The telescope has one short leg.', 'It looks at everything with its head tilted.'],
    again: 'You tilt your head, too. The room looks friendlier.',
  },
  fstatue: {
    rescued: 'You put your hands over your eyes, too. You count to three.',
    remark: ['sade1', 'Somebody made me count. It was always my turn to hide.'],
    beside: ['plainClosed', '...We do not know him.'],
    usual: ['A stone boy with horns, hands over his eyes.', 'He has been counting for a long time.'],
    again: "You look where he would look if he stopped. There's nothing there yet.",
  },
});

/** Bimm helps by standing on something, and by looking at something. */
const companions = {
  // Rescue is asked first, because then it is Tavrin who stands on the button and Bimm's mood does
  // not matter. Otherwise a hushed Bimm has one line and a cheerful one has two. Each pair is a
  // face and the words that go with it, so a further line needs a pair of its own.
  f_statue_bimm: () =>
    isRescue()
      ? tavrin(['smirkHappy', 'I am standing on it. You take the other one. As always.'])
      : isBimmHushed()
        ? bimm(['huh', "I'm standing on it. I can do that. Standing."])
        : bimm(
            ['starstruck', "I'm standing on it! First button I ever stood on by myself!"],
            ['huh', "There's another one over there and it looks sort of lonely?"],
          ),
  // Here Bimm speaks in either case, and there is no variant for a rescue. Both versions mention
  // the waving, but the hushed one leaves out that it still goes on.
  f_view: () =>
    isBimmHushed()
      ? bimm(
          ['huh', 'A whole city. They all got up this morning.'],
          ['side', 'My mom says I waved at it before I could walk.'],
        )
      : bimm(
          ['starstruck', "A whole city! And I'm looking at it and it doesn't even know!"],
          ['aww', 'My mom says I waved at it before I could walk. I still do. See?'],
        ),
};

/** Frostello's picture of an ice cream, or the plain sign that hangs there without him. */
function creamSign(): string[] {
  // The first case that fits wins, so the order matters. A rescue comes before the rest, whatever
  // has become of the cart or the story in that run.
  if (isRescue()) return think('GONE UP. You follow the drips until they stop.');
  // Asked before isOver, so that a run that is over, but in which the cart stayed, reads RESERVED
  // and does not send anybody after the drips.
  if (hasCartStayed()) return tell('RESERVED FOR ICE CREAM, says the sign. It still is.');
  // Reached only if the cart has not stayed.
  if (isOver()) return look('GONE UP, says the sign.', 'FOLLOW THE DRIPS.');
  return look('The sign says: 21 FLAVORS.', 'The small print: SO FAR, ONE.');
}

/**
 * The signs in post are not spread like the others but listed one by one with the text that
 * replaces them. If Fexa is killed and this is no rescue, f_fexa5 says that nobody counts anymore;
 * in a rescue it goes back to what post has for it. A new entry in post stays unread until it is
 * listed here, too. No key appears in two of the tables, so the order of the spreads makes no
 * difference.
 */
export const works = {
  ...signs,
  ...things,
  ...companions,
  f_creamsign: creamSign,
  f_fexa1: guarded(post.f_fexa1, 'GUARD DOG AHEAD, says the sign. Somebody should take it down.'),
  f_fexa3: guarded(post.f_fexa3, 'The sign says: SHE IS COUNTING TO TEN. You listen.'),
  f_fexa5: guarded(post.f_fexa5, 'Nobody here counts anymore.'),
  f_fexa_sign: guarded(post.f_fexa_sign, 'GUARD FEXA HAS CHECKED THIS ROOM. There is a date. It is the last one.'),
  // The call to look waits until somebody reads this, like the other calls to look here.
  sleepingdogs: () => look('A guard dog. She is running in her sleep.', "She's winning."),
};
