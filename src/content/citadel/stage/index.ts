// What several scenes of the Citadel play with.
export {};
