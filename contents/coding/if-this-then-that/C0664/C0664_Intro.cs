namespace Tovana.Contents.Coding.C0664;

/// <summary>One sees all of the tower, then how the drone cleans two of its windows, and flies up along the others.</summary>
public sealed class C0664_Intro : StageBase
{
    private const float LookSeconds = 1.5f, ZoomSeconds = 1.2f, FlightSeconds = 3, UpSeconds = 0.7f, SweepSeconds = 0.7f;

    /// <summary>The drone.</summary>
    public SkeletonRenderer pawn = null!;

    public SkeletonRenderer guideCharacter = null!;

    /// <summary>A wet one, and one with spots above it.</summary>
    public IReadOnlyList<C0664_Object> windows = [];

    /// <summary>The height of the highest window.</summary>
    public float top;

    /// <summary>From where one sees a tower whose highest window is there.</summary>
    public static CameraStop Whole(float top, float seconds = 0) => new(new(0, top / 2), (top / 2) + (Screen.Height / 2), Seconds: seconds);

    protected override async Task Run()
    {
        var camera = Game.Screen.MainCamera!;
        camera.GoTo(Whole(top));
        var telling = Say(C0664_SoundKey.kr_c0664_po_01);
        await Pause(LookSeconds);
        await camera.GoTo(new(Vector2.Zero, Seconds: ZoomSeconds)).Finished(Visit);
        await FlyUp();
        await Work(windows[0], isSpray: false);
        await FlyUp();
        await Work(windows[1], isSpray: true);
        await Work(windows[1], isSpray: false);
        pawn.Node.MoveBy(new(0, top - (windows.Count * TowerPictures.Floor)), FlightSeconds).Ease(Ease.InOutQuad);
        await camera.GoTo(new(new(0, top), Seconds: FlightSeconds)).Finished(Visit).Heard(C0664_SoundKey.IntroPawnMove);
        await telling;
        CompleteStage();
    }

    private Task FlyUp()
    {
        pawn.State.Set(0, "move", loop: true);
        return pawn.Node.MoveBy(new(0, TowerPictures.Floor), UpSeconds).Ease(Ease.InOutQuad).Finished(Visit).Heard(C0664_SoundKey.PawnMoveUp);
    }

    private async Task Work(C0664_Object window, bool isSpray)
    {
        var after = isSpray ? C0664_Object.C0664WindowState.Bubble : C0664_Object.C0664WindowState.Clear;
        window.coat.Begin(TowerPictures.Coat(after));
        pawn.Sweep(window, isSpray, SweepSeconds);
        await Pause(2 * SweepSeconds).Heard(isSpray ? C0664_SoundKey.PawnSpray : C0664_SoundKey.PawnCleaner);
        window.CurrentState = after;
        pawn.State.Set(0, "idle", loop: true);
    }
}
