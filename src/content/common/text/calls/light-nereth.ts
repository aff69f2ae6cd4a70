// Somebody is dead, and Nereth is queen. Every morning she reads out the names of everybody, the human's among them.
import { SAVE } from '#game/save';
import type { Facts, Guard } from './facts';
import { type Caller, click, gribb, osbrick, ring, tessop } from './lines';

/** How the first of the guard who is missing is answered for. */
const stoodIn: Readonly<Record<Guard, string>> = {
  vesto: 'For Vesto no one moves. Then everyone says: here.',
  lesserdog: 'For the Lesserdog someone barks. No one knows who it is.',
  dogs: 'For Tarrak and Tarrelina it takes two, at the same time.',
  greatdog: 'For the Greatdog we knock on his armor. It says: bong.',
  fexa: 'For Fexa someone growls. She would have growled louder.',
  royalguards: 'For the two from Halcyra the whole back row says it.',
  sorvak: 'For Sorvak someone always says it from right behind you.',
  somnard: 'For Somnard we wait a minute, in case he overslept.',
};

/** Who says "here" for those who can't. */
function standIns({ firstDead, guards, kills, morvena, osbrick: hasOsbrick, tibbra, vexalon }: Facts): string[] {
  const say = (...lines: string[]) => tessop(...lines.map(line => ['thatSucks', line] as const));
  if (!hasOsbrick) {
    const brother = "For Osbrick it's Gribb. He takes his hands out of his pockets.";
    if (guards < 2) return say(brother, 'Then comes the guard. You can hear the flag flap.');
    return guards < 7 ? say(brother, 'For the guard Nereth says it. In their voices.') : say(brother);
  }
  if (guards < 2) return say('Then comes the guard. Nereth says all of it herself.');
  if (guards < 7) return say('There are gaps in the guard. Nereth steps into them, and back.');
  if (firstDead) return say(stoodIn[firstDead]);
  if (!morvena) return say('There is a lady from the Outlands. A frog says it for her.');
  if (!tibbra) return say('For Tibbra four hundred very small voices say it.');
  if (!vexalon) return say('For Vexalon we clap. He wanted it that way.');
  return kills > 1
    ? say('Some had no one to say it for them. So now we take turns.')
    : say('One of them had no one to say it. So now everyone does.');
}

/** How Nereth came to put the human on the list. */
function reason(): string {
  const { b, n } = SAVE.data;
  if (b.nereth_respecc) return "You're on it. Nereth says: whoever fights like that gets soup.";
  return n.plot_date >= 2.1
    ? "You're on it. Nereth says: that's my friend, and I'm FURIOUS."
    : "You're on it. She wrote it herself. The pen went through the paper.";
}

/** What the others do when the human's name is read. */
function silence({ guards, isFeared, kills, nerethLies }: Facts): string[] {
  const isShort = guards < 6 || kills + Number(nerethLies) > 9;
  if (isShort)
    return tessop(
      ['neutralSweat', "It's a short list now. You come up very soon."],
      isFeared
        ? ['FR', 'Some leave when she gets to you. They leave the soup, too.']
        : ['yeahYouKnowWhatsUp', 'But no one leaves when you are read. I think that counts!'],
    );
  return tessop(
    ['neutralSweat', "It's a long list. You come right at the end."],
    isFeared
      ? ['FR', 'A few people duck when she gets to you. Out of habit.']
      : ['neutralSweat', 'When she gets to you, everyone looks at their shoes.'],
  );
}

