namespace Tovana.Modules.Pabbo;

/// <summary>Goes round and round beside its place, like a bee over a flower.</summary>
public sealed class PabboCycle : Motion
{
    /// <summary>How far to the sides, and how far up and down.</summary>
    public Vector2 vScale = new(20, 10);

    protected override Pose At(float time)
    {
        var (sin, cos) = MathF.SinCos(MathF.PI * (time + (2 * Beginning)));
        // It leaves its place softly.
        return Pose.None with { Move = MathF.Min(1, 2 * time) * vScale * new Vector2(cos, sin) };
    }
}
