import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** The error codes that the app tells apart. All other errors are `general`. */
export const errorCodes = {
  general: 1,
  credentialsMissing: 3,
  emailIncorrect: 4,
  wrongCredentials: 7,
  userNotFound: 10,
  addressTaken: 13,
} as const;

/** Throw it anywhere in a resource: the server turns it into the reply. */
export class ApiError extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}

export const notFound = (what = 'Not found') => new ApiError(404, errorCodes.general, what);
export const tooLarge = () => new ApiError(413, errorCodes.general, 'This is too large');
export const badRequest = (message: string) => new ApiError(400, errorCodes.general, message);
