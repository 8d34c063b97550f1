/*
 * Puts contact rows, editable details and the deletion button together in one collapsible card.
 * The card itself only lays them out: the form and deletion hooks are called at its top, and their
 * results are handed down to the parts that display them.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Accordian } from '../../../components/contact/Accordian';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { DeleteAccount } from '../deletion/DeleteAccount';
import { useAccountDeletion } from '../deletion/useAccountDeletion';
import { ContactRows } from './ContactRows';
import { DetailFields } from './DetailFields';
import { useDetailsForm } from './useDetailsForm';

/** The member's personal details. What is being saved outlives the closing of the card. */
export function ProfileCard() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const form = useDetailsForm({ afterWrongNumber: 'restore', readsBirthDate: false });
  // Called here and not beside the button, so the state of a running deletion belongs to the card,
  // and the dialog picks up its answer when it is opened again.
  const deletion = useAccountDeletion();
  return (
    <Accordian
      title={t('profile.profile_text')}
      backgroundImage={Images.profileTab}
      expandedBackgroundImage={Images.expandProfileTab}
    >
      <View style={styles.fields}>
        <ContactRows />
        <DetailFields form={form} />
        <DeleteAccount deletion={deletion} />
      </View>
    </Accordian>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ fields: { gap: spacing.double, padding: spacing.wide } });
