import { KintarImage, KintarStringData } from '#engine/assets';
import { KintarFont } from './font';
import { fontTransformer } from './metrics';

/** Solid blocks 6 pixels high, in place of letters: "a" is 4 pixels wide, "b" 6 and "c" 8, each with 1 pixel between. */
const METRICS =
  '8;0;0;8\r\n32;0;0;4;6;0;0;4;6\r\n97;4;0;4;6;0;0;5;6\r\n\r\n98;8;0;6;6;0;1;7;6\r\n99;14;0;8;6;0;0;9;6\r\n';

/** A loaded font. */
export async function tinyFont(metrics = METRICS): Promise<KintarFont> {
  const canvas = document.createElement('canvas');
  canvas.width = 22;
  canvas.height = 6;
  const context = canvas.getContext('2d')!;
  context.fillStyle = '#fff';
  context.fillRect(4, 0, 18, 6);
  const font = new KintarFont(
    new KintarImage(canvas.toDataURL()),
    new KintarStringData(`data:text/plain,${encodeURIComponent(metrics)}`, fontTransformer),
  );
  await font.load();
  return font;
}
