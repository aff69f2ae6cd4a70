/*
 * Gives Morvena's words for each place in Halcyra from which the child can call. Most entries are
 * lists built on loading; the rest are functions that look at the plot, at who has been killed, or
 * at what stands in the main layer just then. untilOpen serves the two gates: it keeps the lines
 * for a shut gate from the start but looks for the gate only when called, and both gates share one
 * answer once they are gone. The finale call borrows isFinaleOff from the news, so that both agree
 * on whether there was a show to watch. That import runs one way, and news takes nothing back.
 */
import { isKilled } from '#content/common/story/run';
import { instance, type Tag } from '#framework';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { byPlot, morvena, type Said } from '../lines';
import { isFinaleOff } from './news';

/** What Morvena says of a gate while it is shut, and once it has flown away. */
const untilOpen =
  (gate: Tag, ...shut: Said<'morvena'>[]) =>
  (): string[] =>
    instance('main', gate)
      ? morvena(...shut)
      : morvena(
          ['smallXD', 'The gate is gone? Then walk through it twice.'],
          ['compassionSmile', 'Once is for me. I do like an open door.'],
        );

/** Morvena has a television now. It isn't the same as looking out of the window, but it shows the child. */
export const halcyraCalls = {
  a_start: morvena(['shock', 'How high up are you? Are those the thin socks?']),
  a_lab_entry: morvena(
    ['compassionSmile', 'That door sighed. Hold it open for a moment.'],
    ['compassionSmile', 'It may want to come in, too.'],
  ),
  a_lab_main: morvena(['dreamworks', 'So many fans! Is somebody hot, or is it thinking?']),
  a_lab_downstairs: morvena(['lowConcern', 'Something is gurgling. I hope it has a name, and not a number.']),
  a_lab_upstairs: morvena(
    ['dreamworks', 'A bed beside a desk.'],
    ['dreamworks', 'Whoever that is says "five more minutes" to both.'],
  ),
  a_lab_virt: morvena(['sus', "There's no echo at all. Are you sure that room is there?"]),
  a_lift: morvena(['compassionSmile', 'Up, or down? My stomach would like to know.']),
  a_elevator1: morvena(
    ['smallXD', 'A lift! Press the button for me. ...Thank you.'],
    ['smallXD', 'I have always liked that part.'],
  ),
  a_elevator2: morvena(
    ['dreamworks', 'Did it say "ping"? The one at home used to say "pong."'],
    ['dreamworks', 'We had to wait for it.'],
  ),
  a_elevator3: morvena(
    ['lowConcern', 'I got out there by mistake and bowed to a plant.'],
    ['lowConcern', 'It had a very distinguished pot.'],
  ),
  a_elevator4: morvena(['XD', "That's a carpet! What have you gotten into?"]),
  a_elevator5: morvena(
    ['straightUp', 'A gate on this side, and a gate on the other.'],
    ['straightUp', 'Then who are they keeping out? The lift.'],
  ),
  a_path1: morvena(
    ['concern', 'Is there a railing? Touch it. Is there one on the other side?'],
    ['concern', 'Touch that, too.'],
  ),
  a_path2: morvena(
    ['lowConcern', 'A hundred and four steps. I counted them going down.'],
    ['lowConcern', 'Let me hear them going up.'],
  ),
  a_path3: morvena(
    ['sincere', 'You stopped. Is it nice there? Then stay a minute.'],
    ['sincere', "The rest won't spoil."],
  ),
  a_path4: morvena(['dreamworks', 'I can hear you twice. Is it the walls, or have you made a friend?']),
  // Only the death of the guards is asked about here, not the plot, so the answer turns as soon as
  // isKilled reports it and doesn't wait for a point in the story. It uses the same key,
  // halcyra_royalguards, as the news does when it leaves these guards out of her talk; if the key
  // were changed in one place alone, she could greet guards in this room whom she passes over in
  // the other. Both answers come back to being expected all day, so the joke holds whether there
  // is anybody to tell it to or not. It must stay a function, as the guards may die long after
  // loading.
  a_rg1: () =>
    isKilled('halcyra_royalguards')
      ? morvena(
          ['lowConcern', "No guards there today? Then nobody asks if you're expected."],
          ['sincere', 'You are. All day.'],
        )
      : morvena(['isMad', "Guards? Tell them you're expected."], ['dreamworks', 'By whom? By me. All day.']),
  a_rg2: byPlot(
    [
      at.secondGuards,
      ['blush', 'Those two clank in time with each other. I know what that is.'],
      ['blush', "One day they'll know, too."],
    ],
    [
      Infinity,
      ['lowConcern', 'I sat down on my suitcase there and took my shoes off.'],
      ['lowConcern', 'Nobody had ever told me I could.'],
    ],
  ),
  a_barricade1: untilOpen(
    'barricade3',
    ['straightUp', 'Is there a gate in the way?'],
    ['straightUp', 'Look at it as if you had ordered it, and it came late.'],
  ),
  a_barricade2: untilOpen(
    'barricade4',
    ['dreamworks', 'One more gate?'],
    ['dreamworks', 'They have more gates up there than people to come through.'],
  ),
  a_gribb: morvena(
    ['lowConcern', 'There was a post there, with a sign: BACK SOON. It had faded.'],
    ['sad', 'I know that sign.'],
  ),
  a_offshoot1: morvena(['smallXD', 'You went the wrong way! Good. They always have the better view.']),
  a_pacing: morvena(['compassionSmile', 'You turn around later than I do. But then, your room is longer.']),
  a_prepuzzle: morvena(['tired', "All those stairs! I'm out of breath from listening."]),
  a_puzzle1: morvena(
    ['concern', "There's that hum again. Are you walking in a circle?"],
    ['compassionSmile', 'Then sit down, and let the way out come to you.'],
  ),
  a_puzzle2: morvena(['sus', 'It goes on sideways, too? Somebody was paid by the yard.']),
  a_vexalon1: byPlot(
    [
      at.craftShowEnd,
      ['XD', "You're on television! You're standing beside a bowl!"],
      ['shock', "Don't look at me! Look at the bowl!"],
    ],
    [Infinity, ['dreamworks', "I tried that recipe at home. Mine didn't tick."]],
  ),
  a_vexalon2: byPlot(
    [at.priceShowEnd, ['XD', "I'm voting!"], ['XD', 'I pressed all the buttons, so nobody feels left out.']],
    [
      Infinity,
      ['lowConcern', 'Are the lights off? It will look smaller.'],
      ['lowConcern', 'So do I, without the apron.'],
    ],
  ),
  a_split: morvena(
    ['compassionSmile', 'Is that a fountain? Throw something in.'],
    ['compassionSmile', 'I shall do the wishing from here.'],
    ['sincere', 'Done.'],
  ),
  // A child who has come by boat has missed the opera.
  a_auditorium: () =>
    SAVE.data.n.plot < at.operaEnd || SAVE.data.b.ubershortcut
      ? morvena(
          ['blush', 'A theater! I used to have a box.'],
          ['blush', 'People looked at it instead of at the stage.'],
        )
      : morvena(
          ['cry', 'You stood there so straight while it was sung!'],
          ['cry', 'I told the frog whose you were.'],
          ['lowConcern', "Nobody's, I said. But I said it very loudly."],
        ),
  a_aftershow: morvena(
    ['dreamworks', 'Do they take aprons? They could have mine.'],
    ['dreamworks', 'No. They could not.'],
  ),
  a_plaza: morvena(
    ['compassionSmile', "You're eating standing up. I can hear the paper."],
    ['smallXD', 'Not the paper, traveler.'],
  ),
  a_hub1: morvena(['XD', 'A hotel! Do they have the little soaps? Bring me a little soap!']),
  a_hub2: morvena(
    ['dreamworks', 'The halls are on a slant? Lean with them.'],
    ['dreamworks', 'People will think you live there.'],
  ),
  a_hub3: morvena(
    ['straightUp', 'Put us down for breakfast. Say two.'],
    ['lowConcern', "I can't come. I'd only like them to read it out loud."],
  ),
  // The bare presence of a_boomer in the main layer decides this, and its alpha isn't looked at as
  // the flame's is in the Foundry kitchen. An a_boomer that is present but faded out would
  // therefore still be heard complaining about the pillow. Once instance finds nothing, for
  // whatever reason, the hotel counts as quiet; the code doesn't ask whether the guest left, died
  // or was never put there. Her quiet lines hold for each of those cases, since they only wonder
  // whether everybody is asleep, and anybody who rewrites them should keep them as open as that.
  a_hub4: () =>
    instance('main', 'a_boomer')
      ? morvena(['smallXD', 'Somebody is complaining about a pillow. Then it must be a good hotel.'])
      : morvena(['concern', "It's very quiet for a hotel. Is everybody asleep?"]),
  a_hub5: morvena(['lowConcern', "I know that lift. It takes its time, and it doesn't ask."]),
  a_dining: morvena(['straightUp', 'Which fork? The one that is nearest to the food.']),
  a_sleeping1: morvena(['compassionSmile', 'One of those doors is snoring. Take the other.']),
  a_lookout: morvena(
    ['sincere', "Can you see all the way down? I'm at the very bottom."],
    ['XD', "I'm waving a dish towel! The blue one!"],
  ),
  a_citadelevator: morvena(
    ['lowConcern', 'I rode it the other way. Down, and I got lighter.'],
    ['compassionSmile', 'So you will be heavy for a while. It stops when the doors open.'],
  ),
  a_core_entry1: morvena(['concern', "What's that hum? My kettle gives up at that very note."]),
  a_core_entry2: morvena(
    ['concern', 'Is it dark down there? I can hear how dark it is.'],
    ['compassionSmile', "Hum something. I'll join in, and then there are two of us."],
  ),
  a_core_main: morvena(
    ['lowConcern', 'So that is what is at the other end of my stove.'],
    ['lowConcern', "Tell it it's doing very well."],
  ),
  a_core_left1: morvena(['dreamworks', 'Switches! Begin with the one that looks hopeful.']),
  a_core_left2: morvena(['tired', "Eight of them? That isn't a puzzle. That's a shift."]),
  a_core_left3: morvena(['compassionSmile', 'The last one? Press it like a doorbell. Once, and then smile.']),
  a_core_right1: morvena(
    ['concern', 'Do people fight in there?'],
    ['isMad', "Then stay on the phone. Nobody hits a child who's on the phone."],
  ),
  a_core_right2: morvena(['concern', 'You sound bruised. Sit down on your coat for a page.']),
  a_core_right3: morvena(['shock', 'Was that you? My stove just said thank you.']),
  a_core_bridge: morvena(
    ['concern', "Is it hot down there? Don't look. Look at the other end."],
    ['concern', "That's what it is for."],
  ),
  a_core_suspense: morvena(
    ['lowConcern', 'I never cared for a long, straight hallway.'],
    ['lowConcern', 'The end just stands there and watches you come.'],
  ),
  a_core_checkpoint: morvena(
    ['sincere', 'Eat something. Tie your boots. Then wait until you would like to go.'],
    ['everythingisfine', "I'm not worried. I've been practicing that all morning."],
    ['everythingisfine', 'How was it?'],
  ),
  // Two things must hold for her to see the fight: the plot is still before at.lastShow, and the
  // finale hasn't been called off. Were at.lastShow 50, a plot of 49 with the show on would give
  // the shocked lines, while 49 with ubershortcut set, or 50 in any case, would give the dark set.
  // The dark set thus stands both for a show that is over and for one that was never sent, and its
  // wording has to fit either. The plot is tested first, so from at.lastShow on isFinaleOff isn't
  // consulted at all. This keeps her from watching a fight that the news later calls canceled.
  a_core_battle: () =>
    SAVE.data.n.plot < at.lastShow && !isFinaleOff()
      ? morvena(
          ['shock', "You're on every channel! Is that part of the show?"],
          ['concern', "Tell me it's part of the show."],
        )
      : morvena(['lowConcern', 'The set went dark. I sat by it a little longer, just in case.']),
  a_core_exit1: morvena(
    ['compassionSmile', 'Is it over? Then walk slowly.'],
    ['compassionSmile', 'The knees are always the last to hear.'],
  ),
  a_core_exit2: morvena(['lowConcern', "After that it's only the lift."], ['sad', 'I have not been up there since.']),
};
