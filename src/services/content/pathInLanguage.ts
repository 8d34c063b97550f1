import { inLanguage } from '../../i18n/i18n';

/**
 * The path of the same page in the shown language. The content service keeps each language in a folder of its own, with
 * the same names inside; how the paths of the two front pages differ tells the folders.
 */
export function pathInLanguage(path: string, { en = '', mandarin = '' } = {}) {
  const [from, to] = inLanguage([mandarin, en], [en, mandarin]).map((home) => home.split('/'));
  const depth = from.findIndex((part, index) => part !== to[index]);
  const folderOf = (parts: string[]) => `${parts.slice(0, depth + 1).join('/')}/`;
  const nameOf = (parts: string[]) => parts.slice(depth + 1).join('/');
  const areFolders = depth >= 0 && nameOf(from) !== '' && nameOf(from) === nameOf(to);
  if (!areFolders || !path.startsWith(folderOf(from))) return path;
  return folderOf(to) + path.slice(folderOf(from).length);
}
