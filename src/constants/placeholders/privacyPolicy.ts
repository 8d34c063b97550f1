/*
 * Holds a sample privacy statement as markup in two forms: `html_` is the full statement, `html`
 * four paragraphs of filler text. The full one is joined from pieces in reading order, with each
 * paragraph styled by the local `paragraph`; the list of purposes gets its letters while it is
 * being built.
 */
import { TEXT } from './parts';

/**
 * Font names are in single quotes because the style ends up inside a double-quoted attribute,
 * which a double quote would close early.
 */
const TITLE_STYLE = "line-height: 19; font-weight: 800; font-family: 'Brown-Bold'; margin-bottom: 20px";
const TEXT_STYLE =
  "font-size: 17px; line-height: 19; font-weight: 300; font-family: 'Brown-Regular'; margin-bottom: 20px";
/**
 * Each argument becomes a line of the same paragraph, with breaks between them; a single argument
 * gets none.
 */
const paragraph = (...lines: string[]) => `<p style="${TEXT_STYLE}">${lines.join('<br />')}</p>`;

/**
 * The order matters. Letters follow the position, 97 + 0 being the code of 'a', so these fourteen
 * run from (a) to (n). The statement refers to them by letter: (a) to (j), up to the records that
 * the law asks for, are needed, and (k) to (n), from improving services on, may be refused. Adding
 * or moving a purpose means changing that sentence too.
 */
const PURPOSES = [
  'to open and keep your account',
  'to make and change your bookings',
  'to take and refund payments',
  'to check you in and open your room',
  'to credit and redeem points',
  'to answer your questions',
  'to tell you of changes to a booking',
  'to keep our guests and staff safe',
  'to prevent fraud',
  'to keep the records that the law asks for',
  'to improve our services',
  'to carry out surveys',
  'to send you offers',
  'to run contests and events',
];

/** The statement as it was first drafted. The app shows the web pages that the content service names. */
export const PRIVACY_POLICY = {
  html_: [
    `<h2 style="${TITLE_STYLE}">Personal data processing statement</h2><div>`,
    paragraph(
      'This statement is made under the Personal Data Protection Act. It covers all personal data that we process.',
    ),
    paragraph(
      '“We” are the resort and the companies of its group. “Personal data” is whatever tells who you are.',
    ),
    '</div>',
    paragraph('We get your data from you, from your use of our services, and from those who book for you.'),
    paragraph(
      'We use your data:',
      ...PURPOSES.map((purpose, at) => `(${String.fromCharCode(97 + at)}) ${purpose}`),
    ),
    paragraph('We need your data for (a) to (j). For (k) to (n) you are free to refuse it.'),
    paragraph('Your data may be kept and processed abroad.'),
    paragraph('We pass your data to those who work for us, and to authorities where the law asks for it.'),
    paragraph(
      'You may limit what we do with your data:',
      '1. Web cookies can be refused in your browser.',
      '2. A remembered sign-in ends when you sign out.',
    ),
    paragraph('You may see your data and have it corrected.'),
    paragraph(
      'Please send your questions to:',
      'Data Protection Department',
      '1 Sample Road, 10000 Sample Town',
      '+60 3-0000 0042',
      'privacy@resort.example',
    ),
    paragraph('We may change this statement; the latest one holds.'),
    paragraph('Where translations differ, the English text holds.'),
    paragraph('For reservations write to booking@resort.example, for feedback to feedback@resort.example.'),
  ].join(''),
  html: `<div>${Array.from({ length: 4 }, () => paragraph(TEXT)).join('')}</div>`,
  dropdownSection: [],
};
