/*
 * Lays out the stall of a live event: awning, host and words, with any content after them. Pages
 * with steps come through Steps, which chooses the shelves by the number of steps, adds the card
 * of the chosen step and calls Build. Shelves and Step fill the page's component with views, grid
 * and scroll, and Errand fills in its texts and buttons. The caller's component is attached last,
 * to the root, where others can get it.
 */
using static Content.Kit;

namespace Content;

/// <summary>Builds the pages of live events: the host's awning and words, and his steps.</summary>
public static class GuestPage
{
    /// <summary>
    /// FromWindow is taken off the x of the host and his words. GuestWindow takes the same 206 off
    /// for its lamps, so both must change together.
    /// </summary>
    const float Width = 790, FromWindow = 206, Ground = -148;

    /// <summary>The stall with any content.</summary>
    public static SceneObject Build(Guest guest, params ReadOnlySpan<SceneObject> content)
    {
        var page = new SceneObject("Guest",
        [
            Awning(guest.Host),
            Host(guest.Host).At(-440 - FromWindow, Ground),
            Words(guest).At(-428 - FromWindow, -236),
            .. content,
        ]);
        // Land 0 means that the host has no land of his own: no GuestLand is attached, and the
        // menu's background stays as it is.
        return guest.Land == 0 ? page : page.With(new GuestLand { Map = guest.Land });
    }

    static SceneObject Words(Guest guest)
    {
        var words = new HostWords { head = guest.Head, says = guest.Host.Says };
        return Sheet("bubble", 384, 118,
            Text(guest.Host.Name, TextStyle.Key.Sized(17).In(0xa8521c), Left, 340, 22).At(-172, 22),
            Text(out words.label, "", TextStyle.Key.Sized(20), Left, 344, 52).At(-172, -20)).With(words);
    }

    /// <summary>The page of an event with steps. `most` is how many there can be.</summary>
    public static SceneObject Steps(Guest guest, int most) => Steps(guest, most, new(), "event_go");

    /// <summary>With something above them, all steps stand in one row.</summary>
    public static SceneObject Steps(Guest guest, int most, ControlTabLimitedEventSteps page, string go, SceneObject? above = null)
    {
        // Up to seven steps stand in one row with rewards below. More go on two shelves, 11 as 6
        // and 5, unless something stands above them: then they share one row, with smaller
        // pictures and no rewards.
        const int mostInALine = 7;
        var shelves = most <= mostInALine ? Shelves(page, guest, most, most, new(84, 108, 0, Slots: true)).At(0, above == null ? 30 : 8)
            : above == null ? Shelves(page, guest, most, (most + 1) / 2, new(66, 126, 124)).At(0, -4)
            : Shelves(page, guest, most, most, new(64, 96, 0)).At(0, -46);
        return Build(guest, new SceneObject("Table", shelves, above ?? new SceneObject("Above"), Errand(page, go).At(0, -180))).With(page);
    }

    /// <summary>The size of the pictures, the space between them and above each shelf, and whether rewards are shown below.</summary>
    public readonly record struct Room(float Size, float Apart, float Above, bool Slots = false);

    /// <summary>The steps, on as many shelves as they need. More than `most` scroll, unless the page has its own places.</summary>
    public static SceneObject Shelves(ControlTabLimitedEventSteps page, Guest guest, int most, int perLine, Room room)
    {
        const float board = 10, shine = 1.6f, name = 54, slots = 124, beside = 20;
        // A page that brings its own views keeps its places, and its array must hold at least
        // `most` entries, or filling it fails. Such a page also gets no scroll, shelves or
        // perShelf.
        var grows = page.views.Length == 0;
        if (grows) page.views = new EventStepView[most];
        page.grid = new Grid { PerLine = perLine, CellWidth = room.Apart, CellHeight = room.Above, Pivot = new(0.5f, 0.5f) };
        // Rounds up: 11 steps with 6 in a line give 16 / 6 = 2 lines.
        var lines = (most + perLine - 1) / perLine;
        var outermost = (lines - 1) / 2f * room.Above;
        var shelves = Enumerable.Range(0, lines).Select(line => Sheet("shelf", Width - 14, 24).At(0, outermost - line * room.Above - board));
        var things = Enumerable.Range(0, most).Select(step => Step(page, out page.views[step], guest.Thing, room)).ToArray();
        var steps = new SceneObject("Steps", things).With(page.grid);
        if (!grows) return new SceneObject("Shelves", [.. shelves, steps]);
        // The list must hold the rays above the top line and the names or rewards below the
        // lowest. For 11 steps of size 66, that is from 167.6 down to -116, with the middle at
        // 25.8.
        var (top, bottom) = (outermost + room.Size * shine, -outermost - (room.Slots ? slots : name));
        var middle = (top + bottom) / 2;
        // The steps go down by `middle` and the list goes up by it, so they stay in line with the
        // shelves, which are placed outside the list.
        var list = Growing(out var scroll, Width + beside, top - bottom, sideways: true, -outermost - board - middle, steps.At(0, -middle));
        (page.scroll, page.shelves, page.perShelf) = (scroll, lines, perLine);
        return new SceneObject("Shelves", [.. shelves, list.At(0, middle)]);
    }

