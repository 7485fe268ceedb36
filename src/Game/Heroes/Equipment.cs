namespace Game;

/// <summary>The looks of one piece of gear.</summary>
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

    /// <summary>Past the last look it is the last one.</summary>
    public string GetLinkSkeleton(int skeletonId)
    {
        if (skeletonId < looks.Count) return looks[skeletonId].Skeleton;
        Log.Error($"Equip link skeleton is not exist: {skeletonId}");
        return looks[^1].Skeleton;
    }
}

/// <summary>One look: its icon, and the skin that shows it on the figure.</summary>
public sealed record EquipmentLink(string Icon, string Skeleton);
