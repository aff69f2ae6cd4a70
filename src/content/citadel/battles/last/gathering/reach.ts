import { holdBack, saveEnding } from '#content/common/stage';
import { SAVE } from '#game/save';
import { trueEnding } from '#game/story';

/** Notes how far the scene has come. Until a save has worked there is nothing to come back to, and nothing is stored. */
export function reach(stage: number): void {
  const { n } = SAVE.flag;
  const note = () => {
    n.pacifist_marker = stage;
  };
  if (n.pacifist_marker > trueEnding.none) note();
  else saveEnding('c_exit', note);
  if (n.pacifist_marker === trueEnding.none) holdBack('pacifist_marker');
}
