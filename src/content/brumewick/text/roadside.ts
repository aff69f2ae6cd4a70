/*
 * Supplies what is said and read along the road, choosing by the state of the run at the moment
 * somebody is asked. Longer talks are kept in pagers that are made once at load, apart from the
 * functions that pick between them, so the choice is made anew each time while the pagers stay the
 * same. Where several conditions can hold at once, the first one tested wins, and their order
 * differs from speaker to speaker. Questions about the chip or the berry only ask: taking, paying
 * and remembering the answer are left to the caller.
 */
import { areFew } from '#content/common/story/population';
import { isOver, isRescue, isTavrinAlong, isVexalonOffAir } from '#content/common/story/run';
import { pager, roomKills } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { ask, dark, notice, resident, sight, tell, think } from './lines';

/** Flurwyrm is knitted, does the weather and gets shorter. At the other end of the thread Faun winds it up. */
const flurwyrm = {
  usual: pager.create(
    0,
    resident(
      'Today: fog. Tomorrow: the same fog.',
      "I do the weather here. It isn't hard.",
      "It's just that there's a draft at my far end. There never used to be.",
    ),
    resident("I'm knitted, you see. My end got caught on something, up the road.", 'On Monday I was longer.'),
    resident('It tugs.', "It's kind of nice. Someone is thinking of me and has no idea."),
  ),
  over: pager.create(
    0,
    resident(
      'A kid came down the road with an armful of wool. It was me!',
      "We're putting me back on, a bit every evening.",
    ),
    resident("They've got RAIN out there. From ABOVE!", "I packed a scarf. I'm the scarf."),
  ),
};

/** A shy kid with a ball of wool. */
const faun = {
  usual: pager.create(
    0,
    resident(
      "Please don't look at my knees.",
      "I found a thread! I've been winding it up for days, and it goes on and on.",
    ),
    resident('It comes all the way up the road, past the fire and everything.', "I bet there's a sweater at the end."),
    resident("It's warm.", "Wool isn't warm by itself. Is it?"),
  ),
  over: pager.create(
    0,
    resident('It was a PERSON!', 'I almost made mittens.'),
    resident('You can look at my knees, if you like.'),
  ),
};

/** Two rocks, one on each side of the road. Major talks, and hopes for somebody who'd say no. Minor agrees. */
const moonrocks = {
  usual: pager.create(
    0,
    [
      "<32>{#p/basic}{#n1}* We're on our way to that bench.",
      '<32>{#n1!}{#n2}* The bench.',
      '<32>{#n2!}{#n1}* When we left there was no bench yet.',
      '<32>{#n1!}{#n2}* No bench.',
    ],
    ["<32>{#p/basic}{#n1}* Yesterday we moved! We're making very good time.", '<32>{#n1!}{#n2}* Very good time.'],
    ['<32>{#p/basic}{#n1}* Minor agrees with everything I say. You get lonely.', '<32>{#n1!}{#n2}* You get lonely.'],
  ),
  over: pager.create(
    0,
    [
      "<32>{#p/basic}{#n1}* They say anyone can leave now. I said: we'll stay by the bench.",
      '<32>{#n1!}{#n2}* No.',
      '<32>{#n2!}{#n1}* ...Minor said NO!',
      '<32>{#n1!}{#n2}* I want to swim.',
      "<32>{#n2!}{#n1}* Minor is WRONG! Rocks sink! I've waited so long for this.",
    ],
    ["<32>{#p/basic}{#n1}* We're leaving this century.", '<32>{#n1!}{#n2}* Next one.'],
  ),
};

/** Whichever of them is asked, the same one begins. */
function talkOfRocks(): string[] {
  // Tested before the ending, so a single kill in this room silences both pagers, even when the
  // run is over. Both rocks are entered in npcinter with this same function, so neither can still
  // be chatting about the bench while the other has changed its tune.
  if (roomKills().s_pacing > 0)
    return ['<32>{#p/basic}{#n1}* We are leaving. Minor says so.', '<32>{#n2!}{#n1}* I agree.'];
  // The two rocks draw on one pager between them, not on one each.
  return isOver() ? moonrocks.over() : moonrocks.usual();
}

