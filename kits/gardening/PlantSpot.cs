namespace Tovana.Modules.Gardening;

/// <summary>Takes what the child gives to a plant, as long as the plant can change by it.</summary>
public sealed class PlantSpot : DropPlace
{
    public GrowingPlant Plant { get; private set; } = null!;

    /// <param name="parent">The stage.</param>
    /// <param name="plant">The plant.</param>
    /// <param name="level">What changes by what it is given: by how many steps it has grown, or how many fruits it bears.</param>
    /// <param name="size">The area around it that takes things.</param>
    public static PlantSpot Add(Node parent, GrowingPlant plant, Func<GrowingPlant, int> level, Vector2 size)
    {
        var node = new Node($"spot of {plant.Node.Name}", parent) { LocalPosition = plant.Node.LocalPosition };
        node.Area(size, new(0, size.Y / 2));
        return node.Add<PlantSpot>(spot =>
        {
            (spot.Plant, spot.Spot) = (plant, null);
            spot.Takes = piece => piece is GardenHelp help && (help.Grows ? level(plant) < PlantKind.Steps : level(plant) > 1);
            // Nobody is asked to let pests eat.
            spot.Wants = piece => piece is GardenHelp { Grows: true } && spot.Takes(piece);
        });
    }
}
