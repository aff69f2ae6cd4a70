/*
 * Supplies what is said before and at a closed front door, from a phone call up to the moment the
 * guest is let in. Two questions steer it: whether the player is welcome, and how far `plot_date`
 * has come. `hearsay` answers them for the call, `unanswered` for a visit that won't happen, and
 * `calls` adds the question that starts the visit. Entries that depend on the save are functions,
 * so they see its state at the time of the call; the rest are fixed lists.
 */
import { isCaptainMissed, isRescue } from '#content/common/story/run';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { evening, outcome } from '#game/story';
import { isWelcome } from '../../story';
import { ask, nereth, osbrick, tell, think } from '../lines';

const ring = '<32>{#p/event}* Ring...';
const click = '<32>{#s/equip}{#p/event}* Click...';

/** What Osbrick says when nobody is going to open. */
function unanswered(): string[] {
  // The value is compared with two outcomes, and whatever matches neither falls through to the
  // last reply. That last one says she is at home, so a new outcome in which she isn't needs its
  // own case above it.
  const { state_foundry_nereth } = SAVE.data.n;
  if (state_foundry_nereth === outcome.foundry_nereth.killed)
    return osbrick(['isThatSo', 'I KNOCKED. NOBODY ANSWERED.'], ['nyeh', 'I SHALL WAIT. I AM GOOD AT WAITING.']);
  if (state_foundry_nereth === outcome.foundry_nereth.leftLying)
    return osbrick(
      ['disbeef', 'THE CAPTAIN IS LATE. SHE IS NEVER LATE.'],
      ['nervousSweat', 'DID YOU SEE HER ON YOUR WAY?'],
    );
  return osbrick(
    ['isThatSo', 'THE CAPTAIN IS HOME, COUNTING EVERYBODY.'],
    ['sad', 'SOMEBODY IS MISSING. THERE WILL BE NO VISIT.'],
  );
}

/**
 * Adds the question to the given lines only for a welcome player; anyone else gets the same lines
 * back with nothing to answer.
 */
const calls = (lines: string[]) => (isWelcome() ? ask(lines, 'Visit the captain?') : lines);

/**
 * Stands above `comeBack` because that pager takes it as its last page while the module loads;
 * declared further down, it would not be initialized yet. `nrtdate0x` also uses it directly.
 */
const stillPlaying = osbrick(['nyeh', 'SHE IS STILL PLAYING. NOW, FRIEND?']);
/** For a player who went in and comes back another day: the evening begins again at the closed door. */
const comeBack = pager.create(
  0,
  osbrick(
    ['isThatSo', 'SHE HAD THE DOOR OPEN ONCE. THEN YOU WERE GONE.'],
    ['nyeh', 'SHE SAYS: FROM THE TOP! WITH THE PRESENT, TOO.'],
  ),
  stillPlaying,
);

/** What Osbrick has heard of Nereth since her fight with the player. */
function hearsay(): string[] {
  // The order of the checks matters: a missed captain is dealt with before welcome is asked about,
  // so the later replies, which all have her at home, are not reached while she is missed.
  if (isCaptainMissed())
    return osbrick(
      ['disbeef', 'HELLO! HAVE YOU SEEN THE CAPTAIN?'],
      ['nervousSweat', 'I HAVE A REPORT FOR HER. IT IS GETTING OLD.'],
    );
  if (!isWelcome())
    return osbrick(
      ['isThatSo', 'HELLO! THE CAPTAIN IS HOME, COUNTING EVERYBODY.'],
      ['nervousSweat', 'SHE HAS STARTED OVER TWICE.'],
    );
  // Being welcome isn't enough: below `evening.osbrickEnd` the player is sent to his house first,
  // and from that value on he is waiting at her door.
  return SAVE.data.n.plot_date < evening.osbrickEnd
    ? osbrick(
        ['ayoo', 'HELLO! THE CAPTAIN CAME HOME, AND SHE IS HUMMING!'],
        ['isThatSo', 'WE SHOULD VISIT HER, YOU AND I.'],
        ['nyeh', 'FIRST YOU VISIT ME. MY HOUSE IS IN BRUMEWICK.'],
        ['nervousLaugh', 'THAT IS THE ORDER. I MADE IT UP JUST NOW.'],
      )
    : osbrick(
        ['ayoo', 'HELLO! THE CAPTAIN CAME HOME, AND SHE IS HUMMING!'],
        ['isThatSo', 'LET US VISIT HER. HER HOUSE HAS EARS.'],
        ['nervousLaugh', 'I AM AT HER DOOR. TAKE YOUR TIME. I HAVE SOME LEFT.'],
      );
}

