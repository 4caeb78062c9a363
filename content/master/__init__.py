"""The data of the game: master tables, texts, pages, and the record a new player begins with.

    archive.zip, archive.json        all tables and texts as the server delivers them; its time and hash
    builtin/text_<language>.txt      the texts that the game comes with
    pages/                           news, help and notices, by language
    players/new.json                 the new player
    assets/scenario_data/            the stories, page by page; those that nobody skips in tutorial_scenario_data

Tables are edited in tables/*.tsv, texts in texts/*.tsv, stories in stories/*.txt; a README.md says how they are written."""
import hashlib
import html
import json
import shutil
import time
import zipfile

from jobs import CONTENT, Job

from . import rows, sheets, stories

SOURCE = CONTENT.parent / "src/data"


def deliver(inputs, outputs):
    archive, about, japanese, english = outputs
    tables, words, _ = rows.load()
    for file, language in ((japanese, 0), (english, 1)):
        lines = [f"{key}\t{pair[language]}\n" for key, pair in words.items()]
        file.write_text("".join(lines))
    files = {f"{name}.json": {"data": table} for name, table in tables.items()}
    for language, suffix in enumerate(("ja", "en")):
        files[f"text_game_{suffix}.json"] = {"data": {key: pair[language].replace("\\n", "\n") for key, pair in words.items()}}
    with zipfile.ZipFile(archive, "w", zipfile.ZIP_DEFLATED) as pack:
        for name, content in sorted(files.items()):
            entry = zipfile.ZipInfo(name)  # without the time of day: equal content gives equal bytes
            entry.compress_type = zipfile.ZIP_DEFLATED
            pack.writestr(entry, json.dumps(content, ensure_ascii=False, separators=(",", ":")))
    about.write_text(json.dumps({"updated_at": int(time.time()), "hashed_value": hashlib.md5(archive.read_bytes()).hexdigest()}))


def tell(inputs, outputs):
    _, _, told = rows.load()
    for file in outputs:
        file.write_text(json.dumps(told[file.stem], separators=(",", ":")))


def flowing(text):
    """Paragraphs that fit any width; lists of names keep their lines."""
    for paragraph in html.escape(text.strip()).split("\n\n"):
        lines = paragraph.split("\n")
        wrapped = min(map(len, lines[:-1]), default=0) > 50
        yield "<p>" + (" " if wrapped else "<br>").join(lines) + "</p>"


def credit(inputs, outputs):
    """The page that names whose pictures and sounds the game has."""
    parts = ["\n".join(flowing(file.read_text())) for file in inputs]
    outputs[0].write_text('<!DOCTYPE html>\n<html lang="en">\n<head><meta charset="utf-8"><title>Licences</title></head>\n<body>\n'
                          + "\n<hr>\n".join(parts) + "\n</body>\n</html>\n")


def copy(inputs, outputs):
    for source, made in zip(inputs, outputs):
        shutil.copyfile(source, made)


def jobs(out):
    sources = [file for some in ("tables/*.tsv", "texts/*.tsv", "stories/*.txt") for file in sorted(CONTENT.glob(some))]
    schema = [SOURCE / "tables.h", SOURCE / "enums.h", *sorted(SOURCE.glob("tables/*.h"))]
    made = [out / "archive.zip", out / "archive.json", *(out / f"builtin/text_{language}.txt" for language in ("ja", "en"))]
    plain = [file for folder in ("pages", "players") for file in sorted(CONTENT.glob(f"{folder}/**/*")) if file.is_file()]
    told = [out / f"assets/scenario_data/{line['asset_id']}.json" for line in sheets.read("tables/scenarios.tsv")]
    told += [out / f"assets/tutorial_scenario_data/{name}.json" for name in stories.first_days()]
    return [Job("master/archive", sources + schema, made, deliver),
            Job("master/stories", [*sources, *schema, CONTENT / "pictures/cast/members.json"], told, tell),
            Job("master/credits", sorted(CONTENT.glob("licences/*")), [out / "pages/ja/rights.html"], credit),
            Job("master/files", plain, [out / file.relative_to(CONTENT) for file in plain], copy)]
