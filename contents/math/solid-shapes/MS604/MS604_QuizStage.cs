namespace Tovana.Contents.Math.MS604;

/// <summary>Somebody looks for things that are shaped like a solid. Cards with right ones turn over, and show the solid.</summary>
public sealed class MS604_QuizStage : VaskStageBase<ShareData>
{
    private const float FlipSeconds = 0.5f, OpenSeconds = 1, SecondsToAdmire = 2, Helping = 1.15f;

    public SkeletonRenderer hero = null!;

    /// <summary>Shows the solid that is looked for.</summary>
    public Node bubble = null!;

    /// <summary>What is on the back of the right cards.</summary>
    public Dictionary<Node, Picture> backs = [];

    public HuntLines lines = null!;

    /// <summary>The key of what is heard with a wrong card.</summary>
    public string refuses = "";

    public ParticleSystem success = null!;

    /// <summary>What is turned over calls nobody any more.</summary>
    protected override IEnumerable<Node> Choices => choices.Except(answers).Concat(Missing);

    protected override float SecondsAfterMistake => 1;

    protected override bool RingsAtEnd => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        bubble.LocalScale = default;
    }

    protected override async Task Appear()
    {
        hero.State.PlayOnce("greeting");
        await Say(lines.Hello);
        hero.Node.Pulse(1.1f, 1, 2);
        await Say(lines.Plea);
        SoundLoader.PlaySfxFromKey(MS604_SoundKey.c0162_04_pop);
        bubble.PopUp(1);
        await Say(lines.Wish);
        TellAndAsk(lines.Mark, lines.Task);
        await ShowChoices(MS604_SoundKey.mn416_touch_1);
    }

    /// <summary>Cards open out.</summary>
    protected override void Enter(Node choice)
    {
        (choice.IsSwitchedOn, choice.LocalScale) = (true, new(0, 1, 1));
        choice.ScaleTo(1, OpenSeconds);
    }

    protected override Task Correct(Node choice) => TurnOver(choice);

    protected override async Task Wrong(Node choice)
    {
        Refuse(choice);
        hero.State.PlayOnce("wrong");
        SwellForHelp(Missing.First());
        await Say(lines.Wrong);
    }

    protected override async Task StageClear(Node choice)
    {
        var turned = TurnOver(choice);
        hero.State.Set(0, "dance", loop: true);
        await Task.WhenAll(turned, Say(lines.Thanks));
        await RingOut(MS604_SoundKey.mn417_stageclear_3, SecondsToAdmire);
    }

    private void Refuse(Node card)
    {
        SoundLoader.PlaySfxFromKey(refuses);
        card.SayNo();
    }

    private async Task TurnOver(Node card)
    {
        SoundLoader.PlaySfxFromKey(MS604_SoundKey.mn416_touch_1);
        hero.State.PlayOnce("correct");
        success.PlayOnce(card.Position);
        await card.ScaleTo(new Vector3(0, 1, 1), FlipSeconds).Finished(Visit);
        card.Get<SpriteRenderer>()!.Sprite = new Sprite(backs[card]);
        await card.ScaleTo(1, FlipSeconds).Finished(Visit);
        // Whoever touches it again has made no mistake, but can't find it twice.
        card.Get<Collider>()!.Enabled = false;
        var back = new Node("back", card);
        back.Area(backs[card].Size);
        WhenTapped(back, () =>
        {
            Refuse(card);
            // It isn't written down, but whoever does it again and again needs help.
            shareData!.MindSet!.Fail();
            if (Modules.MindSet.MindSet.NeedsHelp(Misses))
                Missing.First().Pulse(Helping, 1, 2);
        });
    }
}
