namespace Tovana.Contents.Math.MO524.Scripts;

/// <summary>The child finds pairs of cards that make ten, until the table is empty.</summary>
public sealed class MO524_Stage : PairStage
{
    private const float TurnSeconds = 0.25f;

    private static readonly ParticleSettings s_smallStars = Particles.Stars with { Duration = 0.15f, Size = (20, 40), Speed = (400, 650) };

    /// <summary>The ten that Bimo thinks of.</summary>
    public Node speechBubble = null!;

    /// <summary>The stars of a pair that has been found.</summary>
    public ParticleSystem cardDestoryParticle = null!;

    private ParticleSystem _touched = null!;

    /// <summary>The ten comes to his mind again with each table.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        speechBubble.IsSwitchedOn = false;
        friend.State.Set(0, "idle", loop: true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _touched = Node.Effect(s_smallStars, order: 60);
        foreach (var card in cards)
            card.Node.LocalScale = default;
    }

    protected override async Task Run()
    {
        foreach (var card in cards)
        {
            card.Node.PopUp();
            SoundLoader.PlaySfxFromKey(MO524_SoundKey.cardReverse);
            await Pause(0.15f);
        }
        friend.State.PlayOnce("curious");
        speechBubble.PopUp();
        if (IsFirstStage)
        {
            await Say(task);
            await ShowPair();
            task = MO524_SoundKey.narr_1;
        }
        GiveTask(task);
    }

    protected override void PlayTouch() => SoundLoader.PlaySfxFromKey(MO524_SoundKey.touch);

    protected override void Greet(PairCard card, bool isFirst)
    {
        _touched.PlayOnce(card.Node.Position);
        SpokenNumber.Say(card.cardVal);
    }

    protected override async Task Take(PairCard first, PairCard second)
    {
        await HearNumber();
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.bimoClap);
        friend.State.PlayOnce("clap");
        Shade(true);
        foreach (var card in new[] { first, second })
            card.Node.ScaleTo(1, 0.3f);
        // The smaller number is named first.
        var (one, other) = first.cardVal <= second.cardVal ? (first, second) : (second, first);
        await Explain(Together(first, second), one.Node, other.Node, speechBubble);
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.cardReverse);
        // They turn over once.
        foreach (var width in new[] { 0.05f, 1 })
        {
            one.Node.ScaleTo(new Vector3(width, 1, 1), TurnSeconds / 2);
            other.Node.ScaleTo(new Vector3(width, 1, 1), TurnSeconds / 2);
            await Pause(TurnSeconds / 2);
        }
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.cardDone);
        foreach (var card in new[] { first, second })
        {
            cardDestoryParticle.PlayOnce(card.Node.Position);
            card.Node.ScaleTo(0, 0.4f).Ease(Ease.InBack);
        }
        Shade(false);
        await Pause(0.3f);
    }

    protected override async Task<bool> Refuse(PairCard first, PairCard second)
    {
        await HearNumber();
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.bimoFail);
        friend.State.PlayOnce("wrong");
        first.Node.SayNo();
        second.Node.SayNo();
        // It counts before it is told: else the same reason would be cut off the second time.
        var needsHelp = Miss();
        SoundLoader.PlayFromKey(MO524Scene.Sum(first.cardVal, second.cardVal));
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.cardBack);
        return needsHelp;
    }

    protected override async Task Finish()
    {
        friend.State.Set(0, "clear", loop: true);
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        await Say(Index % 2 == 0 ? MO524_SoundKey.narr_2 : MO524_SoundKey.AllGone);
        await CompleteStage(MO524_SoundKey.stageClear);
    }

    /// <summary>What is said of two cards, whichever was picked first.</summary>
    private static string Together(PairCard first, PairCard second) => MO524_SoundKey.Pair.Of(System.Math.Min(first.cardVal, second.cardVal));

    private Task HearNumber() => SoundLoader.Quiet(Visit);
}
