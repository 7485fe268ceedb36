/*
 * Joins the power-ups and the three wheels of the trick arena to the game's data. Each table
 * property passes its backing field and a loader to Table. The loaders here give Load a folder and
 * a file name, with the folders taken from ResourcesFolderPath, so a renamed data file has to be
 * renamed here too.
 */
using static Game.ResourcesFolderPath;

namespace Game;

public partial class ObjectDataManager
{
    public DataPowerUps powerupData => Table(ref field, static from => from.LoadPowerUp());
    /// <summary>
    /// Falls back to an empty list when there is no table.
    /// </summary>
    public List<CSVDataPowerUp> listDataPowerUp => powerupData?.listDataPowerUp ?? [];
    public SpinLuckyTrickModeData spinTrickModeData => Table(ref field, static from => from.LoadSpinTrickMode());
    public SpinDifficultMapData spinDifficultMapData => Table(ref field, static from => from.LoadSpinDiffMap());
    public SpinDifficultRewardData spinDifficultRewardData => Table(ref field, static from => from.LoadSpinDiffReward());
}

public sealed partial class LoadResourceController
{
    public DataPowerUps? LoadPowerUp() => Load<DataPowerUps>(FORDER_DATA, "PowerUpsData");
    public SpinLuckyTrickModeData? LoadSpinTrickMode() => Load<SpinLuckyTrickModeData>(FORDER_TRICKMODE, "SpinLuckyTrickModeData");
    public SpinDifficultMapData? LoadSpinDiffMap() => Load<SpinDifficultMapData>(FORDER_TRICKMODE, "SpinDifficultMapData");
    public SpinDifficultRewardData? LoadSpinDiffReward() => Load<SpinDifficultRewardData>(FORDER_TRICKMODE, "SpinDifficultRewardData");
}
