import { useFocusEffect } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useCallback, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { systemAlert } from '../platform/systemAlert';
import { useAppSelector } from '../store/hooks';
import { identityNumberProblem } from '../utils/member/identityDocument';
import {
  chooseCountry,
  chooseNationality,
  DETAIL_FIELDS,
  type DetailField,
  type Details,
  detailsOf,
  enterIdentityNumber,
  enterName,
  isEditable,
  type TextDetail,
} from './details';
import { type Change, changeIn, type Drafts, draftsOf, settle, valuesOf, waitingIn } from './drafts';
import { type SaveOptions, saveDetails } from './saveDetails';

interface DetailsFormOptions extends SaveOptions {
  /** What takes the place of an identity number that is not valid: the one that the account holds, or nothing. */
  afterWrongNumber: 'restore' | 'clear';
  /** A Malaysian identity number sets the date of birth. */
  readsBirthDate: boolean;
}

/**
 * The personal details, each saved as soon as the member has changed it. The fields show what the account holds, and
 * over it whatever the member has entered until that is saved: no answer takes away a text that it is not about.
 */
export function useDetailsForm({ afterWrongNumber, readsBirthDate, sendsOneId }: DetailsFormOptions) {
  const { t } = useTranslation();
  const profile = useAppSelector(({ user }) => user.profile);
  const [drafts, setDrafts] = useState<Drafts>({});
  const [focused, setFocused] = useState<TextDetail>();
  // Answers arrive between two drawings.
  const held = useRef(drafts);
  const inFocus = useRef<TextDetail>(undefined);
  const running = useRef<Promise<unknown>>(Promise.resolve());

  const hold = (next: Drafts) => {
    held.current = next;
    setDrafts(next);
  };
  const kept = detailsOf(profile);
  const shown = (): Details => ({ ...kept, ...valuesOf(held.current) });

  async function send(change: Change) {
    const problem = await saveDetails(valuesOf(change.drafts), { sendsOneId });
    hold(settle(held.current, change, problem));
  }

  function save(field: DetailField, values: Partial<Details>) {
    const change = { field, drafts: { ...waitingIn(held.current), ...draftsOf(values) } };
    hold({ ...held.current, ...change.drafts });
    running.current = Promise.all([running.current, send(change)]);
  }

  const pick = (field: DetailField, values: Partial<Details>) => {
    if (isEditable(profile, field)) save(field, values);
  };

  // On a phone a field keeps the focus when another page opens. What was typed is to be saved then.
  useFocusEffect(useCallback(() => Keyboard.dismiss, []));

  function leaveIdentityNumber() {
    const { nationality, nricPassport } = shown();
    const problem = identityNumberProblem(nationality, nricPassport);
    const { nricPassport: _number, ...others } = held.current;
    // The date that was read from a number which couldn't be saved goes along until it can.
    const { dob } = others;
    if (!problem)
      return save('nricPassport', { nricPassport, ...(readsBirthDate && dob && { dob: dob.text }) });
    systemAlert(t(problem));
    const isCleared = afterWrongNumber === 'clear' && nricPassport !== kept.nricPassport;
    hold({
      ...others,
      ...(isCleared && draftsOf({ nricPassport: '' }, { isWaiting: true, problem: t(problem) })),
    });
  }

  function leave(field: TextDetail) {
    // On a phone the field itself tells again, later, what `waitUntilSaved` has done already.
    if (inFocus.current !== field) return;
    inFocus.current = undefined;
    setFocused(undefined);
    if (field === 'nricPassport') leaveIdentityNumber();
    else save(field, { [field]: shown()[field] });
  }

  return {
    details: shown(),
    problemOf: (field: DetailField) => drafts[field]?.problem,
    isSaving: (field: DetailField) =>
      focused !== field && !!drafts[field] && !drafts[field].problem && !drafts[field].isWaiting,
    /** Ends once all is sent, what couldn't be saved before once more, and tells whether all is kept. */
    async waitUntilSaved() {
      // On a phone a field keeps the focus while a button is pressed.
      const field = inFocus.current;
      if (field) leave(field);
      // An identity number that isn't valid is told and taken back, not saved.
      if (field && !held.current[field]) return false;
      const failed = DETAIL_FIELDS.filter((field) => held.current[field]?.problem);
      await running.current;
      for (const field of failed) {
        save(field, valuesOf(changeIn(held.current, field)));
        await running.current;
        // The member has been told why. The others would fail in the same way.
        if (held.current[field]?.problem) return false;
      }
      return !Object.values(held.current).some(({ problem }) => problem);
    },
    focused,
    isEditable: (field: DetailField) => isEditable(profile, field),

    /** From here on the text is the member's: what the account holds no longer shows through. */
    focus(field: TextDetail) {
      inFocus.current = field;
      setFocused(field);
      hold({ ...held.current, [field]: { ...held.current[field], text: shown()[field] } });
    },
    type(field: TextDetail, text: string) {
      if (field !== 'nricPassport') return hold({ ...held.current, ...draftsOf(enterName(field, text)) });
      const { dob, ...number } = enterIdentityNumber(text, readsBirthDate);
      const { dob: date, ...others } = held.current;
      // A date that was read from the number so far goes with it; one that was picked stays.
      const wasRead = date?.text === enterIdentityNumber(shown().nricPassport, readsBirthDate).dob;
      hold({
        ...(wasRead ? others : held.current),
        ...draftsOf(number),
        ...(dob && draftsOf({ dob }, { isWaiting: true })),
      });
    },
    leave,

    chooseNationality: (name: string) => pick('nationality', chooseNationality(name, shown().nricPassport)),
    chooseCountry: (name: string) => pick('country', chooseCountry(name)),
    chooseState: (state: string) => pick('state', { state }),
    chooseBirthDate: (date: Date) => save('dob', { dob: dayjs(date).format('YYYYMMDD') }),
  };
}

export type DetailsForm = ReturnType<typeof useDetailsForm>;
