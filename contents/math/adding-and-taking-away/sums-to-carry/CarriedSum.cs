namespace Tovana.Contents.Math.SumsToCarry;

/// <summary>Somebody with a sum, who belongs to the place with the answer.</summary>
public class CarriedSum : Component
{
    public LoosePiece piece = null!;
    public SkeletonRenderer figure = null!;
    public Formula formula = null!;
    public int number;

    /// <summary>A place that takes whoever has this answer.</summary>
    public static DropPlace Place(Node node, int number, Vector2 spot) =>
        node.Add<DropPlace>(place => (place.Takes, place.Spot) = (piece => piece.Node.Get<CarriedSum>()?.number == number, _ => spot));
}
