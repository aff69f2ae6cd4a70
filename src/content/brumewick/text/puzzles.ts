/*
 * Builds what is said and read at the puzzles, the counting machine, the towers and the supper
 * table, in six groups that are spread into one flat object. Texts that never change are made once
 * at load. Those written as functions are made on each call, and two of them choose their words
 * then: one by whether the road dog is dead, one by a flag from the caller. A question made with
 * ask holds only the asking, and the reply to each answer lies under a key of its own. The caller
 * therefore keeps the order of steps and decides which key comes next.
 */
import { isRoadDogDead } from '#content/common/story/run';
import { choicer } from '#framework';
import { ask, dark, gribb, look, notice, osbrick, sight, think } from './lines';

/** Osbrick, and the boards that he has laid in the road. */
const boards = {
  osbrpuzzle1: osbrick(
    ['AYAYA', 'THIS IS MY BEST BOARD, TRAVELER! IT HAS A SECRET.'],
    ['nyeh', 'ONLY I KNOW IT. AND THE TREE.'],
    ['nervousSweat', 'FORGET THAT I SAID TREE.'],
  ),
  osbrpuzzle1a: osbrick(
    ['cutscene1', 'FOLLOW THE WIRE. I SHALL STAND HERE AND NOT HELP.'],
    ['nervousLaugh', 'IF YOU WANT ME TO HELP, JUST ASK.'],
  ),
  // In a later run it is solved before anybody has touched it.
  osbrpuzzle1b: osbrick(
    ['whatchaGonnaDo', 'THE GATE IS OPEN. WHO DID THAT?'],
    ['nervousLaugh', 'STRANGE. I FEEL AS IF WE ALREADY HAD FUN.'],
  ),
  osbrpuzzle2: osbrick(['AYAYA', 'THE LIGHT WENT ALL THE WAY! DID YOU SEE IT GO?']),
  osbrpuzzle2a: osbrick(
    ['isThatSo', 'YOU NEVER ASKED FOR A HINT. I HAD THREE.'],
    ['nervousSweat', 'I TRIED THEM ON GRIBB. HE ASKED FOR FEWER.'],
  ),
  osbrpuzzle2b: osbrick(
    ['ayoo', 'YOU USED MY HINTS! THEY WERE FRESH.'],
    ['nervousLaugh', 'I SHALL WRITE: SOLVED BY TWO PEOPLE. ALMOST.'],
  ),
  osbrpuzzle2c: osbrick(
    ['ayoo', 'I TOLD YOU, AND YOU DID IT. THAT IS TEAMWORK!'],
    ['isThatSo', 'IT IS MY FIRST. WHO KEEPS THE MEDAL?'],
  ),
  osbrpuzzle2d: osbrick(
    ['cutscene1', 'COME ALONG! MY FAVORITE MACHINE IS NEXT.'],
    ['nervousSweat', 'DO NOT BE AFRAID. IT IS ONLY ACCURATE.'],
  ),

  // Osbrick's three hints.
  osbrsolu1: osbrick(['nyeh', 'HINT ONE! THE BOARD SHOWS THIS PLACE FROM ABOVE.']),
  osbrsolu2: osbrick(
    ['nyeh', 'HINT TWO! THE WIRE LEAVES THE BOARD.'],
    ['nervousSweat', 'IT IS NOT RUNNING AWAY. IT HAS AN ERRAND.'],
  ),
  osbrsolu3: osbrick(['isThatSo', 'HINT THREE IS ME LOOKING AT A TREE.'], ['nervousSweat', '...']),
  // Follows the third hint. No answer labels are passed here, so ask is left to supply them. The
  // next two entries are the replies: osbrsolu3a1 gives the solution away, and osbrsolu3a2 praises
  // the player for going on without it.
  osbrsolu3a: () => ask(osbrick(['nervousLaugh', 'OR SHALL I JUST TELL YOU?']), 'Let him tell you?'),
  // The first text to say outright that there is a switch behind the tree. The three hints stop
  // short of that, so this must not be shown before the player has agreed to be told.
  osbrsolu3a1: () =>
    osbrick(
      ['AYAYA', 'FOLLOW THE CABLE! THERE IS A SWITCH BEHIND THE TREE.'],
      ['nervousLaugh', 'I HID IT FROM GRIBB. HE NEVER LOOKED.'],
    ),
  osbrsolu3a2: osbrick(['nyeh', 'GOOD! THEN I SHALL KEEP LOOKING AT THE TREE.']),
  osbrsolu4: osbrick(['nervousSweat', 'THE TREE, TRAVELER. THE ONE WITH THE CABLE.']),
  osbrsolu5: osbrick(['ayoo', 'YOU FOUND THE SWITCH! NOW FOLLOW THE REST.']),

  towerAsleep: sight('s_ctower', {
    rescued: 'The tower is asleep. You press the button softly.',
    beside: ['plainClosed', 'It has given up.'],
    usual: 'The tower has done its work. Now it snores a little.',
    again: 'You press the button again. Very good. Click.',
  }),
};

