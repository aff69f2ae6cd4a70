// Who stands where in Tavrin's farewell, at whatever part of it the player comes in.
import { content, music } from '#assets';
import { brightenSky, characters } from '#content/common';
import { type Camera, sayAbove } from '#content/common/stage';
import { haveAllFled } from '#content/common/story/run';
import type { KintarInstance } from '#engine/audio';
import type { PlainPoint } from '#engine/core';
import { FEET, KintarAnimation, type KintarObject, type KintarRectangle, KintarSprite } from '#engine/scene';
import { character, fader, player } from '#framework';
import { renderer, rooms } from '#game/core';
import { SAVE } from '#game/save';
import { barrier } from '../../stage';
import { gatherAround } from './company';
import { begin, isBefore } from './parts';

/** Tavrin is one picture after the other. To speak, he makes room for one whose mouth moves. */
export class Tavrin extends KintarAnimation {
  constructor(position: PlainPoint) {
    super({ anchor: FEET, position });
  }

  /** In the air, and in the child's arms, the last pictures go round and round. */
  override tick(): void {
    super.tick();
    if (this.resources === content.iocTavrinFly1 && this.index >= 9) this.index = 7;
    else if (this.resources === content.iocTavrinHug2 && this.index >= 10) this.index = 8;
    else return;
    this.fix();
  }

  /** Stands still in a picture. */
  pose(resources: KintarAnimation['resources'] & object, index = 0): void {
    this.use(resources).disable();
    this.index = index;
  }

  async say(...lines: string[]): Promise<void> {
    const isBowed = this.resources === content.iocTavrinBow;
    const speaker = character('tavrin1', isBowed ? characters.tavrinBow : characters.tavrinTrue, this.position, 'down');
    this.alpha.value = 0;
    await sayAbove(...lines);
    renderer.detach('main', speaker);
    this.alpha.value = 1;
  }
}

export interface Stage {
  tavrin: Tavrin;
  /** The lights of those whom Tavrin hasn't let go yet. */
  company: KintarObject;
  camera: Camera;
  /** What covers the screen, mostly unseen. */
  cover: KintarRectangle;
  /** What plays while Tavrin talks. */
  song?: KintarInstance;
  /** Gives the room its own floor again. */
  wake(): void;
}

/** The child comes to Tavrin when the field is open, and stands closer if they have held him. */
function placePlayer(): void {
  const hasHeld = !isBefore('thanks') && SAVE.flag.b.pacifist_marker_comfort;
  if (isBefore('landing')) player.position.set(120, 120);
  else player.position.set(hasHeld ? 120 : 160, 60);
  player.face = isBefore('landing') ? 'up' : isBefore('waking') ? 'left' : 'down';
}

/** What Tavrin is doing at that moment. */
function poseTavrin(tavrin: Tavrin): void {
  if (isBefore('names')) return;
  if (isBefore('hearts')) tavrin.pose(content.iocTavrinCry3, 2);
  else if (isBefore('landing')) tavrin.pose(content.iocTavrinTrueDown);
  else if (!isBefore('embrace')) tavrin.pose(content.iocTavrinBow);
}

/** Until the child wakes up, the room is less than half there. */
function dreamRoom(): () => void {
  const [floor] = rooms.of('c_exit').layers.below ?? [];
  const dream = new KintarSprite({ alpha: 0.5, frames: [content.iooCVirtexit] });
  dream.on('pre-render', () => {
    dream.position.set(floor.position);
  });
  floor.alpha.value = 0;
  renderer.attach('below', dream);
  return () => {
    renderer.detach('below', dream);
    floor.alpha.value = 1;
  };
}

/** The field is gone, and one sees as far as the sky goes. */
export function openSky(): void {
  brightenSky(true);
  renderer.detach('base', barrier);
}

/** A slow tune, for as long as Tavrin talks. */
export function playMemory(): KintarInstance {
  const song = music.memory.instance(renderer);
  if (haveAllFled()) song.rate.value *= 0.8;
  return song;
}

/** Builds the scene as it was when the present part of it began. */
export function setStage(camera: Camera): Stage {
  if (isBefore('tears')) begin('tears');
  placePlayer();
  const tavrin = new Tavrin(isBefore('landing') ? { x: 120, y: 10 } : { x: 80, y: isBefore('embrace') ? -10 : 60 });
  poseTavrin(tavrin);
  if (isBefore('request')) renderer.attach('main', tavrin);
  const company = gatherAround(tavrin);
  if (isBefore('landing')) renderer.attach('below', company);
  const isLanding = !isBefore('landing') && isBefore('embrace');
  camera.position.set(120, isLanding ? -60 : 10);
  if (!isBefore('landing')) openSky();
  if (!isBefore('embrace') && SAVE.flag.b.pacifist_marker_comfort && !isBefore('thanks')) SAVE.data.b.water = false;
  return {
    tavrin,
    company,
    camera,
    cover: fader({
      alpha: isLanding || !isBefore('waking') ? 1 : 0,
      anchor: 0,
      position: { x: 160, y: 120 },
      size: 1000,
    }),
    song: !isBefore('hearts') && isBefore('field') ? playMemory() : undefined,
    wake: isBefore('waking') ? dreamRoom() : () => {},
  };
}
