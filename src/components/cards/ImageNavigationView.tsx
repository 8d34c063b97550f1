/*
 * Shows a picture with an optional heading above and a view button below. Picture and button run
 * the same handler, so either one opens the target.
 */
import { useTranslation } from 'react-i18next';
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  Text,
  TouchableWithoutFeedback,
  View,
} from 'react-native';
import { fontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';
import { ActionButton } from '../buttons/ActionButton';

interface ImageNavigationViewProps {
  image: ImageSourcePropType;
  onPress: () => void;
  headerText?: string;
  /** Only chooses the picture's automation id. */
  isLargeImage?: boolean;
}

/**
 * The large flag gives the picture the id ending in Image01, otherwise Image02; the size is the
 * same for both.
 */
export function ImageNavigationView({ image, onPress, headerText, isLargeImage }: ImageNavigationViewProps) {
  const { t } = useTranslation();
  // TouchableWithoutFeedback draws nothing itself and hands its press handlers to a single child,
  // hence the View around the picture.
  return (
    <View {...automationId('ImageNavigationView.View01')}>
      {!!headerText && (
        <Text {...automationId('ImageNavigationView.Text01')} style={fontBook.h2Grey}>
          {headerText}
        </Text>
      )}
      <TouchableWithoutFeedback
        {...automationId('ImageNavigationView.TouchableWithoutFeedback01')}
        accessibilityRole="button"
        onPress={onPress}
      >
        <View style={styles.imageArea}>
          <Image
            {...automationId(`ImageNavigationView.Image0${isLargeImage ? 1 : 2}`)}
            source={image}
            resizeMode="contain"
            style={styles.image}
          />
        </View>
      </TouchableWithoutFeedback>
      <ActionButton
        buttonText={t('view_button_text')}
        onPress={onPress}
        secondary
        small
        automationID="_ImageNaviview"
        buttonStyle={styles.button}
      />
    </View>
  );
}

/**
 * The picture is fitted whole into 90% of the width and 219 points of height, so other proportions
 * leave empty space instead of being cropped.
 */
const styles = StyleSheet.create({
  imageArea: { marginTop: 23 },
  image: { width: '90%', height: 219 },
  button: { alignSelf: 'flex-end', marginTop: 13 },
});
