/*
 * Carries the last meeting of Tavrin and the one who went looking for him, and then the long walk
 * past the old places. The talk is cut into numbered pieces, often where the speaker changes, so a
 * scene can move figures between two of them; tavrin() gives his side and tell() the other voice.
 * unasked() and slowly() rework finished lines by putting a code behind the first ">" or the first
 * "}", and a line without that sign gets no code there. Nearly everything is built at load, but
 * e12 waits, because worst() reads from the save what Tavrin has to answer for.
 */
import { SAVE } from '#game/save';
import { type Said, tavrin, tell, think } from './lines';

/** Lines that nobody waits for: they go on by themselves, after a breath unless somebody is cut off. */
const unasked = (lines: string[], breath = '{^60}'): string[] =>
  lines.map(line => `${line.replace('>', '>{*}')}${breath}{%}`);
/** What Tavrin says in somebody's arms. */
const slowly = (lines: string[]): string[] => lines.map(line => line.replace('}', '}{#i/4}'));

/** What Tavrin is sorry for most, by what there was, and whether the child has forgiven him. */
function worst(): Said<'tavrin1'>[] {
  // Forgiveness is settled before anything else. If the marker is not set, this one line is the
  // whole answer and killed_gribb is never looked at: a save with no forgiveness and killed_gribb
  // at 2 still gets "You didn't say it was all right." The order matters, because the last lines
  // further down quote the child as having said it was all right, which would be untrue here. Both
  // values are read from SAVE.flag and not from SAVE.data, where other texts keep theirs. The
  // result is a list even with a single entry, since the caller spreads it.
  if (!SAVE.flag.b.pacifist_marker_forgive)
    return [['sade2', "You didn't say it was all right. It wasn't. Thank you."]];
  // Reached only when the child has forgiven him. Any number above zero counts the same, so 1 and
  // 3 both give the single line about "walk"; with 0 the two lines about the hurt and the pardon
  // come instead. The answer is thus one entry or two, and the caller must not count on a fixed
  // length. The declared return type does some work here, too: without it TypeScript would infer
  // plain string[][] from these literals, and a face would no longer be told apart from a text.
  return SAVE.flag.n.killed_gribb > 0
    ? [['sade2', 'And once I took you with me. I said "walk," and you walked.']]
    : [
        ['sade2', 'I hurt you. Then I told you whom I would hurt next.'],
        ['sade1', 'You said it was all right. I take that out at night.'],
      ];
}

