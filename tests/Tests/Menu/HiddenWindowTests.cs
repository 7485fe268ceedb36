/*
 * Plays short scripts of opening, hiding and closing on two bare windows, A and B, and compares
 * the states they end in. The windows are made anew for each script, but the last window is
 * tracked by ControlWindow itself, which is why HideLastWindow needs no target.
 */
using static Game.ControlWindow;

public class HiddenWindowTests
{
    /// <summary>oA opens A, hA opens it and hides the last, xA closes it, - hides the last.</summary>
    [Theory]
    [InlineData("oA hB", "A Hide, B Show")]
    [InlineData("oA hB xB", "A Show, B Close")]
    [InlineData("oA oB xB", "A Show, B Close")]
    [InlineData("- oB xB -", "A Close, B Close")]
    [InlineData("oA hB oA xA", "A Close, B Show")]
    public void What_was_hidden_comes_back(string deeds, string states)
    {
        using var game = Headless.Start();
        game.Load("");
        var windows = new[] { TypeWindow.Shop, TypeWindow.Skill }.Select(kind => SceneObject.Make(new SceneObject("Window").With(new ControlWindow { window = kind })).Get<ControlWindow>()!).ToArray();
        foreach (var deed in deeds.Split(' '))
        {
            // The last letter picks the window. A lone "-" falls to A here, but its branch does
            // not use it.
            var window = windows[deed[^1] == 'B' ? 1 : 0];
            if (deed[0] == 'o') window.Open();
            else if (deed[0] == 'h') window.OpenAndHideLastWindow();
            else if (deed[0] == 'x') window.Close();
            else HideLastWindow();
        }
        Assert.Equal(states, $"A {windows[0].state}, B {windows[1].state}");
    }
}
