/** What Sullimoop says in his bubble. */
const says = (...lines: string[]) => lines.map((line, index) => `<14>${index ? '' : '{#p/sullimoop}'}{~}${line}`);

/** Sullimoop, a ghost who lies in the way and talks like a message on an answering machine. */
export const sullimoop = {
  name: '* Sullimoop',
  act_check: ["<32>{#p/story}* SULLIMOOP - ATK 5 DEF 4\n* Can't come to the fight right now."],
  act_check2: ['<32>{#p/story}* SULLIMOOP - ATK 5 DEF 4\n* On hold. Only cheer gets through, and slowly.'],
  act_check3: ['<32>{#p/story}* SULLIMOOP - ATK 5 DEF 4\n* Dressed for company, just in case.'],
  act_check4: ['<32>{#p/story}* SULLIMOOP - ATK 5 DEF 4\n* Playing your messages again.'],
  checkTalk: says("You're reading about me. It's short."),
  silentTalk: says('...'),
  awkwardTalk: says("I don't know which button that is."),
  deadTalk: says('Oh. Is this where I fall over?'),
  idleTalk1: says("I'm not fighting. I'm in the way."),
  idleTalk2: says("You needn't hold the line."),
  idleTalk3: says('Most people have gone by now.'),

  cheer0: ["<32>{#p/human}* (You say you're sorry.)", "<32>{#p/story}* He'll get back to you."],
  // Once he has been told often enough.
  cheer0b: ["<32>{#p/human}* (You say you're sorry.)", "<32>{#p/story}* Something clicks. He's back on the line."],
  consoleTalk1: says("That was kind. I'll hear it again later."),
  consoleTalk2: says('Go on. Or stop. But go on.'),
  consoleTalk3: says("I'm not cross. I'm just over here."),

  cheer1: [
    '<32>{#p/human}* (You make a face.)',
    '<32>{#p/story}* Sullimoop looks at it for a while, and then asks if it hurts.',
  ],
  cheerTalk1: says("For me? I'll put it where it's dry."),
  status2: ['<32>{#p/story}* The corridor feels a little wider. He says that was him.'],
  cheer2: [
    '<32>{#p/human}* (You make the other face.)',
    '<32>{#p/story}* You hear something. It might be a laugh behind a door.',
  ],
  cheerTalk2: says('Oh. That one got in.'),
  status3: ["<32>{#p/story}* Something hummed for a second. He'd like to know who it was."],
  // Sullimoop begins to cry (x1), the tears become a hat (x2), and then they stop (x3).
  cheerTalk3: says(
    'Slower, please. I get dizzy.',
    "{#x1}Here come the tears. Don't mind them.",
    "{#x2}They needn't always go down...",
    "{#x3}There. It's a hat.",
  ),
  status3a: ['<32>{#p/story}* Sullimoop is wearing a hat. It drips, but only in the back.'],
  cheer3: ['<32>{#p/human}* (You clap.)', '<32>{#p/story}* The corridor claps, too. He thanks you both.'],
  cheerTalk4: says('That was the whole show. You stayed.'),

  flirt1: ['<32>{#p/human}* (You say the corridor is lucky.)', "<32>{#p/story}* He's happy for the corridor."],
  flirtTalk1: says("I'll tell it you called."),
  status4: ['<32>{#p/story}* Sullimoop thinks that over, in case it was about him.'],
  flirt2: ['<32>{#p/human}* (You say he glows.)', '<32>{#p/story}* He checks. He does.'],
  flirtTalk2: says('I thought I had left something on.'),
  status5: ["<32>{#p/story}* It's a little warmer in here. He hopes nobody has to pay for it."],
  flirt3: [
    "<32>{#p/human}* (You say you'd know that voice anywhere.)",
    "<32>{#p/story}* He tries another one. It's the same voice.",
  ],
  flirtTalk3: says('Was it the beep?'),
  status5a: ['<32>{#p/story}* Sullimoop is humming. It turns out he knows a cheerful one.'],
  flirt4: [
    '<32>{#p/human}* (You offer him your arm.)',
    "<32>{#p/story}* He says it's a lovely arm. He'd go right through it.",
  ],
  flirtTalk4: says("You're warm. Is that usual?"),

  threat: [
    '<32>{#p/human}* (You shout at him to move.)',
    "<32>{#p/story}* He says he'd love to. He is still in the way, but sorry.",
  ],
  insultTalk1: says('Oh. Yes. Thank you for calling.'),
  insultTalk2: says('You said. I wrote it down.'),
  insultTalk3: says('I have that one already.'),
  insultTalk4: says('There is no more room on the tape.'),
  suck: [
    '<32>{#p/human}* (You say the hat is silly.)',
    "<32>{#p/story}* He says you're right. The hat comes off by itself.",
  ],
  sincere: [
    '<32>{#p/human}* (You say the hat suits him.)',
    '<32>{#p/story}* One more tear. It goes up and joins the brim.',
  ],
  sincereTalk: says('I made it so somebody would say that.'),

  status1: ["<32>{#p/story}* Sullimoop isn't at home. He is here."],
  status6: ["<32>{#p/story}* It's a quiet corridor. He is the quietest part of it."],
  status7: ['<32>{#p/story}* Sullimoop has room for some cheer. He would never ask.'],
  status8: ['<32>{#p/story}* Something drips. He blames the roof. A little cheer would fix it.'],
  status9: ["<32>{#p/story}* Sullimoop isn't taking messages. Cheer him anyway, until one gets through."],
  status10: ['<32>{#p/story}* Some cheer would do him good. So would some more.'],
};
