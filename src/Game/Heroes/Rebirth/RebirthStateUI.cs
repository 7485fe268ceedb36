namespace Game;

/// <summary>A hero after so many rebirths: his title, and what the gods give him.</summary>
public sealed class RebirthStateUI : Component
{
    public SceneObject? gifts;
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
        gifts?.Place = new(0, levelRebirth > 0 && row.GetSkillLevel(3) == 0 ? -28 : 0, 0);
        for (var i = 0; i < listRebirthPassiveUI.Count; i++)
            listRebirthPassiveUI[i].Init(rebirths.GetGodPassive(i + 1), levelRebirth > 0 ? row.GetSkillLevel(i + 1) : 0);
    }
}

/// <summary>One of the gods' gifts. Before it is given there is nothing to tell.</summary>
public sealed class GodSkillView : Component
{
    public Label description = null!;

    public void Init(GodPassiveData data, int level)
    {
        Object.On = level > 0;
        if (level > 0) description.Text = $"[FFD95E]{NumberText.Level(level - 1)}[-]  {data.GetLocalize(level)}";
    }
}
