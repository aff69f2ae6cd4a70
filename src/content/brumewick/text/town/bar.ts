/*
 * Holds what is said in the bar, by the guests at their seats and by the things in the room. A
 * guest's entry is called afresh for each talk: most go straight to a function made by moods,
 * which picks a mood from the save and then a page from that mood's own pager. Four seats first
 * look at the save themselves and may answer in place of the mood, so the order of their checks
 * decides what is heard. The entries for the room use the same save, above all the number of the
 * track that is playing. Nothing here writes to the save; only the pagers move on.
 */
import { isOsbrickDoomed, isOver, isRescue, isRoadDogDead } from '#content/common/story/run';
import { pager, world } from '#framework';
import { SAVE } from '#game/save';
import { at, outcome } from '#game/story';
import { ask, inTurn, resident, tell, think } from '../lines';
import { moods } from './moods';

/**
 * Each inTurn is one talk at the table, written as an exchange that opens with the one who was
 * spoken to: in the first talk, lines one and three are hers and the middle one is his. A line
 * added or dropped in the middle would put the rest in the wrong mouth. Without isWary, a dead
 * guard dog doesn't change her mood here, so couple has to look for that before it calls this.
 */
const tarrelina = moods({
  usual: [
    inTurn("He's bluffing. I can smell it.", "I'm not, dear!", 'It smells like queen.'),
    inTurn('I always lose to him.', 'She does!', 'You should see his tail when he wins.'),
  ],
  settled: [
    inTurn('Osbrick has a friend now. I can smell it from here.', "That's the stew, dear.", "It isn't the stew."),
    inTurn('He was humming, too.', 'That was me, dear.'),
  ],
  famous: [
    inTurn('You smell like carpet. And like applause!', "She means it's good to see you.", 'I meant the carpet.'),
    inTurn('It was a very good carpet.', "It's just her nose talking."),
  ],
  few: [
    inTurn('It used to smell like everyone in here.', 'Now it smells like polish.', 'Yes, dear.'),
    inTurn('Deal, honey.', 'To whom?'),
  ],
  mourning: [
    inTurn('We sniffed our way along the whole road.', "He isn't anywhere on it.", "We'll go again tomorrow."),
    inTurn('His cape smelled like lunch.', "Don't, dear."),
  ],
  over: [
    inTurn('Rain, dear! They say it has a SMELL!', 'I asked for a house with a lot of it.', 'Oh, you!'),
    inTurn('And grass!', 'She has a list.', 'It has four hundred smells on it.'),
  ],
});

/**
 * Made apart from her words, so talking to him doesn't use up her pages, though both are in the
 * same mood at any moment. Each mood has its own pager as well: whatever was heard under usual,
 * settled still opens with the neighbor who met Osbrick.
 */
const tarrak = moods({
  usual: [
    inTurn('I let her win, you know.', 'He says that every time he loses.', "I've been letting her for nine years."),
    inTurn('We play for everything we have.', 'We only have one wallet.', "It's very exciting!"),
  ],
  settled: [
    inTurn('Our neighbor met Osbrick!', 'I told you so. It was on the wind.', 'She tells me so much.'),
    inTurn('Sit down with us, neighbor.', "There's a third cushion. He fluffed it for you."),
  ],
  famous: [
    inTurn(
      "They've got you on television!",
      'We had to stop watching.',
      'It has no smell at all. We thought you were sick.',
    ),
    inTurn('You look much better from here.', 'You smell much better, dear. Say smell.'),
  ],
  few: [
    inTurn("We've stopped keeping watch.", "There's no one to watch for.", "I still get up at six. It's the legs."),
    inTurn('She has the good cards.', "They're all good cards. There are so many left over."),
  ],
  mourning: [
    inTurn("I'm keeping his road for him.", 'We both are. We straightened the doormat.', 'Just in case.'),
    inTurn("I don't feel like playing.", 'Just hold them, honey.'),
  ],
  over: [
    inTurn('Out there no one needs a guard!', "So we're going to dance.", 'We always were. The axe was in the way.'),
    inTurn('May I have this one?', "We're sitting down, dear.", 'May I have it sitting down?'),
  ],
});

/** Whether the player has been rough with them, which nobody brings up once everybody packs. */
const areScared = (guard: 'dogs' | 'vesto') =>
  SAVE.data.n[`state_brumewick_${guard}`] === outcome[`brumewick_${guard}`].bullied && !isOver();

