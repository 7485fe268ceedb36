/*
 * Builds one picture of the window pieces from Kit, grouped by kind and placed by hand around the
 * middle of the screen. Each group method returns one tree of objects; a piece that needs a state
 * is taken through an out variable and set while the tree is built. Focus and hover come later:
 * Pieces brings them about once the first frames have run, then gives the running game to its
 * caller.
 */
using static Content.Kit;
using Content;

/// <summary>Every piece that windows are made of, in its states.</summary>
static class PieceLooks
{
    [Look("pieces")]
    static Headless Pieces()
    {
        var game = Show.Interface(() =>
        [
            KitLooks.Block(0, 0, 1280, 720, 0x20306a),
            Buttons().At(-410, 155),
            Values().At(20, 120),
            Cells().At(420, 225),
            Lists().At(410, -30),
            Texts().At(-410, -220),
            Tabs().At(20, -230),
        ]);
        game.Frames(3);
        // Picks by position, the second box found, so a box added before it in Values moves the
        // focus to another one.
        Scenes.FindAll<TextBox>()[1].Focus();
        // This is 138 left of the middle of Buttons, whose rows hold three buttons of 130, so the
        // pointer rests on the first column. It has to move along with that group.
        game.Application.Input.PointerMoved(Input.Mouse, -548, 230);
        game.Frames(1);
        return game;
    }

    static SceneObject Buttons()
    {
        List<SceneObject> rows = [];
        foreach (var tone in Enum.GetValues<Tone>())
        {
            var parts = new[] { Button("Go on", null, tone, 130), Button("Pressed", null, tone, 130).Into(out Button down), Button("Disabled", null, tone, 130).Into(out Button grey) };
            // Runs from right to left: the normal sprite becomes the pressed one, so the button
            // looks held with no pointer on it.
            down.PressedSprite = down.NormalSprite = down.PressedSprite;
            grey.On = false;
            rows.Add(Row(Near, parts));
        }
        rows.Add(Row(Near, PriceButton(out _, "Forge", "soul", null, width: 170), IconButton("gear", null), CloseButton(null), AddButton(null)));
        return Column(Near, [.. rows]);
    }

    static SceneObject Values() => Column(Apart,
        Row(Near, Bar(out var life, out var text, Fill.Green, 300), Dot(out _)).Do(() => (life.Value, text.Text) = (0.74f, "3,420 / 4,600")),
        Bar(out var magic, Fill.Blue, 300, 24).Do(() => magic.Value = 0.4f),
        Bar(out var little, Fill.Red, 300, 24).Do(() => little.Value = 0.01f),
        Slider(out var slider).Do(() => slider.Value = 0.6f),
        Row(Far, Toggle(out _, on: true), Toggle(out _)),
        TextBox(out _, "Your name"),
        TextBox(out var name, "Your name").Do(() => name.Value = "Wanderer"),
        Purse(out var amount, "coin", null).Do(() => amount.Text = "128,450"));

    static SceneObject Cells()
    {
        string[] icons = ["sword", "bow", "staff", "armour", "ring", "amulet", "potion"];
        int[] colours = [0xffffff, 0x00ff37, 0x3176ff, 0xfcff42, 0xa642ff, 0xff3535, 0xff6400];
        // ToArray runs the lambda once for each icon and lets the slots be cut into rows: four,
        // then three and the locked one. Colours pair with icons by index, so there must be as
        // many.
        var slots = icons.Select((icon, i) =>
        {
            var slot = Slot(out var cell, 84);
            (cell.Icon.Sprite, cell.Frame.Colour, cell.Count.Text) = (icon, Colour.Of(colours[i]), "+" + i);
            cell.Dot.On = i == 1;
            cell.Chosen.On = i == 2;
            return slot;
        }).ToArray();
        var locked = Slot(out var last, 84);
        last.Frame.Sprite = "";
        last.Lock.On = true;
        return Column(10, Row(10, slots[..4]), Row(10, [.. slots[4..], locked]));
    }

    static SceneObject Lists()
    {
        var list = Rows(out RowList rows, 360, 220, 70, () => Card(350, 64,
            Text(out _, "", TextStyle.Body, Left, 200, 30).At(-150, 0), Button("Claim", null, Tone.Green, 110, 50).At(110, 0)));
        // The indices are zero or less, and the minus turns -19 into "Entry 19". Fill is in place
        // before Range is called.
        rows.Fill = (row, _, index) => row.Below<Label>()!.Text = $"Entry {-index}";
        rows.Range(-19, 0);
        return list;
    }

    static SceneObject Texts() => Row(Apart, Column(Near,
            Text("Title", TextStyle.Title.In(0xffffff)), Text("Heading", TextStyle.Heading), Text("Body text", TextStyle.Body), Text("Small print", TextStyle.Small), Text("+486", TextStyle.Gain), Text("-12", TextStyle.Loss)),
        Column(Near, Text("+5,000", TextStyle.Reward), Text("You received an item", TextStyle.Notice), Text("Not enough souls", TextStyle.Warning), Text("02:37", TextStyle.Clock), Stars(out _, full: 3)),
        Portrait(out var head)).Do(() => head.Sprite = "shield");

    static SceneObject Tabs()
    {
        var tabs = Row(6, Tab(out var chosen, "Weapons", null), Tab(out _, "Armour", null));
        chosen.Value = true;
        return Column(Near, Row(Far, Tile(out var way, "scroll", "Quests", null), Ribbon("Ribbon", 260)), tabs).Do(() => way.Dot.On = true);
    }

    /// <summary>
    /// Runs the action at once, inside the expression that builds the piece; the out variables of
    /// the call before it are set by then.
    /// </summary>
    static SceneObject Do(this SceneObject piece, Action set)
    {
        set();
        return piece;
    }
}
