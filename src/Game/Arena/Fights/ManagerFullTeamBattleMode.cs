namespace Game;

/// <summary>A fight of two teams, one pair at a time. The winner stays for the next opponent, with the health that he has left.</summary>
public sealed class ManagerFullTeamBattleMode : ManagerAutoMode
{
    const int TimeOfPair = 90;
    const float UntilNext = 4, UntilReady = 0.5f, StacksKept = 0.4f;

    /// <summary>The places of the two who fight now. All before them are beaten.</summary>
    public int curSlotTeam1, curSlotTeam2;
    public List<DataPlayerInGamePlay> listDataTeam1 = [], listDataTeam2 = [];

    /// <summary>The next pair is being brought.</summary>
    bool isChanging;

    /// <summary>The two on the field. When both fall at once, each has won.</summary>
    DataResultDuelAdmin Pair => DataResultDuelAdmin.Of(mController!.dataPlayerIngame, eController!.dataPlayerIngame);

    protected override void LoadSceneData()
    {
        (listDataTeam1, listDataTeam2) = (Setup.listDataTeam1, Setup.listDataTeam2);
        TakePair();
    }

    void TakePair() => (dataHero, dataEnemy) = (Known(listDataTeam1[curSlotTeam1]), Known(listDataTeam2[curSlotTeam2]));

    bool HasPair => curSlotTeam1 < listDataTeam1.Count && curSlotTeam2 < listDataTeam2.Count;

    protected override void TimeCountOver()
    {
        if (isGameFinished) return;
        TotalTimePlay++;
        ShowTime();
        if (TotalTimePlay >= TimeGameOver) TimeOver();
    }

    /// <summary>When time is over, both heroes of the pair leave.</summary>
    protected override void TimeOver()
    {
        _ = Pair;
        mController!.isDead = eController!.isDead = true;
        curSlotTeam1++;
        curSlotTeam2++;
        Change(0);
    }

    public override void GameOver(bool isEnemy)
    {
        if (isGameFinished) return;
        Pair.score.AddWin((isEnemy ? mController : eController)!.dataPlayerIngame.id);
        if (isEnemy) curSlotTeam2++;
        else curSlotTeam1++;
        Change(UntilNext);
    }

    /// <summary>Brings the next pair. Called a second time when both heroes fall at once.</summary>
    void Change(float delay)
    {
        mController?.Rest();
        eController?.Rest();
        if (!HasPair)
        {
            ShowPopupGameOver();
            return;
        }
        TakePair();
        if (isChanging) return;
        TotalTimePlay -= TimeOfPair;
        ReduceTheStack(mController);
        ReduceTheStack(eController);
        WaitForNext(delay);
    }

    void WaitForNext(float delay)
    {
        isChanging = true;
        After(delay, BringNext);
    }

    static void ReduceTheStack(PlayerController? hero)
    {
        hero?.statPlayer.pandoraBox.ReduceTheStack(StacksKept);
        hero?.statPlayer.holyGrail.ReduceTheStack(StacksKept);
    }

    void BringNext()
    {
        if (mController is { isDead: true })
        {
            Leave(mController, listPlayers);
            InitOwnHero();
        }
        else Return(mController, Arena.posStartPlayer);
        if (eController is { isDead: true })
        {
            Leave(eController, listEnemies);
            InitEnemy();
        }
        else Return(eController, Arena.posStartEnemy);
        UpdateUI();
        After(UntilReady, PlayReadyFight);
    }

    static void Return(PlayerController? hero, SceneObject start)
    {
        hero?.SetPosition(start.ScenePlace);
        hero?.FlipPlayer(hero.isEnemy);
    }

    static void Leave(PlayerController hero, List<BaseCharacterController> side)
    {
        side.Remove(hero);
        hero.Object.Destroy();
    }

    /// <summary>Called for each pair. Only the first one starts the timers.</summary>
    public override void StartBattle()
    {
        if (!isChanging)
        {
            base.StartBattle();
            return;
        }
        // Poison may have killed one of them in the pause.
        if (mController is { isDead: true } || eController is { isDead: true })
        {
            WaitForNext(0);
            return;
        }
        isChanging = false;
        mController?.statPlayer.MeetNext();
        eController?.statPlayer.MeetNext();
        StrengthOfHeroes();
        GiveControl();
    }

    protected override void CheckEscape()
    {
        if (isGameFinished) LeaveToWindow();
        else ShowPopupGameOver();
    }

    void ShowPopupGameOver()
    {
        isGameFinished = true;
        UpdateUI();
        ((ControlUITeamBattle)controlUI!).ShowTeamWin();
        UtilityGame.PauseGame();
    }
}
