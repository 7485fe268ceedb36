namespace Game;

/// <summary>The end of a stage. It leads on after a victory, and back after a defeat.</summary>
public class ControlUIPVEWinLose : ControlUIWinLose
{
    const int CountFrom = 5;

    public TimeWinLose time = null!;
    public StarWinLose star = null!;
    public WingWinLose wing = null!;

    /// <summary>What could go better next time.</summary>
    public Label lbTip = null!;
    public Harm harm = null!;

    /// <summary>What the stage itself has paid, beside all that was picked up on the way.</summary>
    public SceneObject prize = null!;
    public Label prizeGold = null!, prizeExp = null!;

    /// <summary>What is open now; else how far away the next star was, or the end of the last one.</summary>
    public Label lbTooSlow = null!;

    /// <summary>The buttons that lead on, and those for another try.</summary>
    public SceneObject[] onward = [], anew = [];

    /// <summary>Of these the ones that begin the same fight again.</summary>
    public SceneObject[] again = [];

    /// <summary>Hidden until the game goes on by itself; then it takes the place of the tip and the prize.</summary>
    public Label textCountAutoNext = null!;

    public int countAutoNext;
    public string localize = "";

    public override void UpdateUI(DataWinLose data)
    {
        var result = (DataWinLosePVE)data;
        time.UpdateUI(result.playTime, result.bestTime);
        star.UpdateUI(result.numberStar);
        wing.UpdateUI(result.isWin);
        var goesOn = result.isWin || control is ManagerPVEMode { IsLedElsewhere: true };
        foreach (var way in onward) way.On = goesOn;
        foreach (var way in anew) way.On = !goesOn;
        foreach (var way in again) way.On &= control is not ManagerRaidMode { HasTurn: false };
        SetTitle(result.isWin);
        lbTip.Text = result.isWin ? "" : DefeatAdvice.Of(harm, control.typeGameOver == TypeGameOver.TimeOver);
        prize.On = result.isWin && control.bonusGold > 0;
        (prizeGold.Text, prizeExp.Text) = (Part(control.bonusGold, result.Prize.Gold), Part(control.bonusEXP, result.Prize.Exp));
        lbTooSlow.Object.On = result.Opens != null || result.TooSlow > 0 || result.IsJustInTime;
        lbTooSlow.Text = result.Opens != null ? Localize.Text("now_open", result.Opens.name)
            : result.IsJustInTime ? Localize.Text("just_in_time") : Localize.Text($"too_slow_for_{result.numberStar + 1}", result.TooSlow);
        ShowHero(result.isWin);
    }

    /// <summary>What was paid; where a star is missing, also the whole prize: "80/100".</summary>
    static string Part(int paid, int whole) =>
        UtilityGame.ConvertKMT(paid) + (paid < whole ? $"/{UtilityGame.ConvertKMT(whole)}" : "");

    /// <summary>On to the stages, or back to the map.</summary>
    public void OnClickNext()
    {
        if (control is ManagerPVEMode campaign) campaign.NextToMap();
        else control.BackMenu();
    }

    /// <summary>Only counts the seconds down: the battle manager goes on when they are over.</summary>
    public void StartCountAutoNext(string localize)
    {
        countAutoNext = CountFrom;
        this.localize = localize;
        textCountAutoNext.Object.On = true;
        lbTip.Object.On = lbTooSlow.Object.On = prize.On = false;
        Run(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        while (countAutoNext >= 1)
        {
            countAutoNext--;
            textCountAutoNext.Text = Localize.Text(localize, countAutoNext);
            yield return Wait.RealSeconds(1);
        }
    }
}
