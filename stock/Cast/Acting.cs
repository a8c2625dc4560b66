namespace Tovana.Stock;

/// <summary>
/// Says how a living figure acts in one movement: what people, animals and birds do alike. Times are shares of its length.
/// </summary>
internal abstract class Acting<T>(MovementBuilder move, float spring, string[] feet) where T : Acting<T>
{
    private const float BlinkSeconds = 0.13f, LaughSeconds = 0.35f, HighestHop = 260, LeastStride = 5;

    public float Length => move.Length;

    protected MovementBuilder Movement => move;

    /// <summary>Lifts or lowers the hip; the feet stay, the knees give.</summary>
    public T Hip(params MotionKey[] keys) => MoveY("hip", keys);

    /// <summary>Shifts the weight to a side.</summary>
    public T Shift(params MotionKey[] keys) => MoveX("hip", keys);

    /// <summary>Lifts the whole figure off the ground.</summary>
    public T Lift(params MotionKey[] keys) => MoveY("all", keys);

    public T Lean(params MotionKey[] keys) => Turn("body", keys);

    public T Tilt(params MotionKey[] keys) => Turn("head", keys);

    public T Nod(params MotionKey[] keys) => MoveY("head", keys);

    public T LookSide(params MotionKey[] keys) => MoveX("face", keys);

    public T LookUp(params MotionKey[] keys) => MoveY("face", keys);

    public T Stretch(params MotionKey[] keys) => With(move.Stretch("hip", Times(keys)));

    public T Grow(params MotionKey[] keys) => With(move.Scale("all", Times(keys)).Scale("shadow", Times(keys)));

    public T Turn(string bone, params MotionKey[] keys) => With(move.Turn(bone, Times(keys)));

    public T MoveX(string bone, params MotionKey[] keys) => With(move.MoveX(bone, Times(keys)));

    public T MoveY(string bone, params MotionKey[] keys) => With(move.MoveY(bone, Times(keys)));

    public T ScaleX(string bone, params MotionKey[] keys) => With(move.ScaleX(bone, Times(keys)));

    public T ScaleY(string bone, params MotionKey[] keys) => With(move.ScaleY(bone, Times(keys)));

    /// <summary>Shows something all the time.</summary>
    public T Show(string slot, string attachment) => With(move.Show(slot, (0, attachment)));

    /// <summary>Turns once about itself.</summary>
    public T Spin() => With(move.ScaleX("all", Times([(0, 1), (0.25f, 0.12f), (0.5f, 1), (0.75f, 0.12f), (1, 1)])));

    public T Breathe(float depth = 0.02f)
    {
        move.Stretch("torso", Times([(0, 1), (0.45f, 1 + depth), (1, 1)]));
        return Nod((0, 0), (0.5f, depth * 130), (1, 0));
    }

    public T Face(string? eyes, string? mouth)
    {
        // Who laughed still smiles; closed eyes open at once.
        var manner = eyes is "happy" or "sad" or "wide" ? SlotManner.Lingering : SlotManner.Always;
        if (eyes is not null)
            move.Show(manner, HeadJoint.Eyes, (0, eyes));
        if (mouth is "laugh" && manner == SlotManner.Lingering)
            move.Show(manner, HeadJoint.Mouth, (0, mouth), (move.Length + LaughSeconds, "smile"));
        else if (mouth is not null)
            move.Show(manner, HeadJoint.Mouth, (0, mouth));
        return (T)this;
    }

    public T Blink(float at, string eyes = "open") =>
        With(move.Show(SlotManner.NowAndThen, HeadJoint.Eyes, (0, eyes), (at * move.Length, "closed"), ((at * move.Length) + BlinkSeconds, eyes)));

    /// <summary>Nobody who does this again and again does it together with others.</summary>
    public T InOwnTime() => With(move.InOwnTime());

    /// <summary>One eye closes for a moment, and the head says "you know".</summary>
    public T Wink() => Face(null, "smile").Tilt((0, 0), (0.25f, -9), (0.7f, -8), (1, 0)).LookUp((0, 0), (0.25f, 4), (0.7f, 4), (1, 0)).Breathe()
        .With(move.Show(HeadJoint.Eyes, (0, "open"), (0.25f * move.Length, "wink"), (0.72f * move.Length, "open")));

    /// <summary>Moves the mouth in an uneven rhythm, as words do.</summary>
    public T Speak(params string[] shapes) =>
        With(move.Show(HeadJoint.Mouth, [.. shapes.Select((shape, i) => (i * move.Length / shapes.Length, (string?)shape))]));

