namespace Tovana.Stock;

/// <summary>An animal that lives in the water: a body with a face, and fins that drive it.</summary>
internal sealed record Swimmer(IHead Head, Color Fur, Attachment Trunk, Rect Bounds, params FinPart[] Fins) : Animal(Fur)
{
    private static readonly string[] s_noFeet = [];

    /// <summary>Where the face is, seen from the middle of the body.</summary>
    public Vector2 FacePlace { get; init; }

    public float FaceSize { get; init; } = 0.8f;

    /// <summary>Whether it shoots ahead in pushes instead of gliding.</summary>
    public bool Pushes { get; init; }

    /// <summary>Whether it rests on the ground, as seals do, instead of floating.</summary>
    public bool LiesDown { get; init; }

    public override SkeletonData Make(string name)
    {
        var figure = new SkeletonBuilder(name)
            .Bone("root", size: Size)
            .Bone("shadow", "root")
            .Bone("all", "root")
            .Bone("hip", "all", 0, -Bounds.Bottom)
            .Bone("body", "hip")
            .Bone("torso", "body")
            .Bone("head", "body", FacePlace.X, FacePlace.Y, size: FaceSize);
        figure.AddBones(Fins);
        figure.AddSlots(Fins, isBehind: true);
        figure.Slot(Rigs.Body, "torso", Trunk);
        figure.AddSlots(Fins, isBehind: false);
        HeadJoint.AddTo(figure, Head);
        figure.Bone("hand", "face", Head.Face.Mouth.X, Head.Face.Mouth.Y).Slot(Biped.Held, "hand");
        AddMoves(new AnimalMoves(figure, this, Head, s_noFeet));
        figure.Data.Bounds = new Rect(Bounds.X * Size, 0, Bounds.Width * Size, Bounds.Height * Size);
        UnknownNames.Help(figure.Data);
        return figure.Data;
    }

    private void AddMoves(AnimalMoves moves)
    {
        var height = Bounds.Height;
        moves.Add("idle", 2, a => (LiesDown ? a.InOwnTime().Breathe(0.02f) : a.InOwnTime().Breathe(0.012f).Lift((0, 0), (0.5f, height * 0.05f), (1, 0)).Lean((0, -1.5f), (0.5f, 1.5f), (1, -1.5f))).Blink(0.6f).Beat(Fins, LiesDown ? 1 : 2, 0.45f));
        moves.Add("swim", 1, a => (Pushes
            ? a.Stretch((0, 0.92f, Ease.OutQuad), (0.25f, 1.14f), (1, 0.92f)).Lift((0, 0, Ease.OutQuad), (0.35f, height * 0.16f), (1, 0))
            : a.Lean((0, -2.5f), (0.25f, 2.5f), (0.5f, -2.5f), (0.75f, 2.5f), (1, -2.5f)).Lift((0, 0), (0.5f, height * 0.04f), (1, 0))).Blink(0.7f).Beat(Fins, Pushes ? 1 : 2));
        moves.Add("jump", 1.3f, a => a.Face("happy", "laugh").Lift((0, 0, Ease.OutQuad), (0.5f, height * 1.1f, Ease.InQuad), (1, 0)).Lean((0, 0), (0.12f, 38), (0.5f, 0), (0.88f, -38), (1, 0)).Beat(Fins, 3));
        moves.Add("eat", 1.2f, a => a.Speak("laugh", "laugh", "smile", "laugh", "chew", "smile", "chew", "smile").Shift((0, 0), (0.2f, -14), (0.36f, 18), (0.6f, 0), (1, 0)).Beat(Fins, 2, 0.7f));
        // On the hook: up by the mouth, wriggling.
        moves.Add("caught", 0.8f, a => a.Face("wide", "round").Lift((0, height * 0.5f), (1, height * 0.5f)).Lean((0, 70), (0.25f, 86), (0.5f, 70), (0.75f, 86), (1, 70)).Beat(Fins, 3));
        moves.Add("greeting", 1.4f, a => a.Face("happy", "laugh").Lean((0, 0), (0.2f, 16), (0.4f, 8), (0.6f, 16), (0.8f, 8), (1, 0)).Beat(Fins, 4));
        moves.Add("sleep", 2, a => a.Face("closed", "smile").Lift((0, 0), (0.5f, height * 0.03f), (1, 0)).Beat(Fins, 1, 0.25f));
        moves.AddShared();
    }
}
