import { at } from '#game/story';
import { byPlot, morvena } from '../lines';

/** Morvena left from there. The nearer the child comes to it, the less there is between her and that morning. */
export const citadelCalls = {
  c_start: morvena(
    ['concern', 'So you made it there.'],
    ['lowConcern', 'I left early in the morning.'],
    ['lowConcern', 'I had said I was going for flour.'],
  ),
  c_elevator1: morvena(
    ['lowConcern', 'He came after me as far as the lift.'],
    ['lowConcern', 'I had forgotten the lid of the kettle.'],
    ['sad', 'He held it out to me, and the doors closed.'],
  ),
  c_story: morvena(
    ['compassionSmile', 'Did he walk ahead, and talk? Of course he did.'],
    ['lowConcern', "It's the only way he knows to take somebody by the hand."],
  ),
  c_courtyard: morvena(
    ['sincere', 'Is the third flower bed still crooked? That was a picnic.'],
    ['sincere', 'We never straightened it.'],
  ),
  c_pacing: morvena(['dreamworks', 'Those curtains will look at you. Nod to them.'], ['dreamworks', 'They mean well.']),
  c_elevator2: morvena(['sus', 'That lift and I are not on speaking terms.']),
  c_courtroom: morvena(['lowConcern', 'I took my shoes off in there. It repeats everything you do.']),
  c_alley: morvena(
    ['compassionSmile', 'That was my way to the market. I wore the crown once, by mistake.'],
    ['compassionSmile', 'Everything was free.'],
    ['lowConcern', 'I never went again.'],
  ),
  c_orvald_front: morvena(
    ['lowConcern', 'There is a coat hook by the door, at about your height.'],
    ['sad', 'Use it. Please. It has been so long.'],
  ),
  c_orvald_hallway: morvena(
    ['sincere', 'The third board creaks. We left it that way.'],
    ['sincere', 'We liked to know who was up.'],
  ),
  c_orvald_kitchen: byPlot(
    [
      at.judgement,
      ['lowConcern', 'That is where I told him. I said we were out of flour.'],
      ['sad', '"We have flour," he said. And he showed it to me.'],
    ],
    [
      Infinity,
      ['dreamworks', 'He puts the large spoons in with the small ones.'],
      ['dreamworks', 'Would you sort them?'],
      ['lowConcern', 'He will think it was me.'],
    ],
  ),
  c_orvald_living: morvena(
    ['sad', 'Four chairs.'],
    ['sincere', "Sit down on one, would you? It doesn't matter which."],
    ['sincere', 'It would matter to them.'],
  ),
  c_orvald_orvald: morvena(
    ['blush', "That's a bedroom, traveler. Nobody calls from there."],
    ['lowConcern', 'Is the left side still made up? No. I withdraw the question.'],
  ),
  c_orvald_tavrin: morvena(
    ['compassionFrown', '...'],
    ['sad', 'Two beds.'],
    ['sincere', 'Pull the blankets straight for me. Both of them.'],
    ['sincere', 'Then come out and shut the door softly.'],
  ),
  c_throneroom: morvena(['lowConcern', 'That chair is too large for anybody. He always sat on the edge.']),
  c_bastion: morvena(
    ['WTF2', '...'],
    ['sad', '{#v/2}My child. Come out of there.'],
    ['sad', '{#v/2}You can be angry with me later. Come out.'],
  ),
  c_road1: morvena(
    ['lowConcern', 'I have never been that way.'],
    ['sincere', "I can't tell you anything about it. You'll have to tell me."],
  ),
  c_road2: morvena(['compassionSmile', "I talk to you even when I'm not on the phone. Now I shall listen."]),
  c_road3: morvena(
    ['sincere', '...'],
    ['compassionSmile', "I'm still here. I'm being quiet on purpose."],
    ['compassionSmile', 'It is harder than it sounds.'],
  ),
  c_exit: morvena(
    ['sincere', 'That is the end of it, then. I had a whole page for you here.'],
    ['lowConcern', 'I have lost my place.'],
    ['sincere', "Go on. This time I'll hang up first."],
  ),
};
