namespace Game;

/// What the start screen shows: a progress bar, the prompt to begin, and a cover when the player leaves.
public sealed class ControlUILoadingScene : Component
{
    public Bar loadingSlider = null!;
    public Reveal tabToPlay = null!;
    /// Lies over all when the player leaves.
    public Reveal loading = null!;

    public void TurnOnLoadingSlider() => loadingSlider.Object.On = true;
    public void TurnOffLoadingSlider() => loadingSlider.Object.On = false;
    public void SetValueLoadingSlider(float value) => loadingSlider.Value = value;
    public void TurnOnTabToPlay() => tabToPlay.Show();
    public void TurnOffTabToPlay() => tabToPlay.Object.On = false;
    public void TurnOnLoading() => loading.Show();
}
