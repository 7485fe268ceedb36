/*
 * Fills the labels with the name, kind, level and three stats of the hero at the chosen place, at
 * start and on either notice.
 */
namespace Game;

/// <summary>Who the chosen hero is, and how strong.</summary>
public sealed class ControlInfoPlayer : Component
{
    public Label namePlayer = null!, nameCharacter = null!, damagePlayer = null!, defensePlayer = null!, healthPlayer = null!;

    protected override void OnStarted()
    {
        SelectCharacterData.Instance.dataPlayer.changeIndex.Add(UpdateInfo);
        // When the hero at place 0 is deleted, the next one moves into that same place.
        SelectCharacterManager.Instance.changeData.Add(UpdateInfo);
        UpdateInfo();
    }

    public void UpdateInfo()
    {
        var place = SelectCharacterData.Instance.dataPlayer.Index;
        // The place must lie in the list; a deletion sets it to 0 before changeData is sent.
        var slot = SelectCharacterManager.Instance.dataCreatePlayerInfos[place];
        // Without stats the labels keep their old text.
        if (Hub.GetHeroStat(place) is not { } stats)
        {
            Log.Error("Stats can't be null");
            return;
        }
        namePlayer.Text = slot.Name;
        nameCharacter.Text = $"{ObjectDataManager.Instance.GetHero(slot.idPlayer).Name}   {NumberText.Level(slot.LvPlayer)}";
        damagePlayer.Text = $"{stats[StatType.PhysicalDamage]}";
        defensePlayer.Text = $"{stats[StatType.PhysicalDefense]}";
        healthPlayer.Text = $"{stats[StatType.Health]}";
    }
}