/** It is nearly eight, and Osbrick has the ladle. */
const withOsbrick: string[] = [
  ...osbrick(['ayoo', 'TESSOP! IS THAT THE HUMAN?']),
  ...tessop(['welp', "It's their machine, Osbrick."]),
  ...osbrick(
    ['isThatSo', 'THEN I SHALL SPEAK TO THE MACHINE.'],
    ['nyeh', 'HELLO, MACHINE! I AM IN CHARGE OF THE LADLE.'],
  ),
  ...tessop(['neutralSweat', "You can't be on this tape. It's a s-secret tape."]),
  ...osbrick(['nervousLaugh', 'IS THAT WHY WE ARE ALL STANDING BEHIND YOU?']),
  ...tessop(['whyOhWhy', '...'], ['cutscene3', 'How long have you been there?']),
  ...gribb(['wink', 'since h-hello. i brought my bowl.']),
  ...osbrick(
    ['isThatSo', 'I HAVE THOUGHT ABOUT THE HUMAN ALL NIGHT.'],
    ['isThatSo', 'OUT LOUD. GRIBB SLEPT IN THE HALL.'],
    ['cutscene1', 'FRIENDS OF MINE ARE DEAD. I CANNOT MAKE THAT SMALLER.'],
    ['cutscene1', 'I CAN ONLY SAY WHAT I SAW MYSELF.'],
    ['nervousLaugh', 'I SAID: HALT. AND THE HUMAN HALTED.'],
  ),
  ...gribb(['blink', 'he tells everybody that.'], ['normal', "it's what we've got. so we use it."]),
  ...tessop(['yeahYouKnowWhatsUp', 'I have one, too! They always let me finish a s-sentence.']),
  ...osbrick(['whatchaGonnaDo', 'WRITE IT DOWN! THEN WE HAVE TWO GOOD THINGS.']),
  ...gribb(['wink', 'three. they never haggled.']),
  ...osbrick(['cutscene1', 'THE OTHER LIST IS LONGER.'], ['isThatSo', 'BUT THIS ONE IS NOT FINISHED. IS IT?']),
  ...tessop(
    ['cutscene2', 'No. As long as someone can still write on it.'],
    ['welp', "Oh no. It's one minute to eight."],
  ),
  ...osbrick(['nyeh', 'THE LADLE! I MUST GO TO THE LADLE!']),
  ...gribb(['normal', "he's been holding it since five."]),
  ...tessop(
    ['garboCenter', "Listen. I'm putting the phone on the windowsill."],
    ['neutralSweat', 'Nereth is climbing onto the box.'],
  ),
  ...osbrick(['cutscene1', 'SHE HAS BEGUN! I SAID: HERE!'], ['nervousLaugh', 'THAT WAS NOT MY NAME. I WAS NERVOUS.']),
  ...gribb(['blink', "here. that wasn't mine, either. i do a few for people."]),
  ...tessop(['sideSad', "That one was for someone who c-can't."]),
  ...gribb(['normal', 'it costs nothing.'], ['blink', "that's a lie. it costs a bit."]),
  ...osbrick(
    ['isThatSo', 'SOMEBODY SAID: HERE, AND FELL OFF THE WALL.'],
    ['nervousLaugh', 'BOTH COULD BE HEARD VERY WELL.'],
  ),
  ...tessop(['yeahYouKnowWhatsUpCenter', "That's Nereth's favorite part. She frowns so hard!"]),
  ...osbrick(['nyeh', 'OSBRICK! THAT IS ME! HERE! HERE! HERE!']),
  ...gribb(['wink', 'one would do, bro.']),
  ...osbrick(['isThatSo', 'THE OTHERS ARE SPARE. IN CASE SOMEBODY RUNS OUT.']),
  ...tessop(['yeahYouKnowWhatsUp', "Tessop! That's m-me! HERE!"]),
  ...gribb(['blink', 'she drops the list at that one. the queen, i mean.']),
  ...tessop(
    ['neutralSweat', 'Now you. You come next.'],
    ['inquisitive', "I won't say it for you today. Not right away."],
    ['cutscene2', "I'll leave a gap. In case you want to say it yourself."],
  ),
  ...osbrick(
    ['cutscene1', 'SHE HAS READ IT OUT.'],
    ['isThatSo', '...'],
    ['nervousLaugh', 'I THINK I HEARD SOMETHING!'],
  ),
  ...gribb(['blink', 'that was my spoon.']),
  ...tessop(['smileSweat', "That's all right. It's only the f-first gap."]),
  ...osbrick(['whatchaGonnaDo', 'I HAVE FILLED THEIR BOWL. TO THE TOP.']),
  ...gribb(['normal', 'it keeps warm for a while.']),
  ...tessop(['hellYeah', 'HERE! The human is HERE!'], ['cutscene2', 'Tomorrow at eight. Same gap.']),
  ...click,
];

