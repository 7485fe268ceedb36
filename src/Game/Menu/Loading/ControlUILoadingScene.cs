namespace Game;

/// <summary>What the start screen shows: a progress bar, the prompt to begin, and a cover when the player leaves.</summary>
public sealed class ControlUILoadingScene : Component
{
    public ControlUILoading controlUILoading = null!;
    public UIAniamtionOnOff panelWellcome = null!;
    public Reveal panelTab = null!;
    public Bar loading = null!;

    /// <summary>The way to heroes of another computer, while there are none here.</summary>
    public SceneObject elsewhere = null!;

    /// <summary>Keys, language and full screen can be set before the first fight.</summary>
    public SceneObject settings = null!;

    public void TurnOnLoadingSlider() => loading.Object.On = true;
    public void TurnOffLoadingSlider() => loading.Object.On = false;
    public void SetValueLoadingSlider(float value) => loading.Value = value;
    public void TurnOnTabToPlay() => panelTab.Show();
    public void TurnOffTabToPlay() => panelTab.Object.On = elsewhere.On = settings.On = false;
    public void TurnOnLoading() => controlUILoading.TurnOnLoading();

    public void OpenWellComePopUp()
    {
        if (!panelWellcome.IsOpen) panelWellcome.Open(null);
    }

    public void CloseWellComePopUp()
    {
        if (panelWellcome.IsOpen) panelWellcome.Close();
    }
}
