import { resolve } from 'node:path';
import express from 'express';

/** The engine names its pictures by file; the app looks for them in this folder of its picture host. */
export const enginePictures = {
  path: '/pictures/NuvariGale_OutdoorTP_WR',
  router: express.Router().use(express.static(resolve(__dirname, '../pictures'), { maxAge: '1h' })),
};
