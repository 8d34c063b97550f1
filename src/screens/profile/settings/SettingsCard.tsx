/*
 * Renders an accordion whose rows lead to the currency, language and PIN screens, flip the
 * biometric sign-in or open a legal page. The legal addresses go through useContentAddresses under
 * the keys of LEGAL_PAGES, and inLanguage picks at render which key of a pair is read. The
 * biometric row waits for the sensor that useBiometricSwitch reports after mounting, while PinRow
 * decides from the stored profile whether it shows. A press on a row navigates through goTo, with
 * params where the target screen takes them.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ToggleButton } from '../../../components/buttons/ToggleButton';
import { Accordian } from '../../../components/contact/Accordian';
import { AppConfig } from '../../../config/appConfig';
import { LEGAL_LINKS } from '../../../config/legalLinks';
import { inLanguage, shownLanguage } from '../../../i18n/i18n';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useContentAddresses } from '../../../services/content/useContentAddresses';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { isTrue } from '../../../utils/isTrue';
import { SettingRow } from './SettingRow';
import { useBiometricSwitch } from './useBiometricSwitch';

/**
 * The result of useContentAddresses is indexed by these same keys, so a key renamed here must
 * change in the inLanguage calls below too. The keys come in pairs: the plain one holds the
 * English address, the one ending in _ZH the Mandarin address.
 */
const LEGAL_PAGES = {
  PRIVACY_POLICY: LEGAL_LINKS.pdpa.en,
  PRIVACY_POLICY_ZH: LEGAL_LINKS.pdpa.mandarin,
  TERMS_AND_CONDITIONS: LEGAL_LINKS.termsOfService.en,
  TERMS_AND_CONDITIONS_ZH: LEGAL_LINKS.termsOfService.mandarin,
};

/**
 * Indexed with biometricSwitch.sensor, so the keys must match the values of BiometryType; a sensor
 * without an entry would leave the row no icon or title to read.
 */
const SENSORS = {
  FaceID: { title: 'settingsCard.face_id_text', icon: Images.faceId },
  TouchID: { title: 'settingsCard.touch_id_text', icon: Images.redFingerprint },
  Biometrics: { title: 'settingsCard.finger_print_text', icon: Images.redFingerprint },
} as const;

/** The member's settings of this phone and account, and the legal pages. */
export function SettingsCard() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The sensor is undefined until the phone has answered and stays so when the query fails. The
  // row is therefore absent on the first render and appears later.
  const biometricSwitch = useBiometricSwitch();
  const addresses = useContentAddresses(LEGAL_PAGES);

  const openPage = (label: string, uri: string) =>
    goTo(PROFILE_STACK_NAV.privacyPolicyScreen, { label, uri });
  // Built anew on every render, so label and address follow the language together. The label is
  // also the React key of its button, so two pages must not have the same translation.
  const legalPages = [
    {
      label: t('settingsCard.privacy_policy_text'),
      uri: addresses[inLanguage('PRIVACY_POLICY', 'PRIVACY_POLICY_ZH')],
    },
    {
      label: t('settingsCard.terms_services_text'),
      uri: addresses[inLanguage('TERMS_AND_CONDITIONS', 'TERMS_AND_CONDITIONS_ZH')],
    },
  ];

  return (
    <Accordian
      title={t('settingsCard.setting_text')}
      backgroundImage={Images.profileTab}
      expandedBackgroundImage={Images.expandProfileTab}
    >
      <View style={styles.body}>
        <SettingRow
          icon={Images.newtransferIcon}
          hasSmallDrawing
          title={t('settingsCard.currency_text')}
          onPress={() => goTo(PROFILE_STACK_NAV.currencySettingScreen)}
        />
        <SettingRow
          icon={Images.languageIcon}
          title={t('settingsCard.language_text')}
          onPress={() => goTo(PROFILE_STACK_NAV.languageSettingScreen, { language: shownLanguage() })}
        />
        <PinRow />
        {biometricSwitch.sensor && (
          <SettingRow
            icon={SENSORS[biometricSwitch.sensor].icon}
            title={t(SENSORS[biometricSwitch.sensor].title)}
            control={
              <ToggleButton
                spokenLabel={t(SENSORS[biometricSwitch.sensor].title)}
                value={biometricSwitch.isOn}
                onValueChange={biometricSwitch.toggle}
              />
            }
          />
        )}
        <Text style={styles.caption}>{t('settingsCard.legal_text')}</Text>
        {legalPages.map(({ label, uri }) => (
          <TouchableOpacity
            key={label}
            accessibilityRole="button"
            onPress={() => openPage(label, uri)}
            style={styles.page}
          >
            <Text style={styles.pageText}>{label}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </Accordian>
  );
}

/** The payment PIN of the wallet, which only card holders with an active wallet have. */
function PinRow() {
  const { t } = useTranslation();
  const profile = useAppSelector(({ user }) => user.profile);
  // Number lets a status stored as the text "2" pass like the number 2. Without a profile
  // Number(undefined) is NaN, which differs from 2, so the row stays away.
  if (!isTrue(profile?.linkedKRX) || Number(profile?.eWalletStatus) !== 2) return null;
  // No PIN is asked for here: the row leads to the activation screen with the member's mobile and
  // email, and the action names what the activation is for.
  const changePin = () =>
    goTo(PROFILE_STACK_NAV.contactAuthActivationScreen, {
      mobile: profile?.mobile,
      email: profile?.email,
      action: AppConfig.otpActionTypes.zinSetPIN,
    });
  return (
    <SettingRow
      icon={Images.changePinIcon}
      hasSmallDrawing
      title={t('settingsCard.changepin_button_text')}
      subtitle="Zin/eCash"
      onPress={changePin}
    />
  );
}

/**
 * The page buttons have a minimum height and not a fixed one, so a label that wraps or is set in
 * larger type makes its box grow and isn't cut off.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    body: {
      gap: spacing.single,
      paddingHorizontal: spacing.wide,
      paddingBottom: spacing.wide,
      backgroundColor: color.white,
    },
    caption: { ...fonts.mediumBold, marginTop: spacing.double },
    page: {
      justifyContent: 'center',
      minHeight: 44,
      paddingHorizontal: spacing.double,
      borderWidth: 1,
      borderColor: color.lightGrey,
      borderRadius: 8,
      backgroundColor: color.white,
    },
    pageText: fonts.mediumRegular,
  });
