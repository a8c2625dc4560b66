namespace Tovana.Contents.Math.MN640;

/// <summary>A truck with a number, and as many things on it. It looks to the middle of the road.</summary>
public sealed class MN640_Truck : Component
{
    private const float Size = 1.18f, FarAway = 1500, RowHeight = 0.66f, Sunk = 0.24f, PlateBelow = 152, PlateHeight = 132;

    /// <summary>How much of its room a thing fills, so that one can count them.</summary>
    private const float Filled = 0.9f;

    private const int Order = 20, Few = 5, VeryFew = 2;

    public SkeletonRenderer truckSkelAnim = null!;
    public ParticleSystem smogEffect = null!;

    /// <summary>Shines around its number as long as it can be touched.</summary>
    public SpriteRenderer ring = null!;

    public int count;

    /// <summary>1 on the left side, where it looks to the right; -1 on the right one.</summary>
    private int _way;
    private Vector3 _ready;

    /// <param name="most">What the fuller one of both trucks carries: things are as large as both have room for them.</param>
    public static MN640_Truck Add(Node parent, int count, int most, string thing, string color, Vector2 at)
    {
        var way = -MathF.Sign(at.X);
        var node = new Node($"truck {count}", parent) { LocalPosition = new(at, 0) };
        node.Area(new(680, 520), new(0, 210));
        var truck = node.Add<MN640_Truck>(own => (own.count, own._way, own._ready) = (count, way, new(at, 0)));
        var figure = truck.truckSkelAnim = node.Figure(Vehicles.Get("truck"), Vector2.Zero, Size, Order);
        figure.Node.LocalScale = new(way, 1, 1);
        figure.Skeleton.SetSkin(color);
        truck.smogEffect = node.Effect(Particles.Smoke, at: new(-way * 270, 50));

        var bed = figure.Skeleton.PlaceOf(figure.Data!.FindBone("hand")).Translation * Size;
        var (size, inRow) = most switch { <= VeryFew => (150f, 2), <= Few => (100, 3), _ => (68, 5) };
        var (rows, height) = ((count + inRow - 1) / inRow, size * RowHeight);
        foreach (var place in Arrange.Rows(count, rows, new(size, height)))
            node.Picture(Pictures.Get(thing), new Vector2((bed.X * way) + place.X, bed.Y - 52 + (size * ((0.5f * Filled) - Sunk)) + place.Y + ((rows - 1) * height / 2)), size * Filled, Order - 1);
        truck.ring = node.Picture(Things.Halo(170, 120, 26), new(bed.X * way, bed.Y - PlateBelow), order: Order);
        truck.ring.Color = Color.White.WithAlpha(0);
        node.Picture(s_plate, new(bed.X * way, bed.Y - PlateBelow), PlateHeight, Order + 1);
        node.Words($"{count}", new(bed.X * way, bed.Y - PlateBelow), 104, Colors.Ink, Order + 2);
        return truck;
    }

    public void HideBehindEdge() => Node.LocalPosition = _ready - new Vector3(_way * FarAway, 0, 0);

    /// <summary>Drives in, and brakes.</summary>
    public async Task Come(float seconds)
    {
        truckSkelAnim.State.Set(0, "move", loop: true);
        smogEffect.PlayOnce(seconds: 0.8f);
        await Node.MoveLocalTo(_ready, seconds).Ease(Ease.OutQuad).Finished(Lifetime.Token);
        Stop();
    }

    public void Stop() => truckSkelAnim.State.PlayOnce("stop");

    /// <summary>Backs away, to where it came from.</summary>
    public void LoseMove(float seconds)
    {
        truckSkelAnim.State.Set(0, "back", loop: true);
        smogEffect.PlayOnce(seconds: 0.8f);
        Node.MoveLocalXTo(_ready.X - (_way * FarAway), seconds).Ease(Ease.InCubic);
    }

    /// <summary>The road is free: it drives all the way along.</summary>
    public void WinMove(float seconds)
    {
        truckSkelAnim.State.Set(0, "move", loop: true);
        smogEffect.PlayOnce();
        Node.MoveLocalXTo(_ready.X + (_way * 2 * FarAway), seconds).Ease(Ease.InCubic);
    }

    private static readonly Picture s_plate = Picture.Draw("number plate", 200, 150, static p =>
    {
        p.Solid(Craft.Box(0, 0, 190, 140, 24), Colors.Cream, 9);
        p.Stroke(Craft.Box(0, 4, 168, 112, 15), Color.Rgb(0xE2D3B4), 5);
    });
}
