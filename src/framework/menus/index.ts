import './save-menu';
import './sidebar/dimensional-box';
import './sidebar/items';
import './sidebar/key-ring';
import './sidebar/phone';
import './sidebar/sidebar';
import './sidebar/stats';

export { addMenu, type MenuManners } from './add-menu';
export { menuHold } from './menu-hold';
export { shopper } from './shop';
export { sidebarrer } from './sidebar/sidebarrer';
export { updateArmor, use } from './use';
export { menuBox } from './widgets/menu-box';
export { type EntryOptions, menuChoice, menuEntry, menuFinder, menuSOUL, menuText } from './widgets/menu-text';
export { type PageMarksOptions, pageMarks } from './widgets/page-marks';
export { addScrollList, type ListEntry, type ScrollListOptions } from './widgets/scroll-list';
