import { StyleSheet } from 'react-native';

/**
 * For a picture that fills its box. On phones `100%` leaves out the box's padding, and without a size a packaged
 * picture keeps its own.
 */
export const FILL = { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' } as const;
