// The player has said yes to Orvald. What follows is the same, whether it was just now or before a reload.
import { hyper_pacifist } from '../../story';
import { neutral0 } from '../calls';
import { bad, sendHome } from '../rewind';
import { lieDown } from './seventh-bed';

export async function stay(): Promise<void> {
  await bad();
  // A player who has friends everywhere is still asked to sleep. All others go home, and don't come back from there.
  if (!hyper_pacifist()) {
    await sendHome();
    return neutral0();
  }
  await lieDown();
}
