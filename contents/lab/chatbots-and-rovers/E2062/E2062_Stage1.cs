namespace Tovana.Contents.Exp.E2062;

/// <summary>The robot learns from cards what guests like. It takes in what it has seen.</summary>
public sealed class E2062_Stage1 : TeachStage
{
    private const float TakeInSeconds = 0.4f, NearSeconds = 1, BreathSeconds = 0.5f, RestSeconds = 1, Near = 1.25f;

    public SkeletonRenderer vezez = null!;

    /// <summary>Is seen as soon as the robot gets a card, and when it has learned all.</summary>
    public ParticleSystem correctEffect = null!, clearEffect = null!;

    private bool _isTelling;

    protected override bool GoesOn => true;

    protected override bool IsBusy => _isTelling;

    protected override void OnCreate()
    {
        base.OnCreate();
        remarks = Game.Random.Shuffle(remarks);
        // Vezez knows already what his guests like.
        foreach (var card in table.cards)
            card.Node.Get<LoosePiece>()!.Slipped += static _ => SoundLoader.PlayFromKeyIfNonePlaying(E2062_SoundKey.ForTheRobot);
    }

    protected override async Task Begin()
    {
        vezez.State.PlayOnce("talk");
        BeginTask(E2062_SoundKey.kr_E2062_po_01);
        await table.Deal(Visit);
    }

    /// <summary>When it has got them all, it needn't look any more.</summary>
    protected override Task Learn(LessonCard card)
    {
        correctEffect.PlayOnce(card.Node.Position);
        if (!table.IsEmpty)
            return base.Learn(card);
        SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.Learned);
        return Practise(card);
    }

    /// <summary>Every second card it looks at to the end, and hears a remark. What comes meanwhile it only takes in.</summary>
    protected override async Task React(LessonCard card, string remark)
    {
        if (_isTelling)
        {
            ReopenTurn();
            correctEffect.PlayOnce(card.Node.Position);
            await TakeIn(card);
        }
        else if (remark.Length == 0)
            await base.React(card, remark);
        else
        {
            _isTelling = true;
            ReopenTurn();
            await Learn(card);
            if (!table.IsEmpty)
                await Say(remark);
            _isTelling = false;
        }
    }

    protected override string RemarkAfter(int learned) => table.IsEmpty ? "" : base.RemarkAfter(learned);

    protected override async Task Practise(LessonCard card)
    {
        await base.Practise(card);
        await TakeIn(card);
    }

    private async Task TakeIn(LessonCard card)
    {
        await card.Node.ScaleTo(0, TakeInSeconds).Ease(Ease.InBack).Finished(Visit);
        card.Node.IsSwitchedOn = false;
    }

    protected override async Task Finish()
    {
        await robot.Node.ScaleTo(robot.Node.LocalScale * Near, NearSeconds).Ease(Ease.InOutQuad).Finished(Visit);
        await Pause(BreathSeconds);
        robot.figure.State.PlayOnce("clear");
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(E2062_SoundKey.mn509_01_clear);
        vezez.State.PlayOnce("correct");
        await Pause(RestSeconds);
        await Say(E2062_SoundKey.kr_E2062_po_07);
        await Pause(RestSeconds);
    }
}
