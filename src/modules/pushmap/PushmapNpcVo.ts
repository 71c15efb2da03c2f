/** A stage of the campaign. */
export class PushmapNpcVo {
  nLevel = 0;
  nOpen = 0;
}
