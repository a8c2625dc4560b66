namespace Tovana.Engine;

/// <summary>How a bone stands to its parent; the turn is in degrees against the clock.</summary>
public record struct BonePose(float X, float Y, float Turn = 0, float ScaleX = 1, float ScaleY = 1)
{
    public readonly Matrix3x2 Matrix
    {
        get
        {
            var (sin, cos) = Turn == 0 ? (0, 1) : MathF.SinCos(Turn * MathF.PI / 180);
            return new Matrix3x2(ScaleX * cos, ScaleX * sin, -ScaleY * sin, ScaleY * cos, X, Y);
        }
    }

    /// <summary>This pose moved, turned and scaled by another one.</summary>
    internal readonly BonePose Pushed(in BonePose by) => new(X + by.X, Y + by.Y, Turn + by.Turn, ScaleX * by.ScaleX, ScaleY * by.ScaleY);

    /// <summary>A pose between two, turning the shorter way.</summary>
    public static BonePose Lerp(in BonePose a, in BonePose b, float t) => new(
        float.Lerp(a.X, b.X, t),
        float.Lerp(a.Y, b.Y, t),
        b.Turn - (MathF.IEEERemainder(b.Turn - a.Turn, 360) * (1 - t)),
        float.Lerp(a.ScaleX, b.ScaleX, t),
        float.Lerp(a.ScaleY, b.ScaleY, t));
}
