namespace Tovana.Modules.Drives;

/// <summary>A soft bump in the road. The car goes over it; all else stands beside it.</summary>
/// <param name="X">Where its top is.</param>
/// <param name="Height">Of its top above the road.</param>
public sealed record RoadHill(float X, float Height)
{
    public const float Width = 800;

    public float HeightAt(float x) => MathF.Abs(x - X) < Width / 2 ? Rise((x - X) / Width) * Height : 0;

    internal void AddTo(Node parent, Backdrop where)
    {
        var picture = where.RoadBump(Width, Height, Rise);
        parent.Picture(picture, new(X, (picture.Size.Y - Screen.Height) / 2), order: 1);
    }

    /// <summary>From 0 at its ends to 1 at its top.</summary>
    private static float Rise(float share) => (1 + MathF.Cos(MathF.Tau * share)) / 2;
}
