/*
 * Types the last words onto the stage of the lost game and resolves when they have been read. The
 * typer, its sounds and the key handlers all hang on that stage, since the game's own renderer has
 * been stopped. Handlers and keys are connected before the typing starts, and the keys are let go
 * once it is over.
 */
import { content, soundMixer } from '#assets';
import { KintarText, KintarTyper } from '#engine/text';
import { events, keys, rng, speech } from '#game/core';
import { SAVE } from '#game/save';
import { formatter, punctuation, systemsText } from '#game/texts';
import { world } from '../../run/world';
import { pseudoHeaderer } from '../../speech/headers';
import { hurry, skipLine } from '../../speech/reading';
import type { Stage } from '.';
import { soundPastMixers } from './sound';

/** Holds what is said under the title of a lost game. */
export const createLastWords = (): KintarText =>
  new KintarText({
    fill: 0xffffff,
    fontFamily: content.fKorrimono,
    fontSize: 16,
    position: { x: 80, y: 162 },
    priority: 1,
    spacing: { x: 1, y: 5 },
    stroke: -1,
  });

/** Orvald speaks, who doesn't know whether he is heard. */
export async function hearVoice(stage: Stage, isFirst: boolean): Promise<void> {
  const { archive } = world;
  // Only the settings of the preset's first voice are used, as its audio is replaced below.
  // Without a voice, gain and rate fall back to 1.
  const [voice] = speech.presets.of(archive ? 'human' : 'orvald').voices[0] ?? [];
  const audio = archive ? content.avNarrator : content.avOrvald;
  const typer = new KintarTyper({
    formatter,
    interval: archive ? 2 : 4,
    name: 'death',
    punctuation,
    renderer: stage,
    sounds: [soundPastMixers(soundMixer, { ...voice, audio })],
    variables: names(),
  });
  const text = createLastWords();
  typer.on('header', pseudoHeaderer);
  typer.on('read', () => {
    events.fire('read', typer, typer.lines);
  });
  typer.on('text', words => {
    text.content = words;
  });
  const letGo = takeKeys(stage, typer);
  stage.attach('menu', text);
  // The first time, all of it has to be heard.
  await typer.text(...chooseLines(archive).map(line => `<20>${isFirst ? '{*}' : ''}${line}`));
  stage.detach('menu', text);
  letGo();
}

function chooseLines(archive: boolean): readonly string[] {
  const { death0, death1, death2, death3, death4, death5 } = systemsText.battle;
  // The draw gives 0 to 4, so a 2 picks death3. In the archive nothing is drawn, and the random
  // stream stays where it was.
  return archive ? death0 : [death1, death2, death3, death4, death5][rng.dialogue.int(5)];
}

function names(): Record<string, string> {
  const { mystery2, mystery2l, mystery2u } = systemsText.general;
  const { name } = SAVE.data.s;
  return name
    ? { name, namel: name.toLowerCase(), nameu: name.toUpperCase() }
    : { name: mystery2, namel: mystery2l, nameu: mystery2u };
}

/** The keys go on with the text, as in any dialogue, until they are let go. */
function takeKeys(stage: Stage, typer: KintarTyper): () => void {
  const read = () => typer.read();
  const skip = () => skipLine(typer);
  // Runs on each tick, so holding the menu key keeps hurrying the text.
  const rush = () => {
    if (keys.menuKey.active()) hurry(typer);
  };
  // The caller has taken its restart handler off this key by now, so a press only reads on.
  keys.interactKey.on('down', read);
  keys.specialKey.on('down', skip);
  stage.on('tick', rush);
  return () => {
    keys.interactKey.off('down', read);
    keys.specialKey.off('down', skip);
    stage.off('tick', rush);
  };
}
