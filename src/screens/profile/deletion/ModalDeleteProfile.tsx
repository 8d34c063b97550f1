/*
 * Draws the dialog around an account deletion in one of three states: a spinner while a request
 * runs, the outcome once there is an answer, and the question otherwise. It keeps no state of its
 * own: flags, answer and callbacks come in as props, so a press changes the view only when the
 * caller passes new ones. The answer's success flag decides which callback leads out of the
 * outcome, and a caller that clears the answer brings the question back.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { Button } from '../../../components/buttons/Button';
import { FrameModal } from '../../../components/dialogs/FrameModal';
import { useNarrowFrame } from '../../../components/frames/useFrameWidth';
import { Spinner } from '../../../components/layout/Spinner';
import { inLanguage } from '../../../i18n/i18n';
import { SHADOWS } from '../../../theme/shadows';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';

interface ModalDeleteProfileProps {
  visible: boolean;
  /**
   * Takes the visibility that is wanted, so it can be a plain state setter.
   */
  modalToggle: (isVisible: boolean) => void;
  /**
   * Outranks `result`: with both set, the spinner shows. That is the case while a member is being
   * signed out after a successful deletion.
   */
  isLoading: boolean;
  /** The service's answer to the deletion; until there is one the dialog asks. */
  result?: AdapterResponse;
  /**
   * Neither closes the dialog nor locks the button. The caller has to set `isLoading`, which takes
   * the question away and so prevents a second press.
   */
  onPressConfirmDelete: () => void;
  onDeleteSuccess: () => void;
  onDeleteFailed: () => void;
}

/** Asks whether the account shall be deleted, and tells what came of it. */
export function ModalDeleteProfile(props: ModalDeleteProfileProps) {
  const { visible, modalToggle, isLoading, result } = props;
  const styles = useThemeAwareObject(createStyles);
  // While the dialog is shown `visible` is true, so this passes false.
  const close = () => modalToggle(!visible);

  // A request to close is ignored as long as an answer stands there, so the only way on is the OK
  // button, whose callback does the clearing up. While the request still runs without an answer,
  // closing is allowed and stops nothing.
  return (
    <FrameModal visible={visible} onRequestClose={() => !result && close()}>
      <View style={styles.backdrop}>
        <View role="alertdialog" aria-modal style={styles.box}>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.content} bounces={false}>
            {isLoading ? (
              <Spinner size="large" />
            ) : result ? (
              <Outcome {...props} result={result} />
            ) : (
              <Question onCancel={close} onConfirm={props.onPressConfirmDelete} />
            )}
          </ScrollView>
        </View>
      </View>
    </FrameModal>
  );
}

/**
 * Cancel only closes; confirm leaves the dialog open, so that spinner and outcome can follow in
 * the same place.
 */
function Question({ onCancel, onConfirm }: { onCancel: () => void; onConfirm: () => void }) {
  const { t } = useTranslation();
  // The small style comes after the question's own in the list, so its size of 14 replaces the one
  // from the theme's font.
  const isNarrow = useNarrowFrame();
  const styles = useThemeAwareObject(createStyles);
  return (
    <>
      <DialogText
        style={[styles.question, isNarrow && styles.small, inLanguage(undefined, styles.airy)]}
        text={t('profile.delete_account_text_modal')}
      />
      <DialogText style={styles.note} text={t('profile.delete_account_subtext_modal')} />
      <View style={styles.buttons}>
        <Button.ActionButton
          outline
          buttonText={t('profile.cancel_delete_modal')}
          onPress={onCancel}
          buttonStyle={styles.button}
        />
        <Button.ActionButton
          buttonText={t('profile.confirm_delete_modal')}
          onPress={onConfirm}
          buttonStyle={styles.button}
        />
      </View>
    </>
  );
}

/**
 * Here the answer is required, as the dialog renders the outcome only when there is one.
 */
type OutcomeProps = Pick<ModalDeleteProfileProps, 'onDeleteSuccess' | 'onDeleteFailed'> & {
  result: AdapterResponse;
};

function Outcome({ result, onDeleteSuccess, onDeleteFailed }: OutcomeProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Not tested by plain truthiness, by which a text such as 'false' would count as success. The
  // flag picks both the title and the callback, so the two can't disagree.
  const hasWorked = isTrue(result.success);
  return (
    <>
      <DialogText
        style={styles.title}
        text={`${t(hasWorked ? 'profile.success_status' : 'profile.failed_status')}!`}
      />
      <DialogText style={styles.message} text={getErrorMessage(result)} />
      <ActionButton primary large buttonText="OK" onPress={hasWorked ? onDeleteSuccess : onDeleteFailed} />
    </>
  );
}

/**
 * Limits how far the system's font setting enlarges the text: at 1.2, a size of 14 grows to 16.8
 * at most.
 */
const DialogText = ({ style, text }: { style: StyleProp<TextStyle>; text?: string }) => (
  <Text maxFontSizeMultiplier={1.2} style={style}>
    {text}
  </Text>
);

/**
 * The box may be as high as the backdrop's padding allows. Since the scroll view doesn't grow, a
 * short text gives a low box, and a long one scrolls inside it. Buttons that don't fit side by
 * side wrap.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: spacing.wider,
      backgroundColor: 'rgba(0, 0, 0, 0.75)',
    },
    box: {
      width: '86%',
      maxHeight: '100%',
      borderRadius: 20,
      backgroundColor: color.white,
      ...SHADOWS.card,
    },
    scroll: { flexGrow: 0 },
    content: { alignItems: 'center', gap: spacing.double, padding: spacing.wide },
    question: { ...fonts.mediumBold, color: color.darkGrey, textAlign: 'center' },
    // The question has line breaks of its own, which leave single words behind where its lines don't fit.
    small: { fontSize: 14 },
    airy: { lineHeight: 23 },
    note: { ...fonts.smallRegularPrimary, fontSize: 12, textAlign: 'center' },
    title: { ...fonts.largeBold, color: color.darkGrey, textAlign: 'center' },
    message: { ...fonts.mediumRegular, textAlign: 'center' },
    buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.single },
    button: { minWidth: 100, minHeight: 44, marginVertical: 0 },
  });
