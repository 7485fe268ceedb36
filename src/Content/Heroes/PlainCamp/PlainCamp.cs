/*
 * Builds a camp scene with two boards: one to choose among existing heroes and one, made by
 * PlainForm, to create a hero. SelectCharacterPlain creates the controllers, lets Select and
 * PlainForm.Build fill them, and attaches ControlUISelectPlayer and SceneLoadCharacter to the
 * stage at the end. Board gives both boards the same frame and size. In the list, each
 * ControlSlotPlayerCreate has a row, and the create and lock cards follow.
 */
using static Content.Kit;

namespace Content;

/// <summary>
/// The camp in its plainest form, without a fire. `SelectCharacterPlain` can take the place of the scene `SelectCharacter`;
/// `scene SelectCharacterPlain` in the developer console leads there.
/// </summary>
static class PlainCamp
{
    const float Width = 960, Height = 560, RowWidth = 304, RowHeight = 62, Step = 36;

    [Template("Scenes/SelectCharacterPlain")]
    static SceneObject SelectCharacterPlain()
    {
        // The cover is made first because the controller takes its ControlUILoading from it.
        var cover = LoadingScreen.Cover();
        var windows = new ControlUISelectPlayer
        {
            controlUILoading = cover.Get<ControlUILoading>()!,
            slotPlayerControl = new(),
            createChar = new(),
        };
        var select = Select(windows.slotPlayerControl, windows);
        var create = PlainForm.Build(windows.createChar);
        // Both boards start off, so neither shows until a controller turns one on.
        select.On = create.On = false;
        var camp = new SceneLoadCharacter { controlUI = windows };
        return Stage.Build("SelectCharacterPlain",
            [Backdrops.Camp(DuskRoad.Ground)],
            [select, create, Lessons.Hero(out camp.tutorialSelectCharacter), cover]).With(windows, camp);
    }

    public static SceneObject Board(string title, params ReadOnlySpan<SceneObject> content) =>
        new SceneObject(title, [Sheet("panel", Width, Height), .. content, Ribbon(title).At(0, Height / 2 - 4)])
            .With(new Panel { Width = Width, Height = Height }).LedByKeys();

    static SceneObject Select(ManagerCreateSelectSlotPlayer list, ControlUISelectPlayer windows)
    {
        list.skinPlayer = new();
        var name = Text(out list.txtNameChar2, "", TextStyle.Heading.Sized(28), width: 260, height: 36);
        // Names are typed by players, so tags in them have to show as plain letters.
        list.txtNameChar2.Markup = false;
        // The arrows look up SceneLoadCharacter.Instance only when pressed: at this point the
        // scene has not made that object yet.
        return Board("heroes",
            Heroes(list, windows).At(-284, -14),
            HeroFigure.Of(list.skinPlayer, 1.3f).At(20, -130),
            PageButton(static () => SceneLoadCharacter.Instance.ClickBackSelect(), back: true).At(-14, -196),
            PageButton(static () => SceneLoadCharacter.Instance.ClickNextSelect()).At(54, -196),
            name.At(312, 192),
            Text(out list.txtlevelInfoSlot, "", TextStyle.Body, width: 260, height: 28).At(312, 160),
            Bar(out list.slideExpChar, Fill.Gold, 250, 18).At(312, 132),
            Stat(out list.txtAtack, "damage", 250).At(312, 100),
            Stat(out list.txtDef, "defence", 250).At(312, 70),
            Stat(out list.txtHP, "health", 250).At(312, 40),
            WornItems.Build(list.worn = new()).At(312, -54),
            Button("set_out", list.StartGamePlayer, Tone.Green, 230, 76).At(280, -190),
            IconButton("bin", list.DeletePlayer, Tone.Red).At(434, -190)).With(list);
    }

    /// <summary>A row for each hero, and one for the next.</summary>
    static SceneObject Heroes(ManagerCreateSelectSlotPlayer list, ControlUISelectPlayer windows)
    {
        // Rows are made up to the highest number of slots, used or not, and must be in the list
        // before Slot gives them their pieces.
        for (var i = 0; i < UtilityGame.MAX_NUMBER_SLOT; i++) list.listSlotPlayer.Add(new() { control = list });
        list.btnCreate = Button("new_hero", windows.ChangeToCreateChar, width: RowWidth, height: RowHeight);
        list.btnUnlock = Card(RowWidth, RowHeight, Image("lock", 38));
        var rows = Below(6, [.. list.listSlotPlayer.Select(Slot), list.btnCreate, list.btnUnlock]);
        rows.Get<Widget>()!.Pivot = new(0.5f, 1);
        // Rows 304 wide, moved 18 to the left in a view of 354, leave 7 on the left and 43 on the
        // right; the chosen frame, 5 wider on each side, still fits.
        return Scroll(out list.scroll, RowWidth + Step + 14, Height - 90, sideways: false, rows.At(-Step / 2, 0));
    }

    static SceneObject Slot(ControlSlotPlayerCreate row)
    {
        row.bgSelected = Sheet("slot_chosen", RowWidth + 10, RowHeight + 10);
        row.card = Tappable(Card(RowWidth, RowHeight,
            Image(out row.portrait, "", 50, 50).At(-117, 0),
            Text(out row.txtNameChar, "", TextStyle.Body, Left, 206, 26).At(-81, 13),
            Text(out row.txtLevel, "", TextStyle.Small, Left, 206, 24).At(-81, -13),
            row.bgSelected), row.SelectCharacter);
        row.txtNameChar.Markup = false;
        // The size and the row object sit on an outer object, so turning off row.card leaves them
        // in place.
        return new SceneObject("Hero", row.card).With(new Widget { Width = RowWidth, Height = RowHeight }, row);
    }
}
