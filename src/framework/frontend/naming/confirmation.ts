// The chosen name grows and trembles until the player stands by it.
import { content, sounds } from '#assets';
import { KintarNavigator } from '#engine/input';
import { KintarObject, KintarRectangle } from '#engine/scene';
import { events, game, renderer, rooms, spawn } from '#game/core';
import { languageControls, systemsText } from '#game/texts';
import { fastAssets } from '../../overworld/travel/fast-assets';
import { addMenu } from '../../widgets/add-menu';
import { createBackground } from '../../widgets/backdrop';
import { menuChoice, menuText } from '../../widgets/menu-text';
import { nudge } from '../../widgets/nudge';
import { frontEnd, mayChooseName } from '../state';
import { beginRun } from './new-run';

/** How far apart the rows of a reply are: signs are higher than letters. */
const ROW = 16;

const { name } = frontEnd;
const { shake } = name;

const key = () => languageControls.nameValueTranslator(name.value);

/** Whether the name belongs to somebody of the story, and can't be chosen. */
const refused = () =>
  languageControls.nameChoiceRestrictions.includes(languageControls.nameValueTranslator(name.value_true));

function reply(): string {
  if (!mayChooseName()) return systemsText.menu.confirm2;
  const said = languageControls.nameChoiceCameos[key()];
  return said === undefined ? systemsText.menu.confirm1 : languageControls.textFormat(said, 24, true);
}

const question = menuText(() => 180 + nudge('nameConfirmX'), 64, reply, { spacing: { y: 2 } });
question.on('tick', () => {
  const [font, size] = (mayChooseName() && languageControls.nameChoiceFonts[key()]) || [];
  question.fontFamily = font;
  question.fontSize = size;
});

/** Where the name starts: where it was given, or right below a longer reply. */
const start = () => Math.max(57, 32 + ROW * reply().split('\n').length) + languageControls.nameValueY;

const tremble = () => (Math.random() - 0.5) * shake.value;

const nameText = menuText(320, 114, () => name.value_true, { anchor: { x: 0 } });
const offset = nameText.offsets[0];
nameText.on('pre-render', () => {
  offset.set(tremble(), tremble());
  nameText.rotation.value = tremble();
});

const answers = new KintarObject({
  objects: [
    question,
    menuChoice({
      x: () => 146 + nudge(refused() ? 'nameGoBackX' : 'nameNoX'),
      y: 404,
      words: () => (refused() ? systemsText.menu.confirm3 : systemsText.general.no),
      menu: 'frontEndNameConfirm',
      entry: 'no',
    }),
    menuChoice({
      x: () => 460 + nudge('nameYesX'),
      y: 404,
      words: () => (refused() ? '' : systemsText.general.yes),
      menu: 'frontEndNameConfirm',
      entry: 'yes',
    }),
  ],
});
answers.on('tick', () => {
  answers.alpha.value = game.input ? 1 : 0;
});

const dawn = new KintarRectangle({ alpha: 0, fill: 0xffffff, size: { x: 320, y: 240 } });

const goBack = () => (mayChooseName() ? 'frontEndName' : 'frontEndLoad');

const confirmation = new KintarNavigator<'no' | 'yes'>({
  grid: () => (refused() ? [['no']] : [['no'], ['yes']]),
  next(menu) {
    if (menu.selection() !== 'yes') return goBack();
    void depart();
    return undefined;
  },
  prev: goBack,
  objects: [
    createBackground(),
    new KintarObject({ fontFamily: content.fKorrisoft, fontSize: 16, objects: [answers, nameText] }),
    dawn,
  ],
});

confirmation.on('from', () => {
  confirmation.setpos();
  dawn.alpha.value = 0;
  shake.value = 0;
  nameText.scale.set(1);
  nameText.position.set(160, start());
  void shake.modulate(renderer, 4000, 2);
  void nameText.scale.modulate(renderer, 4000, 3.4);
  void nameText.position.modulate(renderer, 4000, { y: 115 });
});
addMenu('frontEndNameConfirm', confirmation, { shown: true });

/** Everything turns white, and the run begins. */
async function depart(): Promise<void> {
  game.input = false;
  // The old run's place is no longer needed, unless it is where the new one begins.
  const first = rooms.of(spawn).preload;
  for (const asset of fastAssets()) if (asset !== first) asset.unload();
  void first.load();
  frontEnd.menuMusic?.stop();
  const cymbal = sounds.cymbal.instance(renderer);
  await dawn.alpha.modulate(renderer, 5000, 1);
  cymbal.stop();
  beginRun();
  events.fire('spawn');
}
