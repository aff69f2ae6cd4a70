import { bridge } from './bridge';
import { wayIn } from './way-in';
import { ways } from './ways';

export const calls = {
  ...bridge,
  ...wayIn,
  ...ways,
  /** Osbrick, who is thought to be dead, still keeps his voice down. */
  secretcall: [
    '<32>{#p/event}{#s/phone}* Ring, ring...',
    '<18>{#p/osbricknt}HELLO, HUMAN! NOBODY AGAIN!',
    '<18>NOBODY KNOWS WHERE YOU ARE.',
    '<18>NOBODY THINKS YOU ARE LONELY.',
    '<18>REGULATION ONE: EAT SOMETHING. THEN BE NICE.',
    '<32>{#p/event}{#s/equip}* Click...',
  ],
};
