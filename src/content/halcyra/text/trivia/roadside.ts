import { sights } from '../lines';

/** Four desks, and each contestant left something. */
const desk = (usual: readonly [string, string], again: string) => ({
  rescued: 'A desk with a button. You press it. You were first.',
  beside: ['plain', 'We do not answer questions.'] as const,
  empty: 'The light on the desk blinks. It wants an answer from somebody.',
  moving: ['A desk with a button.', 'Everybody who walks past gets to press it once.'] as const,
  usual,
  again,
});

/** What there is to look at on the way up. */
export const roadside = sights({
  lumivet: {
    rescued: 'Lumivets. They shine as if somebody were coming.',
    beside: ['plain', 'They glow for anybody. It is their worst habit.'],
    empty: 'Lumivets. The last one out filled the watering can.',
    moving: ['Lumivets.', 'One pot is missing. It wanted to come.'],
    usual: ['Lumivets. Whoever planted them left room to sit.', 'The seat is warm.'],
    again: 'A spark lands on your glove. It stays for as long as it can.',
  },
  lumivet2: {
    rescued: 'Lumivets, a whole row. You walk a little slower.',
    beside: ['plain', 'More of them. Somebody here had hope, and a bag of seeds.'],
    empty: 'Lumivets. They light up an empty walkway, as agreed.',
    moving: ['Lumivets.', 'They are staying. Somebody broke it to them very gently.'],
    usual: ['Lumivets. A small board says: SPONSORED BY THE SUN.', 'Below that: AND VXO.'],
    again: 'The flowers lean toward the board. They know who pays.',
  },
  lumivet3: {
    rescued: 'Lumivets. You count five. You count them again, for company.',
    beside: ['plain', 'Five. I had one in my room. I had one.'],
    empty: 'Lumivets. A trail of petals leads away, in very long steps.',
    moving: ['Lumivets.', 'People stop here with their bags and pretend to tie their shoes.'],
    usual: ['Five lumivets, lined up by height.', 'The smallest one gets to stand on a brick.'],
    again: 'Somebody painted the brick green, so it feels included.',
  },
  lumivet5: {
    rescued: 'Lumivets. One is shut. You wait until it opens.',
    beside: ['plain', 'Do not smell them. You will only want to stay.'],
    empty: "Lumivets. A folding chair faces them. It's folded.",
    moving: ['Lumivets.', 'The camera has been sent to bed. The flowers stay up.'],
    usual: ['Lumivets, with a camera on them day and night.', 'You wave at whoever is watching.'],
    again: 'Nothing happens. You could watch it for hours.',
  },
  a_path2_sign: {
    rescued: 'The jet pad. You know how it goes.',
    beside: ['plain', 'It carries people over holes. We make holes.'],
    empty: "JET PAD. ONE AT A TIME, PLEASE. There's nobody to wait for.",
    usual: ['JET PAD. STEP ON IT AND HOLD ON TO YOUR HAT.', 'Below it is a box full of hats.'],
    again: 'One of the hats is still turning.',
  },
  a_path4_sign: {
    rescued: 'A sign. It asks you to be careful. You are.',
    beside: ['plain', 'It says MIND THE GAP. The gap should mind us.'],
    empty: 'MIND THE GAP, says the sign to the gap.',
    usual: ['THE GAP IS BROUGHT TO YOU BY VXO.', 'VXO: WE FILL IT.'],
    again: 'They have not filled it.',
  },
  a_puzzle1_sign: {
    rescued: 'A sign. Tessop added to it: IT DOES END.',
    beside: ['plain', 'A corridor without an end. How like her.'],
    empty: "LONG CORRIDOR. BRING A FRIEND. There's a check mark for every friend. None today.",
    usual: ['LONG CORRIDOR. BRING A FRIEND.', 'IF YOU HAVE NO FRIEND, PRESS CALL.'],
    again: "Under CALL there's a small heart. It has been erased and drawn again.",
  },
  signposter1: {
    rescued: 'A poster for a show. Tonight was a long time ago.',
    beside: ['plain', 'We are not on the list. We do not need to be.'],
    empty: 'TONIGHT: VEXALON. Somebody crossed out TONIGHT.',
    moving: ['TONIGHT: NOTHING!', 'EVERYONE IS INVITED!'],
    usual: ['TONIGHT: VEXALON! TOMORROW: VEXALON!', 'YESTERDAY: SOLD OUT!'],
    again: 'In small letters: VEXALON IS PLAYED BY VEXALON.',
  },
  signposter2: {
    rescued: 'The sign still says TONIGHT. You wait a moment.',
    beside: ['plain', 'They have left out your name, $(name). They will learn it.'],
    empty: 'TONIGHT: VEXALON. Nobody has bought a ticket.',
    moving: ['TONIGHT: VEXALON!', 'Somebody added in pencil: LAST NIGHT EVER, UNTIL THE NEXT ONE.'],
    usual: ['TONIGHT: VEXALON!', 'Somebody added in pencil: WITH SOMEONE SMALL.'],
    again: "Somebody pressed very hard on the pencil. They can't wait.",
  },
  gameshow_terminal1: desk(
    ['The first desk. An answer is scratched into it.', "It's YES. The question was HOW MANY."],
    'Below that, in a neater hand: 4.',
  ),
  gameshow_terminal2: desk(
    ['The second desk. The button has been worn smooth.', 'Whoever stood here was always second.'],
    'You press it. A light comes on at desk one.',
  ),
  gameshow_terminal3: desk(
    ['The third desk. There is a cushion behind it.', 'You stand on it. You look almost tall.'],
    'The cushion has an autograph. It reads: CUSHION.',
  ),
  gameshow_terminal4: desk(
    ['The fourth desk. Its button is for show.', 'It was never plugged in. It won anyway.'],
    'You plug it in. It wants to change its answer.',
  ),
});