/** Osbrick has brought the player to Nereth's door, who doesn't know it yet. */
export const door = {
  nerethhouse1: tell("The door is closed. There's a card on it.", 'NOT NOW. COME BACK WHEN IT RHYMES.'),
  nerethhouse2: () =>
    isRescue()
      ? think('The door is gone. You wipe your feet anyway.')
      : tell('One eye is out, and the other one is smoking. The house looks pleased with itself.'),

  kitchencall: () => [ring, ...hearsay(), click],

  nrtdate0: () =>
    isWelcome()
      ? calls(
          osbrick(
            ['ayoo', 'FRIEND! YOU CAME! DO YOU HEAR THE PIANO?'],
            ['isThatSo', 'THAT IS THE CAPTAIN. SHE WANTS TO THANK YOU.'],
            ['nervousSweat', 'SHE DOES NOT KNOW IT YET. SHE NEVER HAD A GUEST.'],
          ),
        )
      : unanswered(),
  nrtdate0x(): string[] {
    // On a repeated try an unwelcome player hears just the first string of the full answer. For a
    // killed captain that is "I KNOCKED. NOBODY ANSWERED." without the part about waiting.
    if (!isWelcome()) return unanswered().slice(0, 1);
    // Before `evening.doorOpen` the piano is simply still playing. From that value on the player
    // has been inside, and the shared `comeBack` pager explains why it all starts over.
    return calls(SAVE.data.n.plot_date < evening.doorOpen ? stillPlaying : comeBack());
  },
  nrtdate1a: osbrick(['AYAYA', 'APPROVED! STAND BEHIND ME, AND BE A SURPRISE.']),
  nrtdate1b: () =>
    osbrick(['isThatSo', 'THEN WE SHALL LET HER FINISH THE SONG.'], ['nervousLaugh', 'IT HAS FORTY VERSES.']),
  nrtdate2a: osbrick(
    ['isThatSo', 'REGULATION 210: WHOEVER VISITS BRINGS A PRESENT.'],
    ['nervousLaugh', 'YOU FORGOT? SO I DID IT FOR YOU. LOOK!'],
  ),
  nrtdate2b: osbrick(['nyeh', 'IT IS A BONE. THE BOW IS FROM YOU.']),
  nrtdate3: [
    ...nereth(['grr', "Osbrick! You KNOCK like someone who's falling down the stairs!"]),
    ...osbrick(['AYAYA', 'CAPTAIN! I BROUGHT TWO PRESENTS. ONE IS BEHIND ME.']),
  ],
  // The greeting and the invitation are the same for everybody; the part between them follows
  // `nereth_respecc`. Without that flag, `f_state_bimm_betray` slips in one more line: three in
  // the middle if it is set, two if not, since spreading an empty list adds nothing. `as const`
  // keeps the pair a tuple of exact words; without it the type would widen to arrays of plain
  // strings.
  nrtdate4: () => [
    ...nereth(['wtfbro', '...']),
    ...(SAVE.data.b.nereth_respecc
      ? nereth(
          ['laughcrazy', "SECOND VOICE! What a FIGHT! I still can't lift my left arm!"],
          ['sweating', "I'm not wearing any armor. No one look at me."],
        )
      : nereth(
          ['sweating', "That's the one with the water."],
          ...(SAVE.data.b.f_state_bimm_betray
            ? ([['sus', 'Bimm made up six excuses for you. I accept ONE.']] as const)
            : []),
          ['sweating', "I'm not wearing any armor. No one look at me."],
        )),
    ...nereth(['imOntoYouPunk', 'Get IN here, both of you! And wipe your FEET!']),
  ],
};
