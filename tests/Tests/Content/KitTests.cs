/*
 * Builds small scenes out of kit pieces and checks how they behave in a headless game. Show wraps
 * the pieces in a scene called "test" and loads it; the caller has to dispose of the game that it
 * returns. One test taps the same buttons before and after a window opens, the other measures a
 * line after its price has grown.
 */
using Content;
using static Content.Kit;

public class KitTests
{
    static Headless Show(Func<SceneObject[]> pieces)
    {
        var art = ArtLibrary.Open(Path.Combine(AppContext.BaseDirectory, "Art.pack"));
        var game = Headless.Start(1, art, new Inline(("Scenes/test", () => Stage.Build("test", [], pieces()))));
        game.Load("test");
        return game;
    }

    sealed class Question : Component, IWindow
    {
        public UIAniamtionOnOff Panel = new();

        public void Drive(UIAniamtionOnOff panel) => Panel = panel;
        public void CloseWithButton() => Panel.Close();
    }

    [Fact]
    public void A_window_keeps_taps_from_what_lies_behind_until_it_vanishes()
    {
        var clicked = new List<string>();
        using var game = Show(() =>
        [
            Button("Shop", null).At(-500, 0),
            Window(new Question(), "Question", 540, 310, Button("Yes", null).At(-120, -88), Button("No", null).At(120, -88)),
        ]);
        var buttons = Scenes.FindAll<Button>(hidden: true);
        // Names go by the order in which the buttons are found. The fourth, "cross", isn't among
        // the pieces above: Window brings it along.
        foreach (var (button, name) in buttons.Zip(["shop", "yes", "no", "cross"])) button.Clicked.Add(() => clicked.Add(name));
        TapAll();
        Assert.Equal("shop", string.Join(" ", clicked));

        clicked.Clear();
        Scenes.Find<Question>()!.Panel.Open(null);
        game.Run(1);
        TapAll();
        Assert.Equal("yes no cross", string.Join(" ", clicked));

        void TapAll()
        {
            foreach (var button in buttons) game.Tap(button.Get<Widget>()!);
        }
    }

    [Fact]
    public void A_price_keeps_in_the_middle_however_long_it_is()
    {
        using var game = Show(() => [PriceButton(out _, "Forge", "soul", null, width: 400)]);
        var line = Scenes.Find<Line>()!.Object;
        var (word, price) = (line.Children[0], line.Children[2]);
        price.Get<Label>()!.Text = "1,000,000";
        game.Frames(1);
        // Both places are the middles of their texts. A word 60 wide at -90 begins at -120, and a
        // price 100 wide at 70 ends at 120: the sum is 0.
        float left = word.Place.X - word.Get<Label>()!.TextSize.X / 2, right = price.Place.X + price.Get<Label>()!.TextSize.X / 2;
        Assert.Equal(0, left + right, 0.01f);
        Assert.InRange(right, 90, 200);
    }
}
