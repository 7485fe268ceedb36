using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The opponents of this season: one to fight now, and those who come after him.</summary>
public sealed partial class ControlUILadder
{
    /// <summary>The present opponent, then those behind him.</summary>
    public LadderOpponent[] characters = [];
    public Button fightButton = null!, buttonBefore = null!, buttonAfter = null!;

    /// <summary>Stands in place of the fight once nobody is left for it.</summary>
    public SceneObject allBeaten = null!;

    /// <summary>Sells turns. They end with the season, so it goes once nobody is left to fight.</summary>
    public Button buttonTurns = null!;

    /// <summary>The power of the present opponent.</summary>
    public Label battlePoint = null!;
    public ViewAccessoriesOther[] accessories = [];

    /// <summary>The standing of the present opponent.</summary>
    public SceneObject standingOther = null!;
    public Picture rank = null!;
    public Label winOther = null!, lostOther = null!, nameRebirth = null!;

    /// <summary>The board with his defeats.</summary>
    public SceneObject defeats = null!;

    /// <summary>The place of the present opponent in the group.</summary>
    public int Chosen { get; private set; }

    bool isStarted;

    void AskForGroup(Func<bool> staysHere, bool isTold = false) =>
        Server.ModuleLadder.GetGroupData(Hero.GetPVPId(), currentSession, (code, told) =>
        {
            if (!staysHere()) Server.StopWaiting();
            else if (code == ErrorCode.Success && told != null) JoinHandshake.Dare(() => FillDataGroup(told));
            else if (code == ErrorCode.Server_User_Not_Exist && !isTold) TellWhoHeIs(staysHere);
            else if (code == ErrorCode.Maintain && cooldownTimeStart > 0) Leave(StartsIn);
            else Leave(code == ErrorCode.Maintain ? UtilityGame.ServerMaintain : UtilityGame.DisconnectServer);
        });

    /// <summary>The server doesn't know the hero yet: sends him.</summary>
    void TellWhoHeIs(Func<bool> staysHere)
    {
        Hub.controlUpdatePlayerData.ClearOldData();
        Hub.controlUpdatePlayerData.UpdatePlayerData(code =>
        {
            if (!staysHere()) Server.StopWaiting();
            else if (code == Answer.Good) AskForGroup(staysHere, isTold: true);
            else Leave(UtilityGame.DisconnectServer);
        });
    }

    void FillDataGroup(AllDataGroupMem told)
    {
        Server.StopWaiting();
        group = told;
        isStarted = false;
        OpenMain();
        ShowPoints();
        FillTurn();
        FillProgress();
        Select(0);
        Navigator.OpenPopupAndCloseParent(Ladder);
        ShowTimes();
        ShowNews();
    }

    public void SelectNext() => Select(Chosen + 1);
    public void SelectPrevious() => Select(Chosen - 1);

    public void SelectBehind(int place) => Select(Chosen + place);

    /// <summary>Chooses an opponent from the list of the whole group.</summary>
    public void SelectRowDashboard(int dataIndex)
    {
        Select(dataIndex);
        OpenMain();
        if (fightButton.On) Focus.GoTo(fightButton);
    }

    void Select(int place)
    {
        // The server may not have told them yet.
        if (group is not { ldtu: var members }) return;
        Chosen = Math.Clamp(place, 0, Math.Max(0, members.Count - 1));
        for (var i = 0; i < characters.Length; i++)
        {
            var other = members.ElementAtOrDefault(Chosen + i);
            characters[i].Fill(other, IsBeaten(other));
        }
        var member = members.ElementAtOrDefault(Chosen);
        ShowStanding(member);
        var next = member?.dt;
        battlePoint.Text = next == null ? "" : UtilityGame.ConvertKMT(Hub.GetBattlePoint(next));
        for (var i = 0; i < accessories.Length; i++) accessories[i].Show(next?.al ?? [], i);
        buttonBefore.Object.On = Chosen > 0;
        buttonAfter.Object.On = Chosen < members.Count - 1;
        fightButton.On = member != null && !IsBeaten(member) && SeasonRuns;
        buttonTurns.Object.On = !members.TrueForAll(IsBeaten);
    }

    void ShowStanding(DataUser? member)
    {
        standingOther.On = member != null;
        ControlUIModeBase.UpdateRebirthData(nameRebirth, member?.dt.lr ?? 0);
        if (member == null) return;
        rank.Sprite = ControlUILadderReward.SpriteOf(member.dtl.rk);
        winOther.Text = $"{member.dtl.wi}";
        lostOther.Text = LadderInfoRow.MarksOf(member.dtl);
        defeats.On = lostOther.Text != "";
    }

    bool IsBeaten(DataUser? member) => member != null && group!.ldid.Contains(member.dtl.id);

    /// <summary>For testers: the present opponent counts as beaten.</summary>
    [TesterCommand("beats the opponent who is shown on the ladder")]
    public void WinLadder()
    {
        if (group?.ldtu.ElementAtOrDefault(Chosen)?.dtl.id is not { } beaten) return;
        Server.ModuleLadder.UpdateWinLose(Records.Write(new WinLoseUpdate { id = Hero.GetPVPId(), did = beaten }), code =>
        {
            if (code != Answer.Good) return;
            LadderGroup.AddWin(beaten);
            Hub.dataAccount!.dataEventLadder.AddWin();
            Calculator();
        });
    }

    public void FightClick()
    {
        if (isStarted || group?.ldtu.ElementAtOrDefault(Chosen) is not { } member || IsBeaten(member) || !SeasonRuns) return;
        if (Hero.NumberTurnLadderAvailable < 1)
        {
            BuyTurn();
            return;
        }
        JoinHandshake.Dare(() => Fight(member));
    }

    void Fight(DataUser member)
    {
        var battle = DataSceneManager.Instance;
        battle.SaveDataPVP(RandNumber.Random(0, ManagerMapPVP.Count), member.dt);
        (battle.nameEnemy, battle.levelEnemy) = (member.dt.n, member.dt.l);
        ModeManager.Instance.CurrentModePlay = TypeMode.Ladder;
        if (!SceneController.Instance.LoadScence(NameScene.gameplayPVPMode, true)) return;
        isStarted = true;
        LadderTurns.Pay(Hero, currentSession);
        Menu.TurnOnLoading();
    }
}
