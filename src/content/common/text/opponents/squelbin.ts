import { status } from './company';
import { epiphany } from './epiphany';

/**
 * Squelbin, a jelly that trembles in advance. Its sounds begin with a sign that keeps them from counting as starred
 * lines.
 */
export const squelbin = {
  name: '* Squelbin',
  act_check0: ['<32>{#p/tavrin2}* It trembles in waltz time.\n* We do not dance.'],
  act_check: ['<32>{#p/story}* SQUELBIN - ATK 6 DEF 0\n* Trembles now, in case there is no time later.'],
  act_check2: ['<32>{#p/story}* SQUELBIN - ATK 6 DEF 0\n* Holds still, to see if it lasts.'],
  act_check3: ['<32>{#p/story}* SQUELBIN - ATK 6 DEF 0\n* Lovely corners, you said.\n* It is looking for them.'],
  act_check4: ['<32>{#p/story}* SQUELBIN - ATK 6 DEF 0\n* It was right to tremble.'],
  act_imitate: [
    '<33>{#p/human}* (You pat it. It springs back.)',
    '<32>{#p/story}* Squelbin trembles less, from the top down.',
  ],
  act_slap: ['<32>{#p/human}* (You slap it.)', '<32>{#p/story}* It had expected worse. It keeps expecting it.'],
  act_slap2: ['<32>{#p/human}* (You slap it, harder.)', '<32>{#p/story}* Squelbin asks where the door is.'],
  act_slap3: ['<32>{#p/human}* (You lift your hand.)', '<32>{#p/story}* The hand is enough. Squelbin gives up.'],
  act_flirt: [
    '<32>{#p/human}* (You praise its corners.)',
    '<33>{#p/story}* Squelbin has none. It is touched all the same.',
  ],
  idleTalk1: ['<11>{#p/basic}{~}Is it over?'],
  idleTalk2: ['<11>{#p/basic}{~}After you. Please.'],
  idleTalk3: ['<11>{#p/basic}{~}\u0000*wibble*'],
  sexyChat: ['<11>{#p/basic}{~}\u0000*proud wobble*'],
  status1: status({
    tavrin: 'They greet us. How kind. How slow.',
    alone: 'Jelly on both sides. It trembles hello.',
  }),
  status2: status({
    tavrin: 'Allegro. We are expected elsewhere.',
    bimm: 'Is it shaking because of me? Should I shake, too?',
    hushed: 'Is it shaking because of us?',
    alone: 'Squelbin is trying to be firm.',
  }),
  status3: status({
    tavrin: 'You were going to pat it. We saw that.',
    alone: 'It smells like raspberries and worry.',
  }),
  status4: status({
    tavrin: 'It quivers in the wrong key.',
    bimm: 'First jelly! I think it wants a pat! I always do!',
    hushed: 'I think it wants a pat. Only a pat.',
    alone: 'A warm hand would settle it.',
  }),
  status5: status({
    tavrin: 'Still the raspberry.',
    bimm: 'I wobbled like that once. Then I was off the raft.',
    hushed: "I'm shaking a little, too. It's okay.",
    alone: 'Squelbin flinches, then looks for the reason.',
  }),
  // Once it has been patted or praised.
  calmStatus: status({
    bimm: 'It stopped shaking. Can it go home now?',
    alone: 'Squelbin holds still. It could go home now.',
  }),
  calmStatus2: status({ alone: 'Squelbin still looks worried. It has forgotten what about.' }),
  perilStatus: status({
    bimm: "It stopped shaking. Is that good? That's not good.",
    alone: 'Squelbin is losing its shape.',
  }),
  status6: ['<32>{#p/story}* One left. It trembles for two.'],
  status8: status({
    bimm: "It's on its own now. I don't like it on its own.",
    alone: "Squelbin isn't used to so much quiet.",
  }),
  epiphany: epiphany(
    '\u0000*sigh*',
    { bully: '\u0000*gulp*', flirt: '\u0000*swoon*', befriend: '\u0000*nudge*', hug: '\u0000*splop*' },
    '\u0000*hush*',
    '\u0000*clink*',
  ),
};
