// Where Gribb, Sullimoop and others wait for the player, for a while.
import { picture } from '#content/common';
import { type Arrivals, pictureWith, turnInTalks } from '#content/common/stage';
import { hasGribbLeftPosts, haveAllFled, isKillingRoute, isOsbrickDoomed } from '#content/common/story/run';
import type { PlainPoint } from '#engine/core';
import { FEET, type KintarCharacter, KintarHitbox, type Metadata } from '#engine/scene';
import { player, roomKills, type Tag, temporary } from '#framework';
import { renderer } from '#game/core';
import { SAVE } from '#game/save';
import { at } from '#game/story';
import { hangShards } from '../scenes/shards';
import { wakeStatue } from '../scenes/statue';
import { keepPlaying } from '../scenes/stereo';
import { placeCaretaker } from '../scenes/tunnel';
import { showCity } from '../scenes/view';
import { dressFront } from '../scenes/visit/door';
import { comeIn } from '../scenes/visit/kitchen';
import { post } from '../stage/people';
import { plays } from '../stage/things';
import { foundryStates } from '../states';
import { isGribbPosted } from '../story';

/** Gribb stands at one of his posts, and turns to a player who talks to him. */
function postGribb(position: PlainPoint, talk: Metadata, size: PlainPoint, tag: Tag): KintarCharacter {
  const gribb = post('gribb', { position, size, tag, talk });
  turnInTalks(gribb);
  return gribb;
}

/** The ferry bird waits on the player's side of the gap. */
function landBird(): void {
  // `isAway` reads the saved room anew at each call, so it serves both for the check on entering
  // and for the one on every tick.
  const { n, s } = SAVE.data;
  const isAway = () => s.state_foundry_deathroom === 'f_bird';
  // The bird comes only once the plot is past the plank, and not while it stands exactly at
  // `captainHunts`.
  if (haveAllFled() || isKillingRoute() || n.plot <= at.plank || n.plot === at.captainHunts || isAway()) return;
  const bird = new KintarHitbox({
    anchor: 0,
    metadata: plays('birdcheck'),
    position: { x: player.x > 750 ? 1360 : 140, y: 140 },
    size: { x: 20, y: 20 },
  });
  // The side is chosen once, on arrival: a player who enters at x = 800 finds the bird at 1360,
  // one at x = 300 finds it at 140.
  bird.attach(picture('ionFBird', { active: true, anchor: FEET }));
  bird.on('tick', () => {
    // Takes the bird out of the room as soon as the story places it elsewhere, even while the
    // player is still here.
    if (isAway()) renderer.detach('main', bird);
  });
  // Kept in the state of the room, so that other code can get hold of this same bird.
  foundryStates.room('f_bird').bird = temporary(bird, 'main');
}

/** The frame that shows Drogmel's pod empty. */
const EMPTY = 6;

export const figures: Arrivals = {
  f_hub() {
    const pod = pictureWith('bbox');
    if (pod) pod.index = EMPTY;
  },
  f_telescope() {
    // A single kill in this room is enough to keep Gribb away, whatever the plot says.
    const isWelcome = !hasGribbLeftPosts() && !isOsbrickDoomed() && roomKills().f_telescope < 1;
    if (SAVE.data.n.plot < at.tibbra && isWelcome)
      postGribb({ x: 135, y: 105 }, plays('sandinter'), { x: 25, y: 5 }, 'telescoper');
  },
  f_gribb() {
    // If he isn't posted, `sand` is left as it was, not cleared.
    if (isGribbPosted())
      foundryStates.room('f_gribb').sand = postGribb(
        { x: 240, y: 100 },
        plays('spookydate'),
        { x: 20, y: 10 },
        'gribber',
      );
  },
  f_bird: landBird,
  f_error: hangShards,
  f_statue: wakeStatue,
  f_tunnel: placeCaretaker,
  f_sullimoop: keepPlaying,
  f_view: showCity,
  f_kitchen: comeIn,
  f_nereth: dressFront,
};
