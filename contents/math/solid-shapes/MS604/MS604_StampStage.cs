namespace Tovana.Contents.Math.MS604;

/// <summary>The child turns a solid as it likes, and touches the sketchbook: then one sees which print the solid leaves. Each is right.</summary>
public sealed class MS604_StampStage : StageBase, IKnowsNextMoves
{
    private const float PaintSeconds = 1.1f, FlySeconds = 0.7f, PressSeconds = 0.25f, Above = 150, PrintSize = 1.15f, AsideSeconds = 0.6f, Near = 1.35f, RiseSeconds = 0.8f, Swelling = 1.15f;
    private const int BeforeAll = 50;

    private static readonly Vector2 s_near = new(348, 10);

    private static readonly Picture s_light = Picture.Draw("light around a book", 700, 520, static p =>
    {
        for (var i = 0; i < 4; i++)
            p.Fill(Craft.Box(0, 0, 690 - (i * 34), 510 - (i * 34), 70), Colors.Yellow.Lighter(0.5f).WithAlpha(0.28f));
    });

    public TurningSolid solid = null!;
    public Node book = null!;
    public Node brush = null!;
    public SkeletonRenderer friend = null!;
    public ParticleSystem success = null!;

    /// <summary>The keys of the task, and of what is said about the print of an end, of a side and of a point.</summary>
    public string task = "", standing = "", lying = "", onPoint = "";

    private bool _hasTurned, _isChosen;

    private SolidRenderer Look => solid.Look;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteractAndNotInteracting: true } ? [_hasTurned ? new Move.Tap(book) : solid.StrokeOf(TurnWays.Across)] : [];

    protected override async Task Run()
    {
        GiveTask(task, book);
        // As long as it may be touched, the book lies in a light.
        var light = book.Picture(s_light, default, order: 9).Node;
        light.PopUp();
        await Wait.Until(() => _isChosen, Visit);
        light.ExFadeActive(false, 0.3f);
        Hit();
        SoundLoader.PlaySfxFromKey(MS604_SoundKey.mo503_03_touch);
        solid.Ways = TurnWays.None;
        await Wait.While(() => solid.IsTurning, Visit);
        await Paint();
        await ShowSide();
        var turn = Look.Turn;
        await Press(turn);
        friend.State.PlayOnce("correct");
        Rise();
        await Say(Look.Solid.IsOnPoint(turn) ? onPoint : IsEnd(-Vector3.UnitY, turn) ? standing : lying);
        success.PlayOnce(book.Position);
        await Pause(SoundLoader.PlaySfxFromKey(MS604_SoundKey.mn417_stageclear_3));
        if (IsLastStage)
        {
            friend.State.PlayOnce("greeting");
            await Say(MS604_SoundKey.Thanks);
        }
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

    /// <summary>Whoever waits sees how it turns, and that the book can be touched.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await Task.WhenAll(new ScaleGuide([book], Swelling).Start(token), Hint(token));
    }

    /// <summary>Whether one of its ends looks this way.</summary>
    private bool IsEnd(Vector3 direction, Quaternion turn) => MathF.Abs(Look.Solid.FaceTowards(direction, turn).Normal.Y) > 0.9f;

    /// <summary>Whoever sees an end of a solid that lies expects that as its print: it turns its end aside.</summary>
    private async Task ShowSide()
    {
        var from = Look.Turn;
        if (IsEnd(-Vector3.UnitY, from) || !IsEnd(Vector3.UnitZ, from))
            return;
        await Tween.Between(0, -MathF.PI / 2, AsideSeconds, angle => Look.Turn = Quaternion.Concatenate(from, Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle)))
            .Ease(Ease.InOutQuad).On(Look).Finished(Visit);
    }

    /// <summary>The brush goes to and fro below the solid.</summary>
    private async Task Paint()
    {
        brush.IsSwitchedOn = true;
        Splash(brush.Position);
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
        Splash(book.Position);
        Print(turn);
        await Look.Node.Pulse(new Vector2(1.08f, 0.92f), PressSeconds).Finished(Visit);
        await Look.Node.MoveTo(above, PressSeconds).Finished(Visit);
        await Look.Node.MoveTo(home, FlySeconds).Finished(Visit);
    }

    /// <summary>Drops of the wet paint fly.</summary>
    private void Splash(Vector3 at)
    {
        var color = Look.Solid.Color;
        Node.Effect(Particles.Splash with { Colors = [color, color.Lighter(0.3f)], Bursts = [new(0, 14)], Also = [], Life = (0.3f, 0.5f), Size = (20, 44), Speed = (250, 520), Spread = 360 }, order: 45).PlayOnce(at);
    }

    /// <summary>The book comes up to the child, with its print.</summary>
    private void Rise()
    {
        book.Add<SortingGroup>(static book => (book.SortingLayer, book.SortingOrder) = (SortingLayers.Object, BeforeAll));
        book.ScaleTo(Near, RiseSeconds);
        book.MoveTo(s_near, RiseSeconds);
    }

    private void Print(Quaternion turn)
    {
        var shape = Look.Solid.PrintOf(turn).Transform(Matrix3x2.CreateScale(PrintSize));
        shape = shape.Move(-shape.Bounds.Center.X, -shape.Bounds.Center.Y);
        var (area, color) = (shape.Bounds.Grow(6), Look.Solid.Color);
        book.Picture(Picture.Draw("print", area.Width, area.Height, p => p.Fill(shape, color)), new(0, -10), area.Height, order: 12);
    }
}
