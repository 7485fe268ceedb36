namespace Game;

/// The looks of one piece of gear.
[Asset]
public sealed class Equipment(List<EquipmentLink> looks)
{
    public List<EquipmentLink> ListEquipmentLink => looks;

    public string GetLinkIcon(int iconId)
    {
        if (iconId < looks.Count) return looks[iconId].Icon;
        Log.Error($"Equip link icon is not exist: {iconId}");
        return "";
    }

    /// Past the last look it is the last one.
    public string GetLinkSkeleton(int skeletonId)
    {
        if (skeletonId < looks.Count) return looks[skeletonId].Skeleton;
        Log.Error($"Equip link skeleton is not exist: {skeletonId}");
        return looks[^1].Skeleton;
    }
}

/// One look: its icon, and the skin that shows it on the figure.
public sealed record EquipmentLink(string Icon, string Skeleton);
