import { Button } from './controls/button';
import { CheckBox } from './controls/checkBox';
import { FrameClip } from './controls/frameClip';
import { Layer } from './controls/layer';
import { List } from './controls/list';
import { ProgressBar } from './controls/progressBar';
import { ScrollPanel } from './controls/scrollPanel';
import { Line, Pie, Rect } from './controls/shapes';
import { Slider } from './controls/slider';
import { Tabs } from './controls/tabs';
import { Image } from './image';
import { Digits } from './text/digits';
import { Input } from './text/input';
import { Label } from './text/label';
import { RichText } from './text/richText';
import { Timeline } from './timeline';
import { defineControls, defineScripts } from './view';

defineControls({
  Button,
  CheckBox,
  Digits,
  FrameClip,
  Image,
  Input,
  Label,
  Layer,
  Line,
  List,
  Pie,
  ProgressBar,
  Rect,
  RichText,
  ScrollPanel,
  Slider,
  Tabs,
});

defineScripts({ Timeline });
