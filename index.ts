import { registerRootComponent } from 'expo';
import { TmpApp } from '@/app/TmpApp';

registerRootComponent(TmpApp);
