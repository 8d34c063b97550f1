/*
 * Shows the fields, dropdowns, checkboxes and counters of the forms, most of them controlled by
 * their caller. Held plays that caller: it keeps one value in state and passes the value and its
 * setter to a render function, and the field's change handler calls the setter, which renders the
 * field again. Field wraps Held around InputField so that a sample needs only the props that
 * differ. Samples without Held have fixed values or are left to keep their own state.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '../../../store/store';
import type { InputFieldProps } from '../../forms/InputField';
import * as UIComponents from '../../index';
import type { Story } from '../story';

const {
  Checkbox,
  CheckboxV2,
  DateInputProfile,
  Dropdown,
  DropdownV2,
  FormInput,
  GuestCounter,
  InputField,
  InputRedirect,
} = UIComponents;

/**
 * These inputs are members of FormInput and not exports of the kit's index, so this line has to
 * come after the one that takes FormInput out.
 */
const { FormTextInput, FormEmailMobileInput, FormDropdownInput, FormTouchableTextInput, FormDateInput } =
  FormInput;

const nothing = () => undefined;
/**
 * Plain strings serve as both value and label. PACKAGES below has the other form of option, with
 * the two kept apart.
 */
const HOTELS = [
  'Ambrel',
  'Brennock',
  'Lakeward',
  'Meridel',
  'Tarrow',
  'Valmora Grand',
  'Serin Ostrel',
  'Serin Pelmar',
];
const PACKAGES = [
  { value: 'RO', label: 'Room only' },
  { value: 'BB', label: 'Room with breakfast for two and late check-out' },
];

/** Holds what a screen would hold for its field. */
function Held<Value>({
  initial,
  children,
}: {
  /**
   * Usually fixes the type of the value too. A field that starts with one type and later holds
   * another must name both, as the date field does: it begins as an empty string and may then hold
   * a Date.
   */
  initial: Value;
  /**
   * Called while Held renders, with the current value, so each change gives the field fresh props.
   */
  children: (value: Value, setValue: (value: Value) => void) => ReactNode;
}) {
  // Only the first render reads initial; changing it later does not reset the field.
  const [value, setValue] = useState(initial);
  return children(value, setValue);
}

/**
 * The value is taken out of the props on purpose: left in the spread below, which comes last, it
 * would overwrite the typed text with the start value at each render. Everything else in the
 * spread does win, so a sample may replace fieldName or a handler. Without a value the field
 * starts empty.
 */
const Field = ({ value = '', ...props }: Partial<InputFieldProps>) => (
  <Held initial={value}>
    {(text, setText) => (
      <InputField
        fieldName="field"
        value={text}
        onChange={(_field, next) => setText(next)}
        onClear={() => setText('')}
        {...props}
      />
    )}
  </Held>
);

