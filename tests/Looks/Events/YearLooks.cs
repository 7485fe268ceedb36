/*
 * Asks the event table about every day of the year and draws the answer as a calendar, eleven
 * weeks to a row. Plan turns the days into stays and gives each a lane, Pieces lays out the
 * legend, the weeks and the bars, and Bar draws one stretch of a stay. Days are counted from the
 * Monday of ISO week 1, and ends are exclusive throughout. Lanes must be settled before anything
 * is drawn, since their number decides the height of the bars.
 */
using System.Globalization;
using LocalServer;
using static Content.Kit;
using static Game.LimitedEventType;

/// <summary>A year of guests, stalls, markets and feasts as the server plans it: above who visits, below who stands beside him.</summary>
static class YearLooks
{
    /// <summary>
    /// Eleven weeks of 112 make 1232, which Left = -616 centres on the width of 1280. The 53 weeks
    /// of 2026 need five rows.
    /// </summary>
    const int Year = 2026, Days = 7, WeeksInARow = 11;
    const float Week = 112, Day = Week / Days, Left = -616, Top = 290, RowHeight = 128, HeadHeight = 24, Lanes = 98, Head = 34;
    const int Nobody = 0xd9363e, Free = 0x16235c;

    /// <param name="First">Counted from the first Monday.</param>
    sealed record Stay(LimitedEventType Kind, int First, int Length)
    {
        public int Lane;

        /// <summary>
        /// The first day after the stay, so one over days 0 to 6 does not meet another that begins
        /// on day 7.
        /// </summary>
        public int End => First + Length;
        public bool Meets(Stay other) => Lane == other.Lane && First < other.End && other.First < End;

        /// <summary>
        /// The lane is asked first: from lane 2 on even a feast or a guest turns red, for then too
        /// many are there at once.
        /// </summary>
        public string Piece => Lane > 1 ? "fill_red" : Kind is Halloween or Noel ? "fill_gold" : Visitors.Guests.Contains(Kind) ? "fill_green" : "fill_blue";
    }

    [Look("year")]
    static Image Drawn()
    {
        var game = Show.Interface(() => [KitLooks.Block(0, 0, 1280, 720, 0x20306a), .. Pieces()]);
        game.Frames(2);
        return game.CaptureAndEnd(1920, 1080);
    }

    static IEnumerable<SceneObject> Pieces()
    {
        var stays = Plan();
        // Two lanes at least, and more only when stays crowd. Each further lane makes all bars of
        // the year thinner.
        var lanes = Math.Max(2, stays.Max(static stay => stay.Lane) + 1);
        yield return Word($"The year {Year}", TextStyle.Heading, Left, 336, 240);
        foreach (var (place, (piece, name)) in new[]
        {
            ("fill_green", "Guest"), ("fill_blue", "Stall or market"), ("fill_gold", "Feast"), ("fill_red", "Nobody, or too many"),
        }.Index())
        {
            yield return Sheet(piece, 26, 18).At(-130 + place * 190, 336);
            yield return Word(name, TextStyle.Body.Sized(16), -110 + place * 190, 336, 160);
        }
        for (var week = 0; week < ISOWeek.GetWeeksInYear(Year); week++)
        {
            var (x, y) = Corner(week);
            var monday = ISOWeek.ToDateTime(Year, week + 1, DayOfWeek.Monday);
            yield return Word($"{week + 1}", TextStyle.Number.Sized(17), x + 4, y - 12, 30);
            yield return Word(monday.ToString("d MMM", CultureInfo.InvariantCulture), TextStyle.Small.Sized(14), x + 30, y - 12, 70);
            // Whoever is there covers the red.
            yield return KitLooks.Block(x + Week / 2, LaneOf(y, 0, lanes), Week - 14, Lanes / lanes - 14, Nobody);
            yield return KitLooks.Block(x + Week / 2, LaneOf(y, 1, lanes), Week - 2, Lanes / lanes - 4, Free);
        }
        // A stay that runs over the end of a row is cut there. From day 70 for 14 days it becomes
        // two bars, 70 to 77 and 77 to 84.
        foreach (var stay in stays)
            for (var from = stay.First; from < stay.End; from = NextRow(from))
                yield return Bar(stay, from, Math.Min(stay.End, NextRow(from)), lanes);
    }

