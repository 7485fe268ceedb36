namespace Game;

/// <summary>Frequent questions, and where else players find help.</summary>
public sealed class ControlUIContactUs : AnimatorPanel
{
    public SceneObject btnFanpage = null!, btnGroup = null!;

    protected override void OnOpen()
    {
        btnFanpage.On = FBManager.Instance.Fanpage != "";
        btnGroup.On = FBManager.Instance.GroupFacebookId != "";
    }

    public void OnClickGotoFacebookFanpage() => FBManager.Instance.LikeFB();
    public void OnClickGotoFacebookGroup() => FBManager.Instance.JoinGroupFB();
}

/// <summary>One question. A press opens its answer.</summary>
public sealed class ItemProblem : Component
{
    public string keyTitle = "", keyQuestion = "", keyAnswer = "";

    public void OnClickProblem()
    {
        // Over a fight there is no menu.
        var answer = Navigator.GetPanelControl<ControlUIQAndA>(TypeWindowInMainMenu.QAndA);
        answer?.OpenOver(window => window.FillData(Localize.Text(keyTitle), Localize.Text(keyQuestion), Localize.Text(keyAnswer)));
    }
}

public sealed class ControlUIQAndA : AnimatorPanel
{
    public Label title = null!, question = null!, answer = null!;

    public void FillData(string title, string question, string answer) =>
        (this.title.Text, this.question.Text, this.answer.Text) = (title, question, answer);

    /// <summary>There is nothing to lose here, so a press beside the window closes it, too.</summary>
    public void OnClickOutSide() => Close();
}
