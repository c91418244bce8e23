import { callable } from '../shared/callable';
import { companyOf } from '../shared/companyOf';
import { invalid } from '../shared/input';
import { countUse, DAY } from '../shared/rateLimit';
import task from './writing/jobPost.md?raw';
import { isPublishable, plainPostText, readPostText } from './writing/postText';
import { textOf, write } from './writing/write';

const LIMIT = {
  action: 'jobPosting',
  times: 100,
  per: DAY,
  message: 'Şirketinizin bugünkü ilan yazdırma hakkı doldu.',
};

function readRequest(data: unknown) {
  const given = (data ?? {}) as Record<string, unknown>;
  const request = {
    position: textOf(given.position, 100),
    shipName: textOf(given.vesselName, 100),
    shipType: textOf(given.vesselType, 100),
    description: textOf(given.description, 5000),
    requirements: textOf(given.requirements, 2000),
  };
  if (!request.position && !request.shipName && !request.shipType)
    throw invalid('Pozisyon, gemi adı veya gemi tipi seçilmedi.');
  return request;
}

/** Words for the post that a company is writing; stores nothing. Without a model, what the company has typed stays. */
export const generateJobPosting = callable(readRequest, async (request, caller) => {
  const { companyUid, companyName } = await companyOf(caller, 'jobs');
  await countUse(LIMIT, companyUid);
  const written = await write(task, { companyName, ...request }, readPostText);
  if (written) return written;
  const plain = plainPostText(request.position, request.shipName, request.shipType);
  const { description, requirements } = request;
  return {
    title: plain.title,
    description: description && isPublishable({ description }) ? description : plain.description,
    requirements: requirements && isPublishable({ requirements }) ? requirements : plain.requirements,
  };
});
