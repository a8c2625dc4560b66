namespace Tovana.Modules.Pabbo;

/// <summary>A pupil that looks to the right, up, to the left and down, and then blinks twice.</summary>
public sealed class PabboIris : Motion
{
    private const float GlanceSeconds = 0.65f, BlinkSeconds = 0.35f, Glances = 4, Blinks = 2;

    /// <summary>How far it looks aside.</summary>
    public float fScale = 12;

    protected override Pose At(float time)
    {
        time %= (Glances * GlanceSeconds) + (Blinks * BlinkSeconds);
        if (time >= Glances * GlanceSeconds)
            return Pose.None with { Size = new(1, MathF.Max(0.05f, MathF.Abs(MathF.Cos(MathF.PI * (time - (Glances * GlanceSeconds)) / BlinkSeconds)))) };
        var (way, share) = (MathF.Floor(time / GlanceSeconds) * MathF.PI / 2, time % GlanceSeconds / GlanceSeconds);
        return Pose.None with { Move = new Vector2(MathF.Cos(way), MathF.Sin(way)) * fScale * MathF.Min(1, MathF.Sin(MathF.PI * share) * 2) };
    }
}
