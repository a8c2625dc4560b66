namespace Tovana.Stock;

/// <summary>How birds stand, go, fly and peck.</summary>
internal static class BirdMoves
{
    private const float PeckTurn = 34;

    public static void AddTo(SkeletonBuilder figure, Fowl fowl)
    {
        var moves = new AnimalMoves(figure, fowl, fowl.Head, Bird.Feet);
        var drop = -(fowl.Legs + (fowl.Height / 2) + fowl.Neck.Y) + 4;

        moves.Add("idle", 2, a => a.InOwnTime().Breathe().Blink(0.55f).Tilt((0, 0), (0.1f, 9), (0.34f, 9), (0.42f, -6), (0.7f, -6), (0.78f, 0), (1, 0)).Wag("tail", 4, 2).Flap(fowl, (0, 0), (0.8f, 0), (0.85f, 0.14f), (0.9f, 0), (0.95f, 0.14f), (1, 0)));
        moves.Add("walk", 0.8f, a => Walk(a, fowl, fowl.Legs * 0.5f).Blink(0.6f));
        moves.Add("run", 0.6f, a => Walk(a, fowl, fowl.Legs * 0.7f).Face("open", "laugh").Beat(fowl, 3, 0.25f, 0.6f));
        moves.Add("fly", 0.6f, a => a.Face("happy", "smile").InAir().Lift((0, 84), (0.5f, 100), (1, 84)).Feet(0, 12).Lean((0, fowl.IsUpright ? 0 : 6), (1, fowl.IsUpright ? 0 : 6)).Beat(fowl, 2, fowl.IsUpright ? 0.1f : -0.4f, 1.1f));
        moves.Add("land", 1, a => a.Face("open", "smile").Lift((0, 190, Ease.InOutSine), (0.66f, 0), (1, 0)).Hip((0, 0), (0.64f, 0), (0.78f, -12), (0.9f, 3), (1, 0)).Flap(fowl, (0, 1), (0.13f, 0.1f), (0.26f, 1), (0.39f, 0.1f), (0.52f, 1), (0.66f, 0.4f), (0.85f, 0), (1, 0)));
        moves.Add("eat", 1.4f, a => Peck(a, fowl, drop));
        moves.Add("sleep", 2, a => a.Face("closed", "smile").Hip((0, -fowl.Legs * 0.8f), (0.5f, 3 - (fowl.Legs * 0.8f)), (1, -fowl.Legs * 0.8f)).Tilt((0, 10), (0.5f, 14), (1, 10)).Nod((0, -12), (0.5f, -9), (1, -12)));
        moves.Add("sit", 2, a => a.InOwnTime().Breathe().Blink(0.5f).Hip((0, -fowl.Legs * 0.8f), (1, -fowl.Legs * 0.8f)));
        moves.Add("greeting", 1.4f, a => a.Breathe().Face("happy", "laugh").Tilt((0, 0), (0.2f, 9), (0.8f, 9), (1, 0)).Wave(fowl));
        moves.Add("correct", 1.1f, a => a.Face("happy", "laugh").Hop(58).Beat(fowl, 4, 0.1f, 0.9f));
        moves.Add("clear", 1.5f, a => a.Face("happy", "laugh").Hop(46, 2).Beat(fowl, 5, 0.1f, 0.9f));
        moves.Add("jump", 1, a => a.Face("wide", "laugh").Hop(120).Beat(fowl, 3, 0.1f, 1));
        moves.Add("surprise", 1, a => a.Face("wide", "round").Hop(34).Flap(fowl, (0, 0), (0.3f, 0.8f), (0.7f, 0.6f), (1, 0)));
        moves.AddShared();
    }

    private static AnimalActing Walk(AnimalActing a, Fowl fowl, float stride) => a
        .Steps(new Footwork(stride + 6, 14, 5, 0, 0.5f)).Lean((0, fowl.Waddle), (0.5f, -fowl.Waddle), (1, fowl.Waddle)).Tilt((0, -fowl.Waddle), (0.5f, fowl.Waddle), (1, -fowl.Waddle))
        // The head stays behind for a moment, and catches up.
        .MoveX("head", (0, 5), (0.2f, -3), (0.5f, 5), (0.7f, -3), (1, 5)).LookSide((0, 8), (1, 8)).Wag("tail", 6, 1);

    /// <summary>A bird bows as a whole, tail up, and pecks quickly. An upright one only nods.</summary>
    private static AnimalActing Peck(AnimalActing a, Fowl fowl, float drop) => fowl.IsUpright
        ? a.Blink(0.2f, "happy").Speak("talk", "chew", "smile", "chew", "smile", "talk", "chew", "smile", "chew", "smile")
            .Nod((0, 0), (0.12f, -12), (0.24f, -2), (0.36f, -9), (0.48f, -2), (0.6f, -12), (0.72f, -2), (1, 0)).LookUp((0, 0), (0.12f, -8), (0.72f, -8), (1, 0))
        : a.Blink(0.9f).Speak("smile", "talk", "smile", "talk", "smile", "talk", "smile", "chew", "smile", "smile")
            .Lean((0, 0), (0.16f, -PeckTurn), (0.7f, -PeckTurn), (0.9f, 0), (1, 0)).Tilt((0, 0), (0.16f, PeckTurn * 0.6f), (0.7f, PeckTurn * 0.6f), (0.9f, 0), (1, 0))
            .Nod((0, 0), (0.16f, drop * 0.3f), (0.24f, drop * 0.55f), (0.32f, drop * 0.3f), (0.4f, drop * 0.55f), (0.48f, drop * 0.3f), (0.56f, drop * 0.55f), (0.66f, drop * 0.3f), (0.9f, 0), (1, 0));

    private static AnimalActing Feet(this AnimalActing a, float x, float y)
    {
        foreach (var foot in Bird.Feet)
            a.MoveX(foot, (0, x)).MoveY(foot, (0, y));
        return a;
    }

    /// <summary>Opens both wings by a share.</summary>
    private static AnimalActing Flap(this AnimalActing a, Fowl fowl, params MotionKey[] keys) => a
        .Turn("wingR", Array.ConvertAll(keys, key => key with { Value = key.Value * fowl.WingUp }))
        .Turn("wingL", Array.ConvertAll(keys, key => key with { Value = key.Value * (fowl.IsUpright ? -fowl.WingUp : fowl.WingUp) }));

    private static AnimalActing Beat(this AnimalActing a, Fowl fowl, int times, float low, float high) =>
        a.Flap(fowl, [.. Enumerable.Range(0, (times * 2) + 1).Select(i => new MotionKey(i / (times * 2f), i % 2 == 0 ? low : high))]);

    private static AnimalActing Wave(this AnimalActing a, Fowl fowl) =>
        a.Turn("wingR", [.. new MotionKey[] { (0, 0), (0.2f, 1), (0.33f, 0.7f), (0.46f, 1), (0.59f, 0.7f), (0.72f, 1), (1, 0) }.Select(key => key with { Value = key.Value * fowl.WingUp })]);
}
