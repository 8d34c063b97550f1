import { BuildConfig } from '../../config/buildConfig';
import { addZeroToFront } from '../../utils/text/numbers';
import { isValidWebURL } from '../../utils/text/validation';

const hostOf = (address: string) =>
  address
    .replace(/^https?:\/\//, '')
    .split('/')[0]
    .toLowerCase();

/** Only the form service itself may learn who answers, not a page that names it somewhere in its address. */
function isWebForm(address: string) {
  const formHost = BuildConfig.WEB_FORM_HOST.toLowerCase();
  const host = hostOf(address);
  return formHost !== '' && (host === formHost || host.endsWith(`.${formHost}`));
}

/** The address that a message opens; "" for one that can't be opened. A card holder's forms carry the card id. */
export function inboxLink(link: string | undefined, cardId: string | null): string {
  if (!link || !isValidWebURL(link)) return '';
  return cardId && isWebForm(link) ? `${link}?mid=CS${addZeroToFront(cardId)}J` : link;
}
