// The double, who has told what there is to see all the way here, and may now say "I".
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { reunited } from '../examine/lines';
import { tell } from '../lines';

/**
 * A page is a fixed list if its words never change, and a function if they depend on the save. The
 * calls to tell outside a function run once, while the module loads, so a look at SAVE there would
 * be frozen at whatever it held then. The radio in the king's room and the plates and the brothers
 * in the dining room are functions for this reason. A function page returns the finished list, not
 * another function. The empty list that remarks puts at the end is a page of this type, too, and
 * stands for having nothing more to say.
 */
type Page = string[] | (() => string[]);

/** What the double has to say in one room, a page at a time. After the last one they are content to stand there. */
const remarks = (...pages: Page[]) => pager.create<string[], []>(0, ...pages, []);

/** The double tries to describe themselves as they would a chair. */
const bedroom = remarks(
  tell(
    'A child, standing on the rug. You can still see the rug.',
    'That is me. I thought I had better say so.',
    'For a long time I was only a remark. Now I have a front and a back.',
    'I keep being surprised by the back.',
    'The shape is yours. It was the only one I knew by heart.',
    "I'll be careful with it. I have seen what you do to the knees.",
  ),
  tell(
    'You are waiting to hear what I am. You do that with furniture.',
    'I described every chair on the outpost. I never had to describe myself.',
    'Give me a moment. I always need two sentences. The first is the hard one.',
  ),
  tell(
    "A ghost. No. That's a family, and I would have to be a cousin.",
    'A guest. No. Guests are asked. I came in on your boots.',
    'A voice. That was true until it grew feet.',
    'A hundred and eleven years old. Short for it.',
    "This is harder than chairs. Chairs don't listen in.",
  ),
  tell('A draft. Somebody left a child open.'),
  tell('A spare. Store in a dry place.'),
  tell('A boarder. Pays in remarks.'),
  tell(
    'That was your arm. It went in as far as the elbow.',
    'Nothing in there is loose. You can put the spanner away.',
  ),
  tell('It was kind of you to check.'),
  tell('A seeker, retired.', 'No. That only says what I did all day.'),
  tell('A long story. It stands where you can walk around it.'),
  tell(
    'You never stood this long in front of a lamp.',
    'I know that look. You think a part is missing, and you may have one on you.',
  ),
  tell('A child. There. That is the first sentence.'),
  tell("Now the second sentence. Don't watch."),
  tell('A child. Somebody...'),
  tell('A child. Somebody keeps coming back to see if they are still there.'),
);

/** The mirror doesn't show the double. The pencil does. */
const hall = remarks(
  tell(
    'A hall. It is the one room nobody means to be in.',
    'I know a good deal about them. I once spent three days in halls, calling.',
    'This one has a mirror. I tried it while you were asleep.',
    'It showed the wall. A fair likeness.',
    'There was one in the Outlands, too. It showed one of you.',
    'I was waving at the time.',
    'If anything ever noticed me, I thought, it would be glass.',
    'Then you began holding doors a little longer than you needed.',
    'About one child longer. I timed it.',
  ),
  tell(
    'A pencil, on a string. People here expect to get taller.',
    'I had two marks on a door in the Citadel. Nine and ten.',
    'Eleven was to be done after the presents. There was a game first.',
    'Tavrin always came out ahead. He counted the horns.',
    'Now he has started again. His wrists stick out of everything.',
    'You will shoot up, too. You eat like somebody with plans.',
    "I don't know what this shape does then. I only borrowed the one size.",
    "I expect I'll stay down here and learn your chin.",
    "It's no hardship. Somebody ought to know what is under the tables.",
  ),
  tell(
    'That is the pencil. I have already done the pencil.',
    "There's no need. It would only be your old mark over again.",
    "And you can't lay a book on my head. It would land on my feet.",
  ),
  tell('Heels to the wall, then. No, that is in the wall. There.'),
  tell("I am not stretching. I drift when I'm nervous."),
  tell('You are taking a long time over one line.'),
  tell(
    "It's a finger above your old mark. I seem to have been keeping up.",
    'Write the date. Leave some room above it.',
  ),
);

