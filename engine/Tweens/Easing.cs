/*
 * Builds a curve for each ease once, when the class is first used, and then only looks it up. Each
 * family gives just its "in" function; "out" is that one turned round, and "both" joins the two at
 * half size.
 */
namespace Tovana.Engine;

/// <summary>The courses behind the names of <see cref="Ease"/>.</summary>
public static class Easing
{
    private const float Overshoot = 1.70158f;

    /// <summary>
    /// The number of an ease is its index here, so the enum must count up from 0 without gaps.
    /// </summary>
    private static readonly Curve[] s_curves = [.. Enum.GetValues<Ease>().Select(static ease => new Curve(Formula(ease)))];

    public static Curve Of(Ease ease) => s_curves[(int)ease];

    private static Func<float, float> Formula(Ease ease)
    {
        if (ease == Ease.Default)
            return Formula(Ease.OutQuad);
        if (ease == Ease.Linear)
            return static t => t;
        // Every family has three members: in, out, and both.
        var family = ((int)ease - (int)Ease.InSine) / 3;
        // OutQuad is 4 places after InSine: 4 / 3 picks family 1, t * t, and 4 % 3 = 1 turns it
        // round, giving 0.75 at t = 0.5.
        var start = Starts[family];
        return (((int)ease - (int)Ease.InSine) % 3) switch
        {
            0 => start,
            1 => t => 1 - start(1 - t),
            _ => t => t < 0.5f ? start(2 * t) / 2 : 1 - (start(2 - (2 * t)) / 2),
        };
    }

    /// <summary>
    /// In the order of the enum's families. As a property it is ready while s_curves is being
    /// filled; a static field down here would still be null then.
    /// </summary>
    private static Func<float, float>[] Starts =>
    [
        static t => 1 - MathF.Cos(t * MathF.PI / 2),
        static t => t * t,
        static t => t * t * t,
        static t => t * t * t * t,
        static t => t * t * t * t * t,
        static t => t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, 10 * (t - 1)),
        static t => 1 - MathF.Sqrt(1 - (t * t)),
        static t => t * t * (((Overshoot + 1) * t) - Overshoot),
        static t => t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        static t => 1 - Bounce(1 - t),
    ];

    /// <summary>
    /// Four parabolas that meet at 1, with low points at 0.75, 0.9375 and 0.984375 between them.
    /// </summary>
    private static float Bounce(float t)
    {
        const float Steepness = 7.5625f, Span = 2.75f;
        return t < 1 / Span ? Steepness * t * t
            : t < 2 / Span ? (Steepness * Square(t - (1.5f / Span))) + 0.75f
            : t < 2.5f / Span ? (Steepness * Square(t - (2.25f / Span))) + 0.9375f
            : (Steepness * Square(t - (2.625f / Span))) + 0.984375f;
    }

    private static float Square(float t) => t * t;
}
