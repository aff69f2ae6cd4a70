import { morvena as aloud, bubbles } from '#content/common/text/lines';

/** What the caretaker says in her bubble, each line with her face for it. */
const says = bubbles('morvena', 14);

/** How the flower and whoever comes after it speak there. */
const flower = (...lines: string[]) => bubbles('zimble', 16)(...lines.map(line => ['capping', line] as const));
const prince = bubbles('tavrin2', 16);

/** The caretaker, who knows the way out and stands in it. */
export const morvena = {
  name: '* Morvena',
  act_check: ['<32>{#p/story}* MORVENA - ATK 9 DEF 9\n* Knows the way out. Stands in it.'],
  act_check2: ['<32>{#p/story}* MORVENA - ATK 9 DEF 9\n* Cross with you. She looked at your laces first.'],
  act_check3: ['<32>{#p/story}* MORVENA - ATK 9 DEF 9\n* Is trying very hard to miss.'],
  act_check4: ['<32>{#p/story}* MORVENA - ATK 9 DEF 9\n* Has put down the spoon.'],
  act_check5: ['<32>{#p/story}* MORVENA - ATK 9 DEF 9\n* Kept what you said on the phone. It has its own pocket.'],

  talk1: ['<32>{#p/human}* (You say that you want to go home.)', '<32>{#p/story}* Morvena points. Home is behind you.'],
  talk2: ['<32>{#p/human}* (You say that somebody is waiting.)', '<32>{#p/story}* She asks who. She gives you time.'],
  talk3: ['<32>{#p/human}* (You have no name to give her.)', "<32>{#p/story}* She doesn't ask again."],
  talk4: [
    '<32>{#p/human}* (You say that you can look after yourself.)',
    '<32>{#p/story}* She looks at your left boot. It has come undone.',
  ],
  talk5: ['<32>{#p/human}* (You tie the boot.)', '<32>{#p/story}* The fire waits until you are finished.'],
  talk6: [
    '<32>{#p/human}* (You ask what is out there.)',
    '<32>{#p/story}* Somebody kind, she says. She says it like a warning.',
  ],
  talk7: ['<32>{#p/human}* (You say it once more. Home.)', "<32>{#p/story}* She has heard you. It isn't her ears."],
  talk8: ["<32>{#p/human}* (You don't know what to say.)", '<32>{#p/story}* Neither does she.'],

  // She was out to teach a lesson.
  spareTalk1: says(['straightUp', "That isn't how we say hello."]),
  spareTalk2: says(['straightUp', 'You show what you can do.']),
  spareTalk3: says(['dreamworks', 'Standing about is not a skill.']),
  spareTalk4: says(['straightUp', 'Is that all? No. You dodge, too.']),
  spareTalk5: says(['concern', 'You dodge rather well.']),
  // Six others have stood there.
  spareTalk6: says(['straightUp', 'So did the other six.']),
  spareTalk7: says(['lowConcern', 'I let them by. I waved.']),
  spareTalk8: says(['lowConcern', 'It is a long bridge for waving.']),
  spareTalk9: says(['concern', 'Do you know who is at the end?']),
  spareTalk10: says(['compassionFrown', 'A man who asks you to stay.']),
  spareTalk11: says(['compassionFrown', 'He asks so kindly.']),
  spareTalk12: says(['sad', 'They all said yes.']),
  spareTalk13: says(['sad', 'So did I, once.']),
  spareTalk14: says(['sad', 'Hit me, or turn around. Please.']),
  // The fire has gone out.
  spareTalk15: says(['tired', '...'], ['tired', 'My arms are tired. It is only that.']),
  spareTalk16: says(['straightUp', 'Well? There is no more fire.']),
  spareTalk17: says(['concern', 'Why are you still here?']),
  spareTalk18: says(['shock', 'Are you waiting for me?']),
  spareTalk19: says(['lowConcern', 'Nobody has done that before.']),
  spareTalk20: says(['dreamworks', 'I am slow at this. I only know how to wave.']),
  spareTalk21: says(['lowConcern', 'Your bed will want airing.']),
  spareTalk22: says(['sincere', 'I can do that while you are out.']),
  spareTalk23: says(['smallXD', 'It is easier without you in it.']),
  spareTalk24: says(['compassion', 'One moment. I am nearly there.']),
  spareTalk28b: says(['compassionSmile', 'There.'], ['sincere', 'You waited longer than I could.']),
  // She sees the child breathe in, and everything goes dark.
  spareTalk28c: says(['concern', 'What are you breathing in for?'], ['shock', 'My child, what are you...']),

  spannerText: ['<32>{#p/human}* (You hold out the spanner.)'],
  spannerTalk: says(['dreamworks', "I don't come apart there, traveler."]),
  spannerTalkRepeat: says(['straightUp', 'It is still a spanner. I am still me.']),

  // The call that ends the game. The voice that walks along joins in.
  cutscene1: [
    '<32>{#p/human}* (You call it, as loud as it stands in the diary.)',
    "<32>{#p/basic}* All home, light's on!",
  ],
  cutscene2: aloud(
    ['shock', 'Nobody has called that for a hundred years.'],
    ['sad', 'I was the last.\n* From every window.\n* For three days.'],
    ['cry', 'They never came out.'],
    ['sincere', "So I came here, to meet people. It's a very good hiding place."],
    ['cryLaugh', "All right.\n* I'm coming out."],
  ),

  // Last words: to a child who struck when she had stopped, to one who has emptied the Outlands, and to any other.
  death1: says(
    ['shock', 'Oh. I had put everything down.'],
    ['lowConcern', "{#x2}The stove is on. For when you'd be back."],
    ['sincere', '{#x3}Turn it off, would you. It is the left...'],
  ),
  death2: says(
    ['sad', 'I knocked at every door today.'],
    ['lowConcern', '{#x2}I thought that they were hiding.'],
    ['cry', '{#x3}I went on knocking.'],
  ),
  death3: says(
    ['sincere', "So strong. I needn't have worried."],
    ['lowConcern', '{#x2}There is a book by my chair. With a boat.'],
    ['compassionSmile', '{#x3}It gets in. I read ahead.'],
  ),

  theft: flower('The spare part!', 'A hundred years on order.', 'You may keep the box.'),
  precrime: prince(['plainClosed', 'Something is knocking.'], ['plainClosed', 'It is in here.']),
  criminal1: (revealed: boolean) =>
    revealed
      ? prince(['plain', 'You know us, $(name).'], ['smirk', 'You knew the flower. We do not speak of the flower.'])
      : prince(
          ['plain', 'There you are, $(name).'],
          ['smirk', 'Do not stare. You have seen us with petals.'],
          ['plain', 'Tavrin Vandrell. In person, for once.'],
        ),
  criminal2: prince(['smirk', 'From the beginning, then.'], ['plain', 'The same key.']),
  criminal3: prince(['plainClosed', 'We rise. Et cetera.']),
  magic1: prince(['smirk', 'We shall not be needing that one.']),

  status1: ['<32>{#p/story}* Morvena bars the way. Her apron is still on.'],
  status2: ['<32>{#p/story}* It is a good fire. It was meant for bread.'],
  status3: ['<32>{#p/story}* Morvena looks past you, at the road home.'],
  status4: ["<32>{#p/story}* There's a smell of cinnamon, and of something burning."],
  status5: ['<32>{#p/story}* Morvena is in the way, but only just. She needs a little longer.'],
  assistStatus: ['<32>{#p/story}* There is a call that ends it. You have read it.'],
};
