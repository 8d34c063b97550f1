import { CATEGORY_GRADIENTS } from '../../src/theme/brandColors';

export { BRAND as palette, TIER_COLORS as tierColours } from '../../src/theme/brandColors';

const [black, grey] = CATEGORY_GRADIENTS.nightlife;

/** Gradients of the booking categories, from start to end; the drawings of the night end dark. */
export const categoryColours = { ...CATEGORY_GRADIENTS, nightlife: [grey, black] };
