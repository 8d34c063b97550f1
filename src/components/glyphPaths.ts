// Drawings of Lucide (https://lucide.dev), ISC License, Copyright (c) Lucide Contributors.
export const GLYPH_PATHS = {
  chevronLeft: ['m15 18-6-6 6-6'],
  chevronRight: ['m9 18 6-6-6-6'],
  chevronDown: ['m6 9 6 6 6-6'],
  calendar: [
    'M8 2v4',
    'M16 2v4',
    'M5 4h14a2 2 0 0 1 2 2v13a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2z',
    'M3 10h18',
  ],
  tick: ['M21.8 10A10 10 0 1 1 17 3.3', 'm9 11 3 3L22 4'],
  warning: ['m21.7 18-8-14a2 2 0 0 0-3.5 0l-8 14A2 2 0 0 0 4 21h16a2 2 0 0 0 1.7-3', 'M12 9v4', 'M12 17h.01'],
  bullhorn: [
    'M11 6a13 13 0 0 0 8.4-2.8A1 1 0 0 1 21 4v12a1 1 0 0 1-1.6.8A13 13 0 0 0 11 14H5a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2z',
    'M6 14a12 12 0 0 0 2.4 7.2 2 2 0 0 0 3.2-2.4A8 8 0 0 1 10 14',
    'M8 6v8',
  ],
};

/**
 * What a caller passes to draw one glyph; the back chevron of `PageHeader` asks for `chevronLeft`
 * at size 25 with `light`.
 */
export interface GlyphProps {
  /**
   * Follows the table's keys: a new entry there can be used at once, and a misspelt name fails to
   * compile.
   */
  name: keyof typeof GLYPH_PATHS;
  size: number;
  color: string;
  /** Thinner lines. */
  light?: boolean;
}
