/*
 * Fetches the terms for the cart in the current session and keeps them as one HTML string, empty
 * until a first answer succeeds. Later calls replace that string only with a successful answer to
 * the latest request, so a failed or overtaken one leaves the shown terms alone.
 */
import { useState } from 'react';
import { GetTermsAndConditions } from '../../../api/bookingEngine/cart';
import { readCartSession, whenCartRests } from '../../../booking/cart';
import { isTrue } from '../../../utils/isTrue';
import { toHtml } from '../../../utils/requests/plainValues';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

const INTRODUCTION = '<h4>Please ensure that you are adhering the following: </h4><br>';

/** The terms of everything in a cart, as HTML. */
export function useCartTerms() {
  const begin = useLatestOnly();
  const [termsHtml, setTermsHtml] = useState('');

  const getTermsAndCondtions = async () => {
    const isCurrent = begin();
    try {
      await whenCartRests();
      const session = readCartSession();
      if (!session.otcid) return;
      const answer = await GetTermsAndConditions(session);
      if (!isTrue(answer.success) || !answer.result || !isCurrent()) return;
      // The rows are joined without a separator, and an empty list leaves the introduction
      // standing alone.
      setTermsHtml(INTRODUCTION + answer.result.map((row) => toHtml(row['a:Value'])).join(''));
    } catch {
      // The link to the terms stays as it was.
    }
  };

  return { termsHtml, getTermsAndCondtions };
}
