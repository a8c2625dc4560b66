namespace Tovana.Contents.Coding.C1265;

/// <summary>An answer that is touched, or on which the child holds its nose: it fills meanwhile.</summary>
public sealed class QuizObject : Component
{
    private const float CheckSeconds = 1.5f, Room = 250, Thing = 165;

    private Node _fill = null!;
    private float _targetInsideTime;

    /// <summary>What the answer adds to the result: 0 for the first thing that is named, 1 for the second.</summary>
    public int Index { get; private set; }

    public static QuizObject Add(Node parent, Picture picture, Color color, int index, int order)
    {
        var node = new Node(picture.Name, parent);
        node.Picture(Plate(Color.White), default, Room, order);
        var fill = node.Picture(Plate(color.Lighter(0.35f)), default, Room - 24, order + 1).Node;
        node.Picture(picture, default, Thing, order + 2);
        node.Area(new(Room));
        return node.Add<QuizObject>(answer => (answer._fill, answer.Index) = (fill, index));
    }

    public void ResetObject() => Fill(0);

    /// <summary>Fills while the nose is on it, and empties again without it; true when it is full.</summary>
    public bool CheckInsideObject(Vector3? nose)
    {
        var isInside = nose is { } place && Vector2.Distance(place.AsVector2(), Node.Position.AsVector2()) < Room / 2;
        Fill(Math.Clamp(_targetInsideTime + (isInside ? Game.Clock.Step : -Game.Clock.Step), 0, CheckSeconds));
        return _targetInsideTime >= CheckSeconds;
    }

    private void Fill(float seconds)
    {
        _targetInsideTime = seconds;
        _fill.LocalScale = new(seconds / CheckSeconds);
    }

    private static Picture Plate(Color color) => Picture.Draw($"plate {color}", 250, 250, p =>
    {
        p.Lift(Shape.Circle(112));
        p.Fill(Shape.Circle(112), color);
    });
}
