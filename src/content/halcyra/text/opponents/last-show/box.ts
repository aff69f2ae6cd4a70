// The finale begins with Vexalon as the box on its wheel. Nothing hurts it; but there is something on its back.
import { status } from '#content/common/text/opponents/company';
import { deed } from './lines';

/**
 * A host of its own, at width 18, where the one in lines.ts has 13 for the second form. Each
 * argument becomes a separate string with its own prefix, and hostLive builds on that by adding
 * its ending to each of them. Text that needs the player's hands free belongs here, the rest in
 * hostLive.
 */
const host = (...lines: string[]): string[] => lines.map(line => `<18>{#p/vexalon}${line}`);
/** It goes on by itself, since the player's hands are full. */
const hostLive = (...lines: string[]): string[] => host(...lines).map(line => `${line}{^30}{%}`);

/**
 * Only yellow1 and yellow2 go on by themselves; the talks are made with plain host. The numbered
 * keys do not all run alike: the first status line is statusBox without a number, followed by 2 to
 * 5, and idleTalk goes up to 6 while flirtTalk and burnTalk stop at 5. turnTalk ends at 3 here,
 * and entrance.ts carries it on with 4 and 5.
 */
export const box = {
  act_burn: deed('You tell him he looks like a kitchen appliance.'),
  act_turn: deed("You tell him there's something on his back."),

  yellow1: hostLive(
    "Welcome to my LAST SHOW! Tonight's guest is a HEART!",
    "{#x1}And it's RED! Again! Who wears red in a FINALE?",
    'Lights! Give it some COLOR!',
  ),
  yellow2: hostLive('YELLOW! And yellow hearts SHOOT! Press [Z]!', 'Not at ME! ...Okay, a LITTLE at me!'),
  statusBox: status({ alone: 'Vexalon never turns his back on anybody. Something back there clicks.' }),
  statusBox2: status({ alone: 'Nobody in the audience has left yet. Vexalon keeps counting.' }),
  statusBox3: status({ alone: 'Something clicks behind Vexalon again. It sounds like a switch.' }),
  statusBox4: status({ alone: 'The stage smells like warm dust and new paint.' }),
  statusBox5: status({ alone: 'You take a step to the side. Vexalon turns until he faces you again.' }),

  idleTalk1: host("Hit me! I'm built like a VENDING MACHINE!"),
  idleTalk2: host("Nothing ever hurts me! So no one ever WORRIES! That's the trouble!"),
  idleTalk3: host("Don't look behind me! There is NO switch there!"),
  idleTalk4: host('My contract says: "Never turn around." In RED!'),
  idleTalk5: host('Has anyone told me to turn around? No? GOOD!'),
  idleTalk6: host('...The switch is on my BACK. I can do this all NIGHT.'),
  flirtTalk1: host('Flattery! On the AIR! Go ON!'),
  flirtTalk2: host('You should see me from BEHIND! ...No! You should NOT!'),
  flirtTalk3: host("I'm blushing! It's the red LAMP!"),
  flirtTalk4: host('Keep some for the second half!'),
  flirtTalk5: host("Now you're just being POLITE! I'll TAKE it!"),
  burnTalk1: host('A TOASTER? People have called me a FRIDGE! That was a GOOD day!'),
  burnTalk2: host('They put BREAD in me once! I did my BEST!'),
  burnTalk3: host("Say that to my FACE! It's the one with the SCREEN!"),
  burnTalk4: host('You should see the BACK! It has a GRILL!'),
  burnTalk5: host("...Could you say it SLOWER? I'm writing it down!"),

  // The player has told Vexalon to turn round.
  turnTalk1: host("On my BACK? I've never SEEN my back!", 'Is it GOOD?'),
  turnTalk2: host('Well? Is there a LABEL?'),
  turnTalk3: host('...Did you just press something?', "That's not the light. That's..."),
};
