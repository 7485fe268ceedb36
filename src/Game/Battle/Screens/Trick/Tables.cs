/*
 * Gives the three wheels of the trick arena their properties and loaders. A property passes its
 * backing field by reference with a loader, and the loader names just the type, whose Table
 * attribute holds the path.
 */
namespace Game;

public partial class ObjectDataManager
{
    public SpinLuckyTrickModeData spinTrickModeData => Table(ref field, static from => from.LoadSpinTrickMode());
    public SpinDifficultMapData spinDifficultMapData => Table(ref field, static from => from.LoadSpinDiffMap());
    public SpinDifficultRewardData spinDifficultRewardData => Table(ref field, static from => from.LoadSpinDiffReward());
}

public sealed partial class LoadResourceController
{
    public SpinLuckyTrickModeData? LoadSpinTrickMode() => Load<SpinLuckyTrickModeData>();
    public SpinDifficultMapData? LoadSpinDiffMap() => Load<SpinDifficultMapData>();
    public SpinDifficultRewardData? LoadSpinDiffReward() => Load<SpinDifficultRewardData>();
}
