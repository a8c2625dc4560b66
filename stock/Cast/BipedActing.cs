namespace Tovana.Stock;

/// <summary>How a character on two legs acts: hands go to places, feet stay where they are put.</summary>
internal sealed class BipedActing(MovementBuilder move, Look look) : Acting<BipedActing>(move, look.Spring, ["footL", "footR"])
{
    private const float Straddle = 34;

    /// <summary>How far the hip is from where it is in standing when somebody sits on the ground.</summary>
    private float Seat => 22 - look.Build.HipHeight;

    /// <summary>Where the right hand goes.</summary>
    public BipedActing Right(params Reach[] keys) => Hand("hand", 1, keys);

    public BipedActing Left(params Reach[] keys) => Hand("handL", -1, keys);

    public BipedActing Both(params Reach[] keys) => Right(keys).Left(keys);

    /// <summary>Lets the elbows stand out as if the arms were so many times longer. Raised hands leave them no room otherwise.</summary>
    public BipedActing Elbows(float room) => With(Movement.Scale("armL", (0, room)).Scale("armR", (0, room)));

    /// <summary>Moves a foot: -1 is the left one.</summary>
    public BipedActing Foot(int side, MotionKey[] x, MotionKey[] y) =>
        With(Movement.MoveX(side < 0 ? "footL" : "footR", Times(x)).MoveY(side < 0 ? "footL" : "footR", Times(y)));

    public BipedActing Feet(float apart, float lift) =>
        Foot(-1, [(0, -apart)], [(0, lift)]).Foot(1, [(0, apart)], [(0, lift)]);

    /// <summary>Sits on the ground with the legs to both sides.</summary>
    public BipedActing Sit() => Hip((0, Seat), (1, Seat)).Feet(Straddle, 0);

    /// <summary>Slips, and lands on its bottom, as <see cref="Sit"/> goes on.</summary>
    public BipedActing Fall() => Hip((0, 0), (0.2f, 10, Ease.InQuad), (0.42f, Seat - 6, Ease.OutQuad), (0.55f, Seat + 16), (0.7f, Seat), (1, Seat))
        .Lean((0, 0), (0.2f, 16), (0.42f, 10), (0.6f, -4), (0.8f, 0), (1, 0)).Tilt((0, 0), (0.2f, -14), (0.45f, 10), (0.65f, -6), (1, 0))
        .Foot(1, [(0, 0), (0.22f, 60), (0.5f, Straddle + 20), (0.7f, Straddle), (1, Straddle)], [(0, 0), (0.22f, 46), (0.4f, 34), (0.55f, 0), (1, 0)])
        .Foot(-1, [(0, 0), (0.2f, 0), (0.42f, -Straddle), (1, -Straddle)], [(0, 0), (0.3f, 20), (0.45f, 0), (1, 0)])
        .Both((0, Spot.Rest), (0.2f, Spot.Up), (0.42f, Spot.Out, 0, 30), (0.62f, Spot.Side, -14, -8), (1, Spot.Side, -14, -8));

    /// <summary>Gets up from where it sits; the right hand is taken by somebody.</summary>
    public BipedActing Rise() => Hip((0, Seat), (0.2f, Seat - 4), (0.62f, 8), (0.8f, -4), (1, 0)).Lean((0, 0), (0.3f, -14), (0.7f, -4), (1, 0))
        .Foot(1, [(0, Straddle), (0.4f, 0), (1, 0)], [(0, 0), (0.2f, 12), (0.4f, 0), (1, 0)]).Foot(-1, [(0, -Straddle), (0.3f, -Straddle), (0.6f, 0), (1, 0)], [(0, 0), (0.3f, 0), (0.45f, 14), (0.6f, 0), (1, 0)])
        .Right((0, Spot.Side, -14, -8), (0.2f, Spot.Out, 10, 10), (0.6f, Spot.Out, 10, -10), (0.8f, Spot.Out, -10, -20), (1, Spot.Rest)).Left((0, Spot.Side, -14, -8), (0.4f, Spot.Side, -4, 0), (1, Spot.Rest));

