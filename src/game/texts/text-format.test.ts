/*
 * Compares exact results of textFormat, so that wrapping, pauses and codes are checked together.
 */
import { expect, test } from 'vitest';
import { textFormat } from './text-format';

// In the first case the row ends at 28 characters, as " they're" would make it 36 of 32. The {^3}
// is put in after wrapping and takes no room.
test.for([
  {
    rule: 'codes take no room, and a starred text goes on under its first word',
    text: "{#p/basic}* I took a peek outside, and they're STILL working on construction.",
    width: 32,
    result: "{#p/basic}* I took a peek outside,{^3} and\n  they're STILL working on\n  construction.",
  },
  {
    rule: 'rows made by hand stay, and end with a breath before the next star',
    text: '* One.\n* Two: three, {@fill=#f-f}f-four~ {#s/a, b}five!',
    width: Infinity,
    result: '* One.{^5}\n* Two:{^6} three,{^3} {@fill=#f-f}f-{^2}four~{^4} {#s/a, b}five!',
  },
  {
    rule: 'a word that fits no row is cut',
    text: 'Oh Donaudampfschiff ahoy',
    width: 8,
    result: 'Oh\nDonaudam\npfschiff\nahoy',
  },
])('$rule', ({ text, width, result }) => {
  expect(textFormat(text, width)).toBe(result);
});
