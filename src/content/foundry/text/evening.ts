/*
 * Holds the lines of an evening out with Gribb, from the invitation at the post to the goodbye at
 * the bar. The five tables follow the course of the evening and are spread into one object at the
 * end. A key may therefore occur in only one of them, or the later table would replace the earlier
 * line without a word. Questions are put with ask, and the replies to them are entries of their
 * own, marked a and b. Lines that depend on the save or the world are functions, so they are
 * chosen when they are spoken.
 */
import { haveMoreFledThanDied } from '#content/common/story/run';
import { inTurn, type Said } from '#content/common/text/lines';
import { pager, world } from '#framework';
import { SAVE } from '#game/save';
import { ask, gribb, resident } from './lines';

/**
 * It reads the order from the save, and without the flag the meal is sliders. It must be called
 * while a line is being made, not while the table is being built, or the meal would be settled
 * before the player has ordered.
 */
const meal = (fries: string, sliders: string) => (SAVE.data.b.fryz ? fries : sliders);

/**
 * Both pages of the invitation go through this, so the question and the order of its answers stay
 * the same however Gribb puts it.
 */
const goOut = (...lines: Said<'gribb'>[]) => ask(gribb(...lines), 'Go out with Gribb?', 'Yes', 'Not now');

/** At Gribb's third post. */
const offer = {
  spookydate0: pager.create(
    0,
    gribb(['wink', "nice evening, wasn't it? i wrote it down. afterward, this time."]),
    gribb(['normal', "the road goes on down there. there's a dog. she reports everything."]),
    gribb(['blink', "i'm on my break. i'm having it here."]),
  ),
  spookydate0x: () =>
    gribb(
      ['normal', 'i used to have dinner at a place in town.'],
      ['empty', "i eat here now. i like to see who's coming."],
    ),
  /** From behind, and from the side: the counter has a front. */
  spookydate0y: gribb(['normal', "you're behind the counter. that's my job."], ['wink', 'come around to the front.']),
  spookydate0z: gribb(['normal', "that's the side entrance. for deliveries."], ['wink', 'customers stand in front.']),
  spookydate1: pager.create(
    0,
    () =>
      goOut(
        ['normal', "third post this week. nobody has told me what i'm guarding."],
        ['normal', 'you look hungry. and i have nine years of breaks saved up.'],
        ['wink', 'come to the bar. dinner is on me.'],
      ),
    () => goOut(['wink', 'the offer stands. so do i.']),
  ),
  // The reply to "Yes". The one after it belongs to "Not now" and leaves the invitation open,
  // which the second page of spookydate1 takes up.
  spookydate2a: () => gribb(['wink', "great. don't tell my boss. i'll do it myself."]),
  spookydate2b: () => gribb(['normal', "sure. i'll be here until the dog wakes up."]),
  spookydate3: gribb(['normal', "it's a long way back to town."], ['wink', 'so i skip the middle.']),
};

/** In the bar, as long as there is somebody for Gribb to greet. */
const greetings = {
  spookydate4: gribb(['normal', 'here we are.']),
  spookydate5: gribb(['normal', 'evening, everybody.']),
  /** The couple with the one axe. */
  spookydate7: inTurn('Good evening, Gribb! You smell like hard work!', "That's the customer, dear."),
  /** Bigmouth, the letter box, and Hoppet, who has been just leaving since noon. */
  spookydate6: inTurn("Psst. Gribb. There's mail for you. It's the bill.", 'It took two of us to lift it!'),
  spookydate8: resident('Gribb, darling! Do you ever pay for anything in here?'),
  spookydate9: gribb(['normal', 'sure. i pay attention.']),
  /** With nobody left. */
  spookydate9x: gribb(['normal', "it's quiet tonight."]),
  // Both versions mention that Torvash polished all the glasses, because Gribb's next line, that
  // he is good at his job, answers to that. Only the first gives a reason for the empty room.
  spookydate9y: () =>
    haveMoreFledThanDied('s')
      ? resident('They went out the back. Someone was shouting on the road.', 'Torvash polished all the glasses.')
      : resident('Torvash polished all the glasses.', "They were clean already. I didn't say anything."),
  spookydate9z: gribb(['blink', "yeah. he's good at his job."]),
};

