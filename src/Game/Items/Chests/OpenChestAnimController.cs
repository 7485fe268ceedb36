namespace Game;

/// <summary>The chest that opens. Until it has, the window can't be closed.</summary>
public sealed class OpenChestAnimController : Component
{
    const string OpenOne = "open", OpenTen = "open10";

    public Motion motion = null!;
    public Picture chest = null!;
    public ControlUIOpenChest window = null!;

    /// <summary>Leads on when all is seen.</summary>
    public Button continueButton = null!;

    public bool openComplete { get; private set; } = true;

    /// <summary>Its looks go by the chest.</summary>
    public void Open(int id, bool isMulti)
    {
        Allow(false);
        chest.Sprite = $"trunk_{id}";
        motion.PlayUntilFree(isMulti ? OpenTen : OpenOne, () => openComplete, Idle);
    }

    public void Lift()
    {
        chest.Sprite += "_open";
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.OpenChest);
        window.SpawnChest();
    }

    public void Idle() => Allow(true);

    /// <summary>Lets the player go on, or makes him wait. The keys stand on the button either way.</summary>
    void Allow(bool on)
    {
        openComplete = continueButton.On = on;
        Focus.GoTo(continueButton);
    }

    /// <summary>Hiding the window ends the animation, too.</summary>
    protected override void OnHidden() => openComplete = true;
}