/** There is one name less to read, and it was Osbrick's. */
const withGribb = ({ kills }: Facts): string[] => [
  ...gribb(['normal', "who's that for?"]),
  ...tessop(
    ['shocked', 'G-Gribb! No one. A wrong number.'],
    ['neutralSweat', "It's the human. It's only their machine."],
  ),
  ...gribb(['normal', 'machines are fine. i like machines. they take it down.']),
  ...tessop(['worried', "You don't have to say anything to them."], ['worried', "I'd understand it if you hung up."]),
  ...gribb(['blink', "nah. there's soup in a minute. i'll wait here."], ['wink', "it's out of the wind."]),
  ...tessop(
    ['yeahYouKnowWhatsUpCenter', "You've got your good slippers on!"],
    ['haveSomeCompassion', 'You always do. On the way to the list.'],
  ),
  ...gribb(['normal', "he'd check."]),
  ...tessop(
    ['welp', "I'll go and hold the l-ladle. Someone has to, now."],
    ['yeahYouKnowWhatsUp', 'You can have the rest of the tape.'],
  ),
  ...gribb(['normal', 'thanks.'], ['blink', "there's a lot of it left."]),
  ...(kills === 1 ? onlyHim : amongOthers(kills)),
];

/** Nobody died but Osbrick. */
const onlyHim: string[] = [
  ...gribb(
    ['normal', 'i went through the whole list. all of them. nobody missing.'],
    ['normal', 'only him.'],
    ['blink', 'you met everybody in this place. you were nice to them.'],
    ['normal', "they tell me. they don't know where to look, but they tell me."],
    ['normal', 'so it was something about him.'],
    ['blink', 'was it the puzzles? he lay awake over those puzzles.'],
    ['normal', 'he had a chair ready for you. he had painted it.'],
    ['blink', "it's in my room now. i don't sit on it. it's yours."],
    ['normal', "that's the queen. she's starting."],
    ['normal', 'tessop says: here, for you. each morning. she means well.'],
    ['blink', "for him i do it. in his voice. people laugh. then they don't."],
    ['normal', 'so we each look after one of you.'],
    ['normal', "now it's my turn."],
    ['blink', 'hold on.'],
  ),
  '<25>{#p/darkgribb}{#f/1}{#i/5}* you answer for him tomorrow.',
  ...click,
];

/** Osbrick is one of several. */
const amongOthers = (kills: number): string[] => [
  ...gribb(
    ['normal', 'you know what the queen does with his reports?'],
    ['blink', 'she reads one out every morning. before the names.'],
    ['normal', 'today it said: nobody came. cape in good order.'],
    ['blink', 'there are nine years of those.'],
  ),
  ...(kills > 9
    ? gribb(
        ['normal', 'then come the names. it used to take so long that the soup got cold.'],
        ['blink', 'now we burn our tongues.'],
      )
    : gribb(['blink', "then come the names. i don't listen to all of them."])),
  ...gribb(
    ['normal', "i'm no good at this. he did the talking."],
    ['normal', 'i did the lying down.'],
    ['blink', 'somebody has to walk his road now. so i walk it.'],
    ['normal', 'out in the morning. back in the evening. it takes me all day.'],
    ['normal', 'he did it in an hour. with a cape.'],
    ['blink', 'there are thirty-six lamps. i never knew that. i live there.'],
    ['normal', 'he gave them names. i found the list.'],
    ['blink', 'number nine is called gribb. it flickers.'],
  ),
  ...tessop(['inquisitive', 'Gribb? She has climbed onto the box.']),
  ...gribb(
    ['normal', 'coming.'],
    ['normal', "i don't know if he'd be angry with you."],
    ['blink', "i've tried to picture it. he just asks if you've eaten."],
    ['normal', "so i'm not doing it either. it would look bad beside him."],
    ['normal', "that's not the same as it being all right."],
    ['blink', "it isn't all right."],
    ['normal', 'but you could come and walk the road with me.'],
    ['normal', "we needn't talk. i'd like that best."],
    ['blink', "you'd take the lamps on the left."],
    ['normal', "the far ones, too. i'd sit down at number nine."],
    ['normal', 'and in the morning there is soup.'],
    ['blink', "she's at the o's."],
    ['normal', 'that goes fast. there is only him.'],
    ['normal', 'here.'],
    ['blink', '...'],
    ['normal', 'that was his.'],
    ['normal', 'yours comes last. tessop has her hand up already.'],
    ['blink', "bye. i'll leave nine on."],
  ),
  ...tessop(['neutralSweat', 'H-here!']),
  ...click,
];

