import { Image, StyleSheet, View } from 'react-native';
import { ColortypePallete } from '@/analysis/ColortypePallete';
import type { ColortypeTask } from '@/api/tasksAPI';
import { strings } from '@/i18n/strings';
import { Unrecorded } from '@/telemetry/Unrecorded';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';
import { useFindColorType } from '../colorTypes';

/** The result of an analysis: the colors of the face, the photo and the name of the color type. */
export function ColortypeComlexionCard({ task }: { task: ColortypeTask }) {
  const styles = useStyles(cardStyles);
  const findColorType = useFindColorType();
  const slices = task.images[0]?.slices_info;
  const photo = (slices?.find(({ title }) => title === 'middle') ?? slices?.[0])?.url ?? task.image_url;
  return (
    <View style={styles.card}>
      {task.ml_color_palette && <ColortypePallete pallete={task.ml_color_palette} tileSize={30} />}
      <Unrecorded style={styles.frame}>
        <Image source={{ uri: photo }} style={styles.photo} />
      </Unrecorded>
      <Text>
        {strings.colortype}
        {findColorType(task.color_type_id)?.title}
      </Text>
    </View>
  );
}

const cardStyles = ({ colors, spacing, borderRadius, elevation }: Theme) =>
  StyleSheet.create({
    card: {
      ...elevation[2],
      alignItems: 'center',
      rowGap: spacing.medium,
      padding: spacing.medium,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.white,
    },
    frame: {
      ...elevation[3],
      width: 120,
      height: 150,
      padding: 6,
      borderRadius: borderRadius.medium,
      backgroundColor: colors.background,
    },
    photo: { flex: 1, borderRadius: borderRadius.medium, resizeMode: 'cover' },
  });
