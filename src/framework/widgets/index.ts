export { addMenu, type MenuBehavior } from './add-menu';
export { menuBox } from './menu-box';
export { menuHold } from './menu-hold';
export { type EntryOptions, menuChoice, menuEntry, menuFinder, menuSOUL, menuText } from './menu-text';
export { type PageMarksOptions, pageMarks } from './page-marks';
export { addScrollList, type ListEntry, type ScrollListOptions } from './scroll-list';
