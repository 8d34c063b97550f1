import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import { CountryCodeDropdown } from '../selects/CountryCodeDropdown';
import { typeableText } from '../typeableText';
import { FormPill } from './FormPill';
import { FormPlaceholder } from './FormPlaceholder';
import { createFormStyles } from './formStyles';
import { type SharedFieldProps, textFieldProps } from './textFieldProps';

type EntryMode = 'mobile' | 'email';

interface FormEmailMobileInputProps extends Omit<SharedFieldProps, 'inputMode'> {
  inputMode?: EntryMode | 'both';
  /** The dial code shown in front of a number; the text holds the national number alone. */
  countryCode?: string;
  onChangeCountryCode?: (code: string) => void;
  onChangeInputMode?: (mode: EntryMode) => void;
}

const NUMBER = /^\s*[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?\s*$/i;

/** From its fifth character on, a number is taken as a mobile number. */
export function entryModeOf(value = '', inputMode: EntryMode | 'both' = 'both'): EntryMode {
  if (inputMode !== 'both') return inputMode;
  return value.length >= 5 && NUMBER.test(value) ? 'mobile' : 'email';
}

/** iPhones wrap a number that is copied from the contacts in these, to keep its direction. */
const INVISIBLE = /[\u200b-\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;
const WRITTEN_NUMBER = /^\s*[+(]?\d[\d\s()-]{5,}\d\s*$/;

/**
 * A number that is pasted, or filled in by the phone, as digits. It brings the dial code that the field shows beside
 * it. Other text stays as it is.
 */
export function withoutDialCode(text: string, countryCode: string) {
  const visible = text.replace(INVISIBLE, '');
  if (!WRITTEN_NUMBER.test(visible)) return visible;
  const number = visible.replace(/[^\d+]/g, '');
  const national = number.slice(countryCode.length);
  return number.startsWith(countryCode) && national.length >= 5 ? national : number;
}

/** Whether more has changed than one key can: a text was pasted, or filled in by the phone. */
function hasArrivedWhole(text: string, before = '') {
  const start = [...text].findIndex((character, index) => character !== before[index]);
  return start >= 0 && !before.endsWith(text.slice(start + 1));
}

/** One field for an e-mail address or a mobile number. */
export function FormEmailMobileInput({
  placeholder = 'Enter text',
  value,
  rounded = true,
  automationId = '',
  numberOfLines = 1,
  inputMode = 'both',
  countryCode = '+60',
  keyboardType = inputMode === 'mobile' ? 'number-pad' : 'email-address',
  maxLength = 16,
  onChangeText,
  onChangeCountryCode,
  onChangeInputMode,
  ...inputProps
}: FormEmailMobileInputProps) {
  const styles = useThemeAwareObject(createFormStyles);
  const mode = entryModeOf(value, inputMode);
  const isMobile = mode === 'mobile';
  const hasDialCode = isMobile && !!value;

  /** Only numbers are limited: an address may be pasted over one. */
  function enter(changed: string) {
    const text = changed.replace(INVISIBLE, '');
    // An address may begin like a written number, as "2001-0815@example.com" does while it is typed.
    const isNumber =
      entryModeOf(text, inputMode) === 'mobile' || (inputMode === 'both' && hasArrivedWhole(text, value));
    const entry = typeableText(isNumber ? withoutDialCode(text, countryCode) : text, keyboardType);
    onChangeText?.(entryModeOf(entry, inputMode) === 'mobile' ? entry.slice(0, maxLength) : entry);
  }

  /** A number may also be typed as it is written. Once the field is left, it is no beginning of an address. */
  function leave(text = '') {
    const number = withoutDialCode(text, countryCode);
    if (inputMode === 'both' && number !== text) enter(number);
  }

  const report = useEffectEvent((present: EntryMode) => onChangeInputMode?.(present));
  // Screens start from "email", whatever the field holds.
  useEffect(() => report('email'), []);
  useEffect(() => report(mode), [mode]);

  return (
    <FormPill rounded={rounded}>
      {value === '' && <FormPlaceholder text={placeholder} />}
      {hasDialCode && <CountryCodeDropdown value={countryCode} onChange={onChangeCountryCode} />}
      <TextInput
        {...textFieldProps('FormTextInput', automationId, placeholder)}
        value={value}
        keyboardType={keyboardType}
        autoCapitalize="none"
        numberOfLines={numberOfLines}
        style={[styles.text, styles.centred, hasDialCode && number.beside]}
        onBlur={() => leave(value)}
        {...inputProps}
        onChangeText={enter}
      />
    </FormPill>
  );
}

const number = StyleSheet.create({
  beside: { width: '50%', marginLeft: '2%', marginRight: '10%', textAlign: 'left' },
});
