// One guard is left, and a queen who has built a door. Gribb is at home alone, so he has taken the night shift.
import { closed, menu } from './closed';
import type { Guard } from './facts';
import { type Caller, click, gribb, tessop } from './lines';

/** Who the whole guard is now, and what Tessop has to do about it. */
const guard: Readonly<Record<Guard, { post: readonly [string, string, string]; duty: readonly [string, string] }>> = {
  vesto: {
    post: [
      "it's vesto. he stands at the new door.",
      "nothing moves out there. so to him, there's nothing there.",
      "he says it's the quietest post he's ever had.",
    ],
    duty: [
      "Vesto's been standing there since Monday. I have to relieve him.",
      "He won't notice. I'm not a big mover, either.",
    ],
  },
  lesserdog: {
    post: [
      "it's the lesserdog. there's hardly anybody left to pet him.",
      "his neck's gotten pretty short.",
      'i do ten minutes in the morning. it gets him up to the shelf.',
    ],
    duty: ["It's time to brush the Lesserdog.", "He likes it when you say the others' names."],
  },
  dogs: {
    post: [
      "it's tarrak and tarrelina. they patrol each other.",
      'she says: who goes there? he says: me. she says: good.',
      'they do that all night.',
    ],
    duty: ['Tarrak and Tarrelina want to get married again.', 'I said yes. I wanted to see something begin.'],
  },
  greatdog: {
    post: [
      "it's the greatdog. he sleeps across the door.",
      'if you want to get out, you have to climb over him.',
      "nobody wants to get out. they climb anyway. he's warm.",
    ],
    duty: ['The Greatdog is leaning on the light switch.', 'No one has the heart to move him. We eat in the dark.'],
  },
  fexa: {
    post: [
      "it's fexa. she charges at anything new.",
      'nothing here is new. so she does the furniture.',
      "we've stopped fixing it.",
    ],
    duty: ['Fexa charged at the door.', "It held. I've never been so proud of a door."],
  },
  royalguards: {
    post: [
      "it's the two in armor. they salute each other.",
      'every day they stand a little closer together.',
      "nobody mentions it. it's the nicest thing we've got.",
    ],
    duty: [
      'The guard asked for the night off. Both of them.',
      'They want to sit on a bench. I gave them my good blanket.',
    ],
  },
  sorvak: {
    post: [
      "it's sorvak. he used to make things disappear.",
      'people asked him to stop that.',
      'now he tries to bring things back. so far: a pen.',
    ],
    duty: ['It was my pen. I lost it last spring, before all this.', 'I had to sit down for a minute.'],
  },
  somnard: {
    post: [
      "it's somnard. he sleeps in front of the door.",
      "it counts. you'd have to wake him first.",
      "good luck. we've tried.",
    ],
    duty: ['Somnard rolled over in his sleep.', 'Everyone came out to look. It was the event of the week.'],
  },
};

/**
 * Besides the guard, three independent facts change the text: morvena picks the bridge after the
 * menu, the kill count picks what follows the knock, and isBrumewickEmpty picks the news about the
 * stand. Each choice has to fit with either outcome of the others. The kill limit is strict, so 19
 * still has people saying good morning and 20 has empty houses. Both of those branches open with
 * the supply drone, because the line before them leaves open who knocked. The keys are plain text:
 * six is spoken only without morvena, while seven and eight are fixed, so a new entry means
 * renumbering by hand.
 */
export const dark_tessop: Caller = facts => {
  // Both halves come from one table entry, so Gribb's description and Tessop's errand are about
  // the same guard. They are spoken apart, with Tessop's interruption between them, and some
  // depend on each other: for 'sorvak' the post ends with "so far: a pen" and the duty opens with
  // "It was my pen." The position in each tuple decides the delivery: the three post lines go out
  // as normal, wink and blink, and the two duty lines have their own pair. The tuple types fix
  // those lengths, so a missing or extra line fails to compile. A key outside the table would
  // throw here, before any text is built.
  const { post, duty } = guard[facts.firstLeft];
  return {
    a: closed(),
    b: [
      ...menu(facts),
      ...gribb([
        'normal',
        facts.morvena ? 'that was the long one. the rest is quick.' : 'for the outlands, press six. it just rings.',
      ]),
      ...gribb(['normal', 'for the royal guard, press seven.']),
      ...gribb(['normal', post[0]], ['wink', post[1]], ['blink', post[2]]),
      ...tessop(['inquisitive', 'Gribb. Who are you talking to?']),
      ...gribb(['normal', 'customer service.']),
      ...tessop(['welp', "We don't have customers."]),
      ...tessop(['yeahYouKnowWhatsUpCenter', duty[0]], ['cutscene2', duty[1]]),
      ...gribb(['normal', "it's the human, boss."]),
      ...tessop(['welp', 'Oh.']),
      ...gribb(['blink', 'do you want the phone?']),
      ...tessop(
        ['garbo', 'Tell them the door is shut. From our side, this time.'],
        ['garboCenter', "I always left people a margin. I've used it up."],
      ),
      ...gribb(['normal', 'she means that nicely.']),
      ...tessop(['theFactIs', "I don't mean it nicely. I mean it exactly."]),
      ...gribb(
        ['normal', 'she checks the lock before she goes to bed. so do i.'],
        ['normal', 'everybody does. we meet there. in our socks.'],
      ),
      ...tessop(['smileSweat', "There's cocoa."]),
      ...gribb(
        ['normal', "it's the best part of the day."],
        ['blink', 'last night somebody knocked. from outside.'],
        ['normal', 'she had the key in the lock before anybody asked who it was.'],
      ),
      ...(facts.kills > 19
        ? gribb(
            ['normal', 'it was the supply drone. flour.'],
            ['normal', "there's a lot of room here now. i could have a whole street."],
            ['blink', "i tried three houses. i can't sleep in any of them."],
            ['normal', "there's nobody too loud upstairs."],
          )
        : gribb(
            ['normal', 'it was the supply drone. flour.'],
            ['normal', 'people still say good morning to each other.'],
            ['blink', "then there's a little gap. about as long as a good morning."],
            ['normal', 'my gap is in the kitchen.'],
          )),
      ...gribb(['normal', "my brother would've been good at this. guarding a door."]),
      ...(facts.isBrumewickEmpty
        ? gribb(
            ['normal', 'i sold my stand, by the way. to me.'],
            ['blink', 'i got a good price. nobody else was bidding.'],
          )
        : gribb(
            ['normal', 'i still have my stand. nobody haggles anymore.'],
            ['blink', 'i asked five hundred for a corn dog. they paid it.'],
          )),
      ...gribb(
        ['normal', 'to hear this message again, press eight.'],
        ['blink', 'i still set out a plate for my brother. i know. i know.'],
      ),
      ...tessop(['neutralSweat', 'Gribb? The lock.']),
      ...gribb(
        ['normal', 'coming.'],
        ['normal', 'to end this call, just hang up.'],
        ['blink', "i'll wait until you do."],
      ),
      ...click,
    ],
  };
};
