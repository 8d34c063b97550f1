/*
 * Draws a share icon whose press hands a link to `shareText`. A link that lacks its title, address
 * or message is never handed over, and ends in the same alert as a share that fails.
 */
import { useTranslation } from 'react-i18next';
import { shareText } from '../../platform/links/shareText';
import { systemAlert } from '../../platform/systemAlert';
import { Images } from '../../theme/images';
import { IconButton } from './IconButton';

export interface SharedLink {
  title?: string;
  url?: string;
  message?: string;
}

export function ShareButton({ share: { title, url, message } }: { share: SharedLink }) {
  const { t } = useTranslation();

  // The title may be the very part that is missing, hence the fallback.
  const tellFailure = () =>
    systemAlert(title ?? '', `${t('auth.oops_text')}\n${t('error_occurred_text')}`, [
      { text: t('button.close_text') },
    ]);

  const share = () => {
    // An empty string counts as missing too, because the check is for truthiness.
    if (title && url && message) shareText({ title, url, message }).catch(tellFailure);
    else tellFailure();
  };

  return (
    <IconButton
      automationID="_share"
      iconImage={Images.shareIconRed}
      iconStyle={{ width: 24, height: 21 }}
      spokenLabel={title}
      onPress={share}
    />
  );
}
