import { useTranslation } from 'react-i18next';
import { videoAddress } from './videoAddress';

export function VideoPlayer({ id }: { id: string }) {
  const { t } = useTranslation();
  return (
    <iframe
      title={t('digitalKey.video_header')}
      src={videoAddress(id)}
      // The player has an origin of its own, so this opens nothing of the app's to it.
      sandbox="allow-scripts allow-same-origin allow-presentation"
      allowFullScreen
      style={{ width: '100%', height: 200, border: 0 }}
    />
  );
}
