import type { Dressing, Quarter, Style } from '../painter';
import { alarm, dump, gallery, wild, works, yard } from './foundry-places';

const like = (style: Style, dressing: Dressing = {}): Dressing => ({
  ...dressing,
  style: { ...style, ...dressing.style },
});

const dressings: Readonly<Record<string, Dressing>> = {
  // Brumewick's last scene brings the player in.
  f_start: { plan: { arrivals: [[160, 490]] } },
  f_entrance: like(wild),
  f_abyss: like(wild),
  f_tibbra: like(wild),
  f_quavra: like(wild),
  f_statue: like(wild),
  f_piano: like(wild),
  f_artifact: like(wild),
  f_truth: like(wild),
  f_view: like(gallery),
  f_plank: like(gallery),
  f_bird: like(gallery),
  f_battle: like(gallery),
  f_taxi: like(gallery, { plan: { solid: ['taxibarrier'] } }),
  f_prespear: like(alarm),
  f_spear: like(alarm),
  f_corner: like(alarm),
  f_tunnel: like(dump),
  f_chute: like(dump),
  f_dummy: like(dump),
  f_village: like(yard),
  f_hub: like(yard),
  f_nereth: like(yard),
  f_moopy: like(yard),
  f_snail: like(yard),
  f_kitchen: { plan: { arrivals: [[160, 230]] } },
};

export const foundry: Quarter = {
  style: works,
  dressings,
  doors: ['exit', 'nerethfight truetp', 'shop tortoise', 'shop yibb', 'wendidoor'],
};
