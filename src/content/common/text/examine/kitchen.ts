/*
 * Builds the lines that appear when something in the kitchen is examined. An entry is a function
 * without arguments that reads the flags in SAVE when it is called, so one object can speak
 * differently later in the same run. Most entries leave the choice between bleak, rescue and
 * ordinary wording to thing. The fridge makes that choice itself, because its remarks also depend
 * on a drink stored in the save.
 */
import { SAVE } from '#game/save';
import { cup } from '#game/story';
import { remark, thing, thought } from './lines';

/** What is kept cold, by the drink that Nereth was given. */
const drinks = {
  [cup.water]: [remark('A pitcher of water. The first glass goes to whoever runs in.')],
  [cup.punch]: [remark('Half a bowl of punch. It has seen parties.')],
  [cup.cocoa]: [remark('Cocoa, in the fridge.'), '<32>* A note on it says: I KNOW.'],
  [cup.tea]: [remark('Cold tea.'), '<32>* It used to be hot tea. They talked too long.'],
};

export const kitchen = {
  x_fridge: () => {
    const { svr, ufokinwotm8 } = SAVE.data.b;
    // The bleak flag is tested first and wins over svr, the same order as in thing. The drink is
    // never looked up here.
    if (ufokinwotm8) return [thought('Half a sandwich. Yours.')];
    // The cast switches off the compiler's check of the key, so a new cup value needs its own
    // entry in drinks. With cup.tea stored, contents holds two lines, the cold tea and what became
    // of it.
    const contents = drinks[SAVE.data.n.nereth_drink as keyof typeof drinks];
    // With svr and tea this gives three lines, the thought first. Without svr the list from drinks
    // itself is handed out, not a copy, so a caller that changed it would change the fridge for
    // good.
    return svr ? [thought('You shut it with your hip.'), ...contents] : contents;
  },
  x_sink: thing({
    bleak: 'You turn the faucet off.',
    rescue: 'You turn the faucet off.',
    remarks: [remark("A faucet that doesn't drip. You fixed it on the first day.")],
  }),
  x_drawer: thing({
    bleak: 'Six spoons. You count twice.',
    rescue: 'You oil the runners.',
    remarks: [remark('Spoons. There is one more than there are people.')],
  }),
  x_stove: thing({
    bleak: 'Cold.',
    rescue: 'You turn the flame down.',
    remarks: [remark('The kettle traveled well.'), remark('It picked the burner with the view.')],
  }),
  x_sign4: thing({
    bleak: 'You know the recipe. You read it anyway.',
    rescue: 'You know the recipe. You read it anyway.',
    remarks: [
      remark('SOUP FOR HOWEVER MANY COME'),
      remark('One. Ask who is hungry. They will say no. Start anyway.'),
      remark('Two. An onion for each of them. Cry early.'),
      remark('Three. Water, up to the second knuckle. Any second knuckle.'),
      remark('Four. Salt. Let somebody else salt it. Hide the salt.'),
      remark('Five. Stir whenever you were about to say something sharp.'),
      remark('Six. It is done when people come in and ask if it is done.'),
      remark('Seven. Set one bowl too many.'),
      remark('Eight. Wait five minutes. That is what the bowl is for.'),
    ],
  }),
};
