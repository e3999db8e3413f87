// What a new user sees first: whoever imports this has it at hand, in place of a file that is fetched when it opens.
import './intro/IntroScreen';