/** What the robot hears of its chip depends on how far that has come, which isn't far while it is new. */
function asksAfterChip(isNew = false): string[] {
  // robot5 hands out this function uncalled. The plot is therefore read when the robot speaks, and
  // the caller may pass isNew, which counts as false if left out.
  const { plot } = SAVE.data.n;
  // A new chip has seen nothing, however far the player has come. With isNew true the plot is not
  // looked at, so a chip taken late in the run still gets the question about the corner.
  if (isNew || plot < at.maze)
    return resident('Has my chip seen anything yet? A corner? What did it think of the corner?');
  // Smaller values were answered above, so this covers at.maze itself and what follows, up to but
  // not including at.bridge.
  if (plot < at.bridge)
    return resident('My chip has been through the FIRE?', 'It used to be afraid of toasters. I should know. I am one.');
  // From at.bridge on, that value included. There is no further step, so the robot keeps to these
  // lines for the rest of the run.
  return resident(
    'My chip has been to town! I only know the town from the back of a leaflet.',
    'Is there really a bar?',
  );
}

/** What people along the road say. */
export const roadside = {
  // By whom it is said.
  npcinter: {
    // The kills are asked about before the ending, so the wool's happy homecoming is never told by
    // a Flurwyrm that has lost somebody in Vesto's room. Faun, just below, does it the other way
    // around.
    s_flurwyrm() {
      // One kill in that room is enough. The reply is a plain array and not a pager, so it is the
      // same however often one asks.
      if (roomKills().s_vesto > 0)
        return resident("There's no weather today.", "I tied a knot in myself, so I'll remember who it was.");
      // Reached only with no kill in s_vesto. Each pager keeps its own pages, so the talk after
      // the ending starts with its own first page.
      return isOver() ? flurwyrm.over() : flurwyrm.usual();
    },
    // Four cases, from the one that outweighs the rest down to the ordinary day. The wool is what
    // joins them: it has found its owner, it has stopped, it still tugs, or it is simply warm.
    s_faun() {
      // First, so after the ending Faun is glad whatever happened in s_greater. Moved further
      // down, it would give way to the sad lines.
      if (isOver()) return faun.over();
      // The other end of the thread has gone.
      if (areFew()) return resident("It's stopped pulling.", "I'm not winding anymore. I just hold it.");
      // Must stay below areFew. Say there is one kill here and few are left: both tests would
      // hold, but the thread has stopped pulling then, and this reply says that it still tugs.
      if (roomKills().s_greater > 0)
        return resident("I've wrapped the wool around me.", "It still tugs a little. So someone's all right.");
      return faun.usual();
    },
    s_moonrocks1: talkOfRocks,
    s_moonrocks2: talkOfRocks,
  },

  // Flurwyrm and Faun have just seen somebody die.
  flurwyrmX: resident('Fog, I said. I said it just this morning.', 'No one told me about this.'),
  moonrocksX1: resident("We didn't see anything."),
  moonrocksX2: resident('I did.'),
  // The limit is more than one, while s_faun already changes at more than zero. After 1 kill in
  // s_greater Faun still speaks of the knees, and from 2 on there is only the silence.
  faunX: (): string[] =>
    roomKills().s_greater > 1
      ? resident('...')
      : resident('You can look at my knees.', "I'm not scared of that anymore."),

  // A robot that used to remember the road, and wants its memory to see more of it.
  robot1: () =>
    areFew()
      ? ask(
          resident("I'm Vop. It's gotten quiet out there. No one comes by to tell me why.", 'You get around, though.'),
          'Take its chip, so it can find out?',
        )
      : ask(
          resident(
            "I'm Vop. I remember this road. That's what I'm for.",
            "No one ever comes by, so it's mostly fog. I put the good part on a chip.",
            'It would like to see something else.',
          ),
          'Take the chip with you?',
        ),
  // Two voices in one flat array: first the player's side of it, then the robot's. It speaks of
  // the chip as taken, so a full bag needs robot3 instead.
  robot2: () => [...think('You take the chip. It is warm.'), ...resident('Keep it on the side where the view is.')],
  robot3: resident("Your bag's full. My chip would only see a sandwich."),
  // The answer to a No. It invites the player to ask again, so refusing must not close the matter:
  // robot1 has to remain within reach.
  robot4: () => resident("Good for you. You don't take chips from strangers.", "I'm Vop. There. Ask me again."),
  robot5: asksAfterChip,
  // Offers a replacement to somebody who took a chip and no longer carries it. The caller has to
  // find that out, since the bag is not looked at here.
  robot6: () =>
    ask(
      resident("You don't have my chip on you.", 'I have one more. The same road, from the other end.'),
      'Take the second chip?',
    ),
  robot7: resident("Now I don't know what this place looks like. You'll have to come tell me."),
  robot8: resident("I'll keep it, then. It's used to me."),
  robot9: () => resident('How is the chip? Do you two get along?'),
  robot10: resident('That one, too?', "That's all right. It was a nice road. I don't know how I know."),
  robot11: resident("Hello! I'm Vop. I hope we've met."),
  robot12: resident('I remember what you did with it.', 'I wish I had somewhere to put that.'),
  // The saved state is compared when the robot is spoken to. Below empty it still looks forward to
  // remembering. At empty itself, and above, it gets the other lines, in which the place was new
  // to it this morning.
  robotx: () =>
    SAVE.data.n.state_brumewick_npc98 < outcome.brumewick_npc98.empty
      ? resident("The field's open! There's going to be so much to remember!", "I'm packing light. One screw.")
      : resident("They say it's all new out there.", 'It was all new here, too, this morning.'),
  drop_chip: resident('It knows this view.', 'It was hoping for yours.'),
  eat_chip: resident('That was the road on a clear morning. There was only one.', 'Did it taste like anything?'),

  // Frostello, the ice-cream vendor, watches his only customer.
  drop_cream: resident("No, leave it there! It looks like someone's coming back for it."),
  eat_cream: resident("You're EATING it! Here! In front of me!"),

  // One machine, four moods. Every path but the first ends in the same question, and the replies
  // to it are candy2 to candy5: too little gold, a full bag, a berry, or a No.
  candy1() {
    // Returns the note without a question, so nothing can be bought from here on. It comes first
    // because the berries are gone no matter who is along.
    if (isVexalonOffAir()) return tell('The machine is dark. A note says: ALL PICKED. THANK YOU, WHOEVER IT WAS.');
    // The price is only words here. Whoever changes the 8 must see to it that the sum taken from
    // the player is the same.
    const question = 'Buy a Brumeberry for 8G?';
    // Ahead of the check for Tavrin, so if both hold, the rescue decides which machine is
    // described.
    if (isRescue()) return ask(think('The machine is still on. Somebody has filled it up for the road.'), question);
    if (isTavrinAlong()) return ask(dark(['plainClosed', 'Berries. It still thinks that we are customers.']), question);
    // One string with a line break in it, so both halves of the sign arrive together as a single
    // entry.
    return ask(tell("BRUMEBERRIES, FRESH SINCE SEVEN.\n* It doesn't say which seven."), question);
  },
  candy2: think('You count your gold again. Still not enough.'),
  candy3: think('Your bag is full. Use something, or drop it.'),
  candy4: think('The machine thinks about it. Then you get a Brumeberry.'),
  candy5: think('You let it hum.'),

  gravo1: sight('gravo1', {
    rescued: 'There is no remote. You hop once. That will do.',
    remark: ['smirkHappy', 'I never tried it. What if I liked it up there?'],
    beside: ['plainClosed', 'Up is no use. We want out.'],
    empty: 'Two arrows, one up and one down. Nobody needs either.',
    usual: ['A machine with two arrows: up and down.', 'It wants a remote. Somebody tried a spoon.'],
  }),

  // Sproutlin, a leek by the taxi, who has read a recipe.
  sproutlin: pager.create(
    0,
    () =>
      isOver()
        ? resident("Everyone's packing food. I've been told to pack myself.", 'As a PASSENGER!')
        : resident(
            "Are you cooking tonight? No? Then I'll stay up a little.",
            'The soup at the bar says: NO LEEKS. I had someone read it to me. Slowly.',
          ),
    resident('They could have left out anyone. They thought of me.'),
  ),
  // A single remark from outside, with no speech in it. It stands apart from the sproutlin pager,
  // so showing it does not touch the pages there.
  sproutlinx: () => notice('It has pulled itself in, up to the leaves.'),
};
