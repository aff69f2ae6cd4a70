// What there is to see in the laboratory: a workplace in which Tessop lives.
import { sights } from '../lines';

/**
 * Each entry has at least "rescued" and "usual"; the other cases are there only where they have
 * something of their own to say. Mind the pairs: in "usual" and "moving" both strings are text,
 * but in "remark" and "beside" the first is the face, as in ['plain', 'Wave. ...']. "again"
 * follows up on "usual" and has to change with it: the yellow tube that has gone down is named
 * only there. The conditions are set up in ../lines, which passes isAreaEmpty and isPacking and
 * rules out the orphaned case.
 */
export const sightsOfLab = sights({
  spycamera1: {
    rescued: 'The camera points at the floor now.',
    remark: ['plain', 'She used to wave at it. Only she could see that.'],
    beside: ['plain', 'Wave. It is the last thing that she will see of us.'],
    empty: 'A camera. Its lamp is off.',
    moving: ['A camera.', "It's filming the boxes being packed."],
    usual: ['A camera. It puts you on the big screen.', 'Your other side is the good one.'],
    again: 'You wave. You wave back.',
  },
  dogfood: {
    rescued: 'A bag of dog food, and a bowl.',
    empty: 'Dog food. The bowl is full.',
    moving: ['A bag of dog food.', "There's a spoon taped to it."],
    usual: ['A bag of dog food.', 'There is a bowl beside it, and no dog.'],
    again: "There are tooth marks on the bowl. They look like a lizard's.",
  },
  powerline: {
    rescued: "Cables. They're cold.",
    empty: 'Cables. They keep humming.',
    usual: ["All of Halcyra's power comes through these cables.", 'A new sign says: NOT A PROP.'],
  },
  lumivettable: {
    rescued: 'A long table. You water the flowers.',
    empty: 'A long table, and a chart that stops yesterday.',
    usual: ['A table for growing lumivets.', 'One of them got up and left.'],
  },
  dttubes: {
    rescued: 'Three glass tubes, empty.',
    beside: ['plain', 'She could have made a rainbow. She made a report.'],
    empty: 'Three tubes. They bubble for nobody.',
    usual: ['Three tubes that bubble.', 'DO NOT DRINK, says the label. NOT EVEN THE YELLOW ONE.'],
    again: 'The yellow one is a little lower than it was.',
  },
  vender1: {
    rescued: "A machine for instant noodles. It's empty.",
    usual: ['A machine for instant noodles.', 'Only one button is worn: EXTRA HOT.'],
  },
  vender2: {
    rescued: "A machine for soda. It's empty.",
    usual: ['The soda machine gives you two cans.', 'It thinks you brought a friend.'],
  },
  toolrack: {
    rescued: 'Tools. Each one is back on its outline.',
    usual: ['Tools, each hanging on its own outline.', 'One outline is a sandwich.'],
  },
  papertable: {
    rescued: 'Papers, in neat piles.',
    empty: 'Papers. The one on top is only half a sentence.',
    usual: ['Piles of paper: TO DO, TO DO AGAIN, and DONE.', 'DONE is one sheet.'],
  },
  paperbook: {
    rescued: 'A book of numbers. The last page is a drawing.',
    usual: ['A lab book.', 'Between the numbers she drew the captain. On every page.'],
  },
  virtsign: {
    rescued: 'A sign with an arrow: THIS WAY TO ANYWHERE.',
    usual: ['A sign with an arrow: THIS WAY TO ANYWHERE.', 'Below it is a doormat.'],
  },
  a_virt: {
    rescued: 'A console. The room is just lines.',
    beside: ['plain', 'A room that can be any place. She made it look like nothing.'],
    empty: 'A console. It looks for a place, and finds none.',
    moving: ['A console. The list of places has grown.', 'TREE. RAIN. A DOOR WITHOUT A LOCK.'],
    usual: ['A console. This room can look like any place.', "The list has one entry: NERETH'S KITCHEN."],
    again: 'Last used: today, ten to eight.',
  },
  bedbox: {
    rescued: 'A box with a pillow in it.',
    empty: 'The bed that folds into a box has been made.',
    moving: ['A bed that folds into a box.', "It's finally useful."],
    usual: ['A bed that folds into a box.', 'Or a box that she sleeps in. It depends on the day.'],
  },
  mewposter: {
    rescued: 'A poster of a white cat. It has stopped blinking.',
    beside: ['plain', 'A cat that saves the world. Children believe anything.'],
    usual: ['A white cat in space blinks at you from a poster.', 'The blinking cost extra.'],
    again: 'You blink first.',
  },
  metposter: {
    rescued: 'A poster of the robot. You press the loose corner down.',
    usual: ['Vexalon signed his poster.', '"For Tessop, who put me together. Don\'t tell anyone."'],
  },
  a_lab_books1: {
    rescued: 'Books about hearts.',
    usual: ['Half of these books are about the heart.', 'The other half have kisses on the cover.'],
  },
  a_lab_books2: {
    rescued: 'Comics about a cat, from one to ninety.',
    usual: ['The adventures of Purrla, one to ninety.', "Number sixty-one has its own shelf. It's sad."],
  },
  cream_machine: {
    rescued: "A machine for ice cream. It's clean.",
    usual: ['An ice cream machine.', "It's the only machine she never improved."],
  },
  cream_bucket: {
    rescued: 'A bucket, washed out.',
    usual: ['A bucket of ice cream.', 'The spoon has its own charging cable.'],
  },
});
