import { morvena as aloud, bubbles } from '#content/common/text/lines';

/** What Morvena says in her bubble, each line with her face for it. */
const says = bubbles('morvena', 14);

/** Lines above the menu, of which one is shown at a time. */
const told = (...lines: string[]) => lines.map(line => `<32>{#p/story}* ${line}`);

/** How Zimble, and Tavrin after him, speak there. */
const flower = (...lines: string[]) => bubbles('zimble', 16)(...lines.map(line => ['capping', line] as const));
const prince = bubbles('tavrin2', 16);

/** Morvena, the caretaker, who knows the way out and stands in it. */
export const morvena = {
  name: '* Morvena',
  act_check: ['<32>{#p/story}* MORVENA - ATK 9 DEF 9\n* Knows the way out. Stands in it.'],
  act_check2: ['<32>{#p/story}* MORVENA - ATK 9 DEF 9\n* Cross with you. She asked about your laces first.'],
  act_check3: ['<32>{#p/story}* MORVENA - ATK 9 DEF 9\n* Is trying very hard to miss.'],
  act_check4: ['<32>{#p/story}* MORVENA - ATK 9 DEF 9\n* Has put away the spoon.'],
  act_check5: ['<32>{#p/story}* MORVENA - ATK 9 DEF 9\n* Kept what you said on the phone. It has its own pocket.'],

  talk1: ['<32>{#p/human}* (You say you want to go home.)', '<32>{#p/story}* Morvena says home is behind you.'],
  talk2: ['<32>{#p/human}* (You say somebody is waiting.)', '<32>{#p/story}* She asks who. She gives you time.'],
  talk3: [
    '<32>{#p/human}* (You have no name to give her.)',
    "<32>{#p/story}* Talk won't move her. Show her MERCY, and stay.",
  ],
  talk4: [
    '<32>{#p/human}* (You say you can take care of yourself.)',
    '<32>{#p/story}* She says your left boot is untied.',
  ],
  talk5: ['<32>{#p/human}* (You tie the boot.)', '<32>{#p/story}* The fire waits until you are finished.'],
  talk6: [
    '<32>{#p/human}* (You ask who is out there.)',
    '<32>{#p/story}* The king, she says. He is kind. She says it like a warning.',
  ],
  talk7: [
    '<32>{#p/human}* (You say it once more. Home.)',
    '<32>{#p/story}* She heard you. Now it takes MERCY, and time.',
  ],
  talk8: ["<32>{#p/human}* (You don't know what to say.)", '<32>{#p/story}* Neither does she.'],

  // Morvena was out to teach a lesson.
  spareTalk1: says(['straightUp', "Hit me back, traveler. It's polite."]),
  /** The same to a child who has hit her already. */
  spareTalk1x: says(['straightUp', 'Was that all? Bread hits harder.']),
  spareTalk2: says(['straightUp', 'What else can you do?']),
  spareTalk3: says(['dreamworks', "Standing there isn't a skill."]),
  spareTalk4: says(['shock', "Oh. You're still standing."]),
  spareTalk5: says(['concern', 'Perhaps it is a skill.']),
  // Six others have stood there.
  spareTalk6: says(['straightUp', 'The other six stood there, too.']),
  spareTalk7: says(['lowConcern', 'I let them by. I waved.']),
  spareTalk8: says(['lowConcern', 'None of them came back.']),
  spareTalk9: says(['concern', 'Do you know who is at the end?']),
  spareTalk10: says(['compassionFrown', 'The king. The only way out is past him.']),
  spareTalk11: says(['compassionFrown', 'He asks you to stay. So kindly.']),
  spareTalk12: says(['sad', 'They all said yes.']),
  spareTalk13: says(['sad', 'So did I, once.']),
  spareTalk14: says(['sad', 'Fight me, or turn around. Please.']),
  // The fire has gone out.
  spareTalk15: says(['tired', '...'], ['tired', "My arms are tired. It's only that."]),
  spareTalk16: says(['straightUp', 'Well? The fire is out.']),
  spareTalk17: says(['concern', 'Why are you still here?']),
  spareTalk18: says(['shock', 'Are you waiting for me?']),
  spareTalk19: says(['lowConcern', 'Nobody ever waited for me.']),
  spareTalk20: says(['dreamworks', "I'm slow at letting go."]),
  spareTalk21: says(['lowConcern', 'Your bed will need airing out.']),
  spareTalk22: says(['sincere', 'I can do that while you are out.']),
  spareTalk23: says(['smallXD', "It's easier without you in it."]),
  spareTalk24: says(['compassion', "One moment. I'm nearly there."]),
  spareTalk28b: says(['compassionSmile', 'There.'], ['sincere', 'You waited longer than I could.']),
  /** The same to a child who has hit her. */
  spareTalk28bx: says(
    ['compassionSmile', 'There.'],
    ['lowConcern', 'You hit hard.'],
    ['sincere', "Then you stopped. That's harder."],
  ),
  // Morvena sees the child breathe in, and everything goes dark.
  spareTalk28c: says(['concern', 'What are you breathing in for?'], ['shock', 'My child, what are you...']),

  spannerText: ['<32>{#p/human}* (You hold out the spanner.)'],
  spannerTalk: says(['dreamworks', "I don't come apart there, traveler."]),
  spannerTalkRepeat: says(['straightUp', "It's still a spanner. I'm still me."]),

  // The call that ends the game. The voice that walks along joins in.
  cutscene1: ['<32>{#p/human}* (You call out, as loudly as the diary says.)', "<32>{#p/basic}* All home, light's on!"],
  cutscene2: aloud(
    ['shock', 'Nobody has called that in a hundred years.'],
    ['sad', 'I called it last. From every window, for three days.'],
    ['cry', 'They never came out.'],
    ['sincere', "So I moved out here. It's a very good hiding place."],
    ['cryLaugh', "All right.\n* I'm coming out."],
  ),

  // Morvena's last words: to a child who struck when she had stopped, to one who has emptied the Outlands, and to any
  // other.
  death1: says(
    ['shock', 'Oh. I had put everything down.'],
    ['lowConcern', '{#x2}The stove is on. For when you come back.'],
    ['sincere', "{#x3}Turn it off. It's the left..."],
  ),
  death2: says(
    ['sad', 'I knocked on every door today.'],
    ['lowConcern', '{#x2}I thought they were hiding.'],
    ['cry', '{#x3}I kept on knocking.'],
  ),
  death3: says(
    ['sincere', "So strong. I needn't have worried."],
    ['lowConcern', '{#x2}Take my book. The one with the boat.'],
    ['compassionSmile', '{#x3}The boat gets in. I read ahead.'],
  ),

  theft: flower("I've got her heart! My spare part!", 'A hundred years on order.', 'You may keep the rest.'),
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
  magic1: prince(['smirk', 'We shall not be needing MERCY.']),

  status1: ['<32>{#p/story}* Morvena bars the way. Her apron is still on.'],
  // While Morvena fights, turn by turn: sure of herself at first, then in doubt, then tired.
  status2: told(
    'Small fires burn beside her. Each MERCY puts one of them out.',
    'If you run, she takes you home for good. The bed is made.',
    "You don't have to win this. Show MERCY, and stay.",
    'The lantern on her belt burns, too. She says that one is for reading.',
    'She tells you to watch your sleeve. Then she throws more fire.',
    "Words don't put out her fires. MERCY does.",
    'Morvena lights each fire from the last one. She wastes nothing.',
    'She listens to you with one ear, and to the stove with the other.',
    'A spark lands at her feet. She steps on it without looking.',
    "There's soot on your nose. Any other day, she would wipe it off.",
    'She asks when you last ate. While you think, she throws.',
    'She holds each fire a little longer than she has to. Then she throws it.',
  ),
  status3: told(
    'You can hear her counting your scratches.',
    'You could fight. You could also show MERCY until she is tired.',
    'Morvena misses you by a foot. You hear her breathe out.',
    "There's a smell of cinnamon, and of something burning.",
    'She thinks of the house. It will be very quiet in there without you.',
    'She lights a fire, looks at you, and lights a smaller one.',
    'She wants to say something about your posture. She lets it go.',
    'It takes her longer to light the next fire. She blames her sleeves.',
  ),
  status4: told(
    'It takes her three tries to light one small fire. MERCY is working.',
    'A fire hits the wall behind you. She says sorry to the wall.',
    'You could toast something on this one. She seems to think so, too.',
    'Her fingers are cold. There are hardly any fires left.',
    'She throws, and looks away before it lands.',
  ),
  // When she is badly hurt, turn by turn.
  hurtStatus: told(
    'One of her knees shakes. She tells it to behave.',
    'Her voice is hoarse. She blames the smoke.',
    'She is out of breath. You could still stop, and show MERCY.',
    "She counts your scratches. She doesn't count her own.",
    'Her breath whistles like a kettle. She looks around for the kettle.',
  ),
  // When Morvena has given up she shows, turn by turn, how far she is.
  status5: told(
    'She has nothing left to throw. You waited for that.',
    'The spoon is back in the apron.',
    "Morvena's hands are empty. She doesn't know where to put them.",
    'The smoke has cleared. It smells like cinnamon again.',
    'She moved to one side. By an inch.',
    "Two inches. You can't rush her.",
    'A draft could get past her now. You are larger than a draft.',
    'A child could get past her now. She pretends not to know.',
    "You don't run, and you don't push. She notices.",
    "One more moment. That's all she needs.",
  ),
  // To a player who knew a better way, and has struck at her since.
  assistLost: told("You open your mouth for the call. After that blow it won't come out."),
  // To a player who has read the diary: what ends this, and then, turn by turn, what else there is to see.
  assistStatus: told(
    'The diary had a call that ends this. Under MERCY, choose Assist.',
    "Morvena throws wide and watches your lips. You haven't called yet.",
    "She listens to the house behind you. It's very quiet for a game of hide-and-seek.",
    "There's a smell of singed wool. She asks if it's your sleeve.",
    'You still know the call. Assist is under MERCY.',
    'She counts to a hundred under her breath. She leaves out the seventies.',
    'Cinnamon, smoke, and a call on the tip of your tongue.',
    'One of the fires nearly goes out by itself. She pretends that was the plan.',
  ),
  // In between the same player sees how many fires still burn beside her.
  assistFires: {
    11: told('Eleven fires are left beside her. They would do for a birthday cake.'),
    9: told("The outermost fires are out. She doesn't light them again."),
    7: told('About half of her fires are out. She says it was too warm anyway.'),
    5: told('You could count her fires on one hand. She does.'),
    3: told('Three fires are left. She looks after them like pots on a stove.'),
    1: told('One fire is left. She looks at it, and then at you.'),
  } as Partial<Record<number, string[]>>,
};
