/*
 * Reads a notice from the status settings in the store and draws the checkbox by which one guest
 * acknowledges it. `useVaxNotice` gives the notice while it is active, and its caller hands it to
 * `VaxDeclaration`, which reports ticks through `onChange`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ModalWebView } from '../../../components/dialogs/ModalWebView';
import { CheckboxV2 } from '../../../components/forms/CheckboxV2';
import { inLanguage } from '../../../i18n/i18n';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { isTrue } from '../../../utils/isTrue';

/**
 * The store's value is cast to this shape without a check, hence the optional fields and the
 * `unknown` that `isTrue` has to judge.
 */
type Notice = { active?: unknown; noticeUrl?: string; noticeZhUrl?: string };

/** The notice that each guest has to acknowledge, while the resort asks for it. */
export function useVaxNotice() {
  const notice = useAppSelector(
    ({ home }) => home.apiStatus?.mobileCheckIn?.vaxDeclaration as Notice | undefined,
  );
  // A missing notice and an inactive one both give undefined, so a caller needs one test.
  return isTrue(notice?.active) ? notice : undefined;
}

interface VaxDeclarationProps {
  notice: Notice;
  isAcknowledged: boolean;
  onChange: (isAcknowledged: boolean) => void;
}

/**
 * The visible text holds a nested link, so `spokenLabel` gives the same two parts as one plain
 * string.
 */
export function VaxDeclaration({ notice, isAcknowledged, onChange }: VaxDeclarationProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Belongs to one guest's block: opening the notice there leaves the other block's closed.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <CheckboxV2
        right
        medium
        selected={isAcknowledged}
        onChange={onChange}
        spokenLabel={t('checkInVaxDeclaration.acknowledge') + t('checkInVaxDeclaration.declaration')}
        checkboxText={
          <>
            {t('checkInVaxDeclaration.acknowledge')}
            <Text role="link" onPress={() => setIsOpen(true)} style={styles.link}>
              {t('checkInVaxDeclaration.declaration')}
            </Text>
          </>
        }
      />
      {isOpen && (
        <ModalWebView
          url={inLanguage(notice.noticeUrl, notice.noticeZhUrl)}
          modalclose={() => setIsOpen(false)}
        />
      )}
    </View>
  );
}

const createStyles = ({ color }: Theme) =>
  StyleSheet.create({ link: { color: color.primary, textDecorationLine: 'underline' } });
