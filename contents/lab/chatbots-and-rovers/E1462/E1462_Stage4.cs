namespace Tovana.Contents.Exp.E1462;

/// <summary>The big rover gets a crane, a parachute and a cover. There is one piece at a time, so nothing can be wrong but the place.</summary>
public sealed class E1462_Stage4 : PartStage, IShowsOnCard
{
    private const float FoldSeconds = 1.5f, CloseSeconds = 1, JoySeconds = 4, ZoomSeconds = 1, Near = 1.2f, Away = 300, BenchSeconds = 1, SeenSeconds = 0.5f, Small = 0.6f, LookSeconds = 1, PieceSeconds = 1.5f;

    /// <summary>Vezo, who builds.</summary>
    public SkeletonRenderer vezo = null!;

    /// <summary>What comes near at the end.</summary>
    public Node zoomRoot = null!;

    /// <summary>On it lies the next piece.</summary>
    public Node dragBox = null!;

    Node IShowsOnCard.OnCard => hero.Node;

    /// <summary>Crane and parachute are there, and one still sees the rover.</summary>
    bool IShowsOnCard.IsWorthShowing => places[1].Pieces.Count > 0 && places[2].Pieces.Count == 0;

    protected override PartSounds Sounds { get; } = new(E1462_SoundKey.c0262_01_waterpop, E1462_SoundKey.c0162_07_down_02, E1462_SoundKey.c0362_08_join, E1462_SoundKey.mn509_01_clear);

    /// <summary>The first piece comes with its task. The others are looked at first.</summary>
    protected override float AheadSeconds => places[0].Pieces.Count > 0 ? PieceSeconds : 0;

    protected override void Act(string animation) => vezo.State.PlayOnce(animation);

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var place in places)
            place.Node.IsSwitchedOn = false;
        dragBox.ExSetLocalPositionY(-Away);
    }

    protected override async Task Come()
    {
        SoundLoader.PlayBgm(E1462_SoundKey.BGM001);
        foreach (var piece in choices.Select(static choice => choice.Get<LoosePiece>()!))
        {
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1462_SoundKey.c0262_01_waterpop);
            piece.Slipped += static _ => SoundLoader.PlaySfxFromKey(E1462_SoundKey.c0162_07_down_02);
        }
        await Pause(LookSeconds);
        await base.Come();
        dragBox.MoveBy(new(0, Away), BenchSeconds).Ease(Ease.OutSine);
        await Pause(BenchSeconds + SeenSeconds);
    }

    /// <summary>Shadows of what nobody asks for yet would hide the rover.</summary>
    protected override Task Prepare(PartPlace place)
    {
        place.Node.PopUp(from: Small);
        return Task.CompletedTask;
    }

    protected override Task Complete(PartPlace place)
    {
        place.Node.Pulse();
        // What is laid onto it now is meant for the next place.
        place.BelongsTo();
        place.Node.Get<Collider>()!.Enabled = false;
        return Pause(SeenSeconds);
    }

    /// <summary>The parachute is folded into the cover, and all is ready for the journey.</summary>
    protected override async Task Enjoy()
    {
        dragBox.MoveBy(new(0, -Away), BenchSeconds).Ease(Ease.InOutSine);
        await Pause(BenchSeconds);
        // What would look out of the cover is folded in, too.
        places[0].Node.IsSwitchedOn = false;
        foreach (var part in new[] { "antenna", "solar panel" })
            hero.Skeleton.SetAttachment(part, null);
        SoundLoader.PlaySfxFromKey(E1462_SoundKey.e1462_fold_2);
        var chute = places[1].Node;
        chute.ScaleTo(chute.LocalScale * new Vector3(0.2f, 0.1f, 1), FoldSeconds).Ease(Ease.InOutSine);
        await chute.MoveBy(new(0, -220), FoldSeconds).Ease(Ease.InOutSine).Finished(Visit);
        chute.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(E1462_SoundKey.e1462_complete);
        await Pause(CloseSeconds);
        SoundLoader.PlaySfxFromKey(E1462_SoundKey.e0561_notebookclose_04);
        hero.Node.Pulse(1.06f);
        await Pause(CloseSeconds);
        await zoomRoot.ScaleTo(Near, ZoomSeconds).Ease(Ease.InOutSine).Finished(Visit);
        vezo.State.Set(0, "cheer", loop: true);
        await Say(E1462_SoundKey.kr_E1462_mini_22);
        SoundLoader.PlaySfxFromKey(Sounds.Joy);
        Node.Effect(Particles.Clear, order: 300).PlayOnce();
        await Pause(JoySeconds);
    }
}
