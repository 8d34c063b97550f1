import type { Response } from 'express';
import { refuse } from './adapter';

/** How a call can be made to fail: what the control page calls it, and what the caller gets. */
export const failureKinds = {
  error: {
    words: 'fail with HTTP 500',
    answer: (response: Response) => void response.status(500).json({ error: 'Internal Server Error' }),
  },
  lost: {
    words: 'lose the connection',
    answer: (response: Response) => void response.req.socket.destroy(),
  },
  refusal: {
    words: 'be refused',
    answer: (response: Response) =>
      void response.json({
        isSuccessful: true,
        ...refuse('This service is not available at the moment.', '此服务暂时无法使用。'),
      }),
  },
};

export type FailureKind = keyof typeof failureKinds;
