import { openUrl } from '@/device/links';
import { settings } from '@/settings';

export const LicenseType = { service: 'service', privacy: 'privacy' } as const;
export type LicenseType = (typeof LicenseType)[keyof typeof LicenseType];

const pages: Record<LicenseType, string> = { service: 'term-of-use', privacy: 'privacy-policy' };

/** Opens the terms of use or the privacy policy in the browser. */
export const openLicense = (type: LicenseType) => void openUrl(`${settings.siteUrl}/${pages[type]}`);
