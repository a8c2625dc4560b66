namespace Tovana.Modules.Sharing;

/// <summary>Two friends want some of the fruit each, and the child fills their boxes in any order.</summary>
public abstract class FruitStage : SharingStage
{
    private const float NextSeconds = 0.5f, SignSeconds = 1;

    private const string Lifted = "lm407_02_point", GoesBack = "mo523_02_back_02_01", Inside = "mn618_cutobject_2", Full = "mn618_cutobject_1", Solved = "mn607_07_marimba", Cleared = "mn401_02_stageclear";

    /// <summary>The key of what is said when nothing is left.</summary>
    public string allShared = "";

    /// <summary>So long the first one in each box stands out while all are counted.</summary>
    protected virtual float FirstSeconds => NextSeconds;

    protected override (string Taken, string Back, string Lies) Sounds => (Lifted, GoesBack, "");

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var piece in pieces)
            piece.OnBeginDragEvent += (_, _) => piece.Node.PunchScale(-0.2f, 0.5f, swings: 1);
    }

    protected override Task Run()
    {
        GiveTask(task, [.. shares.Select(static share => share.Sign)]);
        return Task.CompletedTask;
    }

    /// <summary>A full box sounds different.</summary>
    protected override void Welcome(LoosePiece piece, Share share)
    {
        base.Welcome(piece, share);
        SoundLoader.PlaySfxFromKey(share.IsFull ? Full : Inside);
    }

    protected override async Task Finish()
    {
        await Pause(1);
        await Say(allShared);
        foreach (var share in shares)
        {
            var inside = share.place.Pieces.Select(static piece => piece.Node);
            await CountAloud(inside.Take(1), apart: FirstSeconds);
            await CountAloud(inside.Skip(1), from: 1, apart: NextSeconds);
        }
        await Say(Solved);
        // "Three is one and two."
        var told = Say(sum);
        foreach (var sign in shares.Select(static share => share.Sign).Prepend(total))
        {
            sign.Pulse(1.5f, 0.5f);
            await Pause(SignSeconds);
        }
        await told;
        await Pause(1);
        foreach (var share in shares)
            share.friend?.State.Set(0, "clear", loop: true);
        await Pause(1);
        await Say(Cleared);
    }
}
