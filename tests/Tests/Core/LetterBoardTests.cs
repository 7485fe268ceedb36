/// <summary>A text box that a pad confirms opens a board of letters.</summary>
public class LetterBoardTests
{
    const string Pad = """
        Horizontal- PadLeft
        Horizontal+ PadRight
        Vertical- PadUp
        Vertical+ PadDown
        Confirm PadSouth
        Leave PadEast
        Back PadStart
        New PadNorth
        Remove PadWest
        """;

    /// <summary>From Q on: r, l, u, d lead to a letter, ! presses it, _ is a blank, x erases, b goes back.</summary>
    [Theory]
    [InlineData("!r!r!", "Qwe")]
    [InlineData("!!_!!b", "Qq Qq")]
    [InlineData("!!xd!dd!", "Qa1")]
    public void A_pad_writes_a_name(string pressed, string name)
    {
        using var player = Player.InMenu();
        var input = player.Game.Application.Input;
        input.Bindings = new(Pad);

        ControlUIDailyReward.OpenOn(EventTab.GiftCode);
        player.Game.Run(1);
        Press("PadUp");
        var box = Scenes.Find<ControlUIGiftCode>()!.txtGiftCode;
        box.Get<TapArea>()!.Tapped.Send();
        player.Game.Run(1);
        foreach (var letter in pressed)
            Press(letter switch { 'r' => "PadRight", 'd' => "PadDown", '!' => "PadSouth", '_' => "PadNorth", 'x' => "PadWest", _ => "PadEast" });
        Assert.Equal(name, box.Value);
        if (!PopupManager.Instance.IsAllPopupClose()) Press("PadEast");
        player.Game.Run(1);
        Assert.Equal(Controls.Confirm, Focus.Leading!.Target!.Control);

        void Press(string button)
        {
            input.ButtonDown(button);
            input.ButtonUp(button);
            player.Game.Frames(4);
        }
    }
}
