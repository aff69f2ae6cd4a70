// How people speak in the last fight: a bubble for each line, and a face.
import { faceNumber, type Portrayed } from '#content/common/speech/expressions';
import { heads } from '#content/common/speech/heads';
import { posed, type Said } from '#content/common/text/lines';

/** A speaker who wears their portrait on their neck. */
const portrayed =
  <Speaker extends Portrayed>(speaker: Speaker, width: number) =>
  (...lines: Said<Speaker>[]): string[] =>
    lines.map(([look, line]) => `<${width}>{#p/${speaker}}{#e/${speaker}/${faceNumber(speaker, look)}}{~}${line}`);

/** All who are there, in bubbles that have room for so many letters, and for so many of Osbrick's. */
export const voices = (width: number, large: number) => ({
  gribb: posed(heads.gribb, `<${width}>{#p/gribb}{#e/gribb`),
  morvena: portrayed('morvena', width),
  nereth: posed(heads.nereth, `<${width}>{#p/nereth}{#e/nereth`),
  orvald: portrayed('orvald', width),
  osbrick: portrayed('osbrick', large),
  tessop: posed(heads.tessop, `<${width}>{#p/tessop}{#e/tessop`),
  zimble: portrayed('zimble', width),
});

export const { gribb, morvena, nereth, orvald, osbrick, tessop, zimble } = voices(17, 15);
