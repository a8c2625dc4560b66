namespace Tovana.Contents.Coding.C0664;

/// <summary>One sees all of the tower, and then the drone flies up along its windows.</summary>
public sealed class C0664_Intro : StageBase
{
    private const float LookSeconds = 1, ZoomSeconds = 1.2f, FlightSeconds = 3;

    /// <summary>The drone.</summary>
    public SkeletonRenderer pawn = null!;

    public SkeletonRenderer guideCharacter = null!;

    /// <summary>The height of the highest window.</summary>
    public float top;

    /// <summary>From where one sees a tower whose highest window is there.</summary>
    public static CameraStop Whole(float top, float seconds = 0) => new(new(0, top / 2), (top / 2) + (Screen.Height / 2), Seconds: seconds);

    protected override async Task Run()
    {
        var camera = Game.Screen.MainCamera!;
        camera.GoTo(Whole(top));
        await Pause(LookSeconds);
        await Say(C0664_SoundKey.kr_c0664_po_01);
        await camera.GoTo(new(Vector2.Zero, Seconds: ZoomSeconds)).Finished(Visit);
        await Pause(LookSeconds);
        var telling = Say(C0664_SoundKey.kr_c0664_po_02);
        pawn.Node.MoveBy(new(0, top), FlightSeconds).Ease(Ease.InOutQuad);
        await camera.GoTo(new(new(0, top), Seconds: FlightSeconds)).Finished(Visit).Heard(C0664_SoundKey.IntroPawnMove);
        await telling;
        await Say(C0664_SoundKey.kr_c0664_po_03);
        CompleteStage();
    }
}
