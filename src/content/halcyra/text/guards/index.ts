export { booth, boothCall } from './booth';
export { guardChats, patrols } from './patrols';
