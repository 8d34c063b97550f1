/*
 * Draws a bar with a back button and title at the left, optional actions, and a right end that
 * depends on `popup`. A popup gets sharing and a close button there; another page can get the room
 * ribbon. Both ways out dispatch React Navigation's go-back action unless the caller gives a
 * function of its own. The two ends slide in once after mounting, driven by one animated value in
 * `useEntrance`. The surrounding frame styles the bar and learns its height through
 * `containerStyle` and `onLayout`, which therefore sit on the outermost view.
 */
import { CommonActions, type NavigationAction } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Easing, Image, Platform, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Images } from '../../theme/images';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { IconButton } from '../buttons/IconButton';
import { ShareButton, type SharedLink } from '../buttons/ShareButton';
import type { FramedHeaderProps } from './CollapsableNavbar';
import { RoomCountRibbon } from './RoomCountRibbon';

export interface PageTopNavigationProps extends FramedHeaderProps {
  label: string;
  /**
   * Asks for `dispatch` alone, so a screen's navigation object, the app-wide `navigationRef` or a
   * test's stub will do.
   */
  navigation: { dispatch: (action: NavigationAction) => void };
  subHeader?: string;
  /** Takes the place of the title and subtitle. */
  customHeader?: ReactNode;
  /**
   * The back button needs both this and `backButton`: either one set to false hides it.
   */
  showBack?: boolean;
  backButton?: boolean;
  backButtonFunction?: () => void;
  /** A page that is closed, not left: a close button at the right. */
  popup?: boolean;
  /**
   * Used with `popup`, in place of going back. It has to close the page itself.
   */
  crossButtonFunction?: () => void;
  /**
   * Shown with `popup` alone; without it the link is ignored.
   */
  share?: SharedLink;
  /**
   * Has no effect on a popup, whose close button takes the ribbon's place.
   */
  showRoomCountRibbon?: boolean;
  roomCount?: number;
  currentRoom?: number;
  actions?: ReactNode[];
  qrScannerIcon?: boolean;
  onScan?: () => void;
}

/** The top bar that most framed pages give to `CollapsableNavbar`. */
export function PageTopNavigation({
  label,
  navigation,
  subHeader,
  customHeader,
  showBack = true,
  backButton = true,
  backButtonFunction,
  popup = false,
  crossButtonFunction,
  share,
  showRoomCountRibbon = false,
  roomCount,
  currentRoom,
  actions,
  qrScannerIcon = false,
  onScan,
  containerStyle,
  onLayout,
}: PageTopNavigationProps) {
  const { t } = useTranslation();
  const { fromLeft, fromRight } = useEntrance();
  const goBack = () => navigation.dispatch(CommonActions.goBack());

  return (
    <Animated.View onLayout={onLayout} style={[styles.bar, containerStyle]}>
      <View style={styles.row}>
        <Animated.View style={[styles.left, fromLeft]}>
          {showBack && backButton && (
            <IconButton
              iconImage={Images.backArrowIconRed}
              onPress={backButtonFunction ?? goBack}
              spokenLabel={t('org.back_text')}
              style={styles.back}
            />
          )}
          {customHeader ?? (
            <View style={styles.titles}>
              <Text role="heading" numberOfLines={2} style={styles.title}>
                {label}
              </Text>
              {!!subHeader && (
                <Text numberOfLines={1} style={fontBook.labelsRegular}>
                  {subHeader}
                </Text>
              )}
            </View>
          )}
        </Animated.View>
        {actions && (
          <View style={styles.actions}>
            {actions.map((action, index) => (
              <View key={index}>{action}</View>
            ))}
          </View>
        )}
        <Animated.View style={[styles.right, fromRight]}>
          {popup ? (
            <>
              {share && <ShareButton share={share} />}
              <IconButton
                iconImage={Images.crossIconRed}
                onPress={crossButtonFunction ?? goBack}
                spokenLabel={t('button.close_text')}
                iconStyle={styles.cross}
              />
            </>
          ) : (
            showRoomCountRibbon && <RoomCountRibbon currentRoom={currentRoom} roomCount={roomCount} />
          )}
        </Animated.View>
        {qrScannerIcon && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t('digitalKey.qr_scan')}
            onPress={() => onScan?.()}
            style={styles.scanner}
          >
            <Image source={Images.qrscannerIconRed} resizeMode="contain" style={styles.scannerIcon} />
          </TouchableOpacity>
        )}
      </View>
    </Animated.View>
  );
}

/** Both ends of the bar come in from their sides. */
function useEntrance() {
  // The lazy initial state keeps one animated value for the component's whole life; a new value at
  // each render would restart the bar from the side.
  const [entrance] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Browsers have no native animation driver, so there the steps run in JavaScript.
    const comeIn = Animated.timing(entrance, {
      toValue: 1,
      duration: 500,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    comeIn.start();
    // Unmounting within the half second ends the animation early.
    return () => comeIn.stop();
  }, [entrance]);

  // A negative start lies to the left, a positive one to the right. Halfway, after 250 ms,
  // `from(-20)` stands at -9.5 and `from(20)` at 10.5.
  const from = (start: number) => ({
    transform: [{ translateX: entrance.interpolate({ inputRange: [0, 1], outputRange: [start, 1] }) }],
  });
  return { fromLeft: from(-20), fromRight: from(20) };
}

/**
 * Some sizes depend on each other. The row's `paddingRight` of 15 is what the ribbon's
 * `marginRight` of -15 cancels to reach the page's edge. The scanner is 44 high for touch, but its
 * margins of -10 leave 24 in the layout, so it doesn't make the row taller.
 */
const styles = StyleSheet.create({
  bar: {
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.lightGrey,
    backgroundColor: colorPalette.valmoraWhite,
  },
  // The frame's inset goes on the bar, so the bar's own padding stands on the row.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 15,
    paddingRight: 15,
    paddingBottom: 15,
    paddingLeft: 25,
  },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  back: { marginRight: 16 },
  titles: { flex: 1, minWidth: '65%' },
  title: fontBook.h2New,
  actions: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', gap: 16 },
  right: { flexDirection: 'row', alignItems: 'center', gap: 20, marginLeft: 8 },
  cross: { width: 20, height: 20 },
  scanner: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginVertical: -10 },
  scannerIcon: { width: 24, height: 24 },
});
