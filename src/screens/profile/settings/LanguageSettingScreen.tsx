/*
 * Lets the member pick the language of the app, switches to it, stores the choice and returns to
 * the page before.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { changeLanguage, LANGUAGES, type LanguageCode } from '../../../i18n/i18n';
import type { InEachLanguage } from '../../../i18n/languages';
import { goBack } from '../../../navigation/goTo';
import { useParams } from '../../../navigation/useParams';
import { setItem } from '../../../platform/storage/plainStorage';
import { ChoicePage } from './ChoicePage';

/** Each language calls itself by its own name. */
const NAMES: InEachLanguage = { en: 'English', mandarin: '中文' };

export function LanguageSettingScreen() {
  const { t } = useTranslation();
  // The route's parameter only gives the first value; from then on the state decides where the
  // tick is.
  const [present, setPresent] = useState(useParams('language-setting-screen').language);

  function choose(code: LanguageCode) {
    void changeLanguage(code);
    // A failed write is passed over: the switch and the way back don't depend on it.
    setItem('language', code).catch(() => undefined);
    setPresent(code);
    goBack();
  }

  return (
    <ChoicePage
      id="LanguageSettingView"
      listId="View01"
      title={t('settingsCard.language_text')}
      choices={Object.values(LANGUAGES)}
      nameOf={(code) => NAMES[code]}
      isChosen={(code) => code === present}
      onChoose={choose}
    />
  );
}
