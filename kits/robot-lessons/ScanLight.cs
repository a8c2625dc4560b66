namespace Tovana.Modules.RobotLessons;

/// <summary>A frame of light around a thing, in which a bright line goes up and down.</summary>
internal static class ScanLight
{
    private const float Margin = 26, LineHeight = 90, LineWidth = 400;
    private const int Order = 900, Sweeps = 2;

    private static readonly Color s_light = Color.Rgb(0x4CE0C0);

    private static Picture Line(Color light) => Picture.Draw($"line of a scanner {light}", LineWidth, LineHeight, p =>
    {
        for (var i = 0; i < 5; i++)
            p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(LineWidth - (i * 8), LineHeight - (i * 19))), 8), light.WithAlpha(0.16f));
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(LineWidth, 8)), 4), Color.White);
    });

    /// <summary>Shows the frame around what is to be scanned until the robot has come.</summary>
    public static async Task Mark(Node thing, Task comes)
    {
        if (comes.IsCompleted)
            return;
        var (frame, _) = Surround(thing);
        try
        {
            await comes;
        }
        finally
        {
            frame.Destroy();
        }
    }

    /// <summary>Scans whatever is seen of a thing, also while that still glides to its place, and ends with it.</summary>
    public static async Task Scan(Node thing, float seconds, CancellationToken token, Color? light = null)
    {
        var (frame, size) = Surround(thing, light);
        var aside = frame.Position - thing.Position;
        try
        {
            var line = frame.Picture(Line(light ?? s_light), default, order: Order + 1).Node;
            line.LocalScale = new(size.X / LineWidth, 1, 1);
            var way = (size.Y - LineHeight) / 2;
            await Tween.Between(0, 1, seconds, done =>
            {
                frame.Position = thing.Position + aside;
                line.LocalPosition = new(0, way * MathF.Cos(done * Sweeps * MathF.Tau), 0);
            }).On(line).Finished(token);
        }
        finally
        {
            frame.Destroy();
        }
    }

    private static (Node Frame, Vector2 Size) Surround(Node thing, Color? light = null)
    {
        var seen = thing.ExGetSeenArea() ?? Rect.Around(new(thing.Position.X, thing.Position.Y), new(200));
        // Who touches a card that still pops up sees it scanned as large as it becomes.
        var drawn = Vector3.TransformNormal(Vector3.UnitX, thing.World).Length();
        var growth = drawn > 0 ? MathF.Abs(thing.Scale.X) / drawn : 1;
        var size = (growth * new Vector2(seen.Width, seen.Height)) + new Vector2(2 * Margin);
        var frame = new Node("scan") { Position = thing.Position + (growth * (new Vector3(seen.Center, 0) - thing.Position)) };
        frame.Picture(Frame(size, light ?? s_light), default, order: Order);
        return (frame, size);
    }

    /// <summary>Only its corners are drawn, so that nothing of the thing is hidden.</summary>
    private static Picture Frame(Vector2 size, Color light) => Picture.Draw($"frame of a scanner {size} {light}", size.X + 20, size.Y + 20, p =>
    {
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, size), 24), light.WithAlpha(0.14f));
        var (corner, arm) = (size / 2, MathF.Min(size.X, size.Y) * 0.22f);
        foreach (var side in new Vector2[] { new(1, 1), new(1, -1), new(-1, 1), new(-1, -1) })
            p.At(Matrix3x2.CreateScale(side), p =>
                p.Stroke(Shape.Draw(o => o.Move(corner.X - arm, corner.Y).Line(corner.X, corner.Y).Line(corner.X, corner.Y - arm)), light, 12));
    });
}
