/** The colors of the panel, from its darkest to its lightest. */
export const pallete = {
  c0: 0x131020,
  c1: 0x232030,
  c2: 0x333040,
  c3: 0x434050,
  c4: 0x535060,
  c5: 0x838090,
  c6: 0xa3a0b0,
  c7: 0xe3e0f0,
};
