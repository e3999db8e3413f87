import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { Page } from './pages';

/** The brands whose items were searched. */
export const Final = () => (
  <Page title={strings.photoAnalysis_finalLogo}>
    <Image source={require('../../../assets/images/brands.png')} contentFit="contain" style={styles.brands} />
  </Page>
);

const styles = StyleSheet.create({ brands: { width: '100%', height: 344 } });
