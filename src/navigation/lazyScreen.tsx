import { type ComponentType, useEffect, useState } from 'react';
import { LoaderV2 } from '../components/layout/LoaderV2';
import { RetryNotice } from '../components/layout/RetryNotice';
import { type LazyScreenName, ScreenIndex } from './screens';

const loaded = new Map<LazyScreenName, ComponentType>();

async function load(name: LazyScreenName) {
  const Screen = await ScreenIndex[name]();
  loaded.set(name, Screen);
  return Screen;
}

/** Fetches a screen's code before it is needed. */
export async function preloadScreen(name: LazyScreenName) {
  await load(name).catch(() => {
    // Opening the screen tries again, and tells.
  });
}

function makeLazy(name: LazyScreenName) {
  return function LazyScreen(props: object) {
    const [Screen, setScreen] = useState<ComponentType | undefined>(() => loaded.get(name));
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
    return hasFailed ? <RetryNotice onRetry={() => setHasFailed(false)} /> : <LoaderV2 />;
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
