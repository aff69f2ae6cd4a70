// On the killing route, before the throne: Tessop says what she has done, while her machines do what they can.
import { heads } from '#content/common/speech/heads';
import { posed } from '#content/common/text/lines';
import { choicer, nth } from '#framework';
import { SAVE } from '#game/save';

/**
 * Takes pairs of a face name and a line. The opening stops right after `{#e/tessop`, so the face
 * still has to be added behind it. `fixed` and `cued` find their place by searching for `<17>`,
 * and a changed width here would make their replacements do nothing, without an error. They can be
 * nested: the second half of `turnTalk16` passes through `fixed` and then `cued`, so its first
 * line opens with `<17>{#z4}{*}` and ends with `{^10}{%}`.
 */
const tessop = posed(heads.tessop, '<17>{#p/tessop}{#e/tessop');
/** What nobody can skip, and what goes on by itself. */
const fixed = (lines: string[], pause: number): string[] =>
  lines.map(line => `${line.replace('<17>', '<17>{*}')}{^${pause}}{%}`);
/** Music and machines wait for the first of these lines. */
const cued = (cue: string, [line, ...others]: string[]): string[] => [line.replace('<17>', `<17>{#${cue}}`), ...others];

/** Tessop's last words. She has the face that the blow has left her. */
const fading = (...lines: string[]): string[] => lines.map(line => `<17>{*}{#p/tessop}{~}${line}{^40}{%}`);

/** What Tavrin says above the menu. */
const tavrin = (...lines: string[]): string[] => lines.map(line => `<32>{#p/tavrin2}* ${line}`);
/**
 * Both sentences share one page: the line break starts a second row, which needs its own asterisk.
 * The page comes in an array of one, the same shape that `told` gives.
 */
const played = (song: string, effect: string): string[] => [`<32>{#p/human}* (${song})\n* (${effect})`];
const told = (line: string): string[] => [`<32>{#p/story}* ${line}`];

/**
 * The order counts. A song's index here is also its place in `act_tavrin_text` and
 * `act_tavrin_confirm`, and it is what `act_tavrin` compares with `last`. The Serenade is 2, and
 * entry 2 of those lists hums the Serenade and announces REGEN. Whoever moves a song has to move
 * its entries in both lists.
 */
const songs = ['Nocturne', 'Solstice', 'Serenade', 'Eclipse'];

/**
 * Said before the song menu, one entry for each time it is opened. The empty entry at the end is
 * needed: `next` stays on the last one, so from the fourth time on the menu comes without a word.
 * Without it, `Well?` would be repeated from then on.
 */
const tips = [
  tavrin('We know four songs. Each one helps for a turn.', 'Never the same one twice in a row. It wears thin.'),
  tavrin('Not the same one as last time, if you please.'),
  tavrin('Well?'),
  [],
];

/**
 * There is no empty entry at the end here, unlike in `tips`, because a hint is the whole of what
 * `status1r` returns. From the third time on it is `Her again. Leap late.`
 */
const hints = [
  tavrin('The arrows move the ring. [Z] takes us there. In the air, nothing can hurt us.'),
  tavrin('There are four songs under ACT. We wrote them to be played.'),
  tavrin('Her again. Leap late.'),
];

/** Gives the next of several, and the last one from then on. */
const next = (counter: 'ga_tavrinAssist' | 'ga_tavrinTessopHint', lists: readonly string[][]): string[] =>
  nth(lists, SAVE.flag.n[counter]++);

/**
 * Most entries are built once, on loading. Those that depend on a counter or an argument are
 * functions. In `statusReplies` the key is one less than the number of the talk it answers, since
 * it counts the turns that are over: 3 speaks of humming, which is in `turnTalk4`, and 21 of the
 * one lamp in `turnTalk22`. Keep that distance when a talk is moved. Turns without a key, such as
 * 9 to 16, give undefined, so whoever looks a reply up needs another line for them.
 */
