namespace Tovana.Engine;

/// <summary>
/// Swings that change nothing: the answer to a touch, the gentle "no". They are only seen, so whatever moves, grows or turns the node
/// meanwhile gets it exactly where it belongs. One that starts while another of its kind still runs ends that first, and one that is cut
/// short is over at once.
/// </summary>
public static class NodeSwings
{
    /// <summary>Swings in one direction and back.</summary>
    /// <param name="swings">How often it passes its place, or turns round before it.</param>
    /// <param name="elasticity">How far it swings to the other side, from 0 to 1.</param>
    public static ValueTween<float> PunchPlace(this Node node, Vector2 by, float length = 0.5f, int swings = 5, float elasticity = 1) =>
        SwingPlace(node, length, Punch(new Vector3(by, 0), swings, elasticity));

    /// <summary>Grows by this share and swings back.</summary>
    public static ValueTween<float> PunchScale(this Node node, float by = 0.2f, float length = 0.4f, int swings = 3, float elasticity = 1) =>
        node.PunchScale(new Vector2(by), length, swings, elasticity);

    /// <summary>The same with a share for each direction: (-0.2, 0.2) stretches it first, and then it squats.</summary>
    public static ValueTween<float> PunchScale(this Node node, Vector2 by, float length = 0.4f, int swings = 3, float elasticity = 1) =>
        SwingScale(node, length, Punch(new Vector3(by, 0), swings, elasticity));

    /// <summary>Swells to this share of its size and back, so many times: look here!</summary>
    public static ValueTween<float> Pulse(this Node node, float size = 1.1f, float length = 0.4f, int times = 1) => node.Pulse(new Vector2(size), length, times);

    /// <summary>The same with a share for each direction.</summary>
    public static ValueTween<float> Pulse(this Node node, Vector2 size, float length = 0.4f, int times = 1)
    {
        var growth = new Vector3(size, 1) - Vector3.One;
        return Swing(node, "scale", length * times, share => node.Swing = node.Swing with { Growth = Vector3.One + (growth * Wave(share * times)) });

        static float Wave(float time) => (1 - MathF.Cos(time * MathF.Tau)) / 2;
    }

    /// <summary>The gentle "no": it shakes its head, and all is as before.</summary>
    public static ValueTween<float> SayNo(this Node node) => node.PunchPlace(new Vector2(24, 0));

    /// <summary>
    /// Comes up out of nothing, a little too large for a moment. It comes to the size that it has, or to its natural one if that is none yet,
    /// also when it is touched on the way.
    /// </summary>
    /// <param name="from">The share of it that is there at first.</param>
    public static ValueTween<float> PopUp(this Node node, float length = 0.4f, float from = 0)
    {
        if (node.LocalScale is { X: 0, Y: 0 })
            node.LocalScale = Vector3.One;
        node.IsSwitchedOn = true;
        Show(0);
        return Swing(node, "coming", length, Show).Ease(Ease.OutBack);

        void Show(float share) => node.Swing = node.Swing with { Coming = float.Lerp(from, 1, share) };
    }

    /// <summary>Turns by these degrees and swings back.</summary>
    public static ValueTween<float> PunchTurn(this Node node, float degrees = 15, float length = 0.5f, int swings = 5, float elasticity = 1) =>
        SwingTurn(node, length, Punch(new Vector3(0, 0, degrees), swings, elasticity));

    /// <summary>Shakes in all directions, less and less.</summary>
    /// <param name="count">How many times it jerks.</param>
    /// <param name="randomness">How far each jerk may differ from the way straight back, in degrees.</param>
    public static ValueTween<float> ShakePlace(this Node node, Vector2 strength, float length = 0.5f, int count = 10, float randomness = 90) =>
        SwingPlace(node, length, Shake(node, new Vector3(strength, 0), count, randomness));

    public static ValueTween<float> ShakeScale(this Node node, Vector2 strength, float length = 0.5f, int count = 10, float randomness = 90) =>
        SwingScale(node, length, Shake(node, new Vector3(strength, 0), count, randomness));

    public static ValueTween<float> ShakeTurn(this Node node, float degrees = 15, float length = 0.5f, int count = 10, float randomness = 90) =>
        SwingTurn(node, length, Shake(node, new Vector3(0, 0, degrees), count, randomness));

    private static ValueTween<float> SwingPlace(Node node, float length, Func<float, Vector3> offset) =>
        Swing(node, "place", length, share => node.Swing = node.Swing with { Way = offset(share) });

    private static ValueTween<float> SwingScale(Node node, float length, Func<float, Vector3> offset) =>
        Swing(node, "scale", length, share => node.Swing = node.Swing with { Size = offset(share) });

    private static ValueTween<float> SwingTurn(Node node, float length, Func<float, Vector3> offset) =>
        Swing(node, "turn", length, share => node.Swing = node.Swing with { Turn = Angles.ToRotation(offset(share)) });

    private static ValueTween<float> Swing(Node node, string kind, float length, Action<float> show)
    {
        var tween = Tween.Between(0, 1, length, show).On(node).Ease(Ease.Linear);
        (tween.Swing, tween.Rest) = (kind, () => show(1));
        return tween.OnBegin(() => node.Game.Tweens.EndOtherSwings(tween));
    }

    private static Func<float, Vector3> Punch(Vector3 by, int swings, float elasticity)
    {
        var firstPeak = 0.5f / swings;
        return share =>
        {
            var wave = MathF.Sin(share * swings * MathF.PI) * MathF.Min(1, (1 - share) / (1 - firstPeak));
            return by * (wave < 0 ? wave * elasticity : wave);
        };
    }

    private static Func<float, Vector3> Shake(Node node, Vector3 strength, int count, float randomness)
    {
        var jerks = new Vector3[count + 1];
        var angle = node.Game.Random.Range(0f, 360f);
        for (var i = 1; i < count; i++)
        {
            angle += 180 + node.Game.Random.Range(-randomness, randomness);
            var (sine, cosine) = MathF.SinCos(angle * MathF.PI / 180);
            jerks[i] = strength * new Vector3(cosine, sine, i % 2 == 0 ? 1 : -1) * (1 - ((float)i / count));
        }
        return share =>
        {
            var (jerk, rest) = ((int)(share * count), share * count % 1);
            return jerk >= count ? Vector3.Zero : Vector3.Lerp(jerks[jerk], jerks[jerk + 1], rest * rest * (3 - (2 * rest)));
        };
    }
}
