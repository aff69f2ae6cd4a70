/*
 * Supplies Morvena's side of the calls made from the Foundry, one entry for each place. Where
 * nothing can change what she says, the entry is a list finished at load time; where something
 * can, it is a function that looks at the game when the call is made. Three of these go by the
 * saved plot through byPlot, while f_nereth goes by plot_date and f_kitchen by an object in the
 * running game, which byPlot has no way to look at. A new entry that depends on the state of the
 * game must be a function too, or its answer would freeze at whatever held on loading.
 */
import { instance } from '#framework';
import { SAVE } from '#game/save';
import { at, evening } from '#game/story';
import { byPlot, morvena } from '../lines';

/** It was a long walk, and Morvena had nobody to tell. */
export const foundryCalls = {
  f_start: morvena(
    ['concern', "It's dark where you are."],
    ['concern', 'Say something now and then, so I know where the dark is.'],
  ),
  f_gribb: morvena(['dreamworks', 'Steam! Stand in it for a moment. It takes the creases out.']),
  f_fexa: morvena(
    ['XD', 'Something charged at my suitcase there, so I took it for a walk.'],
    ['XD', 'We both felt better.'],
  ),
  f_puzzle1: morvena(
    ['compassionSmile', 'Light that goes around corners?'],
    ['compassionSmile', 'I could use some in the pantry.'],
  ),
  f_quiche: morvena(
    ['lowConcern', 'There was a quiche on the floor, and nobody would say whose.'],
    ['lowConcern', 'I left it a fork.'],
  ),
  f_puzzle2: morvena(['smallXD', 'I can hear you think. It has a nice rhythm.']),
  f_story1: morvena(
    ['lowConcern', 'Nothing happens in that corridor. I sang in it.'],
    ['lowConcern', 'The song had a great many verses. They were about soup.'],
  ),
  f_prechase: morvena(['shock', 'Is that water underneath you? What is in between?']),
  f_chase: morvena(
    ['concern', "You're out of breath! Is somebody after you?"],
    ['straightUp', 'Go left. I always go left.'],
  ),
  f_entrance: morvena(
    ['compassionSmile', 'Stand still in the tall grass, and everybody walks past.'],
    ['compassionSmile', 'I had my lunch in it.'],
  ),
  f_lobby: morvena(
    ['dreamworks', 'Is there a window? Breathe on it. I drew a snail there.'],
    ['dreamworks', 'It may be farther along by now.'],
  ),
  f_error: morvena(['WTF', 'What was that noise? Was that a machine, or was it lunch?']),
  f_telescope: morvena(['XD', 'A telescope? Point it at me! Wait. I need a hat.']),
  f_stand: morvena(['smallXD', 'Do they sell ice cream there? Have two. One will be soup.']),
  f_abyss: morvena(['concern', 'Walk in the middle. I know it has no middle.'], ['concern', 'Walk there anyway.']),
  f_tibbra: morvena(['compassionSmile', 'I got stuck there by one sleeve and stayed for tea.']),
  f_artifact: morvena(['sus', 'Whatever is in the box, put it back facing the way it was.']),
  f_path: morvena(['lowConcern', 'That path goes everywhere before it gets there. So did I.']),
  f_view: morvena(
    ['sincere', 'Can you see the far city? I had my back to it.'],
    ['sad', 'It flickered on the wall in front of me, all the way.'],
  ),
  f_bird: morvena(
    ['XD', 'I was carried over that gap by a bird. It had to go twice.'],
    ['XD', 'The kettle went first.'],
  ),
  f_plank: morvena(['WTF2', "What are you standing on? How long is it? Don't measure it!"]),
  f_tunnel: morvena(['compassionSmile', 'You sound very small. Are you in a tunnel, or in a pocket?']),
  f_dummy: morvena(['straightUp', 'If you meet a relative of our dummy, praise the hat.']),
  f_hub: byPlot(
    [
      at.thirdBeams,
      ['dreamworks', 'A crossroads with a shop! Buy something useless.'],
      ['dreamworks', 'It lasts the longest.'],
    ],
    [
      Infinity,
      ['compassionSmile', 'At the shop again? I left them a teapot lid. Just the lid.'],
      ['lowConcern', 'They said the pot would turn up one day.'],
      ['lowConcern', 'I do like people who say that.'],
    ],
  ),
  f_quavra: morvena(['blush', 'Somebody is humming. Is it you?'], ['compassionSmile', "Go on. I'm not here."]),
  f_statue: morvena(
    ['lowConcern', 'I said good evening to that statue. You never know.'],
    ['lowConcern', 'It was evening, at least.'],
  ),
  f_piano: morvena(['XD', 'A piano! Play me the key in the middle.'], ['sincere', 'That is my favorite.']),
  f_prepuzzle: morvena(['straightUp', 'What do the signs say? One at a time, and with feeling.']),
  f_puzzle3: morvena(
    ['dreamworks', "Two lights? That's a job for two people. Ask me!"],
    ['compassionSmile', "I'm no good at it. I only wanted to be asked."],
  ),
  f_prespear: morvena(['shock', "Something whistled. That wasn't me."]),
  f_spear: byPlot(
    [at.captain, ['WTF', "Run! Not like that! Oh, that's very good!"]],
    [Infinity, ['compassionSmile', 'No running today? Walking suits you.']],
  ),
  f_corner: morvena(['compassionSmile', 'Sit down in the corner for a minute. You get two walls to lean on.']),
  f_chute: morvena(['concern', 'Why does your voice go down at the end?']),
  f_story2: morvena(
    ['compassion', '...I was listening to your steps.'],
    ['sincere', "Your boots used to ask the way. They don't anymore."],
  ),
  f_pacing: morvena(
    ['compassionSmile', "You're nervous. You keep turning around."],
    ['compassionSmile', 'Eat something first, whatever it is.'],
  ),
  f_battle: byPlot(
    [
      at.captain,
      ['straightUp', "So much wind! That's a place for speeches."],
      ['compassionSmile', 'Listen to all of it. Somebody stayed up to write it.'],
    ],
    [
      Infinity,
      ['straightUp', 'So much wind!'],
      ['compassionSmile', 'Turn your back to it. Ears take all day to get warm.'],
    ],
  ),
  // The child can call from there only when the captain has gone, or lies there no longer.
  f_exit: morvena(
    ['concern', 'You sound hot. Drink something. Was anybody else hot?'],
    ['compassionSmile', 'Then I hope there was enough for two.'],
  ),
  f_taxi: morvena(['compassionSmile', 'A boat? Ask it how it is. People only ever ask it where.']),
  f_snail: morvena(
    ['sus', 'What is that? I can hear something not arriving.'],
    ['smallXD', 'Bet a coin on the last one for me.'],
  ),
  f_moopy: morvena(
    ['lowConcern', 'Two doors, side by side. Knock on both.'],
    ['lowConcern', 'The other one always notices.'],
  ),
  f_sullimoop: morvena(['compassionSmile', 'Whoever lives there has sad music on. It must be a good day.']),
  f_wendimoop: morvena(['dreamworks', 'It sounds empty in there. Leave a light on, for whoever it is.']),
  // byPlot won't do here, because it compares SAVE.data.n.plot and this call goes by plot_date,
  // measured against the evening scale and not the at scale. The two scales must not be mixed: a
  // bound taken from at would say nothing about plot_date. The test is strict, so if
  // evening.captain were 5, a plot_date of 4.9 would still get the doorbell, and 5 already the
  // crackling house. There is no lower bound and no third case: any smaller plot_date hears of the
  // doorbell, and from the bound onward the lines about the house stay, however far the story
  // goes.
  f_nereth: () =>
    SAVE.data.n.plot_date < evening.captain
      ? morvena(
          ['straightUp', 'Is there a doorbell? Ring, and take a step back.'],
          ['straightUp', 'Some people come out very fast.'],
        )
      : morvena(
          ['concern', 'I can hear something crackle. Is that a house?'],
          ['straightUp', 'Let it sit down by itself, traveler. Big things are proud.'],
        ),
  // What she hears depends on whether k_flamer can be seen in the main layer at the moment of the
  // call, not on anything saved. There are two ways to reach the cooking lines: the object isn't
  // there, so the optional chain gives undefined, or it is there with an alpha of 0. Any other
  // visible amount counts as fire, so a flame faded down to 0.05 still gets the lid on the house.
  // The question mark after instance(...) is needed, since without it a call made while there is
  // no such object would throw instead of falling through to the supper.
  f_kitchen: () =>
    instance('main', 'k_flamer')?.object.alpha.value
      ? morvena(
          ['shock', "A kitchen! What's burning? All of it?"],
          ['straightUp', 'Put a lid on it. On the house, I mean.'],
        )
      : morvena(
          ['dreamworks', "A kitchen! Somebody is cooking for you? Then I needn't keep you."],
          ['compassionSmile', 'Eat whatever holds still, and say thank you to the rest.'],
        ),
  f_corridor: morvena(
    ['lowConcern', 'I put my suitcase down there and forgot which way I was going.'],
    ['sad', 'I stood there for a good while.'],
  ),
};
