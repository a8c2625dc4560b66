namespace Tovana.Stock;

/// <summary>What characters on two legs do for each other. Whoever does it looks to the right, where the other one is.</summary>
internal static class BipedCare
{
    public static void AddTo(Action<string, float, Action<BipedActing>> add)
    {
        // Cheek to cheek, swaying; both arms go round the other one's back.
        add("hug", 2, static a => a.Breathe().Face("closed", "smile").Lean((0, -4), (0.5f, -7), (1, -4)).Tilt((0, -4), (0.5f, 0), (1, -4)).LookSide((0, 8), (1, 8))
            .Right((0, Spot.Out, 40, -14), (0.25f, Spot.Out, 40, -4), (0.5f, Spot.Out, 40, -14), (0.75f, Spot.Out, 40, -4), (1, Spot.Out, 40, -14))
            .Left((0, Spot.Front, -120, -10), (0.5f, Spot.Front, -126, -4), (1, Spot.Front, -120, -10)));
        // Trips, waves its arms, and lands on its bottom, where "sit" goes on.
        add("fall", 1.1f, static a => a.Face("wide", "round").Fall());
        add("rise", 1.2f, static a => a.Rise());
        // Whoever listens hears "give" when the hand is out.
        add("give", 1.6f, static a => a.Tell("give", 0.4f).Breathe().Face("happy", "smile").Lean((0, 0), (0.35f, -6), (0.7f, -6), (1, 0)).LookSide((0, 0), (0.3f, 12), (0.75f, 12), (1, 0))
            .Right((0, Spot.Rest), (0.15f, Spot.Front), (0.38f, Spot.Out, 20, -16), (0.7f, Spot.Out, 20, -16), (1, Spot.Rest)));
    }
}
