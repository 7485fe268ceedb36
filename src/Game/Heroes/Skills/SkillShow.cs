namespace Game;

/// <summary>Lets the hero in the menu play an active skill once, as it looks in battle.</summary>
public sealed class SkillShow : Component
{
    /// <summary>The track of attacks.</summary>
    const int Acts = 1;

    string finish = "";

    public void Play(SkillActive? skill)
    {
        Cancel(Finish);
        if (MainMenuController.Instance.MyController is not { skeletonController: { } figure } hero) return;
        figure.ClearTrack(Acts);
        if (skill is not { NameAnimChar: not "" }) return;
        hero.PlayActionSound(skill.Audio);
        if (skill.IsAnimChar || skill.NameAnimCharStart == "")
        {
            figure.SetAnimation(Acts, skill.NameAnimChar, false);
            return;
        }
        figure.SetAnimation(Acts, skill.NameAnimCharStart, false);
        figure.AddAnimation(Acts, skill.NameAnimCharLoop, true);
        finish = skill.NameAnimChar;
        After(skill.Time, Finish, real: true);
    }

    void Finish() => MainMenuController.Instance.MyController?.skeletonController?.SetAnimation(Acts, finish, false);
}
