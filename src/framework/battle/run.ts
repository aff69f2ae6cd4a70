import { content } from '#assets';
import { atlas, events, renderer } from '#game/core';
import type { ZorvaneGroup } from '#game/records';
import { showRoom } from '../effects/screen';
import { computeButtons, refocus } from './buttons';
import { conclusion } from './conclusion';
import { add, cleanup, FADE } from './field';
import { heartSprite } from './heart-state';
import { battle, reset } from './state';

/** Runs a battle with the group, to its end. */
export async function start(group: ZorvaneGroup): Promise<void> {
  computeButtons();
  if (!battle.active) reset();
  for (const [opponent, position] of group.opponents) add(opponent, position);
  atlas.navigators.of('battlerAdvanced').setpos();
  battle.groups.push(group);
  battle.flee = group.flee;
  battle.grid = group.grid;
  battle.music = group.music?.instance(renderer, 0, group.music_tracked) ?? null;
  battle.status = group.status;
  open(group);
  showRoom(false);
  events.fire('battle');

  await conclusion();

  atlas.switch(null);
  hideHeart();
  battle.SOUL.metadata.color = 'red';
  heartSprite.use(content.ibuSOUL);
  battle.groups.splice(battle.groups.indexOf(group), 1);
  if (!battle.instafade) await renderer.alpha.modulate(renderer, FADE, 0);
  battle.overlay.objects = [];
  atlas.detach(renderer, 'menu', 'battlerAdvanced', 'battlerAdvancedText');
  showRoom(true);
  await cleanup();
}

/** Opens the menu, or leaves that to the group. */
function open(group: ZorvaneGroup): void {
  if (group.init()) {
    battle.alpha.value = 1;
    atlas.switch('battlerAdvanced');
    atlas.attach(renderer, 'menu', 'battlerAdvanced');
    renderer.attach('menu', battle.SOUL);
    events.fire('resume');
  } else {
    refocus();
    atlas.attach(renderer, 'menu', 'battlerAdvanced');
    renderer.attach('menu', battle.SOUL);
  }
}

const hideHeart = () => {
  battle.SOUL.alpha.value = 0;
};

/** Runs a battle that has no menu, only the box. `setup` begins all that happens in it; an "exit" ends it. */
export async function simple(setup: () => unknown): Promise<void> {
  if (!battle.active) reset(77.5, false);
  const over = events.on('exit');
  setup();
  battle.alpha.value = 1;
  atlas.switch('battlerSimple');
  renderer.attach('menu', battle.SOUL);
  void renderer.alpha.modulate(renderer, FADE, 1);
  events.fire('battle');
  await over;
  await renderer.alpha.modulate(renderer, FADE, 0);
  atlas.switch(null);
  // A dialogue may have closed the menu and left its objects on the screen.
  atlas.detach(renderer, 'menu', 'battlerSimple');
  hideHeart();
  await cleanup();
}
