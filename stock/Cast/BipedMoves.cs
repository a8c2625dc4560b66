namespace Tovana.Stock;

/// <summary>
/// What characters on two legs do. Each movement gathers itself first, goes a little too far, and settles. Loops end as they begin.
/// </summary>
internal static class BipedMoves
{
    public static void AddTo(SkeletonBuilder figure, Look look, IHead head)
    {
        Stand(Add, look);
        Feel(Add);
        Go(Add);
        Do(Add);
        BipedDeeds.AddTo(Add);
        Add("hold_nose", 2, a => a.HoldNose(head.Face));

        // Lectures wait for these: however slow or quick a character is, nobody waits long, and nothing is over at once.
        void Add(string name, float length, Action<BipedActing> act) => figure.Animation(name, Math.Clamp(length / look.Pace, 0.6f, length > 1.5f ? 2 : 1.5f), m =>
        {
            var acting = new BipedActing(m, look);
            act(acting);
            acting.Settle(head);
        });
    }

    private static void Stand(Action<string, float, Action<BipedActing>> add, Look look)
    {
        add("idle", 2, a =>
        {
            a.InOwnTime().Breathe().Blink(0.62f).Tilt((0, 0), (0.3f, 1.5f), (0.8f, -1.5f), (1, 0));
            if (look.Manner == Manner.Lively)
                a.Hip((0, 0), (0.12f, -5), (0.25f, 4), (0.37f, -4), (0.5f, 0), (1, 0)).Both((0, Spot.Rest), (0.2f, Spot.Rest, 10, 12), (0.45f, Spot.Rest), (1, Spot.Rest));
            else if (look.Manner == Manner.Shy)
                a.Shift((0, -4), (0.5f, 4), (1, -4)).LookUp((0, -3), (1, -3)).Both((0, Spot.Rest), (0.2f, Spot.Rest, 4, 3), (0.3f, Spot.Rest), (0.4f, Spot.Rest, 4, 3), (0.5f, Spot.Rest), (1, Spot.Rest));
            else
                a.Shift((0, 0), (0.5f, 3), (1, 0)).Both((0, Spot.Rest), (0.55f, Spot.Rest, 2, 4), (1, Spot.Rest));
        });
        add("idle2", 2, static a => a.InOwnTime().Breathe().Blink(0.46f)
            .LookSide((0, 0), (0.12f, 14), (0.42f, 14), (0.56f, -14), (0.85f, -14), (1, 0)).Tilt((0, 0), (0.15f, -5), (0.42f, -5), (0.6f, 5), (0.85f, 5), (1, 0)));
        add("back", 2, static a => a.InOwnTime().Breathe().FromBehind().Tilt((0, 0), (0.3f, 2), (0.8f, -2), (1, 0)).Both((0, Spot.Rest), (0.55f, Spot.Rest, 2, 4), (1, Spot.Rest)));
        add("talk", 1.6f, static a => a.InOwnTime().Breathe().Blink(0.7f).Talk()
            .Tilt((0, 0), (0.2f, 4), (0.5f, -3), (0.8f, 3), (1, 0))
            .Right((0, Spot.Rest), (0.12f, Spot.Front, 40, 10), (0.3f, Spot.Out, -20, 14), (0.45f, Spot.Front, 44, 20), (0.65f, Spot.Out, -16, 4), (1, Spot.Rest))
            .Left((0, Spot.Rest), (0.5f, Spot.Rest), (0.62f, Spot.Front, 40, 8), (0.8f, Spot.Front, 52, 14), (1, Spot.Rest)));
        add("stay", 1.2f, static a => a.InOwnTime().Breathe(0.03f).Face("wide", "laugh").Tilt((0, -5), (0.5f, 5), (1, -5)).Hip((0, 0), (0.25f, -5), (0.5f, 0), (0.75f, -5), (1, 0))
            .Both((0, Spot.Out), (0.25f, Spot.Out, 4, 14), (0.5f, Spot.Out), (0.75f, Spot.Out, 4, 14), (1, Spot.Out)));
        add("sit", 2, static a => a.InOwnTime().Breathe().Blink(0.5f).Sit().Tilt((0, -2), (0.5f, 2), (1, -2)).Both((0, Spot.Side, -14, -8), (0.5f, Spot.Side, -14, -6), (1, Spot.Side, -14, -8)));
        add("sit_talk", 2, static a => a.InOwnTime().Breathe().Blink(0.5f).Sit().Talk().Tilt((0, 0), (0.2f, 4), (0.5f, -3), (0.8f, 3), (1, 0))
            .Right((0, Spot.Side, -14, -8), (0.15f, Spot.Front, 40, 10), (0.4f, Spot.Out, -20, 14), (0.7f, Spot.Front, 44, 16), (1, Spot.Side, -14, -8)).Left((0, Spot.Side, -14, -8), (1, Spot.Side, -14, -8)));
        add("sit_alone", 2, static a => a.InOwnTime().Breathe().Face("sad", "frown").Sit().LookSide((0, -8), (0.4f, -8), (0.6f, 8), (0.9f, 8), (1, -8)).Tilt((0, -4), (0.5f, 4), (1, -4))
            .Both((0, Spot.Side, -14, -8), (0.5f, Spot.Side, -14, -6), (1, Spot.Side, -14, -8)));
        add("sleep", 2, static a => a.InOwnTime().Breathe(0.045f).Face("closed", "round").Sit()
            .Tilt((0, 13), (0.5f, 17), (1, 13)).LookUp((0, -6), (1, -6)).Both((0, Spot.Belly), (0.5f, Spot.Belly, 3, 4), (1, Spot.Belly)));
        // Something tickles, or it is a funny dream.
        add("sleep_giggle", 1.2f, static a => a.Breathe(0.06f).Face("closed", "laugh").Sit()
            .Tilt((0, 13), (0.2f, 4), (0.4f, 12), (0.6f, 4), (0.8f, 12), (1, 13)).LookUp((0, -6), (0.3f, 0), (0.8f, 0), (1, -6)).Both((0, Spot.Belly), (0.25f, Spot.Belly, 4, 9), (0.5f, Spot.Belly), (0.75f, Spot.Belly, 4, 9), (1, Spot.Belly)));
    }

