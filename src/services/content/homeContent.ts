import type { Dispatch } from '@reduxjs/toolkit';
import { HomeActions } from '../../store/homeSlice';
import { getCMS } from './contentFetch';

/*
 * What the store keeps of the home page's content. The home screen keeps its page itself, so that nothing calls these
 * now, and the app doesn't carry this file.
 */

export const GET_CMS = (dispatch: Dispatch, content: unknown) => void dispatch(HomeActions.getCms(content));

export const PASS_CMSDATA = (dispatch: Dispatch, content: unknown) =>
  void dispatch(HomeActions.passCmsdata(content));

export const SET_TAB_BAR_HEIGHT = (dispatch: Dispatch, height: number | null) =>
  void dispatch(HomeActions.tabBarHeight(height));

/** Asks for a page without keeping it. */
export const GET_HOME = async (address: string) => void (await getCMS(address).catch(() => undefined));
