/*
 * Puts the outcome of a battle on the wings: one call to UpdateUI sets the state, the effects and
 * both pictures from the same flag, so they agree.
 */
namespace Game;

/// <summary>The wings above the title: golden or grey.</summary>
public class WingWinLose : Component
{
    public enum State { Win, Lose, None }

    public const string WING_WIN = "win_popup", WING_LOSE = "lose_popup";

    /// <summary>Only for a victory.</summary>
    public List<SceneObject> listEffects = [];

    public Picture sprLeftWing = null!, sprRightWing = null!;
    public State state = State.None;

    public void UpdateUI(bool isWin)
    {
        state = isWin ? State.Win : State.Lose;
        foreach (var effect in listEffects) effect.On = isWin;
        // The right wing is assigned first, then the left takes the same name.
        sprLeftWing.Sprite = sprRightWing.Sprite = isWin ? WING_WIN : WING_LOSE;
    }
}
