import { resolve } from 'node:path';
import express from 'express';
import { routes } from './adapters';
import { controls } from './controls';
import { platform, slowDown } from './platform';
import { services } from './services';
import { webApp } from './webApp';

/** The whole sandbox on one port: the resort's systems, the operator's web site and the built app. */
export const app = express();
app.disable('x-powered-by');
// Content addresses are joined from a base that ends in "/" and paths that begin with one.
app.use((request, _response, next) => {
  request.url = request.url.replace(/^\/{2,}/, '/');
  next();
});
app.use('/sandbox', controls);
app.use(platform);
app.use(slowDown, services);
for (const { path, router } of routes) app.use(path, slowDown, router);
app.use('/pictures', express.static(resolve(__dirname, 'pictures'), { maxAge: '1h' }));
app.use(webApp);
