namespace Game;

/// <summary>
/// Shows both heroes before a fight, the price of another opponent, and the bets.
/// From now on the fight counts: leaving it has a price.
/// </summary>
public sealed partial class ControlUIVsPVP : Component
{
    /// <summary>How many digits of a time tell its day.</summary>
    const int DayDigits = 8;

    public ControlUIItemVsPVP myItem = null!, enemyItem = null!;
    public Label lbSoulFindNext = null!, lbStreak = null!, lbWin = null!, lbLoss = null!;
    public Button btnFight = null!;

    DataVsPVP myData = new(), enemyData = new();

    /// <summary>The last time that the server has told; "" without an answer.</summary>
    string timeServer = "";

    public int SoulFindNext { get; private set; }

    /// <summary>The price that the player has agreed to. The server may change `SoulFindNext` while the gate is closed.</summary>
    int agreed;

    static DataPlayer Hero => Hub.currentDataPlayer!;
    static DataSceneManager Battle => DataSceneManager.Instance;
    static ManagerPVPData Rules => ObjectDataManager.Instance.managerPvpData;

    protected override void OnShown()
    {
        UpdateCanBet();
        Focus.GoTo(btnFight);
    }

    /// <summary>Stops the repeating of held buttons.</summary>
    protected override void OnHidden() => CancelAll();

    /// <summary>Shows a new opponent. Only now the price for looking further is paid.</summary>
    public void UpdateInfo(FindMatchingData foe, bool isFindNext)
    {
        if (isFindNext) ArenaCosts.FindNext(agreed);
        UpdateDataBattle(foe);
        ResetBet();
        UpdateFindNext();
        lbStreak.Text = UtilityGame.Format(UtilityGame.WinStreakVs, Hero.battleStreak);
        lbWin.Text = Localize.Text("arena_win", Rules.eloWin);
        lbLoss.Text = Localize.Text("arena_loss", Rules.eloLose);
        myItem.UpdateUIInfo(myData);
        enemyItem.UpdateUIInfo(enemyData);
        myItem.RunIn();
        enemyItem.RunIn();
    }

    void UpdateDataBattle(FindMatchingData foe)
    {
        Hero.isPlayingBattlePVP = true;
        myData = new()
        {
            name = Hero.namePVP,
            data = Hub.GetDataPlayerInGamePlay(),
            elo = Hero.EloLifeTime,
            winRating = Hero.WinRating,
            battleCount = Hero.BattleCount,
        };
        var rival = Packed.Read<DataPlayerInGamePlay>(foe.dt) ?? new();
        OutsideHero.Check(rival);
        enemyData = new()
        {
            name = Names.Plain(foe.na),
            data = rival,
            elo = foe.el,
            winRating = foe.wr,
            battleCount = foe.bc,
        };
        (Battle.nameEnemy, Battle.levelEnemy) = (enemyData.name, rival.l + 1);
    }

    /// <summary>Finds the price of the next opponent. The first ones of a day are free.</summary>
    void UpdateFindNext() => ServerManager.Instance.GetTime(time =>
    {
        timeServer = time;
        if (time == "" || !this.IsAlive()) return;
        if (Hero.timeLastFindNext?.StartsWith(time[..DayDigits], StringComparison.Ordinal) != true) Hero.numFindNextToday = 1;
        var costs = Rules.listSoulNextFind;
        SoulFindNext = costs[Math.Clamp(Hero.numFindNextToday - 1, 0, costs.Count - 1)];
        lbSoulFindNext.Text = Localize.Text("arena_next_costs",
            SoulFindNext > 0 ? Currencies.Amount(TypeResourcesValue.Soul, SoulFindNext) : UtilityGame.Free, Rules.eloFindNext);
        Hero.timeLastFindNext = time;
    });

    /// <summary>The price is known and the player can pay it. It depends on the server's time.</summary>
    /// <param name="again">Runs when the player tries again after the server didn't answer.</param>
    public bool CanFindNext(Action again)
    {
        if (timeServer == "")
        {
            UpdateFindNext();
            PopupManager.Instance.OpenNotification(UtilityGame.DisconnectServer, again);
            return false;
        }
        agreed = SoulFindNext;
        if (Ledger.GetResourceSoul >= agreed) return true;
        PopupManager.Instance.OpenBuyItems(TypeResources.Resources, (int)TypeResourcesValue.Soul, SoulFindNext);
        return false;
    }

    public void OnClickBackVs(Action left) =>
        PopupManager.Instance.OpenLossQuestion(UtilityGame.Format(UtilityGame.VsQuit, Rules.eloQuit), () =>
        {
            ArenaCosts.Quit();
            left();
        });

    public void StartPlayPVP()
    {
        Hero.isPlayedPVP = true;
        Battle.SaveDataPVP(Dice.Between(0, ManagerMapPVP.Count), enemyData.data);
        SceneController.Instance.LoadScence(NameScene.gameplayPVPMode, true);
    }
}

/// <summary>One of the two heroes.</summary>
public sealed class DataVsPVP
{
    public string name = "";
    public DataPlayerInGamePlay data = new();
    public int elo, battleCount;
    public float winRating;
}
