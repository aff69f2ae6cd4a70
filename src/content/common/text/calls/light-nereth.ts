// Somebody is dead, and Nereth is queen. Every morning she reads out the names of everybody, the human's among them.
import { SAVE } from '#game/save';
import { evening } from '#game/story';
import type { Facts, Guard } from './facts';
import { type Caller, click, gribb, osbrick, ring, tessop } from './lines';

/** How the first of the guard who is missing is answered for. */
const stoodIn: Readonly<Record<Guard, string>> = {
  vesto: 'For Vesto, no one moves a muscle. Then we all say it.',
  lesserdog: 'For the Lesserdog, someone barks. We never found out who.',
  dogs: 'For Tarrak and Tarrelina, it takes two people. In one breath.',
  greatdog: 'For the Greatdog, we knock on his armor. It says: bong.',
  fexa: "For Fexa, someone growls. She'd have growled louder.",
  royalguards: 'For the two from Halcyra, two people say it. They hold hands.',
  sorvak: 'For Sorvak, someone always says it from right behind you.',
  somnard: 'For Somnard, we wait a minute, in case he overslept.',
};

/** Who says "here" for those who can't. */
function standIns({ firstDead, guards, kills, morvena, osbrick: hasOsbrick, tibbra, vexalon }: Facts): string[] {
  // Wraps each line in the same sad face and hands them all to Tessop, so the branches below need
  // only the words. The const assertion holds each pair to a tuple of face and line instead of a
  // loose array of strings.
  const say = (...lines: string[]) => tessop(...lines.map(line => ['thatSucks', line] as const));
  // The fact is renamed to hasOsbrick because osbrick is already the imported speaker in this
  // file, and a parameter of that name would hide it inside the function. His absence is tested
  // first and settles the answer alone: firstDead, Morvena, Tibbra and Vexalon are not looked at
  // in this branch.
  if (!hasOsbrick) {
    // Shared by the three answers below and always spoken first, so that Osbrick is answered for
    // before the guard gets its turn.
    const brother = 'Gribb says it for Osbrick. With his hands out of his pockets.';
    // With 0 or 1 guards left there is no voice to answer, so the flag is all that is heard. The
    // early return leaves only guards of 2 or more for the next line.
    if (guards < 2) return say(brother, "Then it's the guard's turn. All you can hear is the flag.");
    // From 2 to 6 guards Nereth fills in for the missing ones. At 7 or more the brother's line is
    // enough, and a single missing guard is passed over here, even if firstDead is set.
    return guards < 7 ? say(brother, 'For the guard, Nereth says it. She does all their voices.') : say(brother);
  }
  // The same limits as above, now with Osbrick alive, so the guard's roll call is the whole
  // answer. For 0 or 1 Nereth plays both sides of it.
  if (guards < 2) return say("Then it's the guard's turn. Nereth asks, and Nereth answers.");
  // Covers 2 to 6. It speaks of gaps without naming anyone, since with several missing one name
  // from the table would be too little.
  if (guards < 7) return say('There are gaps in the guard. Nereth says it once for each gap.');
  // Only a guard of 7 or more gets this far, few enough losses for a name. It still comes before
  // Morvena, Tibbra and Vexalon: if a guard and Morvena are both gone, this passage names the
  // guard, and she is left to visitors(), which tests for her on its own.
  if (firstDead) return say(stoodIn[firstDead]);
  // The first of three single absences, tested in a fixed order, so if all three are gone only
  // this one is told here. It agrees with what follows: visitors() then has Gribb answering for
  // her, and in withoutMorvena he says here a second time for the lady.
  if (!morvena) return say("For a lady in the Outlands, it's Gribb. He only knew her door.");
  // Heard only when Osbrick and Morvena are alive, the guard numbers at least 7 and firstDead is
  // unset. Each test that came before has to have failed.
  if (!tibbra) return say('For Tibbra, four hundred very small voices say it.');
  // Last of the named ones. That he is gone has already been said by this point, because
  // light_nereth tells of the missing announcer on its own test before it calls this function. So
  // this line may take his death as known, and it is no loss when an earlier answer displaces it.
  if (!vexalon) return say("For Vexalon, we clap. It's what he would have wanted.");
  // Nobody who has a line above is missing, so the text stays nameless and only the number
  // matters: 2 or more kills get the plural, anything below gets the one who's gone.
  return kills > 1
    ? say('Some had no one to say it for them. So now we take turns.')
    : say("For the one who's gone, all of us say it together.");
}

