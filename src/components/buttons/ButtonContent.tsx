import type { ReactNode } from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  View,
} from 'react-native';
import { Spinner } from '../layout/Spinner';

export interface ButtonContentProps {
  /** Only a text is drawn as the label. */
  buttonText?: unknown;
  children?: ReactNode;
  isLoading?: boolean;
  textStyle?: StyleProp<TextStyle>;
  textProps?: TextProps;
}

/** What the newer text buttons hold: their label and children, or a spinner while something loads. */
export function ButtonContent({
  buttonText,
  children,
  isLoading,
  textStyle,
  textProps,
  spinnerColor,
}: ButtonContentProps & { spinnerColor: ColorValue }) {
  if (isLoading) {
    return (
      <View style={styles.spinner}>
        <Spinner color={spinnerColor} />
      </View>
    );
  }
  return (
    <>
      {typeof buttonText === 'string' && (
        <Text maxFontSizeMultiplier={1.1} style={textStyle} {...textProps}>
          {buttonText}
        </Text>
      )}
      {children}
    </>
  );
}

const styles = StyleSheet.create({ spinner: { height: 20, justifyContent: 'center' } });
