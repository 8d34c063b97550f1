import type { OfferRecord } from './offerRecords';

export type VPObject = {
  earnedVP: number;
  /** The bar's full length: what the last milestone takes. */
  maxVP: number;
  divisions: { vpValue: number }[];
};

/** The progress of an offer whose entitlements unlock one after another; nothing for others. */
export function getVPCounterObject({ Entitlements, EarnedVP }: OfferRecord): VPObject | undefined {
  if (!Entitlements?.length) return undefined;
  const divisions = Entitlements.map(({ vpValue }) => ({ vpValue: Number(vpValue ?? 0) }));
  return { maxVP: divisions[divisions.length - 1].vpValue, earnedVP: Number(EarnedVP ?? 0), divisions };
}

/**
 * How far the bar is filled, of 1. Every milestone takes the same room, whatever it takes in points, so that a
 * milestone is reached in the bar when it is reached in points.
 */
export function filledPart({ earnedVP, divisions }: VPObject) {
  let from = 0;
  for (const [index, { vpValue }] of divisions.entries()) {
    if (earnedVP < vpValue) return (index + (earnedVP - from) / (vpValue - from)) / divisions.length;
    from = vpValue;
  }
  return 1;
}
