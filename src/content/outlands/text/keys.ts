export const k_coffin = { name: 'Sock Drawer Key', description: (): string => '' };
