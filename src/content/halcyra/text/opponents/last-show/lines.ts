// Who speaks during Vexalon's last show, and who is watching it.
import { status } from '#content/common/text/opponents/company';
import { iFancyYourVilliany } from '#framework';
import { SAVE } from '#game/save';

const bubbles =
  (speaker: string, width: number) =>
  (...lines: string[]): string[] =>
    lines.map(line => `<${width}>{#p/${speaker}}${line}`);

/** Vexalon in his second form, whose bubble hangs below him; and in armor, when there is more room. */
export const host = bubbles('vexalon', 13);
export const armored = bubbles('vexalon', 18);

/** A viewer on the phone, whose letters move in small circles. */
export const caller =
  (speaker: string) =>
  (...lines: string[]): string[] =>
    lines.map(line => `<15>{#p/${speaker}}{~}${line}`);

/** What the player does, and then what the audience makes of it. */
export const deed = (done: string, seen?: string): string[] => [
  `<32>{#p/human}* (${done})`,
  ...(seen ? [`<32>{#p/story}* ${seen}`] : []),
];

/** What is told above the menu, one after the other. */
export const tell = (...lines: string[]) => lines.map(alone => status({ alone }));

/** An audience that has come for a villain likes other things, and so does one that knows who is at home in Vexalon. */
export const byAudience =
  <Answer>(usual: Answer, villain: Answer, home = usual) =>
  (): Answer => {
    if (iFancyYourVilliany()) return villain;
    return SAVE.data.b.a_state_wendimoop ? home : usual;
  };
