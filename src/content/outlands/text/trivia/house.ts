/*
 * Describes the things in one house and lets the story change what is said of them. Record entries
 * only list texts, with rescued and usual given in each. Function entries work out their answer
 * when called, and the longer ones go down a list of tests and return at the first that holds. The
 * family picture, the mirror, the drawing and the book pages are built once at load and called
 * from those functions when no test has held. The index spreads this table after the corridors and
 * before the landmarks, so a key repeated in the landmarks would replace the one here.
 */
import { isRescue, isTavrinAlong } from '#content/common/story/run';
import { lookTwice } from '#content/common/text/sights';
import { pager } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { isEstranged, morvSV } from '../../story/morvena';
import { dark, isDead, isMoving, look, sights, tell, think } from '../lines';

/** What a book by the fire falls open at. */
const page = pager.create(
  1,
  tell('"...and when he came up the path at last, the soup was exactly right."'),
  tell('"SEVENTY-TWO THINGS TO DO WITH FLOUR." In pencil: 73. RUN OUT OF IT.'),
  tell('"...who had only gone for salt, and spent all night telling them about it."'),
  tell('"HOW TO FOLD A MAP." The last chapter is a letter of apology.'),
);

/**
 * Built once, when the module loads, so that each look at the photo goes through the same
 * function. Made inside the photoframe entry, it would be a new one at every look. Its first line
 * is repeated word for word in the entry's moving case, so a change to one belongs in both.
 */
const family = lookTwice(
  'Four people behind glass.',
  'A thumb has worn the frame.',
  'One of the children blinked. Nobody took a second picture.',
);
/**
 * Used by w_th_mirror when the player is neither on a rescue nor with Tavrin. "One of you" counts
 * on that: with Tavrin along, the entry answers before it gets this far.
 */
const mirror = lookTwice('A mirror.', 'It shows one of you.', 'You wave. One of you waves back.');
/**
 * The last answer of w_ta_paper. The rescue text there speaks of a third child, which only makes
 * sense while this one counts two, and Tavrin's remark there about horns picks up the second line.
 */
const drawing = lookTwice(
  'Two children in crayon. Signed: TAVRIN VANDRELL.',
  'Both have horns. One insisted.',
  'On the back it says: AGAIN TOMORROW.',
);

