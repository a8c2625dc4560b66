using Tovana.Modules.HandWriting;

namespace Tovana.Contents.Coding.C0764;

/// <summary>The robot poses for photos, which hang there afterwards for as long as the child likes to look at them.</summary>
public sealed class C0764_PhotoStage : StageBase, IKnowsNextMoves
{
    private const float StandSeconds = 1, PoseSeconds = 0.5f, PhotoSeconds = 2.5f, FlashSeconds = 0.4f, ApplauseSeconds = 2, SecondsToLook = 10;

    public SkeletonRenderer zerodavi = null!, david = null!;
    public Audience audience = null!;
    public SpriteRenderer flash = null!;

    /// <summary>The robot's poses, in the order of their photos, and those photos.</summary>
    public IReadOnlyList<(string Pose, Node Photo)> photos = [];

    public C0764_PhotoStage() => noReactionGuideInterval = SecondsToLook;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? [new Move.Confirm()] : [];

    protected override void OnCreate()
    {
        zerodavi.Node.IsSwitchedOn = false;
        foreach (var (_, photo) in photos)
            photo.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Pause(StandSeconds);
        var hasPhotos = !Node.FindAbove<C0764_StageGroup>()!.HasSkippedTo(this);
        if (hasPhotos)
        {
            await TakePhotos();
            await Task.WhenAll(audience.Hush(Visit), Pause(StandSeconds));
        }
        var task = hasPhotos ? C0764_SoundKey.LookTask : C0764_SoundKey.NextTime;
        david.State.Set(0, "clear", loop: true);
        await zerodavi.Node.RiseFromBelow(Visit);
        using var talking = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        Admire(hasPhotos ? C0764_SoundKey.kr_c0764_pong_12 : "", task, talking.Token).Forget();
        await this.UntilDone(task, Visit, () =>
        {
            talking.Cancel();
            SoundLoader.StopNarration();
            OpenTurn(task);
        });
        zerodavi.State.Set(0, "clear", loop: true);
        // The lecture ends meanwhile.
        SoundLoader.PlayFromKey(C0764_SoundKey.kr_com_pp_06_02);
        CompleteStage();
    }

    /// <summary>There is only one way to go on, so the hand shows it each time.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await ShowNextMove(token);
    }

    /// <summary>Whoever has seen enough pushes the tick. Then all photos hang there at once.</summary>
    private async Task TakePhotos()
    {
        var entry = Node.FindAbove<TickEntry>()!;
        using var shooting = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        entry.OfferEnd(shooting.Cancel);
        try
        {
            foreach (var (i, (pose, photo)) in photos.Index())
                await TakePhoto(i, pose, photo, shooting.Token);
            await Wait.Seconds(ApplauseSeconds, shooting.Token);
        }
        catch (OperationCanceledException) when (!Visit.IsCancellationRequested)
        {
            SoundLoader.StopNarration();
            foreach (var (_, photo) in photos.Where(static one => !one.Photo.IsSwitchedOn))
                HangUp(photo);
        }
        // Whoever taps twice means only the photos.
        entry.OfferEnd(static () => { });
    }

    private async Task TakePhoto(int number, string pose, Node photo, CancellationToken token)
    {
        david.State.Set(0, pose, loop: true);
        SoundLoader.PlaySfxFromKey(C0764_SoundKey.c1063_machine);
        await Wait.Seconds(PoseSeconds, token);
        if (number == 0)
            audience.Cheer(C0764_SoundKey.applause, C0764_SoundKey.c0763_camera);
        if (number is 1 or 4)
            SoundLoader.PlayFromKey(number == 1 ? C0764_SoundKey.kr_c0764_pong_39 : C0764_SoundKey.kr_c0764_pong_38);
        SoundLoader.PlaySfxFromKey(C0764_SoundKey.photo);
        flash.FadeTo(0, FlashSeconds).From(0.8f);
        HangUp(photo);
        await Wait.Seconds(PhotoSeconds, token);
    }

    private static void HangUp(Node photo)
    {
        photo.IsSwitchedOn = true;
        photo.PopUp();
    }

    private async Task Admire(string praise, string task, CancellationToken looking)
    {
        zerodavi.State.Set(0, "clear", loop: true);
        await SoundLoader.Say(praise, looking);
        zerodavi.State.Set(0, "idle", loop: true);
        GiveTask(task);
    }
}
