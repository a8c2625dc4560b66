namespace Tovana.Stock;

/// <summary>Movements that need the whole body: each is told once here, and named in <see cref="BipedDeeds"/>.</summary>
internal static class BipedEfforts
{
    /// <summary>Breathes in, rears up with both paws, and lets it out.</summary>
    public static BipedActing Roar(this BipedActing a) => a.Face("closed", "laugh")
        .Stretch((0, 1), (0.22f, 0.93f), (0.4f, 1.07f), (0.85f, 1.05f), (1, 1)).Lean((0, 0), (0.22f, 8), (0.4f, -9), (0.85f, -8), (1, 0))
        .ScaleX("head", (0, 1), (0.22f, 0.95f), (0.4f, 1.12f), (0.85f, 1.1f), (1, 1)).ScaleY("head", (0, 1), (0.22f, 0.95f), (0.4f, 1.12f), (0.85f, 1.1f), (1, 1))
        .Tilt((0, 0), (0.22f, -6), (0.4f, 8), (0.48f, 3), (0.56f, 9), (0.64f, 3), (0.72f, 9), (0.85f, 5), (1, 0)).LookSide((0, 0), (0.4f, 8), (0.85f, 8), (1, 0))
        .Both((0, Spot.Rest), (0.22f, Spot.Side, -6, 20), (0.4f, Spot.Up, 6, -8), (0.5f, Spot.Up, 0, -20), (0.6f, Spot.Up, 8, -8), (0.7f, Spot.Up, 0, -20), (0.85f, Spot.Up, 4, -10), (1, Spot.Rest));

    /// <summary>The right leg swings back, and through; whoever listens hears "kick" when it meets the ball.</summary>
    public static BipedActing Kick(this BipedActing a) => a.Tell("kick", 0.46f).Blink(0.85f).LookSide((0, 0), (0.2f, 12), (0.8f, 12), (1, 0)).LookUp((0, 0), (0.2f, -8), (0.5f, 0), (1, 0))
        .Shift((0, 0), (0.3f, -8), (0.46f, -4), (0.7f, -6), (1, 0)).Lean((0, 0), (0.3f, -10), (0.5f, 14), (0.68f, 12), (1, 0))
        .Foot(1, [(0, 0), (0.3f, -66, Ease.InQuad), (0.46f, 48), (0.56f, 84), (0.7f, 74), (0.9f, 0), (1, 0)], [(0, 0), (0.14f, 12), (0.3f, 34, Ease.InQuad), (0.46f, 12), (0.56f, 56), (0.7f, 46), (0.9f, 0), (1, 0)])
        .Right((0, Spot.Rest), (0.3f, Spot.Out), (0.54f, Spot.Side, -10, 10), (0.7f, Spot.Side, 0, 10), (1, Spot.Rest)).Left((0, Spot.Rest), (0.3f, Spot.Side, 0, 10), (0.54f, Spot.Out, 0, 20), (0.7f, Spot.Out), (1, Spot.Rest));

    /// <summary>Hand over hand up something on its right; a lecture carries it upwards meanwhile.</summary>
    public static BipedActing Climb(this BipedActing a) => a.Blink(0.7f).LookSide((0, 14), (1, 14)).LookUp((0, 12), (1, 12)).Lean((0, -6), (0.25f, -11), (0.5f, -6), (0.75f, -11), (1, -6)).Tilt((0, 6), (0.5f, 12), (1, 6))
        .Hip((0, 2), (0.25f, 16), (0.5f, 2), (0.75f, 16), (1, 2))
        .Right((0, Spot.Out, -8, 132), (0.5f, Spot.Out, -16, 10), (0.6f, Spot.Out, -34, 40), (0.9f, Spot.Out, -14, 140), (1, Spot.Out, -8, 132)).Left((0, Spot.Front, -152, -22), (0.1f, Spot.Front, -130, 0), (0.4f, Spot.Front, -156, 62), (0.5f, Spot.Front, -160, 56), (1, Spot.Front, -152, -22))
        .Foot(-1, [(0, 40), (0.1f, 26), (0.4f, 62), (0.5f, 62), (1, 40)], [(0, 0), (0.1f, 14), (0.4f, 62), (0.5f, 54), (1, 0)]).Foot(1, [(0, 30), (0.5f, 10), (0.6f, 0), (0.9f, 30), (1, 30)], [(0, 54), (0.5f, 0), (0.6f, 14), (0.9f, 62), (1, 54)]);

    /// <summary>Leans against a rope, gets a little further back, and is pulled again.</summary>
    public static BipedActing Tug(this BipedActing a) => a.Face("closed", "chew").LookSide((0, 12), (1, 12)).Lean((0, 15), (0.4f, 25), (0.7f, 23), (1, 15)).Shift((0, -6), (0.4f, -28), (0.7f, -24), (1, -6)).Hip((0, -14), (0.4f, -20), (1, -14))
        .Foot(-1, [(0, -16)], [(0, 0)]).Foot(1, [(0, 34)], [(0, 0)]).Tilt((0, -8), (0.4f, -14), (1, -8))
        .Right((0, Spot.Out, -10, -26), (0.4f, Spot.Out, -24, -40), (0.7f, Spot.Out, -22, -38), (1, Spot.Out, -10, -26)).Left((0, Spot.Front, -124, 4), (0.4f, Spot.Front, -110, -10), (0.7f, Spot.Front, -112, -8), (1, Spot.Front, -124, 4));

