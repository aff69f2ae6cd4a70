// What Tavrin says beside a killer on the walkways.
import { dark } from '../lines';

export const notes = {
  tavrin49: dark(['plain', 'They have hung lights in the sky. It was dark enough for us before.']),
  tavrin50: dark(['plain', 'Listen. The walkway hums in A. We had a song in A.']),
  tavrin51: dark(['plainClosed', 'You forgot how it ends. You said that you never would.']),
  // The three entries above are built once, as the module loads. This one is a function, so `dark`
  // runs only when somebody calls it.
  tavrin52: () =>
    dark(
      ['plain', 'When this lift was new, it played a waltz.'],
      ['plainClosed', 'You pressed every button, so that we heard all of it.'],
    ),
};
