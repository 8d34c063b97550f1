/*
 * Shows a row of numbered icons and, below it, the body of one step. It owns the position: the
 * active child is cloned with the position, the count and a setter, so its buttons can move
 * without the parent. A new `activeStep` from the parent also moves it, through an effect.
 */
import { Children, cloneElement, isValidElement, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProgressStepProps } from './ProgressStep';
import { StepIcon, type StepLook } from './StepIcon';

interface ProgressStepsProps extends StepLook {
  /** Counted from 0. */
  activeStep?: number;
  /**
   * Marks all icons as completed and none as active; the body of the current step is still shown.
   */
  isComplete?: boolean;
  /**
   * Shifts the row down without pushing the body, so it eats into `marginBottom`: 50 less 30
   * leaves a gap of 20.
   */
  topOffset?: number;
  marginBottom?: number;
  /** One `ProgressStep` for each step. */
  children?: ReactNode;
}

/** A row of numbered steps over the body of the active one. */
export function ProgressSteps({
  activeStep: wantedStep = 0,
  isComplete = false,
  topOffset = 30,
  marginBottom = 50,
  children,
  ...look
}: ProgressStepsProps) {
  // `toArray` drops null and false children and gives the rest keys; the filter then removes stray
  // text.
  const steps = Children.toArray(children).filter((child) => isValidElement<ProgressStepProps>(child));
  // Read once, when the component mounts. The number of steps is fixed from then on, both for the
  // icons and for the furthest step that can be reached.
  const [stepCount] = useState(steps.length);
  const [activeStep, setStep] = useState(() => Math.max(0, Math.min(wantedStep, stepCount - 1)));

  // Too high a step is cut to the last one, but a negative one changes nothing: with three steps,
  // 5 becomes 2 and -1 is ignored.
  const setActiveStep = (step: number) => {
    if (step >= 0) setStep(Math.min(step, stepCount - 1));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the guest's own moves stay until the input changes
  useEffect(() => setActiveStep(wantedStep), [wantedStep]);

  // The clone keeps its child's key, so a move mounts a fresh step: its count of attempts starts
  // at 0, and state held inside the old body is lost.
  const active = steps[activeStep];
  return (
    <View style={styles.page}>
      <View style={[styles.steps, { top: topOffset, marginBottom }]}>
        {steps.slice(0, stepCount).map(({ key, props: { label1, label2 } }, step) => (
          <StepIcon
            key={key}
            {...look}
            stepNum={step + 1}
            label1={label1}
            label2={label2}
            isFirstStep={step === 0}
            isLastStep={step === stepCount - 1}
            isCompletedStep={isComplete || step < activeStep}
            isActiveStep={!isComplete && step === activeStep}
          />
        ))}
      </View>
      <View style={styles.body}>
        {active && cloneElement(active, { setActiveStep, activeStep, stepCount })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, width: '100%' },
  steps: { flexDirection: 'row', justifyContent: 'space-evenly', alignSelf: 'center', width: '100%' },
  body: { flexGrow: 1, flexShrink: 1 },
});
