import { defineScripts, defineWidgets } from '../../engine/view';
import { NodeEffectConfig } from '../effects/NodeEffectConfig';
import { NumberRoll } from '../effects/NumberRoll';
import { SkeletonSprite } from '../figures/SkeletonSprite';
import { RapidItem } from '../scroll/RapidItem';
import { ScrollViewRoll } from '../scroll/ScrollViewRoll';
import { Gleam } from './Gleam';
import { LoadResImage } from './LoadResImage';
import { ScaleButton } from './ScaleButton';
import { ChecklButton, TabLabelButton, TabLabelButton1 } from './statePictures';
import { TabLabelButton2 } from './TabLabelButton2';
import { TabScaleButton } from './TabScaleButton';
import { BButtonLabel, HtmlElement, LetterSpace, TTFComponent } from './textScripts';

defineScripts({
  'utils/script/ScaleButton': ScaleButton,
  'uikit/scripts/Gleam': Gleam,
  'utils/script/TTFComponent': TTFComponent,
  'utils/script/BButtonLabel': BButtonLabel,
  'utils/script/LetterSpace': LetterSpace,
  'utils/script/ChecklButton': ChecklButton,
  'utils/script/HtmlElement': HtmlElement,
  'utils/script/TabLabelButton1': TabLabelButton1,
  'utils/script/TabLabelButton2': TabLabelButton2,
  'utils/script/TabScaleButton': TabScaleButton,
  'utils/script/TabLabelButton': TabLabelButton,
  'utils/script/LoadResImage': LoadResImage,
  'utils/rapidScroll/RapidItem': RapidItem,
  'utils/uiEffect/NodeEffectConfig': NodeEffectConfig,
  'utils/uiEffect/NumberRoll': NumberRoll,
});

defineWidgets({
  'utils/rapidScroll/ScrollViewRoll': ScrollViewRoll,
  'uikit/figures/SkeletonSprite': SkeletonSprite,
});
