/*
 * Shows or hides the ShowFPS object, fetched when first switched on.
 */
namespace Game;

public partial class GameManager
{
    public SceneObject? debug;

    public void TurnOnDebug(bool on)
    {
        if (on) debug ??= ShowFPS.Instance.Object;
        debug?.On = on;
    }
}
