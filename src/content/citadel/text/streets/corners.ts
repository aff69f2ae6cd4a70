import { isTavrinAlong } from '#content/common/story/run';
import { dark, sights, tell } from '../lines';

/** What there is to see in the streets, for a player who doesn't only walk through. */
export const corners = sights({
  c_st_bench: {
    rescued: 'A bench. You both sit down. It holds.',
    beside: ['plain', 'They sat here to see who was coming up. Now they know.'],
    empty: 'A bench. The wood is still warm.',
    usual: ['A bench.', 'It faces the lift, to see who comes out.'],
  },
  c_st_eyes: {
    rescued: 'Two buttons on a curtain. You wave anyway.',
    beside: ['plainClosed', 'Do not wave.'],
    empty: 'Two buttons on a curtain. You could have sworn.',
    usual: ['Two eyes, between two curtains.', 'You wave. The left curtain waves back.'],
  },
  c_st_soup: {
    rescued: 'A note on the door: SOUP TO THE NEW ADDRESS, PLEASE.',
    empty: 'A door with two slots. Both are shut.',
    moving: ['A door with two slots.', 'A note asks to have all soup forwarded.'],
    usual: ['A door with two slots.', 'One is for letters. The other one is for soup.'],
  },
  c_st_lid: {
    rescued: 'The lid of a kettle. You turn it right side up.',
    empty: 'The lid of a kettle, on a hook.',
    moving: ['The lid of a kettle, on a hook.', 'The king wants to carry it aboard himself.'],
    usual: ['The lid of a kettle, on a hook.', 'It hangs where you would see it first, coming home.'],
  },
  c_st_radio: {
    rescued: 'A radio. You say good night to him, for once.',
    beside: ['plainClosed', 'He spoke to us every evening. We only had to turn him on.'],
    empty: 'A radio. It is on. Nobody is speaking.',
    moving: ['A radio, on the rail.', 'Somebody out there has answered. They want the recipe.'],
    usual: ['A long-range radio, on the rail.', 'Somebody says good night into it. You know the voice.'],
  },
  c_st_tub: {
    rescued: 'The tub. Still between you and the lift.',
    empty: 'A tub of flowers, in the way.',
    usual: ['A tub of flowers.', 'Without it, people walked right into the lift door.'],
  },
  /** Shut for those of whom the city is afraid, until they have found both switches. */
  c_st_fence: () =>
    isTavrinAlong()
      ? dark(['ohReally', 'Two wires: bedroom, kitchen. He never could hide anything.'])
      : tell("The way is shut. Two wires run from the posts into the king's house."),
  c_st_blanket: {
    rescued: 'The blanket. You put it around him. He lets you.',
    empty: 'A folded blanket.',
    usual: ['A folded blanket, for whoever comes out of the hall.', 'It is a drafty hall.'],
  },
  c_st_bell: {
    rescued: 'Eleven names. You ring once for each.',
    empty: 'Eleven names. Nobody answers.',
    moving: ['One bell, and eleven names.', 'All eleven are downstairs, arguing about a sofa.'],
    usual: ['One bell, and eleven names.', 'They take turns being home.'],
  },
  c_st_stall: {
    rescued: 'The price list says: ONE HELLO. You say it.',
    empty: 'A stall. The money is still on it.',
    usual: ['A stall, shut for the night.', 'Everything on the price list costs one hello.'],
  },
  c_st_cloud: {
    rescued: 'The cloud is still here. It lets you go first.',
    empty: 'A cloud got caught on the rail.',
    usual: ['A cloud got caught on the rail.', 'It is in no hurry to be rescued.'],
  },
  c_st_view: {
    rescued: 'The whole city, and nothing over it.',
    beside: ['plain', 'I used to know every roof. Now I know every roof from above.'],
    empty: 'The old city. Nobody is at the windows.',
    moving: ['The old city.', 'The ships have stopped circling. One of them just kept going.'],
    usual: ['The old city, and its ships.', "They fly in circles. The field won't let them out."],
  },
  c_st_ribbons: {
    rescued: 'Six ribbons. The guests said to leave them up.',
    beside: ['plain', 'One for each guest. The white one was for you.'],
    empty: 'Six ribbons on a rail, and a white one.',
    moving: ['Six ribbons.', 'Six people came by and asked what they were for.'],
    usual: ['Six ribbons on the rail, one for each guest.', 'A seventh one is ready, with no color yet.'],
  },
});
