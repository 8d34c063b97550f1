/*
 * Line shapes on the grid of 24 that Lucide uses, for subjects that it lacks. Each is stroked, not filled.
 */

/** A five-pointed star of the given radius around a point. */
function starAt(x: number, y: number, radius: number) {
  // Ten corners lie 36 degrees apart, clockwise from the top, with even ones at the full radius
  // and odd ones at half of it. For `starAt(12, 15.9, 3.7)` the first is "12.00 12.20" and the
  // second, at a reach of 1.85, "13.09 14.40".
  const corners = Array.from({ length: 10 }, (_, index) => {
    const angle = (index * Math.PI) / 5;
    const reach = index % 2 ? radius * 0.5 : radius;
    return `${(x + reach * Math.sin(angle)).toFixed(2)} ${(y - reach * Math.cos(angle)).toFixed(2)}`;
  });
  // The `z` draws the last side back to the first corner and joins the stroke there, which a mere
  // end point would leave open.
  return `<path d="M${corners.join('L')}z"/>`;
}

/**
 * The bar at 9.5 and the lower edge at 22 leave the room for what goes inside: the star of
 * `calendarStar` spans about 12.2 to 18.9.
 */
const calendarFrame = '<rect x="3" y="4" width="18" height="18" rx="2.5"/><path d="M8 2v4M16 2v4M3 9.5h18"/>';

/**
 * The values are bare markup, so whoever places them has to supply the stroke and switch off the
 * fill. Lines of length .01, as in `mahjongTile` and `walletPlus`, show as dots only with round
 * line caps. As nothing is filled, a front shape hides nothing behind it; the rear card of
 * `playingCards` is therefore an open line that starts at the right edge of the front one.
 */
export const shapes = {
  pepper:
    '<path d="M18.4 8.6c1 6.6-4.4 12.4-15.4 12.2 5.4-1.6 7.8-4.9 8.2-9 .3-3 1.9-5.2 4.2-5.2 1.6 0 2.8.8 3 2z"/><path d="M15.6 6.6c-.3-2 .6-3.7 2.6-4.4M12.6 7.4c2.2 1.6 4 1.8 5.8 1.2"/>',
  fallingStar: `${starAt(8.6, 15.4, 6.4)}<path d="M14.5 9.5 21 3M18.5 12.5l3-3M11.5 5.5l3-3"/>`,
  slotMachine:
    '<rect x="2.5" y="3.5" width="15" height="17.5" rx="2.5"/><rect x="5" y="8" width="10" height="6" rx="1"/><path d="M8.4 8v6M11.7 8v6M7.5 17.5h5M17.5 14h3.2V7.6"/><circle cx="20.7" cy="5.8" r="1.6"/>',
  playingCards:
    '<path d="M13.6 6.2l5.7 1.5a1.8 1.8 0 0 1 1.3 2.2l-2.5 9.6a1.8 1.8 0 0 1-2.2 1.3l-2.4-.6"/><rect x="3" y="3" width="10.6" height="15.4" rx="1.9"/><path d="M8.3 7.2c1.2 1.7 2.7 2.6 2.7 4.1 0 1.5-1.8 1.9-2.7.7-.9 1.2-2.7.8-2.7-.7 0-1.5 1.5-2.4 2.7-4.1zM8.3 12v2.2"/>',
  mahjongTile:
    '<rect x="4.5" y="2.5" width="15" height="19" rx="2.8"/><path d="M4.8 17.2h14.4"/><circle cx="12" cy="9.8" r="3.6"/><path d="M12 9.8h.01"/>',
  teaBowl:
    '<path d="M4 10.5h16c0 5-3.2 7.8-8 7.8s-8-2.8-8-7.8zM7.5 21.3h9M9 7.2c0-1.6 1.4-1.6 1.4-3.4M13.6 7.2c0-1.6 1.4-1.6 1.4-3.4"/>',
  calendarStar: `${calendarFrame}${starAt(12, 15.9, 3.7)}`,
  mountainFlag: '<path d="M2.2 21 9.4 10l4 6 2.2-3.1L21.8 21z"/><path d="M9.4 10V2.8l5.4 2-5.4 2.1"/>',
  roomCard:
    '<rect x="2" y="4.8" width="20" height="14.4" rx="2.5"/><circle cx="7.6" cy="12" r="2.3"/><path d="M9.9 12h8v2.2M14.6 12v1.7"/>',
  phoneKey:
    '<rect x="5" y="1.8" width="14" height="20.4" rx="3"/><circle cx="12" cy="8.6" r="2.5"/><path d="M12 11.1v6.6M12 14.6h2.1M12 17.2h2.1"/>',
  walletPlus:
    '<path d="M18.5 7.5V5a1.5 1.5 0 0 0-1.5-1.5H5a2 2 0 0 0 0 4h13.5A1.5 1.5 0 0 1 20 9v2.2M3 5.5v13a2 2 0 0 0 2 2h6.2"/><path d="M16 11.3h.01M17.5 14.5v7M14 18h7"/>',
  bluetooth: '<path d="M6.8 7.4l10.4 9.2L12 21.5v-19l5.2 4.9L6.8 16.6"/>',
} as const;
