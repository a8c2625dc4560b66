namespace Tovana.Stock;

/// <summary>
/// How characters on two legs move. Each movement gathers itself first, goes a little too far, and settles. Loops end as they begin.
/// </summary>
internal static class BipedMoves
{
    public static void AddTo(SkeletonBuilder figure, float pace)
    {
        void Add(string name, float length, Action<MovementBuilder> move) => figure.Animation(name, length / pace, m => move(m));

        Add("idle", 2, static m => Breathe(m).Blink(0.62f));
        Add("idle2", 2, static m => Breathe(m).Blink(0.3f).Turn("head", m.At(0, 0), m.At(0.3f, 9), m.At(0.7f, 9), m.At(1, 0)));
        Add("talk", 1.2f, static m => Breathe(m).Talk(6).Blink(0.8f)
            .Turn("head", m.At(0, 0), m.At(0.25f, 3), m.At(0.6f, -3), m.At(1, 0))
            .Turn("armR", m.At(0, 0), m.At(0.3f, 34), m.At(0.55f, 20), m.At(0.8f, 36), m.At(1, 0)));
        Add("smile", 1, static m => Breathe(m).Face("happy", "laugh").Turn("head", m.At(0, 0), m.At(0.4f, -6), m.At(1, 0)));
        Add("correct", 1, static m => m.Face("happy", "laugh").Hop(56).Arms(150).Turn("head", m.At(0, 0), m.At(0.4f, 6), m.At(0.7f, -6), m.At(1, 0)));
        Add("clear", 1.4f, static m => m.Face("happy", "laugh").Hop(70, 2).Clap());
        Add("wrong", 1, static m => m.Face("sad", "frown").Stretch("body", m.At(0, 1), m.At(0.3f, 0.95f), m.At(1, 1))
            .Turn("head", m.At(0, 0), m.At(0.18f, 9), m.At(0.36f, -9), m.At(0.54f, 7), m.At(0.72f, -5), m.At(1, 0))
            .Turn("armL", m.At(0, 0), m.At(0.3f, 10), m.At(1, 0)).Turn("armR", m.At(0, 0), m.At(0.3f, -10), m.At(1, 0)));
        Add("dance", 1.6f, static m => m.Face("happy", "laugh").Sway(9)
            .MoveY("hip", m.At(0, 0), m.At(0.125f, 14), m.At(0.25f, 0), m.At(0.375f, 14), m.At(0.5f, 0), m.At(0.625f, 14), m.At(0.75f, 0), m.At(0.875f, 14), m.At(1, 0))
            .Turn("armL", m.At(0, -30), m.At(0.25f, -130), m.At(0.5f, -30), m.At(0.75f, -130), m.At(1, -30))
            .Turn("armR", m.At(0, 130), m.At(0.25f, 30), m.At(0.5f, 130), m.At(0.75f, 30), m.At(1, 130)));
        Add("walk", 0.9f, static m => Walk(m, 26, 8));
        Add("walk_front", 0.9f, static m => Walk(m, 12, 10));
        Add("walk_back", 0.9f, static m => Walk(m, 12, 10).Face(null, null));
        Add("run", 0.5f, static m => Walk(m, 44, 16).Turn("body", m.At(0, -9), m.At(1, -9)));
        Add("jump", 0.8f, static m => m.Face("wide", "round").Hop(120).Arms(120));
        Add("land", 0.6f, static m => m.Stretch("hip", m.At(0, 1), m.At(0.25f, 0.78f), m.At(0.6f, 1.07f), m.At(1, 1)));
        Add("touch", 0.7f, static m => m.Face("happy", "laugh").Stretch("hip", m.At(0, 1), m.At(0.2f, 0.86f), m.At(0.5f, 1.1f), m.At(0.75f, 0.97f), m.At(1, 1)));
        Add("greeting", 1.4f, static m => Breathe(m).Face("happy", "laugh").Turn("head", m.At(0, 0), m.At(0.3f, -7), m.At(0.8f, -7), m.At(1, 0))
            .Turn("armR", m.At(0, 0), m.At(0.2f, 150), m.At(0.34f, 120), m.At(0.48f, 155), m.At(0.62f, 120), m.At(0.76f, 150), m.At(1, 0)));
        Add("appear", 0.7f, static m => m.Face("happy", "smile")
            .Scale("all", m.At(0, 0.02f), new MotionKey(m.Length * 0.55f, 1.12f), m.At(0.8f, 0.96f), m.At(1, 1)));
        Add("disappear", 0.6f, static m => m.Scale("all", m.At(0, 1), m.At(0.3f, 1.1f), m.At(1, 0.02f)));
        Add("surprise", 0.9f, static m => m.Face("wide", "round").Hop(30).Arms(70));
        Add("curious", 1.4f, static m => Breathe(m).Face("wide", "smile").Turn("head", m.At(0, 0), m.At(0.25f, 14), m.At(0.5f, 12), m.At(0.75f, -12), m.At(1, 0))
            .Turn("armR", m.At(0, 0), m.At(0.3f, 138), m.At(0.8f, 138), m.At(1, 0)));
        Add("eat", 1.2f, static m => m.Face("happy", null).Talk(5).Turn("armR", m.At(0, 0), m.At(0.2f, 142), m.At(0.8f, 142), m.At(1, 0))
            .Stretch("head", m.At(0, 1), m.At(0.3f, 0.95f), m.At(0.45f, 1.03f), m.At(0.6f, 0.95f), m.At(0.75f, 1.03f), m.At(1, 1)));
        Add("stay", 1.2f, static m => Breathe(m, 0.04f).Face("wide", "laugh").Turn("head", m.At(0, -5), m.At(0.5f, 5), m.At(1, -5))
            .Turn("armL", m.At(0, -60), m.At(0.5f, -75), m.At(1, -60)).Turn("armR", m.At(0, 60), m.At(0.5f, 75), m.At(1, 60)));
        Add("hold", 2, static m => Breathe(m).BothHandsNear().Blink(0.5f).Turn("armL", m.At(0, 76), m.At(1, 76)).Turn("armR", m.At(0, -76), m.At(1, -76)));
        Add("carry", 0.9f, static m => Walk(m, 22, 8).Turn("armL", m.At(0, -150), m.At(1, -150)).Turn("armR", m.At(0, 150), m.At(1, 150)));
        Add("push", 1, static m => Walk(m, 24, 5).BothHandsNear().Turn("body", m.At(0, -14), m.At(1, -14)).Turn("armL", m.At(0, 88), m.At(1, 88)).Turn("armR", m.At(0, 74), m.At(1, 74)));
        Add("throw", 0.9f, static m => m.Turn("body", m.At(0, 0), m.At(0.35f, 12), m.At(0.55f, -12), m.At(1, 0)).Turn("armR", m.At(0, 0), m.At(0.35f, -60), m.At(0.55f, 130), m.At(1, 0)).Event(m.Length * 0.5f, "throw"));
        Add("sit", 2, static m => Breathe(m).Blink(0.5f).MoveY("hip", m.At(0, -34), m.At(1, -34)).Turn("legL", m.At(0, -66), m.At(1, -66)).Turn("legR", m.At(0, 66), m.At(1, 66)));
        Add("sleep", 2.4f, static m => Breathe(m, 0.05f).Face("closed", "round").Turn("head", m.At(0, 16), m.At(0.5f, 19), m.At(1, 16)));
        Add("blow", 1, static m => m.Face("closed", "round").Stretch("body", m.At(0, 1), m.At(0.4f, 1.1f), m.At(0.6f, 0.94f), m.At(1, 1)).Turn("head", m.At(0, 0), m.At(0.4f, 7), m.At(0.6f, -9), m.At(1, 0)));
        Add("turn", 0.8f, static m => m.ScaleX("all", m.At(0, 1), m.At(0.25f, 0.08f), m.At(0.5f, 1), m.At(0.75f, 0.08f), m.At(1, 1)).Hop(20));
        Add("fly", 1, static m => m.Face("happy", "smile").MoveY("hip", m.At(0, 40), m.At(0.5f, 62), m.At(1, 40)).Turn("legL", m.At(0, -16), m.At(1, -16)).Turn("legR", m.At(0, 16), m.At(1, 16))
            .Turn("armL", m.At(0, -70), m.At(0.25f, -115), m.At(0.5f, -70), m.At(0.75f, -115), m.At(1, -70)).Turn("armR", m.At(0, 70), m.At(0.25f, 115), m.At(0.5f, 70), m.At(0.75f, 115), m.At(1, 70)));
        Add("swim", 1.2f, static m => m.Face("happy", "smile").Turn("hip", m.At(0, -70), m.At(0.5f, -76), m.At(1, -70)).MoveY("hip", m.At(0, 20), m.At(0.5f, 34), m.At(1, 20))
            .Turn("armR", m.At(0, 160), m.At(0.5f, 20), m.At(1, 160)).Turn("armL", m.At(0, -20), m.At(0.5f, -160), m.At(1, -20)).Turn("legL", m.At(0, -18), m.At(0.5f, 18), m.At(1, -18)).Turn("legR", m.At(0, 18), m.At(0.5f, -18), m.At(1, 18)));
    }

