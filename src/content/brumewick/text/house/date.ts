/*
 * Scripts the date with Osbrick from the invitation in his room to his hurried exit, as numbered
 * steps with lettered side branches for answers and for spots in the search. Osbrick's own lines
 * go through a speech bubble helper, narration and choices through the box below him, and his late
 * confession through bare typed text. Saved flags for praise and bullying, and the child's LV,
 * swap single bubbles without changing the course. Entries that depend on them are functions and
 * read them when called; a list built at load would freeze the answer. The steps do not call each
 * other, so whoever plays them picks the branch.
 */
import { bubbles } from '#content/common/text/lines';
import { calcLV, choicer } from '#framework';
import { SAVE } from '#game/save';
import { ask, osbrick, tell } from '../lines';

/**
 * Has to stand above the date, as do the other helpers: many entries call it while the object is
 * still being built. Each argument pairs a face with a line, and the result is a list, from which
 * cries takes just the first string to hang its pause on.
 */
const says = bubbles('osbrick', 17);

/** What there is to see, in the box below Osbrick. */
const told = (...lines: string[]): string[] => lines.map((line, index) => `<32>${index ? '' : '{#p/story}'}* ${line}`);

/** Typed on the bare screen, without a face. */
const confides = (...lines: string[]): string[] =>
  lines.map((line, index) => `<16>${index ? '' : '{#p/osbricknt}'}${line}`);

/** What escapes Osbrick when he is hit; it waits for nobody. */
const cries = (cry: string): string[] => [`${says(['battleOwwie', cry])[0]}{|}{%45}`];

/** Whether the child once praised Osbrick's road in the middle of a fight. He has not forgotten. */
const isPraised = () => SAVE.data.b.flirt_osbrick;

/**
 * Osbrick has borrowed a book on dates and takes them for a kind of visit. When it says that somebody will be smitten, he
 * expects a blow; and with every kind word he feels one.
 */
