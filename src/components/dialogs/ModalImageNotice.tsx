import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Images } from '../../theme/images';
import { colorPalette } from '../../theme/styleTables';
import { IconButtonV3 } from '../buttons/IconButtonV3';
import { FrameModal } from './FrameModal';
import { WebFrame } from './WebFrame';

interface ModalImageNoticeProps {
  isVisible: boolean;
  url: string;
  onClose?: () => void;
}

/** A framed page over the screen: the notice after sign-in. It closes by its button, and by Escape in a browser. */
export function ModalImageNotice({ isVisible, url, onClose }: ModalImageNoticeProps) {
  const { t } = useTranslation();
  return (
    <FrameModal visible={isVisible} onEscape={onClose}>
      <View style={styles.backdrop}>
        <View role="dialog" aria-modal style={styles.notice}>
          <IconButtonV3
            spokenLabel={t('button.close_text')}
            iconImage={Images.closeIconRed}
            iconStyle={styles.closeIcon}
            buttonStyle={styles.close}
            onPress={() => onClose?.()}
          />
          <View style={styles.box}>
            <WebFrame url={url} />
          </View>
        </View>
      </View>
    </FrameModal>
  );
}

/** How far the close button reaches beyond the box; Android takes no touches outside a parent. */
const OVERHANG = { top: 35, side: 26 };

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.modalBackdrop,
  },
  notice: {
    width: 315 + 2 * OVERHANG.side,
    height: 553 + OVERHANG.top,
    maxWidth: '100%',
    maxHeight: '95%',
    paddingTop: OVERHANG.top,
    paddingHorizontal: OVERHANG.side,
  },
  box: { flex: 1, borderWidth: 0.8, borderColor: 'black', backgroundColor: colorPalette.valmoraWhite },
  close: { position: 'absolute', zIndex: 1, top: 0, right: 0, padding: 15 },
  closeIcon: { width: 43, height: 43 },
});