    private static void Feel(Action<string, float, Action<BipedActing>> add)
    {
        add("smile", 1.2f, static a => a.Breathe().Face("happy", "laugh").Tilt((0, 0), (0.3f, 8), (0.7f, 6), (1, 0))
            // The right hand may hold something, which would cover the face.
            .Right((0, Spot.Rest), (0.3f, Spot.Rest, 8, 12), (0.7f, Spot.Rest, 8, 12), (1, Spot.Rest)).Left((0, Spot.Rest), (0.3f, Spot.Cheek, -4, -10), (0.7f, Spot.Cheek, -4, -10), (1, Spot.Rest)));
        add("correct", 1.1f, static a => a.Face("happy", "laugh").Hop(58).Tilt((0, 0), (0.2f, -4), (0.5f, 6), (0.8f, -3), (1, 0))
            .Both((0, Spot.Rest), (0.16f, Spot.Rest, 6, -12), (0.42f, Spot.Up, 0, 16), (0.6f, Spot.Up), (0.8f, Spot.Up, 8, -8), (1, Spot.Rest)));
        add("clear", 1.5f, static a => a.Face("happy", "laugh").Hop(44, 2).Tilt((0, 0), (0.25f, 7), (0.5f, 0), (0.75f, -7), (1, 0))
            .Both((0, Spot.Rest), (0.1f, Spot.Front, 30, 10), (0.2f, Spot.Belly, -10, 22), (0.3f, Spot.Front, 30, 14), (0.4f, Spot.Belly, -10, 22), (0.5f, Spot.Front, 30, 14), (0.6f, Spot.Belly, -10, 22), (0.76f, Spot.Up, 0, 14), (0.88f, Spot.Up), (1, Spot.Rest)));
        add("wrong", 1.2f, static a => a.Face("sad", "frown").Hip((0, 0), (0.25f, -9), (0.75f, -8), (1, 0)).LookUp((0, 0), (0.25f, -6), (0.8f, -6), (1, 0))
            .Tilt((0, 0), (0.2f, 6), (0.36f, -6), (0.52f, 5), (0.68f, -4), (1, 0)).Both((0, Spot.Rest), (0.3f, Spot.Side, -8, -12), (0.75f, Spot.Side, -8, -12), (1, Spot.Rest)));
        add("surprise", 1, static a => a.Face("wide", "round").Hop(34).Both((0, Spot.Rest), (0.14f, Spot.Rest, 0, -8), (0.36f, Spot.Out, 0, 34), (0.6f, Spot.Cheek), (0.85f, Spot.Cheek), (1, Spot.Rest)));
        add("curious", 1.5f, static a => a.Breathe().Blink(0.55f).Tilt((0, 0), (0.25f, 12), (0.8f, 10), (1, 0)).LookUp((0, 0), (0.25f, 7), (0.8f, 7), (1, 0)).LookSide((0, 0), (0.3f, 9), (0.5f, 9), (0.65f, -7), (0.85f, -7), (1, 0))
            .Right((0, Spot.Rest), (0.25f, Spot.Mouth, 8, -14), (0.5f, Spot.Mouth, 10, -8), (0.8f, Spot.Mouth, 8, -14), (1, Spot.Rest)));
        add("greeting", 1.5f, static a => a.Breathe().Face("happy", "laugh").Shift((0, 0), (0.2f, -7), (0.85f, -7), (1, 0)).Tilt((0, 0), (0.2f, -7), (0.85f, -6), (1, 0))
            .Right((0, Spot.Rest), (0.08f, Spot.Rest, 6, -8), (0.24f, Spot.Up, 14, 0), (0.35f, Spot.Up, -20, 8), (0.46f, Spot.Up, 22, 0), (0.57f, Spot.Up, -20, 8), (0.68f, Spot.Up, 22, 0), (0.8f, Spot.Up, -10, 4), (1, Spot.Rest)));
        add("touch", 0.9f, static a => a.Face("happy", "laugh").Stretch((0, 1), (0.2f, 0.88f), (0.45f, 1.08f), (0.7f, 0.97f), (1, 1)).Hip((0, 0), (0.2f, -14), (0.45f, 6), (0.7f, -3), (1, 0))
            .Both((0, Spot.Rest), (0.2f, Spot.Belly, 0, 10), (0.5f, Spot.Out, -20, 10), (1, Spot.Rest)));
        add("dance", 1.6f, static a => a.Face("happy", "laugh").Shift((0, -15), (0.5f, 15), (1, -15)).Lean((0, -5), (0.5f, 5), (1, -5)).Tilt((0, 8), (0.5f, -8), (1, 8))
            .Hip((0, 0), (0.125f, -12), (0.25f, 3), (0.375f, -12), (0.5f, 0), (0.625f, -12), (0.75f, 3), (0.875f, -12), (1, 0))
            .Foot(-1, [(0, -4)], [(0, 0), (0.42f, 0), (0.5f, 14), (0.58f, 0), (1, 0)]).Foot(1, [(0, 4)], [(0, 14), (0.08f, 0), (0.92f, 0), (1, 14)])
            .Right((0, Spot.Up, 0, 10), (0.25f, Spot.Out), (0.5f, Spot.Hip), (0.75f, Spot.Out), (1, Spot.Up, 0, 10)).Left((0, Spot.Hip), (0.25f, Spot.Out), (0.5f, Spot.Up, 0, 10), (0.75f, Spot.Out), (1, Spot.Hip)));
    }

