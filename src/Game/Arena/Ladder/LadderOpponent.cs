namespace Game;

/// <summary>An opponent on the main page of the ladder.</summary>
public sealed class LadderOpponent : Component
{
    public ControlUILadder ladder = null!;

    /// <summary>How many opponents come before him.</summary>
    public int place;

    public SkinPlayer hero = null!;
    public Label nameOther = null!, level = null!;
    public SceneObject iconDefeat = null!;

    public void Fill(DataUser? member, bool isDefeated)
    {
        Object.On = member != null;
        if (member == null) return;
        hero.Show(member.dt);
        nameOther.Text = member.dt.n;
        level.Text = NumberText.Level(member.dt.l);
        iconDefeat.On = isDefeated;
    }

    public void OnClickSelect() => ladder.SelectBehind(place);
}
