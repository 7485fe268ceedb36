namespace Game;

/// <summary>Covers the screen while scenes change, and tells the player something useful meanwhile.</summary>
public sealed class ControlUILoading : Component
{
    const int tipCount = 10, Steps = 5;

    /// <summary>The number of the tip about bosses, and how many stages must be won before it is shown.</summary>
    const int AboutBosses = 7, QuietStages = 9;

    sealed class LastTip
    {
        public string Text = "";
    }

    /// <summary>The tip shown last: the cover of the next scene begins with it.</summary>
    static ref string textShow => ref Application.State<LastTip>().Text;

    public Panel panelLoading = null!;
    public SceneObject backGround = null!;
    public Label lbTip = null!;
    public SceneObject tipLine = null!;

    /// <summary>Is only said where there is no tip: nobody reads two lines in so short a time.</summary>
    public SceneObject? alone;

    /// <summary>Covers its scene from the first moment on.</summary>
    public bool showInAwake;

    Routine? fade;

    protected override void OnCreated()
    {
        UtilityGame.UnPauseGame();
        ShowTip(textShow);
        panelLoading.Alpha = showInAwake ? 1 : 0;
        backGround.On = showInAwake;
    }

    /// <summary>In the first game the cover has no tip.</summary>
    public void TurnOnLoading()
    {
        ShowTip(Hub.isFirstGame ? "" : textShow = GetRandomTip());
        Fade(0, 1);
    }

    public void TurnOffLoading() => Fade(1, 0);

    public string GetRandomTip()
    {
        var number = Dice.Between(0, tipCount);
        if (number == AboutBosses && !MapLevelManager.Instance.IsCompletedStage(QuietStages - 1)) number++;
        var key = "tip_" + number;
        var tip = Localize.Text(key);
        if (tip == "") Log.Warning($"Tip not fount: {key}");
        return tip;
    }

    void ShowTip(string tip)
    {
        lbTip.Text = tip;
        tipLine.On = tip != "";
        alone?.On = tip == "";
    }

    void Fade(float from, float to)
    {
        panelLoading.Alpha = from;
        backGround.On = true;
        Restart(ref fade, FadeBySteps(from, to));
    }

    IEnumerator<Wait> FadeBySteps(float from, float to)
    {
        for (var i = 1; i <= Steps; i++)
        {
            yield return Wait.Frame;
            panelLoading.Alpha = from + (to - from) * i / Steps;
        }
        backGround.On = to > 0;
    }
}
