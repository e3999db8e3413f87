import { registerRootComponent } from 'expo';
import { askAhead } from '@/app/start';
import { TmpApp } from '@/app/TmpApp';

askAhead();
registerRootComponent(TmpApp);
