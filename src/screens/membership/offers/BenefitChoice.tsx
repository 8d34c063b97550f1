/*
 * Lists an offer's benefits and, where a choice is allowed, makes each one a checkbox. The chosen
 * codes belong to the parent: a press runs `pressBenefit` on the current codes and hands the
 * result to `onChoose`, and the new selection comes back through the props. The rows hold no
 * state.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { CheckboxV2 } from '../../../components/forms/CheckboxV2';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { pressBenefit } from './chosenBenefits';
import type { PromotionBenefit } from './offerRecords';
import { benefitText } from './offerTexts';

interface BenefitChoiceProps {
  benefits: PromotionBenefit[];
  /** How many may be chosen; 0 when they are only listed. */
  choice: number;
  /**
   * Holds benefit codes, matched against `PromotionBenefitCode` to mark the rows.
   */
  chosen: string[];
  onChoose: (codes: string[]) => void;
}

/** The benefits of an offer, among which some kinds of offers let the member choose. */
export function BenefitChoice({ benefits, choice, chosen, onChoose }: BenefitChoiceProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // With a choice of 2 and two codes chosen the list is full. With a choice of 1 it never counts
  // as full, so the other rows stay open to a press. At 0 the rows get no `onPress` and the hint
  // is left out.
  return (
    <View style={styles.list}>
      {choice > 0 && <Text style={styles.hint}>{t('myRewards.you_can_select_text') + choice}</Text>}
      {benefits.map((benefit, index) => {
        const code = benefit.PromotionBenefitCode ?? '';
        const isChosen = chosen.includes(code);
        return (
          <BenefitChoiceRow
            key={index}
            benefit={benefit}
            isChosen={isChosen}
            isFull={choice > 1 && chosen.length === choice}
            onPress={choice > 0 ? () => onChoose(pressBenefit(chosen, code, choice)) : undefined}
          />
        );
      })}
    </View>
  );
}

interface BenefitChoiceRowProps {
  benefit: PromotionBenefit;
  isChosen: boolean;
  /** No further benefit can be chosen. */
  isFull: boolean;
  /** Left out where there is nothing to choose. */
  onPress?: () => void;
}

function BenefitChoiceRow({ benefit, isChosen, isFull, onPress }: BenefitChoiceRowProps) {
  const styles = useThemeAwareObject(createStyles);
  // Built once for both forms, so a benefit reads the same whether it is listed or can be ticked.
  const text = <BenefitText {...benefit} isChosen={isChosen} />;
  // A missing handler is what makes the row plain text instead of a checkbox.
  if (!onPress) return <View style={styles.row}>{text}</View>;
  // A full list disables the rows that aren't chosen; the chosen ones must stay open, or the
  // member couldn't take a choice back.
  return (
    <CheckboxV2
      tickInVisible
      right
      selected={isChosen}
      disable={isFull && !isChosen}
      onChange={onPress}
      checkboxText={text}
      textStyle={styles.label}
      style={[styles.row, isChosen && styles.chosen]}
    />
  );
}

/**
 * Splits `isChosen` off, so that `benefitText` gets the benefit's own fields alone.
 */
function BenefitText({ isChosen, ...benefit }: PromotionBenefit & { isChosen: boolean }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <Text>
      <Text style={isChosen ? styles.boldCode : styles.code}>
        {t('myRewards.reference_code_text') + benefit.PromotionBenefitCode}
      </Text>
      {'\n'}
      <Text style={styles.text}>{benefitText(benefit)}</Text>
    </Text>
  );
}

/**
 * `chosen` sets just the border colour and relies on standing after `row` in the style array.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    list: { gap: spacing.single },
    hint: fonts.mediumBold,
    row: {
      minHeight: 44,
      paddingHorizontal: spacing.double,
      paddingVertical: 12,
      borderWidth: 1,
      borderColor: color.lightGrey,
      borderRadius: 8,
    },
    chosen: { borderColor: color.primary },
    label: { marginLeft: 0 },
    code: fonts.mediumLight,
    boldCode: fonts.mediumBold,
    text: fonts.mediumRegular,
  });
