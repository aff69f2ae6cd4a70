/** The damage of the bullets of guards, Zeffa, Sorvak and Somnard. */
export const DAMAGE = 5;

/** The damage of the bullets of Fulgrin, Zenthra and Blushwing, who live on the walkways. */
export const MILD = 4;
