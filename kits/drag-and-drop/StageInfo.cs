namespace Tovana.Modules.DragAndDrop.Scripts;

/// <summary>What can be carried in a stage, and where it belongs: what <see cref="DropPlace.Takes"/> says.</summary>
public sealed record StageInfo(IReadOnlyList<DraggableObject> DragObjects, IReadOnlyList<DropPlace> DropPlaces)
{
    /// <summary>Whether all places are full.</summary>
    public bool IsComplete => DropPlaces.All(static place => !place.IsFree);

    /// <summary>Where a piece belongs now; null for a wrong one.</summary>
    public DropPlace? FindDropPlace(DraggableObject piece) => DropPlaces.FirstOrDefault(place => place.IsFree && place.Takes(piece));
}