const dinner = {
  spookydate10: gribb(
    ['normal', "have a seat. the small stool's for customers."],
    ['normal', "it's very comfortable."],
  ),
  // The cushion and the meal come up again in spookydate18, so a change to either has to be made
  // there as well.
  spookydate11: () =>
    ask(
      gribb(
        ['wink', "so that's where the cushion is."],
        ['normal', "it's from the lost and found. nobody claimed it. it claimed you."],
        ['normal', "what'll it be? it's on me."],
      ),
      'What would you like?',
      'Fries',
      'Sliders',
    ),
  spookydate12a: gribb(['normal', 'fries for two, torvash. put them on my tab.']),
  spookydate12b: gribb(['normal', 'sliders for two, torvash. put them on my tab.']),
  spookydate13: () =>
    ask(
      gribb(
        ['normal', "he's gone down for the food. and for the tab."],
        ['blink', 'the tab has its own room.'],
        ['normal', 'meanwhile, a question. i have to fill out a time sheet.'],
      ),
      'What is this evening?',
      'Free time',
      'Overtime',
    ),
  spookydate14a: gribb(['normal', "free time. huh. there's no box for that."], ['wink', "i'll draw one."]),
  spookydate14b: gribb(
    ['normal', "overtime. that's paid double."],
    ['wink', "i get nothing. so that's twice nothing."],
  ),
  spookydate15: gribb(['wink', 'see? he skips the middle, too. it keeps the food hot.']),
  spookydate16: gribb(['normal', 'eat up.']),
  spookydate17: gribb(['normal', "hey. i'm really on my break now."], ['blink', 'so this is just me.']),
};

/** What Gribb doesn't joke about. */
const confidence = {
  // It is a function because of meal, which has to know the order by now: with fryz set, the page
  // in the shift book says fries. The two versions differ in that one word. The answers lead to
  // spookydate19a for "Yes" and spookydate19b for "No".
  spookydate18: () =>
    ask(
      gribb(
        ['normal', 'i keep a shift book. who came, and what they had.'],
        ['normal', 'last night i turned a page, and there was this evening.'],
        [
          'normal',
          meal(
            "you and me. the cushion. fries. it's my handwriting.",
            "you and me. the cushion. sliders. it's my handwriting.",
          ),
        ],
        ['blink', "i hadn't written it."],
        ['empty', 'i think some days happen more than once.'],
      ),
      'Has this happened to you?',
      'Yes',
      'No',
    ),
  spookydate19a: gribb(['normal', 'then you knew about the cushion.'], ['blink', 'and you sat down anyway.']),
  spookydate19b: gribb(
    ['normal', 'good. then one of us is here for the first time.'],
    ['blink', "i hear that's the best one."],
  ),
  spookydate20: gribb(
    ['normal', 'there are other pages. some have fewer names on them.'],
    ['normal', "there's one where my brother doesn't come home."],
    ['empty', "i don't know who turns them. if it's you, i've got an order."],
    ['normal', 'this page. leave it open for a while.'],
  ),
};

/**
 * From spookydate22 on Gribb wears the tomato faces, and a line added after it needs one of them,
 * too.
 */
const ketchup = {
  spookydate21: gribb(['wink', "break's over."], ['normal', 'you want ketchup with that?']),
  spookydate22: gribb(['blinkTomato', '...'], ['winkTomato', 'i said it was on me.']),
  // With a population of 0 or 1 Gribb asks the player to stay, and from 2 on he goes back to work.
  // The number is read when he speaks, so it counts as it stands at the end of the evening.
  spookydate23: () =>
    world.population < 2
      ? gribb(['blinkTomato', "stay for a bit. he likes it when there's somebody."])
      : gribb(
          ['blinkTomato', "i have to go. there's a post out there that i'm not at."],
          ['winkTomato', 'your plate is on the bar. ask torvash to wrap it up.'],
        ),
};

/** An evening at the bar with Gribb. */
export const evening = { ...offer, ...greetings, ...dinner, ...confidence, ...ketchup };
