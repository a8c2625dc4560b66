namespace Tovana.Stock;

/// <summary>How animals on four legs stand, go, rest and eat.</summary>
internal static class QuadrupedMoves
{
    private const float SittingTurn = 33;

    public static void AddTo(SkeletonBuilder figure, Beast beast)
    {
        var (legs, back, headHeight) = (beast.Legs, beast.Back, beast.HipHeight + beast.Neck.Y);
        var tail = beast.Wag;
        var moves = new AnimalMoves(figure, beast, beast.Head, Quadruped.Feet);

        moves.Add("idle", 2, a => a.InOwnTime().Breathe().Blink(0.6f).Tilt((0, 0), (0.3f, 2), (0.75f, -2), (1, 0)).LookSide((0, 0), (1, 0)).Wag("tail", tail, 2));
        moves.Add("walk", 1, a => (beast.Hops ? Leap(a, beast, 0.7f) : Walk(a, beast)).Blink(0.7f).Wag("tail", tail * 0.6f, 1));
        moves.Add("run", 0.6f, a => (beast.Leaps || beast.Hops ? Leap(a, beast, 1) : Trot(a, beast)).Face("open", "laugh"));
        moves.Add("eat", 1.6f, a => a.Blink(0.2f, "happy").Speak("smile", "smile", "laugh", "chew", "smile", "chew", "smile", "chew", "smile", "chew", "smile", "smile").Lean((0, 0), (0.22f, -5), (0.8f, -5), (1, 0))
            .Nod((0, 0), (0.22f, 8 - headHeight), (0.32f, 15 - headHeight), (0.42f, 8 - headHeight), (0.52f, 15 - headHeight), (0.62f, 8 - headHeight), (0.78f, 12 - headHeight), (1, 0)).MoveX("head", (0, 0), (0.22f, 26), (0.78f, 26), (1, 0)).Wag("tail", tail, 2));
        moves.Add("sit", 2, a => Sit(a, beast).Blink(0.5f).Wag("tail", tail, 2, -32));
        moves.Add("sleep", 2, a => a.Face("closed", "smile").Hip((0, 4 - legs), (0.5f, 7 - legs), (1, 4 - legs)).Feet(34, 22)
            .Nod((0, 10 - headHeight + legs), (0.5f, 13 - headHeight + legs), (1, 10 - headHeight + legs)).MoveX("head", (0, 22), (1, 22)).Tilt((0, 5), (0.5f, 7), (1, 5)));
        moves.Add("lie", 2, a => a.Blink(0.6f).Hip((0, 4 - legs), (0.5f, 7 - legs), (1, 4 - legs)).Feet(34, 22).MoveX("head", (0, 14), (1, 14)).Tilt((0, 0), (0.4f, 4), (0.8f, -2), (1, 0)).Wag("tail", tail, 2, -12));
        moves.Add("greeting", 1.5f, a => Sit(a, beast).Face("happy", "laugh").Wag("tail", tail * 1.5f, 4, -32)
            .MoveX("frontNear", (0, -back * 0.1f), (0.2f, 34), (0.35f, 44), (0.5f, 30), (0.65f, 44), (0.8f, 34), (1, -back * 0.1f)).MoveY("frontNear", (0, 0), (0.2f, legs), (0.35f, legs + 24), (0.5f, legs), (0.65f, legs + 24), (0.8f, legs), (1, 0)));
        moves.Add("correct", 1.1f, a => a.Face("happy", "laugh").Hop(52).Lean((0, 0), (0.3f, 12), (0.55f, 0), (0.7f, -5), (1, 0)).Wag("tail", tail * 1.6f, 4));
        moves.Add("clear", 1.5f, a => a.Face("happy", "laugh").Hop(40, 2).Lean((0, 0), (0.18f, 11), (0.32f, -6), (0.5f, 0), (0.68f, 11), (0.82f, -6), (1, 0)).Wag("tail", tail * 1.6f, 5));
        moves.Add("dig", 1, a => Dig(a, beast).Wag("tail", tail * 1.4f, 3, -16));
        if (beast.Armour is not null)
            AddArmoured(moves, beast);
        moves.AddShared();
    }

    /// <summary>What one does who has a shield on its back and a club at its tail.</summary>
    private static void AddArmoured(AnimalMoves moves, Beast beast)
    {
        moves.Add("tailswing", 1.4f, static a => a.Face("open", "laugh").Wag("tail", 30, 3, -8).Shift((0, -8), (0.17f, 8), (0.33f, -8), (0.5f, 8), (0.67f, -8), (0.83f, 8), (1, -8)));
        moves.Add("tailwave", 1.4f, static a => a.Face("happy", "laugh").Turn("tail", (0, 0), (0.15f, -52), (0.29f, -32), (0.43f, -56), (0.57f, -32), (0.71f, -56), (0.85f, -36), (1, 0)).Tilt((0, 0), (0.2f, 7), (0.85f, 7), (1, 0)));
        moves.Add("tailwhip", 1.2f, static a => a.Face("wide", "round").Turn("tail", (0, 0), (0.42f, -66, Ease.InQuad), (0.55f, 20), (0.64f, 8), (0.75f, 16), (1, 0))
            .Lean((0, 0), (0.42f, -6), (0.55f, 7), (0.8f, 0), (1, 0)).Hip((0, 0), (0.42f, -10), (0.55f, 9), (0.7f, -5), (1, 0)));
        moves.Add("stomp", 1.2f, a =>
        {
            a.Face("open", "laugh").Lean((0, 0), (0.2f, 13, Ease.InQuad), (0.36f, -4), (0.5f, 0), (0.7f, 13, Ease.InQuad), (0.86f, -4), (1, 0)).Stretch((0, 1), (0.2f, 1.03f), (0.36f, 0.92f), (0.5f, 1), (0.7f, 1.03f), (0.86f, 0.92f), (1, 1));
            foreach (var foot in new[] { "frontNear", "frontFar" })
                a.MoveY(foot, (0, 0), (0.2f, beast.Legs * 1.3f, Ease.InQuad), (0.36f, 0), (0.5f, 0), (0.7f, beast.Legs * 1.3f, Ease.InQuad), (0.86f, 0), (1, 0));
        });
        moves.Add("shield", 1.6f, a =>
        {
            var low = 6 - beast.Legs;
            a.Blink(0.5f, "wide").Hip((0, 0), (0.16f, low), (0.78f, low), (1, 0)).MoveX("head", (0, 0), (0.16f, -beast.Radius * 0.8f), (0.78f, -beast.Radius * 0.8f), (1, 0)).Nod((0, 0), (0.16f, -beast.Radius * 0.3f), (0.78f, -beast.Radius * 0.3f), (1, 0));
            a.ScaleX("armour", (0, 1), (0.16f, 1.16f), (0.78f, 1.16f), (1, 1)).ScaleY("armour", (0, 1), (0.16f, 1.28f), (0.3f, 1.2f), (0.78f, 1.22f), (1, 1));
        });
    }

