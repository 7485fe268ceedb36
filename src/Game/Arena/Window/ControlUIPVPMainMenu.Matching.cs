using static Game.ErrorCode;

namespace Game;

/// <summary>Looks for opponents. The gate closes before each change, and opens again whatever the server says.</summary>
public sealed partial class ControlUIPVPMainMenu
{
    /// <summary>Seconds until nobody waits for an answer any more.</summary>
    const float Patience = 10;

    /// <summary>Up to this level, counted from 0, nobody meets a hero from beyond it.</summary>
    const int Learning = 99;

    /// <summary>Who has left somebody doesn't choose whom he meets next.</summary>
    bool isQuit;

    /// <summary>Tells the next late answer from the one that is waited for.</summary>
    int search;

    public void OnClickFind()
    {
        if (typePopup != TypePVPPopup.Leaderboard) return;
        if (Server.isMaintain) SetMaintain();
        else if (Hero.isPlayingBattlePVP) Settle();
        else Search(SeachingEnemy);
    }

    /// <summary>A fight that was left without an end is lost.</summary>
    void Settle()
    {
        var paid = ArenaCosts.Settle();
        controlLeaderBoard.UpdateOwn();
        Popups.OpenNotification(UtilityGame.Format(
            UtilityGame.KillAppPVP, Rules.eloLose, UtilityGame.ConvertKMT(paid.Gold), UtilityGame.ConvertKMT(paid.Soul)));
    }

    /// <param name="ask">Looks for somebody, and tells nobody when there is none.</param>
    void Search(Action<Action<FindMatchingData?>> ask, bool isFindNext = false)
    {
        var before = typePopup;
        var now = ++search;
        typePopup = TypePVPPopup.Finding;
        controlFinding.Close(UtilityGame.SearchingEnemy, () =>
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
            controlFinding.Open();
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
        controlFinding.Close(UtilityGame.ReadyForBattle, controlVs.StartPlayPVP);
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
        controlFinding.Close("", () =>
        {
            ShowOnly(TypePVPPopup.Leaderboard);
            controlFinding.Open();
        });
    }
}
