namespace Tovana.Contents.Exp;

/// <summary>A pen for one kind of animal. Three fit in; whoever comes jumps over the fence, and is glad to be home.</summary>
public sealed class Pen : SortPlace
{
    /// <summary>How wide it is in front, and how large animals are in it beside those before it.</summary>
    public const float Width = 440, Inside = 0.8f;

    private const float JumpSeconds = 0.7f, JumpHeight = 170, AppearSeconds = 0.95f;
    private const int FrontOrder = 9;

    /// <summary>From the back to the front, so that nobody hides somebody else.</summary>
    private static readonly Vector2[] s_spots = [new(-105, 34), new(95, 8), new(-30, -38)];

    private int _order, _inside;

    public FarmKind Kind { get; private set; } = null!;

    /// <summary>Where the next one comes to stand.</summary>
    public Vector3 NextSpot => Node.ToWorld(new Vector3(s_spots[_inside % s_spots.Length], 0));

    /// <param name="at">The middle of its ground.</param>
    /// <param name="order">It takes this one and the nine above it.</param>
    public static Pen Add(Node parent, FarmKind kind, Vector2 at, Color wood, int order)
    {
        var node = new Node($"pen {kind.Name}", parent) { LocalPosition = new(at, 0) };
        node.Picture(Things.Pen(wood, Width, Depth.Back), default, order: order);
        node.Picture(Things.Pen(wood, Width, Depth.Front), default, order: order + FrontOrder);
        node.Area(new(Width, 300), new(0, 60));
        return node.Add<Pen>(pen => (pen.Kind, pen._order) = (kind, order));
    }

    public override async Task TakeIn(Node thing)
    {
        if (thing.Get<LoosePiece>() is { } piece && piece.Place == this)
        {
            // Who was carried over the fence is there at once, between its boards.
            piece.PutDown();
            Settle(thing.Get<FarmAnimal>()!);
            thing.PopUp(AppearSeconds, from: 0.9f);
            return;
        }
        thing.ScaleTo(Inside, JumpSeconds);
        await thing.JumpTo(NextSpot, JumpHeight, JumpSeconds).Finished(Lifetime.Token);
        Settle(thing.Get<FarmAnimal>()!);
    }

    /// <summary>Whoever has come over the fence, by itself or in somebody's hand, lives here from now on.</summary>
    public void Settle(FarmAnimal animal)
    {
        (animal.Node.Position, animal.Node.LocalScale) = (NextSpot, new(Inside, Inside, 1));
        animal.Figure.SortingOrder = _order + 1 + (2 * _inside++);
        animal.Answer();
    }
}