export const scientist = {
  artifact: ['<32>{#p/human}* (She looks at it like a spare part.)'],
  name: '* Tessop',
  gotcha: fixed(tessop(['seen', 'Still standing. I planned for that.']), 30),
  act_check: ['<32>{#p/tavrin2}* Tessop. The royal scientist.\n* Her hands shake. Her machines do not.'],

  // `last` is the index in `songs` of the song cast before, and it turns that name grey. The
  // default of -1 matches no index, so nothing is grey. With 2, the third choice is
  // `§fill=#808080§Serenade§fill=#fff§`; the white at the end keeps the grey from running on into
  // the next name. The grey song stays in the list, so the indices of the others don't shift. Each
  // call also moves the counter for `tips` on, so call it once for each time the menu opens.
  act_tavrin: (last = -1): string[] => [
    ...next('ga_tavrinAssist', tips),
    choicer.create(
      '* (What should Tavrin cast?)',
      ...songs.map((song, index) => `${index === last ? '§fill=#808080§' : ''}${song}§fill=#fff§`),
    ),
  ],
  act_tavrin_text: [
    played('Tavrin hums the Nocturne.', 'Everything else waits for it.'),
    played('Tavrin hums the Solstice.', 'For once you are hard to find.'),
    played('Tavrin hums the Serenade.', 'It is warm. Something closes.'),
    played('Tavrin hums the Eclipse.', 'The light has to get past him.'),
  ],
  act_tavrin_confirm: [
    told('FOCUS up! This turn, everything is slower and easier to dodge.'),
    told('INV up! This turn, you are safe for longer after each hit.'),
    told('REGEN up! This turn, you heal while she attacks.'),
    told('DEFENSE up! This turn, her attacks hurt you less.'),
  ],
  epiphaNOPE: tessop(['cold', 'I understand you. That was the problem.']),

  statusX: tavrin('Our turn. Strike, or ask us for a song.'),
  /** These take turns with `statusX`. */
  statusMore: [
    tavrin('She will not give up. Nor shall we. Strike.'),
    tavrin('Nobody is coming to help her. Strike.'),
    tavrin('A blow or a song, $(name)? She is waiting.'),
  ],
  statusY: tavrin('She counts under her breath. She will not get far.'),
  /** To what she has just said, by the turns that are over. He thinks about the handle for longer than he shows. */
  statusReplies: {
    2: tavrin('A button, and somebody comes. We could have used one.'),
    3: tavrin('Humming. In what key? ...It does not matter. Strike.'),
    4: tavrin('One evening, she says. It was a short program.'),
    5: tavrin('Scared, she says. Your hand is steadier than hers.'),
    6: tavrin('...What? Yes. Strike.'),
    7: tavrin('A lid. She says it as if it were a word like any other.'),
    8: tavrin('A door that opens from one side only. We know about those.'),
    17: tavrin('Both floors. Now it is as dark out there as in here.'),
    18: tavrin('They read in bed. So did we. Strike, please.'),
    19: tavrin('He will be standing there in the d-dark. With a cup.'),
    20: tavrin('Night lights. Somebody always left one on for us.'),
    21: tavrin('One lamp. Do not look at it.'),
  } as Readonly<Record<number, string[]>>,
  status1a: tavrin('So it was her. The arrows move that ring, and [Z] takes us to it.'),
  // Has to stay a function: `next` raises its counter with each call, and a value built on loading
  // would show the same hint until the next load. Merely reading the text uses up a hint. The
  // counter is separate from the one for `tips`, so opening the song menu doesn't advance the
  // hints.
  status1r: () => next('ga_tavrinTessopHint', hints),
  status1b: ['<33>{#p/tavrin2}* In the air nothing hurts us. And there are four songs under ACT.'],
  status1c: tavrin('She talks while it loads. Let her. It costs nothing.'),
  status1d: tavrin('It is dragging. Do you hear? She is losing the tempo.'),
  status2a: tavrin('Everything has stopped. Strike, before she finds another outlet.'),
  status2r1: tavrin('Here she stops. You remember.'),
  status2b: tavrin('Only a telephone. It shows where the light will not be. Remember the order.'),
  status2c: tavrin('She said something about a handle. Did you hear that, too?'),
  status2d: tavrin('On the inside. Who would think of... F-focus.'),
  status2e: tavrin('She talks to herself. One does, when nobody comes.'),
  status2r2: tavrin('We know about the handle. Strike.'),
  status3a: tavrin('All the lamps are in those guns now. None of it guards her. FIGHT.'),
  status3b: tavrin('They left the lights on for her. Not for us.'),
  status3c: tavrin('Quickly, $(name). We do not want to hear the end of this again.'),

  // While there is power: what Tessop has on the player, and then what she has on herself.
  turnTalk1a: tessop(
    ['stern', 'You hit people while they talk. I have it on tape.'],
    ['tight', "So I'll talk. The machine does the rest."],
  ),
  turnTalk1b: tessop(
    ['stern', 'You missed. You never miss.'],
    ['aside', "I had a whole page on that. It's wrong now."],
  ),
  turnTalk1c: tessop(
    ['stern', "You're asking the other one what to do."],
    ['cold', 'I know who that is. I dust his pod.'],
    ['aside', "It's been empty for a hundred years. I do it anyway."],
  ),
  turnTalk1d: tessop(
    ['stern', "You're going through your bag."],
    ['tired', "I went through mine. I've been up for two days. I ate the soap."],
  ),
  turnTalk2: tessop(
    ['stern', 'I watched you come. The whole way. It was my job.'],
    ['aside', 'I had a button for it. It called the captain.'],
  ),
  turnTalk3: tessop(
    ['neutral', 'She came every time I pressed it.'],
    ['sadAside', 'She never asked what for. She said: on my way.'],
  ),
  turnTalk4: tessop(['shut', 'I pressed it for you. Once.'], ['tearful', "I have the recording. She's humming."]),
  turnTalk5: tessop(
    ['stern', "I built Vexalon's legs. He sent them back. Too short."],
    ['aside', 'I built them again. He did a high kick.'],
    ['angry', 'It took you one evening.'],
  ),
  turnTalk6: tessop(
    ['neutral', 'I used to round you up to good.'],
    ['aside', "A child, alone, far from home. Of course they're scared."],
    ['cold', 'I have stopped rounding.'],
  ),
  turnTalk7: tessop(
    ['stern', 'And you. With the horns.'],
    ['neutral', 'I learned on your pod. There was no handle.'],
    ['sad', 'There is now. On the inside. I put it there.'],
  ),
  turnTalk8: tessop(
    ['neutral', 'Six people are asleep behind the throne.'],
    ['shut', 'I shut the last lid. I know what I am, too.'],
  ),
  turnTalk9: tessop(
    ['neutral', "Everyone else is where you can't follow."],
    ['aside', 'I counted them in at the door. Then I shut it.'],
    ['cold', 'From this side.'],
  ),
  turnTalk10: tessop(['tight', "So no one's coming. That was the plan."], ['tired', "It's you, me, and the battery."]),
  turnTalk11: cued('z1', tessop(['weary', 'That was the battery.'], ['tired', 'One moment. Please.'])),
  broken: fixed(tessop(['broken', "It won't start."]), 20),

  // With what is left in Tessop's pockets.
  turnTalk12: cued(
    'z2',
    tessop(['tired', 'I still have my phone.'], ['tiredSmile', "It tells you what's coming. I built it for kids."]),
  ),
  turnTalk13: tessop(
    ['tired', 'I wanted to open the field. With no one in a pod.'],
    ['tiredAside', 'I had pages on it. They were good pages.'],
  ),
  turnTalk14: tessop(
    ['neutral', 'I meant to show them to you.'],
    ['fond', 'You fix things. I saw you stop at a broken hinge.'],
    ['sad', 'No one had asked you to.'],
  ),
  turnTalk15: tessop(['neutral', "I'm not angry. I thought I would be."], ['tight', "I'm just not finished."]),

  // With what the whole city has left on for Tessop.
  turnTalk16: [
    ...cued(
      'z3',
      tessop(
        ['neutral', 'There is a cable under this floor. It feeds the city.'],
        ['aside', 'Every lamp. Every kettle. And no one is home.'],
        ['fond', 'I told them all: leave a light on. I may need it.'],
      ),
    ),
    ...cued('z4', fixed(tessop(['angry', 'Lights out, everyone.'], ['smilingTear', 'Thank you.']), 10)),
  ],
  turnTalk17: tessop(['stern', 'That was the bakery.']),
  turnTalk18: tessop(['stern', 'That was the school. Both floors.']),
  turnTalk19: tessop(['aside', 'The library. They read in bed there.']),
  turnTalk20: tessop(['tight', "The king's kitchen. He must have noticed."]),
  turnTalk21: tessop(['tired', "I'm down to the night lights."]),
  turnTalk22: tessop(['tiredSmile', "One lamp left. I don't know whose."]),
  turnTalk23: tessop(['shutTear', "It's still on."]),
  /** What she says about the lamp from then on, before she begins again. */
  lampTalk: [
    tessop(['fond', 'Someone left that one on for me.']),
    tessop(['aside', "It flickers when I fire. It doesn't go out."]),
    tessop(['sadAside', "I'd like to thank them. Whoever it is."]),
    tessop(['tiredSmile', "It's on. So am I."]),
  ],

  // The first of three steps in her last words. Only the second line depends on `isEarly`, which
  // the caller decides. `fading` lets both lines go on by themselves, so neither waits for the
  // player.
  done0: (isEarly: boolean): string[] =>
    fading("No. That can't be right.", isEarly ? 'I was just getting started.' : 'You went through a whole city.'),
  // Both branches give two lines, so the scene has the same number of pages either way. The later
  // pair takes up `turnTalk9`, where she counts everyone in at the door, and makes little sense to
  // a player who hasn't heard that.
  done1: (isEarly: boolean): string[] =>
    isEarly
      ? fading('I had you listed as strong.', 'I rounded down.')
      : fading('I counted everyone in at that door.', 'I was one short.'),
  // One line in either case, chosen before `fading` wraps it. Give the same `isEarly` to `done0`,
  // `done1` and `done2`, or her last words will mix two different endings.
  done2: (isEarly: boolean): string[] =>
    fading(isEarly ? 'It was never close, was it?' : "Orvald... don't make them tea."),
};
