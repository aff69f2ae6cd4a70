/*
 * Chooses the words for the bed, the pie, the fridge, the fireplace and the sock drawer in
 * Morvena's house, and whether a question follows them. The longer functions are rows of early
 * returns, so the order of the tests decides when several hold: a rescue, where it is tested,
 * comes first, and Tavrin's company next. ask wraps a description when there is something to do;
 * otherwise the bare description is returned. Two counters, one in tavrininter and one in
 * SAVE.flag, keep a remark at the fireplace from being repeated.
 */
import { tavrininter } from '#content/common';
import {
  hasTooMuchGoneWrong,
  haveAllFled,
  isOver,
  isPlayerCruel,
  isRescue,
  isTavrinAlong,
} from '#content/common/story/run';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { isEstranged } from '../story/morvena';
import { ask, bagFull, dark, isDead, isMoving, look, morvena, notice, onTheSpot, tavrin, tell, think } from './lines';

/** What the pie by the bed is, and what Morvena has written beside it. */
function pieNote(): string {
  const { b, n } = SAVE.data;
  // The first match wins: estranged, smashed early, snail pie, never asked, and only then the
  // flavor. A snail pie that was smashed early gets the note about the bowl, and the snails go
  // unmentioned.
  if (isEstranged()) return 'It is cold. The note says: IT WAS WARM.';
  if (n.state_wastelands_mash === outcome.wastelands_mash.early)
    return "It's in a bowl. The note says: IT FELL. IT STILL MEANS WELL.";
  if (b.snail_pie) return 'The note says: SNAIL. YOU HAVE NO IDEA HOW PLEASED I AM.';
  // A child who was carried to bed was never asked.
  if (n.state_wastelands_sullimoop === outcome.wastelands_sullimoop.unmet)
    return 'The note says: PLUM AND PEAR. I NEVER GOT TO ASK.';
  // 0 is plum and any other value is pear. There is no third way out, so a child who was never
  // asked has to be caught above, or the note would claim to remember an answer.
  return n.choice_flavor === 0 ? 'The note says: PLUM. I REMEMBERED.' : 'The note says: PEAR. I REMEMBERED.';
}

/** What there is in the pan, or was. */
function pan(): string[] {
  const { plot, state_wastelands_mash: mash } = SAVE.data.n;
  if (isRescue()) return think('The pie has gone cold. You eat a crumb.');
  if (isTavrinAlong()) return dark(['furrow', 'It smells of... It is a p-pan.']);
  if (mash === outcome.wastelands_mash.late) return tell('It was a pie.');
  // isMoving is false whenever isDead is true, so these two could change places. The smashed pie
  // above could not: tested after them, it would read as a cold pie once Morvena is dead.
  if (isDead()) return tell('The pie is cold.');
  if (isMoving()) return look('A pie with one slice missing.', 'A list says who gets the rest. Everybody is on it.');
  // Both plot limits in this function leave out their own value. At exactly `at.bedroom` the clear
  // spot no longer comes up, and at exactly `at.firstNight` the slice is already gone.
  if (plot < at.bedroom) return look('A clear spot on the counter.', 'A pie would fit there exactly.');
  if (mash === outcome.wastelands_mash.early) return tell('The counter has been wiped. It is very clean there.');
  if (plot < at.firstNight)
    return look('A pie, cooling down.', 'Somebody cut a face into the crust. It has your hair.');
  return look('A pie with one slice missing.', 'The slice went to your room.');
}

/**
 * Decides whether the question about smashing the pie is added; every condition must hold. The
 * outcome is compared by size, so `early` itself and whatever is numbered above it rule the
 * question out. Renumbering those outcomes would change this test.
 */
const isTempted = () => {
  const { plot, state_wastelands_mash } = SAVE.data.n;
  return (
    plot > at.broughtHome &&
    !isOver() &&
    isPlayerCruel() &&
    state_wastelands_mash < outcome.wastelands_mash.early &&
    !isDead()
  );
};

