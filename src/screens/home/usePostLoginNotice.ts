import { useCallback, useEffect, useState } from 'react';
import { getItem, setItem } from '../../platform/storage/plainStorage';
import { useAppSelector } from '../../store/hooks';
import { isTrue } from '../../utils/isTrue';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';

/** Sign-in leaves "true" here; a closed notice "false". */
const PROMPT = 'loginNoticePrompt';

/** The notice that shows once after each sign-in. */
export function usePostLoginNotice() {
  const notice = useAppSelector(({ home }) => home.apiStatus?.postLoginNotification);
  const isOffered = isTrue(notice?.active);
  const [isShown, setIsShown] = useState(false);

  const begin = useLatestOnly();

  useEffect(() => {
    const isCurrent = begin();
    getItem(PROMPT).then(
      (stored) => isCurrent() && stored !== null && setIsShown(stored === 'true' && isOffered),
      () => undefined,
    );
  }, [isOffered, begin]);

  const hide = useCallback(() => {
    // What is still being read must not show it again.
    begin();
    setIsShown(false);
  }, [begin]);
  const close = () => {
    hide();
    setItem(PROMPT, 'false').catch(() => undefined);
  };
  return { isOffered, isShown, url: String(notice?.url ?? ''), close, hide };
}
