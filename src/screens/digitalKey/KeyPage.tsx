/*
 * Sets its children on the key's background picture, under a header with a translated title. The
 * activation, intro and key-related views put their own cards inside it, so they needn't build a
 * header.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { PageHeader } from '../../components/frames/PageHeader';
import { PicturePage } from '../../components/frames/PicturePage';
import { Images } from '../../theme/images';
import { useTheme } from '../../theme/ThemeProvider';

/** The frame that every page around the room key has. */
export function KeyPage({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  // Given to both the title and the back icon, so the two keep one colour.
  const { color } = useTheme().theme;
  return (
    <PicturePage
      source={Images.digitalKey.background}
      header={
        <PageHeader
          headerText={t('digital_key')}
          headerTextStyle={{ color: color.primary }}
          backIconColor={color.primary}
        />
      }
    >
      {children}
    </PicturePage>
  );
}
