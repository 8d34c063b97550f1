export type UpdatePasswordParams = {
  /** The page that gets the member back, when it isn't the one beneath. */
  screen?: string;
};

declare module '../../../navigation/params' {
  interface RouteParams {
    'update-password-screen': UpdatePasswordParams | undefined;
  }
}
