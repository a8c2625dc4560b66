namespace Tovana.Contents.Logic.LS609;

/// <summary>A page with a building turns up, and the child builds it block by block, from the ground.</summary>
public sealed class LS609_Stage : GameRound<FennikNormalShareData>
{
    public IReadOnlyList<LS609_InputBlock> places = [];
    public IReadOnlyList<LS609_Block> blocks = [];

    /// <summary>The picture of the building.</summary>
    public Node page = null!;

    public SkeletonRenderer friend = null!;
    public ParticleSystem clearEffect = null!;

    /// <summary>The keys of the task, and of what is said about the building.</summary>
    public string task = "", result = "";

    protected override void SetUp()
    {
        page.LocalScale = new(0, 1, 1);
        Staticfunction_Fennik.DeactiveList([.. places.Select(static place => place.Node), .. blocks.Select(static block => block.Node)]);
    }

    protected override async Task Play()
    {
        await Pause(IsFirstStage ? 1.1f : 0.6f);
        SoundLoader.PlaySfxFromKey(LS609_SoundKey.ls609_06_paper);
        await Turn(1);
        SoundLoader.PlaySfxFromKey(LS609_SoundKey.mo523_01_smalldrop);
        foreach (var thing in places.Select(static place => place.Node).Concat(blocks.Select(static block => block.Node)))
        {
            thing.IsSwitchedOn = true;
            Staticfunction_Fennik.ShowTweenZeroDavi(thing, 1.1f, 0.7f);
        }
        foreach (var block in blocks)
        {
            block.Dropped += Judge;
            block.Slipped += ComeBack;
        }
        page.Pulse(1.08f, 1, 2);
        OpenPlaces();
        GiveTask(task);
        ShowFirstBlock().Forget();
        await Wait.Until(() => places.All(static place => place.isClear), Visit);
        Interact!.CanInteract = false;
        SoundLoader.PlaySfxFromKey(LS609_SoundKey.ls401_01_fanfare_05);
        clearEffect.PlayOnce();
        friend.State.Set(0, "clear", loop: true);
        foreach (var block in blocks)
            block.Node.PunchPlace(new(0, 26), 0.6f, 3);
        await Task.WhenAll(Say(result), TurnAway());
        if (IsLastStage)
            return;
        // The table is cleared for the next building.
        foreach (var block in blocks)
            Staticfunction_Fennik.DisableTween(block.Node);
        Staticfunction_Fennik.DeactiveList(places.Select(static place => place.Node));
        await Pause(0.3f);
    }

    /// <summary>Whoever waits sees each time where a block belongs.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) => Task.WhenAll(RepeatTask(token), ShowNextMove(token));

    /// <summary>The first time the hand shows how to build, unless the child has begun.</summary>
    private async Task ShowFirstBlock()
    {
        await Pause(1);
        if (Interact is { CanInteractAndNotInteracting: true } && !places.Any(static place => place.isClear))
            ShowHow(alsoWhich: true);
    }

    /// <summary>The page turns while what was built is still looked at. The last picture stays beside it.</summary>
    private async Task TurnAway()
    {
        await Pause(0.5f);
        if (!IsLastStage)
        {
            SoundLoader.PlaySfxFromKey(LS609_SoundKey.ls609_06_paper);
            await Turn(0);
        }
        await Pause(0.6f);
    }

    private Task Turn(float width) => page.ScaleTo(new Vector3(width, 1, 1), 0.4f).Ease(Ease.InOutQuad).Finished(Visit);

    /// <summary>Opens all places whose ground is there by now.</summary>
    private void OpenPlaces()
    {
        foreach (var place in places.Where(place => !place.IsOpen && places.All(other => other.isClear || !place.kind.RestsOn(other.kind))))
            place.Open();
    }

    /// <summary>Some build on the picture, and some beside the lines. Whose place is taken hears that anyway.</summary>
    private void ComeBack(Drop drop)
    {
        SoundLoader.PlaySfxFromKey(LS609_SoundKey.c0263_11_blockfail);
        var at = drop.Piece.Node.Position.AsVector2();
        if (page.ExGetSeenArea()?.Contains(at) == true)
            GoOn(() => Say(LS609_SoundKey.on_page)).Forget();
        else if (!places.Any(place => place.Node.ExGetSeenArea()?.Contains(at) == true))
            GoOn(() => Say(LS609_SoundKey.beside_lines)).Forget();
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            SoundLoader.PlaySfxFromKey(LS609_SoundKey.ld409_02_success_01);
            drop.Place!.Node.Get<LS609_InputBlock>()!.Fill();
            drop.Piece.Settled += () => drop.Piece.Node.PunchScale(0.12f);
            friend.State.PlayOnce("good");
            OpenPlaces();
            return;
        }
        SoundLoader.PlaySfxFromKey(LS609_SoundKey.c0263_11_blockfail);
        var (block, place) = ((LS609_Block)drop.Piece, drop.Place!.Node.Get<LS609_InputBlock>()!);
        Say(WhyNot(block, place)).Forget();
        // It belongs there, only later.
        if (!place.Fits(block))
            MissAndHelp();
    }

    /// <summary>Whoever has found the right form has only missed the color.</summary>
    private static string WhyNot(LS609_Block block, LS609_InputBlock place) =>
        !place.IsOpen ? LS609_SoundKey.from_below : block.kind.Form == place.kind.Form ? LS609_SoundKey.other_color : LS609_SoundKey.other;
}
