export interface FileKinds {
  arraybuffer: ArrayBuffer;
  blob: Blob;
  json: unknown;
  text: string;
}

const readers: { [Kind in keyof FileKinds]: (response: Response) => Promise<FileKinds[Kind]> } = {
  arraybuffer: response => response.arrayBuffer(),
  blob: response => response.blob(),
  json: async response => {
    const text = await response.text();
    try {
      return JSON.parse(text);
    } catch {
      return null;
    }
  },
  text: response => response.text(),
};

/** Milliseconds of real time between the attempts. */
const PAUSES = [250, 500, 1000, 2000, 4000];

/**
 * Fetches a file of the game. When the network or the server fails, it tries again a few times. A file that can't be had
 * is reported and read as null (JSON) or as the empty text; bytes and blobs reject, since their assets know a picture
 * or a sound to put in their place.
 */
export async function xhr<Kind extends keyof FileKinds>(url: string, kind: Kind): Promise<FileKinds[Kind]> {
  try {
    return await read(url, readers[kind]);
  } catch (error) {
    if (kind !== 'json' && kind !== 'text') throw error;
    reportError(error);
    return (kind === 'json' ? null : '') as FileKinds[Kind];
  }
}

async function read<Content>(url: string, reader: (response: Response) => Promise<Content>): Promise<Content> {
  for (let attempt = 0; ; attempt++) {
    let cause: unknown;
    let final = attempt === PAUSES.length;
    try {
      const response = await fetch(url);
      if (response.ok) return await reader(response);
      cause = `${response.status} ${response.statusText}`;
      // The server is well and has no such file: asking again won't help.
      final ||= response.status < 500;
    } catch (error) {
      cause = error;
    }
    if (final) throw new Error(`FILE FAILED ${url}`, { cause });
    await new Promise(resolve => setTimeout(resolve, PAUSES[attempt]));
  }
}
