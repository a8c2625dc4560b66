namespace Tovana.Contents.Coding.C0764;

/// <summary>The robot poses for photos, which hang there afterwards for as long as the child likes to look at them.</summary>
public sealed class C0764_PhotoStage : StageBase, IKnowsNextMoves
{
    private const float PoseSeconds = 0.5f, PhotoSeconds = 2.5f, FlashSeconds = 0.4f, SecondsToLook = 15;

    public SkeletonRenderer zerodavi = null!, david = null!;
    public Audience audience = null!;
    public SpriteRenderer flash = null!;

    /// <summary>The robot's poses, in the order of their photos, and those photos.</summary>
    public IReadOnlyList<(string Pose, Node Photo)> photos = [];

    public C0764_PhotoStage() => (hasStar, noReactionGuideInterval) = (false, SecondsToLook);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? [new Move.Confirm()] : [];

    protected override void OnCreate()
    {
        foreach (var (_, photo) in photos)
            photo.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        audience.Cheer(C0764_SoundKey.applause);
        foreach (var (i, (pose, photo)) in photos.Index())
        {
            david.State.Set(0, pose, loop: true);
            SoundLoader.PlaySfxFromKey(C0764_SoundKey.c1063_machine);
            await Pause(PoseSeconds);
            if (i is 1 or 4)
                SoundLoader.PlayFromKey(i == 1 ? C0764_SoundKey.kr_c0764_pong_39 : C0764_SoundKey.kr_c0764_pong_38);
            SoundLoader.PlaySfxFromKey(C0764_SoundKey.c0763_camera);
            flash.FadeTo(0, FlashSeconds).From(0.8f);
            photo.IsSwitchedOn = true;
            photo.PopUp();
            await Pause(PhotoSeconds);
        }
        await audience.Hush(Visit);
        david.State.Set(0, "clear", loop: true);
        zerodavi.State.Set(0, "talk", loop: true);
        await Say(C0764_SoundKey.kr_c0764_pong_12);
        zerodavi.State.Set(0, "idle", loop: true);
        GiveTask(C0764_SoundKey.LookTask);
        await this.UntilDone(C0764_SoundKey.LookTask, Visit);
        zerodavi.State.Set(0, "clear", loop: true);
        await Say(C0764_SoundKey.kr_com_pp_06_02);
        CompleteStage();
    }
}
