using static Content.Kit;

namespace Content;

/// <summary>The hero, and what his player has done.</summary>
static class RecordWindow
{
    const float Width = 880, Height = 500, View = 320, ViewHeight = 396, Line = 430, LineHeight = 54;

    [Template("UI/PersonalRecord")]
    static SceneObject PersonalRecord()
    {
        var record = new ControlPersonalRecord { hero = new SkinPlayer() };
        record.content = new SceneObject("Pages", Page(
            Entry("record_furthest", out record.highestMap),
            Entry("record_stages", out record.stagePlayed),
            Entry("record_stars", out record.starsGot),
            Entry("record_monsters", out record.monsterKilled),
            Entry("record_combo", out record.highestCombo),
            Entry("record_time", out record.loginTime),
            Entry("record_since", out record.timeCreate)));
        if (Built.Has(TypeWindowInMainMenu.PVPMainMenu))
            record.content.Add(Page(
                Entry("record_rating", out record.highestElo),
                Entry("record_arena", out record.battleJoined),
                Entry("record_arena_won", out record.winBattles),
                Entry("record_bets", out record.winBetTimes), Entry("record_streak", out record.highestWinstreak)));
        var pages = new TabRow();
        record.btnLeft = PageButton(record.Back, back: true).At(-Width / 2 + 4, 0);
        record.btnRight = PageButton(record.Next).At(Width / 2 - 4, 0);
        pages.Previous = record.btnLeft.Get<TapArea>();
        pages.Next = record.btnRight.Get<TapArea>();
        return Window(record, "record", Width, Height,
            Hero(record).At(-244, -12),
            record.content.At(176, -12),
            record.btnLeft, record.btnRight).With(pages);
    }

    static SceneObject Hero(ControlPersonalRecord record)
    {
        var view = Well(View, ViewHeight, Image("rays", 310).At(0, 30),
            HeroFigure.Of(record.hero, 1.15f).At(0, -94),
            Text(out record.namePlayer, "", TextStyle.Heading, width: View - 24, height: 32).At(0, -134),
            Beside(12, Text(out record.title, "", TextStyle.Body), Text(out record.level, "", TextStyle.Body.In(0xffd95e))).At(0, -168));
        record.namePlayer.Markup = false;
        return view;
    }

    static SceneObject Page(params SceneObject[] entries)
    {
        for (var i = 0; i < entries.Length; i++) entries[i].At(0, (3 - i) * (LineHeight + 3));
        return new("Page", entries);
    }

    static SceneObject Entry(string key, out Label value) => Card(Line, LineHeight,
        Text(key, TextStyle.Body, Left, 230, 30).At(18 - Line / 2, 0),
        Text(out value, "", TextStyle.Number.In(0xffd95e), Right, 170, 30).At(Line / 2 - 18, 0));
}
