namespace Tovana.Engine;

/// <summary>What a tween must know of a kind of value to run from one to another.</summary>
/// <param name="Between">The value at a share of the way from the first to the second.</param>
/// <param name="Add">The first moved by the second.</param>
/// <param name="Distance">How far they are from each other.</param>
/// <param name="Round">The nearest one without fractions.</param>
public sealed record Mix<T>(Func<T, T, float, T> Between, Func<T, T, T> Add, Func<T, T, float> Distance, Func<T, T> Round);

/// <summary>The kinds of values that tweens run.</summary>
internal static class Mixes
{
    public static Mix<float> Number { get; } = new(
        float.Lerp, static (a, b) => a + b, static (a, b) => MathF.Abs(b - a), MathF.Round);

    public static Mix<Vector2> Point { get; } = new(
        Vector2.Lerp, static (a, b) => a + b, Vector2.Distance, static a => Vector2.Round(a));

    public static Mix<Vector3> Place { get; } = new(
        Vector3.Lerp, static (a, b) => a + b, Vector3.Distance, static a => Vector3.Round(a));

    public static Mix<Color> Color { get; } = new(
        Engine.Color.Lerp,
        static (a, b) => new Color(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A),
        static (a, b) => Vector4.Distance(new(a.R, a.G, a.B, a.A), new(b.R, b.G, b.B, b.A)),
        static a => a);

    /// <summary>Turns, the shortest way; their distance is in degrees.</summary>
    public static Mix<Quaternion> Turn { get; } = new(
        Quaternion.Slerp,
        static (a, b) => a * b,
        static (a, b) => 2 * MathF.Acos(Math.Clamp(MathF.Abs(Quaternion.Dot(a, b)), 0, 1)) * 180 / MathF.PI,
        static a => a);
}
