import dayjs from 'dayjs';
import 'dayjs/locale/en-gb';
import 'dayjs/locale/zh-cn';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import updateLocale from 'dayjs/plugin/updateLocale';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(updateLocale);
dayjs.extend(utc);

// The calendars of the app begin on Sunday in both languages.
for (const locale of ['zh-cn', 'en-gb']) dayjs.updateLocale(locale, { weekStart: 0 });
dayjs.locale('en-gb');