export const formStories: Story[] = [
  {
    name: 'Input field',
    // Each Field has state of its own, so typing in one leaves the others alone. The error message
    // is a fixed prop: it stays even when the number typed after "12" would be a good one, because
    // nothing here checks the input.
    render: () => (
      <View style={{ gap: 8 }}>
        <Field placeHolderText="Promotion code" clearIcon />
        <Field placeHolderText="Name or mobile" value="Mei Lin" clearIcon searchIcon />
        <Field placeHolderText="Password" value="secret" password showSecureTextToggle />
        <Field placeHolderText="Digits only" keyboardType="number-pad" infoIcon />
        <Field
          placeHolderText="Mobile"
          value="12"
          errorMessage="Please enter a valid mobile number, with its area code."
        />
        <Field placeHolderText="Disabled" value="Can't be changed" disabled showSecureTextToggle />
      </View>
    ),
  },
  {
    name: 'Form text field',
    // The two password fields differ in more than their start text: the first also sets inputType,
    // the second sets steadyEye. One starts filled and the other empty, which shows the hidden
    // text and the placeholder.
    render: () => (
      <View>
        <Held initial="">
          {(text, setText) => <FormTextInput placeholder="Full name" value={text} onChangeText={setText} />}
        </Held>
        <Held initial="secret">
          {(text, setText) => (
            <FormTextInput
              placeholder="Password"
              inputType="password"
              password
              value={text}
              onChangeText={setText}
            />
          )}
        </Held>
        <Held initial="">
          {(text, setText) => (
            <FormTextInput
              placeholder="New password"
              password
              steadyEye
              value={text}
              onChangeText={setText}
            />
          )}
        </Held>
        <Held initial="">
          {(text, setText) => (
            <FormTextInput placeholder="邮政编码" textAlignment value={text} onChangeText={setText} />
          )}
        </Held>
      </View>
    ),
  },
  {
    name: 'E-mail or mobile',
    // The same component starts once empty and once with nine digits, so both the undecided state
    // and a number can be seen without typing.
    render: () => (
      <View>
        <Held initial="">
          {(text, setText) => (
            <FormEmailMobileInput placeholder="E-mail or mobile" value={text} onChangeText={setText} />
          )}
        </Held>
        <Held initial="123456789">
          {(text, setText) => (
            <FormEmailMobileInput placeholder="Mobile" value={text} onChangeText={setText} />
          )}
        </Held>
      </View>
    ),
  },
  {
    name: 'Choice, date and read-only fields',
    // The dropdown and the date field pass the new value itself to their handler, so the setter
    // fits without a wrapper. The touchable fields take no typing, only a press, and therefore
    // need no Held.
    render: () => (
      <View>
        <Held initial="">
          {(hotel, setHotel) => (
            <FormDropdownInput
              options={HOTELS}
              value={hotel}
              onChange={setHotel}
              placeholder="Hotel"
              alwayShowDropdownIcon
            />
          )}
        </Held>
        <Held<Date | string> initial="">
          {(date, setDate) => (
            <FormDateInput value={date} onChange={setDate} placeholder="Date of birth" dateIcon />
          )}
        </Held>
        <View style={{ gap: 10, margin: 10 }}>
          <FormTouchableTextInput placeholder="Change password" value="" onPress={nothing} />
          <FormTouchableTextInput placeholder="Password" value="secret" password onPress={nothing} />
        </View>
      </View>
    ),
  },
  {
    name: 'Dropdowns',
    // The older Dropdown always gets a value and a handler here, even when disabled. DropdownV2 is
    // also shown with neither. For packages its value is the whole option object, PACKAGES[1], not
    // the code "BB".
    render: () => (
      <View style={{ gap: 12 }}>
        <Held initial="">
          {(hotel, setHotel) => (
            <Dropdown
              label="Hotel"
              options={HOTELS}
              value={hotel}
              onChange={setHotel}
              placeholder="Choose one"
            />
          )}
        </Held>
        <Dropdown options={HOTELS} value="Ambrel" onChange={nothing} disabled />
        <DropdownV2 options={HOTELS} />
        <DropdownV2 label="Package" options={PACKAGES} value={PACKAGES[1]} isPackageSelection />
        <DropdownV2 options={HOTELS} placeholder="Not now" disabled hideIcon />
      </View>
    ),
  },
  {
    name: 'Checkboxes',
    // The first group gives Checkbox at most a start state and no handler. The held CheckboxV2
    // gets its state from outside instead; initial without a value means true in JSX, so it starts
    // ticked. Mind the spelling when copying: Checkbox takes disabled, CheckboxV2 takes disable.
    render: () => (
      <View style={{ gap: 12 }}>
        <Checkbox
          text="I agree to the terms, the privacy statement and whatever else stands on this rather long line"
          isChecked
        />
        <Checkbox text="Small" small />
        <Checkbox text="Large, disabled" large isChecked disabled />
        <Checkbox text="Box after the label" right />
        <Held<boolean> initial>
          {(isTicked, setIsTicked) => (
            <CheckboxV2
              checkboxText="Held by its screen"
              selected={isTicked}
              onChange={setIsTicked}
              medium
              right
            />
          )}
        </Held>
        <CheckboxV2 checkboxText="Label first" large />
        <CheckboxV2 checkboxText="Disabled" medium right disable />
      </View>
    ),
  },
  {
    name: 'Guest counter',
    // The adult row is counted by its caller: from 0, one press on plus stores 1 and hands it back
    // as count. The callbacks set no limits of their own. The child row has no count and no
    // actions, but a seat balance of "0". Its price is a number, while the adult price and the
    // exchange rate are strings.
    render: () => (
      <Provider store={store}>
        <Held initial={0}>
          {(count, setCount) => (
            <GuestCounter
              fieldName="Adult"
              preHeader="Adult"
              count={count}
              incrementAction={() => setCount(count + 1)}
              decrementAction={() => setCount(count - 1)}
              priceInCurrency="125.5"
              exchangerate="1"
            />
          )}
        </Held>
        <GuestCounter
          fieldName="Child"
          preHeader="Child (3 to 12 years, with an adult)"
          seatbalance="0"
          priceInCurrency={60}
        />
      </Provider>
    ),
  },
  {
    name: 'Rows',
    // The date text is either empty, for no date yet, or eight digits with the year first and no
    // separators. It is not in the form that dateFormat names, so don't pass a text already
    // formatted that way. The second redirect row leaves out subscribeText.
    render: () => (
      <View style={{ gap: 12 }}>
        <InputRedirect inputTitle="Facebook" subscribeText="Link" onPress={nothing} />
        <InputRedirect inputTitle="google" onPress={nothing} />
        <InputRedirect inputTitle="Newsletter" subscribeText="Subscribe" onPress={nothing} />
        <DateInputProfile dateText="" dateFormat="DD/MM/YYYY" onPress={nothing} />
        <DateInputProfile dateText="19900131" dateFormat="DD/MM/YYYY" profile onPress={nothing} />
      </View>
    ),
  },
];
