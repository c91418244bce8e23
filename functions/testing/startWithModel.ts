import { functionsAwake, startWithPeople } from '../../tests/support/people';
import { FakeModel } from './FakeModel';

/** A local backend with the usual people, whose functions speak to a scripted language model. Stop both. */
export async function startWithModel() {
  const model = await FakeModel.start();
  const backend = await startWithPeople({
    KELDO_MODEL_ADDRESS: model.address,
    KELDO_MODEL_NAME_FAST: 'quick',
  });
  await functionsAwake(backend.admin);
  return { model, backend };
}
