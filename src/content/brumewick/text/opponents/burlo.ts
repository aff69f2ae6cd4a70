// Burlo goes wherever you go, and thinks that you asked him to.
import { status } from '#content/common/text/opponents/company';
import { SAVE } from '#game/save';

/** A player who charms as well as Burlo does is a colleague, for the rest of the run. */
const unlessColleague = (usual: string, colleague: string) => (): string[] =>
  SAVE.data.b.spared_burlo ? [colleague] : [usual];

/**
 * Entries come in two shapes: a plain array is fixed when the module loads, a function is asked
 * each time the line is needed. The two unlessColleague entries have to be functions, because
 * spared_burlo can change after loading. With the flag set, idleTalk1() gives the line with "My
 * colleague!"; with it false or not set yet, the weekly one.
 */
export const burlo = {
  name: '* Burlo',
  act_check: ['<32>{#p/story}* BURLO - ATK 0 DEF 8\n* Is going your way, whichever that is.'],
  act_ditch: [
    "<32>{#p/human}* (You point into the fog. Isn't that a band?)",
    '<32>{#p/story}* Burlo hears it, too. He says he is with the band now.',
  ],
  act_flirt: ['<32>{#p/human}* (You tell him the fog does his curl justice.)'],
  act_kiss: ['<32>{#p/human}* (You blow him a kiss, the way they do on stage.)'],

  // In company, and alone with the player.
  idleTalk1: unlessColleague('<11>{#p/basic}{~}We should do this weekly!', '<11>{#p/basic}{~}Look! My colleague!'),
  // Nothing varies here, but as a function it can be called just like idleTalk1, whose answer
  // depends on the save.
  idleTalk2: () => ["<11>{#p/basic}{~}I'm with them. All of them."],
  idleTalk3: () => ["<11>{#p/basic}{~}Introduce me! No, I'll do it."],
  idleTalk4: () => ['<11>{#p/basic}{~}More of us! This is a parade!'],
  idleTalkSolo1: unlessColleague('<11>{#p/basic}{~}Which way? Me, too!', '<11>{#p/basic}{~}Colleague! The usual way?'),
  // A function for the same reason: idleTalkSolo1 beside it has to be called, so its three
  // neighbors can be called, too.
  idleTalkSolo2: () => ["<11>{#p/basic}{~}I'm not following. I'm early."],
  idleTalkSolo3: () => ["<11>{#p/basic}{~}You hum, and I'll do the words."],
  idleTalkSolo4: () => ['<11>{#p/basic}{~}You were saying? Me, too!'],

  // The sentence takes for granted that there is somebody else in the fight. Nothing here checks
  // that, so it only fits while Burlo has company; the same goes for the kiss below.
  ditchResult: () => ['<32>{#p/story}* Everybody else had just gotten used to him.'],
  kissResult: () => ['<32>{#p/story}* Everybody else checks if they got one, too.'],
  kissTalk: ['<11>{#p/basic}{~}Got it! Top pocket!'],
  kissStatus: ['<32>{#p/story}* Burlo keeps your kiss in his top pocket, behind the rose.'],
  flirtTalk: ['<11>{#p/basic}{~}A colleague! At last!'],
  flirtTalkWeird: ['<11>{#p/basic}{~}Bold! Wrong, but bold!'],
  flirtStatus: ['<32>{#p/story}* Burlo salutes you. You salute him. Somebody will have to stop.'],
  flirtStatusWeird: ['<32>{#p/story}* Burlo says it kindly: next time, with less elbow.'],

  status1: ["<32>{#p/story}* Burlo falls into step with you. You weren't walking."],
  // Unlike status1, which is a plain array, the four randStatus entries have to be called to get
  // their text.
  randStatus1: () => ['<32>{#p/story}* Burlo looks wherever you look. You could point at something.'],
  randStatus2: () => ['<32>{#p/story}* Burlo has thought of a name for the two of you.'],
  randStatus3: () => [
    "<32>{#p/story}* It smells like rose water, one step behind you. Turn a corner, and he'd lose you.",
  ],
  randStatus4: () => ['<32>{#p/story}* Burlo would run after anything you pointed at.'],
  hurtStatus: status({
    tavrin: 'He is still beside us. Why is he still beside us?',
    alone: 'Burlo holds his side. He says you should hold yours, too.',
  }),
  genoStatus: ['<32>{#p/tavrin2}* He says that he is with us. He is not with us.'],
  genoStatus2: ['<32>{#p/tavrin2}* He has asked me if I come here often.'],
};
