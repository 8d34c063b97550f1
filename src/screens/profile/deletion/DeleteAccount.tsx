import { useTranslation } from 'react-i18next';
import { Button } from '../../../components/buttons/Button';
import { ModalDeleteProfile } from './ModalDeleteProfile';
import type { useAccountDeletion } from './useAccountDeletion';

/** The button at the foot of the personal details, with its dialog. */
export function DeleteAccount({ deletion }: { deletion: ReturnType<typeof useAccountDeletion> }) {
  const { t } = useTranslation();
  return (
    <>
      <Button.ActionButton
        outline
        buttonText={t('profile.delete_account_main_button')}
        onPress={deletion.open}
      />
      <ModalDeleteProfile {...deletion.dialog} />
    </>
  );
}
