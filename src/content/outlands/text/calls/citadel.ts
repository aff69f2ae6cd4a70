import { morvena } from '../lines';
import { byPlot } from './by-plot';

/** She left from there. The nearer the child comes to it, the less there is between her and that morning. */
export const citadelCalls = {
  c_start: morvena(
    [24, 'So you are there.'],
    [17, 'I left early in the morning.'],
    [17, 'I had said that I was going for flour.'],
  ),
  c_elevator1: morvena(
    [17, 'He came after me as far as the lift.'],
    [17, 'I had forgotten the lid of the kettle.'],
    [18, 'He held it out to me, and the doors closed.'],
  ),
  c_story: morvena(
    [10, 'Is he walking ahead, and talking? Let him.'],
    [17, 'It is the only way he knows of taking somebody by the hand.'],
  ),
  c_courtyard: morvena(
    [14, 'Is the third flower bed still crooked? That was a picnic.'],
    [14, 'We never put it straight.'],
  ),
  c_pacing: morvena([15, 'The curtains there will look at you. Nod to them.'], [15, 'They mean it well.']),
  c_elevator2: morvena([24, 'That lift and I are not on speaking terms.']),
  c_courtroom: morvena([17, 'I took my shoes off in there. It repeats everything you do.']),
  c_alley: morvena(
    [10, 'That was my way to the market. I wore the crown once, by mistake.'],
    [10, 'Everything was free.'],
    [17, 'I never went again.'],
  ),
  c_orvald_front: morvena(
    [17, 'There is a coat hook by the door, at about your height.'],
    [18, 'Use it. Please. It has been so long.'],
  ),
  c_orvald_hallway: morvena([14, 'The third board creaks. We left it so.'], [14, 'We liked to know who was up.']),
  c_orvald_kitchen: byPlot(
    [
      71,
      [17, 'It was in there that I told him. I said that we were out of flour.'],
      [18, '"We have flour," he said. And he showed it to me.'],
    ],
    [
      Infinity,
      [15, 'He puts the large spoons in with the small ones.'],
      [15, 'Would you sort them?'],
      [17, 'He will think that it was me.'],
    ],
  ),
  c_orvald_living: morvena(
    [24, 'Four chairs.'],
    [14, "Sit down on one, would you? It doesn't matter which."],
    [14, 'It would matter to them.'],
  ),
  c_orvald_orvald: morvena(
    [7, 'That is a bedroom, traveler. Nobody phones from there.'],
    [17, 'Is the left side still made up? No. I withdraw the question.'],
  ),
  c_orvald_tavrin: morvena(
    [24, '...'],
    [18, 'Two beds.'],
    [14, 'Pull the blankets straight for me. Both of them.'],
    [14, 'Then come out and shut the door softly.'],
  ),
  c_throneroom: morvena([17, 'That chair is too large for anybody. He always sat on the edge.']),
  c_bastion: morvena(
    [24, '...'],
    [18, '{#v/2}My child. Come out of there.'],
    [18, '{#v/2}You may be angry with me later. Come out.'],
  ),
  c_road1: morvena(
    [17, 'I have never been that way.'],
    [14, "I can't tell you anything about it. You'll have to tell me."],
  ),
  c_road2: morvena([10, 'I have talked to you the whole way here. Now I shall listen.']),
  c_road3: morvena(
    [14, '...'],
    [10, "I'm still here. I'm being quiet on purpose."],
    [10, 'It is harder than it sounds.'],
  ),
  c_exit: morvena(
    [14, 'That is the end of it, then. I had a whole page for you here.'],
    [17, 'I have lost the place.'],
    [14, "Go on. I'll hang up first. I've been practicing."],
  ),
};
