import { AccessibilityInfo, Platform } from 'react-native';

/** Begins every automation id. */
export const ID_PREFIX = 'com.orvanta.brisol.';

/**
 * Whether a phone's screen reader is on. It would speak the ids that stand in a label's place, so what is drawn from
 * then on keeps its own label. Browsers have a property for test ids alone.
 */
let isHeard = false;
if (Platform.OS !== 'web') {
  const keep = (isOn: boolean) => {
    isHeard = isOn;
  };
  AccessibilityInfo.isScreenReaderEnabled().then(keep, () => {});
  AccessibilityInfo.addEventListener('screenReaderChanged', keep);
}

const asTestId = (id: string) => ({ testID: ID_PREFIX + id });
const asLabel = (id: string) => (isHeard ? {} : { accessibilityLabel: ID_PREFIX + id });

/**
 * The id by which test drivers find an element: its test id on iOS and in browsers, its accessibility label on
 * Android. Spread the result over the element, after the label that it speaks.
 */
export const automationId = (id: string) => (Platform.OS === 'android' ? asLabel(id) : asTestId(id));

/** For lines and parts of a control: test drivers find them as elements of their own, screen readers pass over them. */
export const elementId = (id: string) => ({
  ...automationId(id),
  accessible: Platform.OS !== 'web' && !isHeard,
});

type Parts = readonly (string | null | undefined)[];

/** The same for an element that isn't to hide its children from a test driver. */
export const componentObjID = (parts: Parts = []) => ({
  ...automationId(parts.join('.')),
  ...(!isHeard && { accessible: false }),
});

/** For components that carry their id as an accessibility label on phones of both kinds. */
export const componentLabelID = (parts: Parts) =>
  Platform.OS === 'web' ? asTestId(parts.join('.')) : asLabel(parts.join('.'));