    /// <summary>Sits with the legs ahead, to the right.</summary>
    public BipedActing SitAhead() => Hip((0, Seat), (1, Seat)).Foot(-1, [(0, 96)], [(0, 6)]).Foot(1, [(0, 52)], [(0, 0)]);

    /// <summary>Holds on to something above and sways below it. The hands stay where they are.</summary>
    public BipedActing Hang()
    {
        const float Sway = 8, Raised = 24, Apart = 52;
        var grip = look.Build.HipHeight + look.Build.PlaceOf(Spot.Top).Y + Raised;
        var way = grip * MathF.Sin(Sway * MathF.PI / 180);
        Movement.Fade("shadow", (0, 0));
        return Blink(0.5f).Turn("all", (0, -Sway), (0.5f, Sway), (1, -Sway)).MoveX("all", (0, -way), (0.5f, way), (1, -way)).Tilt((0, 6), (0.5f, -6), (1, 6))
            .Foot(-1, [(0, 14), (0.1f, 18), (0.6f, -2), (1, 14)], [(0, -20), (0.3f, -8), (0.8f, -20), (1, -20)]).Foot(1, [(0, 2), (0.1f, 2), (0.6f, -18), (1, 2)], [(0, -8), (0.3f, -20), (0.8f, -8), (1, -8)])
            .Turn("footL", (0, 24), (0.5f, 34), (1, 24)).Turn("footR", (0, -34), (0.5f, -24), (1, -34)).Both((0, Spot.Top, Apart, Raised));
    }

    /// <summary>Weighs nothing: arms and legs hang in the air.</summary>
    public BipedActing Float()
    {
        Movement.Fade("shadow", (0, 0));
        return Blink(0.5f).Turn("all", (0, -5), (0.5f, 5), (1, -5)).Hip((0, 0), (0.5f, 9), (1, 0)).Tilt((0, 5), (0.5f, -5), (1, 5))
            .Foot(-1, [(0, -16), (0.5f, -26), (1, -16)], [(0, 2), (0.5f, 20), (1, 2)]).Foot(1, [(0, 24), (0.5f, 14), (1, 24)], [(0, 24), (0.5f, 6), (1, 24)])
            .Turn("footL", (0, 22), (0.5f, 12), (1, 22)).Turn("footR", (0, -12), (0.5f, -24), (1, -12))
            .Right((0, Spot.Out, -26, -34), (0.5f, Spot.Out, -14, -8), (1, Spot.Out, -26, -34)).Left((0, Spot.Out, -14, -8), (0.5f, Spot.Out, -26, -34), (1, Spot.Out, -14, -8));
    }

    /// <summary>Something smells: a hand is at the nose, between eyes and mouth. People hold it from the side, and their mouth stays free.</summary>
    public BipedActing HoldNose(Face face)
    {
        var (side, finger) = face.IsPlain ? (12, 36) : (-24, 33);
        var nose = (((face.Eye.Y + face.Mouth.Y) / 2) - finger) * look.Build.Head;
        if (face.IsPlain)
            Show("handR", BodyParts.Pinch);
        return Breathe().Blink(0.5f).Tilt((0, -4), (0.5f, 4), (1, -4)).Lean((0, 3), (0.5f, 5), (1, 3))
            .Right((0, Spot.Mouth, side, nose), (0.5f, Spot.Mouth, side, nose + 2), (1, Spot.Mouth, side, nose)).Left((0, Spot.Rest), (1, Spot.Rest));
    }

    /// <summary>A brush goes to and fro before the teeth.</summary>
    public BipedActing Brush() => Right([.. Enumerable.Range(0, 9).Select(static i => new Reach(i / 8f, Spot.Mouth, i % 2 == 0 ? 24 : 48, -10))]);

    /// <summary>Whoever listens hears this word at that moment.</summary>
    public BipedActing Tell(string word, float at) => With(Movement.Event(Movement.Length * at, word));

