// What Tavrin says beside a killer on the way in.
import { dark } from '../lines';

export const notes = {
  tavrin46: dark(['plain', 'The scientist counted us from here. Every step, on a screen.']),
  tavrin47: dark(['plain', 'She wrote down numbers. She never asked what for.']),
  tavrin48: dark(['plain', 'Do not look for her. She has been looking for us.']),
};
