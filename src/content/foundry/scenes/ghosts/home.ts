// Who is at Sullimoop's place: he himself on the evening to which he has invited nobody, and his cousins after the end.
import type { PictureKey } from '#assets';
import { picture } from '#content/common';
import { aboveBox, sayBelow, still } from '#content/common/stage';
import type { PlainPoint } from '#engine/core';
import { FEET, type KintarCharacter, KintarHitbox } from '#engine/scene';
import { player, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { outcome } from '#game/story';
import { post } from '../../stage/people';
import { plays } from '../../stage/things';
import { foundryStates } from '../../states';
import { ghostpartyCondition } from '../../story';
import { isEvening, isHostAbout } from '../../story/host';
import { foundryText } from '../../text';

/** At Sullimoop's computer, with his back to the room; or behind the far end of his sofa. */
const desk = { x: 222, y: 100 };
const sofa = { x: 230, y: 136 };
/** From here the player can be seen together with him, above what he says. */
const THRESHOLD = 208;

export async function enterHome(): Promise<void> {
  const home = foundryStates.room('f_sullimoop');
  const isParty = ghostpartyCondition();
  home.finalghost = isParty ? celebrate() : undefined;
  const isIn = isHostAbout() && (isParty || !isEvening('over'));
  home.moopie = isIn ? welcome(isParty) : undefined;
  if (home.moopie && isEvening('none')) await greet(home.moopie);
}

const welcome = (isParty: boolean) =>
  isParty
    ? post('sullimoop', { position: sofa, talk: plays('mooptouch') })
    : post('sullimoop', { face: 'up', position: desk, talk: plays('mooptouch') });

async function greet(host: KintarCharacter): Promise<void> {
  const { face } = host;
  SAVE.data.n.state_foundry_moopdate = outcome.foundry_moopdate.running;
  await still(async () => {
    await Promise.all([renderer.pause(1000), player.walk(renderer, 3, { y: THRESHOLD })]);
    host.face = 'left';
    await renderer.pause(650);
    await aboveBox(() => sayBelow(...foundryText.a_foundry.moopdate1()), THRESHOLD, 50);
    host.face = face;
  });
}

/** Seats a guest who has a body. `lap` shifts the picture away from the place where the guest can be spoken to. */
function seat(
  tag: 'f_vexalon' | 'f_maddummy' | 'f_doll',
  key: PictureKey,
  position: PlainPoint,
  lap: Partial<PlainPoint> = {},
): void {
  const body = new KintarHitbox({
    anchor: FEET,
    metadata: { ...plays('npc', tag), tags: [tag] },
    objects: [picture(key, { anchor: FEET, position: lap })],
    position,
    size: { x: 20, y: 8 },
  });
  temporary(body, 'main');
}

/**
 * Seats the guests of the party after the end, and gives Ghastrel, who looks after the music. The way from the fridge
 * to the middle of the floor stays free for those who lie down there.
 */
function celebrate(): KintarCharacter {
  seat('f_vexalon', 'iocVexalonSeriouspose', { x: 80, y: 170 });
  seat('f_maddummy', 'ionODummyGlad', { x: 157, y: 179 }, { x: 22, y: -6 });
  seat('f_doll', 'iooAMoneyMew', { x: 118, y: 150 });
  return post('finalghost', {
    face: 'up',
    position: { x: 190, y: 94 },
    tag: 'f_ghastrel',
    talk: plays('npc', 'f_ghastrel'),
  });
}