    private static void Go(Action<string, float, Action<BipedActing>> add)
    {
        add("walk", 1, static a => Walk(a, 30, 18, 9).LookSide((0, 13), (1, 13)).Lean((0, -3), (1, -3)));
        add("walk_front", 1, static a => Walk(a, 3, 20, 10).Shift((0, -6), (0.5f, 6), (1, -6)));
        add("walk_back", 1, static a => Walk(a, 3, 20, 10, hasFace: false).Shift((0, -6), (0.5f, 6), (1, -6)).FromBehind());
        add("run", 1, static a => a.Steps(46, 34, 18, rounds: 2).Face("open", "laugh").LookSide((0, 14), (1, 14)).Lean((0, -10), (1, -10))
            .Right((0, Spot.Out, -50, -30), (0.25f, Spot.Front, 20, 0), (0.5f, Spot.Out, -50, -30), (0.75f, Spot.Front, 20, 0), (1, Spot.Out, -50, -30))
            .Left((0, Spot.Front, 20, 0), (0.25f, Spot.Out, -50, -30), (0.5f, Spot.Front, 20, 0), (0.75f, Spot.Out, -50, -30), (1, Spot.Front, 20, 0)));
        add("jump", 1, static a => a.Face("wide", "laugh").Hop(124).Both((0, Spot.Rest), (0.17f, Spot.Side, 16, -14), (0.4f, Spot.Up), (0.6f, Spot.Out, 0, 30), (0.8f, Spot.Out, -30, 0), (1, Spot.Rest)));
        add("jump_back", 1, static a => a.Hop(124).FromBehind().Both((0, Spot.Rest), (0.17f, Spot.Side, 16, -14), (0.4f, Spot.Up), (0.6f, Spot.Out, 0, 30), (0.8f, Spot.Out, -30, 0), (1, Spot.Rest)));
        add("land", 0.7f, static a => a.Hip((0, 0, Ease.OutQuad), (0.25f, -22), (0.6f, 5), (1, 0)).Stretch((0, 1.04f), (0.25f, 0.88f), (0.6f, 1.04f), (1, 1)).Both((0, Spot.Out, 0, 20), (0.3f, Spot.Out, -20, -30), (1, Spot.Rest)));
        add("appear", 0.8f, static a => a.Face("happy", "laugh").Grow((0, 0.02f, Ease.OutQuad), (0.45f, 1.12f), (0.68f, 0.96f), (0.85f, 1.01f), (1, 1)).Both((0, Spot.Belly), (0.45f, Spot.Up), (0.7f, Spot.Up), (1, Spot.Rest)));
        add("disappear", 0.7f, static a => a.Face("happy", "smile").Grow((0, 1), (0.3f, 1.08f, Ease.InQuad), (1, 0.02f)).Right((0, Spot.Rest), (0.3f, Spot.Up), (1, Spot.Up)));
        add("turn", 1, static a => a.Hop(24).FromBehind(0.25f, 0.75f).Spin().Both((0, Spot.Rest), (0.25f, Spot.Out, -20, 0), (0.8f, Spot.Out, -20, 0), (1, Spot.Rest)));
        add("fly", 1, static a => a.Face("happy", "smile").Lift((0, 66), (0.3f, 84), (1, 66)).Feet(-8, -6)
            .Both((0, Spot.Out, 0, 44), (0.3f, Spot.Out, -10, -34), (1, Spot.Out, 0, 44)).LookSide((0, 10), (1, 10)));
        add("swim", 1.4f, static a => a.Swim());
    }

