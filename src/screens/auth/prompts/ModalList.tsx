import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '../../../store/hooks';
import { ModalForceChangePassword } from './ModalForceChangePassword';
import { ModalPdpa } from './ModalPdpa';
import { owesConsent, owesNewPassword, type PromptKey, withPrompt } from './promptQueue';

interface ModalListProps {
  /** Signs the member out. */
  requiredPromptOnClose: () => void;
  /** A dialog that waits until nothing is owed: iOS never shows a second one beside the first. */
  children?: ReactNode;
}

/** The consent to data processing is asked for first. */
const PASSWORD_PROMPT_DELAY = 500;

/** What a member owes the resort after a sign-in, one prompt at a time. */
export function ModalList({ requiredPromptOnClose, children }: ModalListProps) {
  const user = useAppSelector((state) => state.user);
  const home = useAppSelector((state) => state.home);
  const [queue, setQueue] = useState<readonly PromptKey[]>([]);

  // Any news of the home screen asks again for what was put off.
  // biome-ignore lint/correctness/useExhaustiveDependencies: they stand for that news
  useEffect(() => {
    setQueue((held) => withPrompt(held, 'pdpaPrompt', owesConsent(user)));
    const timer = setTimeout(
      () => setQueue((held) => withPrompt(held, 'changePasswordPrompt', owesNewPassword(user))),
      PASSWORD_PROMPT_DELAY,
    );
    return () => clearTimeout(timer);
  }, [user, home, requiredPromptOnClose]);

  return (
    <View>
      {queue[0] === 'pdpaPrompt' && (
        <ModalPdpa
          toUpdateDrsProfile
          onFinish={() => setQueue((held) => withPrompt(held, 'pdpaPrompt', false))}
          onClose={requiredPromptOnClose}
        />
      )}
      {queue[0] === 'changePasswordPrompt' && (
        <ModalForceChangePassword onFinish={requiredPromptOnClose} onClose={requiredPromptOnClose} />
      )}
      {queue.length === 0 && children}
    </View>
  );
}
