/*
 * Keeps the answers to the member's history, inquiry, entitlement and earn-and-redeem requests as
 * they came, plus a list of voucher images. Each answer replaces the one before it. Images can be
 * set as a whole list or added one by one as downloads finish, with the file name as the key. A
 * sign-out or an expired session empties it all.
 */
import { createReducer } from '@reduxjs/toolkit';
import { createActions, typesOf } from './actions';
import { resetWhenSignedOut } from './signedOut';

type VoucherImage = { imageString: string; fileName: string };

export type MembershipState = {
  historyData: unknown;
  inquiryData: unknown;
  entitlementData: unknown;
  earnredeemData: unknown;
  imageData: VoucherImage[];
};

const initialState: MembershipState = {
  historyData: null,
  inquiryData: null,
  entitlementData: null,
  earnredeemData: null,
  imageData: [],
};

export const MembershipActions = createActions({
  historySuccess: (result: unknown) => ({ result }),
  inquirySuccess: (result: unknown) => ({ result }),
  entitlementSuccess: (result: unknown) => ({ result }),
  earnredeemSuccess: (result: unknown) => ({ result }),
  imageSuccess: (result: VoucherImage[]) => ({ result }),
  // Adds to the list, whereas `imageSuccess` replaces it.
  downloadImageSuccess: (result: VoucherImage) => ({ result }),
  clearImageData: () => ({}),
  logout: () => ({}),
});

export const membershipReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(MembershipActions.historySuccess, (state, { result }) => ({ ...state, historyData: result }))
    .addCase(MembershipActions.inquirySuccess, (state, { result }) => ({ ...state, inquiryData: result }))
    .addCase(MembershipActions.entitlementSuccess, (state, { result }) => ({
      ...state,
      entitlementData: result,
    }))
    .addCase(MembershipActions.earnredeemSuccess, (state, { result }) => ({
      ...state,
      earnredeemData: result,
    }))
    .addCase(MembershipActions.imageSuccess, (state, { result }) => ({ ...state, imageData: result }))
    .addCase(MembershipActions.downloadImageSuccess, (state, { result: { imageString, fileName } }) => {
      // The first image under a name wins: a second download of "a" changes nothing, even if its
      // content differs. To renew an image the list has to be cleared or replaced first. `push` is
      // allowed because Redux Toolkit hands the case a draft of the state.
      const isHeld = state.imageData.some((image) => image.fileName === fileName);
      if (!isHeld) state.imageData.push({ imageString, fileName });
    })
    .addCase(MembershipActions.clearImageData, (state) => ({ ...state, imageData: [] }));
  resetWhenSignedOut(builder, initialState);
});

/**
 * The user slice exports the same name for its own types, so the import path decides which set is
 * meant.
 */
export const LoginTypes = typesOf(MembershipActions);
