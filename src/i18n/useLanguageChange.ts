import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';

/** For what an open page holds in the language of its opening: runs each time that another one is chosen. */
export function useLanguageChange(renew: () => void) {
  const { language } = useTranslation().i18n;
  const last = useRef(language);
  const renewNow = useEffectEvent(renew);
  useEffect(() => {
    if (last.current === language) return;
    last.current = language;
    renewNow();
  }, [language]);
}
