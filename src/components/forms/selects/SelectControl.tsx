import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { fontBook } from '../../../theme/styleTables';
import { HitArea } from '../../buttons/HitArea';
import { type Anchor, SelectList } from './SelectList';

export interface SelectHandle {
  /** Chooses without calling `onSelect`. An index of choices that arrive with the same update counts too. */
  selectIndex: (index: number) => void;
  /** Back to nothing chosen. */
  reset: () => void;
}

interface SelectControlProps<Choice> {
  ref?: Ref<SelectHandle>;
  data: readonly Choice[];
  /** Chosen when the control is first shown. */
  defaultValue?: Choice;
  renderButton: (chosen: Choice | undefined) => ReactNode;
  /** A row's text; by default the choice itself. */
  rowText?: (choice: Choice) => string;
  renderRow?: (choice: Choice, index: number) => ReactNode;
  /** For choices that are shown faintly and can't be picked. */
  isClosed?: (choice: Choice) => boolean;
  onSelect: (choice: Choice, index: number) => void;
  renderIcon?: (isOpen: boolean) => ReactNode;
  iconPosition?: 'left' | 'right';
  disabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  chosenRowStyle?: StyleProp<ViewStyle>;
  chosenRowTextStyle?: StyleProp<TextStyle>;
  /** The row that an opened list begins with while nothing is chosen. For rows of one line only. */
  firstRow?: number;
  /** The row of what the button shows, for screens that may show something else than the last pick. */
  findShownRow?: (chosen: Choice | undefined) => number;
}

/** The buttons are 32 points high at least. */
const SIX_TALLER = { top: 6, bottom: 6 };

const isSame = (one: unknown, other: unknown) =>
  one === other || JSON.stringify(one) === JSON.stringify(other);

/** A button that opens a list of choices and remembers which one was picked. */
export function SelectControl<Choice>({
  ref,
  data,
  defaultValue,
  renderButton,
  rowText = String,
  renderRow,
  isClosed,
  onSelect,
  renderIcon,
  iconPosition = 'right',
  disabled = false,
  buttonStyle,
  chosenRowStyle,
  chosenRowTextStyle,
  firstRow,
  findShownRow = (choice) => (choice === undefined ? -1 : data.findIndex((other) => isSame(other, choice))),
}: SelectControlProps<Choice>) {
  const button = useRef<View>(null);
  const [anchor, setAnchor] = useState<Anchor>();
  const [chosen, setChosen] = useState(() =>
    defaultValue === undefined ? undefined : data.find((choice) => isSame(choice, defaultValue)),
  );
  const [wantedIndex, setWantedIndex] = useState<number>();

  if (wantedIndex !== undefined && wantedIndex < data.length) {
    setChosen(data[wantedIndex]);
    setWantedIndex(undefined);
  }

  useImperativeHandle(
    ref,
    () => ({
      selectIndex: setWantedIndex,
      reset: () => {
        setWantedIndex(undefined);
        setChosen(undefined);
      },
    }),
    [],
  );

  const open = () =>
    button.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));

  const pick = (choice: Choice, index: number) => {
    setAnchor(undefined);
    setChosen(choice);
    onSelect(choice, index);
  };

  const chosenIndex = anchor ? findShownRow(chosen) : -1;
  const icon = renderIcon?.(anchor !== undefined);

  return (
    <>
      <TouchableOpacity
        ref={button}
        accessibilityRole="button"
        aria-expanded={anchor !== undefined}
        activeOpacity={0.7}
        disabled={disabled}
        hitSlop={SIX_TALLER}
        onPress={open}
        style={[styles.button, buttonStyle]}
      >
        <HitArea hitSlop={SIX_TALLER} />
        {iconPosition === 'left' && icon}
        <View style={styles.content}>{renderButton(chosen)}</View>
        {iconPosition === 'right' && icon}
      </TouchableOpacity>
      {anchor && (
        <SelectList
          anchor={anchor}
          count={data.length}
          chosenIndex={chosenIndex}
          firstRow={firstRow}
          hasEvenRows={!renderRow || firstRow !== undefined}
          chosenRowStyle={chosenRowStyle}
          isClosed={(index) => !!isClosed?.(data[index])}
          renderRow={(index) =>
            renderRow?.(data[index], index) ?? (
              <Text numberOfLines={2} style={[styles.rowText, index === chosenIndex && chosenRowTextStyle]}>
                {rowText(data[index])}
              </Text>
            )
          }
          onPick={(index) => pick(data[index], index)}
          onClose={() => setAnchor(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1 },
  rowText: fontBook.bodyRegular,
});
