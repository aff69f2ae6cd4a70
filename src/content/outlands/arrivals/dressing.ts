import { say, stepFromDoor, still } from '#content/common/stage';
import { isOver, isRescue } from '#content/common/story/run';
import { instance, type RoomKey } from '#framework';
import { SAVE } from '#game/save';
import { at, reminder } from '#game/story';
import { outlandsText } from '../text';

/** What happens when the player comes in, wherever that is, before the room itself begins. */
export function dressRoom(from: RoomKey, to: RoomKey): void | Promise<void> {
  if (from === 'w_zigzag' && SAVE.data.n.plot === at.longRoom) SAVE.data.n.plot = at.longRoomLeft;
  return wondersAbout(to) ? wonder(to) : undefined;
}

/** After everything, a player who comes back has the feeling that something is left to do. */
const wondersAbout = (room: RoomKey): boolean => {
  const { b, n } = SAVE.data;
  return (
    (room === 'w_annex' || room === 'w_alley4') && isOver() && !isRescue() && !b.oops && n.svr_adv < reminder.alley
  );
};

async function wonder(room: RoomKey): Promise<void> {
  if (room === 'w_alley4') instance('below', 'stalker')?.destroy();
  SAVE.data.n.svr_adv = reminder.alley;
  await still(async () => {
    await stepFromDoor();
    await say(...outlandsText.a_outlands.finaltext.a);
  });
}
