/*
 * Draws the guest part of a check-in: a checkbox that puts the member in the first place or takes
 * them out of it, then a block per guest with a card lookup, the detail fields and, while a notice
 * is given, its acknowledgement. The guests live in the `form` that the parent passes in. This
 * component keeps no state of its own, and changes made here go back through that `form`.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CheckboxV2 } from '../../../components/forms/CheckboxV2';
import { guestOfMember } from '../../../services/hotelSystem/memberGuest';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { CardSearch } from '../guests/CardSearch';
import { GuestDetails, type GuestLabels } from '../guests/GuestDetails';
import type { useGuests } from '../guests/useGuests';
import { type useVaxNotice, VaxDeclaration } from './VaxDeclaration';

/**
 * These are translation keys and not finished texts, so they can stand outside the component.
 * `CardSearch` gets the one for `user_id`, and `GuestDetails` the whole set.
 */
const LABELS: GuestLabels = {
  user_id: 'auth.placeHolders.membership_id',
  salutation: 'auth.placeHolders.salutation_text',
  first_name: 'auth.placeHolders.first_name',
  last_name: 'auth.placeHolders.last_name',
  id_no: 'auth.placeHolders.nric_or_passport_number',
  nationality: 'profile.nationality_text',
  mobile_number: 'auth.placeHolders.contact_number',
};

interface GuestFormProps {
  form: ReturnType<typeof useGuests>;
  /**
   * True draws two blocks, false the first alone. Hiding the second block doesn't clear its guest
   * in `form`.
   */
  hasSharer: boolean;
  /**
   * Undefined while no notice is active; then neither block has a declaration.
   */
  notice: ReturnType<typeof useVaxNotice>;
}

/** The member may stay as the main guest; any guest can be looked up by the card's number. */
export function GuestForm({ form, hasSharer, notice }: GuestFormProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const member = guestOfMember(useAppSelector(({ user }) => user));
  // Derived from the first guest's id and not stored, so the checkbox follows when that id changes
  // by another route, such as a card lookup.
  const isMemberStaying = form.guests[0].user_id === member.user_id;
  return (
    <View style={styles.form}>
      <CheckboxV2
        right
        medium
        selected={isMemberStaying}
        onChange={() => (isMemberStaying ? form.clear(0) : form.selectMember())}
        checkboxText={`${member.last_name} ${t('booking_guest_staying')}`}
      />
      {([0, 1] as const).slice(0, hasSharer ? 2 : 1).map((index) => (
        <View key={index} style={styles.guest}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {t(index === 0 ? 'main_guest' : 'travel_with')}
          </Text>
          <CardSearch form={form} index={index} label={LABELS.user_id} />
          <GuestDetails form={form} index={index} labels={LABELS} />
          {notice && (
            <VaxDeclaration
              notice={notice}
              isAcknowledged={form.guests[index].acknowledgedVaxDeclaration}
              onChange={(acknowledgedVaxDeclaration) => form.change(index, { acknowledgedVaxDeclaration })}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    form: { gap: spacing.double, paddingTop: spacing.double },
    guest: { gap: spacing.double },
    title: fonts.mediumBold,
  });
