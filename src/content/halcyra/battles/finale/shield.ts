// How much of Vexalon's shield is left, at the upper edge of the screen.
import { TopSign } from '#content/common/kit/top-sign';
import { battler } from '#framework';
import { halcyraText } from '../../text';
import { showNotes } from './vars';

declare module '#engine/scene/metadata' {
  interface Metadata {
    /** On Vexalon's container: the sign that tells the state of his shield. */
    ti?: ShieldSign;
  }
}

export class ShieldSign extends TopSign {
  constructor() {
    super();
    const [host] = battler.volatile;
    const tell = () => {
      const left = Math.max(1 - showNotes(host).ap, 0);
      this.content = halcyraText.b_opponent_vexalon2.shieldIndicator.replace('$(x)', `${Math.ceil(left * 100)}`);
      if (left === 0) this.fill = 0x3f3f3f;
      else if (left < 1 / 4) this.fill = 0xff0000;
    };
    tell();
    this.on('tick', tell);
  }

  ex(): Promise<void> {
    return this.comeDown();
  }

  re(): Promise<void> {
    return this.goUp();
  }
}
