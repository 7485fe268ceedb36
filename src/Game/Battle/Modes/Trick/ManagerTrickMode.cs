namespace Game;

/// <summary>One more round, or take what you have? A lever starts two wheels, and they say who comes and what he leaves.</summary>
public sealed partial class ManagerTrickMode : ManagerRunMode
{
    public Sound? bgAudioSpin, bgAudioPlay;

    public ManagerMapTrickMode managerMapBase = null!;

    /// <summary>How hard the next round is, and what it pays.</summary>
    public ControlSpinDifficult spinMap = null!, spinReward = null!;

    /// <summary>What the wheels have said.</summary>
    public Label textMap = null!, textReward = null!;

    public SetupSpinTrickMode boxSpinMap = null!;
    public DorTrickModeController dorTrickModeController = null!;
    public TvTrickModeController tvTrickModeController = null!;
    public NumberRoundController numberRoundController = null!;

    /// <summary>For testers.</summary>
    public TextBox cheatRound = null!;

    const int LastTestRound = 500;

    /// <summary>Seconds of the whole run, with those at the lever.</summary>
    public int timeTrickMode;

    int round = 1;

    public int Round => round;

    ControlUITrickMode Screen => (ControlUITrickMode)controlUI!;

    public override ITarget target => boxSpinMap;

    protected override void OnCreated()
    {
        ModeManager.Instance.CurrentModePlay = TypeMode.TrickMode;
        base.OnCreated();
        managerMapBase.finishRound = FinishRound;
        boxSpinMap.setupSpin = StartSpin;
        cheatRound.Object.On = Hub.isTest;
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // The price isn't spent by the clock, but when the first wheel turns.
        Cancel(EarnPrice);
        ManagerStateCamera.Instance.KeepWithinGates();
        if (DataSceneManager.Instance.isSkipTrickMode && Hub.currentDataPlayer is { } hero) GoOn(hero);
        numberRoundController.SetNumber(round);
        ShowTime();
        Every(1, 1, TimeCountOver);
    }

    /// <summary>At the round where the last run has ended, with what it had brought.</summary>
    void GoOn(DataPlayer hero)
    {
        round = hero.skipRoundTrickMode;
        timeTrickMode = hero.skipTimeTrickMode;
        spoils.Carry(hero.skipGoldTrickMode, Math.Max(hero.skipExpTrickMode, 0));
    }

    public void CheatRound()
    {
        if (!Hub.isTest || !int.TryParse(cheatRound.Value, out var wanted)) return;
        round = Math.Clamp(wanted, 1, LastTestRound);
        numberRoundController.SetNumber(round);
    }

    /// <summary>Once a second, until the run ends. The round's own clock stands while nobody fights.</summary>
    void TimeCountOver()
    {
        timeTrickMode++;
        CountSecond();
        if (!IsFighting) return;
        TotalTimePlay++;
        ShowTime();
        if (TotalTimePlay < timeToFinish || isFinishGame) return;
        typeGameOver = TypeGameOver.TimeOver;
        EndRun();
    }

    void ShowTime()
    {
        if (!IsFighting)
        {
            controlUI?.HideTime();
            return;
        }
        var left = UtilityGame.ConvertTime(Math.Max(timeToFinish - TotalTimePlay, 0));
        controlUI?.SetTimeOverState((int)left.X, (int)left.Y);
    }
}
