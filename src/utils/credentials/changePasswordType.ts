/**
 * Names the kinds of password change, with values kept as literal types.
 */
export const CHANGE_PASSWORD_TYPE = {
  RESET: 'reset',
  FORCE: 'force',
  UPDATE: 'update',
  CREATE: 'create',
} as const;
