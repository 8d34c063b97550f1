import { type ComponentType, useEffect, useState } from 'react';
import { LoaderV2 } from '../components/layout/LoaderV2';
import { RetryNotice } from '../components/layout/RetryNotice';
import { NotAvailableScreen } from '../screens/notAvailable/NotAvailableScreen';
import type { ScreenName } from './routes';
import { ScreenIndex } from './screens';

const loaded = new Map<ScreenName, ComponentType>();

async function load(name: ScreenName) {
  const Screen = (await ScreenIndex[name]?.()) ?? NotAvailableScreen;
  loaded.set(name, Screen);
  return Screen;
}

/** Fetches a screen's code before it is needed. */
export async function preloadScreen(name: ScreenName) {
  await load(name).catch(() => {
    // Opening the screen tries again, and tells.
  });
}

function makeLazy(name: ScreenName) {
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

const lazyScreens = new Map<ScreenName, ComponentType>();

/** One component for each name: a new one at every render would mount the screen anew. */
export function lazyScreen(name: ScreenName): ComponentType {
  const known = lazyScreens.get(name);
  if (known) return known;
  const screen = makeLazy(name);
  lazyScreens.set(name, screen);
  return screen;
}
