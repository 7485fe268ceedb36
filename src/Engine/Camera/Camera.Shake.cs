using System.Numerics;

namespace Engine;

public partial class Camera
{
    /// <summary>Played by their place in the list.</summary>
    public Shake[] Shakes = [];

    Vector2 shaken;
    Shake shake;
    float shakeAge;

    /// <summary>A weaker shake never ends a stronger one.</summary>
    public void PlayShake(int index)
    {
        if (index < 0 || index >= Shakes.Length) return;
        var wanted = Shakes[index];
        if (wanted.Reach < shake.Reach * Rest(shake, shakeAge)) return;
        shake = wanted;
        shakeAge = 0;
    }

    /// <summary>Two waves that never meet in step, dying away.</summary>
    void AdvanceShake(float dt)
    {
        shakeAge += dt;
        var turn = shakeAge * shake.Swings * MathF.Tau;
        shaken = shake.Reach * Rest(shake, shakeAge) * new Vector2(MathF.Sin(turn * 0.83f) * shake.Sideways, MathF.Sin(turn));
    }

    static float Rest(Shake shake, float age) => age >= shake.Seconds ? 0 : (1 - age / shake.Seconds) * (1 - age / shake.Seconds);
}

/// <summary>How the picture trembles: soft, short and dying away, so that nobody feels sick.</summary>
/// <param name="Reach">Units of the scene at its start.</param>
/// <param name="Swings">How many up and down a second.</param>
/// <param name="Sideways">The same to the sides, as a share.</param>
public readonly record struct Shake(float Reach, float Seconds, float Swings = 11, float Sideways = 0.5f);
