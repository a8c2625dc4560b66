/*
 * Builds a hanging bulb from a cord, a glow and a glass, and lights it on request. Add creates the
 * nodes in their dark state and hands the bulb and the glow to the component, which SwitchOn then
 * changes.
 */
namespace Tovana.Contents.Coding.C1165;

/// <summary>A large bulb that hangs over the stage, dark at first.</summary>
public sealed class StageLamp : Component
{
    private const float Height = 190;

    private static readonly Color s_off = Color.Rgb(0x8C8AA6);

    private static readonly Picture s_cord = Picture.Draw("lamp cord", 20, 500, static p => p.Fill(Craft.Box(0, 0, 12, 500), Color.Rgb(0x3B3A5A)));

    private static readonly Picture s_light = Picture.Draw("lamp light", 620, 620, static p =>
    {
        // The discs overlap, so the glow is strongest in the middle: about 0.22 at the rim, 0.39
        // further in and 0.53 where all three lie.
        for (var i = 3; i > 0; i--)
            p.Fill(Shape.Circle(100 * i), Color.Rgb(0xFFF0A0, 0.22f));
    });

    private SpriteRenderer _bulb = null!;
    private Node _light = null!;

    public static StageLamp Add(Node parent, Vector2 at, int order)
    {
        var node = new Node("lamp", parent) { LocalPosition = new(at, 0) };
        // The cord reaches down to y = 80 and the bulb up to 95, so the bulb hides its end.
        node.Picture(s_cord, new(0, 330), order: order);
        var glass = new Node("glass of the lamp", node);
        var light = glass.Picture(s_light, default, order: order + 1).Node;
        light.IsSwitchedOn = false;
        var bulb = glass.Picture(Pictures.Get("light bulb"), default, Height, order + 2);
        // It hangs from its socket.
        bulb.Node.LocalAngles = new(0, 0, 180);
        bulb.Color = s_off;
        return node.Add<StageLamp>(lamp => (lamp._bulb, lamp._light) = (bulb, light));
    }

    public void SwitchOn()
    {
        // White as a tint lets the picture show its own colours again.
        _bulb.Color = Color.White;
        _light.IsSwitchedOn = true;
        _light.PopUp();
        Node.PunchTurn(8, 1.2f);
    }
}
