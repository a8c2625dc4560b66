namespace Tovana.Stock;

/// <summary>
/// Says how a character acts in one movement. Times are shares of its length; hands go to places, feet stay where they are put.
/// </summary>
internal sealed class Acting(MovementBuilder move, Look look)
{
    private const float BlinkSeconds = 0.12f;

    /// <summary>Lifts or lowers the hip; the feet stay, the knees give.</summary>
    public Acting Hip(params MotionKey[] keys) => With(move.MoveY("hip", Times(keys)));

    /// <summary>Shifts the weight to a side.</summary>
    public Acting Shift(params MotionKey[] keys) => With(move.MoveX("hip", Times(keys)));

    /// <summary>Lifts the whole character off the ground.</summary>
    public Acting Lift(params MotionKey[] keys) => With(move.MoveY("all", Times(keys)));

    public Acting Lean(params MotionKey[] keys) => With(move.Turn("body", Times(keys)));

    public Acting Tilt(params MotionKey[] keys) => With(move.Turn("head", Times(keys)));

    public Acting Nod(params MotionKey[] keys) => With(move.MoveY("head", Times(keys)));

    public Acting LookSide(params MotionKey[] keys) => With(move.MoveX("face", Times(keys)));

    public Acting LookUp(params MotionKey[] keys) => With(move.MoveY("face", Times(keys)));

    public Acting Stretch(params MotionKey[] keys) => With(move.Stretch("hip", Times(keys)));

    public Acting Grow(params MotionKey[] keys) => With(move.Scale("all", Times(keys)).Scale("shadow", Times(keys)));

    /// <summary>Where the right hand goes.</summary>
    public Acting Right(params Reach[] keys) => Hand("hand", 1, keys);

    public Acting Left(params Reach[] keys) => Hand("handL", -1, keys);

    public Acting Both(params Reach[] keys) => Right(keys).Left(keys);

    /// <summary>Moves a foot: -1 is the left one.</summary>
    public Acting Foot(int side, MotionKey[] x, MotionKey[] y) =>
        With(move.MoveX(side < 0 ? "footL" : "footR", Times(x)).MoveY(side < 0 ? "footL" : "footR", Times(y)));

    public Acting Feet(float apart, float lift) =>
        Foot(-1, [(0, -apart)], [(0, lift)]).Foot(1, [(0, apart)], [(0, lift)]);

    /// <summary>Sits on the ground with the legs to both sides.</summary>
    public Acting Sit() => Hip((0, 22 - look.Build.HipHeight), (1, 22 - look.Build.HipHeight)).Feet(34, 0);

    public Acting Breathe(float depth = 0.02f)
    {
        move.Stretch("torso", Times([(0, 1), (0.45f, 1 + depth), (1, 1)]));
        return Nod((0, 0), (0.5f, depth * 130), (1, 0));
    }

    public Acting Face(string? eyes, string? mouth)
    {
        if (eyes is not null)
            move.Show(Biped.Eyes, (0, eyes));
        if (mouth is not null)
            move.Show(Biped.Mouth, (0, mouth));
        return this;
    }

    public Acting Blink(float at, string eyes = "open")
    {
        move.Show(Biped.Eyes, (0, eyes), (at * move.Length, "closed"), ((at * move.Length) + BlinkSeconds, eyes));
        return this;
    }

    /// <summary>Moves the mouth in an uneven rhythm, as words do.</summary>
    public Acting Speak(params string[] shapes)
    {
        move.Show(Biped.Mouth, [.. shapes.Select((shape, i) => (i * move.Length / shapes.Length, (string?)shape))]);
        return this;
    }

    /// <summary>Seen from behind during this time.</summary>
    public Acting FromBehind(float start = 0, float end = 1)
    {
        foreach (var (slot, front, back) in new[] { (Biped.Body, Biped.Body, "back"), (Biped.Muzzle, Biped.Muzzle, null), (Biped.Eyes, "open", null), (Biped.Mouth, "smile", null) })
            move.Show(slot, (0, start > 0 ? front : back), (start * move.Length, back), (end * move.Length, front));
        return this;
    }

    /// <summary>Gathers itself, springs up, and lands softly, as often as one wants.</summary>
    public Acting Hop(float height, int times = 1)
    {
        height *= look.Spring;
        var (lift, hip, stretch, toes, shade) = (new List<MotionKey>(), new List<MotionKey>(), new List<MotionKey>(), new List<MotionKey>(), new List<MotionKey>());
        for (var i = 0; i < times; i++)
        {
            // A jump is quicker up than down at its ends, and hangs a moment at the top.
            lift.AddRange([new(At(0), 0), new(At(0.2f), 0, Ease.OutQuad), new(At(0.47f), height, Ease.InQuad), new(At(0.74f), 0), new(At(1), 0)]);
            hip.AddRange([new(At(0), 0), new(At(0.17f), -17, Ease.OutQuad), new(At(0.27f), 5), new(At(0.6f), 2), new(At(0.74f), 0, Ease.OutQuad), new(At(0.82f), -15), new(At(0.93f), 3), new(At(1), 0)]);
            stretch.AddRange([new(At(0), 1), new(At(0.17f), 0.93f), new(At(0.3f), 1.06f), new(At(0.5f), 1), new(At(0.74f), 1.03f), new(At(0.82f), 0.92f), new(At(0.93f), 1.02f), new(At(1), 1)]);
            toes.AddRange([new(At(0), 0), new(At(0.2f), 0), new(At(0.28f), -9), new(At(0.5f), 9), new(At(0.7f), -3), new(At(0.74f), 0), new(At(1), 0)]);
            shade.AddRange([new(At(0), 1), new(At(0.2f), 1), new(At(0.47f), 1 - (height / 260)), new(At(0.74f), 1), new(At(1), 1)]);

            float At(float share) => (i + share) / times;
        }
        move.Scale("shadow", Times([.. shade]));
        return Lift([.. lift]).Hip([.. hip]).Stretch([.. stretch]).Foot(-1, [(0, 0)], [.. toes]).Foot(1, [(0, 0)], [.. toes]);
    }

