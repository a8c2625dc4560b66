namespace Tovana.Contents.Coding.C1165;

/// <summary>A large bulb that hangs over the stage, dark until somebody touches the cord that switches it on.</summary>
public sealed class StageLamp : Component
{
    private const float Height = 190, PullSeconds = 0.3f;

    /// <summary>Far enough below the hot glass.</summary>
    private static readonly Vector2 s_knob = new(0, -215);

    private static readonly Color s_off = Color.Rgb(0x8C8AA6);

    private static readonly Picture s_cord = Picture.Draw("lamp cord", 20, 500, static p => p.Fill(Craft.Box(0, 0, 12, 500), Color.Rgb(0x3B3A5A)));

    private static readonly Picture s_pull = Picture.Draw("pull cord", 80, 300, static p =>
    {
        p.Fill(Craft.Box(0, 60, 7, 180), Color.Rgb(0xF3E4D0));
        p.Solid(Shape.Circle(new(0, -30), 32), Colors.Red, 8);
    });

    private static readonly Picture s_light = Picture.Draw("lamp light", 620, 620, static p =>
    {
        for (var i = 3; i > 0; i--)
            p.Fill(Shape.Circle(100 * i), Color.Rgb(0xFFF0A0, 0.22f));
    });

    /// <summary>What is touched: its knob hangs below the lamp.</summary>
    public Node cord = null!;

    private SpriteRenderer _bulb = null!;
    private Node _light = null!;

    public static StageLamp Add(Node parent, Vector2 at, int order)
    {
        var node = new Node("lamp", parent) { LocalPosition = new(at, 0) };
        node.Picture(s_cord, new(0, 330), order: order);
        var glass = new Node("glass of the lamp", node);
        var light = glass.Picture(s_light, default, order: order + 1).Node;
        light.IsSwitchedOn = false;
        var bulb = glass.Picture(Pictures.Get("light bulb"), default, Height, order + 2);
        // It hangs from its socket.
        bulb.Node.LocalAngles = new(0, 0, 180);
        bulb.Color = s_off;
        var cord = node.Picture(s_pull, s_knob, order: order + 1).Node;
        cord.Area(new(190, 200));
        return node.Add<StageLamp>(lamp => (lamp.cord, lamp._bulb, lamp._light) = (cord, bulb, light));
    }

    public void SwitchOn()
    {
        _bulb.Color = Color.White;
        _light.IsSwitchedOn = true;
        _light.PopUp();
        cord.PunchPlace(new(0, -30), PullSeconds);
        Node.PunchTurn(8, 1.2f);
    }
}
