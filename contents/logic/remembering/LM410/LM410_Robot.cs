namespace Tovana.Contents.Logic.LM410;

/// <summary>A robot that holds up a lamp. Without a colour it is dark.</summary>
public sealed class LM410_Robot : Component
{
    private const float LampHeight = 150;

    private static readonly Color s_dark = Color.Rgb(0xB9BFCC);

    public SkeletonRenderer spine = null!;

    public static LM410_Robot Add(Node parent, Color metal, Vector2 at, float height, int order)
    {
        var data = Cast.Of(Guests.LookOf("robot") with { Shirt = metal });
        var spine = parent.Figure(data, at, height: height, order: order);
        spine.Node.Area(spine.LocalBounds.Size, spine.LocalBounds.Center);
        var robot = spine.Node.Add<LM410_Robot>(own => own.spine = spine);
        robot.Light(null);
        return robot;
    }

    /// <summary>Comes out of nothing.</summary>
    public void Appear()
    {
        Node.IsSwitchedOn = true;
        spine.State.PlayOnce("appear");
    }

    public void Light(Color? color) => spine.Hold(Lamp(color ?? s_dark), LampHeight);

    public static Picture Lamp(Color color) => Picture.Draw($"lamp {color}", 150, 150, p =>
    {
        p.Fill(Shape.Circle(72), color.Darker(0.25f));
        p.Fill(Shape.Circle(new(0, 3), 66), color);
        p.Fill(Shape.Ellipse(Rect.Around(new(-22, 30), new(44, 26))), Color.White.WithAlpha(0.6f));
    });
}
