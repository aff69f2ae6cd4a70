import { ratings } from './ratings';

export const vexalon2 = { ratings };
