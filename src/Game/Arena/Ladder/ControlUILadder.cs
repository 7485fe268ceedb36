namespace Game;

/// <summary>The window of the ladder: the next opponent, the hero's rank, and what the season brings.</summary>
public sealed partial class ControlUILadder : AnimatorPanel
{
    const int TextSpacing = 19, PriceOfTurn = 50, MostTurns = 9999;

    /// <summary>The main page, then the others.</summary>
    public SceneObject otherInfo = null!, shopLadder = null!, prizeLadder = null!, leaderBoard = null!, groupInfo = null!;

    public Label ladderPoint = null!, turnLeft = null!;

    AllDataGroupMem? group;

    static DataPlayer Hero => Hub.currentDataPlayer!;
    static ServerManager Server => ServerManager.Instance;
    static DataRankLadder Ranks => ObjectDataManager.Instance.rankladderData;

    /// <summary>The present rank. It only rises at the end of a season.</summary>
    public int MyRank => Standing.rk;

    public DataLadderOfPlayer Standing => AllGroupDataLadder.pdt;

    public AllDataGroupMem AllGroupDataLadder => group ?? new();

    /// <summary>On all other pages the back key leads to the main page first.</summary>
    public override bool CanClose => otherInfo.On;

    public override void ProcessBackButton() => OpenMain();

    protected override void OnCreated()
    {
        this.When(EventID.ChangeLadderPoint, ShowPoints);
        Every(1, 1, Tick, real: true);
    }

    /// <summary>Opens the ladder, from the menu or after a fight.</summary>
    public void Calculator() => JoinHandshake.Try(ModeManager.Instance.RequireLevelToUnlockLadder, Calculator, StartPlayMode);

    public void OpenMain() => Turn(otherInfo);
    public void OpenShopLadder() => Turn(shopLadder);
    public void OpenRewardLadderInfo() => Turn(prizeLadder);
    public void OpenLeaderBoardLadder() => Turn(leaderBoard);
    public void OpenGroup() => Turn(groupInfo);

    void Turn(SceneObject page)
    {
        foreach (var other in (SceneObject[])[otherInfo, shopLadder, prizeLadder, leaderBoard, groupInfo]) other.On = other == page;
    }

    public void OpenNotice() => Menu.OpenInfoPopup(UtilityGame.LadderRuleTitle, UtilityGame.LadderRule, TextSpacing);

    void ShowPoints() => ladderPoint.Text = UtilityGame.ConvertKMT(Ledger.GetResourceLadderPoint);

    void FillTurn() => turnLeft.Text = $"{Hero.NumberTurnLadderAvailable}";

    public void BuyTurn() => PopupManager.Instance.OpenBuyTurn(
        new(new(TypeResourcesValue.Soul, PriceOfTurn), 1, MostTurns, AddTurns, ItemSources.PlayLadder, FillTurn) { Until = "turns_of_the_season" });

    static void AddTurns(int turns)
    {
        Hero.numTurnBattleLadderBuyOnSeason += turns;
        Hero.numTurnBattleLadderBuyLiveTime += turns;
    }
}
