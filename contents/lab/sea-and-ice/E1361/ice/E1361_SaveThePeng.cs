namespace Tovana.Contents.Exp.E1361;

/// <summary>Ice breaks, piece by piece. The child carries five penguins over to the thick ice.</summary>
public sealed class E1361_SaveThePeng : FennikExpStage
{
    private const float CheerSeconds = 0.7f, CrackSeconds = 0.7f, DriftSeconds = 2, FadeSeconds = 1, DriftWay = 260, JoySeconds = 2;

    public E1361_PengDragItem[] DragItem = [];

    /// <summary>Where they stand. With each penguin that is safe the ice at the next place breaks.</summary>
    public Vector2[] ItemPosRT = [];

    /// <summary>The pieces of ice at each place.</summary>
    public Node[][] GroundAni = [];

    /// <summary>The thick ice, and where the penguins go about on it.</summary>
    public DropPlace SlotRT = null!;
    public Rect RamdonMoveRect;
    public ParticleSystem ClearEffect = null!;

    /// <summary>Waits for them there.</summary>
    public SkeletonRenderer dodu = null!;

    private int _answerCount;

    protected override void OnCreate()
    {
        foreach (var (i, penguin) in DragItem.Index())
        {
            penguin.SlotIndex = i;
            penguin.RandomIdle();
            penguin.Dropped += drop => (drop.IsRight ? Save(penguin) : Task.CompletedTask).Forget();
            penguin.Slipped += static _ =>
            {
                SoundLoader.PlaySfxFromKey(E1361_SoundKey.c0162_07_down_02);
                SoundLoader.PlayFromKeyIfNonePlaying(E1361_SoundKey.OnlyThere);
            };
        }
        foreach (var piece in GroundAni.SelectMany(static pieces => pieces))
            piece.MoveBy(new(0, 7), Game.Random.Range(1.4f, 2.2f)).Ease(Ease.InOutSine).BackAndForth();
    }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E1361_SoundKey.BGM017);
        SoundLoader.PlaySfxFromKey(E1361_SoundKey.crack);
        GiveTask(E1361_SoundKey.SaveThem);
        await Wait.While(static () => SoundLoader.IsSaying(E1361_SoundKey.SaveThem), Visit);
        if (_answerCount == 0 && Interact is { CanInteractAndNotInteracting: true })
            ShowHow(alsoWhich: true);
        await Wait.Until(() => _answerCount == DragItem.Length, Visit);
        CloseTurn();
        await Pause(JoySeconds);
        SoundLoader.PlaySfxFromKey(E1361_SoundKey.clear);
        ClearEffect.PlayOnce();
        await Say(E1361_SoundKey.AllAreSafe);
        await PlayVideo_1(PenguinStory.StandOnThickIce);
        SoundLoader.StopBGM();
        CompleteStage();
    }

    /// <summary>It is safe, and behind it the ice breaks. After the first one the others wait until whoever is in danger has found another place.</summary>
    private async Task Save(E1361_PengDragItem penguin)
    {
        Hit();
        SoundLoader.PlaySfxFromKey(E1361_SoundKey.smalldown);
        penguin.PengAni.State.PlayOnce("correct");
        dodu.State.PlayOnce("correct");
        var place = _answerCount++;
        var othersWait = place > 0 && _answerCount < DragItem.Length;
        if (othersWait)
            CloseTurn();
        GoAbout(penguin).Forget();
        await Break(place);
        if (othersWait)
            ReopenTurn();
    }

    private async Task GoAbout(E1361_PengDragItem penguin)
    {
        await Pause(CheerSeconds);
        await penguin.RandomGroundMove(RamdonMoveRect, DragItem, Visit);
    }

    /// <summary>Whoever still stands there goes to a place where the ice holds, and nobody is.</summary>
    private async Task Break(int place)
    {
        SoundLoader.PlaySfxFromKey(E1361_SoundKey.crack);
        foreach (var piece in GroundAni[place])
            piece.ShakePlace(new(7, 4), CrackSeconds);
        if (DragItem.FirstOrDefault(penguin => penguin.Place is null && penguin.SlotIndex == place) is { } inDanger)
        {
            var free = Enumerable.Range(place + 1, DragItem.Length).First(other => !DragItem.Any(penguin => penguin.Place is null && penguin.SlotIndex == other));
            await inDanger.MoveAside(free, ItemPosRT[free], Visit);
        }
        else
        {
            await Pause(CrackSeconds);
        }
        foreach (var (i, piece) in GroundAni[place].Index())
        {
            piece.MoveBy(new(i % 2 == 0 ? -DriftWay : DriftWay / 2, -DriftWay / 3), DriftSeconds).Ease(Ease.InOutSine);
            piece.ExFadeActive(false, FadeSeconds).After(DriftSeconds - FadeSeconds);
        }
        SoundLoader.PlaySfxFromKey(E1361_SoundKey.water);
    }
}
