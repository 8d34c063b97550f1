/*
 * Lays out a picture above a glass card with a title, a text and whatever buttons the caller puts
 * in. It holds no state and navigates nowhere: the caller's children carry the way onward.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, type ImageSourcePropType, StyleSheet, Text } from 'react-native';
import { GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface LinkCardPageProps {
  picture: ImageSourcePropType;
  /**
   * Title and text are drawn as given, so the caller translates them; only the header is
   * translated here.
   */
  title: string;
  text: string;
  /** The buttons. */
  children: ReactNode;
}

/** A page before or after the linking of a card. It is left by its buttons alone. */
export function LinkCardPage({ picture, title, text, children }: LinkCardPageProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // With the back icon off, a caller that passes no button leaves the page without a visible way
  // out.
  return (
    <PicturePage header={<PageComponent.PageHeader headerText={t('nonMember.linkCard')} backIcon={false} />}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <GlassCard style={styles.card}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
        {children}
      </GlassCard>
    </PicturePage>
  );
}

/**
 * The alignment follows the font in each style, so it holds whatever the theme's font sets.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    picture: { alignSelf: 'center', width: 200, height: 200 },
    card: { paddingVertical: spacing.wide },
    title: { ...fonts.largeBold, marginBottom: spacing.double, textAlign: 'center' },
    text: { ...fonts.mediumRegular, marginBottom: spacing.double, textAlign: 'center' },
  });
