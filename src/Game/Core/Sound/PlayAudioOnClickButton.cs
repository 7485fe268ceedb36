namespace Game;

/// <summary>Lets the button on its object be heard, also when it refuses; or what else is tapped there.</summary>
public sealed class PlayAudioOnClickButton : Component
{
    public TypeSoundSE typeSound = TypeSoundSE.ClickButton;
    public Button? button;

    /// <summary>While it is off there is nothing to refuse: a present was taken, or only testers press it.</summary>
    public bool isSilentOff;

    protected override void OnCreated()
    {
        button ??= Get<Button>();
        (button?.Clicked ?? Get<TapArea>()?.Tapped)?.Add(this, Play);
        button?.Refused.Add(this, Refuse);
    }

    void Play() => SoundManager.Instance?.PlayAudioSE(typeSound);

    void Refuse()
    {
        if (!isSilentOff) SoundManager.Instance?.PlayAudioSE(TypeSoundSE.Deined);
    }
}
