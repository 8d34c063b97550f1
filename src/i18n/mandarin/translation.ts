/**
 * Provides the object that is registered as the table for `mandarin`.
 */
export const MANDARIN_TRANSLATION = {};
