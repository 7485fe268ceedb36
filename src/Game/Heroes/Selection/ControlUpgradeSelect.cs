/*
 * Passes the hero at the chosen place to the inherited Show, at start and on either notice.
 */
namespace Game;

/// <summary>What the chosen hero has on.</summary>
public sealed class ControlUpgradeSelect : InfoItem
{
    protected override void OnStarted()
    {
        SelectCharacterData.Instance.dataPlayer.changeIndex.Add(UpdateInfo);
        SelectCharacterManager.Instance.changeData.Add(UpdateInfo);
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        var slots = SelectCharacterManager.Instance.dataCreatePlayerInfos;
        // A place outside the list, such as -1, finds no hero, and the cells keep what they
        // showed.
        if (slots.ElementAtOrDefault(SelectCharacterData.Instance.dataPlayer.Index) is { } slot) Show(slot);
    }
}