    /// <summary>A value at a share of the movement's length.</summary>
    private static MotionKey At(this MovementBuilder m, float share, float value) => new(share * m.Length, value);

    private static MovementBuilder Breathe(MovementBuilder m, float depth = 0.025f) => m
        .Stretch("body", m.At(0, 1), m.At(0.5f, 1 + depth), m.At(1, 1))
        .Turn("armL", m.At(0, 0), m.At(0.5f, -4), m.At(1, 0));

    /// <summary>Brings the arm behind the body before it.</summary>
    private static MovementBuilder BothHandsNear(this MovementBuilder m) => m.Show(Biped.NearArm, (0, Biped.NearArm));

    private static MovementBuilder Face(this MovementBuilder m, string? eyes, string? mouth)
    {
        if (eyes is not null)
            m.Show(Biped.Eyes, (0, eyes));
        return mouth is null ? m : m.Show(Biped.Mouth, (0, mouth));
    }

    private static MovementBuilder Blink(this MovementBuilder m, float share) => m
        .Show(Biped.Eyes, (0, "open"), (share * m.Length, "closed"), ((share * m.Length) + 0.12f, "open"))
        .Show(Biped.Mouth, (0, "smile"));

    private static MovementBuilder Talk(this MovementBuilder m, int syllables) => m.Show(Biped.Mouth,
        [.. Enumerable.Range(0, syllables * 2).Select(i => (i * m.Length / (syllables * 2), i % 2 == 0 ? "talk" : i % 3 == 0 ? "round" : "smile"))]);

