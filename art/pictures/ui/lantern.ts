import { Canvas } from '#art/kit';

/** A storm lantern that somebody keeps lit. */
export const lantern = (): Canvas =>
  new Canvas(16, 18).rows(0, 0, [
    '......oooo......',
    '.....on..Fo.....',
    '....on....Fo....',
    '....o.oooo.o....',
    '....ooaaproo....',
    '...ooaapprroo...',
    '...oooooooooo...',
    '..okyyyyyyyyao..',
    '..oyyykwwkyyao..',
    '.okyykwwwwkyyao.',
    '.okyywwwwwwyyao.',
    '.okyywwwwwwyyao.',
    '.oyyykwwwwkyyao.',
    '..oyyykwwkyyao..',
    '..oayyyyyyyaao..',
    '...oooooooooo...',
    '..oaapppppprro..',
    '..oooooooooooo..',
  ]);