    /// <summary>Seen from behind during this time.</summary>
    public BipedActing FromBehind(float start = 0, float end = 1)
    {
        foreach (var (slot, front, back) in new[] { (Biped.Body, Biped.Body, "back"), (HeadJoint.Skull, HeadJoint.Skull, HeadJoint.Back), (HeadJoint.Muzzle, HeadJoint.Muzzle, null), (HeadJoint.Eyes, "open", null), (HeadJoint.Mouth, "smile", null) })
            Show(slot, front, back);
        if (look.Dress == Dress.Coat)
            Show("dress", "dress", "back");
        return this;

        void Show(string slot, string front, string? back) => Movement.Show(slot, (0, start > 0 ? front : back), (start * Movement.Length, back), (end * Movement.Length, front));
    }

    public BipedActing Steps(float stride, float lift, float bounce, int rounds = 1) => Steps(new Footwork(stride, lift, bounce, 0, 0.5f), rounds);

    /// <summary>Lies on the water and pulls itself along to the right.</summary>
    public BipedActing Swim()
    {
        Movement.Turn("all", Times([(0, -74), (0.5f, -79), (1, -74)])).MoveX("all", (0, -170)).Fade("shadow", (0, 0));
        return Lift((0, 60), (0.5f, 74), (1, 60)).Face("happy", "smile").Tilt((0, 34), (0.5f, 30), (1, 34))
            .Right((0, Spot.Top), (0.25f, Spot.Out, 0, 30), (0.5f, Spot.Side), (0.75f, Spot.Out, 0, 50), (1, Spot.Top)).Left((0, Spot.Side), (0.25f, Spot.Out, 0, 50), (0.5f, Spot.Top), (0.75f, Spot.Out, 0, 30), (1, Spot.Side))
            .Foot(-1, [(0, -6), (0.25f, 10), (0.5f, -6), (0.75f, 10), (1, -6)], [(0, -8)]).Foot(1, [(0, 10), (0.25f, -6), (0.5f, 10), (0.75f, -6), (1, 10)], [(0, -8)]);
    }

    /// <summary>Winds up and lets go at the half; whoever listens hears "throw".</summary>
    public BipedActing Throw() => Tell("throw", 0.5f).Blink(0.8f).Lean((0, 0), (0.36f, 10), (0.52f, -12), (0.7f, -9), (1, 0)).Shift((0, 0), (0.36f, -10), (0.54f, 9), (1, 0)).LookSide((0, 0), (0.2f, 10), (0.8f, 10), (1, 0))
            .Right((0, Spot.Rest), (0.36f, Spot.Back, -30, 60), (0.46f, Spot.Up), (0.54f, Spot.Out, 10, 14), (0.7f, Spot.Side, 16, 0), (1, Spot.Rest)).Left((0, Spot.Rest), (0.36f, Spot.Out, -20, 0), (0.6f, Spot.Side), (1, Spot.Rest));

    /// <summary>Ears, tail and scarf follow in their own time.</summary>
    public void Settle(IHead head)
    {
        HeadJoint.Settle(Movement, head);
        if (look.Dress is not (Dress.None or Dress.Snowball or Dress.SpaceSuit))
            Movement.Trail("dress", new(0, -60), 2.2f);
        if (look.Tail == Tail.Wings)
            Movement.ScaleX("tail", [.. Enumerable.Range(0, 9).Select(i => new MotionKey(i * Movement.Length / 8, i % 2 == 0 ? 1 : 0.8f))]);
        if (look.Tail is not (Tail.None or Tail.Wings))
            Movement.Trail("tail", new(-90, 20), 1.8f);
    }

    private BipedActing Hand(string bone, int side, Reach[] keys)
    {
        var rest = look.RestOfHands();
        return With(Movement
            .MoveX(bone, Times([.. keys.Select(key => new MotionKey(key.At, ((PlaceOf(key).X - rest.X) * side) + (key.X * side)))]))
            .MoveY(bone, Times([.. keys.Select(key => new MotionKey(key.At, PlaceOf(key).Y - rest.Y + key.Y))])));

        Vector2 PlaceOf(Reach key) => key.Spot == Spot.Rest ? rest : look.Build.PlaceOf(key.Spot);
    }
}
