import { StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { Image } from '@/ui/Image';
import { getScreenSize } from '@/ui/scale';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { Panel } from './pages';
import { shownPictures } from './usePreloadedImages';

const side = (getScreenSize().width - 95) / 6;

type Props = {
  /** The addresses of the pictures. */
  pictures: string[];
  renderPrints?: boolean;
};

/** Prints or fabrics that suit the user. */
export function Illustrations({ pictures, renderPrints }: Props) {
  const styles = useStyles(pictureStyles);
  return (
    <Panel title={renderPrints ? strings.photoAnalysis_prints : strings.photoAnalysis_fabrics}>
      {pictures.slice(0, shownPictures).map((uri) => (
        <Image key={uri} source={uri} contentFit="contain" style={styles.picture} />
      ))}
    </Panel>
  );
}

const pictureStyles = ({ borderRadius }: Theme) =>
  StyleSheet.create({ picture: { width: side, height: side, borderRadius: borderRadius.extraSmall } });
