namespace Game;

/// <summary>Frequent questions, and where else players find help.</summary>
public sealed class ControlUIContactUs : AnimatorPanel
{
    public SceneObject btnFanpage = null!, btnGroup = null!;

    protected override void OnOpen()
    {
        btnFanpage.On = FBManager.Instance.Fanpage != "";
        btnGroup.On = FBManager.Instance.Group != "";
    }

    public void OnClickGotoFacebookFanpage() => FBManager.Instance.LikeFB();
    public void OnClickGotoFacebookGroup() => FBManager.Instance.JoinGroupFB();
}

/// <summary>One question. A press opens its answer.</summary>
public sealed class ItemProblem : Component
{
    public string keyTitle = "", keyAnswer = "";

    public void OnClickProblem()
    {
        // Over a fight there is no menu.
        var answer = Navigator.GetPanelControl<ControlUIQAndA>(TypeWindowInMainMenu.QAndA);
        answer?.OpenOver(window => window.FillData(Localize.Text(keyTitle), Localize.Text(keyAnswer)));
    }
}

public sealed class ControlUIQAndA : AnimatorPanel
{
    public Label question = null!, answer = null!;

    public void FillData(string question, string answer) => (this.question.Text, this.answer.Text) = (question, answer);
}
