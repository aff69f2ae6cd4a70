/*
 * Builds the public posts of the feed as pairs of an author and a text, both of which may be
 * functions. The helpers moods, moodsToVillain and news choose nothing when the module loads: they
 * return functions that read the save when called, so the wording follows how Nereth fared and
 * what Tessop thinks of the player at that moment. The author helpers work the same way and can
 * change the name above a post. Where name and text both vary, the two choices are made
 * separately, and an edit to one has to be matched in the other.
 */
import { isKilled } from '#content/common/story/run';
import { iFancyYourVilliany } from '#framework';
import { SAVE } from '#game/save';
import { judged, outcome } from '#game/story';
import { areGuardsDead } from '../../story';
import { isNursing, newcomer, sullimoop, tessop, tessopOrGhost, tindralo, vexalon } from './authors';

/**
 * Not simply the opposite of isNursing: this compares with alive, isNursing with leftLying, and a
 * state equal to neither makes both false. moods then gives its missing text while news gives its
 * usual one, so the two helpers aren't interchangeable.
 */
const isCaptainWell = () => SAVE.data.n.state_foundry_nereth === outcome.foundry_nereth.alive;

/** What is said while Nereth is sick, to a player whom Tessop likes, and to one whom she wonders about. */
const moods = (missing: string, fond: string, wary: string) => () =>
  isCaptainWell() ? (SAVE.data.n.bad_lizard === judged.friend ? fond : wary) : missing;

/** The same, with words of its own for a villain. */
const moodsToVillain = (missing: string, villain: string, fond: string, wary: string) => () =>
  moods(missing, iFancyYourVilliany() ? villain : fond, wary)();

/** What is said while Tessop is away, and otherwise. */
const news = (away: string, usual: string) => () => (isNursing() ? away : usual);

/** How the flight to the bomb's switch went: from worst to best. */
const flights = [
  'the quiz show next door is gone. no one hurt. i was losing anyway',
  'SO close. next time i glue the jetpack BEFORE the show',
  'five seconds left. i counted them. i lived in each of them',
  'the human flew a jetpack that i GLUED. no one mention the glue',
];

/**
 * The order of the checks matters. While Tessop is nursing, the result isn't looked at. An empty
 * or zero result must leave before the lookup, because result - 1 would then be no valid index.
 * For a friend the results 1 to 4 map to flights[0] to flights[3]: 1 tells of the lost quiz show,
 * 4 of the glued jetpack. A fifth outcome needs a fifth entry, or the post has no text. Whoever
 * isn't a friend gets one line for all results.
 */
function flightNews(): string {
  const { bad_lizard, state_halcyra_crafterresult: result } = SAVE.data.n;
  if (isNursing()) return 'she is breathing. a hundred percent. no margin';
  if (!result) return 'the cake was a bomb. the human was slow. so was the bomb, luckily';
  if (bad_lizard === judged.friend) return flights[result - 1];
  return 'bomb handled. thanks to the bomb squad. we have no bomb squad';
}

/**
 * Two questions give four texts: is Tessop away, and are the guards dead. With her away and the
 * guards dead, for example, the post is the one about bad reception. The function is handed to
 * tessop uncalled, so a death after loading still shows.
 */
function guardNews(): string {
  if (!isNursing())
    return areGuardsDead()
      ? "two guards aren't picking up. they ALWAYS pick up. both at once"
      : 'i have posted 17 times today. i was going to do science';
  return areGuardsDead()
    ? "the captain asks why two of hers don't answer. i said: bad reception"
    : 'the captain is sitting up. she corrected my spelling. i was talking';
}

