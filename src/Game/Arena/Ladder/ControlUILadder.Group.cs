using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The heroes of this season: one to fight now, and those who wait behind him.</summary>
public sealed partial class ControlUILadder
{
    /// <summary>The next one, then those behind him.</summary>
    public LadderOpponent[] characters = [];
    public Button fightButton = null!, buttonBefore = null!, buttonAfter = null!;

    /// <summary>What makes the next one strong.</summary>
    public Label battlePoint = null!;
    public ViewAccessoriesOther[] accessories = [];

    int chosen;
    bool isStarted;

    void AskForGroup(Func<bool> staysHere, bool isTold = false) =>
        Server.ModuleLadder.GetGroupData(Hero.GetPVPId(), currentSession, (code, told) =>
        {
            if (!staysHere()) Server.StopWaiting();
            else if (code == ErrorCode.Success && told != null) FillDataGroup(told);
            else if (code == ErrorCode.Server_User_Not_Exist && !isTold) TellWhoHeIs(staysHere);
            else if (code == ErrorCode.Maintain && cooldownTimeStart > 0) Leave(StartsIn);
            else Leave(code == ErrorCode.Maintain ? UtilityGame.ServerMaintain : UtilityGame.DisconnectServer);
        });

    /// <summary>The server hasn't seen the hero yet.</summary>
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
        Tick();
        ShowNews();
    }

    public void SelectNext() => Select(chosen + 1);
    public void SelectPrevious() => Select(chosen - 1);

    public void SelectBehind(int place) => Select(chosen + place);

    void Select(int member)
    {
        var members = group!.ldtu;
        chosen = Math.Clamp(member, 0, Math.Max(0, members.Count - 1));
        for (var place = 0; place < characters.Length; place++)
        {
            var other = members.ElementAtOrDefault(chosen + place);
            characters[place].Fill(other, IsBeaten(other));
        }
        var next = members.ElementAtOrDefault(chosen)?.dt;
        battlePoint.Text = next == null ? "" : UtilityGame.ConvertKMT(Hub.GetBattlePoint(next));
        for (var place = 0; place < accessories.Length; place++) accessories[place].Show(next?.al ?? [], place);
        buttonBefore.Object.On = chosen > 0;
        buttonAfter.Object.On = chosen < members.Count - 1;
        fightButton.On = members.Count > 0 && !IsBeaten(members[chosen]);
    }

    bool IsBeaten(DataUser? member) => member != null && group!.ldid.Contains(member.dtl.id);

    public void FightClick()
    {
        if (isStarted || group?.ldtu.ElementAtOrDefault(chosen) is not { } member || IsBeaten(member) || !SeasonRuns) return;
        if (Hero.NumberTurnLadderAvailable < 1)
        {
            BuyTurn();
            return;
        }
        var battle = DataSceneManager.Instance;
        battle.SaveDataPVP(RandNumber.Random(0, ManagerMapPVP.Count), member.dt);
        (battle.nameEnemy, battle.levelEnemy) = (member.dt.n, member.dt.l);
        ModeManager.Instance.CurrentModePlay = TypeMode.Ladder;
        if (!SceneController.Instance.LoadScence(NameScene.gameplayPVPMode, true)) return;
        isStarted = true;
        Hero.isPlayedLadder = true;
        Hero.SubTurnLadder();
        Hub.SaveDataPlayer();
        Menu.TurnOnLoading();
    }
}
