/*
 * Shows a label, a count between a minus and a plus button, and the unit price below. The count
 * belongs to the screen: a press is checked against the step rules from `guestCount` and then
 * passed on with the count as it was. The same rules choose the buttons' pictures, and a sold-out
 * type shows a notice in place of the buttons. The store decides whether the price is given in VP
 * or in the currency named by `dccode`.
 */
import { isValidElement, type ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '../../store/hooks';
import { Images } from '../../theme/images';
import { SHADOWS } from '../../theme/shadows';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';
import { IconButton } from '../buttons/IconButton';
import { SpokenText } from '../layout/SpokenText';
import {
  canLower,
  canRaise,
  highestCount,
  isAtLowest,
  isSoldOut,
  type StepRules,
  unitPrice,
} from './guestCount';

/** What the booking engine knows a ticket type by. */
interface TicketTypeIds {
  /**
   * These pass through untouched to `incrementAction`. The counter itself reads none of them, and
   * lowering the count doesn't hand them over.
   */
  tpproductId?: string;
  pprdid?: string;
  ppid?: string;
  pid?: string;
  ptqmid?: string;
  sttCode?: string;
}

/**
 * Rules left out get their defaults in the component: count 0, both buttons enabled, lowest count
 * 0. `maxNo` and `seatbalance` have none and reach the rule functions as undefined.
 */
interface GuestCounterProps extends Partial<StepRules>, TicketTypeIds {
  /** The counter's key, passed back with both callbacks. */
  fieldName: string;
  /** The label. */
  preHeader?: string;
  /** Gets the count before the press; the screen stores the new one. */
  decrementAction?: (count: number, fieldName: string) => void;
  /**
   * The arguments go by position, and several neighbours share a type, so swapping two would go
   * unnoticed by the compiler. A new one belongs at the end.
   */
  incrementAction?: (
    count: number,
    fieldName: string,
    preHeader: string,
    priceInCurrency: number | string | undefined,
    tpproductId: string | undefined,
    pprdid: string | undefined,
    ppid: string | undefined,
    pid: string | undefined,
    ptqmid: string | undefined,
    sttCode: string | undefined,
  ) => void;
  /** The unit price as the booking engine gives it. */
  priceInCurrency?: number | string;
  /**
   * Not used while paying by VP, where the rate is 1.
   */
  exchangerate?: number | string;
  /** Drawn under the counter. */
  addonComponent?: ReactElement;
}

/**
 * Keeps the automation ids of this component under one prefix.
 */
const idOf = (element: string) => automationId(`GuestCounter.${element}`);

/** A quantity stepper for one ticket type. */
export function GuestCounter({
  count = 0,
  fieldName,
  preHeader = 'No. of Guests',
  decrementAction,
  incrementAction,
  enabled = true,
  enabledMinus = true,
  maxNo,
  minNo = 0,
  supportMinNo = false,
  seatbalance,
  priceInCurrency,
  exchangerate,
  tpproductId,
  pprdid,
  ppid,
  pid,
  ptqmid,
  sttCode,
  addonComponent,
}: GuestCounterProps) {
  // One flag for both rate and unit: they must change together, or a price would stand beside the
  // wrong unit.
  const isPaymentByVP = useAppSelector(({ home }) => home.isPaymentByVP);
  const dccode = useAppSelector(({ home }) => home.dccode);
  // Built anew on each render, so the presses and the pictures judge by the same count.
  const rules: StepRules = { count, enabled, enabledMinus, maxNo, minNo, supportMinNo, seatbalance };

  const lower = () => {
    // The button can be pressed even with its inactive picture, so the limit has to be checked
    // here.
    if (canLower(rules)) decrementAction?.(count, fieldName);
  };
  const raise = () => {
    // Asks `canRaise` and not `isPlusActive`: the plus may look active while the press is refused.
    if (!canRaise(rules)) return;
    incrementAction?.(
      count,
      fieldName,
      preHeader,
      priceInCurrency,
      tpproductId,
      pprdid,
      ppid,
      pid,
      ptqmid,
      sttCode,
    );
  };

  // Decides the picture alone. At count 0 the minus looks inactive whatever the other rules say;
  // at count 1 it depends on `enabledMinus` and `isAtLowest`.
  const isMinusActive = enabledMinus && !isAtLowest(rules) && count > 0;
  // The picture does not tell how many seats are left.
  const isPlusActive = enabled && count < highestCount(rules);

  // The price row stays when the type is sold out. A price of 0 is shown too, as only undefined
  // hides it, and the unit needs a filled `dccode` even when it reads VP. The no-break space keeps
  // the unit apart from the amount. The count is a polite live region, so screen readers speak the
  // new number after a press without breaking off.
  return (
    <View {...idOf('View00')}>
      <View {...idOf('View01')} style={styles.row}>
        <View {...idOf('View02')} style={styles.half}>
          <Text {...idOf('Text01')} style={styles.label}>
            {preHeader}
          </Text>
        </View>
        {isSoldOut(seatbalance) ? (
          <View {...idOf('View04')} style={[styles.half, styles.soldOut]}>
            <Text {...idOf('Text04')} style={styles.label}>
              SOLD OUT
            </Text>
          </View>
        ) : (
          <View {...idOf('View05')} style={[styles.half, styles.stepper]}>
            <IconButton
              automationID="GuestCounter"
              spokenLabel={`${preHeader} −1`}
              iconImage={isMinusActive ? Images.minusActiveIconRed : Images.minusDeactiveIconRed}
              iconStyle={styles.icon}
              style={styles.minus}
              onPress={lower}
            />
            <View {...idOf('View06')} style={styles.countBox}>
              <SpokenText {...idOf('Text05')} aria-live="polite" style={fontBook.h3}>
                {String(count)}
              </SpokenText>
            </View>
            <IconButton
              automationID={preHeader}
              spokenLabel={`${preHeader} +1`}
              iconImage={isPlusActive ? Images.addActiveIconRed : Images.addDeactiveIconRed}
              iconStyle={styles.icon}
              style={styles.button}
              onPress={raise}
            />
          </View>
        )}
      </View>
      {isValidElement(addonComponent) && addonComponent}
      <View {...idOf('View03')} style={styles.priceRow}>
        {priceInCurrency !== undefined && (
          <Text {...idOf('Text02')} style={styles.price}>
            {unitPrice(priceInCurrency, isPaymentByVP ? 1 : exchangerate)}
          </Text>
        )}
        {priceInCurrency !== undefined && !!dccode && (
          <Text {...idOf('Text03')} style={styles.unit}>
            {`\u00a0${isPaymentByVP ? 'VP' : dccode}`}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * `half` is shared by the label, the stepper and the sold-out notice, so the columns stay put when
 * one replaces the other. `countBox` has minimum measures instead of fixed ones and grows with
 * longer numbers.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 10,
  },
  half: { width: '50%' },
  label: { ...fontBook.bodyRegular, lineHeight: 19 },
  soldOut: { alignItems: 'center' },
  stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  icon: { width: 30, height: 30 },
  button: { marginHorizontal: 10 },
  minus: { marginHorizontal: 10, top: 2 },
  countBox: {
    minWidth: 30,
    minHeight: 30,
    paddingHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 4,
    borderColor: colorPalette.lightGrey,
    backgroundColor: colorPalette.valmoraWhite,
    ...SHADOWS.low,
  },
  priceRow: { flexDirection: 'row', flexWrap: 'wrap', width: '90%' },
  price: { ...fontBook.bodyBoldGrey, lineHeight: 19 },
  unit: { ...fontBook.bodyLight, lineHeight: 19 },
});
