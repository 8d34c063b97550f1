import { BuildConfig } from '../../config/buildConfig';

const { API_BASE_URL, ENV_CODE, SITE_URL, TAVI_URL, ONELINK_URL, WEB_FORM_HOST } = BuildConfig;

const hostOf = (url: string) => (URL.canParse(url) ? new URL(url).host : undefined);
const VIDEO_HOST = 'www.youtube.com';
const operatorHosts = new Set(
  [...[SITE_URL, TAVI_URL, ONELINK_URL].map(hostOf), WEB_FORM_HOST, VIDEO_HOST].filter(Boolean),
);

/**
 * Where a web page of the operator is to be loaded from. Local builds run beside the sandbox, which serves the
 * pages of the operator's hosts, and its videos, under "/site".
 */
export function pageAddress(url: string): string {
  if (ENV_CODE !== 'local' || !operatorHosts.has(hostOf(url))) return url;
  const { pathname, search, hash } = new URL(url);
  return `${API_BASE_URL}/site${pathname}${search}${hash}`;
}
