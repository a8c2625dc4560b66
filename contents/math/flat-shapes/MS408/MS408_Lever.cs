/*
 * Builds a machine whose handle the child traces round a closed circle, and lets its product grow
 * with the progress of that line. Add puts together body, product, arm and DrawLine; from then on
 * DrawLine reports progress to Show, which turns the arm and scales the product. MS408_LeverStage
 * listens for the end of the line and calls Celebrate.
 */
namespace Tovana.Contents.Math.MS408;

/// <summary>A machine with a handle. What it makes grows out of its top while the handle goes round.</summary>
public sealed class MS408_Lever : Component
{
    private const float Width = 360, Height = 400, DialRadius = 112, LineWidth = 52, ArmWidth = 30, Cradle = 36, AppearSeconds = 0.5f, Sway = 7, SwaySeconds = 0.9f;

    private Node _arm = null!;

    public TraceInput DrawLine { get; private set; } = null!;

    public Node Product { get; private set; } = null!;

    /// <summary>The key of what is said when it is done.</summary>
    public string Line { get; private set; } = "";

    public static MS408_Lever Add(Node stage, Color color, Picture product, string line, Vector2 at)
    {
        var lever = new Node($"machine {color}", stage) { LocalPosition = new(at, 0) }.Add<MS408_Lever>();
        lever.Line = line;
        lever.Node.Picture(Body(color), default, Height, order: 20);
        // This is the lowest point of the hollow: 400 / 2 - 36 = 164. The picture sits half its
        // height above the node, so scaling the node makes it grow upwards out of the hollow and
        // not from its own middle.
        lever.Product = new Node("product", lever.Node) { LocalPosition = new(0, (Height / 2) - Cradle, 0) };
        lever.Product.Picture(product, new(0, product.Size.Y / 2), order: 15);
        lever._arm = new Node("arm", lever.Node);
        // Shifted by half the dial, so that the arm's node, about which it turns, lies in the
        // middle of the dial. The beam then reaches from -15 to 127, a little past the line at
        // 112.
        lever._arm.Picture(Arm(color), new(DialRadius / 2, 0), ArmWidth * 2, order: 42);
        Vector3[] round = [.. Shape.Circle(DialRadius).Edge(48).Select(static point => new Vector3(point, 0))];
        // The first point is the start and also the last stop, which closes the circle.
        lever.DrawLine = lever.Node.Trace(new(round[0].X, round[0].Y), Route.Straight([.. round[1..], round[0]]), color, LineWidth);
        lever.DrawLine.goesEitherWay = true;
        return lever;
    }

    /// <summary>What has come out shows itself, jumps for joy, and never stands quite still again.</summary>
    public async Task Celebrate()
    {
        Product.Pulse(1.2f, AppearSeconds);
        await Wait.Seconds(AppearSeconds, Lifetime.Token);
        await Product.PunchScale(new Vector2(-0.12f, 0.2f)).Finished(Lifetime.Token);
        // From 0 to -7 in half the time, so that the full swing from -7 to 7 goes on at the same
        // average speed. That swing isn't awaited: the task ends while it runs.
        await Product.TurnLocalTo(-Sway, SwaySeconds / 2).Finished(Lifetime.Token);
        Product.TurnLocalTo(Sway, SwaySeconds).Ease(Ease.InOutSine).BackAndForth();
    }

    protected override void OnCreate()
    {
        // DrawLine, Product and _arm must be set by now, because Show uses all three at once.
        // Showing 0 hides the product before the first move.
        DrawLine.OnProgress += Show;
        Show(0);
    }

    private void Show(float progress)
    {
        var handle = DrawLine.TracePainter.BrushObject.LocalPosition;
        // The angle comes from where the brush is, not from the progress, so the arm follows in
        // either direction: a brush at (0, 112) gives 90 degrees.
        _arm.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(handle.Y, handle.X)));
        Product.LocalScale = new(progress, progress, 1);
    }

    private static Picture Body(Color color) => Picture.Draw($"machine {color}", Width, Height, p =>
    {
        var top = (Height / 2) - Cradle;
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(side * 120, -(Height / 2) + 14, 70, 28, 10), Colors.Steel.Darker(0.3f));
        p.Solid(Shape.Rounded(30, new(-172, -(Height / 2) + 18), new(172, -(Height / 2) + 18), new(172, top - 30), new(-172, top - 30)), color, 14);
        // What comes out lies in a hollow.
        p.Solid(Shape.Rounded(12, new(-96, top - 34), new(96, top - 34), new(66, top + 24), new(-66, top + 24)).Cut(Shape.Circle(new(0, top + 86), 86)), Colors.Steel, 8);
        p.Fill(Shape.Circle(new(0, 0), DialRadius + 46), color.Darker(0.14f));
        p.Fill(Shape.Circle(new(0, 0), DialRadius), color.Lighter(0.3f));
        foreach (var (x, y) in new[] { (-148f, 118f), (148, 118), (-148, -150), (148, -150) })
            p.Fill(Shape.Circle(new(x, y), 9), Color.White.WithAlpha(0.7f));
    });

    private static Picture Arm(Color color) => Picture.Draw($"handle arm {color}", DialRadius + (2 * ArmWidth), ArmWidth * 2, p =>
    {
        p.Solid(Craft.Box(0, 0, DialRadius + ArmWidth, ArmWidth, ArmWidth / 2), Colors.Steel, 6);
        p.Fill(Shape.Circle(new(-DialRadius / 2, 0), ArmWidth * 0.9f), color.Darker(0.3f));
    });
}