/** What everybody can read. A post answers what has just happened where the player walks. */
export const posts = {
  tessopBadLizard: tindralo('TESSOP has unfollowed you.'),
  tessop0: tindralo('Welcome to Tindralo! You have one follower. She posts a lot.'),
  tessop1: tessop(
    moods(
      'i am busy with a patient. the lab is open. take a cookie',
      "the human is REAL. 100 percent. i've never had 100 percent before",
      'the human is real. smaller than in the reports',
    ),
  ),
  tessop2: tessop(
    moodsToVillain(
      'the captain is off duty today. she has never been off duty. it shows',
      'the human has a fan club now! one member. it is vexalon',
      'gave the human my second-best phone. the best one fell into a jar',
      'gave the human a phone. they forgot to say thanks. i said it for them',
    ),
  ),
  tessop3: tessop(
    moodsToVillain(
      "it's a hundred degrees down there. she's wearing iron",
      'is the human dangerous? 60 percent. the rest is the helmet',
      'new rule for visitors: touch nothing. except the bell. i love it',
      'people ask if it is safe outside. 71 percent. wear good shoes',
    ),
  ),
  tessop4: tessop(
    moods(
      'her helmet is still hot. i put it in the fridge',
      'to the guards on level one: it is not lunch yet. put the menu down',
      'the guards on level one saw nothing. they say it a lot today',
    ),
  ),
  tessop6: tessop('i lent vexalon ONE closet. why does it have a stage and 300 seats'),
  tessop7: tessop(flightNews),
  tessop8: tessop(
    news(
      "i can't lift a chair. i carried HER. i just now noticed",
      "the lift plays music now. i never put music in there. it's really good",
    ),
  ),
  tessop9: tessop(
    news(
      'she asked who is watching the bridge. then she fell asleep',
      'new corn dog stand on level two. my scan finds no permit and no corn',
    ),
  ),
  tessop10: sullimoop(
    news(
      "Hello. It's Sullimoop. I brought her a fan. It's a record of wind.",
      "Hello. It's Sullimoop. You needn't follow me. I don't go anywhere.",
    ),
  ),
  tessop11: newcomer(() => {
    // These checks must keep the same order as those in newcomer, which picks the name above this
    // text. Nursing comes first and gives Sullimoop, even if Osbrick is dead; then a dead Osbrick
    // gives Tessop, who notices his silence; otherwise Osbrick writes himself. Changing one side
    // alone would put one character's words under another's name.
    if (isNursing()) return "Hello. It's Sullimoop. The captain is asleep. I'm typing softly.";
    return isKilled('brumewick_osbrick')
      ? 'osbrick95 has not posted today. he never misses a day'
      : 'I HAVE JOINED! REGULATION 301: WHOEVER POSTS SITS UP STRAIGHT.';
  }),
  tessop12: vexalon(
    news(
      "The captain's card has four hundred signatures! I know! I wrote them!",
      'Twenty-two viewers! Up from fifteen! I love you all, and I can list you!',
    ),
  ),
  tessop13: tessopOrGhost(
    moods(
      "Hello. It's Sullimoop. The captain wants a loud song. I don't have one.",
      'i told osbrick95 that a like is an approval. he has approved EVERYTHING',
      'someone sent me a smiley. i have been studying it for an hour',
    ),
  ),
  tessop14: vexalon(
    moods(
      'Seat one stays empty tonight! For the captain! Buy her VXO Soup!',
      'Who is that on level two? My STAR! You may wave! Waving is extra!',
      'This post is sponsored by me! VXO Soap, for hands that were busy!',
    ),
  ),
  tessop15: tessopOrGhost(
    moods(
      "Hello. It's Sullimoop. She had soup. I held the spoon. We didn't talk.",
      'someone solved my corridor! i cheered! all forty cameras heard it',
      "someone solved my corridor. i'd have clapped. my hands were full",
    ),
  ),
  tessop16: tessopOrGhost(
    news(
      "Hello. It's Sullimoop. She told me to sing louder. I moved closer.",
      'vexalon is selling purrla dolls. i am callers one through thirty',
    ),
  ),
  tessop17: tessop(
    news(
      'she wants her spear. i gave her a broom. she knows',
      'SOLD OUT. i just wanted one doll. or two. or the shelf',
    ),
  ),
  tessop18: tessop(guardNews),
};
