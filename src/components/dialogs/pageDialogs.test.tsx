import { fireEvent, render, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import '../../i18n/i18n';
import { ModalWebView } from './ModalWebView';
import { ModalWebViewV2 } from './ModalWebViewV2';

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
  fireEvent(screen.getByText('Terms'), 'requestClose');
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
});
