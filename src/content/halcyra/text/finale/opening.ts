// Before the last show. Vexalon says why he is in the way, while he thinks that nobody can hear it.
import { iFancyYourVilliany } from '#framework';
import { SAVE } from '#game/save';
import { adultEvac, isOperaOff } from '../../story';
import { dark, plain, vexalon } from '../lines';

/** The voice inside the machine. */
const wendimoop = plain('wendimoop');
/** Vexalon in his armor, who has a face for once. */
const armored = (line: string): string[] => [`<25>{#p/vexalon}{#f/1}* ${line}`];

/** Vexalon stands there with a fist in the air, and takes it down again. */
const falseStart = (line: string) => `{#e/vexalon/32}Good evening to all FORTY of... {#e/vexalon/10}${line}`;
const OFF_AIR = "oh. Just one light. We aren't on the air yet.";

/** Whether Vexalon has said it all before, and been in the way in vain. */
const isKnown = () => SAVE.flag.b.legs;

/** What Vexalon says first when nobody is listening. */
function inConfidence(): string {
  if (SAVE.data.b.killed_zeffa) return "I put a door in Zeffa's dressing room. She'd been asking for one for years.";
  return iFancyYourVilliany()
    ? "Then just between us: you're the first villain who ever scared me."
    : 'Then just between us, while no one is listening.';
}

/** Where those are who no longer go to any show. Some have left Halcyra, and some just don't come. */
const hearOthers = () =>
  adultEvac()
    ? "The others are on a boat, with a TV and a phone. You'll hear them clap."
    : "The others are at the hotel, with a TV and a phone. You'll hear them clap.";

export const opening = {
  /**
   * In the dark. Vexalon knows who no longer watches his shows: those whom the player has met with dogs and spiders.
   */
  end1: (isMissingViewers: boolean) => {
    if (isKnown())
      return vexalon(
        falseStart('Have I said this? I have said this.'),
        "Then I'll skip to the end: I'm not letting you past.",
      );
    if (isMissingViewers)
      return vexalon(
        falseStart('no. Not for you.'),
        'There are dogs who never missed a show. They barked when I bowed.',
        "Some of them don't bark anymore. You were the last one to see them.",
        ...(isOperaOff() ? [hearOthers()] : []),
        'The lift behind me goes to the king. He opens his door to everyone.',
        "So I'm not letting you past.",
      );
    if (isOperaOff())
      return vexalon(
        falseStart(
          adultEvac()
            ? 'no. They left on a boat. I gave them a TV.'
            : 'no. They stayed at the hotel. I gave them a TV.',
        ),
        'The people up there are cardboard. I painted them myself.',
        'The clapping comes over the phone.',
        'The lift to the king is behind me. Tessop wanted to lock it.',
        "But you'd get it open. You open everything.",
        'I only know how to stop people with a SHOW. They look at me and stay.',
        'So look at me.',
      );
    if (SAVE.data.b.a_state_wendimoop)
      return [
        ...vexalon(falseStart(OFF_AIR)),
        ...wendimoop(
          "Then I'll use my own voice. They're cooking for me at home.",
          'Six humans took the lift behind me. None of them ever came back down.',
          "I know how a house sounds when someone doesn't come back. That was me.",
          "So I'm not letting you past. I'm sorry. Now I'll do the loud voice again.",
        ),
      ];
    return vexalon(
      falseStart(OFF_AIR),
      inConfidence(),
      'Six humans took the lift behind me. The last one had a ticket for my first show.',
      'None of them ever came back down.',
      'I asked Tessop why. She talked about the weather. We live in SPACE.',
      "So I'm not letting you past. That's all it is.",
    );
  },
  /** The stage is there. */
  end2: vexalon(
    "{#e/vexalon/32}And the lights are ON! We're ON THE AIR!",
    'Good evening to everyone who is still UP! And UP with the stage!',
  ),
  /** It has moved a little. */
  end3: () =>
    isKnown()
      ? vexalon("...That's as high as it goes tonight.", "Then we'll do it DOWN HERE!")
      : vexalon('...Is that ALL? I paid for a FLYING stage!', "There's a lever. It says: NEVER."),
  /** Above the clouds. */
  end4: vexalon('It FLIES! No one look down!', 'Now hear the RULES! If the audience lets you go, so do I! NOT before!'),

  // To a player for whom there is no show.
  endX1: vexalon(
    "There's no show tonight. The people up there are cardboard.",
    'Most of Halcyra left on a boat. Some of them never reached the boat.',
    'They used to write to me. I read every letter on air. I know their handwriting.',
    "The lift to the king is behind me. I'm not letting you past.",
    "I've never hurt anyone. It's in my contract.",
    '{#e/vexalon/32}I tore it up.',
  ),
  endX1x: vexalon('...I thought that was over.'),
  endX2: vexalon('Tessop. The cables.', 'All eight.'),
};

/** Tavrin has been here before, and Vexalon doesn't get to his speech. */
function rememberStamp(): string[] {
  const times = SAVE.flag.n.tavy_neo;
  if (times < 2) return dark(['ohReally', 'Spare us the stamp.']);
  return dark(times < 3 ? ['ohReallyClosed', 'The stamp. Yes.'] : ['plainClosed', '...']);
}

/** What Tavrin and Vexalon have to say to each other. */
export const armorNotes = {
  core8a: dark(['cocky', 'No stage. No seats. Only him, in wings of tin.']),
  core8b: armored("I know your face. It's on the old stamps."),
  core8c: dark(['huh', 'They put me on a stamp?']),
  core8d: armored('For letters home.'),
  core8e: armored('So go home.'),
  core8aX: rememberStamp,
};
