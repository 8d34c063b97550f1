/*
 * Gathers what a member can see and change about themselves in one collapsible card: contacts,
 * password, the remaining details and the deletion of the account. Contacts and password lead to
 * pages of their own, whereas the details are edited in place through the form. Form and deletion
 * state are created in this component and passed down.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Accordian } from '../../../components/contact/Accordian';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { ContactRows } from '../../../personalDetails/ContactRows';
import { DetailFields } from '../../../personalDetails/DetailFields';
import { DetailRow } from '../../../personalDetails/DetailRow';
import { LabelledField } from '../../../personalDetails/LabelledField';
import { useDetailsForm } from '../../../personalDetails/useDetailsForm';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { DeleteAccount } from '../deletion/DeleteAccount';
import { useAccountDeletion } from '../deletion/useAccountDeletion';

/** The member's personal details. What is being saved outlives the closing of the card. */
export function ProfileCard() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Held above the collapsible part, so folding the card can't discard the form's state along with
  // its fields.
  const form = useDetailsForm({ afterWrongNumber: 'restore', readsBirthDate: false });
  // One object serves both button and dialog: `open` shows the dialog, and the rest becomes its
  // props.
  const deletion = useAccountDeletion();
  return (
    <Accordian
      title={t('profile.profile_text')}
      backgroundImage={Images.profileTab}
      expandedBackgroundImage={Images.expandProfileTab}
    >
      <View style={styles.fields}>
        <ContactRows />
        <LabelledField label={t('input.password_text')}>
          <DetailRow
            name="Password"
            label={t('input.password_text')}
            text="**********"
            onPress={() => goTo(PROFILE_STACK_NAV.updatePasswordScreen)}
          />
        </LabelledField>
        <DetailFields form={form} />
        <DeleteAccount deletion={deletion} />
      </View>
    </Accordian>
  );
}

/**
 * The gap alone separates the sections, so none of them needs outer margins of its own.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ fields: { gap: spacing.double, padding: spacing.wide } });
