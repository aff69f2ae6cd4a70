import { sights } from '../lines';

/** What Osbrick and Gribb own. Nobody sees it once the house is shut for good. */
export const belongings = sights({
  s_bh_bone: {
    rescued: 'A painting of a bone. You straighten it.',
    remark: ['smirkHappy', 'He told me it was a portrait. He did not say of whom.'],
    moving: 'The hook is coming, too.',
    usual: ['A painting of a bone.', 'The title is GRANDMOTHER.'],
    again: 'She has kind eyes, for a bone.',
  },
  s_bh_cottonball: {
    rescued: 'You blow on the cotton. It rolls home.',
    moving: ['A ball of cotton on the floor.', 'The label says: SOLD OUT.'],
    usual: 'FOG, SMALL, says the label on a ball of cotton.',
    again: 'You turn the label over. LARGE FOG: PLEASE ASK OUTSIDE.',
  },
  s_bh_fridge: {
    rescued: 'The fridge is empty. You shut it gently.',
    remark: ['kawaii', 'He left a spoon inside. In case it got lonely.'],
    moving: ['The fridge has been unplugged.', "Osbrick gave it three days' notice."],
    usual: ['Every box in the fridge says GUEST.', 'One of them says GRIBB, but only in pencil.'],
    again: 'Spaghetti. Behind the spaghetti is more spaghetti.',
  },
  s_bh_stove: {
    rescued: 'You feel the stove. Cold, for once.',
    moving: ['The stove is off.', 'He came back four times to check.'],
    usual: 'The water on the stove has been boiling since this morning, to be ready.',
    again: 'You lift the lid. The water does look ready.',
  },
  s_bh_rocktable: {
    rescued: "The rock has a new crown. You didn't see who made it.",
    remark: ['grateful', 'It is always its birthday. That is the nicest rule they have.'],
    moving: ['A rock in a paper crown.', 'It gets a window seat on the ship.'],
    usual: 'HAPPY BIRTHDAY, says the card beside a rock in a paper crown.',
    again: 'You sing to it. The rock takes it well.',
  },
  s_osbrtrash: {
    rescued: "There's a wrapper in the trash can. Yours. The first one ever.",
    usual: 'The trash can is for guests. It sparkles.',
    again: 'You throw in some lint. The trash can looks happier.',
  },

  s_pr_osbrbed: {
    rescued: 'You straighten the blanket. The jets keep burning.',
    remark: ['smirkHappy', 'I sat in it for a minute. I made the noise. Tell nobody.'],
    moving: ['A bed shaped like a rocket.', 'It will be the first one to fly.'],
    usual: 'You sit down on a bed shaped like a rocket. The two jets warm your feet.',
    again: 'The seat belt has been worn thin.',
  },
  s_pr_osbrbones: {
    rescued: 'You put the top bone back on top.',
    usual: ['A pile of bones for throwing.', 'He rounded off every edge.'],
    again: 'You pick one up. It says SORRY on the back.',
  },
  s_pr_osbrcloset: {
    rescued: 'Four capes are gone. The one for guests is still here.',
    moving: 'They travel in the front seat.',
    usual: ['Four blue capes, and a yellow one.', 'The yellow one is your size.'],
    again: "There's an empty hanger, too, marked SPACESUIT.",
  },
  s_pr_osbrposter: {
    rescued: 'The captain looks over your head. You stand up straight.',
    usual: ['A poster of the captain.', 'She signed it: LESS FAN MAIL. MORE REPORTS.'],
    again: "There's a second poster under it. The same one.",
  },
  s_pr_osbrtable: {
    rescued: "There's a sixth figure now. It has a helmet.",
    moving: ['Five toy heroes guard a toy road.', 'Osbrick told them they can sit down.'],
    usual: ['Five toy heroes guard a toy road.', 'Nobody has come along there yet.'],
    again: 'You walk two fingers down the road. They seem pleased.',
  },

  s_sr_lamp: {
    rescued: 'You leave the lamp on.',
    usual: ['The lamp is on.', 'He says the switch is too far away.'],
    again: "It's one step from the bed.",
  },
  s_sr_treadmill: {
    rescued: 'You switch the treadmill off. It sighs.',
    usual: 'KEEP IT UP, says a note on the treadmill, which is running by itself.',
    again: 'According to the display, Gribb has run around the town nine hundred times.',
  },
  s_sr_cottonball: {
    rescued: 'You could push through. You leave the stock as it is.',
    usual: ['Balls of cotton fill the doorway.', 'The sign says: FOG, WHOLESALE.'],
    again: 'You push. The fog pushes back.',
  },
  s_sc_book: {
    rescued: 'The last entry says: day off.',
    usual: ["A shift book, in Gribb's handwriting.", 'Tomorrow has already been filled in.'],
    again: 'You turn to today. It says: customer reads this. twice.',
  },
  s_sc_drawer: {
    rescued: 'You put your ticket in with the others.',
    usual: 'All the tickets in this drawer say 7.',
    again: 'You count them. You stop at a hundred.',
  },
  s_sc_diagram: {
    rescued: 'Somebody erased the arrow.',
    usual: ['A drawing of a day: morning, noon, evening.', 'An arrow leads from there back to morning.'],
    again: 'Beside the arrow it says: who keeps doing this?',
  },
});
