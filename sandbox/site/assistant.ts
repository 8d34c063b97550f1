/*
 * Renders a chat page without any script or stored conversation. The question arrives as text, is
 * matched against the keywords of `topics`, and the page shows the greeting, the question and one
 * answer. Suggested links and the form both send `q` back to the same address, so each question is
 * a new page load.
 */
import { escapeHtml } from './layout';
import type { Language } from './pages';

/**
 * `words` must not get the g flag: `test` would then remember its position from one request to the
 * next.
 */
type Topic = { words: RegExp; question: Record<Language, string>; answer: Record<Language, string> };

/**
 * The order counts, as the first topic that matches answers: 'Is my room key ready?' matches
 * 'room' here before 'key' further down. Each suggested question must therefore match its own
 * topic and none above it.
 */
const topics: Topic[] = [
  {
    words: /password|sign|log ?in|otp|code|密码|登录|验证码/i,
    question: { en: 'I can’t sign in', zh_cn: '我无法登录' },
    answer: {
      en: 'Tap “Forgot password” on the sign-in page. We send a one-time password to your mobile number or e-mail address, and you choose a new password.',
      zh_cn: '请在登录页面点按“忘记密码”。我们会将一次性验证码发送至您的手机或电邮，然后您可设定新密码。',
    },
  },
  {
    words: /book|hotel|room|ticket|show|预订|酒店|客房|门票|演出/i,
    question: { en: 'How do I book?', zh_cn: '如何预订？' },
    answer: {
      en: 'Open Booking at the bottom of the app and choose hotels, shows, theme parks or transport. Your bookings are then listed in My Trips.',
      zh_cn: '打开应用程序底部的“预订”，选择酒店、演出、主题乐园或交通。您的预订会显示在“我的行程”中。',
    },
  },
  {
    words: /point|card|reward|tier|member|积分|会员|奖赏/i,
    question: { en: 'Where are my points?', zh_cn: '我的积分在哪里？' },
    answer: {
      en: 'Your points are on the home page and in your profile. Points for a stay are credited within two days after you leave.',
      zh_cn: '积分显示在首页及您的个人资料中。住宿积分会在退房后两天内存入。',
    },
  },
  {
    words: /key|check|arriv|房卡|入住|钥匙/i,
    question: { en: 'When can I check in?', zh_cn: '何时可以入住？' },
    answer: {
      en: 'Rooms are ready from 3 pm. You can check in online on the day of your arrival, and open your door with your phone.',
      zh_cn: '客房下午3时起可供入住。您可在抵达当天办理网上入住，并以手机开启房门。',
    },
  },
];

const texts = {
  en: {
    title: 'Tavi, your virtual assistant',
    hello: 'Hello! I’m Tavi. What can I do for you?',
    unknown: 'I’m afraid I don’t know that one. Our service desk will be glad to help you, day and night.',
    hint: 'Type your question',
    send: 'Send',
  },
  zh_cn: {
    title: '虚拟助理 Tavi',
    hello: '您好！我是 Tavi，有什么可以帮您？',
    unknown: '抱歉，我无法回答这个问题。我们的服务台日夜乐意为您服务。',
    hint: '请输入您的问题',
    send: '发送',
  },
};

/**
 * Escapes the text, because the visitor's question is shown back through here.
 */
const bubble = (text: string, isMine = false) =>
  `<p class="bubble${isMine ? ' mine' : ''}">${escapeHtml(text)}</p>`;

/** The assistant's page: it answers the question of the address. */
export function assistant(language: Language, question: string) {
  const { title, hello, unknown, hint, send } = texts[language];
  const answer = topics.find(({ words }) => words.test(question))?.answer[language] ?? unknown;
  const links = topics.map(
    ({ question: { [language]: text } }) => `<a href="?q=${encodeURIComponent(text)}">${text}</a>`,
  );
  // `+` binds before `&&`, so question and answer appear together or not at all; an empty question
  // leaves just the greeting.
  const content = `${bubble(hello)}${question && bubble(question, true) + bubble(answer)}
<p class="questions">${links.join('')}</p>
<form><input name="q" aria-label="${hint}" placeholder="${hint}" required><button>${send}</button></form>`;
  return { title, content };
}
