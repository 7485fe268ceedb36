using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Which part of the arena's window is in front.</summary>
public enum TypePVPPopup { Leaderboard, Finding, Vs, Shop = 4 }

/// <summary>The arena: its board, the gate, and two heroes who look at each other. One of the three is there.</summary>
public sealed partial class ControlUIPVPMainMenu : AnimatorPanel
{
    /// <summary>In hundredths of a line.</summary>
    const int RuleSpacing = 19;

    public int StaminaNeedPlayPVP = 15;

    public ControlUILeaderBoardPVP controlLeaderBoard = null!;
    public ControlUIVsPVP controlVs = null!;
    public ControlUIFindingPVP controlFinding = null!;
    public Label lbTime = null!;

    /// <summary>What it costs to meet somebody and not to fight.</summary>
    public Label lbLeaving = null!;

    public TypePVPPopup typePopup;

    static ServerManager Server => ServerManager.Instance;
    static PopupManager Popups => PopupManager.Instance;
    static DataPlayer Hero => Hub.currentDataPlayer!;
    static ManagerPVPData Rules => ObjectDataManager.Instance.managerPvpData;

    protected override void OnShown()
    {
        Every(0, 1, UpdateUITime, real: true);
        ShowOnly(TypePVPPopup.Leaderboard);
        lbLeaving.Text = Localize.Text("arena_turning_back", Rules.eloQuit);
    }

    protected override void OnHidden() => Cancel(UpdateUITime);

    /// <summary>The gate lies over both others, and moves by itself.</summary>
    void ShowOnly(TypePVPPopup part)
    {
        typePopup = part;
        controlLeaderBoard.Object.On = part == TypePVPPopup.Leaderboard;
        controlVs.Object.On = part == TypePVPPopup.Vs;
    }

    /// <summary>It takes the place of the two heroes until it closes.</summary>
    public void OpenShop()
    {
        if (typePopup != TypePVPPopup.Vs) return;
        ShowOnly(TypePVPPopup.Shop);
        Menu.controlShop!.OpenPanelShopPackage(() =>
        {
            if (typePopup != TypePVPPopup.Shop) return;
            ShowOnly(TypePVPPopup.Vs);
            Focus.GoTo(controlVs.btnAddBetGold);
        });
    }

    /// <summary>The server hasn't told it yet, or begins a new week.</summary>
    void UpdateUITime() => lbTime.Text = Server.cooldownTime > 0 ? TimeText.EndsIn(TimeSpan.FromSeconds(Server.cooldownTime)) : "";

    /// <summary>Between two heroes there is a price on leaving; the gate lets nobody out.</summary>
    public override void Close()
    {
        if (typePopup == TypePVPPopup.Vs) OnClickBackVs();
        else if (typePopup == TypePVPPopup.Leaderboard) base.Close();
    }

    /// <summary>The shop may have opened over them.</summary>
    public override bool Holds(Action leave)
    {
        if (typePopup is not (TypePVPPopup.Vs or TypePVPPopup.Shop)) return false;
        controlVs.OnClickBackVs(() =>
        {
            isQuit = true;
            ShowOnly(TypePVPPopup.Leaderboard);
            leave();
        });
        return true;
    }

    public override bool CanClose => typePopup == TypePVPPopup.Leaderboard;

    public void RuleOnClick()
    {
        Popups.UpdateInfo(UtilityGame.PvpRuleTitle, RulesText, RuleSpacing);
        Popups.OpenInfo();
    }

    public static string RulesText =>
        UtilityGame.Format(UtilityGame.PvpRule, Rules.eloWin, Rules.eloLose, Rules.eloQuit, Rules.eloFindNext);

    public void RewardPVPOnClick()
    {
        Menu.controlLeaderBoardReward?.OpenOver(window => window.OnClickLeaderBoardRewardPVP());
    }

    /// <summary>The server is being worked on: what has begun costs nothing.</summary>
    void SetMaintain()
    {
        Hero.isPlayingBattlePVP = false;
        controlFinding.Vanish();
        ShowOnly(TypePVPPopup.Leaderboard);
        Close();
        Popups.OpenNotification(UtilityGame.ServerMaintain);
    }
}
