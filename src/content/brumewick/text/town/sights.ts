import { sights } from '../lines';

/** Things in the bar and behind it, in the inn and in the library. */
export const rooms = sights({
  s_torvashs_shelf: {
    rescued: 'You turn the labels to the front.',
    remark: ['smirkHappy', 'I had the green one. It tasted green.'],
    beside: ['plainClosed', 'Bottles. There is nobody left to pour.'],
    empty: 'The bottles are full. Nobody has asked for one.',
    moving: ['Each bottle says what it goes well with.', 'Today they all say: TRAVEL.'],
    usual: ['Each bottle says what it goes well with.', 'RAIN. BROTHERS. WEDNESDAY.'],
    again: 'The orange one says: EMERGENCY. It is orange juice.',
  },
  s_torvashs_drinks: {
    rescued: 'You carry the glasses to the bar.',
    beside: ['plain', 'Still cold. They left quickly.'],
    empty: 'Three glasses, half full. Or half empty. Nobody is here to argue.',
    usual: ['Three glasses, half full.', 'Or half empty. Their owners went outside to argue about it.'],
    again: 'You look closely. The middle one could go either way.',
  },
  s_torvashs_smolstool: {
    rescued: 'You spin the small stool once.',
    beside: ['ohReally', 'A stool. It says that it is for small people.'],
    usual: 'You climb onto the stool for small people. It is as high as all the others.',
  },
  s_torvashs_beegstool: {
    rescued: 'You spin the tall stool the other way.',
    beside: ['plainClosed', 'A stool for tall people. We shall stand.'],
    usual: ['A stool for tall people.', 'It ducks a little.'],
  },
  s_torvashs_sidestool: {
    rescued: 'You push the stool a bit closer to the others.',
    beside: ['focusSide', 'It stands apart. Sensible stool.'],
    usual: 'You stand beside the stool in the corner. You can hear everything from here.',
  },
  ogkxsaucer: {
    rescued: 'You dry the little saucer. You leave it parked.',
    remark: ['kawaii', 'I thought tiny people lived in it. I waved for an hour.'],
    beside: ['huh', 'It is a saucer. Why is it parked?'],
    usual: 'Somebody parked a very small saucer between two lines.',
  },
  s_backrooms_lessdog: {
    rescued: 'You shuffle for whoever comes next.',
    usual: ['Lesserdog plays cards against itself.', 'It has lost. It shakes its own paw.'],
    again: 'It would like another game. It agrees at once.',
  },
  s_backrooms_lesstable: {
    rescued: 'You shuffle for whoever comes next.',
    usual: ['The cards have been dealt for two.', 'The dog runs around the table between turns.'],
  },
  s_beddinng_table: {
    rescued: 'You fold the menu.',
    beside: ['plainClosed', 'We are not hungry.'],
    empty: 'A table, set for one. The oatmeal is cold.',
    moving: ['The table is still set.', 'Somebody did not want you to leave without breakfast.'],
    usual: 'The menu beside your breakfast says: THIS.',
    again: 'You read the back of the menu. It says: ALSO THIS.',
  },
  s_tomery_purpleBooks: {
    rescued: 'You pack the thinnest poems.',
    beside: ['smirk', 'Poetry. None of it scans.'],
    usual: ['Poetry. Most of it is about fog.', 'The rest is hard to make out.'],
  },
  s_tomery_blueBooks: {
    rescued: 'You write your name in the last book. Small.',
    beside: ['plainClosed', 'History. We are not in it yet.'],
    moving: ['HISTORY, one to nine.', 'The tenth is open. It begins with a helmet.'],
    usual: ['HISTORY, one to nine.', 'The tenth is blank and has a pencil on a string.'],
    again: 'Nobody has dared yet. The pencil is sharp.',
  },
  s_tomery_yellowBooks: {
    rescued: 'MORE SPAGHETTI, says page one. You nod.',
    beside: ['focusSide', 'He has written in all of them. In capitals.'],
    dead: 'Cookbooks. The margins are full of capitals. Nobody is allowed to erase them.',
    usual: ['Cookbooks. Osbrick corrected them.', 'The cakes have spaghetti in them now.'],
  },
  s_tomery_pinkBooks: {
    rescued: 'You wipe the fingerprints off page ninety.',
    beside: ['ohReallyClosed', 'Love stories. We have no time for... put it back.'],
    usual: ['Love stories. They all fall open at the same page.', "It's the one where they hold hands."],
  },
  s_tomery_greenBooks: {
    rescued: 'You take the book with the tomatoes.',
    remark: ['kawaii', 'They have actual soil there. Mother asked me not to eat it.'],
    beside: ['plain', 'Gardening. Under a roof.'],
    moving: ['GARDENING UNDER A DOME.', 'UNDER A DOME has been crossed out.'],
    usual: 'GARDENING UNDER A DOME has only one page: TRY KNITTING.',
  },
  s_tomery_ladder: {
    rescued: 'You climb up, for the view.',
    beside: ['plainClosed', 'She had wings. What was the ladder for?'],
    usual: 'The librarian can fly. This ladder is for her tea.',
  },
  s_redbook: {
    rescued: 'You jump. You have it!',
    beside: ['smirk', 'We could reach it. We choose not to.'],
    usual: 'High up on the wall there is a red book: HOW TO REACH THINGS.',
    again: 'You jump. Chapter one remains a secret.',
  },
  s_library_window: {
    rescued: 'You draw a face in the fog. With a hat.',
    beside: ['evil', 'Nobody looks in.'],
    empty: 'There is a face in the fog on the glass. It has run.',
    usual: ['Somebody drew a face on this foggy window.', 'Somebody outside drew the hat.'],
    again: 'You add a mustache. It needed one.',
  },
  s_tomery_desk: {
    rescued: 'You stamp your own hand. RETURNED.',
    beside: ['focusSide', 'A card with our height on it. Almost right.'],
    empty: 'A stack of cards. All of them say: RETURNED.',
    usual: ['A library card is ready for you.', 'NAME: HUMAN. BITES BOOKS: WE HOPE NOT.'],
    again: 'You try not to look as if you bite.',
  },
});
