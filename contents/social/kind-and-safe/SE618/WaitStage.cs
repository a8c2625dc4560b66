namespace Tovana.Contents.Social.SE618.Scripts;

/// <summary>Somebody wants to take the child along, but it waits where it is, and is found.</summary>
public sealed class WaitStage : SE618_Stage
{
    private const float Outside = 1250;

    /// <summary>Who comes by, and who comes at last.</summary>
    public SkeletonRenderer passerBy = null!, parent = null!;

    public WaitStage() => moodAfter = Mood.Glad;

    protected override void Init()
    {
        base.Init();
        parent.Node.Position = friend.Node.Position with { X = Outside };
    }

    protected override async Task Tell()
    {
        passerBy.State.PlayOnce("talk");
        await Say(SE618_SoundKey.come);
        await base.Tell();
    }

    protected override async Task Act()
    {
        passerBy.State.PlayOnce("nod");
        friend.Feel(Mood.Glad);
        friend.LookAt(parent.Node);
        await Say(SE618_SoundKey.narr_21);
        friend.LookAt(null);
        parent.Feel(Mood.Glad);
        await Task.WhenAll(Embrace(), Pause(SoundLoader.PlaySfxFromKey(SE618_SoundKey.happy)));
    }

    /// <summary>The child is in front: else a grown-up's hand would lie on its mouth.</summary>
    private async Task Embrace()
    {
        await parent.Hug(friend, Visit);
        friend.SortingOrder = parent.SortingOrder + 1;
    }

    protected override Task GoOn()
    {
        StageClear();
        return Task.CompletedTask;
    }
}
