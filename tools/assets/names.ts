/** How a key begins, before the thing's own name: with its kind, then the figure or shop, or the area's letter. */
const before =
  /^(?:(?:ibc|idc|ioc|is)[A-Z][a-z]+(?=[A-Z\d])|io[no][ACFOS](?=[A-Z\d])|i[a-z]{0,2}(?=[A-Z\d_])|a[msv]|f(?=[A-Z]))/;

/** A file's name without its hash: "arm2Helmet" for ibcNerethArm2Helmet, "mailbox" for iooSMailbox. */
export function baseName(id: string): string {
  const key = id.replace(/^.*\//, '').replace('$info', '');
  const name = key.replace(before, '');
  // Fonts and runs of capitals stay as they are.
  return /^f[A-Z]/.test(key) ? name : name.replace(/^[A-Z](?![A-Z])/, first => first.toLowerCase());
}
