namespace Tovana.Modules.Common.Plavo.Lecture.Coding.Programing;

/// <summary>A friend comes up beside the photo, claps for it, and waves goodbye.</summary>
public sealed class AdmiredPhotoStage : PlavoCodingPrograming_OutroStage
{
    /// <summary>Whether the cheer is heard with the goodbye, and not first.</summary>
    public bool cheersLast;

    public SkeletonRenderer friend = null!;

    /// <summary>The keys of the cheer that is heard first, if any, of what the friend says about the photo and about the tick, and of its goodbye.</summary>
    public string cheer = "", praise = "", tick = "", goodbye = "";

    protected override SkeletonRenderer Guest => friend;

    protected override async Task Admire(CancellationToken looking)
    {
        Cheer(!cheersLast);
        await Talk(friend, praise, looking, "clap");
        await Talk(friend, tick, looking);
    }

    protected override Task SayGoodbye()
    {
        Cheer(cheersLast);
        friend.State.Set(0, "greeting", loop: true);
        return Say(goodbye);
    }

    private void Cheer(bool isNow)
    {
        if (isNow)
            SoundLoader.PlaySfxFromKey(cheer);
    }
}
