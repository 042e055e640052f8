// What panels explain about themselves.
import { answer } from '../frame/answer';
import { generalHelp, helpTexts, rulesOf } from './texts';

answer({
  CG_HELP_MISC_QUERY(player, helpId) {
    const [title, ...rules] = helpTexts[helpId] ?? generalHelp;
    player.send.GC_HELP_MISC_QUERY({ helpId, title, content: rulesOf(rules) });
  },
});
