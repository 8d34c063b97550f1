import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTheme } from '../../theme/ThemeProvider';

/** A small loader inside a page; a screen reader says that something loads. */
export function Spinner(props: ActivityIndicatorProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <ActivityIndicator
      accessible
      role="progressbar"
      aria-label={t('myTrips.loading')}
      color={theme.color.primary}
      {...props}
    />
  );
}