/** Tarrak and Tarrelina at the card table: a player who has been rough with them is let in on nothing. */
const couple = (words: () => string[], missing: () => string[]) => (): string[] => {
  // Asked first, so it hides the words about missing players as well as the moods. It is one fixed
  // exchange without a pager, and no page of the other talks is used up while they are scared.
  // Once everybody packs, areScared is false and the couple talk again.
  if (areScared('dogs')) return inTurn("It's that smell, dear.", "Look at your cards, honey. Don't look up.");
  // A dead road dog outranks every mood, even mourning and over, because the mood is only worked
  // out inside words. Both arrive as functions and just one is called, so the pager of the other
  // stays where it was.
  return isRoadDogDead() ? missing() : words();
};

/** What they say beside cards that nobody has picked up. */
const missed = {
  tarrelina: pager.create(
    0,
    inTurn('We dealt for everyone.', 'We always deal for everyone.'),
    inTurn('Someone has to take that hand away, honey.', 'Not today, dear.'),
    inTurn('...', "It's your turn, dear."),
  ),
  tarrak: pager.create(
    0,
    inTurn('I went to the door at six. To let them in.', 'He held it open for an hour.'),
    inTurn('I can smell who sat there.', "Play a card, honey. It doesn't matter which."),
    inTurn("I'm just looking at the door.", 'I know, dear.'),
  ),
};

/**
 * A new resident call is a new talk, while more strings in the same call are more lines of that
 * talk. Usual has three talks here, of two lines, two lines and one. Moods may differ in length,
 * and the last talk is the one that stays, so it has to bear being heard again and again.
 */
const vesto = moods({
  usual: [
    resident("I've got a very good hand! I think.", "Cards don't move. I can't see them. I just hold on and hope."),
    resident("Greatdog says I've won twice.", "He's an honest dog."),
    resident('Has anyone folded? I felt a draft.'),
  ],
  settled: [
    resident('They say a human came down my road!', 'Nonsense. No one came by but fog. It was in a spacesuit.'),
    resident('I know that voice, fog.'),
  ],
  famous: [
    resident("You're on television! I can SEE you!", 'On television everything moves.'),
    resident("You've got a FACE. Why didn't anyone tell me?"),
  ],
  few: [
    resident("It's a quiet table today.", "Or they're all sitting very still."),
    resident('Would someone wave, please?'),
  ],
  mourning: [resident("I guard that road. I'd have seen it.", 'They say he stood very still.'), resident('...')],
  over: [
    resident("There's a thing out there called the sea. It NEVER keeps still!", "I'm going to see ALL of it!"),
    resident('They say even the trees wave.'),
  ],
});

/**
 * All six moods must be present, since Words is a Record over Mood and a missing one doesn't
 * compile. Without isWary, few is reached only when the count for area 's' is below 6: at 5 he
 * speaks of being one less, at 6 he doesn't.
 */
const hoppet = moods({
  usual: [
    resident("I'm just leaving! I've been just leaving since noon."),
    resident("But you can't leave in the middle of a song.", "And there's always a song in the middle."),
    resident('After this one.'),
  ],
  settled: [
    resident("There's a human in town? Then I'll have one more.", "I wouldn't want it to look like it's about you."),
    resident("Don't get up. I'm leaving.", 'Any minute.'),
  ],
  famous: [
    resident("I'd made it to the door, and there you were on the screen.", "So that's your fault."),
    resident('What happens next week? I could leave after that.'),
  ],
  few: [
    resident("I really would leave now. I've got my sweater on and everything.", "But then there'd be one less of us."),
    resident("I'm staying."),
  ],
  mourning: [
    resident('I say goodbye to everyone at noon, to be on the safe side.', 'Not to him. He was always outside.'),
    resident("I'm not in a hurry."),
  ],
  over: [
    resident("You're ALL leaving? NOW?", 'I was first! Ask anyone!'),
    resident('After you.', 'No, please. After you.'),
  ],
});

/**
 * Settled is what remains when no other mood applies and the plot has reached at.osbrick. A town
 * that has been warned is caught before that and stays at usual for this speaker, so the talk
 * about the four hundred cards isn't heard then, however far the plot has come.
 */
const bigmouth = moods({
  usual: [
    resident('Psst. I know something about everyone in here.', 'They put it in writing.'),
    resident('The bird writes letters to Torvash. He sits three feet away.', "You didn't hear that."),
    resident('He writes back. With a little drawing.'),
  ],
  settled: [
    resident(
      'Psst. Every week for nine years Osbrick has mailed a card.',
      'TO WHOEVER COMES NEXT. I never knew where to take them.',
      "I think they're yours. There are four hundred.",
    ),
    resident('The first one says: HALT. The last one says: PLEASE.'),
  ],
  famous: [
    resident("Psst. There's mail for you. From strangers!", "I haven't read it. I've only tasted it."),
    resident('One of them was sweet.'),
  ],
  few: [
    resident(
      "I've got letters in here for people who don't come anymore.",
      "I can't swallow, and I can't spit them out.",
    ),
    resident('Psst. ...Never mind.'),
  ],
  mourning: [
    resident('He mailed a card this morning. To you.', "I'm not going to open it. I don't think you should, either."),
    resident("It isn't heavy. It just feels like it."),
  ],
  over: [
    resident('They want someone out there to read the news. LOUDLY.', "They asked ME. I'm so scared."),
    resident("I'm getting ready. Listen: news!", 'Was that loud?'),
  ],
});

