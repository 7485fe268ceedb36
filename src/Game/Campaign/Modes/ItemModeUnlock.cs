/*
 * Shows one closed feature as a row and, once selected, explains it in the shared description.
 * Init must come before OnSelect, as it hands over the rows among which the old selection is
 * cleared.
 */
namespace Game;

/// <summary>A feature that is still closed.</summary>
public sealed class ItemModeUnlock : Component
{
    public int spriteSizeWidth, spriteSizeHeight;
    public Button button = null!;
    public Toggle look = null!;
    public Picture icon = null!;
    public Label modeName = null!, levelUnlock = null!;

    /// <summary>One label for all rows.</summary>
    public Label description = null!;

    public DataUnlock data = new();
    ItemModeUnlock[] itemModes = [];

    public bool isSelect { get; private set; }

    public void Init(DataUnlock data, ItemModeUnlock[] rows)
    {
        this.data = data;
        itemModes = rows;
        modeName.Text = data.name;
        // Ids count from 0: map 0 and stage 4 are told as 1 and 5.
        levelUnlock.Text = Localize.Text("pass_stage_unlock_feature", data.mapId + 1, data.stageRequired + 1);
        icon.Sprite = data.spriteName;
        icon.SetNativeSizeSprite(spriteSizeWidth, spriteSizeHeight);
    }

    public void OnSelect()
    {
        foreach (var row in itemModes)
            if (row.isSelect) row.UnSelect();
        Choose(true);
        var told = UtilityGame.Format(data.Description, data.levelRequired);
        description.Text = ModeManager.AsksForLevel(data.id)
            ? $"{told}\n{Localize.Text("noti_level_condition_to_unlock_suvirval", data.levelRequired)}"
            : told;
    }

    public void UnSelect() => Choose(false);

    /// <summary>
    /// Keeps flag and toggle equal. OnSelect goes by the flag to find the row to clear.
    /// </summary>
    void Choose(bool chosen) => (isSelect, look.Value) = (chosen, chosen);
}
