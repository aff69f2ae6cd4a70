/*
 * Pairs the name of each save point with the text for looking at it. `sight` takes the key of the
 * place and a set of lines for different states of the story, and returns a function, so the text
 * is worked out when somebody looks. The key given to `sight` repeats the key of the entry, and
 * the two should be changed together. The lines `rescued`, `remark`, `empty`, `moving` and `usual`
 * are given for each place; `beside`, `again` and `dead` are there for some. One place,
 * `f_quavra`, makes a choice of its own before it turns to `sight`.
 */
import { isOver } from '#content/common/story/run';
import { SAVE } from '#game/save';
import { sight, tell } from './lines';

/**
 * Kept outside the table because `f_quavra` must decide first whether this text applies at all,
 * and calls it only then. The `empty` line is word for word the one that `f_quavra` tells by
 * itself, so change both together if the two cases are to go on reading alike.
 */
const ticket = sight('f_quavra', {
  rescued: 'You find a ticket. You tear it in half, to do it right.',
  remark: ['smirkHappy', 'Front row! It is the only row, but one does not say so.'],
  empty: 'A ticket. The show has been called off.',
  moving: ['A ticket, for tonight.', '"Tonight" has been crossed out. Now it says: UP THERE.'],
  usual: ['Somebody left you a ticket.', 'FRONT ROW, it says. There is one row.'],
});

/** Where a game can be saved. Something has been left ready there for a stranger. */
export const s_save_foundry = {
  f_gribb: {
    name: 'First Shift',
    text: sight('f_gribb', {
      rescued: 'You put the earplugs in your pocket. It is quiet without them.',
      remark: ['smirkHappy', 'The machines have stopped. I miss them slightly. Tell nobody.'],
      beside: ['plainClosed', 'Earplugs. They would rather not hear us coming.'],
      empty: 'Earplugs. There is nothing left to hear.',
      moving: ['Earplugs, for the farewell.', 'Everybody shouts goodbye.'],
      usual: ['A box of earplugs, for visitors.', 'The machines asked for them.'],
      again: 'You try one. The machines wave, or shake.',
    }),
  },
  f_prechase: {
    name: 'Long Bridge',
    text: sight('f_prechase', {
      rescued: 'You tighten one bolt of the bridge. You have the spanner for it.',
      remark: ['kawaii', 'It held! I had prepared a sentence in case it did not.'],
      beside: ['focusSide', 'A long way across, and we can be seen all along it.'],
      empty: "There is a sandwich here. It was somebody's lunch.",
      moving: ['A sandwich for the road.', 'One bite is missing. That was the test.'],
      usual: ['A sandwich, cut in half.', 'One of the halves says: YOU.'],
    }),
  },
  f_lobby: {
    name: 'Lobby',
    text: sight('f_lobby', {
      rescued: 'You sweep the corner. It was already clean.',
      remark: ['smirkHappy', 'Somebody sweeps this corner every day. For a small person.'],
      beside: ['plain', 'They have swept for us. We leave marks.'],
      empty: 'One corner is still clean. Dust has reached the other three.',
      moving: ['The broom is packed.', 'And unpacked again, for one last corner.'],
      usual: ['One corner of the lobby has been swept.', "It's about your size."],
      again: "You stand in it. It's exactly your size.",
    }),
  },
  f_abyss: {
    name: 'Echo Ledge',
    text: sight('f_abyss', {
      rescued: 'You coil up the rope. Nobody fell.',
      remark: ['grateful', 'They hung the handle low, so a child can reach it.'],
      empty: 'A rope is tied to the edge. Nobody would hear you hold it.',
      moving: ['The rope is staying here.', 'You never know, says the tag.'],
      usual: ['A rope is tied to the edge, with a handle to hold on to.', 'The handle hangs low.'],
    }),
  },
  f_quavra: {
    name: 'Backstage',
    /** Quavra, the singer, is dead or has been chased away until the end, or there is going to be a concert. */
    text() {
      // Read inside the method, on each look, so that what has happened to Quavra since the module
      // loaded is taken into account.
      const { bullied_quavra, killed_quavra } = SAVE.data.b;
      // A killing silences the stage for good, while bullying does so only until `isOver()` holds.
      // With `bullied_quavra` set and the story not over, the show is off; once it is over, the
      // same save gets the ticket again. With `killed_quavra` set, the end makes no difference.
      // The brackets show the grouping that matters: `!isOver()` limits the bullying and not the
      // killing.
      const isSilent = killed_quavra || (bullied_quavra && !isOver());
      // The silent case goes round `sight` altogether, so none of the ticket's other lines, such
      // as `rescued` or `moving`, can turn up in it. `ticket` is a function and has to be called
      // here; returned without the `()`, it would hand the caller a function in place of the text.
      return isSilent ? tell('A ticket. The show has been called off.') : ticket();
    },
  },
  f_tunnel: {
    name: 'Dump',
    text: sight('f_tunnel', {
      rescued: 'You hang the towel up again.',
      remark: ['nervous', 'I came down that chute once. I said it was on purpose.'],
      beside: ['plainClosed', 'You fell. I looked for you. Do not do it again.'],
      empty: 'A towel. It has been dry for a long time.',
      moving: ['The towel gets packed last.', "It's the one thing from the dump that somebody wanted."],
      usual: ["There's a dry towel here, for whoever lands.", 'Things come down that chute a lot.'],
      again: 'You dry your ears. They needed it.',
    }),
  },
  f_hub: {
    name: 'Works Yard',
    text: sight('f_hub', {
      rescued: 'You hang your spanner on the hook. You take it off again.',
      remark: ['smirkHappy', 'Nobody used that hook. They brought things back in person.'],
      beside: ['focusSide', 'They lend their tools to strangers. Imagine.'],
      empty: 'A row of tools, all of them borrowed from people who are gone.',
      dead: 'A row of tools. Nobody has borrowed one since.',
      moving: ['The tools are going back to their owners.', 'Nobody remembers who they are.'],
      usual: ['BORROW ME, says a hammer on a string.', 'The hook for returns is as good as new.'],
    }),
  },
  f_battle: {
    name: 'Foot of the Hill',
    text: sight('f_battle', {
      rescued: 'You close the box. Every bandage is in its place.',
      remark: ['grateful', 'She checked this box daily. She never let anybody see it.'],
      beside: ['ohReally', 'Bandages, for whoever loses. She is a polite one.'],
      empty: 'A box of bandages. It is full.',
      dead: 'A box of bandages. Whoever filled it is gone.',
      moving: ['The box of bandages is empty.', 'They made good streamers.'],
      usual: ['A box of bandages. It was filled this morning.', 'It was filled again at noon.'],
    }),
  },
};
