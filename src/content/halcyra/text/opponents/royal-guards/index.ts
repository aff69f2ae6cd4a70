export { rg01 } from './rg01';
export { rg02 } from './rg02';
