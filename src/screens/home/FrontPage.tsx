/*
 * Lays out the scrolling front page from the page data and the wallet session that the caller
 * passes in. What is held here is the scroll position, the open assistant and the open advisory
 * link. Without page data the hero and the wallet still show, and a retry notice takes the place
 * of tiles and sections. While the assistant is open, the sections are told that they are locked.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { AnnouncementBar } from '../../components/carousels/AnnouncementBar';
import { ModalWebView } from '../../components/dialogs/ModalWebView';
import { ModalWebViewV2 } from '../../components/dialogs/ModalWebViewV2';
import { AppInfoText } from '../../components/frames/AppInfoText';
import { LightStatusBar } from '../../components/frames/LightStatusBar';
import { RetryNotice } from '../../components/layout/RetryNotice';
import { AppConfig } from '../../config/appConfig';
import { useAppSelector } from '../../store/hooks';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import { isTrue } from '../../utils/isTrue';
import { AssistantButton } from './AssistantButton';
import { HomeHero } from './HomeHero';
import type { HomePage } from './homePage';
import { createHomeStyles, HERO_HEIGHT } from './homeStyles';
import { ContentSection } from './sections/ContentSection';
import { splitTiles } from './tiles/homeTiles';
import { TileGrid } from './tiles/TileGrid';
import type { useWalletSession } from './useWalletSession';
import { WalletPanel } from './wallet/WalletPanel';

interface FrontPageProps {
  /** Null: the content service gave none. Cards and wallet do without it. */
  page: HomePage | null;
  /**
   * Typed after the hook, so the two can't drift apart. The hero reads whether the wallet is
   * activated; the panel shows only when it is usable.
   */
  wallet: ReturnType<typeof useWalletSession>;
  /**
   * Called from the notice that stands in for the content; the wallet panel has a retry of its
   * own.
   */
  onRetry: () => void;
}

/** The member's cards, the shortcuts and what is on at the resort. */
export function FrontPage({ page, wallet, onRetry }: FrontPageProps) {
  const styles = useThemeAwareObject(createHomeStyles);
  const hasAssistant = useAppSelector(({ home }) => isTrue(home.apiStatus?.taviChatBot?.active));
  const [isAssistantOpen, setIsAssistantOpen] = useState(false);
  // True while less than half of the hero has scrolled away: with HERO_HEIGHT at 225, the light
  // status bar goes at an offset of 112.5. A boolean is kept instead of the offset, so that
  // scrolling doesn't render the page anew at each event.
  const [isAtTop, setIsAtTop] = useState(true);

  // The assistant's button and web view come after the ScrollView and outside it, so they lie over
  // the page and don't scroll along.
  return (
    <>
      {isAtTop && <LightStatusBar />}
      <ScrollView
        bounces={false}
        // Any longer, and phones leave out the last event.
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y < HERO_HEIGHT / 2)}
        showsVerticalScrollIndicator={false}
        style={{ backgroundColor: page?.backgroundColorCode || undefined }}
      >
        <HomeHero picture={page?.heroImage} isWalletActivated={wallet.isActivated} />
        {wallet.isUsable && (
          <View style={styles.wallet}>
            <WalletPanel hasFailed={wallet.hasFailed} onRetry={wallet.retry} />
          </View>
        )}
        {page && <AdvisoryBar page={page} />}
        <View style={styles.panel}>
          {page ? <PageContent page={page} isLocked={isAssistantOpen} /> : <RetryNotice onRetry={onRetry} />}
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
    </>
  );
}

function AdvisoryBar({ page: { advisories, advisoryColor } }: { page: HomePage }) {
  const styles = useThemeAwareObject(createHomeStyles);
  // Link of the advisory whose web view is open. Empty means none, so pressing an advisory without
  // a mobileLink opens nothing.
  const [openLink, setOpenLink] = useState('');
  const isFocused = useIsFocused();
  // The hooks must stay above this return: React needs the same hooks in the same order at every
  // render, also when a reload empties the list.
  if (advisories.length === 0) return null;
  return (
    <>
      <AnnouncementBar
        messageList={advisories.map((entry) => ({
          ...entry,
          textColor: entry.textColor || undefined,
          onClick: () => setOpenLink(entry.mobileLink ?? ''),
        }))}
        style={[styles.advisory, !!advisoryColor && { backgroundColor: advisoryColor }]}
        textStyle={styles.advisoryText}
        isResting={!isFocused}
      />
      {!!openLink && <ModalWebView url={openLink} animationType="slide" modalclose={() => setOpenLink('')} />}
    </>
  );
}

function PageContent({ page, isLocked }: { page: HomePage; isLocked: boolean }) {
  const styles = useThemeAwareObject(createHomeStyles);
  // The placeholder draws rows of three and of four tiles to match these two grids, so a change of
  // columns belongs in both.
  const { booking, own } = splitTiles(page.navigation);
  // Sections have no id, so their position is the key. When a reload brings them in another order,
  // React keeps the component at each position, with its state, and gives it the new data.
  return (
    <>
      <TileGrid tiles={booking} columns={3} />
      <View style={styles.ownTiles}>
        <TileGrid tiles={own} columns={4} />
      </View>
      {page.sections.map((section, index) => (
        <ContentSection key={index} section={section} isLocked={isLocked} />
      ))}
    </>
  );
}