    /// <summary>The server is asked for each day, as players ask it.</summary>
    static List<Stay> Plan()
    {
        var (table, monday) = (Assets.Get<EventYear>("Data/EventYearData")!, ISOWeek.ToDateTime(Year, 1, DayOfWeek.Monday));
        // Days with the same kind and the same start belong to one stay, so a second visit of the
        // same guest stays apart. Its length is the number of days found, asked at noon. Guests
        // are sorted before the others, then by first day, and so choose their lanes first.
        var stays = (
            from day in Enumerable.Range(0, ISOWeek.GetWeeksInYear(Year) * Days)
            from run in table.Runs(monday.AddDays(day).AddHours(12))
            group day by ((LimitedEventType)run.eid, run.dt[0].ts) into run
            // First Steps are always there, for newcomers.
            where run.Key.Item1 != EventStage
            orderby Visitors.Guests.Contains(run.Key.Item1) descending, run.Min()
            select new Stay(run.Key.Item1, run.Min(), run.Count())).ToList();
        foreach (var (place, stay) in stays.Index())
        {
            // Guests never wish for lane 1, and the others take it first. With a guest in lane 0,
            // the first market gets lane 1 and a second one in the same days gets lane 2, the
            // first of the red ones.
            int[] wishes = Visitors.Guests.Contains(stay.Kind) ? [0, 2, 3, 4] : [1, 0, 2, 3, 4];
            // The lane is tried on the stay itself, because Meets compares lanes. Only those
            // placed before are asked, as the later ones still have the lane 0 they were born
            // with. If all wishes are taken, First throws.
            stay.Lane = wishes.First(lane =>
            {
                stay.Lane = lane;
                return !stays.Take(place).Any(stay.Meets);
            });
        }
        return stays;
    }

    /// <summary>
    /// Week 12, counted from 0, is column 1 of row 1: x = -616 + 112 = -504 and y = 306 - 128 =
    /// 178. Rows go downwards, so y falls.
    /// </summary>
    static (float X, float Y) Corner(int week) => (Left + week % WeeksInARow * Week, Top + 16 - week / WeeksInARow * RowHeight);

    /// <summary>
    /// The middle of the lane. With two lanes they lie 24.5 and 73.5 below the head of the week.
    /// </summary>
    static float LaneOf(float top, int lane, int lanes) => top - HeadHeight - (lane + 0.5f) * Lanes / lanes;

    /// <summary>
    /// A row has 77 days; day 76 gives 77, and day 77 already gives 154, so the loop that uses it
    /// moves on.
    /// </summary>
    static int NextRow(int day) => (day / (WeeksInARow * Days) + 1) * WeeksInARow * Days;

    static SceneObject Bar(Stay stay, int from, int end, int lanes)
    {
        var face = Face(stay.Kind);
        var head = face == null ? 6 : Head;
        var (x, y) = Corner(from / Days);
        var (start, width, height) = (x + from % Days * Day + 1, (end - from) * Day - 2, Lanes / lanes - 4);
        var bar = new SceneObject($"{stay.Kind}", Sheet(stay.Piece, width, height).At(start + width / 2, 0)).At(0, LaneOf(y, stay.Lane, lanes));
        if (face != null) bar.Add(face.At(start + Head / 2, 0));
        // Who comes for a few days has his name before him, where the week is free.
        var isShort = width < Week / 2;
        var (place, room) = isShort ? (x + 3, start - x - 5) : (start + head + 4, width - head - 8);
        var name = Word(NameOf(stay.Kind), TextStyle.Caption.Sized(15), place, 0, room);
        name.Get<Label>()!.Height = height;
        bar.Add(name);
        return bar;
    }

    /// <summary>
    /// A kind without a row among the events is shown by its bare enum name.
    /// </summary>
    static string NameOf(LimitedEventType kind) =>
        LimitedEvents.Now.All.FirstOrDefault(row => row.Kind == kind) is { } row
            ? Assets.Get<LanguageData>("Languages/English")!.currentLanguageStrings[row.Title]
            : $"{kind}";

    /// <summary>As in the lamp by which he is chosen.</summary>
    static SceneObject? Face(LimitedEventType kind) =>
        LimitedEvents.PageOf(kind)?.Below<HostWords>(hidden: true) is { } host
            ? new SceneObject("Head").With(new Picture { Atlas = Assets.Get<Atlas>("Bestiary/monsters"), Sprite = host.head, Width = Head, Height = Head })
            : null;

    static SceneObject Word(string text, TextStyle style, float x, float y, float width)
    {
        var word = Text(out var label, "", style, Kit.Left, width, 24);
        label.Text = text;
        return word.At(x, y);
    }
}
