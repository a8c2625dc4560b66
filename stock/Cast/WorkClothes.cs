namespace Tovana.Stock;

/// <summary>Nobody stands bareheaded on a building site.</summary>
public static class WorkClothes
{
    /// <summary>Puts on a hard hat where one needs it.</summary>
    public static void DressFor(this ISkeletonView friend, Backdrop place)
    {
        if (place.Name == Backdrops.ConstructionSite.Name)
            friend.Wear(Things.HardHat());
    }
}
