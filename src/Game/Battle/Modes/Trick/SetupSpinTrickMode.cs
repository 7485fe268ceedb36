namespace Game;

/// <summary>The lever that starts the wheels. It wants a blow, once a round.</summary>
public sealed class SetupSpinTrickMode : Component, ITarget
{
    /// <summary>It stands, falls, lies, and stands up again.</summary>
    public const string Stands = "can_gat_dung_idle", Falls = "can_gat_dung_get_hurt", Rises = "can_gat_nam_to_dung";

    static readonly Vector3 Handle = new(0, 1.5f, 0);

    public Motion anim = null!;

    /// <summary>Drawn as it falls to the right: away from the blow.</summary>
    public SceneObject stick = null!;

    public Sound? audioCanGat;

    /// <summary>It was hit.</summary>
    public Action? setupSpin;

    /// <summary>It waits for a blow.</summary>
    public bool singleTrigger = true;

    public bool IsActive => singleTrigger;

    public Vector2 GetPosition() => new(Object.ScenePlace.X, Object.ScenePlace.Y);

    public void SetupSpin()
    {
        singleTrigger = true;
        anim.Play(Rises);
    }

    public void Stand() => anim.Play(Stands);

    /// <summary>Blows no longer start the wheels.</summary>
    public void Lock() => singleTrigger = false;

    // A blow may have begun before it stood.
    protected override void OnTouching(Shape own, Shape other) => OnTouch(own, other);

    protected override void OnTouch(Shape own, Shape other)
    {
        if (!singleTrigger || other.Tag != PlayerController.TagPlayerAttack) return;
        singleTrigger = false;
        SoundManager.Instance.PlayAudioFile(audioCanGat);
        var battle = ManagerModeBase.Instance;
        stick.Scale = new(battle.mController!.positionX < Object.ScenePlace.X ? 1 : -1, 1, 1);
        anim.Play(Falls);
        if (other.Object.Get<DamageControllerBase>() is { characterController: PlayerController hero })
            battle.DropGoldAccessory(hero, Object.ScenePlace + Handle);
        setupSpin?.Invoke();
    }
}
