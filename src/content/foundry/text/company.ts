import { isKilled } from '#content/common/story/run';
import { bimm, resident, tell } from './lines';

/** What Bimm or Tavrin, who walk along, say at places that they pass. */
export const company = {
  bimmStatue: bimm(
    ['huh', 'Two buttons and two of us, and no one told them we were coming?'],
    ['starstruck', "I'll take that one! First time standing still helps!"],
  ),
  // After a death.
  bimmStatueHushed: bimm(
    ['huh', 'Two buttons, and there are two of us.'],
    ['side', "I'll take that one. I'd like to stand still for a while."],
  ),
  /** Voidreaver, the terrible name at the telescope, who is a mild person. */
  voidREAVER: resident(
    'I saw that. I was looking through the wrong end.',
    "It was very small, and I still wish it hadn't happened.",
  ),
  walktext: {
    bird: () =>
      isKilled('foundry_tibbra')
        ? bimm(
            ['side', 'There is no bridge here.'],
            ['killer', "That's all right. I don't have to see the other side."],
          )
        : bimm(
            ['shocked', "That's a really long way across and there's really no bridge."],
            ['aww', "Can you fly? You can tell me! I'd tell you if I could!"],
          ),
    birdx: tell('The nest at the edge is as small as a cup, and empty.'),
    prechase: bimm(['determined', "I'll keep talking, so you know I'm there. I'm there. I'm there."]),
    nerethcom: bimm(
      ['neutralSlave', 'That is her house.'],
      ['huhSlave', 'I was going to knock there one day. I had a sentence ready.'],
    ),
  },
};
