import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

/** Stands where a screen is still to come. Development builds say which. */
export function NotBuiltYet() {
  const { name } = useRoute();
  return <View style={styles.page}>{__DEV__ && <Text role="heading">{name}</Text>}</View>;
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
