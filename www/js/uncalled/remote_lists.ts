import { CloudFailure } from '../common/cloud.ts';
import { filePath } from '../common/pages.ts';
import { findInCloud } from '../rulebook/delivery/cloud.ts';
import type { Recipient } from '../rulebook/model/cloud_lists.ts';
import { loadUrl } from '../util/navigation.ts';

/** Fails with a `CloudFailure`. */
export const getCloudIDByUDN = (udn: string): Promise<Recipient> =>
  findInCloud(udn).catch(error => {
    if (error instanceof CloudFailure && error.code === 503) loadUrl(filePath.CLOUD_AVAILABILITY);
    throw error;
  });
