/*
 * Plays one stage to a win or a defeat, leaves the result window by its Next button or by the back
 * key, and checks which menu window is in front afterwards. StageFight brings about the outcome,
 * the game then runs until the main menu scene has loaded, and Navigator tells where the player
 * has landed.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>Where a battle leads: "Next" to a stage or the map, the back key to the menu.</summary>
public class WaysOnTests
{
    /// <summary>
    /// After Next a win leads to the request for a stage and a defeat to the map. The back key
    /// gives None in both cases.
    /// </summary>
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
            // A fall brings up the offer to continue first. It has to be declined with "x", which
            // must not leave the battle scene yet, before the result window can be used.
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

    /// <summary>A picture alone doesn't name what was found. The keys still begin on the way on.</summary>
    [Fact]
    public void A_find_tells_about_itself_before_the_way_goes_on()
    {
        const int find = 4;
        using var fight = new StageFight();
        fight.Battle.CreateAccessory(new(TypeResources.Materials, find, 3), fight.Hero.Object.ScenePlace);
        fight.Win();
        fight.Game.Run(2);
        fight.Game.Keys("^ !");
        var told = Scenes.Find<PopupInfoItemEndGame>();
        Assert.Equal(AccessoriesHelper.GetItemData(TypeResources.Materials, find)!.NameLocalize, told?.info.nameLabel.Text);
        fight.Game.Keys("x");
        fight.Game.Keys("v !");
        fight.Game.RunUntil(static () => Scenes.Current == "mainMenu", 10);
    }
}