/** The tower that begins the tiles anew. Nobody has left a note for those who come with Tavrin. */
const tiles = {
  tilesHint: dark(
    ['focus', 'Two towers turn over the tile where their lines cross.'],
    ['plain', 'The numbers say how many must light up in a row.'],
    ['plainClosed', 'He used to leave notes for that.'],
  ),
};

/** Osbrick's machine, which counts whatever he wants to know. */
const machine = {
  // Both speakers return arrays, so they are spread to keep the result one flat list. The choice
  // has to stay last, because it asks about what the lines before it have explained. It is made
  // with choicer.create here, not with ask as in osbrick7.
  osbrick6: () => [
    ...osbrick(
      ['AYAYA', 'THIS MACHINE COUNTS WHATEVER YOU WANT TO KNOW!'],
      ['isThatSo', 'TODAY I SHALL ASK HOW DANGEROUS YOU ARE.'],
      ['nervousSweat', 'IT GOES UP TO 999. AT 500 WE RUN.'],
    ),
    ...gribb(['wink', 'i could start now.']),
    choicer.create('* (Do you want to know?)', 'Yes', 'No'),
  ],
  // The second asking, after a No to osbrick6. The labels are given in the same order as there,
  // agreement first. All right leads on to the words of osbrick9, and a second No to those of
  // osbrick8, so the player is asked twice at most by these texts.
  osbrick7: () =>
    ask(
      osbrick(['disbeef', 'NO? BUT I DUSTED IT!'], ['nervousSweat', 'IT ONLY TAKES TEN SECONDS. PLEASE?']),
      'Let it count?',
      'All right',
      'No',
    ),
  osbrick8: osbrick(
    ['isThatSo', 'VERY WELL. NOBODY HAS TO BE COUNTED.'],
    ['nervousLaugh', 'I SHALL LEAVE A NOTE, IN CASE YOU WONDER.'],
  ),
  osbrick9: osbrick(['AYAYA', 'THEN NOBODY BREATHE! IT LOSES COUNT.']),
  // The machine reads zero either way, and only the doubt about it changes. The check is made when
  // the count is over, so a death shortly before still tells. With the road dog dead two speakers
  // are joined into one array. Otherwise Osbrick's lines are returned as they are.
  osbrick10: () =>
    isRoadDogDead()
      ? [
          ...osbrick(['disbeef', 'ZERO?'], ['nervousSweat', 'THEN WHY IS MY ROAD SO QUIET?']),
          ...gribb(['normal', "it only counts what it's been told."], ['blink', 'nobody told it.']),
        ]
      : osbrick(['disbeef', 'ZERO?'], ['nervousSweat', 'THEN WHY AM I CATCHING YOU?']),
  // To a player who has done harm. Osbrick turns to the machine, and back.
  osbrick6x1: osbrick(['sad', 'I KNOW EVERYBODY ON THIS ROAD.'], ['isThatSo', 'TODAY SOME OF THEM DID NOT WAVE.']),
  osbrick6x2: osbrick(
    ['nervousLaugh', 'BUT THERE IS ALWAYS TIME FOR A PUZZLE!'],
    ['cutscene1', 'THIS MACHINE TELLS ME HOW DANGEROUS YOU ARE.'],
  ),
  osbrick6x3: osbrick(['nervousSweat', 'I DO NOT WANT TO KNOW.']),
  osbrick6x4: osbrick(['nervousLaugh', 'OH. MY STOVE IS ON. IT MUST BE. GOODBYE!']),
};

/** The tower that asks how much something comes to. */
const tower = {
  mathTower: sight('s_mathTower', {
    rescued: 'The tower wants a number.',
    beside: ['ohReally', 'Arithmetic. They are defending themselves with arithmetic.'],
    usual: 'The screen lights up and asks for a number.',
    again: 'It still wants a number.',
  }),
  mathSum: '365 x 24 x 60 x 100 x 0 = ?',
  mathLess: 'LESS.',
  // The last factor in mathSum settles it: 365 x 24 is 8760, times 60 is 525600, times 100 is
  // 52560000, and times 0 is 0. So 0 is the answer that these words fit, and LESS suits any number
  // above it. If the sum is changed to come to something else, mathLess may no longer be enough.
  mathRight: () => look('CORRECT, says the screen.', 'The machine down the road takes ten seconds for that.'),
  // For leaving the sum unanswered. It says neither right nor wrong, so the question can be put
  // again later.
  mathLater: () => notice('The screen says: NO HURRY.'),
};

