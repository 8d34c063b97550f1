import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { systemAlert } from '../../../platform/systemAlert';
import { failureText } from '../../../services/hotelSystem/client';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

type Choice<Answer> = { text: string; answer: Answer };

/**
 * For a row of steps that a button starts, each of which waits for the back end or the guest. One runs at a time,
 * and it stops where it is when the page closes. Whatever a step fails with is told, and ends it.
 */
export function useFlow() {
  const { t } = useTranslation();
  const begin = useLatestOnly();
  const isCurrent = useRef<() => boolean>(undefined);
  const isCommitted = useRef(false);
  const [isRunning, setIsRunning] = useState(false);
  const [isBusy, setIsBusy] = useState(false);

  /**
   * Money or the check-in itself is under way: the room is the guest's from here on, and leaving must not give it
   * back. That holds until the guest is asked something.
   */
  const commit = () => {
    isCommitted.current = true;
  };

  /** After the page has closed nothing comes of the promise any more. */
  const whileOpen = <Value>(promise: Promise<Value>) => {
    const isWanted = isCurrent.current;
    return new Promise<Value>((resolve, reject) => {
      promise.then(
        (value) => isWanted?.() && resolve(value),
        (error) => isWanted?.() && reject(error),
      );
    });
  };

  /** Waits behind the page's loader. */
  const step = <Value>(promise: Promise<Value>) => {
    setIsBusy(true);
    return whileOpen(promise);
  };

  /** The guest has to answer. */
  const ask = <Answer>(title: string, text: string, choices: Choice<Answer>[]) => {
    setIsBusy(false);
    isCommitted.current = false;
    return whileOpen(
      new Promise<Answer>((resolve) => {
        const buttons = choices.map((choice) => ({
          text: choice.text,
          onPress: () => resolve(choice.answer),
        }));
        systemAlert(title, text, buttons, { cancelable: false });
      }),
    );
  };
  /** Tells what went wrong; true when the guest wants the step once more. */
  const offerRetry = (error: unknown) =>
    ask('', failureText(error), [
      { text: t('cancel_button_text'), answer: false },
      { text: t('retry_text'), answer: true },
    ]);
  const tell = (text: string, title = '') => ask(title, text, [{ text: t('ok_text'), answer: undefined }]);

  const run = async (steps: () => Promise<void>) => {
    if (isCurrent.current) return;
    isCurrent.current = begin();
    setIsRunning(true);
    try {
      await steps();
    } catch (error) {
      await tell(failureText(error));
    }
    isCurrent.current = undefined;
    setIsRunning(false);
    setIsBusy(false);
  };

  /** For a wait that isn't the page's, such as that for the gateway. */
  const waitBeside = <Value>(promise: Promise<Value>) => {
    setIsBusy(false);
    return whileOpen(promise);
  };

  return { run, step, waitBeside, ask, offerRetry, tell, commit, isCommitted, isRunning, isBusy };
}

export type Flow = ReturnType<typeof useFlow>;
