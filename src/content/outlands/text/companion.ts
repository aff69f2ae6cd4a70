import { later, none } from './unwritten';

export const companion = {
  tavrin0: none,
  tavrin1: later,
  tavrin2: later,
  tavrin2b: later,
  tavrin3: none,
  tavrin4: none,
  noticereturn: none,
  noticestart: none,
  noticedummy: none,
  latetavrin: later,
  latemorvena1: none,
  latemorvena2: none,
  darkmorvenacall: none,
};
