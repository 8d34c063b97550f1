/*
 * Draws the form for a new password and leaves its state and the sending to `usePasswordUpdate`.
 * What is typed goes through `enter` into `passwords`, which comes back as the values of the
 * fields, feeds the list of rules and decides through `canUpdate` whether the button works. The
 * route's `screen` parameter has two uses: it picks the way back from the header, and the hook
 * hands it on to the page that confirms the change.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FormInput } from '../../../components/forms/FormInput';
import { GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { TopLanguageComponent } from '../../../components/frames/TopLanguageComponent';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { AppConfig } from '../../../config/appConfig';
import { goBack, goTo, goToFirst } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { PasswordRules } from './PasswordRules';
import { usePasswordUpdate } from './usePasswordUpdate';

/**
 * Pairs of a key of `Passwords` and the translation key of its placeholder, in the order shown.
 * `as const` keeps the keys as literal types; as plain strings they would no longer fit
 * `passwords[field]` and `enter`.
 */
const FIELDS = [
  ['old', 'profileCard.old_password_text'],
  ['new', 'profileCard.new_password_text'],
  ['confirmation', 'profileCard.confirm_new_password_text'],
] as const;

export function UpdatePasswordScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The page can be opened without parameters. The empty object then leaves `screen` undefined,
  // and the header's arrow goes back one page.
  const { screen } = useParams('update-password-screen') ?? {};
  const { passwords, enter, canUpdate, isBusy, update } = usePasswordUpdate(screen);

  // Only 'updateProfileScreen' has a way back of its own; any other value is treated like none.
  function leave() {
    if (screen !== 'updateProfileScreen') return goBack();
    // The form that led here is in another tab.
    goToFirst();
    // Comes last, so that the form is the page on which the member ends up.
    goTo(HOME_STACK_NAV.updateProfileScreen);
  }

  return (
    <PicturePage
      header={
        <PageComponent.PageHeader
          headerText={t('profileCard.update_password_text')}
          rightAction={<TopLanguageComponent />}
          onPress={leave}
        />
      }
    >
      <ViewWithLoader isLoading={isBusy} style={styles.loader}>
        <Text style={styles.caption}>{t('auth.new_password_policy_msg')}</Text>
        <GlassCard>
          {FIELDS.map(([field, label]) => (
            <View key={field} style={styles.row}>
              <Image source={Images.orgIconPassword} resizeMode="contain" style={styles.icon} />
              <View style={styles.field}>
                <FormInput.FormTextInput
                  password
                  steadyEye
                  textAlignment
                  inputType={AppConfig.inputType.password}
                  autoCapitalize="none"
                  autoCorrect={false}
                  returnKeyType="done"
                  value={passwords[field]}
                  placeholder={t(label)}
                  onChangeText={(text) => enter(field, text)}
                />
              </View>
            </View>
          ))}
          <PasswordRules password={passwords.new} />
        </GlassCard>
        <Button.ActionButton
          buttonStyle={styles.button}
          buttonText={t('profileCard.update_password_text').toUpperCase()}
          disabled={!canUpdate}
          onPress={update}
        />
      </ViewWithLoader>
    </PicturePage>
  );
}

/**
 * `marginTop: 'auto'` takes up the free height above the button and so pushes it to the bottom if
 * its container has room to spare. `field` takes the width that the 32 wide icon leaves.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    loader: { backgroundColor: 'transparent' },
    caption: { ...fonts.mediumRegularOnPrimary, textAlign: 'center' },
    row: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.single },
    icon: { width: 32, height: 32 },
    field: { flex: 1 },
    button: { marginTop: 'auto' },
  });
