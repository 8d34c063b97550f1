/*
 * Builds the pages of the top-up tutorial and hands them to the carousel, which does the turning
 * and closing. An important notice comes first, followed by one page for each entry of the steps.
 * The caller owns the visibility: this component only passes on the flag and the close callback.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text } from 'react-native';
import { inLanguage } from '../../../i18n/i18n';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { FloatTopupTutorialStepScreen } from './FloatTopupTutorialStepScreen';
import { ModalCarousel } from './ModalCarousel';

interface FloatTopupTutorialPromptProps {
  toShowTutorialModal: boolean;
  onClosePressed: () => void;
}

/**
 * The order here is the order of the pages, and the captions serve as React keys, so they must
 * differ. Each picture is a function, so the image is looked up on drawing and not when the module
 * loads.
 */
const STEPS = [
  { caption: 'ecash.prompt.step1caption', picture: () => Images.floatTopupStep1 },
  { caption: 'ecash.prompt.step2caption', picture: () => Images.floatTopupStep2 },
  { caption: 'ecash.prompt.step3caption', picture: () => Images.floatTopupStep3 },
] as const;

/** How money gets into the e-Cash, and whose money may. */
export function FloatTopupTutorialPrompt({
  toShowTutorialModal,
  onClosePressed,
}: FloatTopupTutorialPromptProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const notice = (
    <FloatTopupTutorialStepScreen title={t('ecash.prompt.importantNotice')} titleStyle={styles.warning}>
      <Text maxFontSizeMultiplier={1} style={styles.notice}>
        {`${t('ecash.prompt.onlyAcceptFund')}\n\n${t('ecash.prompt.doubleCheck')}`}
      </Text>
    </FloatTopupTutorialStepScreen>
  );
  // Numbers count from 1: index 0 gives the translated word for a step with "1" right after it.
  const steps = STEPS.map(({ caption, picture }, index) => {
    const { en, mandarin } = picture();
    return (
      <FloatTopupTutorialStepScreen
        key={caption}
        title={`${t('ecash.prompt.step')}${index + 1}`}
        subtitle={t(caption)}
      >
        <Image source={inLanguage(en, mandarin)} resizeMode="contain" style={styles.picture} />
      </FloatTopupTutorialStepScreen>
    );
  });
  // The notice and three steps make four pages, so the close button first appears at index 3.
  return (
    <ModalCarousel
      visible={toShowTutorialModal}
      onClosePressed={onClosePressed}
      carouselItems={[notice, ...steps]}
      closeOnLastPageOnly
    />
  );
}

const createStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    warning: { color: color.primary },
    notice: { ...fonts.mediumBold, width: '80%', textAlign: 'center' },
    picture: { width: '100%', height: 200, maxHeight: '80%' },
  });
