/*
 * Builds the pieces that show or take a value: bars, sliders, toggles, text boxes, purses and stat
 * lines. Each builder puts its scene objects together and hands the component or label that
 * changes later back through an out parameter, so the caller needn't search the tree for it. Bars
 * and sliders go through one private builder, which links the component to its filling.
 */
namespace Content;

/// <summary>The colour of a bar.</summary>
public enum Fill { Green, Red, Blue, Gold }

public static partial class Kit
{
    /// <summary>
    /// Taken off the filling on all four sides: a bar of 300 by 32 gets a filling of 292 by 24.
    /// </summary>
    const float Rim = 4;

    static readonly Colour Marked = Colour.Of(0x3f74d8);

    public static SceneObject Bar(out Bar bar, Fill fill, float width, float height = 32)
    {
        bar = new Bar();
        return Bar(bar, fill, width, height);
    }

    /// <summary>The same with a text on it.</summary>
    public static SceneObject Bar(out Bar bar, out Label text, Fill fill, float width, float height = 32)
    {
        // The bar is built first, so that the text is added after the filling. At the default
        // height of 32 the text has size 21.76.
        var piece = Bar(out bar, fill, width, height);
        piece.Add(Text(out text, "", TextStyle.Count.Sized(height * 0.68f), width: width - 16, height: height));
        return piece;
    }

    /// <summary>
    /// Takes a component that already exists, so that Slider can pass its own where a Bar is
    /// expected. Length and Fill are set here for both.
    /// </summary>
    static SceneObject Bar(Bar bar, Fill fill, float width, float height)
    {
        // The sprite's name comes from the enum: Fill.Gold gives "fill_gold". A new or renamed
        // Fill needs a sprite to match.
        var inside = Sheet("fill_" + fill.ToString().ToLowerInvariant(), width - 2 * Rim, height - 2 * Rim);
        // The length of a full bar is that of the filling, without the rims, and not the width of
        // the whole piece.
        bar.Length = width - 2 * Rim;
        bar.Fill = inside.Get<Widget>();
        return Sheet("bar", width, height, inside).With(bar);
    }

    public static SceneObject Slider(out Slider slider, float width = 300)
    {
        var knob = Image("knob", 48);
        // The knob's widget is handed over here, but the knob joins the piece only after the bar
        // is built, as its last child.
        slider = new Slider { Knob = knob.Get<Widget>() };
        var piece = Bar(slider, Fill.Gold, width, 32).With(new TapArea());
        piece.Add(knob);
        return piece;
    }

    public static SceneObject Toggle(out Toggle toggle, bool on = false)
    {
        SceneObject yes = Image("toggle_on"), no = Image("toggle_off");
        toggle = new Toggle { Value = on, OnLook = yes, OffLook = no };
        // The root has no picture of its own, so the widget gives it a size.
        return new SceneObject("Toggle", yes, no).With(new Widget { Width = 88, Height = 48 }, new TapArea(), toggle, new PlayAudioOnClickButton());
    }

    public static SceneObject TextBox(out TextBox box, string hint, float width = 300, int longest = 0)
    {
        // Text and hint share one place and size, so one can stand in for the other. In a box 300
        // wide both start at -134 and are 268 wide, which leaves 16 at either end.
        var text = Text(out var label, "", TextStyle.Body, Left, width - 32, 30).At(16 - width / 2, 0);
        var empty = Text(hint, TextStyle.Small.Sized(20), Left, width - 32, 30).At(16 - width / 2, 0);
        var caret = new SceneObject("Caret").With(new Picture { Image = Engine.Image.White, Width = 3, Height = 26 });
        // Hidden from the start; it is handed to the TextBox, as are the label, the hint and the
        // mark.
        caret.On = false;
        var mark = new Picture { Image = Engine.Image.White, Colour = Marked, Pivot = new(0, 0.5f), Height = 32 };
        // What the player types is shown as it stands, and not read as markup.
        label.Markup = false;
        box = new TextBox { Label = label, Hint = empty, Caret = caret, Mark = mark, Longest = longest };
        return Well(width, 52, new SceneObject("Mark").With(mark), empty, text, caret).With(new TapArea(), box, new PadWriting());
    }

    /// <summary>The player's amount of a currency, and the button to more.</summary>
    public static SceneObject Purse(out Label amount, string icon, Action? more, float width = 178) =>
        Sheet("plate", width, 48,
            Image(icon, 50).At(18 - width / 2, 0),
            Text(out amount, "", TextStyle.Number, Right, width - 90, 28).At(width / 2 - 44, 0),
            AddButton(more).At(width / 2 - 22, 0)).Named("Purse");

    /// <summary>A name and its value at the two ends of a line.</summary>
    public static SceneObject Stat(out Label value, string key, float width, TextStyle? style = null) =>
        new SceneObject(key,
            Text(key, TextStyle.Body.Sized(19), Left, width * 0.6f, 24).At(-width / 2, 0),
            Text(out value, "", style ?? TextStyle.Gain, Right, width * 0.4f, 24).At(width / 2, 0))
            .With(new Widget { Width = width, Height = 30 });
}
