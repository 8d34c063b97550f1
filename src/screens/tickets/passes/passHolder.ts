/*
 * Defines the holder of a pass, an empty one to start from, and one rule for each field.
 * isValidField serves the messages of the form, isValidHolder its buttons, and both use the same
 * rules.
 */
import { isValidEmail, isValidMobile } from '../../../utils/text/validation';

/** Who may use an annual pass. */
export type AnnualPassHolder = {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  /** A name of the list of countries. */
  nationality: string;
  NRICPassportNumber: string;
};

export const NOBODY: AnnualPassHolder = {
  firstName: '',
  lastName: '',
  email: '',
  phoneNumber: '',
  nationality: '',
  NRICPassportNumber: '',
};

/**
 * Outer blanks don't count: '   g' has four characters but a length of 1 here.
 */
const isLongEnough = (text: string) => text.trim().length >= 3;

const rules: Record<keyof AnnualPassHolder, (text: string) => boolean> = {
  firstName: isLongEnough,
  lastName: isLongEnough,
  email: isValidEmail,
  phoneNumber: isValidMobile,
  nationality: isLongEnough,
  NRICPassportNumber: isLongEnough,
};

export const isValidField = (field: keyof AnnualPassHolder, holder: AnnualPassHolder) =>
  rules[field](holder[field]);

/**
 * Goes through the rules and not the holder, so a field is checked whatever the holder contains.
 */
export const isValidHolder = (holder: AnnualPassHolder) =>
  (Object.keys(rules) as (keyof AnnualPassHolder)[]).every((field) => isValidField(field, holder));
