// The last fight of Zimble, the flower: seven rounds, one for each color of the heart, in which it turns time back.
export { hyper } from './arena';
export { hyper_bullet_storage, hyper_bullets } from './bullets';
export { hypervisor } from './hypervisor';
export * from './packs';
export { hyper_build_phase, hyper_phases } from './phases';
export { closeField, openField, playRound } from './round';
export { announce } from './screen';
export { hyper_center } from './sky';
