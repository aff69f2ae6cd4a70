// Blinkrel, a dancer with one eye and no partner. A player who dances with it hears it count.
import { status } from '#content/common/text/opponents/company';
import { epiphany } from '#content/common/text/opponents/epiphany';
import { isBereft } from '../../story';

/**
 * No helper adds the codes here, so each plain string brings its own: <32> with a speaker for the
 * box, <11> with {#p/basic}{~} for speech. Texts and replies belong together by number and must be
 * changed together: act_dance3 has it count to nine hundred, and danceTalk3 goes on with nine
 * hundred and one. ATK 14 and DEF 4 are written out in all four check texts, so new numbers have
 * to be entered four times. In the calls to status, the tavrin wording may be left out, as all but
 * the first one do.
 */
export const blinkrel = {
  name: '* Blinkrel',
  act_check: status({
    tavrin: 'It sees everything. It did not see this coming.',
    alone: 'BLINKREL - ATK 14 DEF 4\n* Has one eye, four limbs and no partner.',
  }),
  act_check2: ['<32>{#p/story}* BLINKREL - ATK 14 DEF 4\n* Has lost count.'],
  act_check3: ['<32>{#p/story}* BLINKREL - ATK 14 DEF 4\n* Dances with its eye shut. It trusts you.'],
  act_check4: ['<32>{#p/story}* BLINKREL - ATK 14 DEF 4\n* Winks at you. Or blinks.'],

  act_dance1: [
    '<32>{#p/human}* (You ask for a dance, and step on its foot.)',
    '<32>{#p/story}* It has another one. It counts louder, so you can learn the steps.',
  ],
  act_dance2: [
    '<32>{#p/human}* (You dance again. One, two, three.)',
    '<32>{#p/story}* Blinkrel shuts its eye and lets you lead.',
  ],
  act_dance3: [
    '<32>{#p/human}* (You dance once more.)',
    '<32>{#p/story}* It counts out loud. It has reached nine hundred.',
  ],
  /** Blinkrel has lost Yurvoel, and has seen who did it. */
  act_danceGrief1: [
    '<32>{#p/human}* (You ask for a dance.)',
    '<32>{#p/story}* Blinkrel looks at you for a long time. It holds out an arm anyway.',
  ],
  act_danceGrief2: [
    '<32>{#p/human}* (You dance. Nobody hums.)',
    '<32>{#p/story}* It shuts its eye. It has seen enough.',
  ],
  danceGrief: ['<11>{#p/basic}{~}One. Two. ...One.'],
  danceTalk1: ['<11>{#p/basic}{~}One, two... Ow! ...three!'],
  danceTalk2: ['<11>{#p/basic}{~}You lead? No one leads me!'],
  danceTalk3: ['<11>{#p/basic}{~}Nine hundred and one!'],

  act_stare: [
    '<32>{#p/human}* (You stare back, as long as you can.)',
    "<32>{#p/story}* Its eye waters and has to stay shut for a while. Now it can't watch anybody.",
  ],
  act_stareShut: [
    '<32>{#p/human}* (You stare back. Its eye is shut.)',
    "<32>{#p/story}* You win. Blinkrel doesn't know that you were playing.",
  ],
  stareTalk: ['<11>{#p/basic}{~}Ow. Ow. Who is where?'],
  act_flirt: [
    '<32>{#p/human}* (You wink.)',
    '<32>{#p/story}* Blinkrel would wink back. With one eye, that takes courage.',
  ],
  act_flirtGrief: ['<32>{#p/human}* (You wink.)', "<32>{#p/story}* Blinkrel looks at you as if you weren't there."],
  flirtTalk: ['<11>{#p/basic}{~}That was a wink! I think!'],

  /** It looks for a partner, and Yurvoel for a way out. */
  idleTalk1: ['<11>{#p/basic}{~}And one! And two! And who?'],
  idleTalk2: ["<11>{#p/basic}{~}Who's that tapping?"],
  idleTalk3: ['<11>{#p/basic}{~}I saw a foot! A foot!'],
  idleTalk4: ['<11>{#p/basic}{~}Dance with me, coat!'],
  /** With its eye shut it hears more. */
  blindTalk1: ["<11>{#p/basic}{~}Who's dancing? I hear it!"],
  blindTalk2: ['<11>{#p/basic}{~}I can hear feet! Good feet!'],
  /** Yurvoel has gone home, or is dead. */
  loneTalk1: ['<11>{#p/basic}{~}The coat has left! With feet!'],
  loneTalk2: ['<11>{#p/basic}{~}One, two, three, me...'],
  loneTalk3: ['<11>{#p/basic}{~}And turn! And... turn.'],
  griefTalk1: ['<11>{#p/basic}{~}It hummed. It always hummed.'],
  griefTalk2: ['<11>{#p/basic}{~}One, two... One, two...'],
  griefTalk3: ['<11>{#p/basic}{~}I saw it. I see everything.'],

  randStatus1: status({ alone: 'Blinkrel holds out an arm. It wants to dance with somebody.' }),
  randStatus2: status({ alone: 'The rings of teeth have a gap. Turn with it!' }),
  randStatus3: status({ alone: "The eye's gaze hurts. Stay right next to it, where it can't see you!" }),
  // isBereft is asked on each call, because Yurvoel can be lost after the module has loaded. The
  // sore foot goes back to the first dance, where the player steps on it; the bereft wording
  // leaves that out, as act_danceGrief1 has no such step. Both end by asking for one more dance,
  // so the hint to the player survives either way.
  danceStatus: () =>
    isBereft()
      ? ['<32>{#p/story}* Blinkrel still holds out its arm. One more dance.']
      : ['<32>{#p/story}* Blinkrel has a sore foot, and has never been so happy. One more dance!'],
  spareStatus: status({ alone: "Blinkrel sways with its eye shut. It doesn't see a thing." }),
  shutStatus: status({ alone: 'The big eye is shut. Yurvoel looks at you. All it needs is a tune.' }),
  // shutStatus above has Yurvoel looking at the player, which holds only while it is there. This
  // one covers the shut eye afterwards: a bereft Blinkrel reaches for the empty place, any other
  // dances on. Yurvoel may also have gone home alive, so the second wording doesn't mention it.
  shutStatus2: () =>
    isBereft()
      ? ['<32>{#p/story}* The big eye is shut. Blinkrel holds out a hand, to where Yurvoel stood.']
      : ['<32>{#p/story}* The big eye is shut. Blinkrel dances on, and asks who is leading.'],
  // Tavrin speaks these three directly, with the code tavrin2 written into the string and without
  // going through status. They are functions although the text is fixed, so they are called like
  // danceStatus and not read like act_check2.
  genoStatus1: () => ['<32>{#p/tavrin2}* It asks for a dance. Keep your hands full.'],
  // Blinkrel counts to three in its dances and its speech, and this line builds on that. If the
  // count changes there, the fourth beat here no longer makes sense.
  genoStatus2: () => ['<32>{#p/tavrin2}* Three beats to a bar. Strike on the fourth.'],
  // The one who hummed is Yurvoel, as in griefTalk1 and act_danceGrief2, where nobody hums any
  // more.
  genoStatus3: () => ['<32>{#p/tavrin2}* It used to have somebody who hummed.'],
  hurtStatus: status({ alone: 'Blinkrel is out of step.' }),
  epiphany: epiphany(
    'Last dance! Bye!',
    { bully: 'I saw nothing!', flirt: 'My eye! For you!', befriend: 'Shall we?', hug: 'Hold on! And turn!' },
    'The music stops.',
    'Half price! One eye!',
  ),
};
