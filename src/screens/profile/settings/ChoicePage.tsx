/*
 * Draws a titled page with a row for each choice and a tick on the chosen one. It knows nothing of
 * what a choice is: the caller supplies functions for the name, the chosen state and the press,
 * and keeps the state itself. A press only calls `onChoose`; the tick moves once the caller
 * renders again and `isChosen` answers differently.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { TitledPage } from '../../../components/frames/TitledPage';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentLabelID } from '../../../utils/automationId';

interface ChoicePageProps<Choice> {
  title: string;
  isLoading?: boolean;
  choices: readonly Choice[];
  /**
   * The name is also the row's React key, so the names within one list must differ.
   */
  nameOf: (choice: Choice) => string;
  /**
   * Asked twice for each row, for the state told to screen readers and for the tick. The page
   * doesn't check that just one choice says yes.
   */
  isChosen: (choice: Choice) => boolean;
  /**
   * Also called for the choice that is already in force.
   */
  onChoose: (choice: Choice) => void;
  /** By which test tools know the page, and what tells its texts apart. */
  id: string;
  listId: string;
  /**
   * Its result is added to 'Text01', so a code 'SGD' gives 'Text01SGD'. Without it the texts of
   * all rows share one id.
   */
  textIdOf?: (choice: Choice) => string;
  /**
   * Drawn below the last row, such as a button to load the list again.
   */
  children?: ReactNode;
}

/** A setting with a few values, of which one is in force. */
export function ChoicePage<Choice>(props: ChoicePageProps<Choice>) {
  const { id, listId, choices, nameOf, isChosen, onChoose, textIdOf } = props;
  const styles = useThemeAwareObject(createStyles);

  return (
    <TitledPage title={props.title} headerHeight={80} showInitialAnimation>
      <ViewWithLoader isLoading={props.isLoading}>
        <View
          role="radiogroup"
          accessibilityLabel={props.title}
          {...componentLabelID([id, listId])}
          style={styles.list}
        >
          {choices.map((choice) => (
            <TouchableOpacity
              key={nameOf(choice)}
              {...componentLabelID([id, 'TouchableOpacity01'])}
              role="radio"
              aria-checked={isChosen(choice)}
              onPress={() => onChoose(choice)}
              style={styles.row}
            >
              <Text {...componentLabelID([id, `Text01${textIdOf?.(choice) ?? ''}`])} style={styles.name}>
                {nameOf(choice)}
              </Text>
              {isChosen(choice) && (
                <Image
                  {...componentLabelID([id, 'Image01'])}
                  source={Images.checkIconRed}
                  resizeMode="contain"
                  style={styles.mark}
                />
              )}
            </TouchableOpacity>
          ))}
          {props.children}
        </View>
      </ViewWithLoader>
    </TitledPage>
  );
}

/**
 * `flexShrink` makes a long name give way, so the tick keeps its place at the end of the row.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    list: { paddingHorizontal: spacing.wide },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.double,
      minHeight: 56,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: color.lightGrey,
    },
    name: { ...fonts.mediumRegular, flexShrink: 1 },
    mark: { width: 20, height: 20 },
  });
