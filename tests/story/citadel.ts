// The way through the Citadel, to what the king asks at its end.

import { at, rewound } from '#game/story';
import type { Traveler } from '../driver/traveler';

/** Walks through the city with the king. He avoids killers, who look for the switches in his house. */
export async function meetKing(you: Traveler): Promise<void> {
  if (you.intent === 'kill') {
    await you.goTo([720, 200], [920, 200]);
    await you.enter('c_orvald_orvald');
    await you.ask(['trivia', 'c_aa_underwear']);
    await you.enter('c_orvald_kitchen');
    await you.ask(['trivia', 'c_ak_teacheck']);
    await you.enter('c_courtyard');
    // Tavrin holds their hand through the rest of the city.
    await you.walk({ trigger: ['teleport', 'c_alley'] });
    await you.arrive('c_elevator2');
  } else while ((await you.place()).plot < at.kingWalks) await you.runOn();
  await you.enter('c_courtroom');
}

async function beJudged(you: Traveler): Promise<void> {
  await you.goTo([740, 170]);
  while ((await you.place()).plot < at.judgement) await you.runOn();
  await you.enter('c_road2');
}

/** Finds the door behind the throne. */
export async function openThrone(you: Traveler): Promise<void> {
  await you.enter('c_throneroom');
  await you.ask(['trivia', 'warningsign']);
  await you.game.ticks(30);
}

/** What the player sees and can do in the flower's finale. */
const look = ({ game }: Traveler) =>
  game.ask(({ atlas, battler, game, hyper, SAVE, typer }) => {
    // Each round starts with new HP, and the sun takes more at once than a heart has in any of them.
    if (hyper.arena.group) {
      SAVE.data.n.hp = Infinity;
      battler.invulnerable = 99;
    }
    const isIdle = atlas.target !== null && typer.mode === 'idle';
    return {
      reads: isIdle && typer.autonext === 0 && game.text !== '',
      fights: game.movement && hyper.arena.group !== undefined,
      hasHeart: game.movement && Boolean(battler.SOUL.parent),
      /** Whether there are lines that carry the heart up into the sun. */
      rises: battler.SOUL.metadata.color === 'purple' && battler.line.pos.y < battler.box.size.y / 2,
      stage: SAVE.flag.n.neutral_zimble_stage,
      text: game.text,
    };
  });

/** Stays with the king, and survives the flower's finale by holding the arrows in turn and reading on. */
export async function outlastFlower(you: Traveler): Promise<void> {
  const { game } = you;
  await openThrone(you);
  await you.enter('c_road3');
  await you.walk({ trigger: ['teleport', 'c_exit'] });
  let held = 'ArrowUp';
  for (let step = 0; ; step++) {
    const now = await look(you);
    if (now.stage >= rewound.over) break;
    await game.release(held);
    if (now.reads) await game.press('KeyZ');
    else if (now.stage === rewound.found) await game.press('ArrowRight', 'KeyZ');
    else if (now.fights && now.rises) await game.press('ArrowDown');
    else {
      if (now.fights) held = ['ArrowLeft', 'ArrowUp', 'ArrowRight', 'ArrowDown'][Math.floor(step / 3) % 4];
      else if (now.hasHeart) held = step % 5 ? 'ArrowRight' : step % 2 ? 'ArrowUp' : 'ArrowDown';
      else held = 'ArrowUp';
      await game.hold(held);
    }
    await game.ticks(10);
  }
  await game.release(held);
}

/** Says yes to the king, and wakes up in the archive: whoever has hurt nobody is welcome there. */
export async function stay(you: Traveler): Promise<void> {
  await outlastFlower(you);
  await you.read();
}

export const road = [meetKing, beJudged];