/** How Nereth came to put the human on the list. */
function reason(): string {
  // Unlike its neighbors this function takes no facts: how the player stood with Nereth is read
  // from the save when the call is put together. It returns bare text without a face, because
  // light_nereth wraps the result in a Tessop line itself; wrapping it here as well would nest one
  // line in another.
  const { b, n } = SAVE.data;
  // Goes before the date, so a save that meets both tests hears about the fight and the soup.
  // withOsbrick looks at the same flag later, for Tessop's good word about the player: finished
  // sentences if it is set, the water brought to Nereth if not. The two passages therefore tell of
  // the same meeting.
  if (b.nereth_respecc) return "You're on it, too. She says: anyone who fights like that gets soup.";
  // The boundary counts as friendship: a plot_date equal to evening.captainEnd makes her furious
  // at a friend, and one below it puts her pen through the paper. All three reasons begin by
  // putting the player on the list, which silence() then builds on when it tells what happens as
  // the name is read.
  return n.plot_date >= evening.captainEnd
    ? "You're on it, too. She says: that's my friend, and I'm FURIOUS."
    : "You're on it, too. Her pen went right through the paper.";
}

/** What the others do when the human's name is read. */
function silence({ guards, isFeared, kills, nerethLies }: Facts): string[] {
  // Either sign is enough: fewer than 6 guards, or more than 9 gone, with nerethLies adding one.
  // Take 6 guards and 9 kills: 6 is not below 6 and 9 is not above 9, so the list is long, but
  // with nerethLies true the sum is 10 and it is short. The limit is one lower than the 7 used in
  // standIns(), so with exactly 6 guards there are gaps to answer for and still a long list.
  const isShort = guards < 6 || kills + Number(nerethLies) > 9;
  // The first sentence depends on length alone, and isFeared picks only the second. A feared
  // player makes people leave with their soup; otherwise Tessop counts it as a good sign that they
  // stay.
  if (isShort)
    return tessop(
      ['neutralSweat', "It's a short list now. She gets to you pretty fast."],
      isFeared
        ? ['FR', 'Some people get up and leave then. They leave the soup, too.']
        : ['yeahYouKnowWhatsUp', 'But no one gets up and leaves. I think that counts!'],
    );
  // What is left has at least 6 guards and no more than 9 gone. That the player is the very last
  // name is more than color: withGribb and withoutBoth repeat it, and withOsbrick has only
  // Tessop's name before the gap. Moving the player up the list would mean rewriting those scenes
  // as well.
  return tessop(
    ['neutralSweat', "It's a long list. You're the very last one."],
    isFeared
      ? ['FR', 'A few people duck when she gets to you. Out of habit.']
      : ['neutralSweat', 'When she gets to you, everyone looks at their shoes.'],
  );
}

