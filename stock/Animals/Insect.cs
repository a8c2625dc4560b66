namespace Tovana.Stock;

/// <summary>An animal on six small legs, most with wings that whir.</summary>
internal sealed record Insect(IHead Head, Color Fur, Attachment Trunk, params FinPart[] Wings) : Animal(Fur)
{
    /// <summary>Three stand while the other three go: the outer ones of one side with the middle one of the other.</summary>
    private static readonly string[] s_feet = ["nearHind", "nearMiddle", "nearFront", "farHind", "farMiddle", "farFront"];

    private const float FarStep = 12, FarShade = 0.2f;

    public float Length { get; init; } = 130;
    public float Legs { get; init; } = 24;
    public Color LegColor { get; init; } = Color.Rgb(0x4A3A4C);

    /// <summary>Where the neck is, seen from the middle of the body.</summary>
    public Vector2 Neck { get; init; } = new(44, -14);

    public float HeadSize { get; init; } = 0.5f;

    /// <summary>How many times the wings beat in a second of flight.</summary>
    public float BeatsPerSecond { get; init; } = 12;

    /// <summary>How far the body hangs above the ground.</summary>
    public float Depth { get; init; } = 38;

    public override SkeletonData Make(string name)
    {
        var figure = new SkeletonBuilder(name)
            .Bone("root", size: Size)
            .Bone("shadow", "root")
            .Bone("all", "root")
            .Bone("hip", "all", 0, Legs + Depth)
            .Bone("body", "hip")
            .Bone("torso", "body")
            .Bone("head", "body", Neck.X, Neck.Y, size: HeadSize);
        for (var i = 0; i < s_feet.Length; i++)
        {
            var x = ((i % 3) - 1) * Length * 0.26f;
            var step = i < 3 ? 0 : FarStep;
            figure.Bone(s_feet[i], "all", (x * 1.35f) + step, 4).Bone($"{s_feet[i]}Leg", "body", x + step, -Depth * 0.5f);
        }
        figure.AddBones(Wings);
        figure.Slot("shadow", "shadow", BodyParts.Part("shadow", Length + 40, 30, new(0.5f, 0.5f), p => p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(Length, 18))), Color.Rgb(0x3A2B3C, 0.15f))));
        AddLegs(3, LegColor.Darker(FarShade));
        figure.AddSlots(Wings, isBehind: true);
        figure.Slot(Rigs.Body, "torso", Trunk);
        AddLegs(0, LegColor);
        figure.AddSlots(Wings, isBehind: false);
        HeadJoint.AddTo(figure, Head);
        figure.Bone("hand", "face", Head.Face.Mouth.X, Head.Face.Mouth.Y).Slot(Biped.Held, "hand");
        AddMoves(new AnimalMoves(figure, this, Head, s_feet));
        var height = Legs + Depth + Neck.Y + (Head.Top * HeadSize) + 40;
        figure.Data.Bounds = new Rect(-Length * 0.8f * Size, 0, Length * 1.6f * Size, height * Size);
        UnknownNames.Help(figure.Data);
        return figure.Data;

        void AddLegs(int first, Color color)
        {
            for (var i = first; i < first + 3; i++)
                figure.Limb($"{s_feet[i]}Leg", $"{s_feet[i]}Leg", s_feet[i], new Limb(8, Legs + (Depth * 0.62f), color) { Bend = new(i % 3 == 2 ? 1 : -1, 0.3f) })
                    .Slot(s_feet[i], s_feet[i], BodyParts.Part("foot", 30, 20, new(0.5f, 0.5f), p => p.Fill(Shape.Ellipse(new(-6, -4, 18, 9)), color)));
        }
    }

    private void AddMoves(AnimalMoves moves)
    {
        moves.Add("idle", 2, a => a.InOwnTime().Breathe().Blink(0.6f).Tilt((0, 0), (0.3f, 3), (0.7f, -3), (1, 0)).Beat(Wings, 2, 0.12f));
        moves.Add("walk", 0.6f, a => a.Steps(new Footwork(10, 8, 2, 0, 0.5f, 0, 0.5f, 0, 0.5f)).Blink(0.6f).LookSide((0, 8), (1, 8)).Beat(Wings, 1, 0.12f));
        moves.Add("fly", 1, a => Tuck(a.Face("happy", "smile").InAir().Lift((0, 70), (0.25f, 84), (0.5f, 70), (0.75f, 80), (1, 70)).Lean((0, 4), (0.5f, 8), (1, 4)).Beat(Wings, Beats(a), isInAir: true)));
        moves.Add("land", 1, a => a.Face("open", "smile").Lift((0, 160, Ease.InOutSine), (0.8f, 0), (1, 0)).Beat(Wings, Beats(a), isInAir: true));
        moves.Add("correct", 1.1f, a => a.Face("happy", "laugh").Hop(60).Beat(Wings, Beats(a), isInAir: true));
        moves.Add("jump", 1, a => a.Face("wide", "laugh").Hop(110).Beat(Wings, Beats(a), isInAir: true));
        moves.Add("eat", 1.2f, static a => a.Blink(0.2f, "happy").Speak("laugh", "chew", "smile", "chew", "smile", "chew", "smile", "chew").Nod((0, 0), (0.2f, -9), (0.35f, -3), (0.5f, -9), (0.65f, -3), (0.8f, -9), (1, 0)));
        moves.Add("sleep", 2, a => a.Face("closed", "smile").Hip((0, -Legs * 0.5f), (0.5f, 2 - (Legs * 0.5f)), (1, -Legs * 0.5f)).Tilt((0, 8), (0.5f, 11), (1, 8)));
        moves.AddShared();
    }

    private int Beats(AnimalActing a) => Math.Max(1, (int)MathF.Round(a.Length * BeatsPerSecond));

    /// <summary>Legs hang down in the air.</summary>
    private AnimalActing Tuck(AnimalActing a)
    {
        foreach (var foot in s_feet)
            a.MoveX(foot, (0, -10)).MoveY(foot, (0, 8), (0.5f, 5), (1, 8));
        return a;
    }
}
