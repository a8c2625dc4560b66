namespace Tovana.Contents.Math.MO577.Scripts;

/// <summary>A sleigh comes, the child loads it with groups of things, and it flies off with all of them.</summary>
public class MO577_Stage : GroupsStage
{
    public ReindeerSleigh sleigh = null!;
    public LoosePiece[] loads = [];

    /// <summary>How many things belong in each part of the sleigh, as far as that is fixed.</summary>
    public int[] numbers = [];

    /// <summary>Whether the sleigh shows these numbers from the beginning.</summary>
    public bool showsNumbers;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var (part, tag) in tags.Index())
        {
            tag.Node.IsSwitchedOn = showsNumbers && part < numbers.Length;
            if (tag.Node.IsSwitchedOn)
                tag.Show(numbers[part]);
        }
        foreach (var load in loads)
        {
            load.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKey(Joining_SoundKey.mo503_03_touch);
            load.Settled += () => sleigh.Take(load.Node);
            load.Dropped += Judge;
        }
    }

    protected override Task Begin()
    {
        SoundLoader.PlaySfxFromKey(MO577_SoundKey.lm407_03_santaflyloop_cut);
        return sleigh.Land();
    }

    protected override Task End()
    {
        sleigh.Driver.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(MO577_SoundKey.lm407_03_santaflyloop_cut);
        return sleigh.Leave();
    }

    /// <summary>A load has found its place.</summary>
    protected virtual void Load(LoosePiece load)
    {
        Hit();
        sleigh.Driver.State.PlayOnce("correct");
        if (Array.TrueForAll(loads, static load => load.Place is not null))
            Finish(numbers).Forget();
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            SoundLoader.PlayFromKey(Joining_SoundKey.plop);
            Burst(drop.Piece.Node);
            Load(drop.Piece);
            return;
        }
        if (showsNumbers && drop.Place is { IsFree: false })
        {
            SoundLoader.PlayFromKey(Joining_SoundKey.mo523_02_back_02_01);
            MissAndReply(MO577_SoundKey.HasBears).Forget();
            return;
        }
        // Its things are counted, and compared with the number that it was put on.
        if (showsNumbers && drop.Place is { } place)
            Interact!.Choose(drop.Piece.Node.Get<Bundle>()!.Items.Count, numbers[Array.FindIndex(loads, load => place.Takes(load))], isGroup: true);
        SoundLoader.PlayFromKey(Joining_SoundKey.c0361_12_blockfail);
        sleigh.Driver.State.PlayOnce("wrong");
        MissAndHelp();
    }
}
