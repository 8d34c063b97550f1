/*
 * Gives callers plain functions that take a dispatch and a value, so that they needn't build the
 * slice's actions themselves. One helper wraps an action creator, keeps its value type and returns
 * nothing.
 */
import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';
import { UserActions } from '../../store/userSlice';

/** Each puts one value into the store's `user` slice. */
const updater =
  <Value>(create: (value: Value) => UnknownAction) =>
  (dispatch: Dispatch, value: Value) =>
    void dispatch(create(value));

export const UPDATE_EMAIL = updater(UserActions.updateEmail);
export const UPDATE_MOBILE = updater(UserActions.updateMobile);
export const UPDATE_MEMBER_ID = updater(UserActions.updateMemberId);
export const UPDATE_PROFILE_INFO = updater(UserActions.updateProfileInfo);
export const UPDATE_PROFILE_VP = updater(UserActions.updateProfileVp);
export const UPDATE_PROFILE_ECASH = updater(UserActions.updateProfileEcash);
export const UPDATE_PROFILE_STATUS = updater(UserActions.updateProfileStatus);
export const UPDATE_USER_KEY = updater(UserActions.updateUserKey);
export const UPDATE_SECRET_KEY = updater(UserActions.updateSecretKey);
export const UPDATE_DRS_DETAILS = updater(UserActions.updateDrsDetails);
/**
 * Takes no value, as it can only raise the flag; setCustomerData lowers it when a record has been
 * stored.
 */
export const SET_RETRIEVE_PROFILE_FAILED = (dispatch: Dispatch) =>
  void dispatch(UserActions.setRetrieveProfileFailed(true));
