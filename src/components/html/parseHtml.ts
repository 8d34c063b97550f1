import { parseDocument } from 'htmlparser2';
import { toSafeLink } from '../../platform/links/openExternalApp';

interface RunStyle {
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  isStruck?: boolean;
  color?: string;
  /** Always an address that may be opened. */
  href?: string;
}

export interface TextRun extends RunStyle {
  text: string;
}

type BlockTag = 'div' | 'p' | 'li' | 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';
type Alignment = 'left' | 'center' | 'right';

export interface TextBlock {
  kind: 'text';
  tag: BlockTag;
  /** How many lists the block stands in. */
  depth: number;
  /** Bullet or number, on the first block of a list item. */
  marker?: string;
  align?: Alignment;
  runs: TextRun[];
}

interface ImageBlock {
  kind: 'image';
  src: string;
  alt: string;
  href?: string;
}

export type HtmlBlock = TextBlock | ImageBlock;

/** What the walk hands down: the look of the text and the block that new text goes to. */
type Surroundings = Omit<TextBlock, 'kind' | 'runs' | 'marker'> & { style: RunStyle };

type HtmlNode = ReturnType<typeof parseDocument>['children'][number];

/** Neither shown nor read. Other tags without a meaning here only lose themselves, not their words. */
const DROPPED =
  /^(script|style|iframe|frame|frameset|object|embed|applet|svg|math|canvas|template|noscript|head|title|audio|video|select|textarea|button)$/;
const BLOCKS =
  /^(address|article|aside|blockquote|center|dd|div|dl|dt|fieldset|figcaption|figure|footer|form|header|main|nav|ol|section|table|tbody|tfoot|thead|tr|ul)$/;
const TEXT_BLOCKS = /^(p|li|h[1-6])$/;

/** No honest page nests its tags deeper; what a broken or hostile one holds below is left out. */
const MAX_LEVELS = 200;

const INLINE_STYLES: Record<string, RunStyle> = {
  b: { isBold: true },
  strong: { isBold: true },
  th: { isBold: true },
  i: { isItalic: true },
  em: { isItalic: true },
  u: { isUnderlined: true },
  ins: { isUnderlined: true },
  s: { isStruck: true },
  strike: { isStruck: true },
  del: { isStruck: true },
};

/**
 * Reads HTML from a server into a flat list of text and picture blocks. Only formatting survives: no
 * script, no event attribute and no style that could load something gets through.
 */
export function parseHtml(html: string): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  let open: TextBlock | undefined;
  let nextMarker: string | undefined;

  const closeBlock = () => {
    if (open) trimEnd(open.runs);
    if (open?.runs.length) blocks.push(open);
    open = undefined;
  };

  const addText = (text: string, { style, ...block }: Surroundings) => {
    const isAtStart = !open || /[ \n]$/.test(open.runs.at(-1)?.text ?? ' ');
    const added = isAtStart ? text.replace(/^ /, '') : text;
    if (!added) return;
    if (!open) {
      open = { kind: 'text', ...block, marker: nextMarker, runs: [] };
      nextMarker = undefined;
    }
    open.runs.push({ ...style, text: added });
  };

  const walk = (nodes: HtmlNode[], around: Surroundings, level = 0) => {
    if (level > MAX_LEVELS) return;
    let itemNumber = 0;
    for (const node of nodes) {
      if (node.type === 'text') addText(node.data.replace(/[ \t\r\n\f]+/g, ' '), around);
      if (node.type !== 'tag' || DROPPED.test(node.name)) continue;

      const { name, attribs, children } = node;
      const inner = withAttributes(around, name, attribs);
      if (name === 'br') addText('\n', around);
      else if (name === 'img') {
        const src = toSafeLink(attribs.src);
        if (!src || !/^http/i.test(src)) continue;
        closeBlock();
        blocks.push({ kind: 'image', src, alt: attribs.alt ?? '', href: around.style.href });
      } else if (BLOCKS.test(name) || TEXT_BLOCKS.test(name)) {
        closeBlock();
        if (name === 'li') {
          itemNumber += 1;
          nextMarker =
            node.parent && 'name' in node.parent && node.parent.name === 'ol' ? `${itemNumber}.` : '•';
        }
        walk(children, inner, level + 1);
        closeBlock();
      } else {
        walk(children, inner, level + 1);
        if (name === 'td' || name === 'th') addText(' ', around);
      }
    }
  };

  walk(parseDocument(html).children, { tag: 'div', depth: 0, style: {} });
  closeBlock();
  return blocks;
}

function withAttributes(around: Surroundings, name: string, attribs: Record<string, string>): Surroundings {
  const css = readStyle(attribs.style);
  const color = safeColor(css.color ?? (name === 'font' ? attribs.color : undefined));
  const href = name === 'a' ? toSafeLink(attribs.href) : undefined;
  const align = css['text-align'] ?? attribs.align ?? (name === 'center' ? 'center' : undefined);
  return {
    tag: TEXT_BLOCKS.test(name) ? (name as BlockTag) : around.tag,
    depth: around.depth + (name === 'ul' || name === 'ol' ? 1 : 0),
    align: align && /^(left|center|right)$/.test(align) ? (align as Alignment) : around.align,
    style: {
      ...around.style,
      ...INLINE_STYLES[name],
      ...(/^(bold|bolder|[6-9]00)$/.test(css['font-weight'] ?? '') && { isBold: true }),
      ...(css['font-style'] === 'italic' && { isItalic: true }),
      ...(css['text-decoration']?.includes('underline') && { isUnderlined: true }),
      ...(color && { color }),
      ...(href && { href }),
    },
  };
}

function readStyle(style = ''): Record<string, string | undefined> {
  const declarations = style.split(';').map((declaration) => declaration.split(':'));
  return Object.fromEntries(
    declarations.map(([property, value = '']) => [property.trim().toLowerCase(), value.trim().toLowerCase()]),
  );
}

const safeColor = (color?: string) =>
  color && /^(#[\da-f]{3,8}|[a-z]{3,20}|rgba?\([\d\s.,%]+\))$/i.test(color) ? color : undefined;

/** Like a browser: blanks and one line break at the end of a block take no room. */
function trimEnd(runs: TextRun[]) {
  const trim = (pattern: RegExp) => {
    const last = runs.at(-1);
    if (!last || !pattern.test(last.text)) return;
    last.text = last.text.replace(pattern, '');
    if (!last.text) runs.pop();
  };
  trim(/ $/);
  trim(/\n$/);
}
