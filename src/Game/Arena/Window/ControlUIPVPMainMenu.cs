using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The parts of the arena's window.</summary>
public enum TypePVPPopup { Leaderboard, Finding, Vs, Shop = 4 }

/// <summary>The window of the arena. It shows the board, the gate, or both heroes before a fight.</summary>
public sealed partial class ControlUIPVPMainMenu : AnimatorPanel
{
    /// <summary>The space between lines of the rules, in hundredths of a line.</summary>
    const int RuleSpacing = 19;

    public int StaminaNeedPlayPVP = 15;

    public ControlUILeaderBoardPVP controlLeaderBoard = null!;
    public ControlUIVsPVP controlVs = null!;
    public ControlUIFindingPVP controlFinding = null!;
    public Label lbTime = null!;

    /// <summary>Says what leaving an opponent costs.</summary>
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

    /// <summary>Shows the board or both heroes. The gate lies over them and moves by itself.</summary>
    void ShowOnly(TypePVPPopup part)
    {
        typePopup = part;
        controlLeaderBoard.Object.On = part == TypePVPPopup.Leaderboard;
        controlVs.Object.On = part == TypePVPPopup.Vs;
    }

    /// <summary>Opens the shop in place of both heroes.</summary>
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

    /// <summary>Empty while the server hasn't told the end of the week.</summary>
    void UpdateUITime() => lbTime.Text = Server.cooldownTime > 0 ? TimeText.EndsIn(TimeSpan.FromSeconds(Server.cooldownTime)) : "";

    /// <summary>Before a fight, closing the window means leaving the opponent, which has a price. The gate can't be closed at all.</summary>
    public override void Close()
    {
        if (typePopup == TypePVPPopup.Vs) OnClickBackVs();
        else if (typePopup == TypePVPPopup.Leaderboard) base.Close();
    }

    /// <summary>Asks before the player leaves an opponent, even while the shop is open.</summary>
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
        Menu.controlUILeaderboardRewardPVP?.OpenOver(window => window.OnClickLeaderBoardRewardPVP());
    }

    /// <summary>The server is being worked on, so the fight doesn't count.</summary>
    void SetMaintain()
    {
        Hero.isPlayingBattlePVP = false;
        controlFinding.Vanish();
        ShowOnly(TypePVPPopup.Leaderboard);
        Close();
        Popups.OpenNotification(UtilityGame.ServerMaintain);
    }
}
