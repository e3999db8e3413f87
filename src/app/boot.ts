import { registerRootComponent } from 'expo';
import { askAhead } from './start';
import { TmpApp } from './TmpApp';

/** A phone has to know at once what to render. Until there is something to see, it shows its launch picture. */
void askAhead();
registerRootComponent(TmpApp);
