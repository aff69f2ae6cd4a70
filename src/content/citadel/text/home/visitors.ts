// The friends who have come to Orvald's home when everything is over.
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { isAlone } from '../../story';
import { gribb, nereth, orvald, osbrick, resident, tell, tessop, think } from '../lines';

/**
 * The numbers become part of the names of two flags in the save. For 5 these are `c_state_secret5`
 * and `c_state_secret5_used`, so another number here needs both flags as well.
 */
type Secret = 3 | 5;

/** Passes something on that was said in the archive, to the one whom it concerns. That can be done once. */
const tellOnce = (secret: Secret, told: () => string[], otherwise: () => string[]) => () => {
  // Fetched inside the returned function, so each talk looks at the save as it is then. `b` is the
  // save's own object and no copy, which is why the mark set below is kept.
  const { b } = SAVE.data;
  // Two different cases end here: the secret was never heard, or it has already been passed on. In
  // both the visitor talks as usual.
  if (!b[`c_state_secret${secret}`] || b[`c_state_secret${secret}_used`]) return otherwise();
  // Set before the words are built, and not taken back anywhere in this function. With secret 3
  // heard and unused, the first talk to Tessop sets the mark and returns the report; the next one
  // finds the mark and goes to the pager.
  b[`c_state_secret${secret}_used`] = true;
  // `told` is a function so that its words are chosen at this moment: Orvald's last line depends
  // on `isAlone()` now, not when the table was built. The pager is not asked on this talk, so no
  // page of it is spent.
  return told();
};

/**
 * Each argument of `pager.create` after the leading 0 is one page, and a page is a list of lines.
 * Two visitors have their pager wrapped in `tellOnce`; the other three are bare pagers. By way of
 * `home.npc` the names end up beside those of the streets, which are spread first, so a shared
 * name would hide the one from the streets.
 */
export const visitorsNpc = {
  picnic_orvald: tellOnce(
    5,
    () => [
      ...think('You tell him what he said in the archive.'),
      ...orvald(
        ['wat', 'The crown? For one breakfast?'],
        ['pensive', 'That sounds like me.'],
        isAlone()
          ? ['bouttacry', 'It would have been hers, too. I asked too late.']
          : ['hopeful', 'It is almost morning. I shall go and ask Morvena.'],
      ),
    ],
    pager.create(
      0,
      orvald(
        ['side', 'I am packing. I have never done it before.'],
        ['pensiveSmile', 'So far I have polished one lid. I cannot find its kettle.'],
      ),
      orvald(['hopeful', 'When I have the kettle, I shall start on the cups.']),
    ),
  ),
  tvlizard: tellOnce(
    3,
    () => [
      ...think("You tell her what Quellan's notes say."),
      ...tessop(
        ['shocked', 'The pod never lost the heart? It let it OUT?'],
        ['worried', 'Then it d-did what it was built for. It opened for someone.'],
        ['soAwesome', "I'm putting that in the report. One hundred percent of it."],
      ),
    ],
    pager.create(
      0,
      tessop(
        ['smileSweat', "Th-this is the part where they land. I've seen it four times."],
        ['soAwesome', 'She moves closer when it gets loud. It has been loud for an hour.'],
      ),
      tessop(['yeahYouKnowWhatsUp', 'Shh. They land again in a minute.']),
    ),
  ),
  tvfish: pager.create(
    0,
    nereth(
      ['laughcrazy', 'WHY is he whispering? He has an ARMY! Shout!'],
      ['uwu', '...She likes the quiet parts. We watch those, too.'],
    ),
    nereth(['happyTomato', 'Sit DOWN, second voice! You make a better door than a window!']),
  ),
  picnic_dragon: pager.create(
    0,
    resident("I may stay as long as I don't sneeze.", 'Could you stand between me and the fireplace?'),
    resident('Ah... ah... No. Talk about something else.'),
  ),
  picnic_osbrick: pager.create(
    0,
    osbrick(['AYAYA', 'FRIEND! I BROUGHT MY OWN POT!'], ['nyeh', 'I NOW COOK FOR EVERYBODY. NOBODY IS LATE.']),
    osbrick(['isThatSo', 'REGULATION 410: WHOEVER STIRS MAY LICK.']),
  ),
};

/**
 * Split in two because `home` merges the halves into different tables, and comes to them last in
 * both: `overworld` after the presents, `trivia` after the parlor and the bedrooms. In the pages
 * of `partygribb` two voices alternate, so each turn is spread into one flat list; without the
 * spread a page would be a list of lists.
 */
export const visitors = {
  overworld: {
    drop: orvald(['pensiveSmile', 'Leave it there. I spill mine in the same place.']),
    use: orvald(['hopeful', 'Is it still warm? I hoped it would be.']),
    drop_morv: orvald(['whatHaveYouDone', 'That is hers. Hand it to me. I shall put it on a plate.']),
    use_morv: orvald(
      ['itsHim', 'I know that smell.'],
      ['bouttacry', 'No, no. Eat. I only want to stand here for a moment.'],
    ),
  },
  trivia: {
    partygribb: pager.create(
      0,
      [
        ...gribb(['normal', "hey, customer. i'm helping."], ['wink', "i'm holding up the wall. it takes all day."]),
        ...osbrick(['disbeef', 'HE IS NOT HOLDING IT. HE IS LEANING ON IT.']),
        ...gribb(['blink', 'somebody has to test it.']),
        ...osbrick(['isThatSo', '...DOES IT HOLD?']),
        ...gribb(['wink', 'so far.']),
        ...osbrick(['ayoo', 'APPROVED!']),
      ],
      [
        ...osbrick(['nyeh', 'THE SAUCE IS READY!']),
        ...gribb(['normal', "it's been ready since tuesday."]),
        ...osbrick(['nervousLaugh', 'NOW IT IS READY TWICE!']),
      ],
      gribb(['blink', "still helping. don't look so surprised."]),
    ),
    partyfire: pager.create(
      0,
      resident(
        "They asked if I'd like the fireplace.",
        "I'm a GUEST! You don't put guests in the fireplace!",
        'It was very comfortable, though.',
        "So I'm standing next to it. It's a compromise.",
      ),
      resident('Could you see if anyone is in there?', "I'd like it back in a minute."),
    ),
    picnicharp: pager.create(
      0,
      resident(
        'I had a corn dog on my head all the way up here.',
        'At the door someone took it and said thank you.',
        "I've never had such good service.",
      ),
      resident('They gave me a ticket for it. Like for a hat.'),
    ),
    tv_back: tell('The back of a television. Two people look at you over the top of it.'),
  },
};
