import { type ComponentType, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { LoaderV2 } from '../components/layout/LoaderV2';
import { BrokenPage } from './BrokenPage';
import { type LazyScreenName, ScreenIndex } from './screens';

type ScreenModule = Partial<Record<LazyScreenName, ComponentType>>;

/** The bundler's promise of a module also holds the module itself, when its code was there already. */
type Import = Promise<ScreenModule> & { _result?: ScreenModule };

const loaded = new Map<LazyScreenName, ComponentType>();

async function load(name: LazyScreenName) {
  const Screen = ((await ScreenIndex[name]()) as ScreenModule)[name] as ComponentType;
  loaded.set(name, Screen);
  return Screen;
}

/** Phones have the code of all screens, and need draw no loader first. */
function takeAtOnce(name: LazyScreenName) {
  const known = loaded.get(name);
  if (known || Platform.OS === 'web') return known;
  const module = ScreenIndex[name]() as Import;
  module.catch(() => {
    // Loading it then fails too, and tells.
  });
  return module._result?.[name];
}

/** Fetches a screen's code before it is needed. */
export async function preloadScreen(name: LazyScreenName) {
  await load(name).catch(() => {
    // Opening the screen tries again, and tells.
  });
}

function makeLazy(name: LazyScreenName) {
  return function LazyScreen(props: object) {
    const [Screen, setScreen] = useState<ComponentType | undefined>(() => takeAtOnce(name));
    const [hasFailed, setHasFailed] = useState(false);

    useEffect(() => {
      if (Screen || hasFailed) return;
      let isOpen = true;
      load(name).then(
        (component) => isOpen && setScreen(() => component),
        () => isOpen && setHasFailed(true),
      );
      return () => {
        isOpen = false;
      };
    }, [Screen, hasFailed]);

    if (Screen) return <Screen {...props} />;
    return hasFailed ? <BrokenPage onRetry={() => setHasFailed(false)} /> : <LoaderV2 />;
  };
}

const lazyScreens = new Map<LazyScreenName, ComponentType>();

/** One component for each name: a new one at every render would mount the screen anew. */
export function lazyScreen(name: LazyScreenName): ComponentType {
  const known = lazyScreens.get(name);
  if (known) return known;
  const screen = makeLazy(name);
  lazyScreens.set(name, screen);
  return screen;
}