/**
 * The lines about the screen need more than a plot at or past at.craftShow: Vexalon must not have
 * been killed or be off the air. If one of these fails, the plot alone decides between usual and
 * settled, so neither of those two may take the show for granted.
 */
const beautifulfish = moods({
  usual: [
    resident("This is my good side. I've been holding it since breakfast."),
    resident("One day a painter is going to walk in here. I'll be ready."),
    resident("You're in my light, darling."),
  ],
  settled: [
    resident("You have an artist's eyes. How would you paint me?", "Don't say baked."),
    resident('In oil? I said DO NOT say baked.'),
  ],
  famous: [
    resident('I saw you on the screen. From behind, darling, and running.', "It's brave, to have no good side at all."),
    resident('Next time, look over your shoulder. Like this.'),
  ],
  few: [resident("I can't hold it much longer.", "There's no one to hold it for."), resident('...')],
  mourning: [
    resident(
      'He did my portrait once. In gravel, by the road.',
      'I told him the nose was too big.',
      'It was exactly right.',
    ),
    resident("Please don't walk on it."),
  ],
  over: [
    resident(
      "All the pictures have been packed. I'm riding on top.",
      "I said I was fragile. They said: you're telling us!",
    ),
    resident("Out there they have LIGHT. From all sides! I'll need more sides."),
  ],
});

/**
 * With isWary set, few comes sooner: at the fifth kill counted in kills_brumewick, at the death of
 * a road dog, or once the town is warned. Four kills alone don't do it. These lines can therefore
 * be heard while the bar is still full, and they speak of Torvash rather than of empty seats.
 */
const redbird = moods({
  isWary: true,
  usual: [
    resident('Torvash never says a word. So I say them for him.', "I've got plenty."),
    resident("I heard his voice once. He'd dropped a barrel on his foot.", "It's a lovely voice."),
    resident('I keep hoping for another barrel.'),
  ],
  settled: [
    resident('Osbrick was in here! He ordered two of everything.', "For nine years I've watched that man order one."),
    resident('He left a tip! It said: BE NICE TO THE SMALL ONE.'),
  ],
  famous: [
    resident('When you fell off that thing on television, the whole bar screamed.', 'I did it for Torvash, too.'),
    resident("He'd like you to stop falling off things."),
  ],
  few: [
    resident("I don't know what he'd say.", "I always know what he'd say."),
    resident('I asked him. He only looked at the door.'),
  ],
  mourning: [
    resident("He turned two glasses upside down, and he hasn't said why.", "So I won't, either."),
    resident('...'),
  ],
  over: [
    resident("He SPOKE! He said: we'll open by the sea.", 'With his MOUTH! I fell off my stool!'),
    resident("So he doesn't need me for that anymore. I asked what I'm for, then.", 'He said: company.'),
  ],
});

/** What the owner would say. The bird at the bar says it. */
const torvash = moods({
  isWary: true,
  usual: [
    resident('Torvash says welcome. He says it with his left eyebrow.'),
    resident('Torvash says you look like a juice.', 'I say two.'),
    resident('Torvash says I talk too much.', "He didn't. But I could see it coming."),
  ],
  settled: [
    resident("Torvash says well done. It's about time someone played with Osbrick."),
    resident('Torvash says Gribb owes him for nine years of fries.', "He says it with a sigh. It isn't an angry sigh."),
  ],
  famous: [
    resident('Torvash bought a television. For the guests, he says.', 'He cried at the cake.'),
    resident('Torvash says it was the onions. We have no onions.'),
  ],
  few: [
    resident('Torvash has stopped polishing.', 'He says there are enough glasses.'),
    resident('Torvash says...', "...he'd rather not."),
  ],
  mourning: [resident("Torvash doesn't say anything."), resident('...')],
  over: [
    resident('Ask him yourself!', "He's saving it up. He says he's got four words left for today."),
    resident('Three.'),
  ],
});

/**
 * These are the words for when the music gets no reaction; g_punkhamster decides that. The first
 * talk under usual asks whether the thing will play again, which fits because usual is reached
 * from there only while nothing is playing. Few and mourning can be heard with a track running.
 */