/** In Morvena's house. */
export const house = sights({
  // The tests run from rescue to Tavrin to the move, and the first that holds decides. On a rescue
  // with Tavrin along, the player straightens the frame and nobody speaks. Death has no case of
  // its own here, so the family lines serve for it too when none of the three tests holds.
  photoframe: () => {
    if (isRescue()) return think('You straighten the frame.');
    // A pair is a face and the line spoken with it. The face has to be one the speaker owns, which
    // the text test checks along with the length of the line.
    if (isTavrinAlong()) return dark(['focusSide', 'You blinked in that one, $(name).']);
    if (isMoving()) return look('Four people behind glass.', 'She is carrying them herself.');
    // The call matters: family is a function, and the entry has to return the lines that it gives,
    // not the function itself.
    return family();
  },
  w_tf_table: {
    rescued: 'You wipe out the dish.',
    remark: ['smirkHappy', 'I kept beetles in that dish. She always said good morning to them.'],
    beside: ['focusSide', 'We kept beetles in that dish. N-nobody asked you.'],
    dead: 'A dish for keys. The door is open.',
    moving: "She won't lock up in the new place, either.",
    usual: ['A dish for keys, and no keys.', 'She has never locked up.'],
    again: 'You put your spanner in the dish. It looks lost. You take it back.',
  },
  w_tf_window: {
    rescued: 'A fingerprint. Yours fits it.',
    usual: ['Stars.', 'One of them has a small fingerprint on it.'],
    again: 'You put your finger on a star. It goes out, and comes back.',
  },
  w_tf_couch: {
    rescued: 'There is room at the other end.',
    remark: ['nice', 'Move over. I have only ever seen it from the garden.'],
    beside: ['plainClosed', 'The caretaker sat there, every evening. Facing the door.'],
    dead: 'A sofa. You can see the door from it.',
    moving: 'Somebody measured it, and then the door, and then sat down on it.',
    usual: ['A sofa.', 'One end is worn thin, the one that faces the door.'],
    again: 'From the worn end, you see the door.',
  },
  w_th_door: {
    rescued: 'You try the handle. A wall.',
    remark: ['ohReally', 'A room for every guest. She got as far as the doors.'],
    beside: ['plain', 'A door with nothing behind it. We know several.'],
    dead: 'A door with two boards across it. It will stay that way.',
    moving: 'The door is coming, too. There will be a room for it.',
    usual: ['A door with two boards across it.', 'There is no room behind it yet. The door came first.'],
    again: 'You knock. It sounds like a wall.',
  },
  // Only two things change the mirror, a rescue and Tavrin's company. Neither the move nor a death
  // is asked about, so the ordinary mirror lines go on through both.
  w_th_mirror: () => {
    // Has to stand before the test for Tavrin. The other way round, a rescue with Tavrin along
    // would give the spoken line, and the player would not be left waiting alone.
    if (isRescue()) return think('You wait. Nobody joins you.');
    if (isTavrinAlong()) return dark(['smirkHappy', 'We look well together.']);
    return mirror();
  },
  w_th_plant: {
    rescued: 'You tell the fern where everybody is.',
    remark: ['smirkHappy', "Speak up. It's hard to hear in a pot. I imagine."],
    beside: ['furrow', 'That pot looks comfortable. W-we were never that comfortable.'],
    dead: 'A fern. The soil is dry.',
    moving: 'Morvena told it about the trip. It took the news standing up.',
    usual: ['A fern.', 'Whatever was said in this hallway, it heard. It never told.'],
    again: 'You tell it a secret. It keeps it.',
  },
  w_th_sausage: {
    rescued: 'Still not sausages.',
    remark: ['smirk', 'The bite is mine.\n* I stand by it.'],
    beside: ['ohReally', 'We bit one, once. They are not sausages. Let it be known.'],
    dead: 'Reeds in a jug.',
    moving: 'The bitten one goes in the good box.',
    usual: ['Reeds that look like sausages.', 'Somebody bit one of them, to make sure.'],
    again: 'You smell one. Reeds.',
  },
  w_th_table1: {
    rescued: 'You put in a button of yours.',
    remark: ['nervous', 'The red one is off my poncho. I said a bird took it.'],
    beside: ['focusSide', 'One of those is ours. L-leave it in the bowl.'],
    dead: 'A bowl of buttons. It will stay full now.',
    moving: 'The coats have all come. She will be sewing all the way.',
    usual: ['A bowl of buttons.', 'No two are the same. She is waiting for the coats.'],
    again: 'You look for two that match. You give up.',
  },
  w_th_table2: {
    rescued: 'You push the two tables closer together.',
    remark: ['smirkHappy', 'Sixteen steps apart, all those years. And neither of them went.'],
    beside: ['ohReallyClosed', 'Two tables for one hallway. The caretaker never could choose.'],
    dead: 'A second hall table. There is nothing on it.',
    moving: 'On the ship it will stand next to the first one. About time.',
    usual: ['A second hall table.', 'You bump into it. There is a dent where everybody does.'],
  },
  w_tk_counter: {
    rescued: 'You leave the page open.',
    remark: ['ohReally', '"Serves four."\n* She has added something. "Or more."'],
    beside: ['plainClosed', '"Serves four."\n* It no longer does.'],
    dead: 'A recipe for four lies open. The butter has melted.',
    moving: 'Nothing is halved this time. It says: SERVES EVERYBODY.',
    usual: ['A recipe for four lies open.', 'She halves it, and then halves it again.'],
    again: 'The last step says: CALL THEM IN.',
  },
  w_tk_sink: {
    rescued: 'You dry the second cup.',
    remark: ['grateful', 'That one was for whoever came. We have come.'],
    beside: ['focusSide', 'Two cups. We take ours with... We take nothing.'],
    dead: 'Two cups by the sink. One is still wet.',
    moving: 'They get one sweater to travel in.',
    usual: ['Two cups by the sink.', 'One of them says: NOT FOR PAINT.'],
    again: 'You turn the faucet on and off. It works.',
  },
  w_tk_stove: {
    rescued: 'You check the burners. Off.',
    dead: 'The kettle is still full.',
    moving: ['The kettle is empty.', 'It has never traveled before.'],
    usual: ['The kettle is filled for two.', 'It can wait.'],
    again: 'You listen to the kettle. It has nothing to say yet.',
  },
  w_tk_trash: {
    rescued: 'You tie up the bag.',
    remark: ['smirk', 'I hid in that once. She let me believe it worked.'],
    beside: ['furrow', 'We hid in that once. She walked past it f-four times. Slowly.'],
    dead: 'A bag of trash, tied up and ready to go out.',
    moving: 'It holds one long list, with every line crossed out.',
    usual: ['The trash can.', 'A potato peel, all in one piece. She was thinking of something else.'],
    again: 'You put the lid back on.',
  },
  w_tl_tavychair: {
    rescued: 'The small chair would fit. You leave it.',
    usual: ['The smallest chair. TAVRIN, says the back.', 'Nobody ever grew out of it.'],
    again: 'You try it. It fits.',
  },
  w_tl_valdychair: {
    rescued: 'You press the label flat.',
    dead: "The largest chair. It's dusty.",
    moving: 'It wears a label: COMING WITH US.',
    usual: ['The largest chair.', "It's dusted daily and never sat in."],
    again: "You climb up. Your feet don't reach the floor.",
  },
  w_tl_morvchair: {
    rescued: 'You push her chair in.',
    remark: ['grateful', 'Hers. It never stood still, either.'],
    beside: ['plainClosed', "The caretaker's.\n* It is a chair."],
    dead: 'The middle chair, still pushed back from the table.',
    moving: 'It wears a label: ME.',
    usual: ['The middle chair.', 'Two lines are worn into the floor, from here to the kitchen.'],
    again: 'You follow the lines with your boot. They end at the stove.',
  },
  // The fourth is the one that helps with the gates.
  w_tl_table: {
    rescued: 'You count the chairs. Three.',
    remark: ['sade1', "The fourth was $(name)'s.\n* They always tipped it."],
    beside: ['plain', 'Three chairs. The fourth was yours, $(name). You tipped it.'],
    dead: 'A table, set for two.',
    moving: ['A table for four, and three chairs.', 'The fourth is still at work.'],
    usual: ['A table for four, and three chairs.', 'The fourth one is at work, holding down a button.'],
    again: 'You count the chairs again. Still three.',
  },
  w_tl_tools: {
    rescued: 'You straighten the poker.',
    remark: ['cocky', 'I was never allowed to touch those. Watch this.'],
    beside: ['ohReallyClosed', 'We were never allowed to touch those. Who is to stop us now?'],
    dead: 'A poker and tongs. They are cold.',
    moving: 'The spoon is packed with them, so they can learn.',
    usual: ['A poker and tongs, as good as new.', 'She uses a spoon.'],
    again: 'You snap the tongs twice. Everybody does.',
  },
  // Five answers in a fixed order: rescue, Tavrin, death, move, and then the ordinary shelf. Only
  // the last one opens a book, so page is not called while any of the four tests holds. A new case
  // goes above the last line, at the place its weight deserves, since whatever stands higher hides
  // it.
  w_tl_bookshelf: () => {
    if (isRescue()) return think('You put the tall one back.');
    // Comes before the test for death, so Tavrin's remark is given even when Morvena is dead. It
    // sums up the endings that the excerpts show one at a time.
    if (isTavrinAlong()) return dark(['plainClosed', 'They all end alike. Somebody comes home.']);
    if (isDead()) return tell("A bookshelf. One book is missing. It's by her chair.");
    // Reached only if she is alive, because the line above has already returned otherwise. That is
    // why it can speak of her choosing.
    if (isMoving()) return look('A bookshelf.', "She couldn't choose, so every book is coming.");
    // Both calls give lists of lines, and spreading them makes one flat list: first the shelf,
    // then the place where a book falls open. Without the spreading the result would be lists
    // inside a list. Each excerpt is a quotation that has to make sense straight after the
    // sentence about somebody coming home.
    return [...look('A bookshelf.', 'Every book falls open where somebody comes home.'), ...page()];
  },

  // Morvena's own room.
  w_tt_bed: {
    rescued: 'You smooth both halves.',
    dead: 'A wide bed. Both halves are smooth.',
    usual: ['A wide bed.', 'One half is slept in. The other is ironed.'],
    again: 'You press the ironed half. It springs back.',
  },
  w_tt_bookshelf: {
    rescued: 'You put the timetables in order.',
    remark: ['ohReally', 'She always knew when something was due. Nothing was.'],
    beside: ['plainClosed', 'Timetables. The caretaker was always on time. For what?'],
    dead: 'A shelf of timetables. The next drone comes on Thursday.',
    moving: ['She penciled in one more ship.', 'It leaves when everybody is on it.'],
    usual: ['A shelf of timetables.', "You find today's page. Nothing leaves."],
    again: 'You turn to tomorrow. Nothing leaves then, either.',
  },
  w_tt_cactus: {
    rescued: 'You pat the pot.',
    remark: ['smirkHappy', 'I am the one who hugged it. I would do it again, in mittens.'],
    beside: ['focusSide', 'Do not hug it.\n* We have data.'],
    dead: 'A cactus. It can wait for a long time.',
    moving: 'It is traveling on her lap.',
    usual: ['A cactus.', 'Somebody hugged it once. They both learned from it.'],
    again: 'You touch it. Now you have learned from it, too.',
  },
  w_tt_chair: {
    rescued: 'You shake out the cushion.',
    remark: ['ohReally', 'That is his cloak. She told him it was lost in the wash.'],
    beside: ['ohReallyClosed', "The king's cloak. She sat on it for a century. We approve."],
    dead: 'A desk chair, with a cloak on it.',
    moving: 'The cushion is a folded cloak. Its owner is getting it back.',
    usual: ['A desk chair.', 'The cushion is a folded cloak. It would fit somebody twice her size.'],
    again: 'You take the chair for a spin. One lap.',
  },
  // The longest list of cases in the house, because the diary repeats what its owner thinks of the
  // day. Rescue and Tavrin come first, then death, the move, a quarrel and the ordinary day. An
  // example: on the move and still estranged, the move is found first, so the diary says PACKED
  // and the cross entry stays unread.
  w_tt_diary: () => {
    if (isRescue()) return think("You don't read it.");
    // Two pairs, spoken in this order: the first reads the diary aloud, and the second passes
    // judgement on its last word. Swapped, the judgement would come before the word it is about.
    if (isTavrinAlong())
      return dark(
        ['plainClosed', '"Nobody. Nobody. Nobody. Somebody."'],
        ['focusSide', 'She ought to have stopped at "nobody."'],
      );
    // Has to come before the move and the quarrel, whose entries are written by somebody alive.
    // The last word quoted here is the one that ends the ordinary entry below, so the two should
    // be changed together.
    if (isDead()) return tell('Her diary lies open. The last word is SOMEBODY.');
    if (isMoving()) return look('Her diary lies open.', 'PACKED. FORGOT NOTHING. HAVE I?\n* I HAVE. THE DIARY.');
    // The same two days as in the ordinary entry, but with the quarrel in them. It is asked about
    // after the move, so it shows only while nobody is packing.
    if (isEstranged())
      return tell('Her diary lies open.', 'YESTERDAY: NOBODY.\n* TODAY: SOMEBODY. AM CROSS WITH THEM. MADE THE BED.');
    // What is left when no test holds. The two lists are spread into one, so the sentence about
    // the open diary comes ahead of the entry itself.
    return [...tell('Her diary lies open.'), ...tell('YESTERDAY: NOBODY. AIRED THE BED.\n* TODAY: SOMEBODY.')];
  },
  w_tt_plant: {
    rescued: 'You turn the plant toward the light.',
    remark: ['exhaust', 'I once stood in that pot. She watered me and said good night.'],
    beside: ['furrow', 'We once stood in that pot. She said g-good... It is a pot.'],
    dead: 'A potted plant. It has grown toward the desk. Nobody sits there.',
    moving: ['A potted plant.', 'Morvena told it about the sun. It will believe that when it sees it.'],
    usual: ['Plants grow toward the light.', 'This one grows toward the desk, where she sits.'],
    again: 'You water it. She already had.',
  },
  w_tt_trash: {
    rescued: 'You leave her letters crumpled.',
    remark: ['ohReally', 'She got as far as "Dear." So did he. I have seen his, too.'],
    beside: ['ohReallyClosed', '"Dear." "Dear." "Dear." They never got past the first bar.'],
    dead: 'A trash can full of letters. They all stop after DEAR.',
    moving: 'One is missing. She sent it.',
    usual: ['A trash can full of letters.', 'They all stop after DEAR.'],
    again: 'You unfold one more. DEAR.',
  },
  // Where Morvena is when she doesn't want to be asked how she is.
  w_morvena_morvena: () =>
    morvSV()
      ? tell('Her door is shut. Behind it, somebody folds a towel and unfolds it again.')
      : look('Her door is shut.', 'A note on it says: ASLEEP. IF IT IS YOU, WAKE ME.'),
  // Both conditions are needed, and the plot has to be exactly broughtHome. One step earlier or
  // later, the steam and the humming are back, even if she is still estranged. The save is read on
  // each look, so the kitchen changes as soon as the plot moves on.
  w_kitchenwall: () =>
    isEstranged() && SAVE.data.n.plot === at.broughtHome
      ? tell('The kitchen is closed. Somebody is beating eggs. They had it coming.')
      : tell('Steam, and humming. A spoon points at you, and then at the table.'),

  // The room that is aired every morning.
  w_ta_paper: () => {
    // The rescue adds a third child to the picture, so it must be tested before anything that
    // still shows two. There is no case for the move or for a death, and the drawing stays as it
    // was through both.
    if (isRescue()) return think("There's a third child now. With a spanner.");
    // Answers the drawing's line about the horns, one of which was insisted on. If that line
    // changes, this one loses its point.
    if (isTavrinAlong()) return dark(['cocky', 'You wanted horns. We granted them.']);
    // Called at each look, with the function made once at the top, so that the second look can
    // differ from the first.
    return drawing();
  },
  w_ta_cabinet: {
    rescued: 'The largest sweater fits you.',
    remark: ['sade2', 'They stop at eleven.\n* So did we.'],
    beside: ['plain', 'Sweaters, up to eleven. We never needed a twelve.'],
    dead: 'A chest of drawers. Sweaters, in every size up to eleven.',
    moving: 'She has started knitting a twelve.',
    usual: ['A chest of drawers.', 'Sweaters, in every size up to eleven.'],
    again: 'You hold the eleven up against you. It would fit.',
  },
  w_ta_box: {
    rescued: 'You leave the lid open.',
    remark: ['nervous', 'Thank you. About the lid.'],
    beside: ['fear', 'The lid. Leave it o-open.'],
    dead: 'A toy box. Everything is in it.',
    moving: "It is empty. Somebody's pockets are full.",
    usual: ['A toy box.', 'Each thing in it has two sets of tooth marks.'],
    again: 'You try a block. Three sets.',
  },
  w_ta_frame: {
    rescued: 'The boat is almost there.',
    remark: ['kawaii', 'I painted the boat. $(name) did the lamp. It is on the back.'],
    beside: ['plainClosed', 'It never gets there. We painted it. We should know.'],
    dead: 'A small picture of a boat.',
    moving: ['The boat is turned around.', 'On the back there is a hill, with a lamp.'],
    usual: ['A small picture of a boat.', 'The boat has been under way for so long that the sea has cracked.'],
    again: "You watch the boat for a while. It doesn't move.",
  },
});
