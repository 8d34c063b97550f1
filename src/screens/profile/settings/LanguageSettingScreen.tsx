import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { changeLanguage, LANGUAGES, type LanguageCode } from '../../../i18n/i18n';
import { goBack } from '../../../navigation/goTo';
import { useParams } from '../../../navigation/useParams';
import { setItem } from '../../../platform/storage/plainStorage';
import { ChoicePage } from './ChoicePage';

/** Each language calls itself by its own name. */
const CHOICES: { name: string; code: LanguageCode }[] = [
  { name: 'English', code: LANGUAGES.en },
  { name: '中文', code: LANGUAGES.mandarin },
];

export function LanguageSettingScreen() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const [present, setPresent] = useState(useParams('language-setting-screen').language);

  function choose(code: LanguageCode) {
    changeLanguage(code).catch(() => showAlert());
    setItem('language', code).catch(() => undefined);
    setPresent(code);
    goBack();
  }

  return (
    <ChoicePage
      id="LanguageSettingView"
      listId="View01"
      title={t('settingsCard.language_text')}
      choices={CHOICES}
      nameOf={({ name }) => name}
      isChosen={({ code }) => code === present}
      onChoose={({ code }) => choose(code)}
    />
  );
}
