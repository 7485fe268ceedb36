/// <summary>Leans on "right", and presses strike and each skill in turn. What stands behind him he never sees.</summary>
sealed class Blind
{
    const int Between = 12;
    static readonly string[] Keys = [InputHandler.AttackActionName, "Skill1", InputHandler.AttackActionName, "Skill2", InputHandler.AttackActionName, "Skill3", InputHandler.AttackActionName, "Skill4"];

    int frame;

    public void Play()
    {
        if (frame == 0) Controls.Hold("Horizontal+");
        if (frame % Between == 0) Controls.Tap(Keys[frame / Between % Keys.Length]);
        frame++;
    }
}
