import { registerRootComponent } from 'expo';
import { askAhead } from './start';
import { TmpApp } from './TmpApp';

/** A phone wants to know at once what to draw, and shows the launch picture until there is something to see. */
askAhead();
registerRootComponent(TmpApp);
