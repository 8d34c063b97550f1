import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { AnnouncementBar } from '../../components/AnnouncementBar';
import { AppInfoText } from '../../components/AppInfoText';
import { ModalImageNotice } from '../../components/ModalImageNotice';
import { ModalWebView } from '../../components/ModalWebView';
import { ModalWebViewV2 } from '../../components/ModalWebViewV2';
import { RetryNotice } from '../../components/RetryNotice';
import { AppConfig } from '../../config/appConfig';
import { useAppSelector } from '../../store/hooks';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import { isTrue } from '../../utils/flags';
import { AssistantButton } from './AssistantButton';
import { HomeHero } from './HomeHero';
import { HomeSkeleton } from './HomeSkeleton';
import type { Advisory, HomePage } from './homePage';
import { createHomeStyles } from './homeStyles';
import { ContentSection } from './sections/ContentSection';
import { splitTiles } from './tiles/homeTiles';
import { TileGrid } from './tiles/TileGrid';
import { useCardRefresh } from './useCardRefresh';
import { useFirstTimePrompt } from './useFirstTimePrompt';
import { useHomePage } from './useHomePage';
import { usePostLoginNotice } from './usePostLoginNotice';
import { useQuickAction } from './useQuickAction';
import { useWalletSession } from './useWalletSession';
import { WalletPanel } from './wallet/WalletPanel';

/** The resort's front page: the member's cards, shortcuts and what is on. */
export function HomeScreen() {
  const styles = useThemeAwareObject(createHomeStyles);
  const { page, hasFailed, reload } = useHomePage();
  const notice = usePostLoginNotice();
  useCardRefresh();
  const wallet = useWalletSession();
  useQuickAction(wallet.isUsable);
  useFirstTimePrompt(notice.hide);

  const hasAssistant = useAppSelector(({ home }) => isTrue(home.apiStatus?.taviChatBot?.active));
  const [isAssistantOpen, setIsAssistantOpen] = useState(false);
  const [advisoryLink, setAdvisoryLink] = useState('');

  if (!page && !hasFailed) return <HomeSkeleton hasWallet={wallet.isUsable} />;
  return (
    <View style={styles.page}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={{ backgroundColor: page?.backgroundColorCode }}
      >
        <HomeHero picture={page?.heroImage} isWalletActivated={wallet.isActivated} />
        {wallet.isUsable && (
          <View style={styles.wallet}>
            <WalletPanel hasFailed={wallet.hasFailed} onRetry={wallet.retry} />
          </View>
        )}
        {page && <AdvisoryBar advisory={page.advisory} onOpen={setAdvisoryLink} />}
        <View style={styles.panel}>
          {page ? <PageContent page={page} isLocked={isAssistantOpen} /> : <RetryNotice onRetry={reload} />}
        </View>
        <AppInfoText
          showAppVersion={false}
          showTrademarkInfo
          containerStyle={styles.footer}
          style={styles.footerText}
        />
      </ScrollView>
      {hasAssistant && <AssistantButton onPress={() => setIsAssistantOpen(true)} />}
      {isAssistantOpen && (
        <ModalWebViewV2 url={AppConfig.api.taviURL} onClose={() => setIsAssistantOpen(false)} />
      )}
      {notice.isOffered && (
        <ModalImageNotice isVisible={notice.isShown} url={notice.url} onClose={notice.close} />
      )}
      {!!advisoryLink && (
        <ModalWebView url={advisoryLink} animationType="slide" modalclose={() => setAdvisoryLink('')} />
      )}
    </View>
  );
}

function AdvisoryBar({ advisory, onOpen }: { advisory: Advisory; onOpen: (link: string) => void }) {
  const styles = useThemeAwareObject(createHomeStyles);
  const { advisoryenabled, advisoryList = [], bgColor } = advisory;
  if (!isTrue(advisoryenabled) || advisoryList.length === 0) return null;
  return (
    <AnnouncementBar
      messageList={advisoryList.map((entry) => ({ ...entry, onClick: () => onOpen(entry.mobileLink ?? '') }))}
      style={[styles.advisory, !!bgColor && { backgroundColor: bgColor }]}
      textStyle={styles.advisoryText}
    />
  );
}

function PageContent({ page, isLocked }: { page: HomePage; isLocked: boolean }) {
  const styles = useThemeAwareObject(createHomeStyles);
  const { booking, own } = splitTiles(page.navigation);
  return (
    <>
      <TileGrid tiles={booking} columns={3} />
      <View style={styles.ownTiles}>
        <TileGrid tiles={own} columns={4} />
      </View>
      {page.sections.map((section) => (
        <ContentSection key={section.title} section={section} isLocked={isLocked} />
      ))}
    </>
  );
}
