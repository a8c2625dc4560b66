namespace Tovana.Modules.Assets.Trace;

/// <summary>Shows a figure as a groove that fills with colour, and the handle that the child takes along.</summary>
public sealed class TracePainter : Component
{
    private const float HeldSize = 1.15f, HeldSeconds = 0.12f;

    private readonly List<LineRenderer[]> _fills = [];

    /// <summary>What the child takes along.</summary>
    public Node BrushObject = null!;

    /// <summary>Flies about while the handle moves; null for nothing.</summary>
    public ParticleSystem? handSparkles;

    /// <summary>Whether the handle looks where it goes, as vehicles do.</summary>
    public bool turnsBrush;

    public GeometryContainer GeometryContainer = null!;

    /// <summary>How strokes look that are added.</summary>
    internal Color Color;

    internal float Width;

    internal int Order;

    /// <summary>How much of the figure is filled, from 0 to 1.</summary>
    public float Filled { get; private set; }

    /// <summary>Fills the figure up to here. The handle stays where it is.</summary>
    public void Fill(float progress = 1)
    {
        Filled = Math.Clamp(progress, 0, 1);
        var (last, distance) = GeometryContainer.Find(Filled);
        foreach (var (i, lines) in _fills.Index())
            foreach (var line in lines)
            {
                var length = i < last ? GeometryContainer.Strokes[i].Length : i == last ? distance : 0;
                line.Enabled = length > 0;
                if (length > 0)
                    line.SetPoints([.. GeometryContainer.Strokes[i].Between(0, length)]);
            }
    }

    /// <summary>Lets a stroke fill with these lines, one upon the other.</summary>
    internal void AddFill(params LineRenderer[] lines) => _fills.Add(lines);

    internal void MoveBrush(int stroke, float distance)
    {
        var (place, heading) = GeometryContainer.Strokes[stroke].At(distance);
        BrushObject.LocalPosition = place;
        if (turnsBrush)
            BrushObject.LocalAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(heading.Y, heading.X)));
    }

    internal void Hold(bool isHeld)
    {
        Game.Tweens.Kill(BrushObject);
        BrushObject.ScaleTo(isHeld ? HeldSize : 1, HeldSeconds);
        if (isHeld)
            handSparkles?.Play();
        else
            handSparkles?.Stop();
    }
}