    /// <summary>Says many words.</summary>
    public T Talk() => Speak("talk", "smile", "laugh", "talk", "round", "smile", "talk", "laugh", "smile", "talk", "round", "smile");

    /// <summary>Trembles with cold or fear, teeth chattering.</summary>
    public T Shiver()
    {
        const int Trembles = 18;
        return Face("sad", null).Speak("frown", "chew", "frown", "chew", "frown", "chew", "frown", "chew").Hip((0, -8), (1, -8))
            .Shift([.. Enumerable.Range(0, Trembles + 1).Select(static i => new MotionKey((float)i / Trembles, i % 2 == 0 ? -3.5f : 3.5f))]).LookUp((0, -5), (1, -5));
    }

    /// <summary>Gathers itself, springs up, and lands softly, as often as one wants.</summary>
    public T Hop(float height, int times = 1)
    {
        height *= spring;
        var (lift, hip, stretch, toes, shade) = (new List<MotionKey>(), new List<MotionKey>(), new List<MotionKey>(), new List<MotionKey>(), new List<MotionKey>());
        for (var i = 0; i < times; i++)
        {
            // A jump is quicker up than down at its ends, and hangs a moment at the top.
            lift.AddRange([new(At(0), 0), new(At(0.2f), 0, Ease.OutQuad), new(At(0.47f), height, Ease.InQuad), new(At(0.74f), 0), new(At(1), 0)]);
            hip.AddRange([new(At(0), 0), new(At(0.17f), -17, Ease.OutQuad), new(At(0.27f), 5), new(At(0.6f), 2), new(At(0.74f), 0, Ease.OutQuad), new(At(0.82f), -15), new(At(0.93f), 3), new(At(1), 0)]);
            stretch.AddRange([new(At(0), 1), new(At(0.17f), 0.93f), new(At(0.3f), 1.06f), new(At(0.5f), 1), new(At(0.74f), 1.03f), new(At(0.82f), 0.92f), new(At(0.93f), 1.02f), new(At(1), 1)]);
            toes.AddRange([new(At(0), 0), new(At(0.2f), 0), new(At(0.28f), -9), new(At(0.5f), 9), new(At(0.7f), -3), new(At(0.74f), 0), new(At(1), 0)]);
            shade.AddRange([new(At(0), 1), new(At(0.2f), 1), new(At(0.47f), 1 - (height / HighestHop)), new(At(0.74f), 1), new(At(1), 1)]);

            float At(float share) => (i + share) / times;
        }
        move.Scale("shadow", Times([.. shade])).Lifts("all");
        foreach (var foot in feet)
            MoveY(foot, [.. toes]);
        return Lift([.. lift]).Hip([.. hip]).Stretch([.. stretch]);
    }

    /// <summary>
    /// Steps on the spot. A foot on the ground goes back evenly, so it stands still under a figure that moves on by
    /// <see cref="Footwork.Way"/> in each round.
    /// </summary>
    public T Steps(Footwork work, int rounds = 1)
    {
        for (var foot = 0; foot < feet.Length; foot++)
        {
            var (x, y) = (new List<MotionKey>(), new List<MotionKey>());
            var swing = 1 - work.Standing;
            for (var i = -1; i < rounds + 1; i++)
            {
                x.AddRange([new(At(0), work.Stride, Ease.Linear), new(At(work.Standing), -work.Stride, Ease.InOutSine)]);
                y.AddRange([new(At(0), 0, Ease.Linear), new(At(work.Standing), 0, Ease.OutSine), new(At(work.Standing + (swing * 0.44f)), work.Lift)]);

                float At(float share) => (i + work.Phases[foot] + share) / rounds;
            }
            MoveX(feet[foot], [.. x]).MoveY(feet[foot], [.. y]);
        }
        if (work.Stride > LeastStride)
            move.Goes("all", work.Way * rounds);
        move.InOwnTime();
        var steps = rounds * 2;
        return Hip([.. Enumerable.Range(0, (steps * 2) + 1).Select(i => new MotionKey(i / (steps * 2f), i % 2 == 0 ? -work.Bounce * 0.5f : work.Bounce * 0.5f))])
            .Stretch([.. Enumerable.Range(0, (steps * 2) + 1).Select(i => new MotionKey(i / (steps * 2f), i % 2 == 0 ? 0.985f : 1.015f))]);
    }

    protected MotionKey[] Times(MotionKey[] keys) => Array.ConvertAll(keys, key => key with { Time = key.Time * move.Length });

    protected T With(MovementBuilder _) => (T)this;
}
