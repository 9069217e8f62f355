import { testLevels } from './share';

testLevels(5);