    /// <summary>One step on the shelf, with its name below.</summary>
    static SceneObject Step(ControlTabLimitedEventSteps page, out EventStepView view, string thing, Room room)
    {
        const float name = 22, shelf = 24;
        // The width stops at 102 however far apart the steps are, so that the frame doesn't grow
        // with the gaps.
        var (width, height) = (Math.Min(room.Apart, 110) - 8, room.Size + shelf + name + 16);
        view = new EventStepView { page = page };
        var picture = Image(out view.thing, thing);
        // Scales the picture to the height of the room and keeps its shape: 120 by 168 at a size
        // of 84 becomes 60 by 84. The picture's own height must not be 0.
        var share = room.Size / view.thing.Height;
        (view.thing.Width, view.thing.Height) = (view.thing.Width * share, room.Size);
        view.shine = Image("rays", room.Size * 1.6f).At(0, room.Size / 2);
        view.frame = new SceneObject("Chosen",
            Image("shelf_light", room.Size * 2, room.Size * 2).At(0, room.Size / 2),
            Sheet("slot_chosen", width, name + 8).At(0, -shelf - name / 2));
        view.tick = Image("tick", 40).At(room.Size * 0.3f, 18);
        view.stand = new SceneObject("Thing", view.shine, picture.At(0, room.Size / 2 + 1), view.tick);
        var step = new SceneObject("Step", view.frame, view.stand,
            Text(out view.nameEvent, "", TextStyle.Caption.Sized(17), width: width - 6, height: name).At(0, -shelf - name / 2));
        if (room.Slots) step.Add(Rewards.Small(out view.items, 68).At(0, -shelf - name - 40));
        // The pivot puts the step's origin where the thing stands, not in the middle. At a size of
        // 84 the box is 146 high, and 48 of it lie below the origin.
        return Tappable(step.With(new Widget { Width = width, Height = height, Pivot = new(0.5f, (shelf + name + 2) / height) }, view), view.OnClick);
    }

    /// <summary>The prize for all of them, below the others.</summary>
    public static SceneObject Whole(ControlTabLimitedEventSteps page, out EventStepView view, string thing, float width)
    {
        const float height = 76, icon = 54;
        // This view is marked with showsAll and goes back through the out parameter; it isn't
        // added to page.views here.
        view = new EventStepView { page = page, showsAll = true };
        view.shine = Image("rays", 120).At(38 - width / 2, 0);
        view.frame = Sheet("slot_chosen", width + 6, height + 6);
        var picture = Image(out view.thing, thing, icon, icon);
        view.tick = Image("tick", 40).At(width / 2 - 20, -16);
        var whole = Card(width, height,
            view.frame, view.shine, picture.At(38 - width / 2, 0),
            Text(out view.nameEvent, "", TextStyle.Heading.Sized(21), Left, width - 240, 30).At(76 - width / 2, 0),
            Rewards.Small(out view.items, 62).At(width / 2 - 42, 0),
            view.tick);
        return Tappable(whole.With(view), view.OnClick);
    }

    /// <summary>The card of the chosen step: what to do, its reward, and one button.</summary>
    public static SceneObject Errand(ControlTabLimitedEventSteps page, string go)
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

    /// <summary>
    /// All three buttons of the errand share this place, so one should show at a time.
    /// </summary>
    static SceneObject Way(string key, Action press, out Button button) =>
        BigButton(key, "", press, width: 216, height: 84).Into(out button).At(Width / 2 - 126, 0);
}
