import { useCallback, useEffect, useState } from 'react';
import { getItem, setItem } from '../../platform/storage';
import { useAppSelector } from '../../store/hooks';
import { isTrue } from '../../utils/flags';

/** Sign-in leaves "true" here; a closed notice "false". */
const PROMPT = 'loginNoticePrompt';

/** The notice that shows once after each sign-in. */
export function usePostLoginNotice() {
  const notice = useAppSelector(({ home }) => home.apiStatus?.postLoginNotification);
  const isOffered = isTrue(notice?.active);
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    let isOpen = true;
    getItem(PROMPT).then(
      (stored) => isOpen && stored !== null && setIsShown(stored === 'true' && isOffered),
      () => undefined,
    );
    return () => {
      isOpen = false;
    };
  }, [isOffered]);

  const hide = useCallback(() => setIsShown(false), []);
  const close = () => {
    hide();
    setItem(PROMPT, 'false').catch(() => undefined);
  };
  return { isOffered, isShown, url: String(notice?.url ?? ''), close, hide };
}
