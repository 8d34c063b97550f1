/*
 * Collects the paths of four folders and fails if two differ only in upper and lower case. The
 * folder names are relative, so the test has to run from the project root; a folder that can't be
 * read makes it throw.
 */
import { readdirSync } from 'node:fs';

it('names no two files alike but for their case, which the disks of Macs and Windows don’t tell apart', () => {
  const names = ['src', 'sandbox', 'e2e', 'scripts']
    .flatMap((folder) =>
      readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`),
    )
    // Imports leave the endings out.
    .map((file) => file.replace(/\.tsx?$/, ''));
  const seen = new Map<string, string>();
  // The map keeps the latest spelling under the lower-case path. After src/Foo, src/foo is
  // reported; Foo.ts beside Foo.tsx isn't, as both become the same Foo.
  const alike = names.filter((name) => {
    const other = seen.get(name.toLowerCase());
    seen.set(name.toLowerCase(), name);
    return other !== undefined && other !== name;
  });
  expect(alike).toEqual([]);
});
