/// <summary>The result on a single panel.</summary>
public class SingleResultTests
{
    /// <summary>
    /// The dialog is hung below the controls of the main menu, so that scene has to be loaded
    /// before the dialog is made. Two frames pass after opening, before a test fills in values.
    /// </summary>
    static ControlUIDialogWinLose Open(Player player)
    {
        LanguageManager.Instance.InitLanguage();
        player.Game.Load("mainMenu");
        var result = Assets.Make("UI/GamePlay/DialogWinLose", SceneMainMenu.Instance.controlsUI.Object)!.Get<ControlUIDialogWinLose>()!;
        result.Open();
        player.Game.Frames(2);
        return result;
    }

    [Theory]
    [InlineData(1, "True False False")]
    [InlineData(2, "True True False")]
    [InlineData(3, "True True True")]
    public void It_shows_as_many_stars_as_were_won(int stars, string shown)
    {
        using var player = new Player();
        var result = Open(player);
        result.SetValueIsWin(stars);
        Assert.Equal(shown, $"{result.star1.On} {result.star2.On} {result.star3.On}");
    }

    [Fact]
    public void It_tells_a_run_and_the_way_on()
    {
        using var player = new Player();
        var result = Open(player);
        // The first two numbers are seconds: 125 becomes 02:05 and 371 becomes 06:11. The 12,500
        // gold is shortened to +12.5K.
        result.SetValueDialog(125, 371, 12_500, 0, 3, 1, 900, 7, 0.5f, 0, round: 12, bestRound: 14);
        result.SetValueIsTimeOver(10);
        // Joining the labels in a fixed order lets one comparison check seven texts.
        Assert.Equal("02:05 06:11 +12.5K +3 12 14 Time is up", string.Join(' ', new[] { result.txtTime, result.txtTimeB, result.txtGold, result.txtSoul, result.txtRound, result.txtRoundB, result.txtLable }.Select(label => label.Text)));
        // One way to revive is enough for the revive part to show, and the button of the other way
        // has to stay hidden.
        result.SetCanRevive(canReviveGem: true, canReviveVideo: false);
        Assert.True(result.canRevive.On && result.btnGemRevive.On);
        Assert.False(result.canNotRevive.On || result.btnVideoRevive.On);
    }
}
