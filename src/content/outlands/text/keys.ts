import { later } from './unwritten';

export const k_coffin = { name: 'Sock Drawer Key', description: later };
