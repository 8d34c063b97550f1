/*
 * Checks how the steps move, both when the parent asks for another one and when the guest presses
 * the buttons. Each body names its step, so the text on the screen tells which one is active.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { ProgressStep, type ProgressStepProps } from './ProgressStep';
import { ProgressSteps } from './ProgressSteps';

/**
 * The steps are passed as an array, so each needs a key.
 */
const step = (name: string, props?: ProgressStepProps) => (
  <ProgressStep key={name} label1={name} {...props}>
    <Text>{`Body of ${name}`}</Text>
  </ProgressStep>
);

// All three start from step 1, shown as "b". 5 is cut to the last index, 2; -1 is ignored, so "b"
// stays; 0 is in range and taken.
it.each([
  [5, 'c'],
  [-1, 'b'],
  [0, 'a'],
])('moves from the second step to the one that is asked for: %i', (activeStep, shown) => {
  const steps = ['a', 'b', 'c'].map((name) => step(name));
  render(<ProgressSteps activeStep={1}>{steps}</ProgressSteps>);
  screen.rerender(<ProgressSteps activeStep={activeStep}>{steps}</ProgressSteps>);
  expect(screen.getByText(`Body of ${shown}`)).toBeOnTheScreen();
});

it('stays on a step that turns out to have errors, and moves on once it has none', async () => {
  // The first check fails and the second passes, so the same button gives both outcomes.
  const check = jest.fn().mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  const submit = jest.fn();
  function Form() {
    const [errors, setErrors] = useState(false);
    // Sets `errors` only after the check has resolved, which is the case the step's delayed
    // decision exists for.
    const onNext = async () => setErrors(!(await check()));
    return <ProgressSteps>{[step('a', { errors, onNext }), step('b', { onSubmit: submit })]}</ProgressSteps>;
  }
  render(<Form />);

  fireEvent.press(screen.getByText('Next'));
  await waitFor(() => expect(check).toHaveBeenCalledTimes(1));
  expect(screen.getByText('Body of a')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('Next'));
  // Waits for the text, since the move comes after the awaited `onNext` and a further render.
  expect(await screen.findByText('Body of b')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('Submit'));
  expect(submit).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Body of b')).toBeOnTheScreen();
});
