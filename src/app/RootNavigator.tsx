import { StatusBar } from 'expo-status-bar';
import { useTranslation } from 'react-i18next';
import { useAppSelector } from '../store/hooks';
import { useAppFonts } from '../theme/fonts';
import { RootStack } from './RootStack';
import { SplashScreen } from './SplashScreen';
import { useBlockedBackButton } from './useBlockedBackButton';
import { useConnectionWatch } from './useConnectionWatch';
import { useFirstLaunch } from './useFirstLaunch';
import { useStartup } from './useStartup';

/**
 * The splash, then the screens. The splash stands outside their stack: it shows, and the start goes on, before
 * any code of the navigation has run.
 */
export function RootNavigator() {
  const hasAnswer = useAppSelector(({ home }) => home.apiStatus !== null || home.initError !== '');
  const [isFirstLaunch, setIsFirstLaunch] = useFirstLaunch();
  const hasFonts = useAppFonts();
  const hasLanguage = !!useTranslation().i18n.language;
  useStartup();
  useConnectionWatch();

  const isStarting = isFirstLaunch === undefined || !hasFonts || !hasLanguage || !hasAnswer;
  useBlockedBackButton(!isStarting);
  return (
    <>
      <StatusBar style="auto" />
      {isStarting ? (
        <SplashScreen />
      ) : (
        <RootStack isFirstLaunch={isFirstLaunch} setIsFirstLaunch={setIsFirstLaunch} />
      )}
    </>
  );
}
