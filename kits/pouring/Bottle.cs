namespace Tovana.Modules.Pouring;

/// <summary>A bottle that the child carries to a glass. It stands on its place.</summary>
public sealed class Bottle : LoosePiece
{
    /// <summary>So high a full bottle is filled.</summary>
    private const float Full = 0.74f;

    private const float PourLean = 112, TipSeconds = 0.6f;
    private const int OrderWhilePouring = 500;

    private Liquid _liquid = null!;
    private SortingGroup _group = null!;
    private float _lean;

    public BottleLook Look { get; private set; } = null!;

    /// <summary>Its picture, without what is in it.</summary>
    public SpriteRenderer Glass { get; private set; } = null!;

    /// <summary>How much is left in it.</summary>
    public float Amount { get; private set; }

    public static Bottle Add(Node parent, BottleLook look, Vector2 at, int order)
    {
        var node = new Node("bottle", parent) { LocalPosition = new(at, 0) };
        node.Area(new(MathF.Max(look.Width + 30, 110), look.Height + 20), new(0, look.Height / 2));
        var bottle = node.Add<Bottle>();
        bottle.Build(look, order);
        return bottle;
    }

    /// <summary>Flies up and leans over, until its mouth is at a place.</summary>
    internal Task Tip(Vector3 mouth, CancellationToken token)
    {
        _group.SortingOrder += OrderWhilePouring;
        var angle = PourLean * MathF.PI / 180;
        // Its foot is where the mouth is, minus its length in that direction.
        return Turn(mouth + (new Vector3(MathF.Sin(angle), -MathF.Cos(angle), 0) * Look.Height), PourLean, token);
    }

    /// <summary>Stands upright again, where it is.</summary>
    internal async Task Rise(CancellationToken token)
    {
        await Turn(Node.Position, 0, token);
        _group.SortingOrder -= OrderWhilePouring;
    }

    internal Task Empty(float amount, float seconds, CancellationToken token) =>
        Tween.Value(() => Amount, Hold, MathF.Max(0, Amount - amount), seconds).On(Node).Finished(token);

    private Task Turn(Vector3 to, float lean, CancellationToken token)
    {
        var (from, start) = (Node.Position, _lean);
        return Tween.Between(0, 1, TipSeconds, done =>
        {
            Node.Position = Vector3.Lerp(from, to, done);
            _lean = start + ((lean - start) * done);
            Node.LocalAngles = new(0, 0, _lean);
            Hold(Amount);
        }).On(Node).Ease(Ease.InOutQuad).Finished(token);
    }

    private void Hold(float amount)
    {
        Amount = amount;
        _liquid.Fill(Full * amount / Look.Holds, _lean);
    }

    private void Build(BottleLook look, int order)
    {
        Look = look;
        _group = Node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        var middle = new Vector2(0, look.Height / 2);
        var inside = look.Outline(isInside: true);
        _liquid = Liquid.Add(Node, inside, middle, inside.Bounds, look.Drink, 1);
        Glass = Node.Picture(look.Draw(), middle, order: 3);
        Hold(look.Holds);
    }
}
