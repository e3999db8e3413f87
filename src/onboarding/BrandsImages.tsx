import { StyleSheet, View } from 'react-native';
import { basicColors } from '@/ui/colors';
import { Image } from '@/ui/Image';
import { fastFashionLogos, luxuryLogos, premiumLogos } from '../../assets/images/brandLogos';

const logosOf = [fastFashionLogos, premiumLogos, luxuryLogos];

/** Four brands to stand for a price range: an option of the question about brands, by its number. Nothing for others. */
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
