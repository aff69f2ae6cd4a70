import { KintarAtlas, KintarNavigator, type MenuTarget } from '#engine/input';
import { dialog } from '#game/core';
import { copySlot, createSlot, deleteSlot, readSlots, renameSlot, type Slot, slotNamespace } from '#game/save/slots';
import { languageControls, systemsText } from '#game/texts';
import { isMobile } from '../parts';
import { cutName, fitName } from './names';
import { isNobody } from './nobody';

/** The last entry among the slots: one that is yet to be made. */
const NEW: Slot = [-1, ''];

/** What is heard and seen when the player does something. */
export interface Feedback {
  moved(): void;
  chosen(): void;
}

/** The menus of the slot selector: what stands in each, and where its choices lead. */
export class SlotSelector {
  slots = readSlots();
  /** The name that was entered last, whatever became of it. */
  name = '';

  readonly menus = {
    /** Opening this one starts the game. */
    next: new KintarNavigator(),
    main: new KintarNavigator<'next' | 'timelines'>({
      grid: [['next', 'timelines']],
      next: menu => menu.selection(),
    }),
    timelines: new KintarNavigator<Slot>({
      flip: true,
      grid: () => [[...this.slots, NEW]],
      next: () => (this.creating ? this.#askName() : 'timeline'),
      prev: 'main',
    }),
    timeline: new KintarNavigator<'next' | 'rename' | 'bisect' | 'delete'>({
      flip: true,
      grid: [['next', 'rename', 'bisect', 'delete']],
      next: menu => this.#act(menu.selection()!),
      prev: 'timelines',
    }),
    rename: new KintarNavigator({
      next: () => this.#enterName(),
      prev: () => (this.creating ? 'timelines' : 'timeline'),
    }),
    rename_gamepad: new KintarNavigator<string>({
      flip: true,
      grid: () => [...languageControls.nameLetterMap, ['quit', 'backspace', 'done']],
      next: menu => this.#type(menu.selection()!),
      prev: () => this.#type('backspace'),
    }),
    delete: new KintarNavigator<'no' | 'yes'>({
      flip: true,
      grid: [['no', 'yes']],
      next: menu => (menu.selection() === 'yes' ? this.#delete() : 'timeline'),
      prev: 'timeline',
    }),
  };

  readonly atlas = new KintarAtlas(this.menus);

  constructor(readonly feedback: Feedback) {
    const { main, timelines, timeline, rename_gamepad, delete: deletion } = this.menus;
    const heard: KintarNavigator[] = [main, timelines, timeline, deletion];
    for (const menu of heard) menu.on('change', feedback.moved);
    const fresh: KintarNavigator[] = [timeline, rename_gamepad, deletion];
    for (const menu of fresh) menu.on('from', () => menu.setpos());
    main.on('to', name => name === 'timelines' && feedback.chosen());
    timelines.on('to', name => name !== 'main' && feedback.chosen());
  }

  /** The slot that is chosen in the list. */
  get slot(): Slot {
    return this.menus.timelines.selection() ?? NEW;
  }

  get creating(): boolean {
    return this.slot === NEW;
  }

  get copying(): boolean {
    return !this.creating && this.menus.timeline.selection() === 'bisect';
  }

  /** The name to begin with: a new slot has none yet. */
  get oldName(): string {
    return this.copying ? '' : this.slot[1];
  }

  #act(action: 'next' | 'rename' | 'bisect' | 'delete'): MenuTarget {
    if (action !== 'next') this.feedback.chosen();
    return action === 'rename' || action === 'bisect' ? this.#askName() : action;
  }

  /** Takes a name from the browser's own box, or leads to the selector's own entry. */
  #askName(): MenuTarget {
    if (!isMobile.any) return 'rename';
    this.name = cutName(dialog.prompt(systemsText.timeline.placeholder, this.oldName) ?? '');
    return this.#enterName() === 'next' ? 'next' : undefined;
  }

  #type(key: string): MenuTarget {
    if (key === 'quit') return 'rename';
    if (key === 'done') return this.#enterName();
    this.name = key === 'backspace' ? [...this.name].slice(0, -1).join('') : fitName(this.name + key);
    return undefined;
  }

  /** Gives the name to a new slot, to a copy of the chosen one, or to the chosen one itself. */
  #enterName(): MenuTarget {
    const { copying, creating, name, slot } = this;
    if (!name) return undefined;
    if (isNobody(name)) return 'next';
    if (creating) createSlot(name);
    else if (copying) copySlot(slotNamespace(slot[0]), name);
    else renameSlot(slot[0], name);
    this.slots = readSlots();
    return creating || copying ? 'timeline' : 'timelines';
  }

  #delete(): MenuTarget {
    this.feedback.chosen();
    deleteSlot(this.slot[0]);
    this.slots = readSlots();
    return 'timelines';
  }
}
