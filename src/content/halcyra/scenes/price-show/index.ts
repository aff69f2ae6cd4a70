// The price show in Vexalon's studio: four desks, three prizes, and nobody who knows what anything costs.
import { switches } from './lockdown';

export const priceShow = switches;
