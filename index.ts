import { registerRootComponent } from 'expo';
import { TmpApp } from '@/app/TmpApp';
import { attribution } from '@/device/attribution';

attribution.prepare();
registerRootComponent(TmpApp);
