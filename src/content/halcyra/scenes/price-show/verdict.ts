// Who gets the prize: the guest who is nearest without saying too much, and of two with the same number the first.

export interface Bid {
  price: number;
  /** When it was said. */
  time: number;
}

/** The end of a round for the player, by the part of its texts that tells it. */
export const verdict = { beaten: 'd', nearest: 'e', slower: 'f', faster: 'g' } as const;
export type Verdict = (typeof verdict)[keyof typeof verdict];

const nobody: Bid = { price: 0, time: 0 };

export function judge(own: Bid, others: readonly Bid[], price: number): Verdict {
  const best = others.reduce((best, bid) => (bid.price <= price && bid.price > best.price ? bid : best), nobody);
  if (own.price > price || own.price < best.price) return verdict.beaten;
  if (own.price > best.price) return verdict.nearest;
  return best.time <= own.time ? verdict.slower : verdict.faster;
}
