/*
 * Builds complete HTML pages as strings, with the style inline and a header that links home and to
 * the other language. Titles come in as plain text and are escaped here, while `content` goes in
 * as it is, so its builder must escape the texts within. The sandbox's tester and bank pages have
 * frames of their own and take only the escaping from here.
 */
import type { Language } from './pages';

/**
 * One pass over the text, so the "&" of a new reference isn't escaped again: "<b>" becomes
 * "&#60;b&#62;". Both kinds of quotes are covered, which lets the result stand in a quoted
 * attribute too.
 */
export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/**
 * The first link in the header is set in bold, so the home link has to stay first.
 */
const style = `
  * { box-sizing: border-box; }
  body { margin: 0; color: #404040; background: #faf7f2; font: 17px/1.6 "Helvetica Neue", Arial, "Noto Sans CJK SC", sans-serif; }
  /* The app's close button lies over the right end. */
  header { display: flex; gap: 24px; padding: 14px 20px; background: linear-gradient(90deg, #d7182a, #9d0e1c); }
  header a { color: #fff; text-decoration: none; }
  header a:first-child { font-weight: 700; letter-spacing: 0.08em; }
  main { max-width: 720px; margin: 0 auto; padding: 24px 20px 64px; }
  h1 { font-size: 28px; line-height: 1.25; }
  h2 { margin: 28px 0 4px; font-size: 19px; color: #9d0e1c; }
  p { margin: 0 0 12px; }
  a { color: #b3122a; }
  .cards { display: grid; grid-template-columns: repeat(auto-fit, minmax(200px, 1fr)); gap: 12px; margin-top: 24px; }
  .cards a { padding: 18px; border-radius: 14px; background: #fff; text-decoration: none; box-shadow: 0 1px 6px #0001; }
  .bubble { width: fit-content; max-width: 85%; margin: 12px 0; padding: 10px 16px; border-radius: 18px; background: #fff; }
  .mine { margin-left: auto; color: #fff; background: #b3122a; }
  .questions a { display: inline-block; margin: 4px 6px 4px 0; padding: 8px 14px; border: 1px solid; border-radius: 99px; text-decoration: none; }
  form { display: flex; gap: 8px; margin-top: 20px; }
  input, button { min-height: 44px; padding: 8px 14px; border: 1px solid #ccc; border-radius: 12px; font: inherit; }
  input { flex: 1; min-width: 0; }
  button { color: #fff; background: #b3122a; border: 0; }
`;

/** A whole page; `page` is its address below the language folder, which both languages share. */
export const layout = (language: Language, page: string, title: string, content: string) => {
  const other = language === 'en' ? 'zh_cn' : 'en';
  // The folder name "zh_cn" is no valid language tag, hence "zh-CN" in the `lang` attribute.
  return `<!doctype html>
<html lang="${language === 'en' ? 'en' : 'zh-CN'}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)} | Valmora</title>
<style>${style}</style>
</head>
<body>
<header>
<a href="/site/${language}/index.html">VALMORA</a>
<a href="/site/${other}/${page}.html">${language === 'en' ? '中文' : 'English'}</a>
</header>
<main>
<h1>${escapeHtml(title)}</h1>
${content}
</main>
</body>
</html>`;
};