/** It is nearly eight, and Osbrick has the ladle. */
const withOsbrick = ({ kills }: Facts): string[] => [
  ...osbrick(['ayoo', 'TESSOP! IS THAT THE HUMAN?']),
  ...tessop(['welp', "It's just their machine, Osbrick."]),
  ...osbrick(
    ['isThatSo', 'THEN I SHALL SPEAK TO THE MACHINE.'],
    ['nyeh', 'HELLO, MACHINE! I AM IN CHARGE OF THE LADLE.'],
  ),
  ...tessop(['neutralSweat', "You can't be on this tape. It's a s-secret tape."]),
  ...osbrick(['nervousLaugh', 'IS THAT WHY WE ARE ALL STANDING BEHIND YOU?']),
  ...tessop(['whyOhWhy', '...'], ['cutscene3', 'How long have you been there?']),
  ...gribb(['wink', 'since h-hello. i brought my bowl.']),
  ...osbrick(
    ['isThatSo', 'I THOUGHT ABOUT THE HUMAN ALL NIGHT.'],
    ['isThatSo', 'OUT LOUD. GRIBB SLEPT IN THE HALL.'],
    [
      'cutscene1',
      kills > 1 ? 'PEOPLE ARE DEAD. I CANNOT MAKE THAT SMALLER.' : 'SOMEBODY IS DEAD. I CANNOT MAKE THAT SMALLER.',
    ],
    ['cutscene1', 'I CAN ONLY SAY WHAT I SAW MYSELF.'],
    [
      'nervousLaugh',
      SAVE.data.n.plot_date >= evening.osbrickEnd
        ? 'I COOKED FOR TWO. AND THE HUMAN CAME.'
        : 'I SAID: HALT. AND THE HUMAN HALTED.',
    ],
  ),
  ...gribb(['blink', 'he tells everybody that.'], ['normal', "it's what we've got. so we use it."]),
  ...tessop([
    'yeahYouKnowWhatsUp',
    SAVE.data.b.nereth_respecc
      ? 'I have one, too! They always let me finish a s-sentence.'
      : 'I have one, too! When Nereth fell, they brought her w-water!',
  ]),
  ...osbrick(['whatchaGonnaDo', 'WRITE IT DOWN! NOW WE HAVE TWO GOOD THINGS.']),
  ...gribb(['wink', 'three. they never haggled.']),
  ...osbrick(['cutscene1', 'THE LIST OF BAD THINGS IS HEAVIER.'], ['isThatSo', 'BUT THIS ONE IS NOT FINISHED. IS IT?']),
  ...tessop(['cutscene2', 'Not as long as the human can still add to it.'], ['welp', "Oh no. It's almost eight."]),
  ...osbrick(['nyeh', 'THE LADLE! I MUST GO TO THE LADLE!']),
  ...gribb(['normal', "he's been holding it since five."]),
  ...tessop(
    ['garboCenter', "Listen. I'm putting the phone on the windowsill."],
    ['neutralSweat', 'Nereth is getting up on her box.'],
  ),
  ...osbrick(['cutscene1', 'SHE HAS STARTED! I SAID: HERE!'], ['nervousLaugh', 'THAT WAS NOT MY NAME. I WAS NERVOUS.']),
  ...gribb(['blink', 'here. not my name, either. i do a few for people.']),
  ...tessop(['sideSad', "That one was for someone who c-can't."]),
  ...gribb(['normal', "it doesn't cost anything."], ['blink', "that's a lie. it costs a little."]),
  ...osbrick(['isThatSo', 'SOMEBODY SAID: HERE, AND FELL OFF THE WALL.'], ['nervousLaugh', 'I HEARD BOTH VERY WELL.']),
  ...tessop(['yeahYouKnowWhatsUpCenter', "That's Nereth's favorite part. She frowns so hard!"]),
  ...osbrick(['nyeh', 'OSBRICK! THAT IS ME! HERE! HERE! HERE!']),
  ...gribb(['wink', "one's enough, bro."]),
  ...osbrick(['isThatSo', 'THE OTHERS ARE SPARES. IN CASE SOMEBODY RUNS OUT.']),
  ...tessop(['yeahYouKnowWhatsUp', "Tessop! That's m-me! HERE!"]),
  ...gribb(['blink', 'the queen always drops the list at that one.']),
  ...tessop(
    ['neutralSweat', "You're next, human."],
    ['inquisitive', "I won't say it for you today. Not right away."],
    ['cutscene2', "I'll leave a gap. In case you want to say it yourself."],
  ),
  ...osbrick(
    ['cutscene1', 'SHE SAID IT! SHE SAID: THE HUMAN.'],
    ['isThatSo', '...'],
    ['nervousLaugh', 'I THINK I HEARD SOMETHING!'],
  ),
  ...gribb(['blink', 'that was my spoon.']),
  ...tessop(['smileSweat', "That's okay. It's just the f-first gap."]),
  ...osbrick(['whatchaGonnaDo', 'I FILLED THEIR BOWL. TO THE TOP.'], ['nervousLaugh', 'THEN I HAD TO CARRY IT.']),
  ...gribb(['normal', 'it stays warm for a while.']),
  ...tessop(['hellYeah', 'HERE! The human is HERE!'], ['cutscene2', 'Tomorrow at eight. Same gap.']),
  ...click,
];

