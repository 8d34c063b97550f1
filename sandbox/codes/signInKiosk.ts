/*
 * Plays a self-service kiosk in the browser. Opening the bare path creates a kiosk and redirects
 * to its code; that page then reloads until `signInAtKiosk` has set a member on the shared kiosk
 * object.
 */
import { Router } from 'express';
import { codePicture } from '../site/codePicture';
import { escapeHtml } from '../site/layout';
import { testerPage } from '../site/testerPage';
import { findKiosk, openKiosk } from './kiosks';

const PATH = '/sandbox/sign-in';

const router = Router();
router.get('/', (_request, response) => response.redirect(`${PATH}/${openKiosk().code}`));

/** Looks every other second whether somebody has signed in. */
router.get('/:code', (request, response) => {
  const kiosk = findKiosk(request.params.code);
  // The end only matters while nobody has signed in: a welcome stays on screen after it, whereas a
  // waiting kiosk starts over with a new code.
  if (!kiosk || (!kiosk.member && kiosk.endsAt < Date.now())) return response.redirect(PATH);
  const { code, member } = kiosk;
  if (!member) response.set('Refresh', '2');
  const content = member
    ? `<p role="status"><b>Welcome, ${escapeHtml(member.firstName)}!</b> You have ${member.points} points.</p>
<p><a href="${PATH}">Next guest</a></p>`
    : `<p>Scan this code with the app to sign in here.</p>${codePicture(code)}<p><code>${code}</code></p>`;
  response.send(testerPage('Self-service kiosk', content));
});

/** Plays a kiosk at which members sign in with their phone. */
export const signInKiosk = { path: PATH, router };
