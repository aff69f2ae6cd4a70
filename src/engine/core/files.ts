import { KintarEventHost } from './events';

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

/** Milliseconds of real time between the attempts while the server has trouble. */
const PAUSES = [250, 500, 1000, 2000, 4000];
/** The answers of a gateway whose server is restarted or overrun: as good as no answer, and over soon. */
const SERVER_AWAY = [502, 503, 504];
/** Milliseconds without a network after which a file is asked for again, even if the browser still knows of none. */
const NETWORK_WAIT = 3000;

/** Tells when files can't be had for want of a network, and when they come again. */
export const connection = new KintarEventHost<{ change: [isConnected: boolean] }>();

let isConnected = true;

function setConnected(now: boolean): void {
  if (now === isConnected) return;
  isConnected = now;
  connection.fire('change', now);
}

/**
 * Fetches a file of the game. It waits for as long as there is no network; a server in trouble is asked again a few
 * times. A file that can't be had is reported and read as null (JSON) or as the empty text; bytes and blobs reject, since
 * their assets know a picture or a sound to put in their place.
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

/** Files that hold several others, which lie in them one after the other. */
const packs = new Map<string, Promise<ArrayBuffer>>();

function openPack(url: string): Promise<ArrayBuffer> {
  const known = packs.get(url);
  if (known) return known;
  const pack = read(url, readers.arraybuffer);
  packs.set(url, pack);
  void pack.catch(() => packs.delete(url));
  return pack;
}

async function read<Content>(url: string, reader: (response: Response) => Promise<Content>): Promise<Content> {
  // The address of a packed file tells its place: "faces.bin#120-864".
  const [, pack, start, end] = /^(.+)#(\d+)-(\d+)$/.exec(url) ?? [];
  if (pack) return reader(new Response((await openPack(pack)).slice(Number(start), Number(end))));

  let attempt = 0;
  for (;;) {
    let status: string;
    try {
      const response = await fetch(url);
      if (SERVER_AWAY.includes(response.status)) throw new Error(response.statusText);
      const content = response.ok ? await reader(response) : undefined;
      setConnected(true);
      if (content !== undefined) return content;
      status = `${response.status} ${response.statusText}`;
      // The server is well and has no such file: asking again won't help.
      if (response.status < 500) attempt = PAUSES.length;
    } catch {
      // No answer, or half of one. Only a server can say that there is no such file.
      setConnected(false);
      await waitForNetwork();
      continue;
    }
    if (attempt === PAUSES.length) throw new Error(`FILE FAILED ${url}`, { cause: status });
    await new Promise(resolve => setTimeout(resolve, PAUSES[attempt++]));
  }
}

/**
 * Fetches a part of the program, and waits for as long as there is no network. Some browsers remember a failure: there the
 * part can't be had until the page is loaded anew, and this rejects.
 */
export async function fetchPart<Part>(load: () => Promise<Part>): Promise<Part> {
  for (let again = false; ; again = true) {
    try {
      const part = await load();
      setConnected(true);
      return part;
    } catch (error) {
      const isServed = await fetch('', { method: 'HEAD', cache: 'no-store' }).then(
        () => true,
        () => false,
      );
      setConnected(isServed);
      if (isServed && again) throw error;
      if (!isServed) await waitForNetwork();
    }
  }
}

/** Waits until the browser says that the network is back. It doesn't always know, so a while is enough, too. */
function waitForNetwork(): Promise<void> {
  return new Promise(resolve => {
    const goOn = () => {
      clearTimeout(timer);
      removeEventListener('online', goOn);
      resolve();
    };
    const timer = setTimeout(goOn, NETWORK_WAIT);
    addEventListener('online', goOn);
  });
}
