/*
 * Draws the top of the front page: a picture, and on it the card slider or, for a profile without
 * linked cards, a guest card that leads to the profile. Profile and wallet data come from the
 * store, and the purse of the card that the slider rests on is handed to UPDATE_SELECTED_EWALLET.
 */
import { useTranslation } from 'react-i18next';
import { Image, Pressable, View } from 'react-native';
import { inLanguage } from '../../i18n/i18n';
import { openInItsTab } from '../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../navigation/routes';
import { UPDATE_SELECTED_EWALLET } from '../../services/wallet/purses';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import { isTrue } from '../../utils/isTrue';
import { CardSlider } from './cards/CardSlider';
import { createHomeStyles, useHeroRoom } from './homeStyles';

interface HomeHeroProps {
  /** Path of the picture; without one the packaged view of the resort shows. */
  picture?: string;
  /**
   * The slider joins this with the ewallet flag from the store: the cash and treats cards appear
   * only when both are true.
   */
  isWalletActivated: boolean;
}

/** The picture at the top of the front page with the member's cards. */
export function HomeHero({ picture, isWalletActivated }: HomeHeroProps) {
  const dispatch = useAppDispatch();
  const styles = useThemeAwareObject(createHomeStyles);
  const room = useHeroRoom();
  const contentBase = useAppSelector(({ home }) => home.apiStatus?.init.aemUrl ?? '');
  const isWalletOn = useAppSelector(({ home }) => isTrue(home.apiStatus?.ewallet?.active));
  // A profile that hasn't come yet counts as one without cards, so the guest card shows until it
  // is there.
  const hasCard = useAppSelector(({ user }) => Boolean(user.profile?.linkedCards?.length));
  const customerprofile = useAppSelector(({ user }) => user.customerdetails);
  const ewalletData = useAppSelector(({ ewallet }) => ewallet);

  // The packaged picture is drawn first and the fetched one over it with the same style, so the
  // hero isn't blank while the fetch runs or when it fails.
  return (
    <View style={[styles.hero, room]}>
      <Image source={Images.bgTop} resizeMode="cover" style={styles.heroImage} />
      {!!picture && (
        <Image source={{ uri: contentBase + picture }} resizeMode="cover" style={styles.heroImage} />
      )}
      {hasCard ? (
        <CardSlider
          customerprofile={customerprofile}
          ewalletData={ewalletData}
          ewalletEnabled={isWalletOn}
          activatedEwallet={isWalletActivated}
          onChangeSelectedWallet={(purse) => UPDATE_SELECTED_EWALLET(dispatch, purse)}
        />
      ) : (
        <GuestCard />
      )}
    </View>
  );
}

function GuestCard() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createHomeStyles);
  // The picture is chosen at render, and useTranslation renders the card again when the language
  // changes, so picture and label change together.
  const source = inLanguage(Images.cardTypeGuest, Images.cardTypeGuestCN);
  return (
    <Pressable
      role="button"
      aria-label={t('guest_text')}
      onPress={() => openInItsTab(PROFILE_STACK_NAV.profileScreen)}
    >
      <Image source={source} resizeMode="cover" style={styles.guestCard} />
    </Pressable>
  );
}
