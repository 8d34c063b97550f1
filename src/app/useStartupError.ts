import { useEffect, useState } from 'react';
import { AppConfig } from '../config/appConfig';
import type { TextKey } from '../i18n/textKeys';
import { openExternalApp } from '../platform/links/openExternalApp';
import { ErrorLogService } from '../services/errorLog';
import { init } from '../services/startup';
import { useAppDispatch, useAppSelector } from '../store/hooks';

type Content = { title: TextKey; message?: TextKey; button: TextKey; link?: string };

const CONTENTS: Record<keyof typeof AppConfig.error, Content> = {
  noNetwork: { title: 'auth.oops_text', message: 'error.noInternet', button: 'refresh_text' },
  scheduledMaintenance: {
    title: 'error.scheduledMaintenance_text',
    message: 'error.backShortly',
    button: 'visitOrvanta',
    link: AppConfig.link.orvantaHome,
  },
  updateAvailable: { title: 'error.newUpdateAvailable', button: 'updateNow', link: AppConfig.link.onelink },
};

const contentOf = (initError: string) =>
  CONTENTS[initError.split('|')[0] as keyof typeof CONTENTS] ?? CONTENTS.scheduledMaintenance;

/** What the start-up error screen shows, and what its button does. */
export function useStartupError() {
  const dispatch = useAppDispatch();
  const initError = useAppSelector(({ home }) => home.initError);
  const [isBusy, setIsBusy] = useState(false);
  const content = contentOf(initError);

  // Each failure brings a new text with its time, also when the same thing went wrong again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the change itself ends the busy state
  useEffect(() => setIsBusy(false), [initError]);

  async function retry() {
    setIsBusy(true);
    await ErrorLogService.sendErrorLogIfAny();
    await init(dispatch);
  }

  return {
    content,
    isBusy,
    act: () => (content.link === undefined ? retry() : openExternalApp('Start-up error', content.link)),
  };
}
