using Tovana.Contents.Math.MS604.Scripts;

namespace Tovana.Contents.Math.MS604;

/// <summary>The child turns a solid as it likes, and touches the sketchbook: then one sees which print the solid leaves. Each is right.</summary>
public sealed class MS604_StampStage : StageBase, IKnowsNextMoves
{
    private const float PaintSeconds = 1.1f, FlySeconds = 0.7f, PressSeconds = 0.25f, Above = 150, PrintSize = 1.15f;

    public TurningSolid solid = null!;
    public Node book = null!;
    public Node brush = null!;
    public SkeletonRenderer friend = null!;
    public ParticleSystem success = null!;

    /// <summary>The keys of the task, and of what is said about the print of an end and of a side.</summary>
    public string task = "", standing = "", lying = "";

    private bool _hasTurned, _isChosen;

    private SolidRenderer Look => solid.Look;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteractAndNotInteracting: true } ? [_hasTurned ? new Move.Tap(book) : solid.StrokeOf(TurnWays.Up)] : [];

    protected override async Task Run()
    {
        await Explain(task, book);
        OpenTurn(task);
        await Wait.Until(() => _isChosen, Visit);
        Hit();
        SoundLoader.PlaySfxFromKey(MS604_SoundKey.mo503_03_touch);
        solid.Ways = TurnWays.None;
        await Wait.While(() => solid.IsTurning, Visit);
        var turn = Look.Turn;
        await Paint();
        await Press(turn);
        var isStanding = MathF.Abs(Look.Solid.FaceTowards(-Vector3.UnitY, turn).Normal.Y) > 0.9f;
        friend.State.PlayOnce("correct");
        await Say(isStanding ? standing : lying);
        success.PlayOnce(book.Position);
        await Pause(SoundLoader.PlaySfxFromKey(MS604_SoundKey.mn417_stageclear_3));
        CompleteStage();
    }

    protected override void OnCreate()
    {
        brush.IsSwitchedOn = false;
        solid.OnEndDragEvent += (_, _) => _hasTurned = true;
        WhenTapped(book, () =>
        {
            CloseTurn();
            _isChosen = true;
        });
    }

    /// <summary>The brush goes to and fro below the solid.</summary>
    private async Task Paint()
    {
        brush.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(MS604_SoundKey.e0363_draw_1);
        await brush.MoveBy(new(120, 0), PaintSeconds / 4).BackAndForth(4).Finished(Visit);
        brush.IsSwitchedOn = false;
    }

    /// <summary>It comes down on the paper, leaves its print, and goes back.</summary>
    private async Task Press(Quaternion turn)
    {
        var (home, above) = (Look.Node.Position, book.Position + new Vector3(0, Above, 0));
        await Look.Node.MoveTo(above, FlySeconds).Finished(Visit);
        await Look.Node.MoveTo(book.Position + new Vector3(0, Above / 3, 0), PressSeconds).Ease(Ease.InQuad).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MS604_SoundKey.mn402_07_stamp02);
        Print(turn);
        await Look.Node.Pulse(new Vector2(1.08f, 0.92f), PressSeconds).Finished(Visit);
        await Look.Node.MoveTo(above, PressSeconds).Finished(Visit);
        await Look.Node.MoveTo(home, FlySeconds).Finished(Visit);
    }

    private void Print(Quaternion turn)
    {
        var shape = Look.Solid.PrintOf(turn).Transform(Matrix3x2.CreateScale(PrintSize));
        shape = shape.Move(-shape.Bounds.Center.X, -shape.Bounds.Center.Y);
        var (area, color) = (shape.Bounds.Grow(6), Look.Solid.Color);
        book.Picture(Picture.Draw("print", area.Width, area.Height, p => p.Fill(shape, color)), new(0, -10), area.Height, order: 12);
    }
}
