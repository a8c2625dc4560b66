namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>A thing to choose from the tray.</summary>
/// <param name="ObjectType">The number by which the lecture keeps it.</param>
/// <param name="OutlineSprite">How it looks in the tray.</param>
/// <param name="Make">Makes one in the landscape.</param>
public sealed record ObjectPair(int ObjectType, Picture OutlineSprite, Func<PlavoPlacementObject> Make)
{
    /// <summary>How many there are; as many as the child likes, unless it is set.</summary>
    public int Count { get; init; } = int.MaxValue;
}
