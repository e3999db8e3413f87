import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { renderApp } from 'testing/renderApp';
import { useResumeEmailImport } from './emailImport';

function Background() {
  useResumeEmailImport();
  return null;
}

test('who has had an import is invited to none, also if they have never opened the closet', async () => {
  await renderApp(<Background />, { replies: { 'GET email_parse_tasks': [{ task_id: 1, state: 5 }] } });
  await waitFor(async () => expect(await AsyncStorage.getItem('emailParseInstructionHidden')).toBe('true'));
});