export const date = {
  // The two answers are taken up by osbrdate5a, which starts the date, and osbrdate5b, which lets
  // the child go on looking.
  osbrdate5: () =>
    ask(
      osbrick(
        ['ayoo', 'THIS IS MY ROOM FROM THE INSIDE!'],
        ['isThatSo', 'I HAVE A SURPRISE, FOR WHEN YOU HAVE SEEN IT ALL.'],
      ),
      'Have you seen enough?',
    ),
  // Four pages either way. Both versions of the second page mention the librarian, because the
  // "SHE" on the third page needs somebody to point to.
  osbrdate5a: () =>
    osbrick(
      ['nyeh', 'I HAVE READ "HOW TO HAVE A GUEST." NINE TIMES.'],
      isPraised()
        ? ['nervousSweat', 'I TOLD THE LIBRARIAN WHAT YOU SAID ON MY ROAD.']
        : ['isThatSo', 'SO I ASKED THE LIBRARIAN FOR THE NEXT ONE.'],
      ['AYAYA', 'SHE GAVE ME "HOW TO HAVE A DATE"!'],
      ['nervousLaugh', 'A DATE MUST BE A GUEST WHO COMES ON TIME.'],
    ),
  osbrdate5b: osbrick(['AYAYA', 'TAKE YOUR TIME! NOBODY EVER LOOKS AT MY CLOSET.']),

  // The story mark goes on the first string only, and the second relies on it still being in
  // force. Shown alone, or in another order, the second line would lack its speaker.
  osbrdate6: () => told('You are on a date with Osbrick.', 'One of you knows what that is.'),
  // The last bubble sets up osbrdate8: with no ice in the house, the fog has to stand in for it
  // when he strikes.
  osbrdate7: () =>
    says(
      ['battleHapp', 'WELCOME TO THE DATE! YOU ARE EXACTLY ON TIME.'],
      ['battleConfident', 'THE BOOK BEGINS WITH: "BREAK THE ICE."'],
      ['battleSide', 'WE HAVE NO ICE. WE ONLY HAVE FOG.'],
    ),
  // Osbrick strikes at it, and it gives way.
  osbrdate8: () => says(['battleAnime', 'THERE. I BROKE THE FOG!']),
  // Out of the book, which asks for the key that shows how Osbrick is. Some are quicker than the book, some never press
  // it.
  osbrdate9: () =>
    says(
      ['battleConfident', 'CHAPTER TWO: "FIND OUT HOW YOUR DATE FEELS."'],
      ['battleSus', '"PRESS [C]." WHERE IS MY [C]?'],
      ['battleHapp', 'I HAVE NO [C]. DO YOU HAVE ONE? PRESS IT!'],
    ),
  // Takes the place of the request in osbrdate9 if the display is open too early, while osbrdate11
  // is for a child who never opens it. After either one, osbrdate12 can talk about what is on
  // show.
  osbrdate10: () =>
    says(['battleShock', 'IT IS OPEN ALREADY? YOU READ AHEAD!'], ['battleHappAgain', 'I READ AHEAD, TOO.']),
  osbrdate11: says(
    ['battleSide', 'YOU ARE NOT PRESSING IT.'],
    ['battleHappAgain', 'YOU WANT TO HEAR IT FROM ME! I FEEL VERY WELL.'],
  ),
  osbrdate12: says(['battleAnime', 'THAT IS ME! ALL OF THAT IS ME.'], ['battleSus', 'IS IT SUPPOSED TO MOVE?']),

  // Osbrick takes "out" to mean outdoors. The reply to a No in osbrdate15b, about the wet, makes
  // sense only after this.
  osbrdate13: () =>
    says(['battleConfident', 'CHAPTER THREE: "ASK THEM OUT."'], ['battleSide', 'OUT? WE JUST CAME IN.']),
  osbrdate13a: () => says(['battleSweat', 'FRIEND. WILL YOU GO OUT WITH ME?']),
  // A bare choice is still wrapped in a list, so it has the same shape as the spoken steps. A Yes
  // is taken up by osbrdate15a and osbrdate15a1, a No by osbrdate15b and osbrdate15c.
  osbrdate14: () => [choicer.create('* (Go out with him?)', 'Yes', 'No')],
  osbrdate15a: says(['battleAnime', 'YES? YOU SAID YES?']),
  osbrdate15a1: says(['battleSide', 'IN THE BOOK IT TAKES THEM FORTY PAGES.']),
  osbrdate15b: says(['battleHapp', 'NO? GOOD! IT IS WET OUT THERE.']),
  osbrdate15c: says(['battleHappAgain', 'AND YOU ARE HERE ALREADY.']),

  osbrdate16: says(['battleConfident', 'CHAPTER FOUR.'], ['battleConfident', '"SOON ONE OF YOU WILL BE SMITTEN."']),
  osbrdate16a: says(['battleSus', 'SMITTEN.'], ['battleSweat', 'THAT IS WHAT YOU ARE AFTER SOMEBODY SMITES YOU.']),
  // Follows from osbrdate16a, where he derives "smitten" from "smite". Everything about blows and
  // armor up to osbrdate38 rests on this mistake.
  osbrdate17: () => says(['battleSweat', 'SO A DATE IS A FIGHT!']),
  // The bullying flag changes the first bubble only. The question in the second stays the same, so
  // osbrdate18a and osbrdate18b fit whichever way the fight on the road went.
  osbrdate17a: () =>
    says(
      ['battleShock', SAVE.data.b.bullied_osbrick ? 'AND I KNOW HOW YOU FIGHT!' : 'AND ALL MY BONES ARE PUT AWAY!'],
      ['battleSweat', 'THINK AGAIN, FRIEND. DO YOU STILL WANT TO GO OUT WITH ME?'],
    ),
  osbrdate18a: says(
    ['battleShock', 'OW! YOU SAID YES, AND SOMETHING HIT ME.'],
    ['battleSus', 'YOU DID NOT EVEN MOVE.'],
  ),
  osbrdate18b: says(
    ['battleHapp', 'NO? THEN WE STAY IN, AND NOBODY GETS HIT!'],
    ['battleHappAgain', 'YOU SAID NO FOR MY SAKE. THAT IS SO...'],
  ),
  osbrdate19: says(
    ['battleSus', 'IT HITS ME WHENEVER YOU ARE NICE TO ME.'],
    ['battleShock', 'AND SOMEBODY KEEPS SCORE!'],
  ),

  // Osbrick arms himself with all that he has.
  osbrdate20: () =>
    says(
      ['battleDetermined', 'THEN I NEED ARMOR!'],
      ['battleConfident', 'THE BOOK SAID: "WEAR SOMETHING SPECIAL."'],
      ['battleSly', 'I OWN ONE OF EACH.'],
    ),
  osbrdate21: says(
    ['battleAnime', 'BEHOLD! EVERYTHING SPECIAL, ALL AT ONCE.'],
    ['battleConfident', 'SHOULDER PADS! NOTHING GETS THROUGH THOSE.'],
  ),
  // The choice comes last, after the line that describes him. Praise is answered by osbrdate23a,
  // where it hits him, and "It's a lot" by osbrdate23b, where he agrees.
  osbrdate22: () => [
    ...told('Osbrick has turned around once. From the side there was hardly any of him.'),
    choicer.create('* (What do you say?)', 'It suits you', "It's a lot"),
  ],
  osbrdate23a: says(['battleWeary', 'OW! RIGHT BETWEEN THE PADS.']),
  osbrdate23b: says(
    ['battleHapp', 'IT IS! I COULD NOT DECIDE. SO I DID NOT.'],
    ['battleBlush', 'YOU LOOKED AT ALL OF IT?'],
  ),
  osbrdate24: says(['battleShock', 'MOST OF ME IS SMITTEN!'], ['battleSus', 'WHICH PART IS LEFT?']),
  // Opens the search, with three bubbles in both versions. The line about the falling meter
  // matters later, since osbrdate32 has it come back in from the other side.
  osbrdate24a: () =>
    says(
      ['battleSly', 'BUT NOW IT IS GOING DOWN. LET US DO SOMETHING CALM.'],
      ['battleConfident', 'I HID A PRESENT FOR YOU IN THESE CLOTHES. FIND IT!'],
      isPraised()
        ? ['battleBlushRefuse', 'LOOK POLITELY, PLEASE.']
        : ['battleHapp', 'I SHALL STAND STILL. LIKE A HAT RACK.'],
    ),

  // The search: what his guest looks at, and the wall of the room.
  osbrdate24b: 'Where did he hide it?\nMove there and press [Z].',
  osbrdate25a: says(['battleSus', 'THAT IS THE WALL. I AM OVER HERE.']),
  osbrdate25b: says(['battleConfident', 'NUMBER ONE! I WAS THE ONLY ONE ON THE TEAM.']),
  osbrdate25c: says(['battleHapp', 'NOTHING UP MY SLEEVES! I HAVE NO SLEEVES.']),
  osbrdate25d: says(['battleSide', 'THIS IS FOR CATCHING. NOBODY TOLD ME WHAT.']),
  osbrdate25e: says(['battleHapp', 'PANTS! WARMER THAN NO PANTS. I HAVE TRIED BOTH.']),
  osbrdate25f: says(['battleSly', 'RED SHOES ARE FASTER. IT SAID SO ON THE BOX.']),
  osbrdate25g: says(['battleSweat', 'I TIED THAT BELT MYSELF. I CANNOT GET OUT.']),
  // One spot with two answers: a child who praised him gets the shy one, anybody else the hollow
  // pads.
  osbrdate25h: () =>
    isPraised()
      ? says(['battleBlushRefuse', 'A SHOULDER. THE BOOK SAYS IT IS FOR HEADS.'])
      : says(['battleConfident', 'KNOCK ON THE PADS! HOLLOW. I HAD LUNCH IN THERE.']),
  osbrdate25i: says(['battleShock', 'THAT IS MY FACE! I DID NOT HIDE THAT.']),
  // Only an LV of exactly 0 gets the smile, because the joke is about the shape of that digit. At
  // 1 or more he keeps his distance from the number.
  osbrdate25j: () =>
    calcLV() === 0
      ? says(['battleHappAgain', 'THAT IS YOUR LV. A ZERO! IT LOOKS LIKE A SMILE.'])
      : says(['battleSide', 'THAT IS YOUR LV. IT IS NOT FROM ME.']),
  // No HP is read here. The bubble is true only if the HP is full when it appears, so that has to
  // be settled beforehand.
  osbrdate25k: () => says(['battleHapp', 'YOUR HP! ALL OF IT IS THERE. I SAW TO THAT.']),
  osbrdate25l: says(['battleHappAgain', 'I KNITTED THAT SCARF FOR TWO NECKS. TRY THE OTHER END!']),

  osbrdate25: says(['battleShock', 'MY HAT? NOBODY EVER LOOKS UNDER A HAT!']),
  osbrdate26: () => says(['battleAnime', 'YOU FOUND IT! IT STAYS WARM UP THERE.']),
  // There is no reply that keeps the box shut. In osbrdate28 Osbrick takes a No for a matter of
  // height and opens it himself, so both answers can lead on to the spaghetti.
  osbrdate27: () => [
    ...told("It's a blue box. It has a window, so it can see you."),
    choicer.create('* (Open it?)', 'Yes', 'No'),
  ],
  osbrdate28: says(['battleHapp', 'YOU ARE RIGHT. THAT IS HIGH UP. I SHALL OPEN IT.']),
  osbrdate29: says(
    ['battleHappAgain', 'SPAGHETTI.'],
    ['battleSide', 'I COOK FOR TWO EVERY EVENING.'],
    ['battleClosed', 'SO FAR THE OTHER ONE HAS ALWAYS BEEN LATE.'],
  ),
  // A Yes is met by osbrdate31a and a No by osbrdate31b. Neither ends the date, and osbrdate32 can
  // follow both.
  osbrdate30: () => [
    ...told('Osbrick holds out a fork to you. He has brought one for himself, too.'),
    choicer.create('* (Taste it with him?)', 'Yes', 'No'),
  ],
  osbrdate31a: says(['battleHappAgain', 'TONIGHT I SHALL WASH TWO FORKS!'], ['battleClosed', 'IT WAS ALWAYS ONE.']),
  osbrdate31b: says(['battleHapp', 'NOT HUNGRY? THEN IT CAN WAIT.'], ['battleSide', 'IT IS GOOD AT THAT.']),

  osbrdate32: () =>
    says(
      ['battleShock', 'THE METER! IT CAME BACK IN ON THE OTHER SIDE.'],
      ['battleDetermined', 'QUICK! LAST CHAPTER: "WHAT DID THEY LIKE BEST?"'],
    ),
  // No line leads in, because osbrdate32 has just read the question aloud from the book.
  osbrdate33: () => [choicer.create('* (What did you like best?)', 'You', 'Your hat')],
  // Repeats the options of osbrdate33 in the same order, so the first is "You" both times, and
  // osbrdate34a and osbrdate34b serve either round.
  osbrdate33a: () => [
    ...told('Osbrick was sure it was the hat.'),
    choicer.create('* (Say it again?)', 'You', 'Your hat'),
  ],
  osbrdate34a: says(['battleTopBlush', 'ME?'], ['battleShock', 'BUT I WAS HERE THE WHOLE TIME!']),
  osbrdate34b: says(['battleAnime', 'MY HAT!'], ['battleTopBlush', 'AND WHO WAS UNDER THE HAT? ME!']),
  osbrdate35: cries('OW!'),
  osbrdate36: cries('OW! OW!'),
  osbrdate37: cries('IT IS LEAVING THE METER!'),

  // When Osbrick has read the last page.
  osbrdate38: () =>
    confides(
      'I HAVE READ THE LAST PAGE NOW.',
      'THIS BOOK IS NOT ABOUT GUESTS.\nIT IS ABOUT FALLING IN LOVE.',
      'THAT IS WHAT SMITTEN MEANS.\nNOBODY HITS ANYBODY.',
      isPraised()
        ? 'YOU KNEW THAT. YOU SAID KIND THINGS, AND MEANT THEM.'
        : 'YOU KNEW THAT. AND YOU STAYED TO THE END.',
    ),
  // Both openings say that he is not in love. The second bubble needs that denial, and osbrdate39a
  // then answers its question: he was glad.
  osbrdate39: () =>
    says(
      isPraised()
        ? ['battleSweat', 'I LOOKED IN MY RIBS. NOBODY FELL IN LOVE IN THERE.']
        : ['battleSide', 'I AM NOT IN LOVE, FRIEND. I LOOKED EVERYWHERE.'],
      ['battleSus', 'THEN WHAT KEPT HITTING ME ALL DAY?'],
    ),
  osbrdate39a: () =>
    says(
      ['battleAnime', 'I WAS GLAD!'],
      ['battleHapp', 'GLAD LOOKS EXACTLY THE SAME ON A METER!'],
      ['battleConfident', 'SO WE STAY FRIENDS. APPROVED!'],
      ['battleHapp', 'HERE IS MY PHONE NUMBER. CALL ME FROM ANYWHERE!'],
    ),
  // Plays on the other sense of the word, the day on which a book is due. It also gives him his
  // reason to run, after which afterDate describes the room.
  osbrdate40: () =>
    says(['battleShock', 'THE LIBRARY! THE BOOK IS DUE BACK TODAY.'], ['battleAnime', 'SO THAT IS WHAT A DATE IS!']),

  /**
   * What is written on the instruments: the meter, Osbrick's bones, the heading, the rattling, the dust, and the last
   * graph.
   */
  osbrdate41: {
    // This label is a function and has to be called, while the other five are plain strings.
    a: () => 'SMITTEN',
    b: 'BONES',
    c: 'HOW OSBRICK FEELS',
    d: 'RATTLING',
    e: 'DUST',
    f: 'PULSE?',
  },
};

/** What is seen when Osbrick has run off. */
export const afterDate = (): string[] =>
  tell('There are two forks on his desk. This morning one of them still had its price tag.');
