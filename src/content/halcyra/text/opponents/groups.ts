// Who comes in pairs, and what it's like when one of them has left.
import { hasOneDied, isTavrinAlong } from '#content/common/story/run';
import { status } from '#content/common/text/opponents/company';
import { isBereft, isWarned } from '../../story';

/**
 * Stays outside the pairs object because rg below calls it as its fallback; status gives back a
 * function, so the line is picked at the moment of the call.
 */
const guards = status({
  tavrin: 'Two guards. Take the one who talks first. The other one needs a moment.',
  alone: 'Two guards stand in your way, exactly as far apart as the rules say.',
});

/**
 * Plain keys hold the text while both are there. Those that end in X are for the one who is left,
 * and three of them need a flag from the caller to know which one that is.
 */
export const pairs = {
  // The warned line needs both: a warning given and no Tavrin. With Tavrin along, guards() answers
  // even after a warning, so Tavrin's advice is not lost.
  rg: () =>
    isWarned() && !isTavrinAlong()
      ? ['<32>{#p/story}* Two guards stand in your way. They have been told not to look you in the eye.']
      : guards(),
  gyrollaBlushwing: status({
    tavrin: 'One has a radio, one has an antenna. Nobody will hear them.',
    alone: 'Gyrolla has found a plane with a radio. The pilot is too shy to use it.',
  }),
  // The second one's line returns before hasOneDied is asked, so it reads the same for a death and
  // a departure. Only the first one's text tells them apart.
  gyrollaBlushwingX(isFirst: boolean) {
    if (!isFirst) return ['<32>{#p/story}* The radio has gone quiet. Blushwing turns it up a little.'];
    return hasOneDied()
      ? ['<32>{#p/story}* Gyrolla calls the plane on the radio. It leaves a gap for the answer.']
      : ['<32>{#p/story}* Gyrolla calls after the plane and plays it a song for the road.'];
  },
  fulgrinBlushwing: status({
    tavrin: 'Something that burns, beside something that flies. How convenient.',
    alone: 'Blushwing was too shy to say no. Now a burning fuse goes wherever she goes.',
  }),
  // Four outcomes: hasOneDied picks the mood, then isFirst picks who speaks. After a death, true
  // gives Fulgrin's look upwards and false gives the smoke in Blushwing.
  fulgrinBlushwingX(isFirst: boolean) {
    if (hasOneDied())
      return isFirst
        ? ['<32>{#p/story}* Fulgrin looks up to where the plane was. It burns a little lower.']
        : ['<32>{#p/story}* Blushwing still smells like smoke inside. She keeps the windows shut.'];
    return isFirst
      ? ["<32>{#p/story}* Fulgrin missed its plane. The plane didn't wait long."]
      : ['<32>{#p/story}* Blushwing lets some fresh air in.'];
  },
  tadrookexSebblore: status({
    tavrin: 'An old frog, and a knight who will not leave its side. Take the knight first.',
    alone: 'An old sage croaks. "That means ATTACK!" cries its knight. Does it?',
  }),
  // The knight's line ignores how the sage went. Only the sage's own text depends on isBereft, not
  // on hasOneDied as for the pairs above.
  tadrookexSebbloreX(isKnight: boolean) {
    if (isKnight) return ['<32>{#p/story}* Sebblore guards an empty place. It still listens for orders.'];
    return isBereft()
      ? ['<32>{#p/story}* The sage lets the pond in. It croaks something across the water and waits.']
      : ['<32>{#p/story}* Nobody quotes the sage anymore. It lets the pond in, for company.'];
  },
  blinkrel: status({
    tavrin: 'One eye, and nobody beside it. It looks for somebody. It has found us.',
    alone: 'Blinkrel is looking for a partner. Beside it, Yurvoel hopes to pass for a coat.',
  }),
  blinkrelYurvoelX: status({
    tavrin: 'It turns and turns. Nobody takes its arm.',
    alone: 'Blinkrel asks the empty place beside it for a dance.',
  }),
};
