/*
 * Shows a checkbox whose label ends in a link, and opens the terms in a web view over the page
 * when the link is pressed. Whether the box is ticked is only reported through onChange and not
 * kept here, so the page that uses it has to hold the answer. The one state of its own is whether
 * the terms are open.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { ModalWebView } from '../../components/dialogs/ModalWebView';
import { Checkbox } from '../../components/forms/Checkbox';
import { BuildConfig } from '../../config/buildConfig';
import { inLanguage } from '../../i18n/i18n';
import { useContentAddresses } from '../../services/content/useContentAddresses';
import { fontBook } from '../../theme/styleTables';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

/**
 * The keys matter as much as the addresses: the result of useContentAddresses is read by the same
 * names, the one with _ZH for Chinese.
 */
const TERMS = {
  FPX_FAQ: `${BuildConfig.SITE_URL}/en/tnc-for-online-fund-transfer-to-e-cash.html`,
  FPX_FAQ_ZH: `${BuildConfig.SITE_URL}/zh_cn/tnc-for-online-fund-transfer-to-e-cash.html`,
};

/** The box by which the member agrees to the terms, with the way to read them. */
export function TermsBox({ onChange }: { onChange: (isTicked: boolean) => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const terms = useContentAddresses(TERMS);
  // The web view is mounted only while this is true, so the terms are not loaded before the member
  // asks for them.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Checkbox onChecked={() => onChange(true)} onUnchecked={() => onChange(false)}>
        <Text style={styles.label}>
          {t('terms_conditions_start')}
          <Text role="link" onPress={() => setIsOpen(true)} style={styles.link}>
            {t('terms_conditions_end')}
          </Text>
        </Text>
      </Checkbox>
      {isOpen && (
        <ModalWebView
          url={inLanguage(terms.FPX_FAQ, terms.FPX_FAQ_ZH)}
          animationType="slide"
          modalclose={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

/**
 * flex makes a long label wrap beside the box instead of running out of the row.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    label: { ...fontBook.bodyRegular, flex: 1, marginLeft: spacing.single },
    link: { ...fontBook.linkRed, textDecorationLine: 'underline' },
  });
