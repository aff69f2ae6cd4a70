import { typer } from '#game/core';
import { SAVE } from '#game/save';
import { systemsText } from '#game/texts';
import { commonText } from '../text';

/** Lets texts call somebody by their name, and by its small and capital letters. */
function setName(variable: string, name: string, small = name.toLowerCase(), capital = name.toUpperCase()): void {
  typer.variables[variable] = name;
  typer.variables[`${variable}l`] = small;
  typer.variables[`${variable}u`] = capital;
}

export function updateName(): void {
  const { name } = SAVE.data.s;
  const { mystery2, mystery2l, mystery2u } = systemsText.general;
  if (name) setName('name', name);
  else setName('name', mystery2, mystery2l, mystery2u);
}

/** The player's name on television, which they choose in Halcyra. */
export function updateMoniker(): void {
  const forms = commonText.a_common.moniker[SAVE.data.n.state_halcyra_moniker];
  for (const [index, form] of forms.entries()) setName(`moniker${index + 1}`, form);
}
