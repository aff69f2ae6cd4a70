const picture = document.getElementById('splash');

/** Shows the waiting picture until something has come that there is nothing to show without. */
export async function lampUntil(work: Promise<unknown>): Promise<void> {
  picture?.setAttribute('visible', '');
  try {
    await work;
  } finally {
    picture?.removeAttribute('visible');
  }
}
