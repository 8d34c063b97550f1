import { BuildConfig } from '../config/buildConfig';

const { SITE_URL, TAVI_URL, ONELINK_URL, WEB_FORM_HOST } = BuildConfig;

const hostOf = (url: string) => (URL.canParse(url) ? new URL(url).host : undefined);
const operatorHosts = new Set(
  [...[SITE_URL, TAVI_URL, ONELINK_URL].map(hostOf), WEB_FORM_HOST].filter(Boolean),
);

/** Browser builds run beside the local sandbox, which serves the pages of the operator's hosts under "/site". */
export function pageAddress(url: string): string {
  if (!operatorHosts.has(hostOf(url))) return url;
  const { pathname, search, hash } = new URL(url);
  return `/site${pathname}${search}${hash}`;
}
