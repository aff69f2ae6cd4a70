// Yurvoel, a beetle that can dance, as long as nobody looks. It lives with Blinkrel, who always does.
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';
import { isBereft } from '../../story';

/**
 * Holds the texts for an opponent whose mood hangs on whether its partner is looking. Each act has
 * a version for being watched and one for being unwatched: act_hum1 and humTalk1 still have
 * Blinkrel in the room with its eye open, while act_hum2 and humTalk2 don't. Which one fits is
 * decided outside, as only soloStatus looks at the story by itself. There is no helper for bubbles
 * here, so each new one must bring its own "<11>{#p/basic}{~}". ATK 9 DEF 6 is typed out in four
 * check texts, and the tavrin version goes without it. act_flirt has one page, where the other
 * acts have two.
 */
export const yurvoel = {
  name: '* Yurvoel',
  act_check: status({
    tavrin: 'It hides behind itself. We can still see it.',
    alone: 'YURVOEL - ATK 9 DEF 6\n* Can dance, as long as nobody looks.',
  }),
  act_check2: ['<32>{#p/story}* YURVOEL - ATK 9 DEF 6\n* Has moved into its wings for good.'],
  act_check3: ['<32>{#p/story}* YURVOEL - ATK 9 DEF 6\n* Dances. You have seen nothing.'],
  act_check4: ['<32>{#p/story}* YURVOEL - ATK 9 DEF 6\n* Hums your tune, very quietly.'],

  act_hum1: [
    '<32>{#p/human}* (You hum a waltz and look at the ceiling.)',
    '<32>{#p/story}* Something taps along, until Blinkrel asks who that was. Yurvoel is a coat.',
  ],
  act_hum2: [
    '<32>{#p/human}* (You hum a waltz and look at the ceiling.)',
    '<32>{#p/story}* While you look up, Yurvoel dances like a feather in a draft.',
  ],
  act_hum3: ['<32>{#p/human}* (You keep humming.)', '<32>{#p/story}* Yurvoel hums the harmony.'],
  humTalk1: ["<11>{#p/basic}{~}Not while it's looking!"],
  humTalk2: ['<11>{#p/basic}{~}La! La! ...Did you look?'],
  act_praise1: [
    '<32>{#p/human}* (You clap for Yurvoel.)',
    '<32>{#p/story}* Blinkrel asks what there is to clap for. All it sees is a coat.',
  ],
  act_praise2: [
    '<32>{#p/human}* (You clap for Yurvoel.)',
    '<32>{#p/story}* It asks you to clap more quietly. But not to stop.',
  ],
  praiseTalk1: ["<11>{#p/basic}{~}Shh! Now it's looking!"],
  praiseTalk2: ['<11>{#p/basic}{~}For me? Both hands?'],
  act_flirt: ['<32>{#p/human}* (You say you like the way it stands there.)'],
  flirtTalk1: ['<11>{#p/basic}{~}Me? Not so loud!'],
  flirtTalk2: ['<11>{#p/basic}{~}Say it again! A bit louder!'],

  /** It answers Blinkrel, and gives nothing away. */
  idleTalk1: ["<11>{#p/basic}{~}Not me. I'm a coat."],
  idleTalk2: ['<11>{#p/basic}{~}No one. The pipes.'],
  idleTalk3: ['<11>{#p/basic}{~}It was yours!'],
  idleTalk4: ["<11>{#p/basic}{~}Coats don't dance!"],
  /** Nobody sees it now. */
  freeTalk1: ['<11>{#p/basic}{~}...tap. Tap, tap.'],
  freeTalk2: ['<11>{#p/basic}{~}Keep it shut! One more!'],
  soloTalk1: ['<11>{#p/basic}{~}And slide! And hop!'],
  soloTalk2: ['<11>{#p/basic}{~}So much room!'],
  soloTalk3: ["<11>{#p/basic}{~}La, la, don't look, la!"],
  /** It has got what it wanted, and hasn't turned round yet. */
  griefTalk1: ["<11>{#p/basic}{~}It's not looking! At last!"],
  griefTalk2: ['<11>{#p/basic}{~}Why is it so quiet?'],

  randStatus1: status({ alone: 'Yurvoel taps a foot, until the big eye turns. If only it were shut!' }),
  randStatus2: status({ alone: 'Yurvoel pulls its wings shut. It makes a very good coat.' }),
  hummedStatus: status({ alone: 'Yurvoel would dance to your tune. First the big eye would have to shut.' }),
  spareStatus: status({ alone: "Somebody is dancing right in front of you. Don't look." }),
  // The one entry that must be called. It assumes that nobody is watching and doesn't check this:
  // while Blinkrel is still there, isBereft() has nothing to report and the second text would
  // wrongly say that nobody looks. All the test does is tell a partner that is dead from one that
  // is gone in some other way, and it does so at the call, so the status can change during the
  // fight.
  soloStatus: () =>
    isBereft()
      ? ["<32>{#p/story}* Nobody looks anymore. Yurvoel dances. It hasn't asked why yet."]
      : ['<32>{#p/story}* Nobody watches Yurvoel anymore. It comes out of its wings and dances.'],
  hurtStatus: status({ alone: "Yurvoel pulls at its wings. They don't quite shut anymore." }),
  epiphany: epiphany(
    "I'm gone!",
    { bully: 'I was never here!', flirt: 'You looked! Good!', befriend: 'A friend? Me?', hug: 'Oh! Warm!' },
    'Not so loud.',
    'For my feet?',
  ),
};
