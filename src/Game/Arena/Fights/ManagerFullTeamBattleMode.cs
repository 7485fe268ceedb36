namespace Game;

/// <summary>Team against team, one pair at a time. Who wins stays for the next one, weary as he is.</summary>
public sealed class ManagerFullTeamBattleMode : ManagerAutoMode
{
    const int TimeOfPair = 90;
    const float UntilNext = 4, UntilReady = 0.5f, StacksKept = 0.4f;

    /// <summary>Who fights now; all before him are beaten.</summary>
    public int curSlotTeam1, curSlotTeam2;
    public List<DataPlayerInGamePlay> listDataTeam1 = [], listDataTeam2 = [];

    /// <summary>Between two pairs.</summary>
    bool isChanging;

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

    /// <summary>Both are out.</summary>
    protected override void TimeOver()
    {
        mController!.isDead = eController!.isDead = true;
        curSlotTeam1++;
        curSlotTeam2++;
        Change(0);
    }

    public override void GameOver(bool isEnemy)
    {
        if (isGameFinished) return;
        if (isEnemy) curSlotTeam2++;
        else curSlotTeam1++;
        Change(UntilNext);
    }

    /// <summary>Both may fall before the next pair has come.</summary>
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

    /// <summary>The first pair begins the battle, all others go on with it.</summary>
    public override void StartBattle()
    {
        if (!isChanging)
        {
            base.StartBattle();
            return;
        }
        // An old poison may have taken one of them meanwhile.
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
