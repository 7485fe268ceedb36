namespace Game;

/// <summary>Motions that a window waits for: until one of their calls frees the player, he can't leave.</summary>
public static partial class Extensions
{
    const float CallsMayBeLate = 0.5f;

    /// <summary>If the motion ends without that call, the player is freed all the same, and the log names the motion.</summary>
    public static void PlayUntilFree(this Motion motion, string state, Func<bool> isFree, Action free)
    {
        motion.Play(state);
        motion.Run(Watch());

        IEnumerator<Wait> Watch()
        {
            yield return Wait.Until(() => isFree() || motion.HasEnded(CallsMayBeLate));
            if (isFree()) yield break;
            Log.Warning($"{motion.Object} has ended \"{state}\" and kept the player.");
            free();
        }
    }
}