/** There is one name less to read, and it was Osbrick's. */
const withGribb = ({ kills }: Facts): string[] => [
  ...gribb(['normal', 'who are you talking to?']),
  ...tessop(
    ['shocked', 'G-Gribb! No one. A wrong number.'],
    ['neutralSweat', "It's the human. It's just their machine."],
  ),
  ...gribb(['normal', "machines are fine. they don't say they're sorry."]),
  ...tessop(['worried', "You don't have to say anything to them."], ['worried', "I'd understand if you just hung up."]),
  ...gribb(['blink', "nah. soup's in a minute. i'll wait here."], ['wink', "it's out of the wind."]),
  ...tessop(
    ['yeahYouKnowWhatsUpCenter', "You've got your good slippers on!"],
    ['haveSomeCompassion', 'You always do, for the names.'],
  ),
  ...gribb(['normal', "he'd check."]),
  ...tessop(
    ['welp', "I'll go hold the l-ladle. Someone has to, now."],
    ['yeahYouKnowWhatsUp', 'You can have the rest of the tape.'],
  ),
  ...gribb(['normal', 'thanks.'], ['blink', "there's a lot of it left."]),
  ...(kills === 1 ? onlyHim : amongOthers(kills)),
];

/** Nobody died but Osbrick. */
const onlyHim: string[] = [
  ...gribb(
    ['normal', "i went down the whole list. nobody's missing."],
    ['normal', 'just him.'],
    ['blink', 'you met everybody in this place. the others all got home.'],
    ['normal', "they tell me. they don't know where to look, but they tell me."],
    ['normal', 'so it was something about him.'],
    ['blink', 'was it the puzzles? he lay awake over those puzzles.'],
    ['normal', 'he had a chair ready for you. he painted it himself.'],
    ['blink', "it's in my room now. i don't sit on it. it's yours."],
    ['normal', "that's the queen. she's starting."],
    ['normal', 'for you, tessop says it. every morning. she means well.'],
    ['blink', "for him, i say it. in his voice. people laugh. then they don't."],
    ['normal', 'so we each look after one of you.'],
    ['normal', "now it's my turn."],
    ['blink', 'hold on.'],
  ),
  '<25>{#p/darkgribb}{#f/1}{#i/5}* tomorrow, you answer for him.',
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
        ['normal', 'then the names. it used to take so long the soup got cold.'],
        ['blink', 'now we burn our tongues.'],
      )
    : gribb(['blink', "then the names. i don't listen to all of them."])),
  ...gribb(
    ['normal', "i'm no good at this. he did the talking."],
    ['normal', 'i did the lying down.'],
    ['blink', 'somebody has to walk his road now. so i walk it.'],
    ['normal', 'out in the morning. back in the evening. it takes me all day.'],
    ['normal', 'he did it in an hour. with a cape.'],
    ['blink', 'there are thirty-six lamps. i never knew that. i live there.'],
    ['normal', 'he gave them names. i found the list.'],
    ['blink', 'number nine is named gribb. it flickers.'],
  ),
  ...tessop(['inquisitive', "Gribb? She's up on the box."]),
  ...gribb(
    ['normal', 'coming.'],
    ['normal', "i don't know if he'd be mad at you."],
    ['blink', "i've tried to picture it. he just asks if you've eaten."],
    ['normal', "so i'm not mad, either. i'd look bad next to him."],
    ['normal', "that doesn't make it okay."],
    ['blink', "it's not okay."],
    ['normal', 'but you could come walk the road with me.'],
    ['normal', "we wouldn't have to talk. i'd like that."],
    ['blink', "you'd take the lamps on the left."],
    ['normal', "the far ones, too. i'd sit down at number nine."],
    ['normal', "and in the morning there's soup."],
    ['blink', "she's at the o's."],
    ['normal', "that goes fast. it's just him."],
    ['normal', 'here.'],
    ['blink', '...'],
    ['normal', 'that was his.'],
    ['normal', "yours comes last. tessop's got her hand up already."],
    ['blink', "bye. i'll leave nine on."],
  ),
  ...tessop(['neutralSweat', 'H-here!']),
  ...click,
];

