import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageHeader } from '../../components/frames/PageHeader';
import { PicturePage } from '../../components/frames/PicturePage';
import { LoaderV2 } from '../../components/layout/LoaderV2';
import { ProgressStep } from '../../components/layout/ProgressStep';
import { ProgressSteps } from '../../components/layout/ProgressSteps';
import { shownLanguage } from '../../i18n/i18n';
import type { InEachLanguage } from '../../i18n/languages';
import { Images } from '../../theme/images';
import { colorPalette } from '../../theme/styleTables';
import { useTheme } from '../../theme/ThemeProvider';

interface CheckinPageProps {
  /** Guests, summary, confirmation: counted from 0. */
  step: 0 | 1 | 2;
  /** Left out on a page that has no way back. It hears one press of a burst. */
  onBack?: () => void;
  /** A loader takes the place of the content; the way back stays. */
  isLoading?: boolean;
  children: ReactNode;
}

/** English labels stand on two lines, Chinese ones on one. */
const STEP_LABELS: InEachLanguage<string[][]> = {
  en: [
    ['Guest', 'Details'],
    ['Check-in', 'Summary'],
    ['Check-in', 'Confirmation'],
  ],
  mandarin: [['客人资料'], ['登记入住摘要'], ['登记入住确认']],
};

/** The frame of the online check-in's three steps. */
export function CheckinPage({ step, onBack, isLoading = false, children }: CheckinPageProps) {
  useTranslation();
  const { color } = useTheme().theme;
  const { top } = useSafeAreaInsets();
  const header = onBack ? (
    <PageHeader backIconColor={color.primary} onPress={onBack} />
  ) : (
    <View style={{ height: top }} />
  );
  return (
    <PicturePage source={Images.appBackground.default} header={header}>
      {isLoading ? (
        <LoaderV2 />
      ) : (
        <>
          {/* The steps would take whatever height the content leaves. */}
          <View>
            <ProgressSteps
              activeStep={step}
              topOffset={0}
              marginBottom={0}
              activeLabelColor={colorPalette.slPrimaryRed2}
              activeStepNumColor={color.white}
              labelColor={color.quietText}
              borderWidth={1}
              labelFontSize={12}
            >
              {STEP_LABELS[shownLanguage()].map(([label1, label2]) => (
                <ProgressStep
                  key={label1 + label2}
                  label1={label1}
                  label2={label2}
                  removeBtnRow
                  scrollable={false}
                />
              ))}
            </ProgressSteps>
          </View>
          <View style={styles.content}>{children}</View>
        </>
      )}
    </PicturePage>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 16 } });
