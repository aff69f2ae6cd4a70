// The courtyard when everything is over: all who could walk have come, with a plate.
import { isRescue } from '#content/common/story/run';
import { pager, player } from '#framework';
import { SAVE } from '#game/save';
import { visit } from '#game/story';
import { bimm, resident, tell, think, wobbling } from '../lines';

/**
 * The dragon and the rabbit take turns within one text below. Each is tied to a mark of its own
 * here, so that their lines can be put together in any order without passing a mark along.
 */
const dragon = wobbling('x1');
const rabbit = wobbling('x2');

/** Whether the player comes from the way out, and has nobody left to see. */
const isLeaving = () => SAVE.data.n.plot_epilogue < visit.platform;

/** The child once hung from a bridge, and nobody pulled. */
const wasLeft = () => SAVE.data.b.f_state_bimm_betray;

/**
 * Most guests say the same thing in every run, so their pages are built once, at load. Bimm's
 * pages are functions, because what happened at the bridge is known only from the save. Both of
 * her pages ask for it, so that she doesn't turn cheerful again on the second talk.
 */
export const picnicNpc = {
  picnic_oni: pager.create(
    0,
    resident('Everyone is SITTING! At my TABLE! I brought it up here MYSELF!', "This is me HAPPY! It's the same face!"),
    resident('Have some PIE! I said that NICELY!'),
  ),
  picnic_clamguy: pager.create(
    0,
    resident('I came out of my shell for this.', 'Not all the way. There is a draft.'),
    resident('Shut it behind you, would you? Me, I mean.'),
  ),
  picnic_ulmeric: pager.create(
    0,
    resident(
      'The committee on pie is in session. All in favor?',
      'Carried. The pie has been carried, too. By you, I hope.',
    ),
    resident('Any other business? Then we meet again, on the other side.'),
  ),
  picnic_proskater: pager.create(
    0,
    resident(
      'Stairs, a rail, and no one asleep! I have waited YEARS for this courtyard!',
      "I've only fallen off it once. It's a long way to the clouds.",
    ),
    resident('Watch this! No? Then watch the next one!'),
  ),
  picnic_bimm: pager.create(
    0,
    () =>
      wasLeft()
        ? bimm(['killer', 'You can see our house from here.'], ['side', 'I held on to the rail. I always do now.'])
        : bimm(
            ['starstruck', "You can see everything! There's our house! No! That's a crumb!"],
            ['serene', 'First time I looked over a rail and no one said careful!'],
          ),
    () =>
      wasLeft()
        ? bimm(['killer', 'Have a good trip.'])
        : bimm(['side', "I'm not leaning. I'm just looking with my feet up."]),
  ),
};

/**
 * Two separate things choose what the guards say. The pager picks the page by how often they were
 * spoken to, and isLeaving picks the version inside that page, for as long as plot_epilogue is
 * below visit.platform. Every page of theirs therefore needs both versions. Pimsey's two pages
 * don't look at the save and are plain texts.
 */
export const picnic = {
  overworld: {
    partyguard1: pager.create(
      0,
      () =>
        isLeaving()
          ? [
              ...dragon("You! Leaving already? There's SOUP!"),
              ...rabbit('...They have to see the others first. I would.'),
              ...dragon("Then come BACK! We'll keep it warm!"),
            ]
          : [...dragon('You came back! He owes me a cushion!'), ...rabbit('...I brought it along. I had a feeling.')],
      () =>
        isLeaving()
          ? [...dragon('GO, then!'), ...rabbit('...He means: take care.')]
          : [...dragon('We have the day off! What do people DO?'), ...rabbit('...This.')],
    ),
    partyguard2: pager.create(
      0,
      () =>
        isLeaving()
          ? rabbit("...There's a flower on our table.", '...I picked it. I asked the other flowers first.')
          : [
              ...rabbit('...The flower has opened.'),
              ...dragon('It looked at ME!'),
              ...rabbit('...It looked at the soup.'),
            ],
      () =>
        rabbit(isLeaving() ? '...My glove is off. I keep looking at my hand.' : "...He hasn't let go of my hand yet."),
    ),
    pimsey: pager.create(
      0,
      resident(
        "I'm the cleaner. Pimsey. You're awfully loud for your size.",
        'Thirty years I swept around the wires in here. I never looked up.',
        'Now the wires are gone, and look at this dust! It has a shape!',
        "I'll do this corner last. It's a nice shape.",
      ),
      resident("Watch out for those footprints. They're yours."),
    ),
  },
  trivia: {
    // The seat stays silent only if both conditions hold. At a y of 343 somebody facing up gets
    // nothing, while somebody facing down gets the seat. From 344 on the seat answers whichever
    // way the player faces. The empty list means that nothing is said.
    picnicchair: () =>
      player.y <= 343 && player.face !== 'down'
        ? []
        : tell("An empty seat. The plate has a fork on each side. They didn't know which hand you use."),
    // In a rescue the words come through think instead of tell, as they do at the eighth pillar
    // and the window in the halls.
    pimseybucket: () =>
      isRescue() ? think('A bucket. The water is clean.') : tell('A bucket. The water in it has seen everything.'),
  },
};
