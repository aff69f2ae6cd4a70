/** The welcome in the second room: a flower's, and then a better one. */
export const flower = {
  // The flower rises. First and second appearance begin alike; the second notices.
  zimble1: ['<25>{#p/zimble}{#f/5}* Thank you for choosing the Outlands!', '<25>{#f/9}* Crashing counts as choosing.'],
  zimble2: [
    // first time ever
    "<25>{#p/zimble}{#f/5}* I'm Zimble. I come free with every guest.",
    "<25>{#f/6}* You won't need the spanner. Contents: one child, one SOUL.",
    '<25>{#f/2}* Step one: hold it out where I can see it.',
  ],
  zimble3: [
    // second: broke off before anything happened
    "<25>{#p/zimble}{#f/8}* ...You've had this leaflet.",
    '<25>{#f/7}* You closed it halfway. I was reading aloud.',
    '<25>{#f/5}* From step one, then. Hold it out.',
  ],
  zimble4: [
    // third
    '<25>{#p/zimble}{#f/7}* Third leaflet. I think you collect them.',
    '<25>{#f/5}* You know step one.',
  ],
  zimble5: [
    // every later time
    '<25>{#p/zimble}{#f/6}* Hold it out.',
  ],

  // In the battle box. x2 brings the pellets, x1 sends them: keep some thirty letters between the two.
  zimble10: [
    '<18>{#p/zimble}{#f/6}Look, a whole one! Some models come without.',
    '<18>{#f/5}Step two: take it for a walk.',
  ],
  zimble11: ['<18>{#p/zimble}{#f/5}Step three: {#x2}samples! Stay where you are. {#x1}We deliver.'],
  zimble12: ['<18>{#p/zimble}{#f/5}{#x2}We called. You were out. {#x1}Try being in.'],
  zimble13: ['<18>{#p/zimble}{#f/8}{#x2}Third time. Nobody is out {#x1}three times.'],
  zimble14: 'Are we playing?', // written over zimble13, without codes
  zimble15: ['<18>{#p/zimble}{#f/0}{#v/1}Being hit counts as signing.'], // after the first hit
  zimble16: ["<18>{#p/zimble}{#f/7}{#v/1}No. You're only quick."], // after three volleys dodged
  zimble18: ['<18>{#p/zimble}{#f/0}{#v/1}Step four: shut your eyes and count to ten.'], // the ring closes

  // Broke off during the lesson: hit, not hit, and once more. Then zimble8, darkness, zimble17, the ring.
  zimble6: ['<25>{#p/zimble}{#f/5}* You! You walked off with my sample in you.'],
  zimble6a: ['<25>{#p/zimble}{#f/7}* Out three times. And then you moved away.'],
  zimble7: ["<25>{#p/zimble}{#f/6}* Twice now. It isn't even a long leaflet."],
  zimble8: ['<25>{#p/zimble}{#f/0}{#v/1}* I kept your place.'],
  zimble17: ['<18>{#p/zimble}{#f/0}{#v/1}Steps one to three: see last time.'],

  // From an earlier run. No lesson; afterwards he doesn't show himself here again.
  zimble9: [
    '<25>{#p/zimble}{#f/5}* You chose the Outlands! On purpose, this time.',
    "<25>{#f/8}* I'd give the lesson, but the management throws things.",
    "<25>{#f/6}{#v/1}* So I'll be close by. You might look.",
  ],
  zimble9c: [
    // after his defeat
    '<25>{#p/zimble}{#f/8}{#v/1}* ...',
    '<25>{#f/6}* No steps today. Go up.',
  ],

  // Killed many, then gave up. One of the seven stands in the middle: how far the player got.
  zimble9a: [
    '<25>{#p/zimble}{#f/6}{#v/1}* Last time you looked for me in every room.',
    '<25>{#f/2}* You left nobody\n  in the way.',
    '<25>{#f/10}* Only $(name) ever looked that hard.',
  ],
  zimble9a1: ['<25>{#p/zimble}{#f/6}{#v/1}* Cold, though. You gave up in the fog.'],
  zimble9a2: ['<25>{#p/zimble}{#f/6}{#v/1}* Still cold. You got as far as the brothers.'],
  zimble9a3: ['<25>{#p/zimble}{#f/6}{#v/1}* Getting warm. You were past the captain.'],
  zimble9a4: ['<25>{#p/zimble}{#f/2}{#v/1}* Warm. I could hear your boots in the lab.'],
  zimble9a5: ['<25>{#p/zimble}{#f/2}{#v/1}* Warmer! You had just switched off the television.'],
  zimble9a6: ['<25>{#p/zimble}{#f/2}{#v/1}* Hot. There was one lizard between us.'],
  zimble9a7: ['<25>{#p/zimble}{#f/13}{#v/1}* Burning. There was one door. One.'],
  zimble9a8: ['<25>{#p/zimble}{#f/0}{#v/1}* You always stop before you find me.'],
  zimble9b: [
    // killed everybody, to the end
    '<25>{#p/zimble}{#f/8}{#v/1}* We were out, $(name). I had hands again.',
    '<25>{#f/13}* You were holding one. And you let go.',
  ],

  // The fireball. She glides in beside the battle box; no portrait, her figure talks.
  zimble19: ['<18>{#p/morvena}Go home, whoever you are. Somebody is waiting up for you.'], // to the flower
  zimble20: [
    // to the child
    '<18>{#p/morvena}Now then. Are you in one piece? Very nearly.',
    '<18>Very nearly is no trouble. Hold still.',
  ],
  zimble22: [
    // in the room, healed
    '<25>{#p/morvena}{#f/6}* There. That fire was for my kettle. Tea will be late.',
    "<25>{#f/13}* I'm Morvena. I look after the Outlands, and whoever lands in them.",
    '<25>{#f/15}* Every month I unpack a drone. Flour, mostly.',
    "<25>{#f/14}* You're the first thing in one that blinked.",
    "<25>{#f/10}* Come along, traveler. It's three spoonfuls of patience from here.",
  ],
  zimble21: [
    // in a later run: no flower, no fire, and she is early
    '<25>{#p/morvena}{#f/16}* There you are.\n* I had my coat on before you crashed.',
    "<25>{#f/13}* I'm Morvena.\n* Have I said this?\n* I've said this.",
    '<25>{#f/10}* Lift your boots at the third slab, traveler. You trip there.',
  ],
};
