/*
 * Builds the diary window with the hero's photo on the left and the entries on the right.
 * PersonalRecord creates the controller, and Entry hands it one DiaryLine for each fact, with an
 * empty sentence. Two entry pages lie on the same spot, and the buttons at the sides, which the
 * TabRow knows too, call the record to turn them. The body is complete before Closed wraps it, and
 * record.Drive then gets the panel that Closed gave out.
 */
using static Content.Kit;

namespace Content;

/// <summary>The hero's record as a diary: his picture, and what he has done.</summary>
static class RecordWindow
{
    const float Width = 920, Height = 500, View = 290, ViewHeight = 300, Line = 376, LineHeight = 50;
    const int Brown = 0x8a5a34;

    /// <summary>The distance from the fold to the middle of a page.</summary>
    const float Fold = 200;

    [Template("UI/PersonalRecord")]
    static SceneObject PersonalRecord()
    {
        var record = new ControlPersonalRecord { hero = new SkinPlayer() };
        record.content = new SceneObject("Pages", Page(
            Entry("diary_furthest", out record.highestMap),
            Entry("diary_stages", out record.stagePlayed),
            Entry("diary_stars", out record.starsGot),
            Entry("diary_monsters", out record.monsterKilled),
            Entry("diary_combo", out record.highestCombo),
            Entry("diary_time", out record.loginTime),
            Entry("diary_since", out record.timeCreate)), Page(
            Entry("diary_rating", out record.highestElo),
            Entry("diary_arena", out record.battleJoined),
            Entry("diary_arena_won", out record.winBattles),
            Entry("diary_bets", out record.winBetTimes),
            Entry("diary_streak", out record.highestWinstreak)));
        var pages = new TabRow();
        record.btnLeft = PageButton(record.Back, back: true).At(-Width / 2 + 4, -20);
        record.btnRight = PageButton(record.Next).At(Width / 2 - 4, -20);
        pages.Previous = record.btnLeft.Get<TapArea>();
        pages.Next = record.btnRight.Get<TapArea>();
        var body = new SceneObject("Body",
            Image("book").With(new TapArea()).At(0, -20),
            Hero(record).At(-226, -16),
            record.content.At(214 - Fold, -20),
            record.btnLeft, record.btnRight,
            Ribbon("record").At(0, 238),
            CloseButton(((IWindow)record).CloseWithButton).At(452, 222))
            .With(new Panel { Width = Width, Height = Height }, new Reveal()).LedByKeys();
        var window = Closed(out var panel, body);
        record.Drive(panel);
        return window.With(record, pages);
    }

    static SceneObject Hero(ControlPersonalRecord record)
    {
        var photo = Sheet("photo", View, ViewHeight,
            Image("rays", 250).At(0, 10),
            HeroFigure.Of(record.hero, 0.96f).At(0, -98));
        // The turn tilts the photo with the hero in it. Name, title and level lie outside the
        // photo and stay straight.
        photo.Turn = new(0, 0, 3);
        var view = new SceneObject("Hero", photo.At(0, 44),
            Text(out record.namePlayer, "", TextStyle.Title.Sized(30), width: 360, height: 40).At(0, -142),
            Beside(12,
                Text(out record.title, "", TextStyle.Key.Sized(21).In(Brown)),
                Text(out record.level, "", TextStyle.Key.Sized(21).In(0xb8431f))).At(0, -178));
        record.namePlayer.Markup = false;
        return view;
    }

    static SceneObject Page(params SceneObject[] entries)
    {
        var lines = Below(6, entries);
        // The upper edge is held at 186, so a short page starts level with a long one: seven
        // entries take 7 * 50 + 6 * 6 = 386, five take 274.
        lines.Get<Widget>()!.Pivot = new(0.5f, 1);
        // The content lies at 214 - Fold = 14, and Fold added here brings the lines back to 214.
        // The content's origin is thus the fold, so scaling it would narrow the page towards the
        // fold.
        return new SceneObject("Page", lines.At(Fold, 186));
    }

    static SceneObject Entry(string key, out DiaryLine line)
    {
        line = new() { key = key };
        return new SceneObject(key,
            Image(IconOf(key), 46).At(-Line / 2 + 22, 0),
            Text(out line.sentence, "", TextStyle.Key.Sized(21), Left, Line - 62, LineHeight + 4).At(-Line / 2 + 58, 0))
            .With(new Widget { Width = Line, Height = LineHeight }, line);
    }

    /// <summary>
    /// The five keys of the second page fall to the last case and share one icon, as would a new
    /// key without a case.
    /// </summary>
    static string IconOf(string key) => key switch
    {
        "diary_furthest" => "lantern",
        "diary_stages" => "sword",
        "diary_stars" => "star_full",
        "diary_monsters" => "icon_boss1_active",
        "diary_combo" => "fire_slash",
        "diary_time" => "emblem_boot",
        "diary_since" => "camp",
        _ => "feature_arena",
    };
}
