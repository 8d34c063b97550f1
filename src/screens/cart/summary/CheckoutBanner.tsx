/*
 * Draws the announcement held in the home state, in the language in use, and opens its link in a
 * web view over the page. One toggle serves both the press on the banner and the closing of the
 * web view. Without a link object for the language, the component draws nothing.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BoomboxOfferBooking } from '../../../components/cards/BoomboxOfferBooking';
import { ModalWebView } from '../../../components/dialogs/ModalWebView';
import { useFrameWidth } from '../../../components/frames/useFrameWidth';
import { inLanguage } from '../../../i18n/i18n';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { isTrue } from '../../../utils/isTrue';

type Link = { imgUrl?: string; linkUrl?: string };
type Banner = { active?: unknown; compOnly?: unknown; en?: Link; zh?: Link };

/** The operator's announcement above the payment; some are for complimentary bookings only. */
export function CheckoutBanner({ cartTotal }: { cartTotal: number }) {
  // Redraws when the language changes.
  useTranslation();
  const banner = useAppSelector(({ home }) => home.apiStatus?.checkoutAnnouncementBanner) as
    | Banner
    | undefined;
  // A frame 400 wide gives 352; the height below keeps a 720 to 290 shape, here about 142.
  const width = Math.round(0.88 * useFrameWidth());
  const [isOpen, setIsOpen] = useState(false);
  const _toggleAnnouncementView = () => setIsOpen(!isOpen);

  const link = inLanguage(banner?.en, banner?.zh);
  // With `compOnly` set, a total of 250 hides the banner and a total of 0 shows it.
  if (!link || !isTrue(banner?.active) || (isTrue(banner?.compOnly) && cartTotal !== 0)) return null;
  return (
    <>
      <BoomboxOfferBooking
        visible
        enabled={Boolean(link.linkUrl)}
        iconImage={Images.cartIconGrey}
        boomboxBGImage={link.imgUrl}
        textContent=""
        buttonText=""
        onPress={_toggleAnnouncementView}
        style={{ width, height: (width * 290) / 720 }}
      />
      {isOpen && (
        <ModalWebView url={link.linkUrl} animationType="slide" modalclose={_toggleAnnouncementView} />
      )}
    </>
  );
}
