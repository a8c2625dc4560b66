namespace Tovana.Contents.Exp.E1061;

/// <summary>A large bag. What is in it looks out, until it is closed.</summary>
public sealed class TravelBag : Component
{
    /// <summary>So many things can be seen in it.</summary>
    public const int Room = 8;

    /// <summary>How high they are in it.</summary>
    public const float ThingHeight = 108;

    private const float Width = 470, Height = 270, Rim = 118, Apart = 98, SinkSeconds = 0.4f, CloseSeconds = 0.6f, OpenSeconds = 0.35f;
    private const int InFront = 5, BackOrder = 20, ThingOrder = 30, FrontOrder = 60;

    private readonly List<Node> _things = [];
    private Node _lid = null!;
    private int _packed;

    internal static TravelBag Add(Node stage, Vector2 at)
    {
        var node = new Node("bag", stage) { LocalPosition = new(at, 0) };
        node.Picture(s_back, new(0, Rim), order: BackOrder);
        node.Picture(s_front, default, order: FrontOrder);
        // Whatever reaches over its edge hops in.
        node.Area(new Vector2(Width, 350) + new Vector2(E1061_BagReady.ThingHeight), new(0, 50));
        return node.Add<TravelBag>(bag => bag._lid = node.Picture(s_lid, new(0, Rim), order: FrontOrder + 1).Node);
    }

    /// <summary>Where the next thing comes to lie: five in front, the others behind them. When all is full, it takes the last place.</summary>
    public Vector2 NextSpot => SpotOf(Math.Min(_packed, Room - 1));

    /// <summary>Something stays in it from now on.</summary>
    public void Keep(Picture look)
    {
        if (_packed >= Room)
        {
            _things[^1].Destroy();
            _things.RemoveAt(_things.Count - 1);
        }
        var order = ThingOrder + (_packed < InFront ? InFront : 0);
        _things.Add(Node.Picture(look, NextSpot, ThingHeight, order).Node);
        _packed++;
    }

    /// <summary>The lid goes back.</summary>
    public void Open() => _lid.ScaleTo(new Vector3(1, 0, 1), OpenSeconds).Ease(Ease.InQuad).OnComplete(() => _lid.IsSwitchedOn = false);

    /// <summary>All sinks in, and the lid comes down.</summary>
    public async Task Close(CancellationToken token)
    {
        foreach (var thing in _things)
            thing.MoveBy(new(0, -Rim), SinkSeconds).Ease(Ease.InQuad);
        await Wait.Seconds(SinkSeconds, token);
        (_lid.IsSwitchedOn, _lid.LocalScale) = (true, Vector3.One);
        _lid.PopUp(CloseSeconds);
        await Wait.Seconds(CloseSeconds, token);
    }

    private static Vector2 SpotOf(int i) => i < InFront ? new((i - 2) * (Apart - 12), Rim + 34) : new((i - InFront - 1) * Apart, Rim + 84);

    private static readonly Color s_cloth = Color.Rgb(0x3FA796), s_leather = Color.Rgb(0xB97A4B);

    private static readonly Picture s_front = Picture.Draw("front of a bag", Width + 20, Height, static p =>
    {
        var front = Shape.Draw(static o => o.Move(-216, 118).Curve(0, 96, 216, 118).Curve(232, 0, 222, -100).Curve(218, -128, 190, -128).Line(-190, -128).Curve(-218, -128, -222, -100).Curve(-232, 0, -216, 118).Close());
        p.Solid(front, s_cloth, 14);
        p.Within(front, static p => p.Fill(Craft.Box(0, -112, 480, 52), s_leather));
        p.Solid(Craft.Box(0, -14, 210, 110, 22), s_cloth.Lighter(0.18f), 7);
        p.Fill(Craft.Box(0, 26, 210, 30, 12), s_leather);
        p.Fill(Craft.Box(0, 14, 26, 34, 8), Colors.Yellow);
    });

    /// <summary>Its inside is dark, and a handle stands behind it.</summary>
    private static readonly Picture s_back = Picture.Draw("back of a bag", Width + 20, 260, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(-110, 10).Curve(-100, 120, 100, 120, 110, 10)), s_leather, 20);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 2), new(432, 62))), s_cloth.Darker(0.45f));
    });

    private static readonly Picture s_lid = Picture.Draw("lid of a bag", Width + 20, 160, static p =>
    {
        p.Solid(Shape.Draw(static o => o.Move(-222, -34).Curve(-214, 52, 0, 60).Curve(214, 52, 222, -34).Curve(0, -62, -222, -34).Close()), s_cloth.Darker(0.08f), 10);
        foreach (var x in new[] { -110, 110 })
        {
            p.Solid(Craft.Box(x, -14, 40, 100, 10), s_leather, 6);
            p.Fill(Craft.Box(x, -40, 26, 20, 5), Colors.Yellow);
        }
    });
}
