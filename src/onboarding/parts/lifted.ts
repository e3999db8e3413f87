/** The shadow that sets a white card off from a white page. */
export const lifted = { boxShadow: '0 6px 24px rgba(24, 27, 38, 0.12)' };
