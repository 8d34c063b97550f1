import type { MobileFirst } from './mobileFirst.types';

/** The makers have none for browsers that the app could use: those speak to the sandbox. */
export const mobileFirst: MobileFirst | undefined = undefined;
