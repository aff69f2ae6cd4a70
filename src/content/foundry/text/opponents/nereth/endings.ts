// Nereth has been struck down, and hasn't finished.
import { helmetnethAttack } from '#content/common/story/helmet';
import { isGrieving } from '../../../story';
import { either, says } from './lines';

/**
 * Taken from says itself, so the two can't drift apart: if says asks for other arguments, the
 * lists handed to byLoss stop compiling until they match. Each list is spread back into says, one
 * pair of mood and words per argument.
 */
type Lines = Parameters<typeof says>;

/** By what Nereth has lost: thirty people and more, Osbrick, or only the fight. */
const byLoss = (usual: Lines, grieving: Lines, counting: Lines) => (): string[] =>
  says(...(helmetnethAttack() ? counting : isGrieving() ? grieving : usual));

/**
 * The lists for byLoss go in the order usual, grieving, counting, and a swap would compile without
 * complaint, since all three have the same type. The helmet is asked about first, so counting wins
 * even if she is also grieving for one. These entries are functions and choose when called; those
 * made with says directly are the same for everybody, as all are from death7 on. The three parts
 * of death8 are a single sentence, broken off in the last, so they need to be shown in order.
 */
export const endings = {
  death1: byLoss(
    [
      ['startled', 'Oh.'],
      ['straining', 'No. NO. "Oh" is not a last line!'],
    ],
    [['sad', "So that's how it was for him."]],
    [['sad', "So that's how it was for them."]],
  ),
  death2: byLoss(
    [
      ['weary', "I told them all I'd stand in the way."],
      ['stern', 'They went to BED believing that.'],
    ],
    [
      ['mourning', "He thought I'd stop you. He put it in writing."],
      ['stern', "I'm not making a liar of him."],
    ],
    [
      ['stern', 'I said their names into that helmet. Every one.'],
      ['mourning', "It's too small for them."],
    ],
  ),
  death3: byLoss(
    [['undying', "So I STAND. From the TOP, and I'm NOT asking my legs!"]],
    [['stern', 'So I stand here until the song is over. All of it.']],
    [['stern', 'A spear for each name. Then I can stop.']],
  ),
  death4: byLoss(
    [['fond', 'Shield up. What? Of COURSE you still get a shield.']],
    [['sad', "Shield up. Yes, still. He'd ask me about it."]],
    [['cool', 'Shield up. None of them had one.']],
  ),

  determination1: either([['fierce', 'From the TOP!']], [['stern', 'From the top. He liked the beginning.']]),
  determination2: either(
    [['keen', "That was line one. There are more. I'm almost SURE."]],
    [['thoughtful', "That was line one. There are more. I'm almost sure."]],
  ),
  determination3: either(
    [['pleased', 'On Thursdays I play the piano. BADLY. You should hear it.']],
    [['mourning', 'On Thursdays he came to cook. It always crunched.']],
  ),
  determination4: says(['fond', "Tessop says I'm loud. She says it like it's a good thing."]),
  determination5: says(['tense', "I can't feel the spear. It flew, didn't it? Tell me it flew."]),
  determination6: says(['weary', 'Elbow in. Good. That was good.']),
  determination7: says(['tired', 'I lost the rhyme. If you find one, use it.']),
  determination8: says(['brave', 'One more. Just a small one. Shield up.']),

  death5: byLoss(
    [['hurt', 'And now the last... The last...']],
    [['hurt', 'And that one was for him. And that...']],
    [['hurt', 'That was... How many was that? I had them all.']],
  ),
  death6: byLoss(
    [['tense', "It won't come. Isn't that silly? It was right here."]],
    [['tense', "He'd know how it goes on. He always listened."]],
    [['tense', "I can't have lost count. They only have me."]],
  ),
  death7: says(['mourning', 'There was someone I wanted to sing it to.']),
  death8a: says(['peaceful', 'The seventh guest came up the hill,']),
  death8b: says(['peaceful', 'and there was one who stood there still,']),
  death8c: says(['peaceful', 'and she...']),
  death9: says(['peaceful', 'Is there any water?']),
};
