/*
 * Shows alerts, system alerts, page dialogs and rendered HTML, mostly opened by a press so that
 * they don't cover the page at once. Alerts and DialogThatFails take their show functions from
 * hooks and call them later, from handlers. Opener decides whether a page dialog is mounted and
 * hands it the function that closes it. One HTML sample, TERMS, feeds several of the renderers, so
 * their results can be compared.
 */
import { Asset } from 'expo-asset';
import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { AppConfig } from '../../../config/appConfig';
import { systemAlert } from '../../../platform/systemAlert';
import { store } from '../../../store/store';
import { Images } from '../../../theme/images';
import { fontBook } from '../../../theme/styleTables';
import { useAlert } from '../../dialogs/AlertProvider';
import { DatePickerDialog } from '../../dialogs/DatePickerDialog';
import { useFailureAlert } from '../../dialogs/useFailureAlert';
import { HtmlContent } from '../../html/HtmlContent';
import * as UIComponents from '../../index';
import type { Story } from '../story';

const { ActionButtonV2, ContentDetailPageTemplate, ModalImageNotice, ModalWebView, ModalWebViewV2 } =
  UIComponents;

/**
 * Gathers what a renderer has to cope with: entities, bold and italic text, a list inside a list
 * item, an inline colour, a web link and a phone link. The script would announce itself with an
 * alert if a renderer ran it.
 */
const TERMS = `
  <h3>Terms &amp; Conditions</h3>
  <p>Check-in begins at <b>3 pm</b>. Bring the <i>identity card</i> with which you booked.</p>
  <ol><li>Rooms are for sleeping.</li><li>Pets stay at home:<ul><li>cats</li><li>dogs, however small they may be
  and however well they behave</li></ul></li></ol>
  <p style="color: #9E0025">No refund after noon.</p>
  <p>Questions? <a href="https://www.example.com">Read more</a> or <a href="tel:+60312345678">call us</a>.</p>
  <script>alert('never')</script>`;

/**
 * The sentence is repeated 16 times, which makes about a thousand characters, to see how the alert
 * handles a message that is far longer than usual.
 */
const LONG_MESSAGE = `<b>Oops!</b><br><br>${'The rate that you chose has just been booked by another guest. '.repeat(16)}`;

function Alerts() {
  const showAlert = useAlert();
  const showFailure = useFailureAlert();
  return (
    <View>
      <ActionButtonV2 buttonText="Failure" onPress={() => showFailure(new Error('Internal Server Error'))} />
      <ActionButtonV2
        buttonText="Lost connection"
        onPress={() => showFailure(new Error('Please check your Internet connection.'))}
      />
      <ActionButtonV2 buttonText="Long alert" onPress={() => showAlert(LONG_MESSAGE, 'Try again')} />
      <ActionButtonV2
        buttonText="中文提示"
        onPress={() => showAlert('<b>哎呀！</b><br><br>该房间已售罄。', '好的')}
      />
    </View>
  );
}

/**
 * A plain function, as it needs no hook. The second alert is requested at once, without waiting
 * for an answer to the first.
 */
const showSystemAlerts = () => {
  systemAlert(
    'Cancel this booking?',
    'The deposit of MYR 50.00 will be returned to your card.',
    [{ text: 'Keep it', style: 'cancel' }, { text: 'Cancel booking' }],
    { cancelable: true },
  );
  // The undefined holds the place of the message, since the buttons are the third argument.
  systemAlert('Second in the queue', undefined, [{ text: 'One' }, { text: 'Two' }, { text: 'Three' }]);
};

/**
 * Confirming opens the alert and leaves the dialog mounted, so the two can be seen one over the
 * other; only cancelling calls onClose. The arrow function also keeps anything that onConfirm
 * passes from reaching showFailure as an error.
 */
function DialogThatFails({ onClose }: { onClose: () => void }) {
  const showFailure = useFailureAlert();
  return (
    <DatePickerDialog onConfirm={() => showFailure()} onCancel={onClose}>
      <Text style={fontBook.bodyRegular}>The alert opens over this dialog.</Text>
    </DatePickerDialog>
  );
}

/**
 * The dialog is a function of close, not a ready element, and is called only while isOpen is true.
 * Closing therefore unmounts it, and the next opening starts with fresh state.
 */
function Opener({ label, children }: { label: string; children: (close: () => void) => ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ActionButtonV2 outline buttonText={label} onPress={() => setIsOpen(true)} />
      {isOpen && children(() => setIsOpen(false))}
    </>
  );
}

export const dialogStories: Story[] = [
  { name: 'Alerts', render: () => <Alerts /> },
  {
    name: 'System alerts, two in a row',
    render: () => <ActionButtonV2 buttonText="System alerts" onPress={showSystemAlerts} />,
  },
  {
    name: 'Page dialogs',
    // ModalWebViewV2 takes either url or htmlContent. ModalImageNotice has a visibility prop of
    // its own, which stays true because Opener does the showing and hiding. The older dialog calls
    // its close prop modalclose.
    render: () => (
      <View>
        <Opener label="Web page">
          {(close) => <ModalWebViewV2 url={AppConfig.link.TERMS_AND_CONDITIONS_URL} onClose={close} />}
        </Opener>
        <Opener label="HTML">{(close) => <ModalWebViewV2 htmlContent={TERMS} onClose={close} />}</Opener>
        <Opener label="Older dialog">
          {(close) => <ModalWebView htmlContent={TERMS} modalclose={close} animationType="slide" />}
        </Opener>
        <Opener label="Notice">
          {(close) => <ModalImageNotice isVisible url={AppConfig.link.orvantaHome} onClose={close} />}
        </Opener>
        <Opener label="Alert over a dialog">{(close) => <DialogThatFails onClose={close} />}</Opener>
      </View>
    ),
  },
  { name: 'HTML of a server', render: () => <HtmlContent html={TERMS} /> },
  {
    name: 'Content page',
    height: 640,
    // The hero image is given as an address, so the bundled picture is turned into one through
    // Asset. JSX decodes the entity in the title attribute, so the page receives a plain
    // ampersand; in TERMS it stays encoded for the HTML renderer.
    render: () => (
      <Provider store={store}>
        <ContentDetailPageTemplate
          title="Food &amp; Drink on the hill"
          heroImage={Asset.fromModule(Images.serinVantrelImage).uri}
          html={TERMS}
          link={AppConfig.link.orvantaHome}
        />
      </Provider>
    ),
  },
];
