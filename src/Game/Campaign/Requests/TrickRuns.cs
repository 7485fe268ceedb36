using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Runs through the trick rounds.</summary>
public static class TrickRuns
{
    /// <summary>Price, count and the way into the battle are one step. False for who can't pay.</summary>
    public static bool Begin(int stamina, int soul, bool[] powerUps) =>
        Purchase.TryAll([new(Stamina, stamina), new(Soul, soul)], ItemSources.PlayTrickMode, "", () =>
        {
            GameManager.Instance.currentDataPlayer!.isPlayedTrickMode = true;
            GameManager.Instance.UpdatePlayTrickMode(1);
            MapLevelManager.Instance.StartTrickMode(powerUps);
        });

    /// <summary>On from where the last run has ended, for tickets besides.</summary>
    public static bool GoOn(int tickets, int stamina, int soul, bool[] powerUps) =>
        Purchase.Try(new(Skip, tickets), ItemSources.SkipTrickMode, "", () =>
        {
            DataSceneManager.Instance.isSkipTrickMode = true;
            Begin(stamina, soul, powerUps);
        });
}
