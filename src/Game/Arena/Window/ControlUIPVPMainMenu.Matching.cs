using static Game.ErrorCode;

namespace Game;

/// <summary>Looks for opponents. The gate closes for each change, and always opens again.</summary>
public sealed partial class ControlUIPVPMainMenu
{
    /// <summary>Seconds until an answer is given up.</summary>
    const float Patience = 10;

    /// <summary>Heroes up to this level, from 0, don't meet any above it.</summary>
    const int Learning = 99;

    /// <summary>The player has left an opponent: the next one is made up, so that he can't choose.</summary>
    bool isQuit;

    /// <summary>The number of the search. Answers to earlier ones are dropped.</summary>
    int search;

    /// <summary>Nobody comes whom the player can't fight now: leaving him would cost points.</summary>
    public void OnClickFind()
    {
        if (typePopup != TypePVPPopup.Leaderboard) return;
        if (Server.isMaintain) SetMaintain();
        else if (Hero.isPlayingBattlePVP) Settle();
        else if (!Ledger.Has(TypeResourcesValue.Stamina, StaminaNeedPlayPVP)) Menu.OpenNotificationLackResource(TypeTabShop.Stamina, StaminaNeedPlayPVP);
        else Search(SeachingEnemy);
    }

    /// <summary>A fight that was broken off counts as lost.</summary>
    void Settle()
    {
        var paid = ArenaCosts.Settle();
        controlLeaderBoard.UpdateOwn();
        Popups.OpenNotification(UtilityGame.Format(
            UtilityGame.KillAppPVP, Rules.eloLose, UtilityGame.ConvertKMT(paid.Gold), UtilityGame.ConvertKMT(paid.Soul)));
    }

    /// <param name="ask">Asks for an opponent. Answers with nothing when there is none.</param>
    void Search(Action<Action<FindMatchingData?>> ask, bool isFindNext = false)
    {
        var before = typePopup;
        var now = ++search;
        typePopup = TypePVPPopup.Finding;
        controlFinding.OnCloseGate(UtilityGame.SearchingEnemy, () =>
        {
            After(Patience, GiveUp, real: true);
            ask(Meet);
        });

        void GiveUp()
        {
            Meet(null);
            Popups.OpenNotification(UtilityGame.DisconnectServer);
        }

        void Meet(FindMatchingData? foe)
        {
            if (now != search || !this.IsAlive()) return;
            search++;
            Cancel(GiveUp);
            if (foe != null) controlVs.UpdateInfo(foe, isFindNext);
            ShowOnly(foe != null ? TypePVPPopup.Vs : before);
            controlFinding.OnOpenGate();
        }
    }

    void SeachingEnemy(Action<FindMatchingData?> meet)
    {
        if (isQuit) FindBot(meet);
        else
            Server.FindMatching(Hero.GetPVPId(), (code, foe) => meet((ErrorCode)code switch
            {
                Success when Hero.Level > Learning || foe!.lv <= Learning => foe,
                Success or None_Enemy => Hub.GetBotFindMatching(Names.Plain(foe!.na)),
                _ => null,
            }));
    }

    void FindBot(Action<FindMatchingData?> meet) => Server.GetNameRandom((code, name) =>
    {
        if (code == Answer.Good) isQuit = false;
        meet(code == Answer.Good ? Hub.GetBotFindMatching(Names.Plain(name)) : null);
    });

    public void OnClickFindNext()
    {
        if (typePopup != TypePVPPopup.Vs) return;
        if (Server.isMaintain) SetMaintain();
        else if (controlVs.CanFindNext(OnClickFindNext)) Search(FindBot, isFindNext: true);
    }

    public void OnClickFight()
    {
        if (typePopup != TypePVPPopup.Vs) return;
        if (Server.isMaintain)
        {
            SetMaintain();
            return;
        }
        if (!ArenaCosts.PayFight(StaminaNeedPlayPVP)) return;
        ModeManager.Instance.CurrentModePlay = TypeMode.PVPMode;
        typePopup = TypePVPPopup.Finding;
        controlFinding.OnCloseGate(UtilityGame.ReadyForBattle, controlVs.StartPlayPVP);
    }

    public void OnClickBackVs()
    {
        if (typePopup != TypePVPPopup.Vs) return;
        if (Server.isMaintain) SetMaintain();
        else controlVs.OnClickBackVs(OnBackVsPVP);
    }

    void OnBackVsPVP()
    {
        isQuit = true;
        typePopup = TypePVPPopup.Finding;
        controlLeaderBoard.UpdateOwn();
        controlFinding.OnCloseGate("", () =>
        {
            ShowOnly(TypePVPPopup.Leaderboard);
            controlFinding.OnOpenGate();
        });
    }
}
