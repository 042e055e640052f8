/*
 * Hands the controls to `defineControls` and `Timeline` to `defineScripts`, both from `./view`, as
 * soon as the module is loaded. It exports nothing, so it is imported for that effect alone.
 */
import { Button } from './controls/Button';
import { CheckBox } from './controls/CheckBox';
import { FrameClip } from './controls/FrameClip';
import { Layer } from './controls/Layer';
import { List } from './controls/List';
import { ProgressBar } from './controls/ProgressBar';
import { ScrollPanel } from './controls/ScrollPanel';
import { Slider } from './controls/Slider';
import { Line, Pie, Rect } from './controls/shapes';
import { Tabs } from './controls/Tabs';
import { Image } from './Image';
import { Timeline } from './Timeline';
import { Digits } from './text/Digits';
import { Input } from './text/Input';
import { Label } from './text/Label';
import { RichText } from './text/RichText';
import { defineControls, defineScripts } from './view';

// The keys are the imported names themselves, so renaming an import here changes the key it is
// passed under.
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
