using static Game.TypeResourcesValue;

/// <summary>The ladder as players climb it.</summary>
public sealed class LadderWindowTests : IDisposable
{
    const int Level = 20;

    readonly Player player = Player.InMenu(Level);

    public LadderWindowTests()
    {
        for (var stage = 0; stage < 30; stage++)
            MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, stage / 15, stage % 15, 3, 40, 40, 0, 0);
        player.EnterMenu();
    }

    public void Dispose() => player.Dispose();

    static ControlUIMainMenu Menu => SceneMainMenu.Instance.controlsUI;
    static ControlUILadder Ladder => Menu.controlLadder!;
    static ManagerLadderMode Fight => (ManagerLadderMode)ManagerModeBase.Instance;

    string Next => Ladder.characters[0].nameOther.Text;

    void Open()
    {
        player.Hero.namePVP = player.Hero.Name;
        Ladder.Calculator();
        player.Game.RunUntil(() => Ladder.IsOpened, 5);
        player.Game.Run(0.5);
    }

    void Begin()
    {
        player.Game.Keys("!");
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerLadderMode { mController.isControl: true }, 30);
    }

    void End(bool isWin)
    {
        Fight.GameOver(isEnemy: isWin);
        player.Game.RunUntil(() => Fight.canBackToMenu, 10);
        player.Game.Run(0.5);
        Fight.LeaveToWindow();
        player.Game.RunUntil(() => !SceneMainMenu.IsNull && Ladder.IsOpened, 30);
        player.Game.Run(0.5);
    }

    /// <summary>By keys alone: the sign, the hub, a name, a won fight, a lost one, and the next opponent.</summary>
    [Fact]
    public void From_the_signpost_to_the_next_opponent()
    {
        player.Game.Press("Arena");
        player.Game.Keys("!");
        player.Game.RunUntil(() => Menu.controlNamePVP!.IsOpened, 5);
        player.Game.Keys("!");
        player.Game.RunUntil(() => Ladder.IsOpened, 5);
        Assert.Equal((player.Hero.Name, 50), (player.Hero.namePVP, player.Hero.NumberTurnLadderAvailable));
        var first = Next;
        Begin();
        Assert.Equal(first, Fight.dataEnemy.n);
        End(isWin: true);
        Assert.Equal((49, 5, "1/10"), (player.Hero.NumberTurnLadderAvailable, player.Has(LadderPoint), Ladder.winsToNext.Text));
        Assert.NotEqual(first, Next);

        var second = Next;
        Begin();
        End(isWin: false);
        Assert.Equal((second, 48, 7), (Next, player.Hero.NumberTurnLadderAvailable, player.Has(LadderPoint)));
        player.Game.Keys("x");
        Assert.False(Ladder.IsOpened);
    }
}
