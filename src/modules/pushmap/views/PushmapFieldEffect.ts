import { FieldGates } from '../../../ui/field/FieldGates';

/** The call to battle on a stage, without a count. */
export class PushmapFieldEffect extends FieldGates {}