const hamster = moods({
  usual: [
    resident('Is that thing going to play again? I only came here to knit.'),
    resident('People see the spikes and turn it up.', "It's not a look. I sat by the door, and there was a wind."),
    resident('Knit one. Drop one. Who DROPPED something?'),
  ],
  settled: [
    resident("You're the human? I thought you'd be louder."),
    resident('You can sit here. Bring your own quiet.'),
  ],
  famous: [
    resident("I like your show. There's a part where you look for a bolt, and no one talks.", 'More of that.'),
    resident('I turned off the explosions. Was there a story?'),
  ],
  few: [
    resident("It's quiet in here.", "I didn't mean like this."),
    resident("Someone turn it on. I won't say a thing."),
  ],
  mourning: [
    resident('He always shouted good evening from the door.', 'And I always said: not so loud.'),
    resident("It's past six."),
  ],
  over: [
    resident('The sea ROARS, they say. All night long.', "I packed eleven pairs of earplugs, and I'm going."),
    resident('The twelfth pair is for the sea.'),
  ],
});

/** The guests of the bar, by the tags that the room gives them. */
export const guests = {
  // Goes from the strongest reason to the weakest: fear, then the empty seat at the table, then
  // the mood. The checks run at each talk, so a change in the save is heard the next time he is
  // spoken to.
  g_vesto() {
    // The word 'vesto' picks both the save key state_brumewick_vesto and the matching outcome, so
    // he is scared on his own account and not because the dogs are. Returning here leaves his
    // pager untouched.
    if (areScared('vesto')) return resident("I don't see you!", "I really don't. Please keep it up.");
    // His moods are made without isWary and wouldn't notice a dead road dog, so it is caught here.
    // Unlike the couple, he has a single answer for it, which repeats and also stands in for his
    // words under mourning and over.
    if (isRoadDogDead())
      return resident("Someone hasn't picked up their cards.", "I can't see them. So they haven't moved.");
    // Reached only when he isn't scared and no road dog is dead. The call, not the function, is
    // returned, because the entry itself must give the lines.
    return vesto();
  },
  g_tarrelina: couple(tarrelina, missed.tarrelina),
  g_tarrak: couple(tarrak, missed.tarrak),
  g_hoppet: hoppet,
  g_bigmouth: bigmouth,
  g_beautifulfish: beautifulfish,
  g_redbird: redbird,
  // Answers the music if there is any and the mood allows it, and otherwise falls back on the
  // ordinary talk. The reactions have no pager, so the same one comes back for as long as the
  // track plays.
  g_punkhamster() {
    // 0 means silence, and 1 to 3 are the tracks by number, the same count that jukebox2 turns
    // into an index.
    const track = SAVE.data.n.state_brumewick_jukebox;
    // Grief and an emptied town come before the music. The last two tests are the ones mood uses,
    // with the same limit of 6, and should move together with it. With track 1 playing, 5 left in
    // area 's', Osbrick not doomed and nobody packing, hamster() lands on few and says it's quiet,
    // instead of shouting over the song.
    if (track === 0 || isOsbrickDoomed() || world.population_area('s') < 6) return hamster();
    // The quiet one is to his taste.
    return track === 2 ? resident("Shh. I'm listening.") : resident('MAKE IT STOP!', "I'm shouting! Now I'M doing it!");
  },
  // The dish comes before any mood, and torvash() is called only when there is nothing to hand
  // over. His pager therefore doesn't move while the dish is being offered.
  g_torvash() {
    // Gribb has left a dish here for the child.
    const isServed = SAVE.data.n.plot === at.evening && !SAVE.data.b.item_fast_food && !isOsbrickDoomed();
    // The plot must be exactly at.evening: one step earlier or later, and he is back to his moods.
    // This entry only reads item_fast_food, so the offer is repeated at every talk until that flag
    // is set elsewhere or the plot moves on.
    return isServed
      ? resident('Torvash says this is yours. Gribb paid for it.', 'Torvash wants that in writing.')
      : torvash();
  },
};

/**
 * One test for each track, in track order but counted from zero: isPlayed[0] belongs to Track 01.
 * They are functions so that the menu sees the save as it is when it opens. The last two compare
 * with >=, so every outcome numbered at or above the named one counts too, and the order of those
 * numbers matters.
 */
const isPlayed = [
  () => SAVE.data.b.sulli_performance,
  () => SAVE.data.n.state_foundry_swansong >= outcome.foundry_swansong.declined,
  () => SAVE.data.n.state_brumewick_trashprogress >= outcome.brumewick_trashprogress.free,
] as const;

