import type { Provider } from '#engine/core';
import { osbrick } from '../lines';
import { brumewickCalls } from './brumewick';
import { citadelCalls } from './citadel';
import { foundryCalls } from './foundry';
import { halcyraCalls } from './halcyra';
import { outlandsCalls } from './outlands';

/** Osbrick's answer, by the room from which he is called. A player who calls him has been on a date with him. */
const c_call_osbrick: Readonly<Record<string, Provider<string[]>>> = {
  ...outlandsCalls,
  ...brumewickCalls,
  ...foundryCalls,
  ...halcyraCalls,
  ...citadelCalls,
  _taxi: osbrick(['AYAYA', 'ARE YOU ON THE WATER? WAVE!'], ['isThatSo', 'I HAVE WAVED BACK. IT WAS A GOOD ONE.']),
};

export const calls = {
  c_name_brumewick: { osbrick: () => 'Osbrick' },
  c_call_osbrick,
};
