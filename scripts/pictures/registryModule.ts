type Tree = { [key: string]: string | Tree };

/** The formatter's longest line. */
const LINE = 110;

const camel = (file: string) =>
  file.replace(/\.\w+$/, '').replace(/_+(\w)/g, (_, letter: string) => letter.toUpperCase());

function record(tree: Tree, indent: string): string {
  const lines = Object.entries(tree).map(([key, value]) => {
    if (typeof value !== 'string') return `${indent}  ${key}: ${record(value, `${indent}  `)},`;
    return key === value ? `${indent}  ${key},` : `${indent}  ${key}: ${value},`;
  });
  return `{\n${lines.join('\n')}\n${indent}}`;
}

/** The source of `src/theme/images.ts`, from registry keys to file names, and from these to their finest density. */
export function registryModule(pictures: Map<string, string>, densities: Map<string, number>) {
  const declaration = (file: string) => {
    const name = camel(file);
    const source = `require('../assets/images/${file}')`;
    const density = densities.get(file) ?? 1;
    if (density === 1) return `const ${name}: Picture = ${source};`;
    const line = `const ${name} = picture(${source}, ${density});`;
    return line.length <= LINE ? line : `const ${name} = picture(\n  ${source},\n  ${density},\n);`;
  };
  const tree: Tree = {};
  for (const [key, file] of pictures) {
    const path = key.split('.');
    const last = path.pop()!;
    let group = tree;
    for (const name of path) {
      group[name] ??= {};
      group = group[name] as Tree;
    }
    group[last] = camel(file);
  }
  const files = [...new Set(pictures.values())].sort();
  const flat = Object.entries(tree).filter(([, value]) => typeof value === 'string');
  const groups = Object.entries(tree).filter(([, value]) => typeof value !== 'string');
  return `// Written by \`npm run pictures\`. Change the drawings in scripts/pictures instead.
import { type Picture, picture } from './picture';

export type { Picture };

${files.map(declaration).join('\n')}

const singlePictures = ${record(Object.fromEntries(flat), '')};

/** The pictures shipped inside the app. */
export const Images = {
  ...singlePictures,
${record(Object.fromEntries(groups), '').slice(2, -2)}
};

/** The picture under a name that arrives as text, with content for example. */
export function pictureNamed(name: string): Picture | undefined {
  return Object.hasOwn(singlePictures, name)
    ? singlePictures[name as keyof typeof singlePictures]
    : undefined;
}
`;
}
