import { anyone, api } from '@/api/api';

type KnownAddress = { can_login_with_password?: boolean; has_apple_id?: boolean; has_google_id?: boolean };

/** Tells how the owner of an address can sign in. Fails with status 404 if the address has no account. */
export const userAuthByEmail = ({ email }: { email: string }, signal?: AbortSignal) =>
  api.post<KnownAddress>('/authorize/client_id_by_email/', { email }, { user: anyone, signal });

/** Sends a mail with a link that signs the user in, unless the account has a password. */
export const postAuthEmailOnly = ({ email }: { email: string }, signal?: AbortSignal) =>
  api.post<{ status?: string }>('/authorize/auth_email_only', { email }, { user: anyone, signal });
