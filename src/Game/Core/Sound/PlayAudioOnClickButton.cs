namespace Game;

/// <summary>Lets the button on its object be heard.</summary>
public sealed class PlayAudioOnClickButton : Component
{
    public TypeSoundSE typeSound = TypeSoundSE.ClickButton;
    public Button? button;

    protected override void OnCreated() => (button ??= Get<Button>())?.Clicked.Add(this, Play);

    void Play() => SoundManager.Instance?.PlayAudioSE(typeSound);
}
