/** What is done with time, and what those say who are held in it. */
export const hypertext = {
  count: 'REBOOT IN $(x)',
  boot: 'REBOOTING...',
  init: 'READY',
  warn: 'WARNING...',
  file1saved: 'FILE 1 SAVED',
  file2saved: 'FILE 2 SAVED',
  file3saved: 'FILE 3 SAVED',
  file4saved: 'FILE 4 SAVED',
  file5saved: 'FILE 5 SAVED',
  file6saved: 'FILE 6 SAVED',
  file1loaded: 'FILE 1 LOADED',
  file2loaded: 'FILE 2 LOADED',
  file3loaded: 'FILE 3 LOADED',
  file4loaded: 'FILE 4 LOADED',
  file5loaded: 'FILE 5 LOADED',
  file6loaded: 'FILE 6 LOADED',
};