/** Two houses stand empty, and Gribb is the only one who still sells something. */
const withoutBoth: string[] = [
  ...gribb(['normal', 'is that the phone to the human?']),
  ...tessop(['neutralSweat', "It's only their machine, Gribb."]),
  ...gribb(
    ['normal', 'good. i talk better to things.'],
    ['blink', 'i knew a door like that. in the outlands.'],
    ['normal', 'i told it jokes. and a lady behind it laughed.'],
    ['normal', 'for years. i never saw her face.'],
    ['blink', 'one day the door had nothing to say.'],
    ['normal', 'i told the joke again. in case it was the joke.'],
  ),
  ...tessop(['IDK2', 'You never told me that.'], ['IDK3', 'Was it a good joke?']),
  ...gribb(
    ['wink', 'no.'],
    ['normal', "then i went home, and my brother wasn't in."],
    ['blink', "he's always in. he waits behind the door to surprise me."],
    ['normal', "so that's two doors."],
  ),
  ...tessop(
    ['yeahYouKnowWhatsUp', "At eight o'clock you say: here, for both of them."],
    ['neutralSweat', "I've seen you do it. You use a different voice."],
  ),
  ...gribb(
    ['normal', 'hers is easy. i only ever heard the one side of it.'],
    ['blink', 'his is loud. my ears ring until noon.'],
  ),
  ...tessop(['inquisitive', 'What would they want to say to the human?']),
  ...gribb(
    ['normal', 'she made me promise something once. through the door.'],
    ['normal', 'if a human comes by: look after them.'],
    ['blink', 'i said sure. you say sure to a door.'],
    ['normal', 'then you came by. so i looked after you.'],
    ['normal', 'i was behind you the whole way. did you never notice?'],
    ['blink', "i kept my promise. that's what i can't get past."],
  ),
  ...tessop(['IDK', "I don't think she'd take it b-back."], ['IDK2', 'I think she meant: always.']),
  ...gribb(
    ['normal', 'yeah.'],
    ['blink', "i was afraid you'd say that."],
    ['normal', 'hey. human. did you hear the scientist?'],
    ['normal', "i'm still supposed to look after you."],
    ['normal', "i don't want to. i want that on the tape."],
    ['blink', 'but a promise to somebody who is dead has no returns desk.'],
  ),
  ...tessop(
    ['neutralSweat', "It's eight. She's on the box."],
    ['yeahYouKnowWhatsUp', "You come last, human. I'll do yours."],
  ),
  ...gribb(['normal', "no. i'll do that one, too."], ['blink', 'here.']),
  ...click,
];

