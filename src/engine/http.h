#pragma once
#include "base/outside.h"

// One request over HTTP. It is never sent twice, and a lost connection is told apart from an answer that says no.
Task<HttpAnswer> httpSend(HttpRequest request);
