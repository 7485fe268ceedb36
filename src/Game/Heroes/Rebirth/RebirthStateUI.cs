namespace Game;

/// <summary>A hero after so many rebirths: his title, and what the gods give him.</summary>
public sealed class RebirthStateUI : Component
{
    public SceneObject gifts = null!;
    public Label titleRebirth = null!, levelText = null!;

    /// <summary>One shines for each rebirth.</summary>
    public Picture[] stars = [];

    /// <summary>By passive, from the first.</summary>
    public List<GodSkillView> listRebirthPassiveUI = [];

    public void Init(string name, int level, int levelRebirth)
    {
        var rebirths = ObjectDataManager.Instance.rebirthData;
        var row = rebirths.GetRebirthLeveData(levelRebirth);
        levelText.Text = NumberText.Level(level - 1);
        titleRebirth.Text = levelRebirth > 0 ? Localize.Text(row.title) : "";
        for (var i = 0; i < stars.Length; i++) stars[i].Sprite = i < levelRebirth ? "star_full" : "star_empty";
        for (var i = 0; i < listRebirthPassiveUI.Count; i++)
            listRebirthPassiveUI[i].Init(rebirths.GetGodPassive(i + 1), levelRebirth > 0 ? row.GetSkillLevel(i + 1) : 0);
    }
}

/// <summary>One of the gods' gifts. What is still to come keeps its secret.</summary>
public sealed class GodSkillView : Component
{
    public SceneObject lockSkill = null!, iconSkill = null!;
    public Label description = null!;

    public void Init(GodPassiveData data, int level)
    {
        iconSkill.On = level > 0;
        lockSkill.On = !iconSkill.On;
        description.Text = $"[{(level > 0 ? "FFD95E" : "FF8A72")}]{NumberText.Level(level - 1)}[-]  {(level > 0 ? data.GetLocalize(level) : "???")}";
    }
}
