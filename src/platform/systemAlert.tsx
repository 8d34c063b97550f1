import { Alert, AppState, Platform } from 'react-native';

type AlertArguments = Parameters<typeof Alert.alert>;

const waiting: AlertArguments[] = [];
let current: AlertArguments | undefined;
/** Counts what was shown: only the last one's answer counts. */
let showing = 0;

/**
 * The system's own alert: a title, a text and buttons. Android drops an alert when the next one opens,
 * so each waits for the answer to the one before.
 */
export const systemAlert: typeof Alert.alert = (...alert) => {
  waiting.push(alert);
  if (!current) showNext();
};

function showNext() {
  current = waiting.shift();
  if (current) show(current);
}

function show([title, message, buttons, options]: AlertArguments) {
  showing += 1;
  const mine = showing;
  const answer = (then?: () => void) => {
    if (mine !== showing) return;
    showing += 1;
    showNext();
    then?.();
  };
  const shown = buttons?.length ? buttons : [{ text: 'OK' }];
  Alert.alert(
    title,
    message,
    shown.map((button) => ({
      ...button,
      // Only prompts hand over a login and password, and those are not used here.
      onPress: (value?: string) =>
        answer(() => (button.onPress as ((value?: string) => void) | undefined)?.(value)),
    })),
    { ...options, onDismiss: () => answer(options?.onDismiss) },
  );
}

// Android loses, without a word, what is to be shown while the app is in the background: the guest would never see
// it, nor any alert after it.
AppState.addEventListener('change', (state) => {
  if (Platform.OS === 'android' && state === 'active' && current) show(current);
});

/** Browsers draw their alerts here; phones need no host. */
export const SystemAlertHost = () => null;
