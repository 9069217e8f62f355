import { testLevels } from './share';

testLevels(1);
