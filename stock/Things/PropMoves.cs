namespace Tovana.Stock;

/// <summary>How a thing without arms and legs shows what it feels: it squeezes, stretches, hops and leans.</summary>
internal static class PropMoves
{
    private const string Body = "body";

    /// <param name="height">Of its whole picture.</param>
    /// <param name="middle">How far the middle of it is above what it stands on: half of its height, unless its lower part is empty.</param>
    public static void AddTo(SkeletonBuilder thing, float height, float? middle = null)
    {
        // What a kind of thing does in its own way stays as it is.
        void Add(string name, float length, Action<MovementBuilder> move)
        {
            if (thing.Data.FindAnimation(name) is null)
                thing.Animation(name, length, move);
        }

        Add("idle", 2, static m => m.Stretch(Body, (0, 1), (1, 1.03f), (2, 1)));
        Add("correct", 0.9f, m => Hop(m, height * 0.28f));
        Add("jump", 0.8f, m => Hop(m, height * 0.5f));
        Add("touch", 0.6f, static m => m.Stretch(Body, (0, 1), (0.12f, 0.82f), (0.3f, 1.12f), (0.45f, 0.96f), (0.6f, 1)));
        Add("wrong", 0.8f, static m => m.Turn(Body, (0, 0), (0.12f, 8), (0.28f, -8), (0.44f, 6), (0.6f, -4), (0.8f, 0)));
        Add("clear", 1.2f, m => Hop(m, height * 0.35f).Turn(Body, (0, 0), (0.25f, -10), (0.55f, 10), (0.8f, -5), (1.2f, 0)));
        Add("appear", 0.6f, static m => m.Scale(Body, (0, 0.02f), (0.32f, 1.15f), (0.46f, 0.95f), (0.6f, 1)));
        Add("disappear", 0.6f, static m => m.Scale(Body, (0, 1), (0.2f, 1.1f), (0.6f, 0.02f)));
        Add("surprise", 0.7f, static m => m.Stretch(Body, (0, 1), (0.14f, 1.2f), (0.4f, 0.94f), (0.7f, 1)));
        Add("dance", 1.2f, static m => m.Turn(Body, (0, -7), (0.6f, 7), (1.2f, -7)).Stretch(Body, (0, 1), (0.3f, 0.92f), (0.6f, 1), (0.9f, 0.92f), (1.2f, 1)));
        Add("walk", 0.6f, m => m.Turn(Body, (0, -4), (0.3f, 4), (0.6f, -4)).MoveY(Body, (0, 0), (0.15f, height * 0.05f), (0.3f, 0), (0.45f, height * 0.05f), (0.6f, 0)));
        Add("talk", 0.8f, static m => m.Stretch(Body, (0, 1), (0.1f, 1.05f), (0.25f, 0.97f), (0.4f, 1.05f), (0.6f, 0.98f), (0.8f, 1)));
        Add("turn", 0.8f, static m => m.ScaleX(Body, (0, 1), (0.2f, 0.06f), (0.4f, 1), (0.6f, 0.06f), (0.8f, 1)));
        // It keeps to the way that it is moved, and stands when it has arrived.
        Add("roll", 1.2f, m => Roll(m, middle ?? height / 2).Goes(Body, height * MathF.PI));
        Add("outline", 1.2f, static m => m.Show(Rigs.Glow, (0, Rigs.Glow), (1.2f, null)).Fade(Rigs.Glow, (0, 0), (0.3f, 1), (0.9f, 1), (1.2f, 0)));
        for (var size = 1; size <= 4; size++)
        {
            var (before, after) = (1 + ((size - 1) * 0.2f), 1 + (size * 0.2f));
            Add($"grow{size}", 0.6f, m => m.Scale(Body, (0, before), (0.35f, after * 1.08f), (0.6f, after)));
        }
        Add("fly", 1.6f, m => m.MoveY(Body, (0, height * 0.1f), (0.8f, height * 0.2f), (1.6f, height * 0.1f)).Turn(Body, (0, -3), (0.8f, 3), (1.6f, -3)));
    }

    /// <summary>Turns about its middle, which is so far above its foot.</summary>
    private static MovementBuilder Roll(MovementBuilder m, float radius)
    {
        const int Parts = 24;
        var turns = Enumerable.Range(0, Parts + 1).Select(i => (Time: m.Length * i / Parts, Angle: -MathF.Tau * i / Parts)).ToArray();
        return m.Turn(Body, (0, 0, Ease.Linear), (m.Length, -360))
            .MoveX(Body, [.. turns.Select(turn => new MotionKey(turn.Time, radius * MathF.Sin(turn.Angle), Ease.Linear))])
            .MoveY(Body, [.. turns.Select(turn => new MotionKey(turn.Time, radius * (1 - MathF.Cos(turn.Angle)), Ease.Linear))]);
    }

    private static MovementBuilder Hop(MovementBuilder m, float height) => m
        .MoveY(Body, (0.14f, 0, Ease.OutQuad), (0.38f, height, Ease.InQuad), (0.62f, 0))
        .Stretch(Body, (0, 1), (0.14f, 0.8f), (0.26f, 1.12f), (0.6f, 1.05f), (0.7f, 0.86f), (m.Length, 1));
}
