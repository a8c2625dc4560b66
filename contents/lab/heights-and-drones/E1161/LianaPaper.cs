namespace Tovana.Contents.Exp.E1161;

/// <summary>What the bird has drawn: four lianas, and the sloth at the end of one.</summary>
internal static class LianaPaper
{
    public static Picture Picture { get; } = Picture.Draw("paper with lianas", 420, 460, static p =>
    {
        var paper = Shape.Draw(static o => o.Move(-196, 216).Curve(-60, 226, 60, 206, 196, 216).Curve(190, 60, 204, -60, 196, -216).Curve(60, -206, -60, -226, -196, -216).Curve(-204, -60, -190, 60, -196, 216).Close());
        p.Lift(paper);
        p.Solid(paper, Color.Rgb(0xFFF6DC), 8);
        Color[] crayons = [Colors.Green, Colors.Orange, Colors.Blue, Colors.Purple];
        foreach (var (i, color) in crayons.Index())
        {
            var (from, to) = (-135 + (i * 90f), -135 + ((i + 2) % 4 * 90f));
            p.Stroke(Shape.Draw(o => o.Move(from, -180).Curve(from, -20, to, -60, to, 80)), color, 13);
        }
        p.Fill(Shape.Soft(new(-180, 90), new(-120, 150), new(0, 130), new(120, 156), new(184, 96), new(0, 74)), Color.Rgb(0x7CC463));
        p.Draw(SlothTrees.Face, Rect.Around(new(45, 140), new(SlothTrees.Face.Size.X / SlothTrees.Face.Size.Y * 124, 124)));
    });
}