    /// <summary>Dizzy steps to one side and the other; arms and head come after.</summary>
    public static BipedActing Stagger(this BipedActing a) => a.Face("sad", "round").Shift((0, 0), (0.25f, 30), (0.5f, 0), (0.75f, -30), (1, 0)).Lean((0, 7), (0.25f, -12), (0.5f, -7), (0.75f, 12), (1, 7)).Tilt((0, -14), (0.25f, 6), (0.5f, 14), (0.75f, -6), (1, -14))
        .Hip((0, -3), (0.25f, -12), (0.5f, -3), (0.75f, -12), (1, -3)).LookUp((0, 6), (0.25f, 0), (0.5f, -6), (0.75f, 0), (1, 6)).LookSide((0, 0), (0.25f, 10), (0.5f, 0), (0.75f, -10), (1, 0))
        .Foot(1, [(0, -6), (0.2f, 36), (0.6f, 36), (0.85f, -6), (1, -6)], [(0, 0), (0.1f, 22), (0.2f, 0), (0.65f, 0), (0.75f, 18), (0.85f, 0), (1, 0)])
        .Foot(-1, [(0, 6), (0.1f, 6), (0.35f, 6), (0.7f, -36), (0.9f, -36), (1, 6)], [(0, 14), (0.05f, 0), (0.5f, 0), (0.6f, 22), (0.7f, 0), (0.9f, 0), (1, 14)])
        .Right((0, Spot.Out, 0, -10), (0.25f, Spot.Out, -10, 30), (0.5f, Spot.Out, -20, -30), (0.75f, Spot.Side), (1, Spot.Out, 0, -10)).Left((0, Spot.Out, -20, -30), (0.25f, Spot.Side), (0.5f, Spot.Out, 0, -10), (0.75f, Spot.Out, -10, 30), (1, Spot.Out, -20, -30));

    /// <summary>Lifts a tool high, and lets it come down on the spot.</summary>
    public static BipedActing Swing(this BipedActing a) => a.Wield((0, -74), (0.45f, 62, Ease.InQuad), (0.62f, -80), (1, -74)).Face("open", "smile").Feet(12, 0)
        .LookSide((0, 13), (1, 13)).LookUp((0, -10), (0.45f, 8), (0.62f, -10), (1, -10)).Lean((0, -15), (0.45f, 12, Ease.InQuad), (0.62f, -18), (1, -15)).Hip((0, -12), (0.45f, 6, Ease.InQuad), (0.62f, -16), (1, -12))
        .Right((0, Spot.Out, -6, -44), (0.25f, Spot.Out, 10, 50), (0.45f, Spot.Up, 22, 34), (0.54f, Spot.Out, 16, 60), (0.62f, Spot.Out, -6, -52), (1, Spot.Out, -6, -44))
        .Left((0, Spot.Out, -30, -40), (0.45f, Spot.Out, -8, 10), (0.62f, Spot.Out, -30, -50), (1, Spot.Out, -30, -40));

    /// <summary>The left hand holds the nail, the right one hits it twice.</summary>
    public static BipedActing Hammer(this BipedActing a) => a.Wield((0, -44), (0.3f, 46, Ease.InQuad), (0.4f, -60), (0.5f, -44), (0.8f, 46, Ease.InQuad), (0.9f, -60), (1, -44)).Blink(0.97f)
        .LookSide((0, 12), (1, 12)).LookUp((0, -12), (1, -12)).Lean((0, -9), (0.3f, -4), (0.4f, -11), (0.8f, -4), (0.9f, -11), (1, -9))
        .Right((0, Spot.Out, -20, 4), (0.3f, Spot.Up, -4, 4), (0.4f, Spot.Out, -20, -12), (0.5f, Spot.Out, -20, 4), (0.8f, Spot.Up, -4, 4), (0.9f, Spot.Out, -20, -12), (1, Spot.Out, -20, 4)).Left((0, Spot.Front, -150, -50), (1, Spot.Front, -150, -50));

    /// <summary>In with the shovel, up, and over to the other side.</summary>
    public static BipedActing Dig(this BipedActing a) => a.Wield((0, -62), (0.24f, -84), (0.4f, -30), (0.66f, 84), (0.78f, 96), (1, -62)).Blink(0.8f).Feet(12, 0)
        .LookSide((0, 13), (0.45f, 13), (0.66f, -12), (0.8f, -8), (1, 13)).LookUp((0, -12), (0.4f, -14), (0.66f, 4), (1, -12))
        .Lean((0, -12), (0.24f, -22), (0.4f, -18), (0.66f, 13), (0.78f, 10), (1, -12)).Hip((0, -8), (0.24f, -20), (0.4f, -14), (0.66f, 5), (1, -8))
        .Right((0, Spot.Out, -16, -44), (0.24f, Spot.Out, -4, -72), (0.4f, Spot.Out, -10, -46), (0.66f, Spot.Front, 10, 20), (0.78f, Spot.Front, 0, 22), (1, Spot.Out, -16, -44))
        .Left((0, Spot.Front, -76, 30), (0.24f, Spot.Front, -84, 0), (0.4f, Spot.Front, -78, 14), (0.66f, Spot.Out, -20, 10), (0.78f, Spot.Out, -16, 6), (1, Spot.Front, -76, 30));

    /// <summary>Turns what is in the right hand. Tools are drawn with their heads to the left; whoever works to the right holds them the other way.</summary>
    private static BipedActing Wield(this BipedActing a, params MotionKey[] turn) => a.ScaleX("hand", (0, -1)).Turn("hand", turn);
}
