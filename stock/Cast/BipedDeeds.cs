namespace Tovana.Stock;

/// <summary>What characters on two legs do now and then: in play, with tools, with all their strength. Who works looks to the right.</summary>
internal static class BipedDeeds
{
    public static void AddTo(Action<string, float, Action<BipedActing>> add)
    {
        Tell(add);
        Play(add);
        Work(add);
        BipedCare.AddTo(add);
        BipedPoses.AddTo(add);
    }

    private static void Tell(Action<string, float, Action<BipedActing>> add)
    {
        add("nod", 1, static a => a.Breathe().Blink(0.8f, "happy").Tilt((0, 0), (0.2f, 3), (0.8f, 3), (1, 0))
            .Nod((0, 0), (0.2f, -12), (0.38f, 4), (0.58f, -12), (0.78f, 2), (1, 0)).LookUp((0, 0), (0.2f, -15), (0.38f, 5), (0.58f, -15), (0.78f, 2), (1, 0)));
        add("wink", 1.2f, static a => a.Wink().Right((0, Spot.Rest), (0.25f, Spot.Rest, 6, 8), (0.7f, Spot.Rest, 6, 8), (1, Spot.Rest)));
        // A friendly no: the palm says it, the face doesn't.
        add("refusal", 1.5f, static a => a.Breathe().Blink(0.85f).LookSide((0, 0), (0.22f, -15), (0.38f, 15), (0.54f, -15), (0.7f, 12), (0.86f, 0), (1, 0)).Lean((0, 0), (0.2f, 4), (0.8f, 4), (1, 0))
            .Right((0, Spot.Rest), (0.18f, Spot.Out, -16, 26), (0.34f, Spot.Out, -4, 26), (0.5f, Spot.Out, -26, 26), (0.66f, Spot.Out, -4, 26), (0.8f, Spot.Out, -16, 26), (1, Spot.Rest)));
        add("shout", 1.2f, static a => a.Face("closed", "laugh").Lean((0, 0), (0.2f, 6), (0.34f, -7), (0.85f, -6), (1, 0)).Stretch((0, 1), (0.2f, 1.05f), (0.34f, 0.97f), (0.85f, 0.98f), (1, 1)).Tilt((0, 0), (0.34f, 6), (0.5f, 8), (0.66f, 5), (0.85f, 7), (1, 0))
            .Both((0, Spot.Rest), (0.22f, Spot.Mouth, 32, -4), (0.85f, Spot.Mouth, 32, -4), (1, Spot.Rest)));
        add("roar", 1.5f, static a => a.Roar());
        add("shiver", 1.2f, static a => a.Shiver().Both((0, Spot.Belly, 26, 14), (0.5f, Spot.Belly, 22, 18), (1, Spot.Belly, 26, 14)));
        // What time is it? The wrist comes up, and the eyes go there.
        add("watch", 1.8f, static a => a.Breathe().Blink(0.9f).Tilt((0, 0), (0.22f, -13), (0.78f, -13), (1, 0)).LookSide((0, 0), (0.22f, 16), (0.78f, 16), (1, 0)).LookUp((0, 0), (0.22f, -16), (0.78f, -16), (1, 0)).Lean((0, 0), (0.22f, 3), (0.78f, 3), (1, 0))
            .Right((0, Spot.Rest), (0.22f, Spot.Front, 12, 34), (0.5f, Spot.Front, 12, 38), (0.78f, Spot.Front, 12, 34), (1, Spot.Rest)));
        add("stagger", 1.6f, static a => a.Stagger());
    }

    private static void Play(Action<string, float, Action<BipedActing>> add)
    {
        add("kick", 1, static a => a.Kick());
        add("climb", 1, static a => a.Climb());
        add("slide", 1, static a => a.Breathe().Face("happy", "laugh").SitAhead().Lean((0, 12), (0.5f, 15), (1, 12)).LookSide((0, 12), (1, 12)).Tilt((0, -6), (0.5f, -2), (1, -6))
            .Both((0, Spot.Up, 0, 6), (0.25f, Spot.Up, 14, -4), (0.5f, Spot.Up, 0, 10), (0.75f, Spot.Up, 14, -4), (1, Spot.Up, 0, 6)));
        add("hang", 2, static a => a.Hang());
        add("hang_talk", 2, static a => a.Hang().Talk());
        add("float", 2, static a => a.Float());
        add("float_talk", 2, static a => a.Float().Talk());
        add("tug", 1.2f, static a => a.Tug());
        // One hand strikes while the other comes up.
        add("drum", 0.6f, static a => a.Face("happy", "laugh").Nod((0, 0), (0.3f, 6), (0.5f, -10), (1, 0)).Lean((0, 0), (0.3f, 4), (0.5f, -5), (1, 0))
            .Right((0, Spot.Front), (0.28f, Spot.Up, 0, -30), (0.5f, Spot.Front, 8, -30), (0.7f, Spot.Front, 8, 10), (1, Spot.Front))
            .Left((0, Spot.Front), (0.5f, Spot.Side, -10, 40), (1, Spot.Front)));
        // The wand draws a ring, and then it points.
        add("magic", 1.6f, static a => a.Face("happy", "smile").Lean((0, 0), (0.4f, 6), (0.56f, -8), (0.8f, -7), (1, 0)).Hip((0, 0), (0.4f, -8), (0.56f, 7), (0.8f, 6), (1, 0)).LookSide((0, 0), (0.15f, 12), (0.85f, 12), (1, 0))
            .Right((0, Spot.Rest), (0.12f, Spot.Up, -24, 0), (0.2f, Spot.Up, 6, 34), (0.28f, Spot.Up, 36, 0), (0.36f, Spot.Up, 6, -30), (0.44f, Spot.Up, -24, 20), (0.56f, Spot.Out, 36, 30), (0.8f, Spot.Out, 34, 34), (1, Spot.Rest))
            .Left((0, Spot.Rest), (0.4f, Spot.Side, 14, 0), (0.56f, Spot.Out, -26, -6), (0.8f, Spot.Out, -26, -6), (1, Spot.Rest))
            .Turn("hand", (0, 0), (0.44f, 12), (0.56f, -52), (0.8f, -48), (1, 0)));
    }

    private static void Work(Action<string, float, Action<BipedActing>> add)
    {
        add("swing", 1.2f, static a => a.Swing());
        add("hammer", 1, static a => a.Hammer());
        add("dig", 1.6f, static a => a.Dig());
        add("brush", 1.2f, static a => a.Blink(0.6f, "happy").Speak("laugh").Tilt((0, -3), (0.5f, 3), (1, -3)).Brush());
    }
}
