using Desktop;

/// <summary>Players choose their keys in the settings or in a text file, and both are one.</summary>
public sealed class KeyFileTests : IDisposable
{
    static readonly HashSet<string> keys = ["A", "D", "F", "J", "K", "W", "X", "1", "Space", "Up", "Left", "MouseRight", "MouseLeft", "MouseMiddle", "PadSouth", "PadEast", "PadWest"];
    static readonly string[] fight = ["Horizontal-", "Horizontal+", "Attack", "Jump", "Dash", "Skill1"];

    readonly string folder = Directory.CreateTempSubdirectory("keys").FullName;
    string Path => System.IO.Path.Combine(folder, "controls.txt");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("Attack X", "X", 0)]
    [InlineData("attack x", "X", 0)]
    [InlineData("# Attack X", "J", 0)]
    [InlineData("Atack X", "J", 1)]
    [InlineData("Attack = X", "X", 1)]
    [InlineData("Attack Strg", "J", 1)]
    [InlineData("Attack", "J", 1)]
    [InlineData("Attack X\r\nAtack F\r\nDash Strg", "X", 2)]
    public void A_slip_of_the_pen_takes_no_key_away_and_is_told(string written, string attack, int faults)
    {
        File.WriteAllText(Path, written);
        var read = new KeyFile(folder, keys).Read();
        Assert.Equal((attack, "K", faults), (read.KeyOf("Attack"), read.KeyOf("Dash"), read.Faults.Count));
    }

    /// <summary>Control and new key; then what works control and the one that had the key.</summary>
    [Theory]
    [InlineData("Attack", "X", "Attack X", "Dash K")]
    [InlineData("Attack", "K", "Attack K", "Dash J")]
    [InlineData("Skill1", "W", "Skill1 W", "Jump Space")]
    [InlineData("Dash", "PadSouth", "Dash PadSouth", "Jump PadEast")]
    [InlineData("Jump", "Up", "Jump Up", "Vertical- W")]
    [InlineData("Dash", "K", "Dash K", "Attack J")]
    public void A_chosen_key_is_there_again_at_the_next_start(string control, string key, params string[] works)
    {
        File.WriteAllText(Path, "# My keys\nSkill1 F\n");
        var file = new KeyFile(folder, keys);
        file.Keep(file.Read().Choose(control, key, fight.Except([control])));
        var again = new KeyFile(folder, keys).Read();
        Assert.Equal(works, works.Select(line => $"{line.Split(' ')[0]} {again.KeyOf(line.Split(' ')[0], onPad: key.StartsWith("Pad"))}"));
        Assert.Equal(control == "Skill1" ? "W" : "F", again.KeyOf("Skill1"));
        Assert.StartsWith("# My keys\n", File.ReadAllText(Path));
        Assert.Empty(again.Faults);
    }

    /// <summary>Whatever a button does in a fight.</summary>
    [Fact]
    public void A_button_that_moves_the_hero_still_leads_out_of_windows()
    {
        using var player = Player.InMenu();
        var input = player.Game.Application.Input;
        input.Bindings = new KeyFile(folder, keys).Read().Choose("Horizontal-", "PadEast", fight);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Setting);
        player.Game.Run(0.5);
        input.ButtonDown("PadEast");
        input.ButtonUp("PadEast");
        player.Game.Run(0.5);
        Assert.Equal(TypeWindowInMainMenu.None, Navigator.currentWindow);
    }
}
