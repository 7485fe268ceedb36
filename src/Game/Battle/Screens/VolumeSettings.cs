namespace Game;

/// <summary>How loud music and effects are. What is chosen holds at once.</summary>
public class VolumeSettings : Component
{
    public Slider soundBGM = null!, soundSE = null!;

    protected override void OnShown()
    {
        soundBGM.Value = SoundManager.Instance.GetValueSliderBGM();
        soundSE.Value = SoundManager.Instance.GetValueSliderSE();
    }

    public void SetMusic() => SoundManager.Instance.SetSoundBGMUI(soundBGM.Value);
    public void SetEffects() => SoundManager.Instance.SetSoundSEUI(soundSE.Value);
}
