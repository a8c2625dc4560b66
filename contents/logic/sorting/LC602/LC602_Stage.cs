namespace Tovana.Contents.Logic.LC602;

/// <summary>Hungry bins roll in. The child feeds each of them with things of its colour.</summary>
public sealed class LC602_Stage : SortStage<ShareData>
{
    private const float Way = 1800, RollSeconds = 2;

    private static readonly SortSounds
        s_sounds = new(LC602_SoundKey.mo523_01_smalldrop_2, LC602_SoundKey.mo523_03_dragtouch, LC602_SoundKey.mn607_07_marimba, LC602_SoundKey.ld401_03_fail, LC602_SoundKey.mn509_01_clear),
        s_first = s_sounds with { Choice = LC602_SoundKey.mo523_01_smalldrop_1 },
        s_last = s_sounds with { In = LC602_SoundKey.success01, Done = LC602_SoundKey.mn509_02_laugh };

    private bool _hasBegun;

    /// <summary>The last thing of all sounds otherwise, and then the bins laugh.</summary>
    protected override SortSounds Sounds => IsFirstStage ? s_first : IsLastStage && places.TrueForAll(static bin => !bin.IsFree) ? s_last : s_sounds;

    protected override float SecondsAfterMistake => 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var bin in Vessels)
            bin.Node.Position -= new Vector3(Way, 0, 0);
        foreach (var thing in choices)
        {
            var piece = thing.Get<LoosePiece>()!;
            piece.OnBeginDragEvent += (_, _) => _hasBegun = true;
            piece.Dropped += drop =>
            {
                if (drop is { IsRight: false, Place: not null })
                    HopHome(thing);
            };
        }
    }

    /// <summary>At first the hand feeds a bin, again and again, until the child takes something itself.</summary>
    protected override Task ShowWay(CancellationToken token) => IsFirstStage && !_hasBegun ? ShowFirst(token) : base.ShowWay(token);

    /// <summary>The first thing in the row goes to the bin of its colour.</summary>
    private async Task ShowFirst(CancellationToken token)
    {
        var first = choices.MinBy(static thing => thing.Position.X)!;
        if (HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(first, Vessels.First(bin => bin.things.Contains(first)).Node)) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    protected override async Task Come()
    {
        if (IsFirstStage)
            await Pause(1);
        await Task.WhenAll(base.Come(), Roll());
    }

    /// <summary>They roll on, and only the last ones stay to celebrate.</summary>
    protected override Task Leave() => IsLastStage ? Task.CompletedTask : Roll();

    private Task Roll()
    {
        SoundLoader.PlaySfxFromKey(LC602_SoundKey.lc402_04_cart);
        foreach (var bin in Vessels.Cast<ColourBin>())
            bin.Roll(Way, RollSeconds);
        return Pause(RollSeconds);
    }
}
