using static Content.Kit;

namespace Content;

/// <summary>What a guest brings: his awning, his words, and what grows on his table.</summary>
static class GuestPage
{
    const float Width = 790, FromWindow = 206, Ground = -148;
    const int MostInARow = 7;

    /// <summary>His stall with anything on it.</summary>
    public static SceneObject Build(Guest guest, params ReadOnlySpan<SceneObject> content) =>
        new SceneObject(guest.Kind.ToString(),
        [
            Awning(guest.Host),
            Host(guest.Host).At(-440 - FromWindow, Ground),
            Words(guest.Host).At(-428 - FromWindow, -236),
            .. content,
        ]).With(new GuestLand { Map = guest.Land });

    static SceneObject Words(StallKeeper host) => Sheet("bubble", 384, 118,
        Text(host.Name, TextStyle.Key.Sized(17).In(0xa8521c), Left, 340, 22).At(-172, 22),
        Text(host.Says, TextStyle.Key.Sized(20), Left, 344, 52).At(-172, -20));

    /// <summary>For one who gives something for each of so many steps.</summary>
    public static SceneObject Steps(Guest guest, int most) => Steps(guest, most, new(), "event_go");

    /// <summary>With something above them, all stand in one row.</summary>
    public static SceneObject Steps(Guest guest, int most, ControlTabLimitedEventSteps page, string go, SceneObject? above = null)
    {
        page.views = new EventStepView[most];
        var isLong = most > MostInARow;
        var size = isLong ? 62 : 84;
        page.grid = new Grid
        {
            PerLine = isLong && above == null ? (most + 1) / 2 : most,
            CellWidth = above != null ? 98 : isLong ? 126 : 108,
            CellHeight = 122,
            Pivot = new(0.5f, 0.5f),
        };
        var steps = Enumerable.Range(0, most).Select(step => Step(page, out page.views[step], guest.Thing, size, shows: !isLong)).ToArray();
        return Build(guest,
            above ?? new SceneObject("Above"),
            new SceneObject("Steps", steps).With(page.grid).At(0, (above, isLong) switch { (null, true) => 16, (null, false) => 64, (_, true) => -26, _ => 30 }),
            Errand(page, go).At(0, -180)).With(page);
    }

    static SceneObject Step(ControlTabLimitedEventSteps page, out EventStepView view, string thing, float size, bool shows)
    {
        const float width = 100, height = 116;
        view = new EventStepView { page = page };
        view.shine = Image("rays", size * 1.5f).At(0, 14);
        view.frame = Sheet("slot_chosen", width, height);
        view.tick = Image("tick", 40).At(24, -4);
        var picture = Image(out view.thing, thing);
        var share = size / view.thing.Height;
        (view.thing.Width, view.thing.Height) = (view.thing.Width * share, size);
        var step = new SceneObject("Step", view.frame, view.shine, picture.At(0, 14), view.tick,
            Text(out view.nameEvent, "", TextStyle.Caption.Sized(17), width: width - 6, height: 22).At(0, -42));
        if (shows) step.Add(Rewards.Small(out view.items, 68).At(0, -102));
        return Tappable(step.With(new Widget { Width = width, Height = height }, view), view.OnClick);
    }

    /// <summary>The chosen step: what to do, what it brings, and the one thing to press.</summary>
    static SceneObject Errand(ControlTabLimitedEventSteps page, string go)
    {
        const float height = 124;
        return Card(Width, height,
            Text(out page.task, "", TextStyle.Body.Sized(21), Left, 330, 56).At(24 - Width / 2, 18),
            Bar(out page.progress, out page.progressText, Fill.Gold, 330, 26).At(189 - Width / 2, -36),
            Rewards.Small(out page.rewards, 76).At(96, 0),
            Way("take_it", page.Claim, out page.buttonClaim),
            Way(go, page.Go, out page.buttonGo),
            Way("ok", page.Leave, out page.buttonClose));
    }

    static SceneObject Way(string key, Action press, out Button button) =>
        BigButton(key, "", press, width: 216, height: 84).Into(out button).At(Width / 2 - 126, 0);
}
