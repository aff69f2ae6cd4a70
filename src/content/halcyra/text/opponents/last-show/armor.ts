// When there is nobody left to watch, Vexalon puts on his armor. Behind him a boat needs time.
import { repeated } from '#content/common/text/heard';
import { armored } from './lines';

/**
 * Puts one line into Tavrin's voice at width 32, and into a list of one, so that it has the same
 * shape as what armored returns. There is no check for company: these lines are Tavrin's whenever
 * they are asked for.
 */
const tavrin = (line: string) => [`<32>{#p/tavrin2}* ${line}`];
/**
 * Not the tell from lines.ts, which goes through status and its alone text. This one turns each
 * line into a function that returns Tavrin's line in a new list, so statusBare[0]() gives one
 * string that starts with <32>{#p/tavrin2}. Marks such as $(name) are passed on as they stand.
 */
const tell = (...lines: string[]) => lines.map(line => () => tavrin(line));

/**
 * Vexalon's lines are finished lists at width 18, while the groups made by tell hold functions
 * that must be called first. The groups follow the fight from a whole shield to none, but nothing
 * here measures it: the caller decides which stage it is. They differ in length, with eight lines
 * each in armorTalk and armorTalkLate and only four in armorTalkLast, so an index that fits one
 * may run past the end of another.
 */
export const armor = {
  neointro: armored(
    'Good evening to both of you.',
    'Behind me is a boat with everyone on it. It needs time.',
    'So I have put on the armor. I was going to sell it to kids.',
    'Your heart is orange now. Press [Z], and it clears the stage.',
    'Take your time. Please.',
  ),
  /** By how often the player has stood here before. */
  status1: (times = 0) => {
    // The explanation shrinks as the player comes back: 0 explains the invisible shield, 1 is a
    // short reminder that also names [Z], and from 2 on only a few words are left. Without a count
    // the player is taken to be here for the first time, so nobody misses the rule by accident.
    if (times < 1) return tavrin('His shield cannot be seen. The small yellow ones can. Gather them, and it breaks.');
    return tavrin(times < 2 ? 'The yellow shields again. [Z] keeps the rest away from us.' : '...The yellow shields.');
  },
  statusShield: tell(
    'Our blows bounce off. First the yellow shields, $(name).',
    'His shield is whole. Gather the yellow ones while he attacks.',
    'Do not waste a blow on that shield. Gather the yellow ones first.',
  ),
  statusCrack: tell(
    'We heard his shield crack. The more yellow ones we gather, the deeper we cut.',
    'Our blows go in now. The yellow shields did that. More of them.',
    'There is a gap in his shield somewhere. Keep gathering the yellow ones.',
    'Ten yellow shields in one turn give us strength, too. Be greedy, $(name).',
    'When it gets too close, press [Z]. It clears the way, and slows us down.',
  ),
  statusHalf: tell(
    'Half of his shield is gone, and he still smiles. Keep gathering.',
    'He could have gone with them. He stayed. I do not understand it.',
    'He stands so that we cannot see the boat. Let him. Gather.',
    'Every yellow shield that we take is one that he has to do without.',
  ),
  statusBare: tell(
    'There is no shield left. Strike.',
    'Every blow goes all the way in now. Strike.',
    'Nothing protects him anymore. He has stopped pretending. Strike.',
  ),
  statusWeak: tell(
    'He is still standing. One could almost admire it.',
    'A few more blows, and he falls.',
    'He is listening for the boat. Strike while he does.',
  ),
  /** Said between the turns. */
  armorTalk: [
    armored('The boat has a light on. I can see it.'),
    armored('I called them all on board, by name. Like guest stars.'),
    armored('No cards tonight. I know this one by heart.'),
    armored('You could still turn around. No one would ever know.'),
    armored('This armor has nine buttons. I know what four of them do.'),
    armored('Someone on the boat waved. I waved back. You saw that.'),
    armored('The script says: "Fall over here." I am skipping that page.'),
    armored('I always wanted to be looked at. Look at ME. Not at the boat.'),
  ],
  /** When a third of his shield is gone. */
  armorTalkLate: [
    armored('No rope holds the boat anymore. No one can pull it back.'),
    armored('Nine people, eight seats. Someone is sitting on a drum.'),
    armored('They are singing out there. All flat. My best show.'),
    armored('I have thrown all the props. Next I throw the props room.'),
    armored('I always tested my dangers first. No one tested you.'),
    armored('My cousin thinks I am working late. I am.'),
    armored('You play like someone who has skipped to the last page.'),
    armored('The armor came without batteries. I ran back for some.'),
  ],
  /** When he has little left. */
  armorTalkLast: [
    armored("I can't see their light anymore. That is good news."),
    armored('Two arms, two wings and a smile. We go on.'),
    armored('This is where the hero wins. I wrote it nine times.'),
    armored('A little longer. Only a little. Then you may.'),
  ],
  shieldIndicator: 'SHIELD $(x)%',
  hitIndicator: 'HITS $(x)',

  vexalhero1: armored('...There go the wings.', 'They were just a toy.'),
  vexalhero2: armored('They must be far out by now.', 'Good night. To both of you.'),
  sullihero1: ["<18>{#p/sullimoop}{~}Hello. It's Sullimoop."],
  sullihero2: ["<18>{#p/sullimoop}{~}I've turned the volume up.", "<18>{#p/sullimoop}{~}There's nothing on."],
  sullihero3: repeated(
    'ga_tavrinSullikill',
    ['<18>{#p/tavrin2}{~}He was in our way.', '<18>{#p/tavrin2}{#x1}{~}...He only said hello.'],
    ['<18>{#p/tavrin2}{~}Hello, he says. Every time.'],
    ['<18>{#p/tavrin2}{~}...'],
  ),
};
