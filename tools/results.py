#!/usr/bin/env python3
"""Tells what the tests came to: results.py FILE… (as ctest --output-junit writes them)."""
import re
import sys
import xml.etree.ElementTree as xml

passed, failed = 0, []
for file in sys.argv[1:]:
    try:
        tests = xml.parse(file).getroot().iter("testcase")
    except (OSError, xml.ParseError) as error:
        sys.exit(f"The tests did not run to their end: {file}: {error}")
    for test in tests:
        if test.get("status") == "run":
            passed += 1
            continue
        name = ("sanitize: " if "sanitize" in file else "") + test.get("name")
        words = re.sub(r"\n{2,}", "\n", test.findtext("system-out") or "").strip().splitlines()
        print(f"\n{name} failed after {float(test.get('time')):.1f} s", *words[-60:], sep="\n    ")
        failed.append(name)
if not passed and not failed:
    sys.exit("No test has such a name.")
if failed:
    print("\nFailed:", ", ".join(failed))
print(f"{passed} passed, {len(failed)} failed")
sys.exit(bool(failed))
