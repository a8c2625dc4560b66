namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>A part of a landscape in which things are different: the sea, a pool, a pond. It knows who stands in it.</summary>
public sealed class LandPlace : Component
{
    /// <summary>Its edge, seen from its node.</summary>
    public Shape Outline { get; set; } = null!;

    /// <summary>Whoever stands in it now.</summary>
    public IEnumerable<PlavoPlacementObject> Guests => Game.Scenes.FindAll<PlavoPlacementObject>(Among.Active).Where(thing => Holds(thing.Node.Position));

    /// <summary>Whether somebody with their feet here stands in it.</summary>
    public bool Holds(Vector3 feet)
    {
        var place = Node.ToLocal(feet);
        return Outline.Contains(new(place.X, place.Y));
    }
}
