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

    [Fact]
    public void A_window_keeps_taps_from_what_lies_behind_until_it_vanishes()
    {
        using var game = Show(() =>
        [
            Button(out _, "Shop").At(-500, 0),
            Popup(out _, out _, "Question", Button(out _, "Yes"), Button(out _, "No")),
        ]);
        var clicked = "";
        var buttons = Scenes.FindAll<Button>();
        foreach (var (button, name) in buttons.Zip(["shop ", "yes ", "no ", "close "])) button.Clicked.Add(() => clicked += name);
        foreach (var button in buttons) game.Tap(button.Get<Widget>()!);
        Assert.Equal("yes no close ", clicked);

        Scenes.Find<Reveal>()!.Hide();
        Scenes.Root.Child("Interface/Window/Backdrop")!.On = false;
        foreach (var button in buttons) game.Tap(button.Get<Widget>()!);
        Assert.Equal("yes no close shop ", clicked);
    }

    [Fact]
    public void A_price_keeps_in_the_middle_however_long_it_is()
    {
        using var game = Show(() => [PriceButton(out _, out _, "Forge", "soul", width: 400)]);
        var line = Scenes.Find<Line>()!.Object;
        var (word, price) = (line.Children[0], line.Children[2]);
        price.Get<Label>()!.Text = "1,000,000";
        game.Frames(1);
        float left = word.Place.X - word.Get<Label>()!.TextSize.X / 2, right = price.Place.X + price.Get<Label>()!.TextSize.X / 2;
        Assert.Equal(0, left + right, 0.01f);
        Assert.InRange(right, 90, 200);
    }
}