/** What can be done with Morvena's things while she isn't looking, and while she is. */
export const house = {
  // To bed, instead of after Morvena. That would be the end of the journey.
  midsleep: () =>
    ask(
      look('The bed is made again.', 'One corner is turned down. It would be easy.'),
      'Sleep? She is waiting in the alley.',
    ),
  // Since Zimble has fallen silent.
  nosleep: think('You lay awake. Nobody was watching you. It felt odd.'),
  bedfailMorvena: morvena(
    ['compassionSmile', "{#v/1}Only for a page. Then I'll wake you."],
    ['sincere', '{#v/1}...Will I?\n* I will.'],
  ),

  pie: () => [...think('You take the pie.'), ...notice(pieNote())],
  denie: bagFull('The pie can wait.'),
  piecheck: () => (isTempted() ? ask(pan(), 'Smash it?') : pan()),
  piesmash1: think('You put the spanner away.'),
  piesmash2: think('You lift the spanner.'),
  piesmash3: think('It was still warm.'),

  fridgetrap: {
    a: () => {
      if (isRescue()) return think('You check the seal.');
      if (isTavrinAlong()) return dark(['ohReally', 'Leftovers. They are better kept than we were.']);
      if (isDead()) return tell('The fridge hums to itself.');
      if (isMoving()) return look('The fridge is almost empty.', 'It hums something livelier than before.');
      return look('The fridge.', 'Everything in it has a date, and a kind word.');
    },
    b: () =>
      ask(
        isRescue()
          ? think('Behind the milk: a chocolate bar.')
          : tell("There's a chocolate bar behind the milk. Only somebody your height would see it."),
        'Take it?',
      ),
    b1: think('You put the milk back in front of it.'),
    b2: () => [
      ...think('You take the Chocolate Bar.'),
      ...(isRescue() ? [] : tell('The wrapper says: FOR WHOEVER LOOKS.')),
    ],
    c: () => {
      if (isRescue()) return think('Milk. And a gap.');
      if (isDead()) return tell('The fridge hums to itself.');
      return look('The fridge.', 'Where the chocolate was, there is a note: GOOD.');
    },
    d: bagFull('The chocolate stays.'),
  },

  fireplace1: () => {
    if (isRescue()) return ask(think('The fire is still burning. There is room behind it.'), 'Crawl in?');
    const hearth = tell(
      isDead() || haveAllFled()
        ? 'A fireplace. Nobody tends it.'
        : "Morvena's fireplace. She told the fire to be careful, and it is.",
    );
    // When too much has gone wrong the fireplace is still described, but the room inside it isn't
    // mentioned and no question follows. A rescue has returned above and asks in either case.
    return hasTooMuchGoneWrong() ? hearth : ask([...hearth, ...tell('There is room to crawl in.')], 'Crawl in?');
  },
  fireplace2a: think('You stay out here.'),
  fireplace2b: () => {
    const inside = think('You crawl in. It is warm.', 'A good place to hide. It is only one step back out.');
    if (isRescue()) {
      // The count is read before it goes up. With 0 the remark is made and 1 is stored; the next
      // time 1 < 1 fails, and only the plain lines come back.
      const times = tavrininter.fireplace2b;
      tavrininter.fireplace2b = times + 1;
      return times < 1 ? [...inside, ...tavrin(['ohReally', 'I can see you. Come out, it is only one step.'])] : inside;
    }
    // The ++ hands back the old value, so 0 passes and 1 doesn't. It has to stand after
    // isTavrinAlong(): && then skips it when Tavrin isn't there, and crawling in alone doesn't use
    // up the remark.
    if (isTavrinAlong() && SAVE.flag.n.ga_tavrinFireplace++ < 1)
      return [...inside, ...dark(['furrow', 'C-come out of there. You can. It is only one step.'])];
    return inside;
  },
  fireplace2c: onTheSpot(['shock', 'The fire is breathing! Is it coming out, traveler?']),
  fireplace2d: tell(
    'You sit very still.',
    'It takes you a while to notice that nobody is counting.',
    'You might as well step out.',
  ),

  // A drawer in Morvena's room, and what lies behind the smallest pair.
  socks0: think('Socks. You leave them in pairs.'),
  socks1: () => {
    if (isTavrinAlong()) return dark(['focusSide', 'The small ones in the back are ours. Shut it.']);
    const drawer = look('A drawer full of socks.', 'They get smaller toward the back.');
    return hasTooMuchGoneWrong() ? drawer : ask(drawer, 'Look in the back?');
  },
  // With `oops` set there is neither a question nor a word about the key, so this entry offers
  // nothing to take.
  socks2: () =>
    SAVE.data.b.oops
      ? tell('The smallest pair. It has never been unfolded.')
      : ask(
          tell(
            'The smallest pair has been mended so often that it is all mending.',
            "There's a key under it, much too large for a drawer.",
            'It smells like wool and lavender.',
          ),
          'Take the key?',
        ),
  socks3: () => ask(tell('The key is still there. The socks have kept it warm.'), 'Take the key?'),
  socks4: think("They aren't your socks."),
  socks5: [...think('You take the Sock Drawer Key.'), ...tell('The other socks close over the gap.')],
  socks6: think('You cover it up again.'),
  socks7: () => {
    if (isTavrinAlong()) return dark(['plainClosed', 'Socks.']);
    if (isDead()) return tell('A drawer full of socks.');
    if (isMoving()) return look('An empty drawer.', 'She packed the smallest pair first.');
    return look('A drawer full of socks.', 'The smallest pair is in front now.');
  },
};
