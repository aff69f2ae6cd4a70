/** The member whose name has this number in it, such as `turnTalk3`. Past the last one it is the last one. */
export function numbered<Texts extends object, Name extends string, End extends string = ''>(
  texts: Texts,
  name: Name,
  number: number,
  end = '' as End,
): Texts[keyof Texts & `${Name}${number}${End}`] {
  let place = number;
  while (place > 0 && !(`${name}${place}${end}` in texts)) place--;
  return texts[`${name}${place}${end}` as keyof Texts & `${Name}${number}${End}`];
}
