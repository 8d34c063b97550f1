/*
 * Groups two dialogs under one name; `ModalWebView` here means `ModalWebViewV2`.
 */
import { ModalAlert } from './ModalAlert';
import { ModalWebViewV2 } from './ModalWebViewV2';

export const Modal = { ModalAlert, ModalWebView: ModalWebViewV2 };