    /// <summary>
    /// Steps on the spot. The foot on the ground goes back evenly, so it stands still under a character that moves on by
    /// four strides in a movement of two steps.
    /// </summary>
    public Acting Steps(float stride, float lift, float bounce, int cycles = 1)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var (x, y) = (new List<MotionKey>(), new List<MotionKey>());
            var offset = side < 0 ? 0 : 0.5f;
            for (var i = -1; i < cycles + 1; i++)
            {
                x.AddRange([new(At(0), stride, Ease.Linear), new(At(0.5f), -stride, Ease.InOutSine)]);
                y.AddRange([new(At(0), 0, Ease.Linear), new(At(0.5f), 0, Ease.OutSine), new(At(0.72f), lift)]);

                float At(float share) => (i + offset + share) / cycles;
            }
            Foot(side, [.. x], [.. y]);
        }
        var steps = cycles * 2;
        return Hip([.. Enumerable.Range(0, (steps * 2) + 1).Select(i => new MotionKey(i / (steps * 2f), i % 2 == 0 ? -bounce * 0.5f : bounce * 0.5f))])
            .Stretch([.. Enumerable.Range(0, (steps * 2) + 1).Select(i => new MotionKey(i / (steps * 2f), i % 2 == 0 ? 0.985f : 1.015f))]);
    }

    /// <summary>Turns once about itself.</summary>
    public Acting Spin() => With(move.ScaleX("all", Times([(0, 1), (0.25f, 0.12f), (0.5f, 1), (0.75f, 0.12f), (1, 1)])));

    /// <summary>Lies on the water and pulls itself along to the right.</summary>
    public Acting Swim()
    {
        move.Turn("all", Times([(0, -74), (0.5f, -79), (1, -74)])).MoveX("all", (0, -170)).Fade("shadow", (0, 0));
        return Lift((0, 60), (0.5f, 74), (1, 60)).Face("happy", "smile").Tilt((0, 34), (0.5f, 30), (1, 34))
            .Right((0, Spot.Top), (0.25f, Spot.Out, 0, 30), (0.5f, Spot.Side), (0.75f, Spot.Out, 0, 50), (1, Spot.Top)).Left((0, Spot.Side), (0.25f, Spot.Out, 0, 50), (0.5f, Spot.Top), (0.75f, Spot.Out, 0, 30), (1, Spot.Side))
            .Foot(-1, [(0, -6), (0.25f, 10), (0.5f, -6), (0.75f, 10), (1, -6)], [(0, -8)]).Foot(1, [(0, 10), (0.25f, -6), (0.5f, 10), (0.75f, -6), (1, 10)], [(0, -8)]);
    }

    /// <summary>Winds up and lets go at the half; whoever listens hears "throw".</summary>
    public Acting Throw()
    {
        move.Event(move.Length * 0.5f, "throw");
        return Blink(0.8f).Lean((0, 0), (0.36f, 10), (0.52f, -12), (0.7f, -9), (1, 0)).Shift((0, 0), (0.36f, -10), (0.54f, 9), (1, 0)).LookSide((0, 0), (0.2f, 10), (0.8f, 10), (1, 0))
            .Right((0, Spot.Rest), (0.36f, Spot.Back, -30, 60), (0.46f, Spot.Up), (0.54f, Spot.Out, 10, 14), (0.7f, Spot.Side, 16, 0), (1, Spot.Rest)).Left((0, Spot.Rest), (0.36f, Spot.Out, -20, 0), (0.6f, Spot.Side), (1, Spot.Rest));
    }

    /// <summary>Ears, tail and scarf follow in their own time.</summary>
    public void Settle()
    {
        var tip = EarParts.PlaceOf(look.Ears).Tip;
        var swings = look.Ears is Ears.Round or Ears.Horns or Ears.Spikes ? 5f : 2.6f;
        if (move.HasBone("earL"))
            move.Trail("earL", tip with { X = -tip.X }, swings).Trail("earR", tip, swings);
        if (look.Tail == Tail.Wings)
            move.ScaleX("tail", [.. Enumerable.Range(0, 9).Select(i => new MotionKey(i * move.Length / 8, i % 2 == 0 ? 1 : 0.8f))]);
        if (move.HasBone("top"))
            move.Trail("top", tip, swings);
        if (look.Tail is not (Tail.None or Tail.Wings))
            move.Trail("tail", new(-90, 20), 1.8f);
    }

    private Acting Hand(string bone, int side, Reach[] keys)
    {
        var rest = look.RestOfHands();
        return With(move
            .MoveX(bone, Times([.. keys.Select(key => new MotionKey(key.At, ((PlaceOf(key).X - rest.X) * side) + (key.X * side)))]))
            .MoveY(bone, Times([.. keys.Select(key => new MotionKey(key.At, PlaceOf(key).Y - rest.Y + key.Y))])));

        Vector2 PlaceOf(Reach key) => key.Spot == Spot.Rest ? rest : look.Build.PlaceOf(key.Spot);
    }

    private MotionKey[] Times(MotionKey[] keys) => Array.ConvertAll(keys, key => key with { Time = key.Time * move.Length });

    private Acting With(MovementBuilder _) => this;
}
