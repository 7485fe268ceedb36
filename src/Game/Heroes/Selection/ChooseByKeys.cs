namespace Game;

/// <summary>Keys, stick and pad move the choice of a group to its neighbours.</summary>
public sealed class ChooseByKeys : Component
{
    public string before = "Horizontal-", after = "Horizontal+";

    /// <summary>Holds the members of the group, in order.</summary>
    public SceneObject group = null!;

    protected override void OnFrame(float dt)
    {
        var step = Controls.Pressed(after) ? 1 : Controls.Pressed(before) ? -1 : 0;
        if (step == 0 || !PopupManager.Instance.IsAllPopupClose()) return;
        var members = group.AllBelow<ItemEquip>();
        var next = members.FindIndex(member => member.isEquip) + step;
        if ((uint)next < (uint)members.Count) members[next].ButtonEquip();
    }
}
