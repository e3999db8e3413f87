import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/ui/Text';
import { LicenseType, openLicense } from './legalPages';

/** A sentence in four parts: the second links to the terms of use, the last to the privacy policy. */
export function LegalText({ parts, ...props }: TextProps & { parts: [string, string, string, string] }) {
  const [before, terms, between, privacy] = parts;
  return (
    <Text {...props}>
      {before}
      <Text role="link" style={styles.link} onPress={() => openLicense(LicenseType.service)}>
        {terms}
      </Text>
      {between}
      <Text role="link" style={styles.link} onPress={() => openLicense(LicenseType.privacy)}>
        {privacy}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
