// Tessop's music, and the tunnel that runs to it. Her own words tell when it changes.
import { music } from '#assets';
import type { KintarInstance } from '#engine/audio';
import { battler, battleScreens } from '#framework';
import { events, renderer, typer } from '#game/core';
import { type Score, Tunnel } from './tunnel';

const scores = {
  full: { strengths: [1, 3, 5, 5, 3, 5, 1, 1, -3, -5, 5, 5, 3, 3], tempo: 180 },
  quiet: { strengths: [0.5, 0.5, 1, 1, 3, 3, 3], tempo: 120 },
  final: { offset: 8, strengths: [1, 6, 6, 6, 6, 6], tempo: 180 },
} satisfies Record<string, Score>;

/** How much of the tunnel is seen behind the fight. */
const SHOWN = 0.4;

function play(song: KintarInstance): KintarInstance {
  battler.music = song;
  return song;
}

/** Puts the tunnel behind the battle, where nothing is seen of it yet, and lets it follow Tessop's words. */
export function openTunnel(): Tunnel {
  const tunnel = new Tunnel();
  const { ground } = battleScreens.full;
  ground.objects.unshift(tunnel);

  const fadeOut = (ms: number) => {
    const song = battler.music;
    void tunnel.alpha.modulate(renderer, ms, 0);
    void song?.gain.modulate(renderer, ms, 0).then(song.stop);
  };
  const cues: Readonly<Record<string, () => void>> = {
    z1: () => fadeOut(3000),
    z2() {
      tunnel.follow(scores.quiet);
      const { gain } = play(music.galactomaniaQuiet.instance(renderer, 0, true));
      const loudness = gain.value;
      gain.value = 0;
      void gain.modulate(renderer, 1000, loudness);
      void tunnel.alpha.modulate(renderer, 1000, SHOWN);
    },
    z3: () => fadeOut(1000),
    z4() {
      tunnel.follow(scores.final);
      play(music.galactomaniaFinal.instance(renderer, 0, true));
      void tunnel.alpha.modulate(renderer, 500, SHOWN);
    },
  };
  const listen = (cue: string) => cues[cue]?.();
  typer.on('header', listen);
  void events.on('battle-exit').then(() => {
    typer.off('header', listen);
    ground.detach(tunnel);
  });
  return tunnel;
}

/** Shows the tunnel at once. It begins to move with the song. */
export function showTunnel(tunnel: Tunnel): void {
  tunnel.follow(scores.full);
  tunnel.alpha.value = SHOWN;
}

export const playFull = (): KintarInstance => play(music.galactomania.instance(renderer, 0, true));
