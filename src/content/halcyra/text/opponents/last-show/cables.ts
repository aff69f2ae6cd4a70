// Where Vexalon hangs on cables, nobody watches and nothing is funny.
import { host, tell } from './lines';

export const cables = {
  statusCables: tell(
    '$(x) cables hold Vexalon. After each hit they repair him. Cut them first.',
    '$(x) cables are left. The scissors wait in the wings.',
    'A cardboard viewer has fallen over. $(x) cables hold Vexalon up.',
    'Nobody claps. $(x) cables hum.',
  ),
  statusCable: tell('One cable is left. It hums.', 'One cable is left. Vexalon looks at it, too.'),
  statusY: tell(
    'Nothing repairs Vexalon now. Each hit makes time run faster.',
    'Nobody mends him now. With each hit he dances faster.',
  ),

  // The last cable has been cut.
  turnTalkX1a: host('...All eight.'),
  turnTalkX1b: host('You thought they held me UP?'),
  turnTalkX1c: host('They held me BACK.'),
  /** The last blow: without cables, and with some of them left. */
  turnTalkX2: host('No one is watching?', 'Then I can say it.', 'I was afraid all along.'),
  turnTalkX3: host('...With the cables still on.', 'I had eight of them.'),
};
