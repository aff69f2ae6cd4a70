import { morvena } from '../lines';
import { byPlot } from './by-plot';

/** It was a long walk, and she had nobody to tell. */
export const foundryCalls = {
  f_start: morvena(
    [5, 'It is dark where you are.'],
    [5, 'Say something now and then, so that I know where the dark is.'],
  ),
  f_gribb: morvena([15, 'Steam! Stand in it for a moment. It takes the creases out.']),
  f_fexa: morvena([8, 'Something charged at my suitcase there. I took it for a walk.'], [8, 'We both felt better.']),
  f_puzzle1: morvena([10, 'Light that goes around corners?'], [10, 'I could do with some in the pantry.']),
  f_quiche: morvena([17, 'There was a quiche on the floor. Nobody would say whose.'], [17, 'I left it a fork.']),
  f_puzzle2: morvena([6, 'I can hear you think. It has a nice rhythm.']),
  f_story1: morvena(
    [17, 'Nothing happens in that corridor. I sang in it.'],
    [17, 'It had a great many verses. They were about soup.'],
  ),
  f_prechase: morvena([16, 'Is that water underneath you? Underneath what?']),
  f_chase: morvena([5, 'You are out of breath! Is somebody after you?'], [13, 'Go left. I always go left.']),
  f_entrance: morvena([10, 'Stand still in the tall grass, and everybody walks past.'], [10, 'I had my lunch in it.']),
  f_lobby: morvena(
    [15, 'Is there a window? Breathe on it. I drew a snail there.'],
    [15, 'It may be further along by now.'],
  ),
  f_error: morvena([3, 'What was that noise? Was it the works, or was it lunch?']),
  f_telescope: morvena([8, 'A telescope? Point it at me! Wait. I need a hat.']),
  f_stand: morvena([6, 'Ice cream, in there? Have two. One of them will be soup.']),
  f_abyss: morvena([5, 'Walk in the middle. I know it has no middle.'], [5, 'Walk there all the same.']),
  f_tibbra: morvena([10, 'I got stuck there by one sleeve, and stayed for tea.']),
  f_artifact: morvena([23, 'Whatever is in the box, put it back the way it was looking.']),
  f_path: morvena([17, 'That path goes everywhere before it gets there. So did I.']),
  f_view: morvena(
    [14, 'Can you see the far city? I had my back to it.'],
    [18, 'It flickered on the wall in front of me, all the way.'],
  ),
  f_bird: morvena([8, 'I was carried over that gap by a bird. It had to go twice.'], [8, 'The kettle went first.']),
  f_plank: morvena([4, "What are you standing on? How long is it? Don't measure it!"]),
  f_tunnel: morvena([10, 'You sound very small. Are you in a tunnel, or in a pocket?']),
  f_dummy: morvena([13, 'If you meet a relation of our dummy, praise the hat.']),
  f_hub: byPlot(
    [42, [15, 'A crossroads with a shop! Buy something useless.'], [15, 'It lasts the longest.']],
    [
      Infinity,
      [10, 'At the shop again? I left a teapot lid there, to be fetched.'],
      [17, 'They said that the pot would turn up one day.'],
      [17, 'I do like people who say that.'],
    ],
  ),
  f_quavra: morvena([7, 'Somebody is humming. Is it you?'], [10, "Go on. I'm not here."]),
  f_statue: morvena([17, 'I said good evening to that statue. You never know.'], [17, 'It was evening, at least.']),
  f_piano: morvena([8, 'A piano! Play me the one in the middle.'], [14, 'That is my favorite.']),
  f_prepuzzle: morvena([13, 'What do the signs say? One at a time, and with feeling.']),
  f_puzzle3: morvena(
    [15, 'Two lights? It has asked a friend to help. So should you.'],
    [10, "I'm no good at it. I only wanted to be asked."],
  ),
  f_prespear: morvena([16, 'Something whistled. That was not me.']),
  f_spear: morvena([3, "Run! Not like that! Oh, that's very good!"]),
  f_corner: morvena([10, 'Sit down in the corner for a minute. You get two walls to lean on.']),
  f_chute: morvena([5, 'Why does your voice go down at the end?']),
  f_story2: morvena(
    [24, '...I was listening to your steps.'],
    [14, "They used to ask. They don't any more. When did that happen?"],
  ),
  f_pacing: morvena([10, 'You are nervous. I can hear the turns.'], [10, 'Eat something first, whatever it is.']),
  f_battle: morvena(
    [13, 'So much wind! That is a place for speeches.'],
    [10, 'Listen to all of it. Somebody will have practiced.'],
  ),
  f_exit: morvena([5, 'You sound hot. Drink something. Is anybody else hot?'], [10, 'Then you know what to do.']),
  f_taxi: morvena([10, 'The boat again? Ask it how it is. People only ever ask it where.']),
  f_snail: morvena([23, 'What is that? I can hear something not arriving.'], [6, 'Put a coin on the last one for me.']),
  f_moopy: morvena([17, 'Two doors, side by side. Knock at both.'], [17, 'The other one always notices.']),
  f_sullimoop: morvena([10, 'Whoever lives there has sad music on. It must be a good day.']),
  f_wendimoop: morvena([15, 'That room sounds like a mirror with a bed in it.']),
  f_nereth: morvena([13, 'Is there a doorbell? Ring, and take a step back.'], [13, 'Some people come out very fast.']),
  f_kitchen: morvena([16, 'A kitchen! What is burning? All of it?'], [13, 'Put a lid on it. On the house, I mean.']),
  f_corridor: morvena(
    [17, 'I put my suitcase down there, and forgot which way I was going.'],
    [18, 'I stood there for a good while.'],
  ),
};
