namespace Game;

/// <summary>Shows what belongs to a victory or to a defeat: golden wings or a dark lamp, and the buttons that fit.</summary>
public class WingWinLose : Component
{
    public enum State { Win, Lose, None }

    public List<SceneObject> listEffects = [], listLose = [];
    public State state = State.None;

    public void UpdateUI(bool isWin)
    {
        state = isWin ? State.Win : State.Lose;
        foreach (var part in listEffects) part.On = isWin;
        foreach (var part in listLose) part.On = !isWin;
    }
}
