import { BuildConfig } from '../config/buildConfig';
import type { MobileFirst } from './mobileFirst.types';

function findClient(): MobileFirst | undefined {
  // The sandbox doesn't speak its protocol.
  if (BuildConfig.ENV_CODE === 'local') return undefined;
  try {
    // Only an operator can accept its licence and add it. The bundler lets a package be absent that is asked for here.
    return require('react-native-ibm-mobilefirst');
  } catch {
    return undefined;
  }
}

/** The client of the back-end platform's makers, undefined in builds without it. */
export const mobileFirst = findClient();

mobileFirst?.WLClient?.setServerUrl?.(BuildConfig.MFP_SERVER_URL);
