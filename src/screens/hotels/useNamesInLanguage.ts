import { useNavigation } from '@react-navigation/native';
import type { AdapterResponse } from '../../api/mfpAdapterRequest';
import { useLanguageChange } from '../../i18n/useLanguageChange';
import { isTrue } from '../../utils/isTrue';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';

/**
 * The engine names hotels and rooms in the language of the search that found them, so an open page repeats its search
 * when the language changes. What it shows stays until the answer is there.
 */
export function useNamesInLanguage<Row>(
  search: (() => Promise<AdapterResponse<Row[]>>) | undefined,
  toParams: (answer: AdapterResponse<Row[]>) => object,
) {
  const { setParams } = useNavigation<{ setParams: (params: object) => void }>();
  const beginSearch = useLatestOnly();
  useLanguageChange(async () => {
    const isCurrent = beginSearch();
    const answer = await search?.().catch(() => undefined);
    if (answer && isTrue(answer.success) && isCurrent()) setParams(toParams(answer));
  });
}
