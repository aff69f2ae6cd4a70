/*
 * Builds the entries of the phone menu. Until `freedom` is set there is at most the key ring; from
 * then on the topics for Orvald take its place. What has been said is kept in `SAVE.data`, where
 * the answers count up or end a topic and the `display` checks read it again.
 */
import { keyring, nth, type PhoneContact } from '#framework';
import { atlas } from '#game/core';
import { SAVE } from '#game/save';
import { bringUp, topic } from './stage/calls';
import { commonText } from './text';

type Name = keyof typeof commonText.c_name_common;

/** Something that can be said to Orvald on the phone, once everybody is home. */
const orvald = (name: Name, priority: number, answer: () => string[], isOpen = () => true): PhoneContact =>
  topic({
    answer,
    display: () => SAVE.data.b.freedom && isOpen(),
    name: () => commonText.c_name_common[name],
    priority,
  });

export const contacts: Readonly<Record<Name, PhoneContact>> = {
  keyring: {
    display: () => !SAVE.data.b.freedom && [...keyring.values()].some(({ display }) => display()),
    name: () => commonText.c_name_common.keyring,
    priority: -1000,
    trigger: () => atlas.switch('sidebarCellKey'),
  },

  hello_orvald: orvald('hello_orvald', 1.1, () => {
    const { hello } = commonText.c_call_common;
    // The counter goes up after it is read, so the first call gets the first text. This topic has
    // no check of its own and stays open.
    return nth(hello, SAVE.data.n.cell_hello_orvald++);
  }),

  about_orvald: orvald(
    'about_orvald',
    1.2,
    () => {
      const { about1, about2 } = commonText.c_call_common;
      return bringUp('about_orvald', [about1, about2]);
    },
    () => !SAVE.data.b.cell_about_orvald_end,
  ),

  dad: orvald(
    'dad',
    1.3,
    () => {
      const { dad1, dad2, dad3 } = commonText.c_call_common;
      // The last argument names the counterpart: once that has been brought up, the second `dad`
      // answers with `dad3` instead of `dad2`.
      return bringUp('dad', [dad1, dad2, dad3], 'flirt_orvald');
    },
    () => !SAVE.data.b.cell_dad_end,
  ),

  flirt_orvald: orvald(
    'flirt_orvald',
    1.4,
    () => {
      const { flirt1, flirt2, flirt3 } = commonText.c_call_common;
      return bringUp('flirt_orvald', [flirt1, flirt2, flirt3], 'dad');
    },
    () => !SAVE.data.b.cell_flirt_orvald_end,
  ),

  insult_orvald: orvald(
    'insult_orvald',
    1.5,
    () => {
      const { insult1, insult2 } = commonText.c_call_common;
      // The count is 0 at the first insult and 1 at the second; it is then 2, which closes the
      // topic.
      return SAVE.data.n.cell_insult_orvald++ ? insult2() : insult1();
    },
    () => SAVE.data.n.cell_insult_orvald < 2,
  ),
};
