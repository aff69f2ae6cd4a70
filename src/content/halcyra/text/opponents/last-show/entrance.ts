// What Vexalon says while he shows his second form: in the dark, and once the light is on.
import { hasGoneOnKilling } from '#content/common/story/run';

const host = (...lines: string[]): string[] => lines.map(line => `<13>{#p/vexalon}${line}`);

export const entrance = {
  turnTalk4: () =>
    hasGoneOnKilling()
      ? host('No audience tonight.', "They've heard about you.")
      : host("Don't adjust your sets.", "I've adjusted MINE."),
  turnTalk5: () =>
    hasGoneOnKilling()
      ? host('Eight cables hold me up.', 'Whatever you break, they fix.')
      : host('Two arms! One face! And LEGS!', 'Get good ratings, and you can go!'),
};