/**
 * The pages lean on each other and have to stay in this order. The second introduces the radio,
 * and the third and fourth speak of it only as "it" and "the plug". The third is a function
 * because it depends on SAVE.flag.n._deaths, and the test is for exactly 0: one death is enough to
 * get the other wording. That number is in SAVE.flag, beside the counters that heard.ts keeps over
 * all runs, and not in SAVE.data. Both wordings end on the better radio, so the page about the
 * dusty plug can follow either.
 */
const kingsRoom = remarks(
  tell(
    "The king's room. He snores like a ferry coming in.",
    'I fell asleep to that for three years, through two walls.',
    'On my first night he sat outside my door, in case I wanted anything.',
    'I wanted him to come in. Neither of us liked to ask.',
  ),
  tell(
    'The radio is under the bed now, with the winter things.',
    'He spoke into it every evening, to whoever might be out there.',
    'He always used my name. It was the only one he had.',
  ),
  () =>
    SAVE.flag.n._deaths === 0
      ? tell(
          "It was meant to come out of your helmet when you couldn't get up.",
          'You always got up. You never heard him once.',
          'I did. It was a better radio than he knew.',
        )
      : tell(
          'It came out of your helmet whenever things were worst.',
          'You thought he had the wrong child. You got up anyway.',
          'He had both. It was a better radio than he knew.',
        ),
  tell('The plug has dust on it now. Everybody is within earshot.'),
  tell('But he still says good night to the empty hall. I say it back.'),
);

/** Why the front door isn't finished, and how long it takes here until somebody is missed. */
const livingRoom = remarks(
  tell(
    'A living room. I am here on a technicality.',
    'I have been all over it, looking for things kept ready for somebody.',
    'That is my subject. Second plates, aired beds, lamps at noon.',
    'The outpost was full of them. I never had to look up.',
    'Here I found one coaster. Then the king put a glass on it.',
    'Everything is being used. I hardly know what to say.',
  ),
  tell(
    'The front door. It has been almost done for a month.',
    'You fixed the faucet before the king found the bucket.',
    'The hinges are oiled. The screws are laid out by length.',
    'Every morning you measure the frame, and it keeps being the same.',
    "I only say what is there. I don't go into why.",
    'But the last door you fixed flew away with you.',
  ),
  tell(
    'You talk in your sleep. It is mostly sizes of bolts.',
    'So I know about the cot, and the workbench in front of it.',
    'You asked everybody you met for the way home. You never said what was there.',
    'And you wonder how long it took the yard to notice.',
    "I can't help you there. I only do things that have happened.",
  ),
  tell(
    'Here is something that did happen.',
    'On Wednesday you went behind the house, to look at a pipe.',
    'After four minutes the king came in and asked the rug where you were.',
    'After six, Tavrin had tried every closet. He knows the good ones.',
    'After nine there was talk of a boat.',
  ),
  tell(
    'At eleven you climbed back in, and they all happened to be standing there.',
    'The king said he was airing his coat. He had it on.',
  ),
  tell('So that is the figure for this house. Four minutes.', "I thought you'd like to have it exact."),
  tell('Hang the door whenever you like. This one has a house attached.'),
);

