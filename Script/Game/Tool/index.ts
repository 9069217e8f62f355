/** Every component that a level's scene may use, whether its script knows it or not. */
import './markers';
import './QelSwitchPhoto';
import './SpeechFrame';
import './TalkingFigures';
import './ToolAnimation';
import './ToolAnswer';
import './ToolAnswerScrollView';
import './ToolBreathe';
import './ToolDrag';
import './ToolMate';
import './ToolPop';
import './ToolShake';
import './ToolSpeak';
