// Where Vexalon hangs on cables, nobody watches and nothing is funny.
import { host, tell } from './lines';

export const cables = {
  statusCables: tell(
    'Vexalon leaves the standing to his $(x) cables. They are good at it.',
    'In the dark a cardboard viewer falls over. $(x) cables hold Vexalon up.',
    'Nobody claps. $(x) cables hum.',
    'The scissors wait in the wings. $(x) cables are left to cut.',
  ),
  /** A cable has been cut since the last line: the show loses something with each. By how many are left. */
  statusCut: tell(
    'One cable is left. "Not that one," says Vexalon.',
    'Two cables are left. Vexalon used to count viewers. Now he counts cables.',
    'The studio phone goes dead. Three cables are left.',
    "Half of the cables are down. They can't repair all of him anymore.",
    'Vexalon stops in the middle of a joke. Five cables are left.',
    'The ON AIR sign goes dark. Six cables are left.',
    'The canned applause stops in the middle. Seven cables are left.',
  ),
  /** The scissors have begun on the next one. */
  statusFrayed: tell(
    'One of the $(x) cables is frayed. The next cut takes fewer shots.',
    'One of the $(x) cables is out of tune. The scissors have been at it.',
  ),
  statusCable: tell('One cable is left. It hums.', 'One cable is left. Nobody says a word about it.'),
  /** Nothing holds Vexalon anymore; and then he has little left. */
  statusY: tell(
    'Nothing repairs Vexalon now. Each hit makes time run faster.',
    "No cable holds Vexalon anymore. His arms don't know where to go.",
    'Nobody mends him now. With each hit he dances faster.',
    'All the cardboard viewers have fallen over. He dances for them anyway.',
    'It smells like smoke. He would have called it stage fog.',
    'The studio clock skips a minute, and then two.',
  ),
  statusLow: tell(
    'One of his legs has lost the beat. Strike.',
    'Vexalon is winding down. The music is not.',
    'He still thanks the audience after every turn. It is very quiet.',
  ),

  // The last cable has been cut.
  turnTalkX1a: host('...All eight.'),
  turnTalkX1b: host('You thought they held me UP?'),
  turnTalkX1c: host('They held me BACK.'),
  /** The last blow: without cables, and with some of them left. */
  turnTalkX2: host('No one is watching?', 'Then I can say it.', 'I was afraid all along.'),
  turnTalkX3: host('...There they go.', 'I had eight of them.'),
};