/** Meals, and what Morvena does about a child who hides bread. */
const diningRoom = remarks(
  tell(
    'A table. I have the corner, with a view of the gravy.',
    "I don't miss eating. I miss being told to.",
    'Tavrin eats as if it might be called off.',
    'He lived on light for a century. He says it has no crust.',
    'Yesterday he wept over a potato and blamed the steam.',
  ),
  tell(
    'At my first supper with them, I put the bread up my sleeve.',
    "I didn't know yet whether there would be a second.",
    'Morvena saw. She asked the king about his beans.',
    'The next night there was a pocket in my nightshirt, lined for crumbs.',
    'There was a roll in it. There was one every night, and never a word.',
    'I used to hold on to it until I fell asleep.',
    'After a year, I woke up and found I had forgotten to check.',
    'I told her. She had to go and look in the oven for a while.',
  ),
  () =>
    tell(
      'She still counts the plates with one finger.',
      reunited()
        ? 'Every evening, now. He sets one crooked, so she has something to find.'
        : 'On Sundays, when she comes. He starts setting the table on Friday.',
      'After the last plate, the finger goes on a little and stops in the air.',
      "She says it's a stiff joint. I expect it is.",
      'It stops about here. I like to stand under it.',
      'It is very nearly like being patted on the head.',
    ),
  () =>
    tell(
      'The brothers came to dinner. Osbrick inspected the forks, and they passed.',
      SAVE.flag.n.killed_gribb
        ? 'Gribb sat across from you. You kept looking up to see if he was there. So did I.'
        : 'Gribb slept through the soup and put it down as overtime.',
      'On his way out he stopped in this corner and studied the wallpaper.',
      'He told it standing room was half price.',
      'Then he dropped a receipt. ONE CHILD, it says. PAID.',
      "He can't have meant me. All the same, please don't sweep here.",
    ),
  tell(
    'There is bread up your sleeve. There has been since the landing.',
    "I won't say a word. I was taught by the best.",
    'But try the left side of your nightshirt. She has had her sewing out.',
  ),
);

/** For once it is the player who has to say what things are like. */
const kitchen = remarks(
  tell(
    'A kitchen. The warmest room, going by the dog.',
    'I have to go by such things. Warmth passes through me without stopping.',
    'For a hundred years I had one hot thing to hold, and needed no other.',
    'Now my hands are free. I keep putting them behind my back.',
  ),
  tell(
    'A pot, with the lid ajar. That is as far as I can take you.',
    "One more confession, a small one. I can't smell a thing.",
    'I did all the smells from memory. Some were a century stale.',
    'You might do this one. I have done all the others.',
    'Name the thing first. Then say what it is up to.',
    "Go on. I'll stand here and be you. I have the face for it.",
  ),
  tell(
    '"Soup. It works."',
    'Well. It is accurate, and it has both sentences.',
    'I was hoping to hear about the onions.',
    'Try again. Pretend that nobody needs them repaired.',
  ),
  tell(
    '"Onions. Gone soft and shiny, like solder just before."',
    'I never met solder. Just before what?',
    '"Before it holds." Oh. Yes. That is onions.',
  ),
  tell('Now the bread. The end piece, if nobody wants it.', '"Warm inside. Somebody else\'s glove." Go on. Go on.'),
  tell(
    "You don't have to do the steam. I can see the steam.",
    '"Hot, and then your face is cold." I had forgotten the cold. It came after.',
  ),
  tell("That will do. I couldn't manage another word.", "I haven't been this full since I was ten."),
);

/** Behind the balcony door there is nothing left to tell, so the double makes the hall last. */
const lastHall = remarks(
  tell(
    'A short hall. The evening is at the other end.',
    'You can hear it from here. It has birds that are up too late.',
    'That is the last door in the house. I have counted from both ends.',
    'Behind it there is only a view, and a view speaks for itself.',
    'So that will be that. You will have been told everything.',
    "Don't go just yet. I haven't done this hall properly.",
    'It is a more interesting hall than it looks.',
  ),
  tell(
    'A carpet. It runs toward the door, but it is in no hurry.',
    'A wall. Across from it, another. They have never met.',
    'A corner. It has its points.',
    'A floorboard. And next to it, of all things, a floorboard.',
    'I can go on. There are sixty.',
  ),
  tell(
    'A nail. It is... Well, it has been hit.',
    'Some air. It was in the kitchen earlier.',
    "A speck of dust. No, it has moved. I'll start it again.",
    'You are being very good. You even looked at the nail.',
    'You would stand here all night, if I kept finding things.',
  ),
  tell(
    'I know what this is. I have seen it done with tea.',
    'Somebody is very kind, and there is always just one more thing.',
    'And I, of all people. I only just got my hands open.',
    'You are looking at me the way you look at a stuck drawer.',
  ),
  tell('Lift a little, then pull. Yes. I have seen you do it.', "It's different when you are the drawer."),
  tell(
    "It's just that I don't know what I am for, once you have seen it all.",
    '"Come anyway." That is two words. Neither of them describes anything.',
  ),
  tell(
    "All right. I'll come out when you do and stand at the end.",
    "Look around the house once more, if you want to. That isn't a trick.",
    "The other floorboards are much the same. I'll spare you those.",
    'It was a long way, Tamsel. I liked your part of it.',
  ),
  tell('A door. Somebody is behind it.'),
);

