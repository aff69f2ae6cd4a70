import { say } from '#content/common/stage';
import { isKillingRoute } from '#content/common/story/run';
import { brumewickText } from '../../text';

const { mourned } = brumewickText.a_brumewick;

/** What there is to say of a guard who has been killed. Beside Tavrin nobody says it. */
export const mourn = async (guard: keyof typeof mourned): Promise<void> => {
  if (!isKillingRoute()) await say(...mourned[guard]);
};
