/*
 * Fills the result of a stage from one DataWinLosePVE: times, stars, wing, title and the next or
 * back label. Separately, StartCountAutoNext starts a coroutine that writes the seconds left. Its
 * end triggers nothing here.
 */
namespace Game;

/// <summary>The end of a stage.</summary>
public class ControlUIPVEWinLose : ControlUIWinLose
{
    public const string NEXT = "next", BACK = "back";
    const int CountFrom = 5;

    public TimeWinLose time = null!;
    public StarWinLose star = null!;
    public WingWinLose wing = null!;
    public Label lbNextBack = null!;

    /// <summary>Hidden until the game goes on by itself.</summary>
    public Label textCountAutoNext = null!;

    public int countAutoNext;
    public string localize = "";

    public override void UpdateUI(DataWinLose data)
    {
        // Any other kind of DataWinLose throws here, before anything is filled.
        var result = (DataWinLosePVE)data;
        time.UpdateUI(result.playTime, result.bestTime);
        star.UpdateUI(result.numberStar);
        wing.UpdateUI(result.isWin);
        SetTitle(result.isWin);
        SetNextBack(result.isWin);
    }

    public void SetNextBack(bool isWin) => lbNextBack.Text = Localize.GetLocalizedString(isWin ? NEXT : BACK);

    /// <summary>Tells the seconds left. Who goes on is the battle manager.</summary>
    public void StartCountAutoNext(string localize)
    {
        (countAutoNext, this.localize) = (CountFrom, localize);
        textCountAutoNext.Object.On = true;
        Run(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        while (countAutoNext >= 1)
        {
            // Lowered before it is shown: from 5 the text reads 4, 3, 2, 1, 0, each for one real
            // second.
            countAutoNext--;
            textCountAutoNext.Text = UtilityGame.Format(Localize.GetLocalizedString(localize), countAutoNext);
            yield return Wait.RealSeconds(1);
        }
    }
}
