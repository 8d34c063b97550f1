/*
 * Shows a web page or a piece of HTML in a modal with a close button lying over it. The address is
 * tested at each render: one that passes goes to the page view, otherwise the HTML takes its
 * place. Visibility belongs to the caller, who passes `enabled` and reacts to `modalclose`.
 */
import { useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Images } from '../../theme/images';
import { colorPalette } from '../../theme/styleTables';
import { automationId, elementId } from '../../utils/automationId';
import { IconButton } from '../buttons/IconButton';
import { DialogPage } from './DialogPage';
import { FrameModal } from './FrameModal';

interface ModalWebViewProps {
  /** Left out, the dialog shows for as long as it is drawn. */
  enabled?: boolean;
  url?: string;
  /** Shown when `url` is no web address. */
  htmlContent?: string;
  /**
   * Has to clear `enabled` or stop drawing the dialog, which keeps no state of its own.
   */
  modalclose: () => void;
  /**
   * The default 'none' replaces the fade that modals of this family have otherwise.
   */
  animationType?: ModalProps['animationType'];
  /**
   * Applied last, so it can override the background and even the padding that keeps the page below
   * the status bar.
   */
  containerstyles?: StyleProp<ViewStyle>;
  webviewStyle?: StyleProp<ViewStyle>;
}

/**
 * The scheme must stand at the very start in small letters. An address without one, or with a
 * space before it, counts as no web address, and so does undefined, which becomes ''.
 */
const isWebAddress = (url = '') => /^https?:\/\//.test(url);

/** The older page dialog, dressed by its caller. Only its close button closes it, and Escape in a browser. */
export function ModalWebView({
  enabled = true,
  url,
  htmlContent,
  modalclose,
  animationType = 'none',
  containerstyles,
  webviewStyle,
}: ModalWebViewProps) {
  const { t } = useTranslation();
  // Reading the context directly allows for a missing provider, where the inset is 0; the
  // library's hook would throw there.
  const top = useContext(SafeAreaInsetsContext)?.top ?? 0;

  return (
    <View {...elementId('ModalWebView.View01')}>
      <FrameModal
        visible={enabled}
        animationType={animationType}
        onEscape={modalclose}
        {...automationId('ModalWebView.Modal01')}
      >
        <View
          {...automationId('ModalWebView.View02')}
          style={[styles.box, styles.page, { paddingTop: top }, containerstyles]}
        >
          <View {...automationId('ModalWebView.View03')} style={[styles.close, { top }]}>
            <IconButton
              automationID="ModalWebView"
              spokenLabel={t('button.close_text')}
              iconImage={Images.closeIconRed}
              iconStyle={styles.closeIcon}
              onPress={modalclose}
            />
          </View>
          <View {...automationId('ModalWebView.WebView01')} style={styles.box}>
            <DialogPage
              url={isWebAddress(url) ? url : undefined}
              htmlContent={htmlContent}
              style={webviewStyle}
            />
          </View>
        </View>
      </FrameModal>
    </View>
  );
}

/**
 * The close button is positioned absolutely and takes no room from the page, so it needs the
 * `zIndex` to lie above content that is drawn after it.
 */
const styles = StyleSheet.create({
  box: { flex: 1 },
  page: { backgroundColor: colorPalette.valmoraWhite },
  close: { position: 'absolute', zIndex: 1, right: 15, width: 30, height: 50, alignItems: 'flex-end' },
  closeIcon: { width: 40, height: 40, marginTop: 14, marginRight: 14 },
});
