/*
 * Answers requests for the operator's site. The general route splits an address into language and
 * page name and lets only known names through; `send` then picks an article, the assistant or the
 * home page and wraps it in the layout. Addresses that fit nothing go on to the next handler.
 */
import { type Response, Router } from 'express';
import { assistant } from './assistant';
import { keyVideo } from './keyVideo';
import { escapeHtml, layout } from './layout';
import { type Language, type Page, pages } from './pages';

const home = {
  en: {
    title: 'Welcome to Valmora',
    intro: 'Hotels, shows, a theme park and more, high above the clouds. Plan your visit in the app.',
    app: 'Open the app',
    assistant: 'Ask our assistant',
  },
  zh_cn: {
    title: '欢迎来到 Valmora',
    intro: '酒店、演出、主题乐园等，尽在云端之上。使用应用程序计划您的行程。',
    app: '打开应用程序',
    assistant: '咨询虚拟助理',
  },
};

/**
 * Keys of `pages`, in the order of the cards. Each must exist there, or building the home page
 * throws.
 */
const homeLinks = ['terms-and-conditions-for-app', 'privacy-policy', 'hotels/digital-key-faq', 'notice'];

function homePage(language: Language) {
  const { title, intro, app, assistant: ask } = home[language];
  const links = homeLinks.map((page) => [`/site/${language}/${page}.html`, pages[page][language].title]);
  const cards = [['/', app], [`/site/${language}/assistant.html`, ask], ...links];
  return {
    title,
    content: `<p>${intro}</p><div class="cards">${cards.map(([to, text]) => `<a href="${to}">${escapeHtml(text)}</a>`).join('')}</div>`,
  };
}

const article = ({ intro = '', sections }: Page) =>
  `<p>${escapeHtml(intro)}</p>` +
  sections.map(([heading, text]) => `<h2>${escapeHtml(heading)}</h2><p>${escapeHtml(text)}</p>`).join('');

function send(response: Response, language: Language, page: string, question = '') {
  // `hasOwn` keeps names that every object inherits, such as "constructor", from counting as
  // pages.
  const found = Object.hasOwn(pages, page) ? pages[page][language] : undefined;
  // Any name that is neither an article nor "assistant" ends at the home page, which is how
  // "index" works.
  const shown = found
    ? { title: found.title, content: article(found) }
    : page === 'assistant'
      ? assistant(language, question)
      : homePage(language);
  response.type('html').send(layout(language, page, shown.title, shown.content));
}

/** The operator's web site: the pages that the app links to, in English and Chinese. */
export const site = Router();

/** The online-banking network has one address for all languages. */
site.get('/FPXMain/termsAndConditions.jsp', (_request, response) =>
  send(response, 'en', 'online-banking-terms'),
);
/** Where the players of the operator's videos are, by their ids. */
site.get('/embed/:id', (_request, response) => void response.type('html').send(keyVideo));
site.get('/{:language/}*page', (request, response, next) => {
  const { language = 'en', page } = request.params as unknown as { language?: string; page: string[] };
  // "/zh/hotels/digital-key-faq.html" arrives as "zh" and two parts, which become
  // "hotels/digital-key-faq".
  const name = page.join('/').replace(/\.html$/, '');
  const isKnown = Object.hasOwn(pages, name) || name === 'assistant' || name === 'index';
  if (!isKnown || !['en', 'zh', 'zh_cn'].includes(language)) return next();
  // "zh" and "zh_cn" both lead to the Chinese texts. Only the assistant uses the question.
  send(response, language === 'en' ? 'en' : 'zh_cn', name, String(request.query.q ?? ''));
});
site.get('/', (_request, response) => send(response, 'en', 'index'));
