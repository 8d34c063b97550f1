/*
 * Gathers the drawings and animations of the modules in two folders and checks their keys against
 * the registry before the build renders anything. A registry value is empty for a key with a
 * picture of its own and otherwise names the key it borrows from.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Animations, Drawings } from './drawing';
import { registry } from './registry';

type PictureModule = { drawings?: Drawings; animations?: Animations };

/** Everything that the modules of `icons` and `art` draw, by registry key. */
export async function collectPictures() {
  const drawings: Drawings = {};
  const animations: Animations = {};
  for (const folder of ['icons', 'art']) {
    for (const file of readdirSync(join(__dirname, folder)).filter((name) => name.endsWith('.ts'))) {
      const found: PictureModule = await import(join(__dirname, folder, file));
      for (const key of Object.keys({ ...found.drawings, ...found.animations })) {
        if (!(key in registry)) throw new Error(`${folder}/${file} draws ${key}, which the registry lacks`);
        if (registry[key])
          throw new Error(`${key} has a drawing, so the registry can't name ${registry[key]} for it`);
        if (key in drawings || key in animations) throw new Error(`${key} is drawn twice`);
      }
      Object.assign(drawings, found.drawings);
      Object.assign(animations, found.animations);
    }
  }
  return { drawings, animations };
}

/** The key whose own picture `key` shows. */
export function drawnKey(key: string, isDrawn: (key: string) => boolean): string | undefined {
  // Borrowed names are followed until a drawn key turns up or no name is left. The chain must not
  // loop, as nothing here would end it.
  if (isDrawn(key)) return key;
  return registry[key] ? drawnKey(registry[key], isDrawn) : undefined;
}
