namespace Tovana.Stock;

/// <summary>Poses that somebody holds while a child imitates them. Only the arms tell them apart: before a screen nothing else of a child is seen.</summary>
internal static class BipedPoses
{
    public static void AddTo(Action<string, float, Action<BipedActing>> add)
    {
        Hold("arms_up", static a => a.Both((0, Spot.Up, 16, 84)));
        Hold("arms_out", static a => a.Both((0, Spot.Out, 26, 4)));
        Hold("arm_up_and_hip", static a => a.Right((0, Spot.Up, 16, 84)).Left((0, Spot.Hip)));
        Hold("hands_on_hips", static a => a.Both((0, Spot.Hip)));
        Hold("hands_on_head", static a => a.Both((0, Spot.Top, -14, -6)).Elbows(3.2f));

        // A handrail that goes up to the right.
        Hold("hold_on", static a => a.Right((0, Spot.Out, -10, 32)));

        // Hands are antlers, a horn, wings and flippers.
        Hold("reindeer", static a => a.Both((0, Spot.Top, 44, 20)).Elbows(2.6f));
        Hold("narwhal", static a => a.Both((0, Spot.Top, -50, 44)).Elbows(3.4f));
        Hold("owl", static a => a.Both((0, Spot.Out, 12, 34)));
        Hold("seal", static a => a.Both((0, Spot.Side, 44, -14)));

        void Hold(string name, Action<BipedActing> arms) => add(name, 2, a => arms(a.Breathe().Blink(0.6f).Face(null, "smile").Tilt((0, -2), (0.5f, 2), (1, -2))));
    }
}