/**
 * Three fixed pages followed by the empty one from remarks, so the fourth talk in here brings no
 * lines. Nothing depends on the save, which is why no page is a function. The order carries the
 * story: the first page ends with somebody who would like the double to leave, the second tells
 * how leaving went on Monday and brings in the moth and the singing, and the third takes up both
 * in its promise. If the second page were moved or cut, the moth and the singing in the last would
 * come from nowhere.
 */
const bathroom = remarks(
  tell(
    'The bathroom. I can explain.',
    'You go into a room, and I am there to say what is in it.',
    'That has always been the arrangement.',
    'It never came up. The outpost was mostly corridors.',
    'Now there is this room, and here I am in the corner.',
    'A tub. A sink. A person who would like me to leave.',
    'That last one is new. I am proud of having spotted it.',
  ),
  tell(
    'I did try, on Monday. I waited outside for the length of one bath.',
    'I had not been alone since the crash. Things kept happening.',
    'A moth came. Nobody was told.',
    "It didn't seem to mind. It was a moth all the same.",
    'Then you began to sing, and I knew where you were.',
  ),
  tell("So when the lock turns, I'll go and see about the moth.", "Keep singing. It doesn't have to get any better."),
);

/**
 * The sleeper is only ever "he", and only the first page says where he lies and that the double
 * goes looking for him out of habit. The foot on the second page and the hiding place on the third
 * make sense only after that. All three are fixed lists. The last page gives the verdict that the
 * other two prepare, so a new page belongs before it, and should not name the place as a bad one
 * too early.
 */
const guestRoom = remarks(
  tell(
    'Two beds. One is for falling out of, the other for lying awake in.',
    "I come in most nights. I'm not looking for anybody. It is just habit.",
    'I try behind the door. I try the cupboard. I try the cupboard again.',
    'I leave the bed for last, like icing.',
    'And there he is. In the first place that anybody would look.',
  ),
  tell(
    'One foot sticks out of the blanket, every night.',
    'I took that for carelessness, until I saw him arrange it.',
    'He gets up again, to check that it would show from the door.',
  ),
  tell('It is the worst hiding place I have ever seen.', 'I hope he keeps it all his life.'),
);

/**
 * The one room here with a single page, so the pager holds two entries: this page and the empty
 * list from remarks. A second talk therefore brings nothing. It is also the only pager that
 * veyratrigger files under "_void" and not under a "_frontier" key. The object of the same name in
 * examine/sanctuary.ts is something else, a set of functions for looking at the furniture, while
 * this is a pager for talking to the double. A file that needs both has to rename one of them on
 * import.
 */
const sanctuary = remarks(
  tell(
    'A room out in the dark. It furnishes itself from whoever comes in.',
    'I always kept to the threshold. I was afraid it would use me, too.',
    'There would have been a great many halls, and a lid.',
    'Today I came all the way in, to see what it would add.',
    'So far it has only come up with you.',
  ),
);

/** By the room that the double stands in. */
export const veyratrigger = {
  _frontier1: bedroom,
  _frontier2: hall,
  _frontier3: kingsRoom,
  _frontier4: livingRoom,
  _frontier5: diningRoom,
  _frontier6: kitchen,
  _frontier7: lastHall,
  _frontier9: bathroom,
  _frontier10: guestRoom,
  _void: sanctuary,
};
