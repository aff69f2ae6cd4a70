/** A signal that comes once. It can be awaited, and unlike a promise it tells whether it has come. */
export class Vow {
  active = true;
  callbacks: (() => void)[] = [];

  confirm(): void {
    if (!this.active) return;
    this.active = false;
    for (const callback of this.callbacks) callback();
  }

  /** Runs the callback when the signal comes, or at once if it has come already. */
  // biome-ignore lint/suspicious/noThenProperty: this is what makes a vow awaitable.
  then(callback: (value?: undefined) => void): void {
    if (this.active) this.callbacks.push(callback);
    else callback();
  }
}
