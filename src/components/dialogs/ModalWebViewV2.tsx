import { useContext, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { isValidWebURL } from '../../utils/text/validation';
import { IconButtonV3 } from '../buttons/IconButtonV3';
import { DialogPage } from './DialogPage';
import { FrameModal } from './FrameModal';

interface ModalWebViewV2Props {
  /** Left out, the dialog shows for as long as it is drawn. */
  visible?: boolean;
  url?: string;
  /** Shown when `url` is no web address. */
  htmlContent?: string;
  onClose?: () => void;
}

/** A page or a piece of HTML on a sheet that slides up. Only its close button closes it, and Escape in a browser. */
export function ModalWebViewV2({ visible = true, url = '', htmlContent, onClose }: ModalWebViewV2Props) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const topInset = useContext(SafeAreaInsetsContext)?.top ?? 0;
  const [isWebPage] = useState(() => isValidWebURL(url));

  return (
    <FrameModal visible={visible} animationType="slide" onEscape={onClose}>
      <View role="dialog" aria-modal style={[styles.sheet, { marginTop: topInset + 10 }]}>
        <IconButtonV3
          noDebounce
          spokenLabel={t('button.close_text')}
          iconImage={Images.closeIconRed}
          iconStyle={styles.closeIcon}
          buttonStyle={styles.close}
          onPress={() => onClose?.()}
        />
        <DialogPage url={isWebPage ? url : undefined} htmlContent={htmlContent} style={styles.page} />
      </View>
    </FrameModal>
  );
}

const TOP_CORNERS = { borderTopLeftRadius: 28, borderTopRightRadius: 28 };

const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    sheet: {
      flex: 1,
      overflow: 'hidden',
      borderWidth: 0.8,
      borderBottomWidth: 0,
      borderColor: color.secondary,
      backgroundColor: color.backdrop,
      ...TOP_CORNERS,
    },
    page: TOP_CORNERS,
    // First in the dialog, so that a browser gives it the focus: Escape isn't heard from inside the page.
    close: {
      position: 'absolute',
      zIndex: 1,
      top: spacing.single,
      right: spacing.single,
      width: 40,
      height: 40,
    },
    closeIcon: { width: 40, height: 40 },
  });
