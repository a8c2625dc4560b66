/*
 * Puts a bar before the edge of a slide and fades it in and out. MS408_SlideStage waits for a
 * touch on its node, awaits Open before the shapes move, and looks at whether the node is switched
 * on to decide if Shut is needed.
 */
using Slide = Tovana.Common.Script.BaseFramework.Lecture.Scenes.Slide;

namespace Tovana.Contents.Math.MS408;

/// <summary>A striped bar at the edge of a slide. Open, it is out of sight.</summary>
public sealed class MS408_SafetyBar : Component
{
    /// <summary>How much of the platform it needs.</summary>
    public const float Room = 46;

    private const float Height = 210, Width = 34, Seconds = 1;

    public static MS408_SafetyBar Add(Slide slide)
    {
        var at = slide.Look.Edge + new Vector2(-Room / 2, (Height / 2) - 20);
        var bar = slide.Node.Picture(s_picture, at, Height, slide.Between + 1).Node;
        // Wider than the picture, 130 against 80, so that the thin bar is easier to touch.
        bar.Area(new(130, Height + 20));
        BrightEdge.Add(bar);
        return bar.Add<MS408_SafetyBar>();
    }

    public Task Shut() => Node.ExFadeActive(true, Seconds).Finished(Lifetime.Token);

    public Task Open() => Node.ExFadeActive(false, Seconds).Finished(Lifetime.Token);

    private static readonly Picture s_picture = Picture.Draw("safety bar", 80, Height, static p =>
    {
        var bar = Craft.Box(0, -20, Width, Height - 44, 12);
        p.Fill(bar, Color.White);
        p.Within(bar, static p =>
        {
            // Stripes 26 high repeat every 52, so red and white are equally wide; Within cuts off
            // what sticks out.
            for (var y = -120; y < 120; y += 52)
                p.Fill(Shape.Polygon(new(-20, y), new(20, y + 22), new(20, y + 48), new(-20, y + 26)), Colors.Red);
        });
        p.Solid(Shape.Circle(new(0, 68), 34), Colors.Red, 7);
        p.Fill(Craft.Box(0, 70, 40, 12, 4), Color.White);
    });
}
