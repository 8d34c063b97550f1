/*
 * Turns an HTML string into a flat list of blocks with `parseHtml` and draws them one under
 * another. An image block becomes an `HtmlImage`, and a text block becomes one `Text` with an
 * `HtmlRun` nested in it for each stretch of equal formatting. Blocks inside a list are also
 * wrapped in a `ListLine`, which adds the indent and the marker. Nested runs inherit what they
 * don't set, so the block carries size and spacing while a run adds its face, lines, colour and
 * link.
 */
import { useMemo } from 'react';
import { Platform, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { openExternalApp } from '../../platform/links/openExternalApp';
import { pageAddress } from '../../platform/links/pageAddress';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { Bullet } from '../layout/BulletLine';
import { HtmlImage } from './HtmlImage';
import { parseHtml, type TextBlock, type TextRun } from './parseHtml';

interface HtmlContentProps {
  html: string;
  /** The most room that the text and its pictures take. */
  contentWidth?: number;
  /** Laid over the look of all text. */
  textStyle?: StyleProp<TextStyle>;
  /** Laid over the look of paragraphs. */
  paragraphStyle?: StyleProp<TextStyle>;
}

/** Draws HTML that comes from a server, with native texts and pictures. */
export function HtmlContent({ html, contentWidth, textStyle, paragraphStyle }: HtmlContentProps) {
  const styles = useThemeAwareObject(createStyles);
  // Parses again when the HTML changes, not at each render.
  const blocks = useMemo(() => parseHtml(html), [html]);

  return (
    <View style={[styles.content, { maxWidth: contentWidth }]}>
      {blocks.map((block, index) => {
        // Comes first because what follows reads `tag`, `runs` and `depth`, which belong to text
        // blocks.
        if (block.kind === 'image') return <HtmlImage key={index} {...block} />;
        // Later styles win: the tag's look, then the caller's `textStyle`, then `paragraphStyle`
        // for `p` alone, then the alignment that the HTML asks for.
        const text = (
          <Text
            key={index}
            role={/^h\d/.test(block.tag) ? 'heading' : undefined}
            style={[
              styles.text,
              styles[block.tag],
              textStyle,
              block.tag === 'p' && paragraphStyle,
              block.align && { textAlign: block.align },
              block.depth > 0 && styles.listText,
            ]}
          >
            {block.runs.map((run, runIndex) => (
              <HtmlRun key={runIndex} run={run} isInHeading={/^h\d/.test(block.tag)} />
            ))}
          </Text>
        );
        // Depth 0 is text outside any list; 1 is the outermost list.
        return block.depth > 0 ? (
          <ListLine key={index} block={block} textStyle={textStyle}>
            {text}
          </ListLine>
        ) : (
          text
        );
      })}
    </View>
  );
}

/** Lists within lists move in only so far: the text needs its room. */
const MAX_INDENTS = 5;

interface ListLineProps {
  block: TextBlock;
  textStyle?: StyleProp<TextStyle>;
  children: React.ReactNode;
}

function ListLine({ block, textStyle, children }: ListLineProps) {
  const styles = useThemeAwareObject(createStyles);
  // The outermost list isn't indented. Depth 3 moves in by 32, and from depth 6 on the margin
  // stays at 80.
  return (
    <View style={[styles.listLine, { marginLeft: Math.min(block.depth - 1, MAX_INDENTS) * 16 }]}>
      <View style={styles.marker}>
        {block.marker === '•' ? (
          <Bullet textStyle={[styles.text, textStyle]} />
        ) : (
          <Text style={[styles.text, textStyle, styles.number]}>{block.marker}</Text>
        )}
      </View>
      {children}
    </View>
  );
}

function HtmlRun({ run, isInHeading }: { run: TextRun; isInHeading: boolean }) {
  const styles = useThemeAwareObject(createStyles);
  // A heading's runs count as bold, or an italic run in it would take the regular italic face and
  // lose the heading's weight.
  const isBold = run.isBold || isInHeading;
  // Weight and slant lie in the font family, so the two can't be laid over each other: each
  // combination has its own face. A plain run sets none and inherits its block's.
  const face = isBold
    ? run.isItalic
      ? styles.boldItalic
      : styles.bold
    : run.isItalic
      ? styles.italic
      : undefined;
  // Both lines have to go into one value, such as `underline line-through`, because a second
  // `textDecorationLine` would replace the first.
  const lines = [(run.isUnderlined || run.href) && 'underline', run.isStruck && 'line-through'].filter(
    Boolean,
  );
  // The run's own colour comes last, so it also beats the link colour.
  const style = [
    face,
    lines.length > 0 && { textDecorationLine: lines.join(' ') as TextStyle['textDecorationLine'] },
    !!run.href && styles.link,
    !!run.color && { color: run.color },
  ];
  if (!run.href) return <Text style={style}>{run.text}</Text>;
  return (
    <Text role="link" style={style} {...linkProps(run.href)}>
      {run.text}
    </Text>
  );
}

/** In a browser a real link, which the keyboard reaches too. */
const linkProps = (href: string) =>
  Platform.OS === 'web'
    ? { href: pageAddress(href), hrefAttrs: { target: '_blank', rel: 'noopener noreferrer' } }
    : { onPress: () => openExternalApp('Link', href) };

/**
 * Text blocks look up their style by tag name, so `div` and `li` have entries though they add
 * nothing. A list item's spacing lies on `listLine`, around marker and text together.
 */
const createStyles = ({ color, fontFamily, fonts, spacing }: Theme) =>
  StyleSheet.create({
    content: { alignSelf: 'stretch' },
    text: fonts.mediumRegular,
    div: {},
    p: { marginBottom: spacing.single },
    li: {},
    h1: { ...fonts.xlargeBold, marginBottom: spacing.single },
    h2: { ...fonts.largeBold, marginBottom: spacing.single },
    h3: { ...fonts.largeBold, marginBottom: spacing.single },
    h4: { ...fonts.mediumBold, marginBottom: spacing.single },
    h5: { ...fonts.mediumBold, marginBottom: spacing.single },
    h6: { ...fonts.mediumBold, marginBottom: spacing.single },
    listLine: { flexDirection: 'row', marginBottom: spacing.single / 2 },
    listText: { flex: 1 },
    marker: { width: 24 },
    number: { textAlign: 'left' },
    bold: { fontFamily: fontFamily.bold },
    italic: { fontFamily: fontFamily.regularItalic },
    boldItalic: { fontFamily: fontFamily.boldItalic },
    link: { color: color.primary },
  });
