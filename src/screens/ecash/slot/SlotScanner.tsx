/*
 * Shows the camera until a code has been read, then a loader while the casino checks it. The hook
 * decides what follows, and leaves the page by itself.
 */
import { useTranslation } from 'react-i18next';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { CodeScanner } from '../../../components/qr/CodeScanner';
import { AppConfig } from '../../../config/appConfig';
import { FloatTopupTutorialPrompt } from '../tutorial/FloatTopupTutorialPrompt';
import { useTutorial } from '../tutorial/useTutorial';
import { useSlotVerification } from './useSlotVerification';

/** The camera, for the code that a slot machine shows. */
export function SlotScanner() {
  const { t } = useTranslation();
  const { isVerifying, readCode } = useSlotVerification();
  const tutorial = useTutorial(AppConfig.eCash.FIRSTVERIFICATION);

  // The camera goes away with the first code. The hook doesn't set this back to false, so the
  // loader stays until the page is left.
  if (isVerifying) return <LoaderV2 />;
  return (
    <>
      <CodeScanner onRead={readCode} caption={t('ecash.prompt.step3caption')} />
      <FloatTopupTutorialPrompt toShowTutorialModal={tutorial.isShown} onClosePressed={tutorial.toggle} />
    </>
  );
}
