/*
 * Gathers two page templates in one object, imported under one name.
 */
import { ContentDetailPageTemplate } from './ContentDetailPageTemplate';
import { OtpMethodSelectionPageTemplate } from './OtpMethodSelectionPageTemplate';

export const PageTemplate = { ContentDetailPageTemplate, OtpMethodSelectionPageTemplate };
