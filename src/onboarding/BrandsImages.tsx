import { StyleSheet, View } from 'react-native';
import { basicColors } from '@/ui/colors';
import { Image } from '@/ui/Image';
import { fastFashionLogos, luxuryLogos, premiumLogos } from '../../assets/images/brandLogos';

const logosOf = [fastFashionLogos, premiumLogos, luxuryLogos];

/**
 * The logos of four brands that stand for a price range, by the option's number in the question about brands. Options
 * without logos show nothing.
 */
export function BrandsImages({ optionId }: { optionId: number }) {
  const logos = logosOf[optionId];
  if (!logos) return null;
  return (
    <View style={styles.row} aria-hidden>
      {logos.map((logo, i) => (
        <Image key={i} source={logo} loading="eager" style={styles.logo} />
      ))}
    </View>
  );
}

const size = 34;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: 6 },
  logo: {
    width: size,
    height: size,
    marginLeft: -6,
    borderWidth: 2,
    borderColor: basicColors.white,
    borderRadius: size / 2,
  },
});