/** Two houses stand empty, and Gribb is the only one who still sells something. */
const withoutBoth: string[] = [
  ...gribb(['normal', "is that the human's phone?"]),
  ...tessop(['neutralSweat', "It's just the machine, Gribb."]),
  ...gribb(
    ['normal', 'good. i talk better to things.'],
    ['blink', 'i knew a door like that. in the outlands.'],
    ['normal', 'i told it jokes. a lady behind it laughed.'],
    ['normal', 'for years. i never saw her face.'],
    ['blink', 'then one day nobody laughed.'],
    ['normal', 'i told the joke again. in case it was the joke.'],
  ),
  ...tessop(['IDK2', 'You never told me that part.'], ['IDK3', 'Was it a good joke?']),
  ...gribb(
    ['wink', 'no.'],
    ['normal', "then i went home, and my brother wasn't there."],
    ['blink', "he's always there. he hides behind the door to surprise me."],
    ['normal', "so that's two doors."],
  ),
  ...tessop(
    ['yeahYouKnowWhatsUp', 'But every morning you say: here. For both of them.'],
    ['neutralSweat', "I've heard you. You do both voices."],
  ),
  ...gribb(
    ['normal', 'hers is easy. you put a scarf over your mouth. like a door.'],
    ['blink', 'his is loud. my ears ring until noon.'],
  ),
  ...tessop(['inquisitive', 'What would they say to the human?']),
  ...gribb(
    ['normal', 'she made me promise something once. through the door.'],
    ['normal', 'if a human comes by, look after them.'],
    ['blink', 'i said sure. you say sure to a door.'],
    ['normal', 'then you came by. so i looked after you.'],
    ['normal', 'i was behind you the whole way. you never noticed?'],
    ['blink', "i kept my promise. that's what i can't get past."],
  ),
  ...tessop(['IDK', "I don't think she'd take it b-back."], ['IDK2', 'I think she meant: always.']),
  ...gribb(
    ['blink', "yeah. i was afraid you'd say that."],
    ['normal', 'hey. human. did you hear the scientist?'],
    ['normal', "i'm still supposed to look after you."],
    ['normal', "i don't want to. i want that on the tape."],
    ['blink', "but you can't return a promise to somebody who's dead."],
  ),
  ...tessop(
    ['neutralSweat', "It's eight. She's up on the box."],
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
  ...gribb(['normal', 'bro. you put her bowl out again.']),
  ...osbrick(
    ['isThatSo', 'SHE LIVES BEHIND A DOOR IN THE OUTLANDS!'],
    ['nyeh', 'GRIBB TOLD HER ALL MY BEST JOKES!'],
    ['cutscene1', 'SO I INVITED HER. IN WRITING. A MONTH AGO.'],
    ['nervousLaugh', 'IT IS A LONG WAY. SHE HAS TO PACK.'],
  ),
  ...tessop(['haveSomeCompassion', "Gribb, you said you'd tell him."]),
  ...gribb(['blink', "i said i'd find a good moment."], ['normal', "there aren't any. i looked."]),
  ...osbrick(['whatchaGonnaDo', 'YOU ARE WHISPERING! I CAN WHISPER, TOO!']),
  ...tessop(['IDK3', "It's about the lady, Osbrick. She's not l-late."]),
  ...osbrick(['isThatSo', 'I KNOW.']),
  ...tessop(['inquisitive', 'You know?']),
  ...osbrick(
    ['cutscene1', 'I KEPT A ROAD FOR NINE YEARS. I KNOW WHAT LATE IS.'],
    ['cutscene1', 'WHEN SOMEBODY IS LATE, YOU WATCH THE ROAD.'],
    ['nervousSweat', 'GRIBB CAME HOME THAT DAY AND SHUT THE CURTAINS.'],
  ),
  ...gribb(['blink', 'you never said anything.']),
  ...osbrick(['isThatSo', 'YOU WANTED A GOOD MOMENT. I GAVE YOU TIME.']),
  ...tessop(['haveSomeCompassion', 'Oh, Osbrick.'], ['garboCenter', 'Then w-why the bowl?']),
  ...osbrick(
    ['isThatSo', "EIGHT O'CLOCK IS FOR EVERYBODY."],
    ['cutscene1', 'SOME COME. SOME ARE LATE. SOME ARE A BOWL.'],
  ),
  ...tessop(['cutscene2', "I'd like to write that down."]),
  ...osbrick(
    ['nervousLaugh', 'PLEASE DO. I ALREADY FORGOT IT.'],
    ['whatchaGonnaDo', 'NOW THE HUMAN! I HAVE A REPORT FOR THEM.'],
    ['isThatSo', 'TRAVELER. I HEARD YOU SLEPT IN HER HOUSE.'],
    ['nervousSweat', 'I HEARD THE REST, TOO.'],
    ['cutscene1', 'SO I ASKED MYSELF: DO I STILL SET YOUR PLACE?'],
    ['isThatSo', 'THERE IS NO REGULATION! I WALKED IN CIRCLES.'],
  ),
  ...gribb(['normal', 'all night. i sleep across the hall.']),
  ...osbrick(
    ['cutscene1', 'THEN I SET IT. I DO NOT KNOW IF THAT IS RIGHT.'],
    ['nervousSweat', 'I ONLY KNOW HOW TO SET A TABLE.'],
  ),
  ...tessop(['smileSweat', "I don't know, either. And I answer for them every morning."]),
  ...gribb(['blink', 'me neither. and i sit next to it.']),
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
  ...tessop(['yeahYouKnowWhatsUp', "And that's m-me. Here!"], ['welp', "Now it's the human. I'll s-say..."]),
  ...osbrick(['whatchaGonnaDo', 'HALT! THE COMMITTEE SAYS IT TOGETHER!']),
  ...tessop(['yeahYouKnowWhatsUp', 'On three?']),
  ...gribb(['normal', 'i never make it to three.']),
  ...osbrick(['AYAYA', 'HERE!']),
  ...tessop(['yeahYouKnowWhatsUp', 'H-here!']),
  ...gribb(['blink', 'here.']),
  ...osbrick(['cutscene1', 'EAT SLOWLY, TRAVELER. IT IS HOT.']),
  ...click,
];

/** What follows depends on who is still there to come by while Tessop is on the phone. */
function visitors(facts: Facts): string[] {
  // Morvena is tested first because she decides who makes the soup and which door Gribb talks
  // about. Both endings here are finished lists, not functions, since neither depends on the
  // number of kills or on the save; they are built once, at import, and their strings are spread
  // into a new array for each call. With Osbrick alive the bowl is set for the lady, without him
  // Gribb has two doors to mourn. The lead-in fits both because it mentions only her.
  if (!facts.morvena)
    return [
      ...tessop(
        ['IDK2', "There was a lady in the Outlands who'd have known."],
        ['IDK2', "Gribb used to tell jokes to her door. It's a very quiet door now."],
        ['nervousLaugh', 'He says it for her. Then he waits, like she might l-laugh.'],
      ),
      ...(facts.osbrick ? withoutMorvena : withoutBoth),
    ];
  // The parentheses matter: the condition picks one of two functions, and only then is the chosen
  // one called with the facts. These are functions because their words change with kills.
  // withOsbrick turns to the plural above 1, while withGribb gives exactly 1 kill to onlyHim,
  // since with Osbrick gone he must be that one. Two kills go to amongOthers, and from 10 on the
  // names are read so quickly that people burn their tongues. Morvena is alive here, so the lady
  // with the spoons can come first in either case.
  return [
    ...tessop(
      ['yeahYouKnowWhatsUp', 'A lady moved up here from the Outlands. She makes the soup!'],
      ['yeahYouKnowWhatsUpCenter', 'First she asked how many spoons we need.'],
      ['smileSweat', 'I told her how many of us are left.'],
      ['smileSweat', 'She said: no, dear. All the spoons.'],
    ),
    ...(facts.osbrick ? withOsbrick : withGribb)(facts),
  ];
}

/**
 * Tessop first explains the roll call, then who answers for the dead, then why the player is on
 * the list, and last what happens when that name comes up; each step needs the one before it. Once
 * the common text is done, visitors() takes over the rest of the call. Each of its endings brings
 * its own click, so none is added here, and a new ending would have to bring one too. The
 * megaphone line shares its limit with standIns(): at 0 or 1 guards Nereth could whisper the list.
 */
export const light_nereth: Caller = facts => {
  // Used for a single line, the one saying that nobody on TV is left to announce the roll call.
  // While Vexalon is there an empty array is spread in its place, which adds nothing and lets the
  // text run on from being asked by name to the reading at eight. The other facts travel on as one
  // object, so the helpers each pick out what they need.
  const { vexalon } = facts;
  return {
    a: [
      ...ring,
      ...tessop(
        ['worried', "H-hello? It's Tessop. The one from the phone."],
        ['neutralSweat', "Please don't pick up. I'm only brave enough for the machine."],
        ['sideSad', "Nereth doesn't know I'm calling."],
        ['neutralSweat', "She's outside. She's shouting at a flag."],
      ),
    ],
    b: [
      ...tessop(
        ['worried', 'The king left with his six guests. He left his crown on the kettle.'],
        ['smileSweat', "Nereth wears it now. She says it's a HELMET with holes in it."],
        ['haveSomeCompassion', 'The field is open. Anyone could leave. So she asks us to stay.'],
        ['neutralSweat', 'I mean it. She asks each of us. By name.'],
      ),
      ...(vexalon ? [] : tessop(['worried', "There's no one on TV to announce it anymore. So she shouts."])),
      ...tessop(
        ['neutralSweat', 'Every morning at eight she reads our names. You say: here.'],
        ['neutralSweat', "Then you get soup. If someone's dead, someone else says it."],
      ),
      ...standIns(facts),
      ...tessop([
        'welp',
        facts.guards < 2
          ? 'The list used to take a megaphone. Now she could whisper it.'
          : "It's all on a list. She never skips a name.",
      ]),
      ...tessop(['IDK', reason()]),
      ...silence(facts),
      ...tessop(
        ['worried', 'The first morning, no one said it for you.'],
        ['neutralSweat', 'Nereth waited. No one waits as loudly as she does.'],
        ['smileSweat', 'And then someone said: h-here. It was me.'],
        ['yeahYouKnowWhatsUp', "So I got your soup! I didn't know where to put it."],
        ['neutralSweat', "So I ate it. I've had two bowls every morning since."],
        ['worried', "I don't even know if you'd want to be here."],
      ),
      ...visitors(facts),
    ],
  };
};
