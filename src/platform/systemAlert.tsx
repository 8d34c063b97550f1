import { Alert } from 'react-native';

type AlertArguments = Parameters<typeof Alert.alert>;

const waiting: AlertArguments[] = [];
let isShowing = false;

/**
 * The system's own alert: a title, a text and buttons. Android drops an alert when the next one opens,
 * so each waits for the answer to the one before.
 */
export const systemAlert: typeof Alert.alert = (...alert) => {
  waiting.push(alert);
  if (!isShowing) showNext();
};

function showNext() {
  const next = waiting.shift();
  isShowing = next !== undefined;
  if (!next) return;
  const [title, message, buttons, options] = next;
  const answered = buttons?.length ? buttons : [{ text: 'OK' }];
  Alert.alert(
    title,
    message,
    answered.map((button) => ({
      ...button,
      onPress: (value?: string) => {
        showNext();
        // Only prompts hand over a login and password, and those are not used here.
        (button.onPress as ((value?: string) => void) | undefined)?.(value);
      },
    })),
    {
      ...options,
      onDismiss: () => {
        showNext();
        options?.onDismiss?.();
      },
    },
  );
}

/** Browsers draw their alerts here; phones need no host. */
export const SystemAlertHost = () => null;
