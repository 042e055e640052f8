import { Button } from './Button';

/** A button that each tap selects or unselects. */
export class CheckBox extends Button {
  constructor() {
    super();
    // Under an owner of its own, so that whoever uses the box can listen too.
    this.on('tap', {}, () => {
      this.selected = !this.selected;
    });
  }
}