    private static MovementBuilder Hop(this MovementBuilder m, float height, int hops = 1)
    {
        var (lift, squash) = (new List<MotionKey>(), new List<MotionKey>());
        for (var i = 0; i < hops; i++)
        {
            var (start, span) = ((float)i / hops, 1f / hops);
            lift.AddRange([m.At(start + (span * 0.18f), 0), new((start + (span * 0.48f)) * m.Length, height, Ease.InQuad), m.At(start + (span * 0.78f), 0)]);
            squash.AddRange([m.At(start, 1), m.At(start + (span * 0.16f), 0.84f), m.At(start + (span * 0.34f), 1.1f), m.At(start + (span * 0.62f), 1.03f), m.At(start + (span * 0.82f), 0.88f), m.At(start + (span * 0.99f), 1)]);
        }
        return m.MoveY("hip", [.. lift.Select(static (key, i) => i % 3 == 0 ? key with { Ease = Ease.OutQuad } : key)]).Stretch("hip", [.. squash]);
    }

    private static MovementBuilder Arms(this MovementBuilder m, float degrees) => m
        .Turn("armL", m.At(0, 0), m.At(0.14f, 14), m.At(0.4f, -degrees), m.At(0.72f, -degrees * 0.9f), m.At(1, 0))
        .Turn("armR", m.At(0, 0), m.At(0.14f, -14), m.At(0.4f, degrees), m.At(0.72f, degrees * 0.9f), m.At(1, 0));

    private static MovementBuilder Clap(this MovementBuilder m)
    {
        MotionKey[] claps = [.. Enumerable.Range(0, 9).Select(i => m.At(i / 8f, i % 2 == 0 ? 52 : 92))];
        return m.BothHandsNear().Turn("armL", claps).Turn("armR", Array.ConvertAll(claps, static key => key with { Value = -key.Value }));
    }

    private static MovementBuilder Sway(this MovementBuilder m, float degrees) => m
        .Turn("body", m.At(0, -degrees), m.At(0.5f, degrees), m.At(1, -degrees))
        .Turn("head", m.At(0, degrees), m.At(0.5f, -degrees), m.At(1, degrees));

    private static MovementBuilder Walk(MovementBuilder m, float swing, float bounce) => m
        .Turn("legL", m.At(0, swing), m.At(0.5f, -swing), m.At(1, swing))
        .Turn("legR", m.At(0, -swing), m.At(0.5f, swing), m.At(1, -swing))
        .Turn("armL", m.At(0, -swing), m.At(0.5f, swing), m.At(1, -swing))
        .Turn("armR", m.At(0, swing), m.At(0.5f, -swing), m.At(1, swing))
        .MoveY("hip", m.At(0, 0), m.At(0.25f, bounce), m.At(0.5f, 0), m.At(0.75f, bounce), m.At(1, 0))
        .Turn("head", m.At(0, 2), m.At(0.5f, -2), m.At(1, 2))
        .Blink(0.7f);
}
