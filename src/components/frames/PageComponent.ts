/*
 * Gathers page parts in one object, used as `PageComponent.PageHeader`.
 */
import { PageHeader } from './PageHeader';

export const PageComponent = { PageHeader };
