/** Reports an access to what isn't loaded yet, such as "data", "n", "plot". The caller goes on; the error console gets it. */
export function reportInvalidAccess(...parts: string[]): void {
  const error = new Error(`INVALID ACCESS ${parts.join(':')}`);
  console.trace(error.message);
  queueMicrotask(() => globalThis.reportError(error));
}
