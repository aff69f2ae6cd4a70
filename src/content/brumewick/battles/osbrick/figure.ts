import { content } from '#assets';
import { faces, Head } from '#content/common';
import { KintarAnimation } from '#engine/scene';
import type { BattleEntry } from '#game/records';
import { osbrreal } from '../../story';

/** Where Osbrick's head is on his body. */
const NECK = { x: 19, y: 3 };

/** How much further to the left he reaches with open arms. */
const REACH = 14;

/** Osbrick, as he stands in the way; or with open arms, if he has no wish to fight. */
export class Osbrick extends KintarAnimation {
  readonly head = new Head('osbrickBattleMad', NECK);

  constructor() {
    super({ active: true, resources: content.ibcOsbrickBattle });
    this.attach(this.head);
    if (!osbrreal()) return;
    this.use(content.ibcOsbrickBattleOpen);
    this.position.x = -REACH;
    this.head.position.x = NECK.x + REACH;
  }

  /** Osbrick stands up straight. */
  rise(): void {
    this.use(content.ibcOsbrickBattle);
    this.position.x = 0;
    this.head.position.x = NECK.x;
  }

  wince(): void {
    this.head.wear(faces.osbrickBattleOwwie);
  }

  say(lines: string[], position = { x: 195, y: 15 }): Promise<void> {
    return this.head.say(position, 'zimble', lines);
  }
}

export const figureOf = (entry: BattleEntry): Osbrick => entry.figureAs(Osbrick);
