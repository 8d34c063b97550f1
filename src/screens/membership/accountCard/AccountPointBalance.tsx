/*
 * Lists the member's balances in groups that fold open one by one. The stored report and the
 * casino flag go through pointBalances, which decides the groups and entries that exist for this
 * member; each Group then asks isShown which of those to draw in its present state. Only the open
 * or closed state lives here, and the amounts stay in the store. The e-cash entry carries an extra
 * control that leads to the top-up by way of useEcashAccount.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { IconButton } from '../../../components/buttons/IconButton';
import { Spinner } from '../../../components/layout/Spinner';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { isShown, type PointBalanceEntry, pointBalances } from './balanceGroups';
import { useEcashAccount } from './useEcashAccount';
import { useTierInfo } from './useTierInfo';

/** Everything that the member can pay with, by kind. */
export function AccountPointBalance() {
  const { t, i18n } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const report = useAppSelector(({ user }) => user.customerdetails.REPORT);
  // Worked out anew on each render, so a fresh report or a changed casino flag shows at once.
  const groups = pointBalances(report, useTierInfo('IsCasino'));
  return (
    <View>
      <Text role="heading" style={styles.header}>
        {t('accountCard.accountPointBalance.header')}
      </Text>
      {groups.map(({ subheader, entries }) => (
        <Group key={subheader + i18n.language} title={t(subheader)} entries={entries} />
      ))}
    </View>
  );
}

/**
 * Because the language is part of the key it is given above, a change of language mounts a new
 * Group, and an opened one is closed again.
 */
function Group({ title, entries }: { title: string; entries: PointBalanceEntry[] }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Each group holds its own state, so opening one leaves the others as they are.
  const [isExpanded, setIsExpanded] = useState(false);
  // Filtering happens at drawing time, so the header stays even when no entry passes. An e-cash
  // balance of 0 still shows as "0.00" in a closed group, and a value of 12.5 is written "12.50".
  return (
    <View style={styles.group}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={styles.groupHeader}
      >
        <Text style={styles.groupTitle}>{title}</Text>
        <Text style={styles.link}>
          {t(`accountCard.accountPointBalance.${isExpanded ? 'collapse' : 'viewAll'}`)}
        </Text>
      </TouchableOpacity>
      {entries
        .filter((entry) => isShown(entry, isExpanded))
        .map(({ type, label, value }) => (
          <View key={type} style={styles.entry}>
            <Text maxFontSizeMultiplier={1.2} style={styles.label}>
              {t(label)}
            </Text>
            {type === 'ECash' && <ECashTopUpEntry />}
            <Text style={styles.value}>{value.toFixed(2)}</Text>
          </View>
        ))}
    </View>
  );
}

function ECashTopUpEntry() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const isAllowed = useTierInfo('IsFpxAllowed');
  // isOffered picks the icon and does not disable the button: open decides for itself what a press
  // does, and does nothing when neither flag is set.
  const { isBusy, isOffered, open } = useEcashAccount();
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (!isAllowed) return null;
  return (
    <View style={styles.topUp}>
      <Text style={styles.label}>{t('accountCard.eCashTopUp')}</Text>
      {isBusy ? (
        <Spinner style={styles.plus} />
      ) : (
        <IconButton
          iconImage={isOffered ? Images.addActiveIconRed : Images.addDeactiveIconRed}
          onPress={open}
          spokenLabel={t('accountCard.eCashTopUp')}
          iconStyle={styles.plus}
        />
      )}
    </View>
  );
}

/**
 * In the e-cash row both the top-up and the value have an automatic left margin, so they share the
 * free space and the top-up stands between label and amount. In the other rows the value takes all
 * of it and sits at the right edge.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    header: fonts.mediumBold,
    group: { marginTop: spacing.single },
    groupHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 44,
      borderBottomWidth: 1,
      borderBottomColor: color.lightGrey,
    },
    groupTitle: fonts.mediumRegular,
    link: { ...fonts.smallRegular, color: color.primary },
    entry: { flexDirection: 'row', alignItems: 'center', gap: spacing.single, minHeight: 40 },
    label: { ...fonts.smallRegular, flexShrink: 1 },
    value: { ...fonts.mediumBold, marginLeft: 'auto' },
    topUp: { flexDirection: 'row', alignItems: 'center', gap: spacing.single, marginLeft: 'auto' },
    plus: { width: 24, height: 24 },
  });
