// How people speak in the last fight: a bubble for each line, and a face.
import { faceNumber, type Portrayed } from '#content/common/speech/expressions';
import { heads } from '#content/common/speech/heads';
import { posed, type Said } from '#content/common/text/lines';

/** Somebody who wears their portrait on their neck. */
const portrayed =
  <Speaker extends Portrayed>(speaker: Speaker, width = 17) =>
  (...lines: Said<Speaker>[]): string[] =>
    lines.map(([look, line]) => `<${width}>{#p/${speaker}}{#e/${speaker}/${faceNumber(speaker, look)}}{~}${line}`);

export const morvena = portrayed('morvena');
export const orvald = portrayed('orvald');
export const osbrick = portrayed('osbrick', 15);
export const zimble = portrayed('zimble');

export const gribb = posed(heads.gribb, '<17>{#p/gribb}{#e/gribb');
export const nereth = posed(heads.nereth, '<17>{#p/nereth}{#e/nereth');
export const tessop = posed(heads.tessop, '<17>{#p/tessop}{#e/tessop');
