/*
 * Holds the text of a fight about standing one's ground: a challenge, a rest after failing, and a
 * handshake at the end. The menu lines follow these stages, and the deeds answer what is tried too
 * early, too late or without need. Everything is built at load except the name, which stays
 * 44726f676d656c until he can be spared.
 */
import { briefly, called, deed, says, status } from './lines';

/**
 * He speaks with the basic voice, so the orange of the flickering word is what marks the line as
 * his. For the two failures, briefly wraps the line first and this helper comes after; that works
 * because the brackets are still in the text when the helper looks for them.
 */
const hero = says('basic', '#ff993d');

/** Drogmel before he had a shop. He had a war. */
export const archive2 = {
  name: called('Drogmel'),
  status0: status('Somebody is being remembered. He wears his first armor.'),
  status1: status('He holds one sword, and has six more for later. He is waiting to be challenged.'),
  status1Again: status('He salutes you with his sword. He hopes you will challenge him.'),
  restStatus: status('You have your breath back. His sword is still up.'),
  restStatusAgain: status('He smiles into his beard. You could challenge him again.'),
  failStatus: status('You are so out of breath that he offers you a chair.'),
  failStatusAgain: status('You are still out of breath. Rest, he says. That is an order.'),
  successStatus: status('You stood your ground. He has one hand free, and it is for you.'),
  successStatusAgain: status('His free hand is still waiting. You could shake it, or let him go.'),

  challengeTalk: hero('[Four] of them. Find the gap!'),
  challengeAgain: hero('All four. From the [first] one!'),
  challengeFail: hero(briefly('You [ran] into it. So did I.')),
  challengeFailAgain: hero(briefly('Ouch. That one was [mine], too.')),
  restTalk: hero('Sit. The [war] waits. It did.'),
  adviceTalk1: hero('Stay in the [gap]. It moves.'),
  adviceTalk2: hero('Look at the [hand], not the sword.'),
  adviceTalk3: hero('[Rest] first. Then be brave.'),

  act_challengeR: deed('You challenge him again.', "Catch your breath first, he says. There's a chair."),
  act_challengeX: deed('You challenge him.', 'There is nothing left to win. He seems relieved.'),
  act_restA: deed('You look at the chair.', "You aren't tired. The chair is."),
  act_taunt: deed('You call him a coward.', 'He says cowards got home earlier. He envied them.'),
  act_advice: deed('You ask him for advice.', 'Put it down before it gets heavy.'),
  act_handshakeE: deed('You hold out your hand.', 'He only shakes hands with people who have stood their ground.'),
  act_handshakeN: deed(
    'You take his hand. He grips yours.',
    'Then he opens his. This is how it was done, he says: you hold, and then you let go.',
    "There was one word for both. He'll have forgotten it.",
  ),
};
