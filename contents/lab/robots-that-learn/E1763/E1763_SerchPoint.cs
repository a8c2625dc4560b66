namespace Tovana.Contents.Exp.E1763;

/// <summary>A place on the map where somebody swims. It sends out rings until it is touched.</summary>
public sealed class E1763_SerchPoint : Component
{
    private const float Size = 150, RingSeconds = 1.4f;

    private static readonly Picture
        s_point = Picture.Draw("search point", Size, Size, static p =>
        {
            p.Fill(Shape.Circle(58), Color.White);
            p.Fill(Shape.Circle(48), Colors.Red);
            p.Draw(Pictures.Get("magnifying-glass-tilted-left"), Rect.Around(default, new(62)));
        }),
        s_ring = Picture.Draw("ring of a search point", Size, Size, static p => p.Stroke(Shape.Circle(66), Colors.Red, 10));

    private Node _ring = null!;

    public eSeaType SeaType { get; private set; }

    public static E1763_SerchPoint Add(Node map, eSeaType sea, Vector2 at)
    {
        var point = map.Picture(s_point, at, order: 10).Node;
        point.Area(new(Size));
        point.IsSwitchedOn = false;
        return point.Add<E1763_SerchPoint>(own => (own.SeaType, own._ring) = (sea, point.Picture(s_ring, default, order: 9).Node));
    }

    public void StartPointAni()
    {
        Node.IsSwitchedOn = true;
        Node.PopUp();
        Ring().Forget();
    }

    private async Task Ring()
    {
        while (Node.IsSwitchedOn)
        {
            _ring.LocalScale = Vector3.One;
            _ring.Get<SpriteRenderer>()!.FadeTo(0, RingSeconds).From(1);
            if (await _ring.ScaleTo(2, RingSeconds).Finished(Lifetime.Token).Quietly())
                return;
        }
    }
}