/** Osbrick has invited the lady from the Outlands, and sets a bowl for her. */
const withoutMorvena: string[] = [
  ...osbrick(['isThatSo', 'TESSOP! THREE MINUTES TO EIGHT! WHERE IS THE SOUP?']),
  ...tessop(['neutralSweat', "You're holding it, Osbrick."]),
  ...osbrick(['nervousLaugh', 'SO I AM! THAT EXPLAINS MY HANDS.'], ['isThatSo', 'WHO IS ON THE PHONE?']),
  ...tessop(['smileSweat', "N-no one. The human's machine."]),
  ...osbrick(
    ['nyeh', 'HELLO, MACHINE! I COOK THE SOUP NOW!'],
    ['cutscene1', 'A LADY IS GOING TO TAKE OVER. SHE IS LATE.'],
  ),
  ...gribb(['normal', "bro. you've put out her bowl again."]),
  ...osbrick(
    ['isThatSo', 'SHE LIVES BEHIND A DOOR IN THE OUTLANDS!'],
    ['nyeh', 'GRIBB TOLD HER ALL MY BEST JOKES!'],
    ['cutscene1', 'SO I INVITED HER. IN WRITING. A MONTH AGO.'],
    ['nervousLaugh', 'IT IS A LONG WAY. SHE HAS TO PACK.'],
  ),
  ...tessop(['haveSomeCompassion', "Gribb, you said you'd tell him."]),
  ...gribb(['blink', "i said i'd find a good moment."], ['normal', 'there are none. i looked.']),
  ...osbrick(['whatchaGonnaDo', 'YOU ARE WHISPERING! I CAN WHISPER, TOO!']),
  ...tessop(['IDK3', "It's about the lady, Osbrick. She isn't l-late."]),
  ...osbrick(['isThatSo', 'I KNOW.']),
  ...tessop(['inquisitive', 'You know?']),
  ...osbrick(
    ['cutscene1', 'I KEPT A ROAD FOR NINE YEARS. I KNOW WHAT LATE IS.'],
    ['cutscene1', 'WHEN SOMEBODY IS LATE, YOU LOOK OUT OF THE WINDOW.'],
    ['nervousSweat', 'GRIBB CAME HOME THAT DAY, AND HE SHUT THE CURTAIN.'],
  ),
  ...gribb(['blink', 'you never said.']),
  ...osbrick(['isThatSo', 'YOU WANTED A GOOD MOMENT. I LEFT YOU TIME.']),
  ...tessop(['garboCenter', 'Then w-why the bowl?']),
  ...osbrick(
    ['isThatSo', "EIGHT O'CLOCK IS FOR EVERYBODY."],
    ['cutscene1', 'SOME COME. SOME ARE LATE. SOME ARE A BOWL.'],
  ),
  ...tessop(['cutscene2', "I'd like to write that down."]),
  ...osbrick(
    ['nervousLaugh', 'PLEASE DO. I HAVE FORGOTTEN IT ALREADY.'],
    ['whatchaGonnaDo', 'NOW THE HUMAN! I HAVE A REPORT FOR THEM.'],
    ['isThatSo', 'TRAVELER. I HEARD THAT YOU SLEPT IN HER HOUSE.'],
    ['nervousSweat', 'I HEARD THE REST, TOO.'],
    ['cutscene1', 'SO I ASKED MYSELF: DO I STILL SET YOUR PLACE?'],
    ['isThatSo', 'NO REGULATION! I PACED UP AND DOWN.'],
  ),
  ...gribb(['normal', 'all night. i live downstairs.']),
  ...osbrick(
    ['cutscene1', 'THEN I SET IT. I DO NOT KNOW IF THAT IS RIGHT.'],
    ['nervousSweat', 'I ONLY KNOW HOW TO SET A TABLE.'],
  ),
  ...tessop(['smileSweat', "I don't know, either. And I answer for them every morning."]),
  ...gribb(['blink', 'same here. i sit next to it.']),
  ...osbrick(
    ['nervousLaugh', 'THREE OF US DO NOT KNOW. THAT IS A COMMITTEE!'],
    ['nyeh', 'I SHALL TAKE THE CHAIR. I BROUGHT ONE.'],
  ),
  ...tessop(
    ['yeahYouKnowWhatsUpCenter', "It's eight! She's on the box!"],
    ['neutralSweat', "Human, I'm putting the phone next to your bowl."],
  ),
  ...gribb(['normal', "here. that's me."], ['blink', "here. that's the lady."]),
  ...osbrick(['isThatSo', 'SHE SOUNDS LIKE YOU TODAY.']),
  ...gribb(['wink', 'she has a cold.']),
  ...osbrick(['nyeh', 'OSBRICK! HERE! I AM HERE AND SO IS THE SOUP!']),
  ...tessop(['welp', "And now it's the human. I'll s-say..."]),
  ...osbrick(['whatchaGonnaDo', 'HALT! THE COMMITTEE SAYS IT TOGETHER!']),
  ...tessop(['yeahYouKnowWhatsUp', 'On three?']),
  ...gribb(['normal', 'i never get as far as three.']),
  ...osbrick(['AYAYA', 'HERE!']),
  ...tessop(['yeahYouKnowWhatsUp', 'H-here!']),
  ...gribb(['blink', 'here.']),
  ...osbrick(['cutscene1', 'EAT SLOWLY, TRAVELER. IT IS HOT.']),
  ...click,
];

