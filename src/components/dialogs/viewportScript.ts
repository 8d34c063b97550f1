/** Makes pages that know nothing of phones draw at the device's width. */
export const VIEWPORT_SCRIPT = `
  const meta = document.createElement('meta');
  meta.setAttribute('name', 'viewport');
  meta.setAttribute('content', 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=1.0');
  document.head.appendChild(meta);
  true;
`;
