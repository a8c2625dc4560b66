namespace Tovana.Contents.Coding.C1265;

/// <summary>The magic mirror learns what the child's face looks like: a light runs over it, and finds its points.</summary>
public sealed class C1265_Stage1 : CustomShareDataStage<C1265_ShareData>
{
    private const int Way = 300, OverMirror = 50;
    private const float ScanSeconds = 3, FoundSeconds = 0.5f, SeenSeconds = 2, LookSeconds = 1, RestSeconds = 0.5f;

    public FaceMirror mirror = null!;
    public FacePoints points = null!;

    /// <summary>The light that runs over the face.</summary>
    public Node ray = null!;

    /// <summary>How much of the face is known, in percent.</summary>
    public TextRenderer percent = null!;

    /// <summary>Shows in the end how one is seen in the games, too.</summary>
    public MirrorHelp help = null!;
    public JobRoom room = null!;

    protected override async Task Run()
    {
        mirror.lostNarration = C1265_SoundKey.kr_c1265_na3_04;
        await Task.WhenAll(mirror.Open(customShareData.cameraPermissionChecker), Pause(LookSeconds));
        if (!mirror.HasCamera)
        {
            CompleteStage();
            return;
        }
        await FindChild();
        if (IsCompleted)
            return;
        ray.IsSwitchedOn = percent.Node.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.Scan);
        SoundLoader.PlayFromKey(C1265_SoundKey.kr_c1265_na3_02);
        await Tween.Between(Way, -Way, ScanSeconds, Show).On(ray).Finished(Visit);
        await Pause(FoundSeconds);
        if (IsCompleted)
            return;
        ray.IsSwitchedOn = percent.Node.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.Found);
        Node.Effect(Particles.Hearts, order: OverMirror).PlayOnce(mirror.Node.Position);
        await Say(C1265_SoundKey.kr_c1265_na3_03);
        await Pause(RestSeconds);
        if (IsCompleted)
            return;
        room.ShowFriends(false);
        await help.Show(C1265_SoundKey.HelpLater, Visit);
        GoOn();
    }

    protected override void OnCreate() => ray.IsSwitchedOn = percent.Node.IsSwitchedOn = false;

    /// <summary>Ends when the child has looked into the mirror for a while.</summary>
    private async Task FindChild()
    {
        GiveTask(C1265_SoundKey.kr_c1265_na3_01);
        Node.FindAbove<TickEntry>()!.OfferEnd(GoOn);
        for (var seen = 0f; !IsCompleted && (seen < SeenSeconds || SoundManager.Instance.IsPlayingNar); await Wait.NextFrame(Visit))
            seen = mirror.Face is null ? 0 : seen + Game.Clock.Step;
        CloseTurn();
    }

    /// <summary>Also for whoever doesn't want to be looked at, and pushes the tick.</summary>
    private void GoOn()
    {
        if (IsCompleted)
            return;
        Node.FindAbove<TickEntry>()!.TakeBack();
        CloseTurn();
        SoundLoader.StopNarration();
        mirror.Close();
        room.ShowFriends(true);
        CompleteStage();
    }

    /// <summary>The light is at this height now; what lies above it was found.</summary>
    private void Show(float height)
    {
        ray.LocalPosition = new(0, height, 0);
        points.lowest = height;
        percent.Text = $"{(Way - height) * 100 / (2 * Way):0}%";
    }
}
