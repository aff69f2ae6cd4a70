import './save-menu';
import './sidebar/dimensional-box';
import './sidebar/items';
import './sidebar/key-ring';
import './sidebar/phone';
import './sidebar/sidebar';
import './sidebar/stats';

export { shopper } from './shop';
export { sidebarrer } from './sidebar/sidebarrer';
