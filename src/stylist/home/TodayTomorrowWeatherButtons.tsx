import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFetchWeatherOnFocus, useWeatherContext } from '@/looks/useWeatherContext';
import type { Forecast } from '@/looks/weatherInfo';
import { Icon } from '@/ui/icons/Icon';
import { Loader } from '@/ui/Loader';
import { Text } from '@/ui/Text';
import type { Theme } from '@/ui/theme';
import { useStyles } from '@/ui/useStyles';

/** Today's and tomorrow's weather, for users who let the app know their position. */
export function TodayTomorrowWeatherButtons({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(rowStyles);
  const { locationPermission, today, tomorrow } = useWeatherContext();
  useFetchWeatherOnFocus();
  if (!locationPermission) return null;
  return (
    <View style={[styles.row, style]}>
      {today ? <WeatherButton forecast={today} /> : <Loader style={styles.loader} />}
      {today && tomorrow && <WeatherButton forecast={tomorrow} style={styles.tomorrow} />}
    </View>
  );
}

function WeatherButton({ forecast, style }: { forecast: Forecast; style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(rowStyles);
  const { icon, date, degrees } = useWeatherContext().getWeatherInfo(forecast);
  return (
    <View style={[styles.pill, date.length > 10 && styles.narrow, style]}>
      {icon && <Icon name={icon} size={20} />}
      <Text numberOfLines={1} style={styles.date}>
        {date} <Text style={styles.degrees}>{degrees}</Text>
      </Text>
    </View>
  );
}

const rowStyles = ({ colors, text, spacing }: Theme) =>
  StyleSheet.create({
    row: { height: 62, flexDirection: 'row', alignItems: 'center', gap: spacing.extraSmall },
    loader: { flex: 1 },
    pill: {
      height: 40,
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.extraSmall,
      paddingHorizontal: spacing.mediumPlus,
      borderWidth: 1,
      borderColor: colors.gray25,
      borderRadius: 20,
      backgroundColor: colors.gray25,
    },
    narrow: { paddingHorizontal: 14 },
    tomorrow: { borderColor: `${colors.gray2}66`, backgroundColor: colors.white },
    date: { ...text.paragraph1.normal, flexShrink: 1, fontWeight: '500' },
    degrees: { opacity: 0.6 },
  });
