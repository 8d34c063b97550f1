/*
 * Draws the body of a step and the buttons that lead away from it. It does not hold the position
 * itself: `ProgressSteps` passes in `activeStep`, `stepCount` and `setActiveStep`, and the buttons
 * ask for a neighbouring step through that function. Going forward takes two stages, first
 * `onNext` and then, after a render, a look at `errors`. Drawn on its own, the step has no setter
 * and so cannot move.
 */
import { type ReactNode, useEffect, useState } from 'react';
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { commonFontBook } from '../../theme/styleTables';

export interface ProgressStepProps {
  label1?: string;
  label2?: string;
  /**
   * May return a promise, which is awaited before the step decides whether to move. If it rejects,
   * no move follows.
   */
  onNext?: () => unknown;
  onPrevious?: () => void;
  /**
   * Called on the last step in place of `onNext`; the position does not change afterwards.
   */
  onSubmit?: () => void;
  nextBtnText?: string;
  previousBtnText?: string;
  finishBtnText?: string;
  nextBtnDisabled?: boolean;
  previousBtnDisabled?: boolean;
  nextBtnStyle?: StyleProp<ViewStyle>;
  nextBtnTextStyle?: StyleProp<TextStyle>;
  previousBtnStyle?: StyleProp<ViewStyle>;
  previousBtnTextStyle?: StyleProp<TextStyle>;
  /** The step has errors: "next" stays on it. */
  errors?: boolean;
  removeBtnRow?: boolean;
  /**
   * Picks the container of the body, and with it which props count: `scrollViewProps` when true,
   * `viewProps` when false.
   */
  scrollable?: boolean;
  scrollViewProps?: ScrollViewProps;
  viewProps?: ViewProps;
  children?: ReactNode;
  /** Given by `ProgressSteps`. */
  setActiveStep?: (step: number) => void;
  activeStep?: number;
  stepCount?: number;
}

/** The body of one step, with buttons that move between the steps. */
export function ProgressStep({
  onNext,
  onPrevious,
  onSubmit,
  nextBtnText = 'Next',
  previousBtnText = 'Previous',
  finishBtnText = 'Submit',
  nextBtnDisabled = false,
  previousBtnDisabled = false,
  errors = false,
  removeBtnRow = false,
  scrollable = true,
  children,
  setActiveStep,
  activeStep = 0,
  stepCount = 0,
  ...styling
}: ProgressStepProps) {
  // With three steps the last is 2. Without `ProgressSteps` the defaults compare 0 with -1, so the
  // button reads "Next".
  const isLast = activeStep === stepCount - 1;

  // What `onNext` sets reaches the inputs with the next render, so the decision to move waits for that.
  const [attempts, setAttempts] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt decides once
  useEffect(() => {
    // The check for more than 0 keeps the first render from moving on. `errors` is left out of the
    // dependencies on purpose: otherwise correcting an input after a failed attempt would move on
    // without a press.
    if (attempts > 0 && !errors) setActiveStep?.(activeStep + 1);
  }, [attempts]);

  const goForward = async () => {
    if (isLast) {
      onSubmit?.();
      return;
    }
    await onNext?.();
    // A counter and not a flag, so a second press after a failed one changes the state again and
    // the effect runs again.
    setAttempts((count) => count + 1);
  };
  // On the first step this asks for -1, which `ProgressSteps` ignores.
  const goBack = () => {
    onPrevious?.();
    setActiveStep?.(activeStep - 1);
  };

  return (
    <View style={styles.step}>
      {scrollable ? (
        <ScrollView {...styling.scrollViewProps}>{children}</ScrollView>
      ) : (
        <View {...styling.viewProps}>{children}</View>
      )}
      {!removeBtnRow && (
        <View style={styles.buttons}>
          <StepButton
            text={activeStep === 0 ? '' : previousBtnText}
            disabled={previousBtnDisabled}
            onPress={goBack}
            style={[styles.previous, styling.previousBtnStyle]}
            textStyle={styling.previousBtnTextStyle}
          />
          <StepButton
            text={isLast ? finishBtnText : nextBtnText}
            disabled={nextBtnDisabled}
            onPress={goForward}
            style={[styles.next, styling.nextBtnStyle]}
            textStyle={styling.nextBtnTextStyle}
          />
        </View>
      )}
    </View>
  );
}

interface StepButtonProps {
  text: string;
  disabled: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

/**
 * Later styles win: the disabled grey replaces the blue, and the caller's `textStyle` can replace
 * both.
 */
const StepButton = ({ text, disabled, onPress, style, textStyle }: StepButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, style]}
  >
    <Text style={[styles.buttonText, disabled && styles.disabledText, textStyle]}>{text}</Text>
  </TouchableOpacity>
);

/**
 * The buttons are placed absolutely from the row's edges, so a longer text on one does not shift
 * the other. The row needs its fixed height because such children add none.
 */
const styles = StyleSheet.create({
  step: { flexGrow: 1, flexShrink: 1 },
  buttons: { flexDirection: 'row', height: 84, marginTop: 90 },
  button: { position: 'absolute', bottom: 40, justifyContent: 'center', minHeight: 44, padding: 8 },
  previous: { left: 60 },
  next: { right: 60 },
  buttonText: { ...commonFontBook.regularFont, color: '#007AFF', fontSize: 18, textAlign: 'center' },
  disabledText: { color: '#cdcdcd' },
});