/** The end of a game that has gone on for a hundred years. The voice that walked along says "I" by now. */
export const finale = {
  finaltext: {
    // On the way back to the first room.
    a: tell(
      "You left the road. I hoped you would. I didn't want to ask.",
      'Tavrin and I had a game. One of us hid. The other counted to a hundred, and looked.',
      'I always left out the seventies. The score is forty-one to six.',
    ),
    b: tell(
      'There was one rule we never broke. Nobody stops looking while the other one is hiding.',
      'He has been hiding for a hundred years. He is close now.',
    ),
    c: tell(
      'He is in here.',
      'He is standing at the far end, where anybody could see him.',
      'I had looked everywhere but there.',
      "My hands are full. You'll have to do the walking.",
    ),

    // Tavrin stands where the child fell, and counts. It always ends before the hundred.
    d1: tell('He is counting.'),
    d2: tavrin(['sade2', 'Ninety-eight.'], ['sade1', 'Ninety-nine.'], ['sade1', 'Ninety-nine.']),
    // In the dark, with the wind. The double stands there, in the child's shape.
    d3: tell('A hundred.'),
    d4: tavrin(
      ['huh', 'Nobody says that one.'],
      ['nervous', 'I always stop before it. After it, somebody has to come.'],
    ),
    d5: tell('I know.'),
    d6: tell('I heard you stop.'),
    d7: tavrin(['ohReallyClosed', 'You sound like somebody.'], ['furrow', 'It is unkind to sound like them.']),
    d8: tell('I leave out the seventies.'),
    d9: tavrin(['booped', '$(name).']),
    d10: tavrin(
      ['nervous', "You can't be here. You got sick."],
      ['sade1', 'They told me. You stopped looking, and then you got sick.'],
    ),
    d11: tell("I got sick. I didn't stop."),
    d12: tavrin(
      ['sade2', 'It was dark in there. I could hear boots.'],
      ['sade1', 'I thought: in a moment. I thought that for three days.'],
    ),
    d13: tell('Three days. Yes.', 'I looked behind the bell twice. I looked in the king.'),
    d14: tavrin(['huh', 'In the king?']),
    d15: tell('Under his cloak. He was crying. It was like a wet tent.', 'I said excuse me and went on.'),
    d16: tavrin(
      ['exhaust', 'I woke up in a pot.'],
      ['sade2', 'It was all there. You, the soup, your feet. It weighed nothing.'],
      ['sade1', 'So I did things to people. I wanted something with weight.'],
      ['sade3', "It was new, at least.\n* Then it wasn't."],
      ['exhaust', 'I made a leaflet out of it.'],
    ),
    d17: tell('I read it. It was well written.'),
    d18: tavrin(['nervous', 'I threw things at you! On the very first day!']),
    d19: tell('You asked: are we playing?', "I said yes. You couldn't hear it."),
    d20: tavrin(
      ['sade1', 'I know what each of them says at the end. Mother, too.'],
      ['sade3', 'I know it by heart. I have none, and I know it by heart.'],
    ),
    d21: tell(
      'That was somebody without a heart. And it was you.',
      "I have thought about it for a long time. It's both.",
    ),
    d22: tavrin(['ohReallyClosed', "That isn't a pardon."]),
    d23: tell('No. They would have to give you that, one by one.', 'I only came because you were still out.'),
    d24: tavrin(['nervous', 'I had an apology in four movements.'], ['sade1', 'I can only find the first word.']),
    d25: tell('Start with that.'),
    d26: tavrin(['sade3', 'Sorry.']),
    d27: tell('That was all four.'),
    // The hearts that Tavrin held have gone back. What he feels is running out, and the music with it.
    d28: tavrin(
      ['sade2', 'It is getting quiet in here again.'],
      ['sade1', 'You had better go up, $(name). Before I turn unkind.'],
    ),
    d29: tell(
      'On the third day I came to the last room.',
      'Something lay on the floor. It was small, and so hot that it hissed.',
      'I picked it up, so nobody would step on it.',
      "I haven't put it down since.",
    ),
    d30: tavrin(['ondiri', 'What have you got in your hands?']),
    d31: tell('Yours.'),
    // Tavrin bows his head.
    d32: tell('You can have it back.'),
    d33: tavrin(['sade2', 'And if you let go of it? What is there to hold you?']),
    d34: tell("I don't know. I have never let go of it."),
    // The double is on the way over to him already.
    d35: unasked(tavrin(['sade1', "Then don't. I can be a flower. By now I am quite good at..."]), ''),
    // Said once in a hundred years.
    d36: tell('Found you.'),
    d37: slowly(tavrin(['booped', "That doesn't count. I was standing in the open."])),
    d38: tell('It counts.'),
    d39: slowly(
      tavrin(
        ['nervous', 'You are all knees. I had forgotten the knees.'],
        ['grateful', 'Nobody let go yet. I am just saying.'],
        ['kawaii', 'Again tomorrow?'],
      ),
    ),
    d40: tell('That makes it forty-two to six.'),

    // To the child whose hands have done all the work.
    d41: tell(
      'Tamsel. Keep your eyes shut.',
      'I have only two hands, and they have been shut for a hundred years.',
      'Hold yours underneath.',
    ),
    d42: tell("I don't know where I'll be, after that.", 'He forgets his scarf. Somebody has to go back for it.'),
    // Tavrin counts the fingers, and sees his heart.
    d43: unasked(tavrin(['sade1', 'One finger.'])),
    d44: unasked(tavrin(['sade1', 'Two. Three.'], ['sade2', 'Oh. Is that what it looks like?'])),
    d45: unasked(tell("All home, light's on!")),
    // It beats.
    d46: tavrin(['sade2', 'It is knocking.']),
    d47: tavrin(['grateful', 'I am going to let it in.']),

    // Two wake up.
    d48: tavrin(['nervous', "You're up! I didn't touch anything."]),
    d49: tavrin(
      ['sade2', 'I called $(name). Nobody said anything.'],
      ['sade1', 'I called them for most of the night. Quietly, so as not to wake you.'],
      ['ohReally', 'Then you turned over. And a little later, somebody else did.'],
      ['kawaii', 'They were always a little late.'],
    ),
    d50: tavrin(
      ['furrow', 'The others have gone ahead to the ship. They are singing.'],
      ['sade1', 'I could go the quick way. Nobody would see me.'],
      ['determined', 'So I am going the long way.'],
      ['ohReally', 'Past every door. I have knocked on all of them. Never to come in.'],
    ),
    d51: [
      ...tavrin(
        ['ohReally', '$(name) says you are Tamsel, and you mend things.'],
        ['furrow', 'I said I was a prince.'],
        ['smirkHappy', 'They said: of what?'],
        ['grateful', 'I have looked it up. It is somebody who walks where you can see them.'],
        ['ohReallyClosed', 'So I need somebody who looks.'],
        ['nervous', 'You have seen all the doors already. It would be dull for you.'],
        ['sade1', 'I know the whole way. I have only ever walked it behind somebody.'],
        ['sade2', 'I never found out what it is like beside them.'],
        ['furrow', 'That was the question. I know it did not sound like one.'],
      ),
      ...think('You hold out your hand.'),
      ...tavrin(
        ['booped', 'Oh.'],
        ['nervous', 'It has a glove on. I do not mind.'],
        ['ohReallyClosed', 'I shall say something at the larger places. I have a talent for it.'],
      ),
    ],
    d52: tavrin(
      ['determined', 'New rule.\n* Nobody hides.'],
      ['smirkHappy', 'If I am behind you, that is only because you are fast.'],
    ),

    // The long way, with a word for each of the larger places.
    e1: tavrin(
      ['ohReally', 'I watched all seven of you cross this, from under the third slab.'],
      ['smirkHappy', 'You trip there.'],
      ['furrow', 'I never crossed it. It is too long when nobody is standing at the end.'],
      ['grateful', 'You go first. Stop. Turn around.\n* ...Now.'],
    ),
    e2: tavrin(
      ['ohReally', 'I used to stand by that wall at night. Mother read to the fire.'],
      ['sade1', 'I knocked, once. With a leaf. She said: "Autumn."'],
      ['nervous', 'She is on the ship already. I know what I shall say to her.'],
      ['kawaii', '"Good evening, Mother. It was me. I am the autumn."'],
    ),
    e3: tavrin(
      ['ohReally', 'Gribb has a book with all the days in it. Even those I took back.'],
      ['furrow', 'I looked up the worst one. I was going to tear it out.'],
      ['sade1', 'It said: "slow day. nobody came."'],
      ['grateful', 'He had left me out.\n* I wrote myself in.'],
    ),
    e4: tavrin(
      ['ohReally', 'This machine counts for ten seconds. Then it says zero.'],
      ['ohReallyClosed', 'I asked it once how many friends I had.'],
      ['furrow', 'It took the whole ten seconds. I thought that was kind.'],
      ['kawaii', 'I have not asked it again. It would be counting all night.'],
    ),
    e5: tavrin(
      ['ohReally', 'There is a guest book here. It was empty for nine years.'],
      ['furrow', 'I came every night. But a flower cannot hold a pen.'],
      ['smirkHappy', 'I have signed it now. In ink. With a flourish.'],
      ['grateful', 'And under that, for $(name). They never could do a flourish.'],
    ),
    e6: tavrin(
      ['ohReally', 'The flowers down here repeat the last thing they were told.'],
      ['ohReallyClosed', 'I have told them I am sorry, oh, hundreds of times.'],
      ['furrow', 'But then I always added something. "Idiots," as a rule.'],
      ['determined', 'I have just told them again.\n* Out. Quick. Not a word.'],
    ),
    e7: tavrin(
      ['ohReally', 'Do you know that Father has a radio? He talks into it in the evening.'],
      ['furrow', '"If anybody is out there." He never said who.'],
      ['sade1', 'You can hear it down here, in the pipes.'],
      ['sade2', 'I used to answer. I said: yes. I said: it is me, and I am cold.'],
      ['ohReallyClosed', 'I had no radio. It was more of a remark.'],
      ['ohReally', "Your suit has one. Doesn't it? I saw the little lamp."],
      ['nervous', 'You are holding it out to me. Now? He will be carrying boxes.'],
      ['nice', '...Father? Yes. Somebody is out there.'],
      ['grateful', 'I have to stop. He has dropped the boxes.'],
    ),
    e8: tavrin(
      ['ohReally', 'You can see your port from here. The yellow light that blinks.'],
      ['furrow', 'Which is your window?'],
      ['huh', 'None? Where do you sleep, then?'],
      ['furrow', 'Behind a workbench?'],
      ['huh', 'Then who puts out your lamp?'],
      ['sade1', '...'],
      ['ohReallyClosed', 'I am going to say something. You are not to look at me.'],
      ['ohReally', 'I have counted the beds in the new house. There is one too many.'],
      ['grateful', 'It is next to mine.\n* That is all. You may look again.'],
    ),
    e9: tavrin(
      ['furrow', 'The captain sang to me on your radio. I am in her ballad.'],
      ['ohReallyClosed', 'Not as the villain. She says it was a misunderstanding.'],
      ['ohReally', 'I have four lines. I am described as "late."'],
      ['smirkHappy', 'It rhymes with "wait." She was so pleased.'],
    ),
    e10: tavrin(
      ['ohReally', 'I asked the doctor how likely I am to be forgiven.'],
      ['smirkHappy', 'Forty percent, she said. Then the radio was quiet.'],
      ['grateful', 'Then she said: with a margin of sixty.'],
    ),
    e11: tavrin(
      ['smirkHappy', 'The television person wants to do a show about me. With petals.'],
      ['kawaii', 'Everybody would look at me! For an hour!'],
      ['ohReally', 'I said no.'],
      ['grateful', 'I only ever wanted to be looked at by about four people. And you.'],
    ),
    e12: () =>
      tavrin(
        ['smirkHappy', 'That is our window. With the crooked blind. I was the blind.'],
        ['ohReally', 'I want to say something. It is easier beside somebody.'],
        ['exhaust', 'I killed people, Tamsel. They are well. And I killed them.'],
        ['sade1', 'They say: what do you mean? I was home all day.'],
        ...worst(),
        ['ohReally', 'I thought it would go away, with a heart.'],
        ['sade1', 'It is the other way around. Now it weighs something.'],
        ['grateful', 'I am glad. I looked for that for a hundred years.'],
        ['ohReally', 'So I have a plan. It has no steps.'],
        ['furrow', 'I get up, I see who is there, and I do one thing for one of them.'],
        ['smirkHappy', 'Tomorrow I hold a ladder.'],
      ),
    e13: tavrin(
      ['ohReally', 'They judge people here. Gribb asked me how I plead.'],
      ['exhaust', 'I said: with both hands.'],
      ['grateful', 'He has left me a receipt. "part paid. come again."'],
      ['determined', 'That was the last door. They have stopped singing. Listen.'],
    ),
  },
};