/** What follows depends on who is still there to come by while Tessop is on the phone. */
function visitors(facts: Facts): string[] {
  if (!facts.morvena)
    return [
      ...tessop(
        ['IDK2', "There was a lady in the Outlands. She'd have known."],
        ['IDK2', "Gribb used to tell jokes to her door. It's a very quiet door now."],
        ['nervousLaugh', 'He answers for her. It s-sounds like the end of a joke.'],
      ),
      ...(facts.osbrick ? withoutMorvena : withoutBoth),
    ];
  return [
    ...tessop(
      ['yeahYouKnowWhatsUp', 'A lady has moved in from the Outlands. She makes the soup!'],
      ['yeahYouKnowWhatsUpCenter', 'First she asked how many spoons we need.'],
      ['smileSweat', 'I gave her the number of people who can still eat.'],
      ['smileSweat', 'She said: no, dear. All the spoons.'],
    ),
    ...(facts.osbrick ? withOsbrick : withGribb(facts)),
  ];
}

export const light_nereth: Caller = facts => {
  const { vexalon } = facts;
  return {
    a: [
      ...ring,
      ...tessop(
        ['worried', "H-hello? It's Tessop. The one from the phone."],
        ['neutralSweat', "Please don't pick up. I'm only brave enough for the machine."],
        ['sideSad', "Nereth doesn't know that I'm calling you."],
        ['neutralSweat', "She's outside. She's shouting at a flag."],
      ),
    ],
    b: [
      ...tessop(
        ['worried', 'The king left with his six guests. His crown was on the kettle.'],
        ['smileSweat', "Nereth wears it now. She says it's a HELMET without a plan."],
        ['haveSomeCompassion', 'The field is open. Anyone could leave. So she asks us to stay.'],
        ['neutralSweat', 'I mean that. She asks each of us. By name.'],
      ),
      ...(vexalon ? [] : tessop(['worried', "There's no one on television anymore who would say it."])),
      ...tessop(
        ['neutralSweat', 'Every morning at eight she reads out everyone who lives here.'],
        ['neutralSweat', 'You say: here. Then you get a bowl of soup.'],
      ),
      ...standIns(facts),
      ...tessop([
        'welp',
        facts.guards < 2
          ? 'She used to need a megaphone. Now she could whisper.'
          : 'She never skips one. Not even then.',
      ]),
      ...tessop(['IDK', reason()]),
      ...silence(facts),
      ...tessop(
        ['worried', 'On the first morning no one said anything for you.'],
        ['neutralSweat', 'Nereth waited. No one waits as loudly as she does.'],
        ['smileSweat', 'And then someone said: h-here. It was me.'],
        ['yeahYouKnowWhatsUp', "So I got your soup! I didn't know where to put it."],
        ['neutralSweat', 'I ate it. I have eaten for two ever since.'],
        ['worried', "I don't even know if you'd want to be here."],
      ),
      ...visitors(facts),
    ],
  };
};
