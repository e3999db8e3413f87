import { anyone, api } from '@/api/api';

type KnownAddress = { can_login_with_password?: boolean; has_apple_id?: boolean; has_google_id?: boolean };

/** How the owner of an address signs in; fails with status 404 when there is no such account. */
export const userAuthByEmail = ({ email }: { email: string }, signal?: AbortSignal) =>
  api.post<KnownAddress>('/authorize/client_id_by_email/', { email }, { user: anyone, signal });

/** Sends a link to sign in with, unless the account has a password. */
export const postAuthEmailOnly = ({ email }: { email: string }, signal?: AbortSignal) =>
  api.post<{ status?: string }>('/authorize/auth_email_only', { email }, { user: anyone, signal });
