/*
 * Checks two dialogs that show either a web page or given HTML. The address cases read the uri
 * handed to the WebView, and for the newer dialog also look for the HTML's text, as the two must
 * exclude each other. The remaining tests cover how the newer dialog closes and where the older
 * one places its close control.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { WebView } from 'react-native-webview';
import '../../i18n/i18n';
import { ModalWebView } from './ModalWebView';
import { ModalWebViewV2 } from './ModalWebViewV2';

/**
 * Gives undefined both when no WebView is drawn and when its source has no uri, so the cases can
 * use undefined for "not shown as a page".
 */
const page = () => screen.UNSAFE_queryByType(WebView)?.props.source?.uri;
const html = '<p>Terms</p>';

it.each([
  ['https://www.resort.test/terms.html', 'https://www.resort.test/terms.html'],
  ['www.resort.test/terms.html', 'https://www.resort.test/terms.html'],
  ['https://www.resort.test/?a=1&b=2', undefined],
  ['', undefined],
])('shows the page %s, or the HTML when it is no plain web address', (url, expected) => {
  render(<ModalWebViewV2 url={url} htmlContent={html} />);
  expect(page()).toBe(expected);
  // Exactly one of the two may show: with an expected address the text must be missing, without
  // one it must be there.
  expect(screen.queryByText('Terms') === null).toBe(expected !== undefined);
});

it.each([
  ['https://www.resort.test/?a=1&b=2', 'https://www.resort.test/?a=1&b=2'],
  ['www.resort.test/terms.html', undefined],
])('shows the page %s in the older dialog only with a scheme', (url, expected) => {
  render(<ModalWebView url={url} htmlContent={html} modalclose={jest.fn()} />);
  expect(page()).toBe(expected);
});

it('closes by its button alone, at once', () => {
  const onClose = jest.fn();
  render(<ModalWebViewV2 htmlContent={html} onClose={onClose} />);
  // The event climbs from the text to the nearest ancestor that handles `onRequestClose`, as the
  // system's back gesture would.
  fireEvent(screen.getByText('Terms'), 'requestClose');
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('keeps the only way out of the older dialog below the status bar', () => {
  render(
    <SafeAreaInsetsContext.Provider value={{ top: 59, right: 0, bottom: 34, left: 0 }}>
      <ModalWebView htmlContent={html} modalclose={jest.fn()} />
    </SafeAreaInsetsContext.Provider>,
  );
  // Phones place it by `top` alone: the page's padding doesn't move it.
  expect(screen.getByTestId(/ModalWebView.View03/)).toHaveStyle({ position: 'absolute', top: 59 });
});
