/*
 * Answers Osbrick's phone for the rooms around the captain's workplace and her house. Many entries
 * are fixed pairs of mood and text, while others choose their lines by how far the plot has come
 * or by whether the captain is gone. Where both matter, the check for the captain is the outer
 * one, so her absence overrides the plot. The call at her house goes through three steps: a visit
 * in progress comes first, then her absence, then the date in the save. Choices that depend on the
 * save or on objects in the room sit inside functions, so that they are made when the player calls
 * and not when the module loads.
 */
import { awaitsGuest } from '#content/common/story/visit';
import { isNear } from '#content/common/text/items';
import { instance } from '#framework';
import { SAVE } from '#game/save';
import { at, evening } from '#game/story';
import { byPlot, osbrick, untilSheIsGone } from '../lines';

/**
 * Gives the call at the captain's house for the time before she has moved in with Osbrick. It is
 * not a room entry itself: outside calls it after ruling out that she is gone and that her evening
 * has been reached. The first row covers the plot up to at.captain, when she is still out looking
 * for the player. The Infinity row takes whatever comes later, so no plot value is left without an
 * answer. In practice that row ends when outside switches to its other lines, which is why it can
 * still speak of the house as hers.
 */
const atHerDoor = byPlot(
  [
    at.captain,
    ['isThatSo', 'THE CAPTAIN LIVES THERE. SHE IS OUT LOOKING FOR YOU.'],
    ['nervousLaugh', 'YOU COULD LEAVE A NOTE.'],
  ],
  [
    Infinity,
    ['nyeh', "THAT IS THE CAPTAIN'S HOUSE. KNOCK FIRMLY."],
    ['isThatSo', 'IF YOU KNOCK SOFTLY, YOU GET TO DO IT AGAIN.'],
  ],
);

/**
 * Picks the call at the captain's house when no visit is under way. Her being gone is settled
 * first, and then the date is not looked at. Otherwise the save decides: below evening.captain the
 * answer comes from atHerDoor, and from exactly that value onward she lives with Osbrick, because
 * the comparison is strict. The arrow function delays reading the save until the call is made.
 * atHerDoor is called and not just named, since the arrow has to return the lines themselves, as
 * the osbrick branch does.
 */
const outside = untilSheIsGone(
  () =>
    SAVE.data.n.plot_date < evening.captain
      ? atHerDoor()
      : osbrick(
          ['isThatSo', 'THE CAPTAIN LIVES WITH ME NOW. SHE ASKS: IS THE FIRE OUT?'],
          ['nervousSweat', 'IF IT IS NOT, I HAVE A SECOND CUP.'],
        ),
  ['isThatSo', "IS THERE A LIGHT IN THE CAPTAIN'S WINDOW?"],
  ['sad', 'THEN SHE FORGOT TO TURN IT ON.'],
);

