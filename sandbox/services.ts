/*
 * Gives phones the list of service addresses, collects their error reports and mounts the
 * operator's site. A report takes two calls: POST stores it and answers with a new id, and PUT
 * uses that id to add `oneId`.
 */
import { randomUUID } from 'node:crypto';
import { json, type NextFunction, type Request, type Response, Router } from 'express';
import { namedAddresses } from './adapters';
import { settings } from './settings';
import { site } from './site/site';

export type Report = { errorId: string; report: unknown; oneId?: string };
/** What phones have reported, newest first. */
export const reports: Report[] = [];

function withLogToken(request: Request, response: Response, next: NextFunction) {
  // With no `logToken` configured, all requests are refused.
  if (settings.logToken && request.headers.authorization === `Bearer ${settings.logToken}`) return next();
  response.status(401).json({ error: 'invalid_token' });
}

/** Web services besides the adapters: address list, error log, the operator's pages. */
export const services = Router();

services.get('/api/app.json', (request, response) => {
  // Built from the host the request came to, so the listed addresses work under the name the phone
  // used.
  const origin = `${request.protocol}://${request.get('host')}`;
  const rows = Object.entries(namedAddresses);
  response.json(rows.map(([ApiListName, path]) => ({ ApiListName, ApiListUrl: origin + path })));
});

services
  .route('/api/log/mobileError')
  .all(withLogToken, json())
  .post((request, response) => {
    const errorId = randomUUID();
    reports.unshift({ errorId, report: request.body });
    // Keeps the newest 100; a PUT for a report that has dropped out gets a 404.
    reports.length = Math.min(reports.length, 100);
    response.json(errorId);
  })
  .put((request, response) => {
    const held = reports.find(({ errorId }) => errorId === request.body?.errorId);
    if (!held) return void response.status(404).json({ error: 'No such report' });
    held.oneId = request.body.oneId;
    response.json({ success: true });
  });

services.use('/site', site);
