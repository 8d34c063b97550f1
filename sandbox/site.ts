import { Router } from 'express';

/** The operator's web site. */
export const site = Router();
