/*
 * Draws small scenes and checks which things come first, from back to front. Sketch turns a short
 * text into scene objects, whose Mark and MarkWidget components paint nothing but add their names
 * to a list kept in the application's state. Capture does the drawing, so it has to come before
 * Told.Lines reads that list. One more test looks at a real pixel, to see how alpha and colour
 * pass from parent to child.
 */
using SkiaSharp;

/// <summary>What lies over what.</summary>
public class DrawOrderTests
{
    /// <summary>
    /// In the case of the widgets, a has depth 2 and comes last. Of the others at depth 1, b has
    /// the higher order and follows c, d and e; c and e are farther away than d and come before it,
    /// in the order of the tree. The camera stands at z = -50, so b at -51 is left out.
    /// </summary>
    [Theory]
    [InlineData("world: lower order first", "a2 b1 c2", "b a c")]
    [InlineData("world: then far ones first", "a/0 b/5 c/-5", "b a c")]
    [InlineData("world: order before depth", "a1/9 b0/-9", "b a")]
    [InlineData("layers", "a!Front b!Default c!Back", "c b a")]
    [InlineData("what is nearer than the camera isn't seen", "a b/-51 c/-50", "a c")]
    [InlineData("the interface lies over the world", "I(a) b9", "b a")]
    [InlineData("popups lie over the interface", "P(a) I(b)", "b a")]
    [InlineData("a backdrop of the interface", "I(a b!Back) c", "b c a")]
    [InlineData("widgets: depth, order, far, tree", "I(a^2 b^1:2 c^1:1/9 d^1:1 e^1:1/9)", "c e d b a")]
    [InlineData("a figure has the depth of its nearest widget", "I(a^2(b) c^1 d)", "d c a b")]
    [InlineData("a panel is one piece", "I([a^1 b^9]1 [c^5]1 [d^9]0)", "d a b c")]
    [InlineData("only another layer leaves a panel", "I([a^9 I(b)]0 c)", "b a c")]
    [InlineData("panels in panels", "I([a^3 [b^9]2 c^1]0 d)", "c b a d")]
    public void Back_to_front(string rule, string scene, string expected)
    {
        using var game = Inline.Scene([.. Sketch.Read(scene)]);
        game.Application.Capture(160, 90);
        Assert.Equal((rule, expected.Replace(" ", ", ")), (rule, Told.Lines()));
    }

    [Fact]
    public void Who_opens_a_window_brings_it_to_the_front()
    {
        // Both panels have depth 0, so without ToFront the order would be a, b.
        using var game = Inline.Scene([.. Sketch.Read("I([a]0 [b]0)")]);
        Scenes.Find<Panel>()!.Object.ToFront();
        game.Application.Capture(160, 90);
        Assert.Equal("b, a", Told.Lines());
    }

    [Fact]
    public void Alpha_passes_down_and_colour_stays()
    {
        var child = new SceneObject("child").With(new Picture { Image = Image.White, Width = 40, Height = 40, Alpha = 0.5f });
        using var game = Inline.Scene(Stage.Interface("face",
            [new SceneObject("parent", child).With(new Picture { Alpha = 0.5f, Colour = Colour.Of(0xff0000) })]));
        var middle = SKBitmap.FromImage(game.Application.Capture(160, 90).Pixels).GetPixel(80, 45);
        // Half of a half of white: 0.25 * 255 is about 64. Equal parts of red, green and blue show
        // that the parent's red did not pass down.
        Assert.InRange(middle.Red, 62, 66);
        Assert.Equal((middle.Red, middle.Red), (middle.Green, middle.Blue));
    }

    /// <summary>Writes its name down when it is drawn.</summary>
    class Mark : Drawable
    {
        protected override void Draw(Painter painter) => Application.State<List<string>>().Add(Name);
    }

    /// <summary>
    /// Needed beside Mark because Depth belongs to widgets.
    /// </summary>
    class MarkWidget : Widget
    {
        protected override void Draw(Painter painter) => Application.State<List<string>>().Add(Name);
    }

    /// <summary>name[^depth][:order][order][/z][!layer][(children)], I(…) interface, P(…) popups, [ … ]depth a panel.</summary>
    static class Sketch
    {
        /// <summary>
        /// The place in the text is handed on by reference, so nested calls go on where the last
        /// one stopped.
        /// </summary>
        public static List<SceneObject> Read(string text)
        {
            var at = 0;
            return Many(text, ref at);
        }

        /// <summary>
        /// Stops at a closing bracket without passing it; the caller that opened it steps over. One
        /// takes at least one character, so the loop moves on.
        /// </summary>
        static List<SceneObject> Many(string text, ref int at)
        {
            var found = new List<SceneObject>();
            for (; at < text.Length && text[at] is not (')' or ']'); )
                if (text[at] == ' ') at++;
                else found.Add(One(text, ref at));
            return found;
        }

        /// <summary>
        /// The first letter is the kind and, for plain objects, the name too.
        /// </summary>
        static SceneObject One(string text, ref int at)
        {
            var kind = text[at++];
            if (kind == '[')
            {
                var inside = Many(text, ref at);
                at++;
                // The depth stands behind the bracket and can't be left out: Number fails on an
                // empty text. In "[a^1 b^9]1 [c^5]1" both panels have depth 1, so c comes after b
                // in spite of its lower depth.
                return new SceneObject("panel", [.. inside]).With(new Panel { Depth = Number(text, ref at) });
            }
            var (depth, order, z, layer) = ((int?)null, 0, 0, (DrawLayer?)null);
            // Reads the parts in any order until a space, a bracket or the end.
            for (var go = true; go && at < text.Length;)
                switch (text[at])
                {
                    case '^': at++; depth = Number(text, ref at); break;
                    // The colon parts an order from a depth before it: "b^1:2" is depth 1 and
                    // order 2, where "b^12" would be depth 12.
                    case ':': at++; order = Number(text, ref at); break;
                    case '/': at++; z = Number(text, ref at); break;
                    case '!': at++; layer = Layer(text, ref at); break;
                    // A bare digit is itself part of the number, so nothing is skipped.
                    case >= '0' and <= '9': order = Number(text, ref at); break;
                    default: go = false; break;
                }
            var children = new List<SceneObject>();
            if (at < text.Length && text[at] == '(')
            {
                at++;
                children = Many(text, ref at);
                at++;
            }
            // Interfaces and popups use only their children; other parts written for them have no
            // effect.
            if (kind is 'I' or 'P') return Stage.Interface("face", [.. children], kind == 'I' ? DrawLayer.Interface : DrawLayer.Popups);
            // Whether a depth was given, even 0, decides between widget and plain mark.
            return new SceneObject(kind.ToString(), [.. children]) { DrawLayer = layer }.At(0, 0, z)
                .With(depth is { } d ? new MarkWidget { Depth = d, Order = order } : new Mark { Order = order });
        }

        static int Number(string text, ref int at)
        {
            var from = at;
            while (at < text.Length && (char.IsDigit(text[at]) || text[at] == '-')) at++;
            return int.Parse(text[from..at]);
        }

        static DrawLayer Layer(string text, ref int at)
        {
            var from = at;
            while (at < text.Length && char.IsLetter(text[at])) at++;
            // The name must be spelt as in the enum, or the parse throws.
            return Enum.Parse<DrawLayer>(text[from..at]);
        }
    }
}