/** Said by the player on the way through the deserted rooms, and otherwise by the voice that walks along. */
const aside = (rescued: string, ...usual: string[]) => (isRescue() ? think(rescued) : tell(...usual));

/**
 * Text that never changes is stored as it is, and text that depends on the save is a function.
 * Without the arrow, fast_food1 would read b.fryz once, when the module loads, and keep naming
 * that dish whatever happened later.
 */
export const bar = {
  fast_food1: () =>
    think(SAVE.data.b.fryz ? "You got the Flamin' Torvash.{#s/equip}" : 'You got the Slider Trio.{#s/equip}'),
  fast_food2: think("Your bag is full. It won't stay warm for long."),

  // It plays what the player has heard somewhere else.
  jukebox0: tell("The jukebox is dark. There's a coin in the tray, for whoever is next."),
  // The menu has the same four choices whatever the player knows, so a choice's place always
  // matches its track number. Unknown titles are masked, not left out: somebody who has only seen
  // the performance gets Track 01, ???, ??? and Cancel.
  jukebox1: () =>
    ask(
      aside('It still has power.', "A jukebox. It only plays what you've heard before."),
      'Play something?',
      isPlayed[0]() ? 'Track 01' : '???',
      isPlayed[1]() ? 'Track 02' : '???',
      isPlayed[2]() ? 'Track 03' : '???',
      'Cancel',
    ),
  // The last digit is the track, so this goes with isPlayed[0] being false. The arrow matters
  // because aside asks isRescue at once: made at load, the line would keep whichever voice was
  // right at that moment.
  jukebox1x1: () => aside("You don't know that one.", "MOOP, LIVE IN THE OUTLANDS, says the card. You weren't there."),
  // Goes with isPlayed[1], which turns true once state_foundry_swansong reaches declined. Until
  // then the menu shows ??? in second place.
  jukebox1x2: () => aside("You don't know that one.", "The card says: MOOP, AT HOME. He hasn't played it for you."),
  jukebox1x3: () =>
    aside("You don't know that one.", "GRIBB, says the card. There's tape over it: WHEN THE TRASH IS OUT."),
  jukebox1y: ['<32>{#p/human}{*}* (The needle comes down.){^40}{%}'],
  // For a jukebox that is already running, so the saved track must be 1, 2 or 3. At 0 the index
  // would be -1, and there would be no line to show.
  jukebox2() {
    // The save counts tracks from 1 and the lists below count from 0, so Track 03 is found at
    // index 2.
    const number = SAVE.data.n.state_brumewick_jukebox - 1;
    // Both lists have to stay in track order and of equal length, since one index serves either.
    // With 2 saved, number is 1, and the line is about Track 02 in both voices.
    const playing = isRescue()
      ? ['Track 01. You hum the bass.', "Track 02. You don't hum. It's better that way.", 'Track 03. You hum along.']
      : ['Track 01 is playing.', 'Track 02 is playing, very quietly.', 'Track 03 is playing. It grins.'];
    // The voice is chosen by the same test as the list, so that lines about what "you" hum are
    // thought by the player and the plain ones are told. Both lead to the same question.
    return ask(isRescue() ? think(playing[number]) : tell(playing[number]), 'Stop the music?');
  },
  // Those who listen: the couple, Punkhamster, Redbird, and somebody who has now heard all three.
  jukebox3a1: resident("They're playing our song, dear!"),
  jukebox3a2: resident("We've never heard it before.", 'But it is. I can tell.'),
  jukebox3b: resident('Oh, no. Here it...', "...That's lovely. There's hardly anything in it.", 'Turn it UP!'),
  jukebox3c: resident("Torvash doesn't dance.", "Look at his foot. No, DON'T look! It'll stop!"),
  jukebox3d: resident("Psst. That's all of them. You've played all three.", 'I told everyone you have taste. Quietly.'),
  // The same while they mourn, or wait for somebody.
  jukeboxMissing: {
    a1: resident('What a pretty song, dear.'),
    a2: resident('Leave it on. Someone may hear it, and come in.'),
    b: resident('You can leave it on. I can knit to that.'),
    c: resident("Torvash isn't listening. He's only standing near it."),
    d: resident("Psst. That's all of them. There isn't a fourth."),
  },

  // The first string is for a rescue and is thought; whatever follows it is told at other times.
  // Swapping the two would still compile, as both are plain strings.
  emptytable2: () => aside('You turn the cards over. It was a good hand.', 'The cards lie where they fell.'),
  // A seat that nobody sits on anymore.
  garbanzo: think('The seat is warm from the lamp.'),
};
