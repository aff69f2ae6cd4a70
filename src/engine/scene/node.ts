import { Container, type ContainerChild } from 'pixi.js';
import { fleetingList } from '#engine/core';

/** A container in the GPU's scene that leaves nothing behind when it is dropped. */
export class SceneNode extends Container {
  override children = fleetingList<ContainerChild>();
}
