// Where Vexalon hangs on cables, nobody watches and nothing is funny.
import { status } from '#content/common/text/opponents/company';
import { host } from './lines';

export const cables = {
  statusCables: status({
    alone: '$(x) cables hold Vexalon. After each hit they repair him. Cut them first.',
  }),
  statusCable: status({ alone: 'One cable is left. It hums.' }),
  statusY: status({ alone: 'Nothing repairs Vexalon now. Each hit makes time run faster.' }),

  // The last cable has been cut.
  turnTalkX1a: host('...All eight.'),
  turnTalkX1b: host('You thought they held me UP?'),
  turnTalkX1c: host('They held me BACK.'),
  /** The last blow: without cables, and with some of them left. */
  turnTalkX2: host('No one is watching?', 'Then I can say it.', 'I was afraid all along.'),
  turnTalkX3: host('...With the cables still on.', 'I had eight of them.'),
};
