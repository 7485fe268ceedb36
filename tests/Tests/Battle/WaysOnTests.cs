using static Game.TypeWindowInMainMenu;

/// <summary>Where a battle leads: "Next" to a stage or the map, the back key to the menu.</summary>
public class WaysOnTests
{
    [Theory]
    [InlineData(true, false, MapRequest)]
    [InlineData(false, false, MapSelect)]
    [InlineData(true, true, None)]
    [InlineData(false, true, None)]
    public void After_a_stage(bool isWin, bool byBackKey, TypeWindowInMainMenu window)
    {
        using var fight = new StageFight(stage: 0);
        if (isWin) fight.Win();
        else
        {
            fight.Fall();
            fight.Game.RunUntil(() => fight.Screen.controlUIContinue.IsOpened, 10);
            fight.Game.Keys("x");
            Assert.Equal("gameplayPVEMode", Scenes.Current);
        }
        fight.Game.Run(1);
        if (byBackKey) fight.Game.Keys("x");
        else ((ControlUIPVEWinLose)fight.Screen.controlUIWinLose).OnClickNext();
        fight.Game.RunUntil(static () => Scenes.Current == "mainMenu", 10);
        fight.Game.Run(4);
        Assert.Equal(window, Navigator.currentWindow);
    }
}
