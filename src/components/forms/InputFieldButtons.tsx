/*
 * Lays up to four icon buttons over the right end of a field, in the fixed order clear, info,
 * search and rightmost icon. The component keeps no state: whether the text is hidden and whether
 * there is a value come in as props, and presses go back through callbacks. The rightmost place is
 * shared by the eye and a caller's own icon, and both report through `onToggle`.
 */
import { useTranslation } from 'react-i18next';
import { type ImageSourcePropType, Platform, StyleSheet, View } from 'react-native';
import { Images } from '../../theme/images';
import { IconButton } from '../buttons/IconButton';
import { IconButtonV3 } from '../buttons/IconButtonV3';

interface InputFieldButtonsProps {
  /** The field's placeholder, by which the buttons are told apart. */
  label: string;
  isTextSecure: boolean;
  /**
   * Fades and blocks the rightmost button only; clear, info and search still answer a press.
   */
  disabled: boolean;
  hasValue: boolean;
  onToggle: () => void;
  onClear: () => void;
  showSecureTextToggle?: boolean;
  secureVisibleIcon?: ImageSourcePropType;
  secureHiddenIcon?: ImageSourcePropType;
  rightIcon?: ImageSourcePropType;
  clearIcon?: boolean;
  infoIcon?: boolean;
  /**
   * Without it the button is still drawn when `infoIcon` is set, and a press does nothing. The
   * same goes for `searchIconAction`.
   */
  infoIconAction?: () => void;
  searchIcon?: boolean;
  searchIconAction?: () => void;
}

const TWENTY_AROUND = { top: 20, right: 20, bottom: 20, left: 20 };

/** The buttons at the right end of an input field. */
export function InputFieldButtons({
  label,
  isTextSecure,
  disabled,
  hasValue,
  onToggle,
  onClear,
  showSecureTextToggle = false,
  secureVisibleIcon = Images.eyeIconSlashRed,
  secureHiddenIcon = Images.eyeIconRed,
  rightIcon,
  clearIcon = false,
  infoIcon = false,
  infoIconAction,
  searchIcon = false,
  searchIconAction,
}: InputFieldButtonsProps) {
  const { t } = useTranslation();
  const eye = isTextSecure ? secureVisibleIcon : secureHiddenIcon;
  // The eye wins over `rightIcon` when both are asked for. With neither, this is undefined and the
  // rightmost button is left out.
  const rightImage = showSecureTextToggle ? eye : rightIcon;
  return (
    <View style={styles.row}>
      {clearIcon && hasValue && (
        <IconButtonV3
          hitSlop={TWENTY_AROUND}
          spokenLabel={`${t('inbox.delete')}: ${label}`}
          iconImage={Images.crossIconRed}
          iconStyle={styles.clear}
          onPress={onClear}
        />
      )}
      {infoIcon && (
        <IconButtonV3
          hitSlop={TWENTY_AROUND}
          spokenLabel={`${t('details_text')}: ${label}`}
          iconImage={Images.infoIconRed}
          iconStyle={styles.small}
          onPress={() => infoIconAction?.()}
        />
      )}
      {searchIcon && (
        <IconButton
          hitSlop={TWENTY_AROUND}
          spokenLabel={t('search_button_text')}
          iconImage={Images.searchIconRed}
          iconStyle={styles.small}
          onPress={() => searchIconAction?.()}
        />
      )}
      {rightImage !== undefined && (
        <IconButtonV3
          hitSlop={TWENTY_AROUND}
          spokenLabel={`${t('view_button_text')}: ${label}`}
          iconImage={rightImage}
          iconStyle={styles.right}
          buttonStyle={disabled && styles.disabled}
          onPress={() => !disabled && onToggle()}
        />
      )}
    </View>
  );
}

/**
 * The row is positioned absolutely, so it takes no room in the layout, and the field itself has to
 * keep its text clear of it.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    right: 0,
    bottom: Platform.OS === 'ios' ? 14 : 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
  },
  disabled: { opacity: 0.4 },
  right: { width: 15, height: 10 },
  clear: { width: 12, height: 12 },
  small: { width: 14, height: 14 },
});
