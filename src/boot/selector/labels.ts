/*
 * Builds the backdrop, frames and words of the menus once, and lets them follow the selector
 * through functions that run on every tick. No label is added or removed when a menu opens: one
 * that is not shown has an empty string for its content. `open` and `on` turn the atlas target and
 * the cursors into the conditions that the labels share.
 */
import { content } from '#assets';
import { type KintarObject, KintarRectangle } from '#engine/scene';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { createFrame, createLabel, type Label } from './label';
import type { SlotSelector } from './slot-selector';
import { letterPad } from './typing';

type MenuName = keyof SlotSelector['menus'];

/** All that the menus show, apart from the letters. It follows the open menu and its cursor. */
export function createLabels(selector: SlotSelector): KintarObject[] {
  const { general, timeline } = systemsText;
  const { timelines } = selector.menus;
  // Read once, when the labels are built; a save made later would not change the first label.
  const started = SAVE.manager.getItem(SAVE.canon) !== null;

  const open = (...names: MenuName[]) => names.some(name => name === selector.atlas.target);
  // The selection alone is not enough, as a menu keeps it while another is open: SlotSelector
  // still reads that of `timeline` during naming.
  const on = (name: MenuName, entry: string) => open(name) && selector.menus[name].selection() === entry;
  const canon = () => on('main', 'next');
  const others = () => on('main', 'timelines');
  const browsing = () => open('timelines');
  const naming = () => open('rename', 'rename_gamepad');
  const typing = () => open('rename');
  const deleting = () => open('delete');

  const action = {
    y: 160,
    fontFamily: content.fCryptOfTomorrow,
    fontSize: 9,
    shown: () => open('timelines', 'timeline') && !selector.creating,
  };
  // The later `fontSize` and `shown` replace those of `action`, so the answers keep its height and
  // font but appear in `delete`.
  const answer = { ...action, fontSize: 12, shown: deleting };

  const labels: Label[] = [
    { x: 160, y: 97.5, words: () => (started ? timeline.main : timeline.main_ex), lit: canon },
    { x: 160, y: 152.5, words: () => timeline.timelines, shown: () => open('main'), lit: others },

    { x: 160, y: 145, words: () => selector.slot[1], shown: action.shown, lit: browsing },
    { ...action, x: 100, words: () => timeline.launch, lit: () => on('timeline', 'next') },
    { ...action, x: 140, words: () => timeline.rename, lit: () => on('timeline', 'rename') },
    { ...action, x: 180, words: () => timeline.bisect, lit: () => on('timeline', 'bisect') },
    { ...action, x: 220, words: () => timeline.delete, lit: () => on('timeline', 'delete') },
    { x: 160, y: 152.5, words: () => timeline.create, shown: () => browsing() && selector.creating },
    { x: 70, y: 152.5, words: () => '<', shown: browsing, lit: () => timelines.position.y > 0 },
    { x: 250, y: 152.5, words: () => '>', shown: browsing, lit: () => !selector.creating },

    {
      x: 160,
      y: 152.5,
      words: () => selector.name || timeline.placeholder,
      shown: naming,
      lit: () => selector.name !== '',
    },
    { x: 160, y: 196, words: () => timeline.instruction, shown: typing, lit: () => false },
    { x: 160, y: 210, words: () => timeline.instruction_gamepad, shown: () => typing() && !!letterPad(), fontSize: 8 },

    { x: 160, y: 145, words: () => timeline.confirm, shown: deleting },
    { ...answer, x: 130, words: () => general.no, lit: () => on('delete', 'no') },
    { ...answer, x: 190, words: () => general.yes, lit: () => on('delete', 'yes') },
  ];
  // The room behind the hints is as gray as they are.
  const band = new KintarRectangle({ alpha: 0, fill: 0, position: { y: 184 }, size: { x: 320 } });
  // The band starts at 184. With a pad it reaches 218 and takes in the small hint at 210; without
  // one it ends at 208, below the hint at 196.
  band.on('tick', () => {
    band.alpha.value = typing() ? 1 : 0;
    band.size.y = letterPad() ? 34 : 24;
  });
  // The frames are filled, so they come before the labels whose words stand in them.
  return [
    band,
    createFrame(97.5, 280, 50, canon),
    createFrame(152.5, 200, 40, () => others() || naming()),
    ...labels.map(createLabel),
  ];
}
