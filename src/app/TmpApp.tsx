import { SafeAreaProvider } from 'react-native-safe-area-context';
import { KivNavigationContainer } from '@/navigation/KivNavigationContainer';
import { Navigation } from '@/navigation/Navigation';

export function TmpApp() {
  return (
    <SafeAreaProvider>
      <KivNavigationContainer>
        <Navigation />
      </KivNavigationContainer>
    </SafeAreaProvider>
  );
}
