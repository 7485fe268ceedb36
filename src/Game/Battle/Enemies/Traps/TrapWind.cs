/*
 * Waits for the hero and throws him by posFly once per showing; isUsed blocks a second throw until
 * OnShown resets it. Without a touch it despawns after timeDestroy.
 */
namespace Game;

/// <summary>Throws the hero up, once.</summary>
public class TrapWind : Component
{
    const float UntilSeen = 0.1f, UntilGone = 1;

    /// <summary>Seconds that it waits for him.</summary>
    public float timeDestroy = 3;
    public Vector2 posFly = new(0, 10);
    /// <summary>Its spring.</summary>
    public Motion? anim;
    public Sound? sound;

    bool isUsed;

    protected override void OnShown()
    {
        isUsed = false;
        CancelAll();
        After(timeDestroy, DestroyObject);
        After(UntilSeen, ShowTrap);
    }

    void ShowTrap() => Object.ScenePlace = Object.ScenePlace with { Z = 0 };

    void DestroyObject() => SmartPool.Despawn(Object);

    protected override void OnTouch(Shape own, Shape other)
    {
        if (isUsed || other.Tag != PlayerController.TagPlayer || other.Object.Above<PlayerController>() is not { } hero) return;
        isUsed = true;
        hero.AddThrowPlayer(new(posFly, 0));
        anim?.Play("Spring");
        SoundManager.Instance.PlayAudioFile(sound);
        // Drops the waiting timer, so that a touch at 2.5 of 3 seconds still leaves a whole second
        // for the spring.
        CancelAll();
        After(UntilGone, DestroyObject);
    }
}
