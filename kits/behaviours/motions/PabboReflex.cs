namespace Tovana.Modules.Pabbo;

/// <summary>Now and then a band of light runs over a picture, as over glass or gold.</summary>
public sealed class PabboReflex : Motion
{
    private const float Slant = 0.35f, Share = 0.22f, Strength = 0.6f;

    /// <summary>Widths of the picture in a second; below 0 it runs to the left.</summary>
    public float speed = 1.5f;

    /// <summary>Seconds between two of them.</summary>
    public float interval = 1;

    private Gleam? _gleam;

    protected override Pose At(float time)
    {
        _gleam ??= Gleam.On(Node);
        var area = _gleam.LocalBounds;
        var (way, lean) = (1 + Share + Slant, Slant * area.Width / 2);
        var share = time % ((way / MathF.Abs(speed)) + interval) * MathF.Abs(speed) / way;
        _gleam.Color = Color.White.WithAlpha(share < 1 ? Strength : 0);
        if (share >= 1)
            return Pose.None;
        var (middle, half) = (area.Center.X + (((speed > 0 ? share : 1 - share) - 0.5f) * way * area.Width), Share * area.Width / 2);
        _gleam.Part = Shape.Polygon(
            new(middle - half - lean, area.Bottom), new(middle + half - lean, area.Bottom), new(middle + half + lean, area.Top), new(middle - half + lean, area.Top));
        return Pose.None;
    }

    protected override void OnDisable() => _gleam?.Color = Color.White.WithAlpha(0);
}
