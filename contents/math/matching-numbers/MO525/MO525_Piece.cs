namespace Tovana.Contents.Math.MO525.Scripts;

/// <summary>
/// A part of a frame with ten dots. Either of two that fill it can be put on the other: a piece is a place, too. Both are held by the middle
/// of the whole frame, so they fit when they lie on the same spot.
/// </summary>
public sealed class MO525_Piece : LoosePiece
{
    private const int Ten = 10;

    /// <summary>How long it takes to come onto its partner.</summary>
    public const float JoinSeconds = 0.8f;

    public int dots;
    public DropPlace place = null!;

    /// <summary>Whether it has found its partner.</summary>
    public bool Completed { get; private set; }

    public void Complete() => (Completed, place.Room, Enabled) = (true, 0, false);

    protected override Tween Enter(DropPlace place, Vector3 spot)
    {
        Node.TurnTo(place.Node.WorldAngles, JoinSeconds);
        var start = Node.Position;
        // Its partner may still be on its way home.
        return Tween.Between(0, 1, JoinSeconds, done => Node.Position = Vector3.Lerp(start, place.Node.ToWorld(spot), done)).On(Node).Ease(Ease.OutQuad);
    }

    protected override float SecondsHome => 0.4f;

    protected override Tween Homeward(float seconds) => TrovikTweenPresets.Comeback(Node, Node.Parent!.ToWorld(Home), seconds);

    protected override void OnCreate()
    {
        base.OnCreate();
        KeepHome();
        place.Takes = other => !Completed && other != this && other is MO525_Piece { Completed: false, dots: var dots } && dots + this.dots == Ten;
        // Nothing is put on itself.
        OnBeginDragEvent += (_, _) => place.Room = 0;
        OnEndDragEvent += (_, _) => place.Room = Completed ? 0 : 1;
    }
}
