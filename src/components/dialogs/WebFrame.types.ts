import type { StyleProp, ViewStyle } from 'react-native';

export interface WebFrameProps {
  /** A web address; without a scheme it is taken as https. Anything else shows an empty frame. */
  url: string;
  /** Runs in the page once it has loaded. Browsers keep other sites' pages closed to the app and ignore it. */
  injectedJavaScript?: string;
  style?: StyleProp<ViewStyle>;
}

export function toWebAddress(url: string): string | undefined {
  const address = url.trim();
  if (/^https?:\/\/./i.test(address)) return address;
  return address && !/^([a-z][a-z\d+.-]*:|\/)/i.test(address) ? `https://${address}` : undefined;
}
