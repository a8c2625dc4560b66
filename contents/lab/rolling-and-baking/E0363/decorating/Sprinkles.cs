namespace Tovana.Contents.Exp.E0363;

/// <summary>What is strewn on a cupcake. Sprinkles hold only on its cream, and never lie on others of their kind.</summary>
public sealed class Sprinkles : Component
{
    private const float Size = 24, Apart = 21, Spread = 20, Wiped = 36, LandSeconds = 0.25f, FallDepth = 1000, FallSeconds = 0.8f;
    private const int Order = 10;

    private readonly List<(Node Node, IReadOnlyList<Picture> Kind)> _lying = [];

    public Cupcake cupcake = null!;

    public int Count => _lying.Count;

    /// <summary>Lets one fall near a place in the world.</summary>
    public void Strew(Vector3 place, IReadOnlyList<Picture> looks)
    {
        var random = Game.Random;
        var spot = Node.ToLocal(place).AsVector2() + new Vector2(random.Range(-Spread, Spread), random.Range(-Spread, Spread));
        if (!Holds(spot) || _lying.Exists(other => other.Kind == looks && IsNear(other.Node, spot, Apart)))
            return;
        var sprinkle = Node.Picture(random.Pick(looks), spot, Size, Order).Node;
        sprinkle.LocalAngles = new(0, 0, random.Range(0f, 360));
        _lying.Add((sprinkle, looks));
        sprinkle.PopUp(LandSeconds, from: 1.5f);
    }

    /// <summary>Under other cream some lie no longer on anything: they fall.</summary>
    public void Settle()
    {
        foreach (var sprinkle in _lying.FindAll(one => !Holds(one.Node.LocalPosition.AsVector2())))
        {
            _lying.Remove(sprinkle);
            sprinkle.Node.MoveBy(new(0, -FallDepth), FallSeconds).Ease(Ease.InQuad).OnComplete(sprinkle.Node.Destroy);
        }
    }

    /// <summary>Takes away what lies at a place in the world.</summary>
    public void Wipe(Vector3 place)
    {
        var spot = Node.ToLocal(place).AsVector2();
        foreach (var sprinkle in _lying.FindAll(other => IsNear(other.Node, spot, Wiped)))
        {
            _lying.Remove(sprinkle);
            sprinkle.Node.Destroy();
        }
    }

    private bool Holds(Vector2 spot) => cupcake.Cream is { } cream && CupcakePictures.ShapeOf(cream).Contains(spot);

    private static bool IsNear(Node sprinkle, Vector2 spot, float distance) => Vector2.Distance(sprinkle.LocalPosition.AsVector2(), spot) < distance;
}