/** Where Osbrick's captain, Nereth, works. He reports to her there, and thinks highly of everything that she throws. */
export const foundryCalls = {
  f_start: osbrick(
    ['nervousSweat', 'IS IT DARK THERE? SHALL I TURN ON A LAMP?'],
    ['isThatSo', 'I TURNED ON A LAMP. IT IS HERE, BUT IT IS FOR YOU.'],
  ),
  f_gribb: osbrick(
    ['disbeef', 'GRIBB HAS A POST THERE, TOO? WHEN DOES HE SLEEP?'],
    ['isThatSo', 'NO. WHEN DOES HE NOT?'],
  ),
  f_corridor: osbrick(['nyeh', 'A CORRIDOR IS A ROAD THAT IS STILL SMALL.'], ['isThatSo', 'BE NICE TO IT.']),
  f_fexa: osbrick(
    ['isThatSo', 'GUARD FEXA ONCE WROTE A REPORT ABOUT ME.'],
    ['nervousLaugh', 'IT SAID: HE RATTLES. I FRAMED IT.'],
  ),
  f_puzzle1: osbrick(['ayoo', 'PYLONS? THEY HAVE PYLONS?'], ['AYAYA', 'PUSH ONE! HOW DOES IT FEEL?']),
  f_quiche: osbrick(
    ['isThatSo', 'A QUICHE IS SITTING THERE ALL ALONE?'],
    ['nervousSweat', 'BRING IT! I HAVE SET A PLACE FOR IT.'],
  ),
  f_bird: osbrick(
    ['isThatSo', 'A BIRD THAT CARRIES PEOPLE? I TOOK MY BOOTS OFF.'],
    ['ayoo', 'ASK IT IF I AM LIGHT ENOUGH!'],
  ),
  f_puzzle2: osbrick(
    ['isThatSo', 'I SHOWED THE CAPTAIN A PUZZLE ONCE.'],
    ['nervousLaugh', 'SHE SOLVED IT WITH HER HEAD. IT WAS A WALL.'],
  ),
  f_story1: osbrick(['isThatSo', 'IT IS SO QUIET THERE. SHALL I DO THE SOUNDS?'], ['nyeh', 'STOMP. STOMP. DRIP.']),
  f_prechase: untilSheIsGone(
    byPlot(
      [
        at.captainSeen,
        ['nervousSweat', 'I MUST REPORT ON YOU TODAY. IN ONE WORD.'],
        ['nervousLaugh', 'IT TOOK ME ALL NIGHT. IT IS A GOOD WORD.'],
      ],
      [
        Infinity,
        ['isThatSo', 'DID I LOOK DOWN? I DID NOT LOOK DOWN.'],
        ['nervousLaugh', 'THERE WAS NOBODY THERE. HELLO, NOBODY!'],
      ],
    ),
    ['isThatSo', 'THE REPORT IS DONE. NOBODY ASKED FOR IT.'],
    ['nervousSweat', 'I SHALL READ IT TO HER DOOR.'],
  ),
  f_chase: osbrick(
    ['isThatSo', 'DOES THE FLOOR STILL CLICK THERE?'],
    ['nervousLaugh', 'I CLICK, TOO, WHEN I KNEEL. STEP BACK FROM BOTH.'],
  ),
  f_entrance: osbrick(['nyeh', 'TALL GRASS? I AM TALL, TOO.'], ['isThatSo', 'STAND BEHIND IT AND THINK OF ME.']),
  f_lobby: osbrick(
    ['isThatSo', 'A LOBBY IS A WAITING ROOM WITHOUT BARS.'],
    ['disbeef', 'WHY WOULD ANYBODY STAY IN IT?'],
  ),
  f_error: osbrick(
    ['nervousSweat', 'WHAT IS BEEPING? DID YOU BREAK IT? SAY IT WAS ME.'],
    ['nervousLaugh', 'NOBODY EVER BLAMED ME FOR ANYTHING BIG.'],
  ),
  f_telescope: osbrick(
    ['isThatSo', "I RENTED GRIBB'S TELESCOPE FOR A DAY."],
    ['nervousLaugh', 'MY ROAD WAS EMPTY, BUT MUCH CLOSER.'],
  ),
  f_stand: osbrick(
    ['isThatSo', 'I AM EATING ICE CREAM. IT FALLS RIGHT THROUGH ME.'],
    ['nervousLaugh', 'I ONLY BUY IT FOR THE COMPANY.'],
  ),
  f_abyss: osbrick(['ayoo', 'A DEEP HOLE? DROP A WORD IN. WAIT.'], ['AYAYA', 'I HEARD IT LAND!']),
  f_tibbra: osbrick(
    ['isThatSo', 'SPIDERS KNIT WITH EIGHT LEGS.'],
    ['nervousSweat', 'I TRIED IT WITH FOUR. I FELL OVER.'],
  ),
  f_quavra: byPlot(
    [
      at.quavra,
      ['AYAYA', 'SOMEBODY IS SINGING! I AM CLAPPING.'],
      ['nervousLaugh', 'IT IS ONLY BONES. IT STILL COUNTS.'],
    ],
    [Infinity, ['isThatSo', 'IS NOBODY SINGING THERE TODAY?'], ['nervousLaugh', 'I AM CLAPPING ANYWAY. FOR TOMORROW.']],
  ),
  f_statue: osbrick(
    ['nyeh', 'I AM KNITTING. HOW WIDE IS THE STATUE?'],
    ['isThatSo', 'ONLY THE NECK. I AM LOW ON WOOL.'],
  ),
  f_piano: osbrick(
    ['AYAYA', 'A PIANO! PLAY, AND I SHALL GUESS THE SONG.'],
    ['isThatSo', 'IS IT "SOMEBODY SITS ON THE KEYS"? I KNOW THAT ONE.'],
  ),
  f_artifact: osbrick(['whatchaGonnaDo', 'A TREASURE, AND NOBODY GUARDS IT?'], ['sad', 'WHO TALKS TO IT AT NIGHT?']),
  f_path: osbrick(
    ['isThatSo', 'I HEAR THE SIGNS THERE ARE GOOD. I AM NOT JEALOUS.'],
    ['nervousSweat', 'HOW BIG ARE THE LETTERS?'],
  ),
  f_view: osbrick(
    ['isThatSo', 'THAT FAR CITY IS WHERE THE KING LIVES.'],
    ['nervousSweat', 'IF HE LOOKS BUSY, YOU CAN ALWAYS COME BACK.'],
  ),
  f_prespear: untilSheIsGone(
    byPlot(
      [at.captain, ['ayoo', 'SPEARS? THAT IS THE CAPTAIN! SHE MEANS WELL.'], ['isThatSo', 'SHE MEANS IT VERY HARD.']],
      [Infinity, ['isThatSo', 'THE CAPTAIN HAS PUT HER SPEARS AWAY.'], ['nervousLaugh', 'THEY ARE IN WITH THE FORKS.']],
    ),
    ['isThatSo', 'NO SPEARS TODAY? THE CAPTAIN MUST BE RESTING.'],
    ['nervousSweat', 'SHE NEVER RESTS.'],
  ),
  f_spear: byPlot(
    [at.captain, ['disbeef', 'DO NOT STAND STILL! THAT IS FOR BLUE BONES.']],
    [Infinity, ['nyeh', 'NOW YOU MAY STAND STILL THERE.'], ['isThatSo', 'I AM STANDING, TOO. WE ARE GOOD AT IT.']],
  ),
  f_plank: byPlot(
    [at.plank, ['nervousSweat', 'HOW WIDE IS THAT PLANK? HOW WIDE ARE YOU?'], ['nyeh', 'GOOD. STAY THAT WAY.']],
    [Infinity, ['disbeef', 'THE PLANK IS GONE? WHO TAKES A PLANK?'], ['isThatSo', 'I HOPE THEY GOT ACROSS.']],
  ),
  f_tunnel: osbrick(
    ['disbeef', 'YOU FELL? ARE YOU STILL IN ONE PIECE?'],
    ['isThatSo', 'I NEVER AM. YOU GET USED TO IT.'],
  ),
  f_chute: osbrick(['nyeh', 'REGULATION 120: WHOEVER SLIDES SAYS "WHEE."'], ['isThatSo', 'I DID NOT HEAR ANYTHING.']),
  f_dummy: osbrick(['isThatSo', 'IS SOMEBODY SHOUTING AT YOU?'], ['nervousLaugh', 'I SHOUT, TOO. ASK IF IT IS JOY.']),
  f_hub: osbrick(
    ['isThatSo', 'MY BROOM IS LONELY. CAN YOU BORROW ONE THERE?'],
    ['nervousLaugh', 'A FRIENDLY ONE, PLEASE. MINE IS SHY.'],
  ),
  // A visit in progress takes precedence over everything that outside would check, so the
  // captain's absence and the date matter here only when no guest is awaited. During the visit,
  // Osbrick's place decides. If he is near, he hears the player twice, once by phone and once in
  // person. If he is not, he has already gone in and wonders where the guest is. Keep the guard
  // first, or the lines about an empty or burnt house could turn up while he is waiting inside.
  // The method does not use this, so it still works after the index has copied it into its map.
  f_nereth() {
    if (!awaitsGuest()) return outside();
    return isNear('osbrick')
      ? osbrick(
          ['ayoo', 'I CAN HEAR YOU TWICE! YOU ARE RIGHT BEHIND ME!'],
          ['nervousLaugh', 'DO NOT HANG UP. I WANT TO WAVE.'],
        )
      : osbrick(
          ['disbeef', 'I WENT IN FIRST. WHERE IS THE GUEST?'],
          ['nervousSweat', 'I AM HOLDING A BONE, AND THE BOW IS FROM YOU.'],
        );
  },
  // Osbrick is out of breath as long as k_flamer exists in main and is at least partly visible. An
  // alpha of 0.25 counts as true and gives the single line about carrying water, while an alpha of
  // 0 gives the calm pair from home. If there is no such instance, the optional chaining yields
  // undefined, which also leads to the calm pair. The chaining covers only a missing instance: one
  // that is found must have an object with an alpha. The function form matters because the alpha
  // has to be read at the moment of the call.
  f_kitchen: () =>
    instance('main', 'k_flamer')?.object.alpha.value
      ? osbrick(['nervousSweat', 'I AM RUNNING! I CANNOT TALK AND CARRY WATER!'])
      : osbrick(
          ['isThatSo', 'I AM AT HOME. IT IS DARK HERE, AND FULL OF ARMOR.'],
          ['nervousLaugh', 'HAVE A NICE TIME. I SHALL HEAR IF YOU DO.'],
        ),
  f_moopy: osbrick(['nyeh', 'TWO DOORS? KNOCK ON THE WRONG ONE FIRST.'], ['isThatSo', 'THEN YOU KNOW TWO PEOPLE.']),
  f_snail: osbrick(
    ['isThatSo', 'I AM TIMING A SNAIL. I STARTED ON MONDAY.'],
    ['nyeh', 'DO NOT TELL ME WHO WINS YOURS! I LIKE THE WAIT.'],
  ),
  f_sullimoop: osbrick(['isThatSo', 'THAT IS SAD MUSIC. DO NOT TURN IT OFF.'], ['nyeh', 'SIT DOWN NEXT TO IT.']),
  f_wendimoop: osbrick(
    ['isThatSo', 'I AM LEAVING MY DOOR OPEN A BIT. JUST IN CASE.'],
    ['nyeh', 'DO THE SAME WITH THAT ONE.'],
  ),
  f_prepuzzle: osbrick(
    ['thisIsSoSad', 'THE LAST PUZZLE COMES NEXT.'],
    ['nervousSweat', 'I ALWAYS CRY BEFORE THE LAST ONE.'],
  ),
  f_puzzle3: byPlot(
    [
      at.thirdBeams,
      ['nyeh', 'SIX PYLONS! TAKE ALL THE TIME YOU WANT.'],
      ['nervousSweat', 'YOU HAVE NO TIME? THE TERMINAL TAKES A CODE.'],
      ['isThatSo', 'THE CODE IS: PLEASE. HARDLY ANYBODY TRIES IT.'],
    ],
    [
      Infinity,
      ['nyeh', 'SIX PYLONS! AND YOU ARE DONE? STAY A WHILE.'],
      ['isThatSo', 'PEOPLE BUILD PUZZLES SO SOMEBODY STAYS.'],
    ],
  ),
  f_taxi: osbrick(
    ['isThatSo', 'THAT BOAT GOES ALL THE WAY HOME.'],
    ['nervousSweat', 'I MEAN MINE. IT CAN BE YOURS, TOO.'],
  ),
  f_corner: osbrick(
    ['whatchaGonnaDo', 'REGULATION 131: NOBODY STANDS IN A CORNER ALONE.'],
    ['isThatSo', 'I AM GOING TO MY CORNER NOW. THERE.'],
  ),
  f_story2: osbrick(
    ['isThatSo', 'YOU ARE WALKING SLOWLY. TIRED, OR THINKING?'],
    ['nyeh', 'A SANDWICH HELPS WITH BOTH.'],
  ),
  f_pacing: osbrick(
    ['isThatSo', 'UP AND DOWN, UP AND DOWN. I CAN HEAR YOU.'],
    ['nervousLaugh', 'WHEN I DO THAT, GRIBB TRIES TO SELL ME SHOES.'],
  ),
  f_battle: untilSheIsGone(
    byPlot(
      [
        at.captain,
        ['nervousSweat', 'THE CAPTAIN HAS A SPEECH FOR YOU. IT RHYMES.'],
        ['isThatSo', 'PLEASE CLAP. NOBODY EVER CLAPPED FOR MINE.'],
      ],
      [Infinity, ['isThatSo', 'THAT HILL IS MADE FOR SPEECHES.'], ['nervousSweat', 'I ASKED FOR IT ON TUESDAYS.']],
    ),
    ['isThatSo', 'THE CAPTAIN WANTED TO CALL ME FROM THAT HILL.'],
    ['nervousSweat', 'IT MUST BE A LONG SPEECH.'],
  ),
  f_exit: untilSheIsGone(
    osbrick(
      ['nervousSweat', 'IT IS HOT THERE! THE CAPTAIN NEVER DRINKS ENOUGH.'],
      ['isThatSo', 'I WROTE IT ON HER CUP. SHE THINKS IT IS A SONG.'],
    ),
    ['sad', 'THE CAPTAIN IS NOT PICKING UP.'],
    ['isThatSo', 'I AM GLAD YOU CALLED. ARE YOU SAFE?'],
  ),
};
