namespace Tovana.Contents.Math.MN659;

/// <summary>A chest that snaps shut over each group of coins, and opens again for the next. When it is full, the third pirate comes to see all the gold.</summary>
public sealed class MN659_ChestStage : GatherStage
{
    private const float ShutSeconds = 0.45f, Depth = 80;

    public Node open = null!, shut = null!;

    /// <summary>All the coins, as one sees them in the open chest.</summary>
    public Node gold = null!;

    public SkeletonRenderer third = null!;

    /// <summary>Where he stops to look.</summary>
    public Vector2 beside;

    protected override void OnCreate()
    {
        base.OnCreate();
        Shut(false);
        Fill(0);
        third.Node.IsSwitchedOn = false;
    }

    /// <summary>Whoever is quick finds it still shut.</summary>
    protected override Task Swallow(Bundle group)
    {
        Shut(false);
        return base.Swallow(group);
    }

    protected override async Task Answer(int count)
    {
        Fill(count);
        // For the next coins, which are on their way already, it stays open.
        if (count < place.Pieces.Count)
        {
            await base.Answer(count);
            return;
        }
        Shut(true);
        SoundLoader.PlaySfxFromKey(MN659_SoundKey.lm605_07_close);
        await base.Answer(count);
        await Pause(ShutSeconds);
        if (place.Pieces.Count == Groups.Count)
            return;
        Shut(false);
        SoundLoader.PlaySfxFromKey(MN659_SoundKey.lm605_07_open);
    }

    protected override async Task Close()
    {
        await base.Close();
        third.Node.IsSwitchedOn = true;
        await third.Go(new(beside, 0), Gait.Run, Visit);
        third.State.Set(0, "clear", loop: true);
        Shut(false);
        SoundLoader.PlaySfxFromKey(MN659_SoundKey.lm605_07_open);
        await Explain(MN659_SoundKey.kr_mn659_po_21, goal);
    }

    /// <summary>With each group the gold rises.</summary>
    private void Fill(int groups)
    {
        gold.IsSwitchedOn = groups > 0;
        gold.LocalPosition = new(0, Depth * (((float)groups / Groups.Count) - 1), 0);
    }

    private void Shut(bool isShut) => (open.IsSwitchedOn, shut.IsSwitchedOn) = (!isShut, isShut);
}
