/*
 * Draws one step of a horizontal step indicator: a numbered circle, the labels under it and up to
 * two pieces of the connecting line. The flags are reduced to a single state, and that state picks
 * the matching entry for the circle, the number and the label texts, so those three tables must
 * keep the same keys. The component holds no state of its own; progress comes in through the
 * props.
 */
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { colorPalette, commonFontBook } from '../../theme/styleTables';

/**
 * Every field is optional, and the defaults stand in the parameter list of StepIcon.
 */
export interface StepLook {
  labelColor?: string;
  labelFontSize?: number;
  activeLabelColor?: string;
  activeLabelFontSize?: number;
  activeStepNumColor?: string;
  borderWidth?: number;
  borderStyle?: ViewStyle['borderStyle'];
}

interface StepIconProps extends StepLook {
  stepNum: number;
  label1?: string;
  label2?: string;
  isFirstStep: boolean;
  isLastStep: boolean;
  isCompletedStep: boolean;
  isActiveStep: boolean;
}

const LINE = 'rgb(218, 218, 218)';
const DONE = 'rgb(87, 87, 87)';

/** One numbered circle of the step indicator, with its labels and its parts of the connecting line. */
export function StepIcon({
  stepNum,
  label1,
  label2,
  isFirstStep,
  isLastStep,
  isCompletedStep,
  isActiveStep,
  labelColor = 'lightgray',
  labelFontSize = 14,
  activeLabelColor = '#4BB543',
  activeLabelFontSize = labelFontSize,
  activeStepNumColor = 'black',
  borderWidth = 3,
  borderStyle = 'solid',
}: StepIconProps) {
  // Active wins over completed: a step with both flags set is drawn as active.
  const state = isActiveStep ? 'active' : isCompletedStep ? 'completed' : 'pending';
  // Built on each render because its colours and sizes come from props, unlike the fixed tables
  // for circles and numbers.
  const labelStyle: Record<typeof state, TextStyle> = {
    active: { ...commonFontBook.boldFont, color: activeLabelColor, fontSize: activeLabelFontSize },
    completed: { ...commonFontBook.regularFont, color: DONE, fontSize: labelFontSize },
    pending: { ...commonFontBook.regularFont, color: labelColor, fontSize: labelFontSize },
  };
  // The line is the top border of a view without content, so borderWidth is its thickness.
  const line = [styles.line, { borderTopWidth: borderWidth, borderStyle }];

  return (
    <View
      accessible
      aria-label={[stepNum, label1, label2].filter(Boolean).join(' ')}
      aria-current={isActiveStep ? 'step' : undefined}
      style={styles.step}
    >
      {!isFirstStep && <View style={[line, styles.before]} />}
      {!isLastStep && <View style={[line, styles.after]} />}
      <View style={[styles.circle, circles[state]]}>
        <Text
          allowFontScaling={false}
          style={[styles.number, numbers[state], isActiveStep && { color: activeStepNumColor }]}
        >
          {stepNum}
        </Text>
      </View>
      <View style={[styles.labels, !isActiveStep && styles.restingLabels]}>
        <Text maxFontSizeMultiplier={1.1} style={[styles.label, labelStyle[state]]}>
          {label1}
        </Text>
        {!!label2 && (
          <Text maxFontSizeMultiplier={1.1} style={[styles.label, labelStyle[state]]}>
            {label2}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The 20 of margin on each line piece equals the circle's radius, so the line stops at its edge.
 * In a step 100 wide, the left piece runs from 0 to 30, the circle from 30 to 70 and the right
 * piece from 70 to 100. Change the circle's size and both margins together.
 */
const styles = StyleSheet.create({
  step: { flex: 1, alignItems: 'center' },
  line: { position: 'absolute', top: 18, borderColor: LINE },
  before: { left: 0, right: '50%', marginRight: 20 },
  after: { left: '50%', right: 0, marginLeft: 20 },
  circle: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 20 },
  number: { fontSize: 20 },
  labels: { width: 100, maxWidth: '100%', paddingTop: 4 },
  restingLabels: { marginTop: 4 },
  label: { textAlign: 'center' },
});

const circles = StyleSheet.create({
  active: {
    top: -2,
    borderWidth: 5,
    borderColor: colorPalette.slPrimaryRed,
    backgroundColor: colorPalette.slPrimaryRed,
  },
  completed: { borderWidth: 1, borderColor: DONE, backgroundColor: colorPalette.valmoraWhite },
  pending: { borderWidth: 1, borderColor: LINE, backgroundColor: colorPalette.valmoraWhite },
});

/**
 * The active entry has no colour because the component adds activeStepNumColor after it.
 */
const numbers = StyleSheet.create({
  active: commonFontBook.boldFont,
  completed: { ...commonFontBook.regularFont, color: DONE },
  pending: { ...commonFontBook.regularFont, color: 'rgb(180, 180, 180)' },
});
