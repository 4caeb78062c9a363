/*
 * Declares the refusal that the server's handlers share, status 400 by default.
 */
#pragma once
#include "api/endpoints.h"
#include "http_server.h"

Reply refusal(ApiErrorCode code, int status = 400);
