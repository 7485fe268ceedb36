namespace Game;

/// <summary>An effect object that its owner shows and hides. It plays by its motion, whose state is called "Effect".</summary>
public sealed class AnimatorEffect
{
    const string State = "Effect";

    /// <summary>Nothing shows without it.</summary>
    public SceneObject? animPre;
    Motion? animInstance;

    /// <summary>On a fighter: made once, then shown again.</summary>
    public void Play(SceneObject parent, Vector3 position)
    {
        if (animPre == null) return;
        if (!animInstance.IsAlive()) animInstance = SceneObject.Make(animPre, parent).Get<Motion>();
        if (animInstance?.Object is not { } shown) return;
        shown.Place = position;
        shown.Turn = default;
        shown.On = true;
    }

    /// <summary>Anywhere in the world, for a moment.</summary>
    public void Play(Vector3 position)
    {
        animInstance = animPre == null ? null : SmartPool.Spawn(animPre, position).Get<Motion>();
        if (animInstance == null) Log.Error("Something is missing here");
        else animInstance.Play(State);
    }

    public void Disable()
    {
        if (animInstance.IsAlive()) animInstance!.Object.On = false;
    }
}