    private static void Do(Action<string, float, Action<BipedActing>> add)
    {
        add("eat", 1.5f, static a => a.Blink(0.35f, "happy").Speak("laugh", "laugh", "chew", "smile", "chew", "smile", "chew", "smile", "chew", "smile")
            .Right((0, Spot.Rest), (0.18f, Spot.Mouth), (0.72f, Spot.Mouth), (0.85f, Spot.Belly, 10, 0), (1, Spot.Rest)).Left((0, Spot.Rest), (0.75f, Spot.Rest), (0.88f, Spot.Belly, 10, 0), (1, Spot.Rest))
            .Nod((0, 0), (0.25f, -4), (0.35f, 1), (0.45f, -4), (0.55f, 1), (0.65f, -4), (0.8f, 0), (1, 0)));
        add("drink", 3, static a => a.Breathe().Face("happy", "round").LookUp((0, 0), (0.15f, 5), (0.85f, 5), (1, 0))
            .Right((0, Spot.Rest), (0.1f, Spot.Mouth), (0.9f, Spot.Mouth), (1, Spot.Rest)).Left((0, Spot.Rest), (1, Spot.Rest)));
        add("hold", 2, static a => a.Breathe().Blink(0.5f).Right((0, Spot.Front, -22, 0), (0.5f, Spot.Front, -22, 4), (1, Spot.Front, -22, 0)).Left((0, Spot.Front, 0, -16), (0.5f, Spot.Front, 0, -12), (1, Spot.Front, 0, -16)));
        add("carry", 1, static a => Walk(a, 26, 16, 8, hasHands: false).LookSide((0, 10), (1, 10)).Lean((0, 4), (1, 4))
            .Right((0, Spot.Front, -18, 4), (0.25f, Spot.Front, -18, 9), (0.5f, Spot.Front, -18, 4), (0.75f, Spot.Front, -18, 9), (1, Spot.Front, -18, 4)).Left((0, Spot.Front, 4, -12), (1, Spot.Front, 4, -12)));
        add("push", 1.2f, static a => Walk(a, 24, 12, 7, hasHands: false).LookSide((0, 14), (1, 14)).Lean((0, -14), (0.5f, -17), (1, -14)).Right((0, Spot.Out, -6, 6), (1, Spot.Out, -6, 6)).Left((0, Spot.Front, -130, 20), (1, Spot.Front, -130, 20)));
        add("throw", 1, static a => a.Throw());
        add("blow", 1.1f, static a => a.Face("closed", "round").Lean((0, 0), (0.38f, 5), (0.55f, -8), (0.8f, -7), (1, 0)).Stretch((0, 1), (0.38f, 1.06f), (0.55f, 0.95f), (1, 1))
            .Nod((0, 0), (0.38f, 6), (0.55f, -4), (1, 0)).Both((0, Spot.Rest), (0.38f, Spot.Out, -40, 10), (0.58f, Spot.Side, 0, -6), (1, Spot.Rest)));
    }

    private static BipedActing Walk(BipedActing a, float stride, float lift, float bounce, bool hasFace = true, bool hasHands = true)
    {
        a.Steps(stride, lift, bounce).Tilt((0, 2), (0.5f, -2), (1, 2));
        if (hasFace)
            a.Blink(0.7f);
        var swing = 14 + (stride * 0.5f);
        return hasHands
            ? a.Right((0, Spot.Side, swing, 12), (0.25f, Spot.Side, -4, -2), (0.5f, Spot.Side, -swing, 10), (0.75f, Spot.Side, -4, -2), (1, Spot.Side, swing, 12))
                .Left((0, Spot.Side, -swing, 10), (0.25f, Spot.Side, -4, -2), (0.5f, Spot.Side, swing, 12), (0.75f, Spot.Side, -4, -2), (1, Spot.Side, -swing, 10))
            : a;
    }
}