/** A plate by the road, and what can be done about it. */
const supper = {
  // Frozen, thawed, and taken.
  spagtable1: sight('s_spagtable', {
    rescued: 'Still frozen. You say thank you to the plate.',
    remark: ['kawaii', 'He left the plate. He thinks somebody may come back hungry.'],
    beside: ['ohReallyClosed', 'He has left us supper. It is harder than we are.'],
    dead: 'Spaghetti, frozen to its plate. Nobody will come to ask how it was.',
    usual: ['The spaghetti is frozen to the plate, and to the table.', 'You pull. The table comes, too.'],
    again: 'You put the table back.',
  }),
  // Comes after the thaw. The plate goes from frozen in spagtable1, through the drip in
  // microwave2, to loose here, and then to the bare table of spagtable3. Shown earlier, it would
  // contradict the plate that is frozen to the table.
  spagtable2: () => ask(notice('The spaghetti has come loose.'), 'Take it?'),
  // Says that the player has the spaghetti now, so it fits only once there was room for it.
  // spagtableFull is the other outcome of the same Yes, and after that one the plate must still be
  // there.
  spagtableTaken: () => think('You have some spaghetti now. It stands up by itself.'),
  spagtableFull: think("Your bag is full. This spaghetti doesn't bend."),
  spagtable3: sight('s_spagtableEmpty', {
    rescued: 'You wipe the table.',
    beside: ['plainClosed', 'An empty table. We have seen better ones.'],
    usual: 'The table is still warm where the plate was.',
    again: 'A table.',
  }),
  // Only asks. Switching it on is told in microwave2, whose second line lets the plate on the
  // table begin to drip. That is what prepares spagtable2, and afterwards microwave3 describes a
  // machine that is already warm.
  microwave1: () => ask(notice('A microwave without a door. It warms whoever stands near it.'), 'Switch it on?'),
  microwave2: think('You warm your hands.', 'On the table, something begins to drip.'),
  microwave3: sight('s_microwave', {
    rescued: 'You warm your hands. You make room for his.',
    remark: ['grateful', 'Paws. They are paws. Thank you.'],
    beside: ['focusSide', 'It is warm here.\n* W-we are leaving.'],
    usual: ['You warm your hands.', 'The button says: SUPPER. So does the other one.'],
    again: 'You warm the other side of your hands.',
  }),
};

/** Osbrick wants to know what became of it. Both answers must suit all three questions. */
const review = {
  // The caller says whether the plate is empty, as nothing here looks it up. The flag changes both
  // the opening and the question: true asks about eating it again, false about trying it someday.
  // Both are plain yes or no questions, because osbrspaghet2a opens with YES and osbrspaghet2b
  // with NO.
  osbrspaghet1: (isGone: boolean) =>
    isGone
      ? ask(
          osbrick(
            ['ayoo', 'TRAVELER! MY PLATE ON THE ROAD IS EMPTY.'],
            ['nervousSweat', 'IT IS NEVER EMPTY BEFORE MORNING.'],
          ),
          'Would you eat it again?',
        )
      : ask(
          osbrick(
            ['isThatSo', 'TRAVELER! I LEFT SPAGHETTI FOR YOU ON THE ROAD.'],
            ['nervousSweat', 'IT IS STILL THERE. I KEEP LOOKING.'],
          ),
          'Will you try it someday?',
        ),
  // For spaghetti that has been taken but not eaten. The caller has to test for this before it
  // turns to osbrspaghet1: the plate on the road is empty in this case too, and with isGone true a
  // player who has not had a bite would be asked to eat it again.
  osbrspaghet1a: () =>
    ask(
      osbrick(
        ['ayoo', 'TRAVELER, YOU ARE CARRYING MY SPAGHETTI!'],
        ['nervousLaugh', 'YOU ARE SAVING IT. FOR A SPECIAL DAY.'],
      ),
      'Will you eat it?',
    ),
  osbrspaghet2a: osbrick(
    ['AYAYA', 'YES. YOU SAID YES!'],
    ['nervousLaugh', 'GRIBB ONLY EVER SAID: IS THAT FOOD?'],
    ['nyeh', 'I MUST BUY A BIGGER POT!'],
  ),
  osbrspaghet2b: osbrick(
    ['isThatSo', 'NO. I SEE. I SHALL WRITE THAT DOWN.'],
    ['nervousSweat', 'HOW DO YOU SPELL NO? IT LOOKS SO SHORT.'],
  ),
};

/**
 * The group names vanish here, so a text is reached as puzzles.osbrsolu1 and not through boards. A
 * key used in two groups would be replaced without a sound by the later one, so keys must be
 * unique across all six.
 */
export const puzzles = { ...boards, ...tiles, ...machine, ...tower, ...supper, ...review };