    /// <summary>One foot after the other: each hind foot just before the front one across.</summary>
    private static AnimalActing Walk(AnimalActing a, Beast beast) => a
        .Steps(new Footwork(beast.Legs * 0.42f, beast.Legs * 0.26f, 5, 0, 0.08f, 0.5f, 0.58f) { Standing = 0.6f })
        .Lean((0, 1), (0.25f, -1), (0.5f, 1), (0.75f, -1), (1, 1)).Nod((0, 0), (0.25f, -5), (0.5f, 0), (0.75f, -5), (1, 0)).LookSide((0, 9), (1, 9));

    /// <summary>Pairs across together, with a moment in the air between them.</summary>
    private static AnimalActing Trot(AnimalActing a, Beast beast) => a
        .Steps(new Footwork(beast.Legs * 0.55f, beast.Legs * 0.4f, 14, 0, 0, 0.5f, 0.5f) { Standing = 0.4f })
        .Lean((0, 2), (0.25f, -2), (0.5f, 2), (0.75f, -2), (1, 2)).Nod((0, 0), (0.25f, -7), (0.5f, 0), (0.75f, -7), (1, 0)).LookSide((0, 11), (1, 11)).Wag("tail", beast.Wag, 1, -12);

    /// <summary>Off with both hind legs, down on both front legs.</summary>
    private static AnimalActing Leap(AnimalActing a, Beast beast, float size) => a
        .Steps(new Footwork(beast.Legs * 0.7f * size, beast.Legs * 0.45f, 0, 0, 0.5f, 0.06f, 0.44f) { Standing = 0.34f })
        .Lift((0, 0), (0.22f, 0, Ease.OutSine), (0.4f, 20 * size, Ease.InSine), (0.56f, 2), (0.75f, 0), (1, 0))
        .Lean((0, -7 * size), (0.3f, 9 * size), (0.6f, -9 * size), (1, -7 * size)).Tilt((0, 4), (0.3f, -6), (0.6f, 6), (1, 4)).LookSide((0, 11), (1, 11)).Wag("tail", beast.Wag, 1, -16);

    /// <summary>Nose down, and both front feet throw the earth behind it, one after the other.</summary>
    private static AnimalActing Dig(AnimalActing a, Beast beast)
    {
        const int Strokes = 4;
        a.Blink(0.7f).Lean((0, -11), (0.125f, -9), (0.25f, -11), (0.375f, -9), (0.5f, -11), (0.625f, -9), (0.75f, -11), (0.875f, -9), (1, -11))
            .Nod((0, -beast.HipHeight * 0.5f), (0.5f, -beast.HipHeight * 0.42f), (1, -beast.HipHeight * 0.5f)).MoveX("head", (0, 14), (1, 14)).Tilt((0, -8), (0.5f, -4), (1, -8));
        foreach (var (foot, late) in new[] { ("frontNear", 0), ("frontFar", 1) })
            a.MoveX(foot, [.. Enumerable.Range(0, (Strokes * 2) + 1).Select(i => new MotionKey(i / (Strokes * 2f), (i + late) % 2 == 0 ? 30 : -22))])
                .MoveY(foot, [.. Enumerable.Range(-1, (Strokes * 2) + 2).Select(i => new MotionKey((i + 0.5f) / (Strokes * 2f), (i + late) % 2 == 0 ? 0 : 24))]);
        return a;
    }

    private static AnimalActing Sit(AnimalActing a, Beast beast)
    {
        var drop = beast.Radius * 0.92f - beast.HipHeight;
        return a.Breathe().Hip((0, drop), (1, drop)).Lean((0, SittingTurn), (1, SittingTurn)).Tilt((0, -SittingTurn), (0.3f, 3 - SittingTurn), (0.7f, -3 - SittingTurn), (1, -SittingTurn))
            .Feet(beast.Radius * 0.9f, -beast.Back * 0.1f);
    }

    /// <summary>Puts the hind feet and the front feet somewhere else on the ground.</summary>
    private static AnimalActing Feet(this AnimalActing a, float hind, float front)
    {
        foreach (var foot in Quadruped.Feet)
            a.MoveX(foot, (0, foot.StartsWith("hind", StringComparison.Ordinal) ? hind : front));
        return a;
    }
}
