/**
 * Builds the source text of a TypeScript module out of dotted picture keys. The keys are first
 * sorted into a tree of nested groups with file names as leaves; `entries` then walks that tree
 * and has `getter` write each leaf. Groups and single pictures are printed into separate objects,
 * which the written module joins again.
 */
type Tree = { [key: string]: string | Tree };

/** The formatter's longest line. */
const LINE = 110;

/** The source of `src/theme/images.ts`, from registry keys to file names, and from these to their finest density. */
export function registryModule(pictures: Map<string, string>, densities: Map<string, number>) {
  // Writes a getter instead of a plain value, so that `require` runs when the property is read. A
  // file without a recorded density counts as 1.
  function getter(key: string, file: string, indent: string) {
    const source = `require('../assets/images/${file}')`;
    const inner = `${indent}  `;
    const density = densities.get(file) ?? 1;
    const line = `${inner}return picture(${source}, ${density});`;
    // A line of exactly 110 characters, indent included, stays whole; a longer one is broken one
    // argument to a line.
    const body =
      line.length <= LINE
        ? line
        : `${inner}return picture(\n${inner}  ${source},\n${inner}  ${density},\n${inner});`;
    return `${indent}get ${key}() {\n${body}\n${indent}},`;
  }

  const entries = (tree: Tree, indent: string): string =>
    Object.entries(tree)
      .map(([key, value]) =>
        typeof value === 'string'
          ? getter(key, value, indent)
          : `${indent}${key}: {\n${entries(value, `${indent}  `)}\n${indent}},`,
      )
      .join('\n');

  const tree: Tree = {};
  for (const [key, file] of pictures) {
    const path = key.split('.');
    // For `buttonIcons.cart` the path keeps `buttonIcons` and the leaf is `cart`. `split` returns
    // at least one part, so `pop` has something to give.
    const last = path.pop()!;
    let group = tree;
    for (const name of path) {
      group[name] ??= {};
      // The cast relies on no key being both a picture and the prefix of another, such as `a`
      // beside `a.b`.
      group = group[name] as Tree;
    }
    group[last] = file;
  }
  // Single pictures must stay out of `groups`: the written module spreads that object, and a
  // spread reads its properties, which would run their getters at once. Getters inside a group are
  // not touched by it.
  const single = Object.entries(tree).filter(([, value]) => typeof value === 'string');
  const groups = Object.entries(tree).filter(([, value]) => typeof value !== 'string');
  return `// Written by \`npm run pictures\`. Change the drawings in scripts/pictures instead.
import { type Picture, picture } from './picture';

export type { Picture };

// Each picture is looked up when it is first shown: hundreds of them would hold up the start.

const groups = {
${entries(Object.fromEntries(groups), '  ')}
};

/** The pictures shipped inside the app. */
export const Images = {
${entries(Object.fromEntries(single), '  ')}
  ...groups,
};

/** The picture under a name that arrives as text, with content for example. */
export function pictureNamed(name: string): Picture | undefined {
  const isPicture = Object.hasOwn(Images, name) && !Object.hasOwn(groups, name);
  return isPicture ? (Images[name as keyof typeof Images] as Picture) : undefined;
}
`;
}
