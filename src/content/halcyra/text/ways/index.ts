export { lifts } from './lift';
export { taxi } from './taxi';
