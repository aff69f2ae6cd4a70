// Quenby, a small white dog, has followed the child since the crash. Now he comes in.
import { sounds } from '#assets';
import { commonText, picture } from '#content/common';
import { atCues, lineRead } from '#content/common/stage';
import { isRoadDogDead, killCount } from '#content/common/story/run';
import { FEET, KintarObject, KintarRectangle } from '#engine/scene';
import { choicer } from '#framework';
import { renderer } from '#game/core';
import { citadelText } from '../../text';
import type { Cabin } from './cabin';

const text = commonText.a_common;
const { story } = citadelText.a_citadel;

/** With this many dead, Quenby has nothing to praise. */
const MANY = 10;

type Look = 'bark' | 'barkSad' | 'jump' | 'Sad' | 'sleep' | 'wag' | 'walk' | 'walkSad';
type Say = (...lines: string[]) => Promise<void>;

/** Quenby's list: in his mouth while he walks, and on the floor before him when he stops. */
const places = { carried: { x: -13, y: -12 }, laid: { x: -26, y: -5 } };

class Dog extends KintarObject {
  readonly #list = new KintarRectangle({
    anchor: 0,
    fill: 0xffffff,
    objects: [-2, 0, 2].map(
      y => new KintarRectangle({ anchor: 0, fill: 0x47526b, position: { y }, size: { x: 5, y: 1 } }),
    ),
    size: { x: 8, y: 9 },
  });

  constructor() {
    super({ position: { x: 340, y: 158 } });
  }

  look(look: Look): void {
    this.#list.position.set(look.startsWith('walk') ? places.carried : places.laid);
    this.objects = [picture(`ibbPom${look}`, { active: true, anchor: FEET }), this.#list];
  }

  async walk(look: Look, speed: number, x: number): Promise<void> {
    this.look(look);
    await this.position.step(renderer, speed, { x });
  }

  /** Barks and speaks, and eats the list on the last line. */
  async finish(...[say, looks, ...lines]: Parameters<Dog['bark']>): Promise<void> {
    const eat = () => {
      if (lineRead() === lines.length - 1) this.#list.position.set(places.carried);
    };
    this.on('tick', eat);
    await this.bark(say, looks, ...lines);
    this.off('tick', eat);
    this.#list.alpha.value = 0;
  }

  /** Says something, and barks where the text does. */
  bark(say: Say, [look, rest]: readonly [Look, Look], ...lines: string[]): Promise<void> {
    const bark = () => {
      sounds.bark.instance(renderer);
      this.look(look);
      void renderer.pause(400).then(() => this.look(rest));
    };
    return atCues({ x1: bark }, () => say(...lines));
  }
}

/** Quenby reads out his notes on how everything was done. */
async function readNotes(dog: Dog, say: Say, isKing: boolean): Promise<void> {
  await dog.walk('walk', 2, 225);
  dog.look('wag');
  const [bark, entrance, list] = text.dogcheck1;
  const findings = text.dogcheck2();
  const news = [bark, ...(isKing ? story.majesty : [entrance, story.brush]), list, ...findings];
  await dog.bark(say, ['bark', 'wag'], ...news);
  const isOrdinary = findings.length === 0;
  if (!isRoadDogDead()) return dog[isOrdinary ? 'bark' : 'finish'](say, ['bark', 'wag'], ...text.dogcheck3(isOrdinary));
  dog.look('Sad');
  await renderer.pause(1000);
  await say(story.otherDog);
  await dog.finish(say, ['barkSad', 'Sad'], ...text.dogcheck3(false));
}

async function keepNotes(dog: Dog, say: Say): Promise<void> {
  await dog.walk('walkSad', 1, 225);
  dog.look('Sad');
  await renderer.pause(1000);
  await dog.bark(say, ['barkSad', 'Sad'], ...story.namesOnly);
}

/** Quenby has made notes on how everything was done. In one case he is also the king. */
export async function review(cabin: Cabin, say: Say, isKing: boolean): Promise<void> {
  const isSad = killCount() >= MANY;
  const dog = new Dog();
  cabin.attach(dog);
  cabin.turn('right');
  await (isSad ? keepNotes(dog, say) : readNotes(dog, say, isKing));
  await say(...story.petDog());
  if (choicer.result === 0 && !isSad) dog.look('jump');
  await dog.walk(isSad ? 'walkSad' : 'walk', 1, 140);
  dog.look('sleep');
  await say(story.settled[choicer.result]);
}

/** Quenby has come too late to read anything out. */
export async function mourn(cabin: Cabin, say: Say): Promise<void> {
  const dog = new Dog();
  cabin.attach(dog);
  await dog.walk('walkSad', 1, 170);
  dog.look('Sad');
  await renderer.pause(2000);
  await dog.bark(say, ['barkSad', 'Sad'], ...story.tooLate);
  await dog.walk('walkSad', 1, 106);
  dog.look('sleep');
  await renderer.pause(3000);
}
