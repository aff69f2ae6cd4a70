// Runs in the page before anything else of it: the game's time is counted here, sub-tick by sub-tick, and what waits
// for the screen, for sound or for the clock follows it. A plain script, since it must be in place before any module.
(() => {
  const SUBTICK = 1000 / 60;
  /** "Info", the mark of the frame that describes a sound file. */
  const INFO = 0x496e666f;
  /** Sample rate of the silent sounds: as low as the browser allows, and enough to tell how far they have played. */
  const COARSE = 3000;
  let now = 0;
  let frames = new Map();
  let frameId = 0;

  performance.now = () => now;
  window.requestAnimationFrame = callback => {
    frames.set(++frameId, callback);
    return frameId;
  };
  window.cancelAnimationFrame = id => frames.delete(id);

  // Loading takes real time, in which the game's clock stands still.
  let loading = 0;
  const counted = async promise => {
    loading++;
    try {
      return await promise;
    } finally {
      loading--;
    }
  };
  const count = (owner, ...names) => {
    for (const name of names) {
      const original = owner[name];
      owner[name] = function (...args) {
        return counted(original.apply(this, args));
      };
    }
  };

  // The game's files come many at a time: asking for each by itself costs more than all that is done with them.
  const fetchAlone = window.fetch.bind(window);
  let asked = [];
  async function fetchAsked() {
    await undefined;
    const files = asked;
    asked = [];
    try {
      const response = await fetchAlone('/pack', {
        method: 'POST',
        body: JSON.stringify(files.map(({ path }) => path)),
      });
      if (!response.ok) throw new Error(`The files can't be had: ${response.status}`);
      const sizes = JSON.parse(response.headers.get('sizes'));
      const bytes = await response.arrayBuffer();
      let start = 0;
      for (const [index, { answer }] of files.entries()) {
        const size = sizes[index];
        answer(size === null ? new Response(null, { status: 404 }) : whole(bytes.slice(start, start + size)));
        start += size ?? 0;
      }
    } catch (error) {
      for (const { fail } of files) fail(error);
    }
  }
  /** The response for a file that has arrived already, with only those members that the game reads. */
  const whole = bytes => ({
    ok: true,
    status: 200,
    arrayBuffer: async () => bytes,
    blob: async () => new Blob([bytes]),
    text: async () => new TextDecoder().decode(bytes),
  });
  window.fetch = (url, options) => {
    const { pathname: path } = new URL(url, location.href);
    if (options || !path.startsWith('/files/')) return fetchAlone(url, options);
    return new Promise((answer, fail) => {
      if (asked.push({ path, answer, fail }) === 1) void fetchAsked();
    });
  };

  count(window, 'fetch', 'createImageBitmap');
  count(Response.prototype, 'arrayBuffer', 'blob', 'json', 'text');
  count(HTMLImageElement.prototype, 'decode');

  // Stands in for the browser's audio. Nothing is heard, but nodes know what feeds them, and sources how far they have
  // played.
  const contexts = new Set();

  /** Gives silence of the file's length, which its first frame tells: to decode it would take too long. */
  async function decode(bytes) {
    // For music, the server only sends the length in seconds, as one number of eight bytes.
    if (bytes.byteLength === 8) return silence(new Float64Array(bytes)[0], 1);
    const view = new DataView(bytes);
    const at = [13, 21, 36].find(at => view.byteLength > at + 144 && view.getUint32(at) === INFO);
    if (!at) return new OfflineAudioContext(1, 1, 44100).decodeAudioData(bytes);
    const full = (view.getUint8(1) & 8) > 0;
    const rate = [44100, 48000, 32000][(view.getUint8(2) >> 2) & 3] / (full ? 1 : 2);
    const around = view.getUint32(at + 141) >> 8;
    const samples = view.getUint32(at + 8) * (full ? 1152 : 576) - (around >> 12) - (around & 0xfff);
    return silence(samples / rate, view.getUint8(3) >> 6 === 3 ? 1 : 2);
  }
  const silence = (seconds, numberOfChannels) =>
    new AudioBuffer({ length: Math.max(1, Math.round(seconds * COARSE)), numberOfChannels, sampleRate: COARSE });
  const param = value => ({
    value,
    setValueAtTime(v) {
      this.value = v;
      return this;
    },
    linearRampToValueAtTime(v) {
      this.value = v;
      return this;
    },
    cancelScheduledValues() {
      return this;
    },
  });

  class Node extends EventTarget {
    feeds = [];
    constructor(context) {
      super();
      this.context = context;
    }
    connect(target, output = 0, input = 0) {
      if (target instanceof Node) target.feeds.push({ node: this, output, input });
      return target;
    }
    disconnect(target, output) {
      const isLink = (owner, feed) =>
        feed.node === this && (!target || target === owner) && (output === undefined || feed.output === output);
      if (target && !target.feeds.some(feed => isLink(target, feed)))
        throw new DOMException('The nodes are not connected.', 'InvalidAccessError');
      for (const owner of target ? [target] : this.context.nodes)
        owner.feeds = owner.feeds.filter(feed => !isLink(owner, feed));
    }
  }

  class Source extends Node {
    buffer = null;
    loop = false;
    loopStart = 0;
    loopEnd = 0;
    playbackRate = param(1);
    detune = param(0);
    onended = null;
    place = 0;
    start(_when = 0, offset = 0) {
      this.place = offset;
      this.context.playing.add(this);
    }
    stop() {
      if (this.context.playing.delete(this)) this.end();
    }
    end() {
      const event = new Event('ended');
      queueMicrotask(() => {
        this.onended?.(event);
        this.dispatchEvent(event);
      });
    }
    advance(seconds) {
      const length = this.buffer?.duration ?? 0;
      this.place += seconds * this.playbackRate.value;
      if (this.loop && length) {
        const end = this.loopEnd > this.loopStart ? Math.min(this.loopEnd, length) : length;
        const start = this.loopEnd > this.loopStart ? this.loopStart : 0;
        if (this.place >= end) this.place = start + ((this.place - end) % (end - start));
      } else if (this.place >= length) this.stop();
    }
  }

  class Analyser extends Node {
    fftSize = 2048;
    frequencyBinCount = 1024;
    getFloatTimeDomainData(data) {
      data.fill(0);
      let feed = this.feeds[0];
      let channel = 0;
      while (feed && !(feed.node instanceof Source)) {
        if (feed.node.splits) channel = feed.output;
        feed = feed.node.feeds[0];
      }
      const buffer = feed?.node.buffer;
      if (!buffer || !this.context.playing.has(feed.node)) return;
      const samples = buffer.getChannelData(Math.min(channel, buffer.numberOfChannels - 1));
      const first = Math.floor(feed.node.place * buffer.sampleRate);
      for (let i = 0; i < data.length; i++) data[i] = samples[Math.min(first + i, samples.length - 1)];
    }
    getByteFrequencyData(data) {
      data.fill(0);
    }
  }

  class Filter extends Node {
    type = 'lowpass';
    frequency = param(350);
    Q = param(1);
    gain = param(0);
    detune = param(0);
    constructor(context, { type = 'lowpass', ...values } = {}) {
      super(context);
      this.type = type;
      for (const [name, value] of Object.entries(values)) this[name].value = value;
      context.nodes.add(this);
    }
  }
  window.BiquadFilterNode = Filter;

  window.AudioContext = class extends EventTarget {
    sampleRate = COARSE;
    state = 'running';
    nodes = new Set();
    playing = new Set();
    destination = this.node();
    constructor() {
      super();
      contexts.add(this);
    }
    get currentTime() {
      return now / 1000;
    }
    node(fields, Kind = Node) {
      const node = Object.assign(new Kind(this), fields);
      this.nodes.add(node);
      return node;
    }
    createGain = () => this.node({ gain: param(1) });
    createBiquadFilter = () => new Filter(this);
    createConvolver = () => this.node({ buffer: null, normalize: true });
    createDelay = () => this.node({ delayTime: param(0) });
    createDynamicsCompressor = () => this.node();
    createChannelSplitter = () => this.node({ splits: true });
    createChannelMerger = () => this.node();
    createBufferSource = () => this.node({}, Source);
    createAnalyser = () => this.node({}, Analyser);
    createBuffer = (numberOfChannels, length, sampleRate) =>
      new AudioBuffer({ numberOfChannels, length: Math.max(1, length), sampleRate });
    decodeAudioData = bytes => counted(decode(bytes));
    resume = async () => void (this.state = 'running');
    suspend = async () => void (this.state = 'suspended');
    close = async () => void contexts.delete(this);
    advance(seconds) {
      if (this.state === 'running') for (const source of [...this.playing]) source.advance(seconds);
      // A node that nobody feeds and nobody hears any more is forgotten, as the browser would.
      if (this.nodes.size > 4000) this.nodes = new Set([...this.nodes].filter(node => node.feeds.length));
    }
  };

  const channel = new MessageChannel();
  let turned = () => {};
  channel.port1.onmessage = () => turned();
  /** One turn of the event loop: everything that was waiting for a promise has run when it is over. */
  const turn = () =>
    new Promise(resolve => {
      turned = resolve;
      channel.port2.postMessage(0);
    });
  const wait = window.setTimeout.bind(window);

  async function subtick() {
    while (loading) await new Promise(resolve => wait(resolve, 1));
    now += SUBTICK;
    for (const context of contexts) context.advance(SUBTICK / 1000);
    const due = frames;
    frames = new Map();
    for (const callback of due.values()) {
      try {
        callback(now);
      } catch (error) {
        reportError(error);
      }
    }
    await turn();
  }

  window.gameClock = {
    /** Waits for something that loads, while the game's clock stands still. */
    counted,

    /** Presses a key, or lets go of it. */
    key: (type, code) => void dispatchEvent(new KeyboardEvent(type, { code, bubbles: true, cancelable: true })),

    /** Runs sub-ticks until `done` answers true, or `limit` of them; gives the number run, or -1 at the limit. */
    async run(limit, done) {
      for (let count = 0; count < limit; count++) {
        if (done && (await done())) return count;
        await subtick();
      }
      return done ? ((await done()) ? limit : -1) : limit;
    },
  };
})();
