namespace Tovana.Contents.Math.MO524.Scripts;

/// <summary>The child finds pairs of cards that make ten, until the table is empty.</summary>
public sealed class MO524_Stage : PairStage
{
    private const float ComeSeconds = 1, TurnSeconds = 0.25f, ThinkSeconds = 0.5f, SeenSeconds = 1;

    /// <summary>When the hand taps the first card, how much later the second one, and how long one sees both before anybody claps.</summary>
    private const float FirstTap = 1.2f, NextTap = 2.5f, AfterTaps = 1.5f;

    private static readonly ParticleSettings s_smallStars = Particles.Stars with { Duration = 0.15f, Size = (20, 40), Speed = (400, 650) };

    /// <summary>The ten that Bimo thinks of.</summary>
    public Node speechBubble = null!;

    /// <summary>The key of what is said while the cards come.</summary>
    public string hello = "";

    /// <summary>The stars of a pair that has been found.</summary>
    public ParticleSystem cardDestoryParticle = null!;

    private ParticleSystem _touched = null!;

    protected override bool RingsAtEnd => true;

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
            card.Node.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        foreach (var card in cards)
            card.Node.ExFadeActive(true, ComeSeconds);
        await Task.WhenAll(Pause(ComeSeconds), Say(hello));
        speechBubble.PopUp(ThinkSeconds);
        if (IsFirstStage)
        {
            await Say(task);
            await Say(MO524_SoundKey.narr_1);
            await ShowTen();
            task = MO524_SoundKey.narr_2;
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
        Shade(true);
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.bimoClap);
        await Pause(friend.State.PlayOnce("clap").Duration);
        foreach (var card in new[] { first, second })
            card.Node.ScaleTo(1, 0.5f);
        await Pause(SeenSeconds);
        // The smaller number is named first.
        var (one, other) = first.cardVal <= second.cardVal ? (first, second) : (second, first);
        await Task.WhenAll(Explain(Together(first, second), one.Node, other.Node, speechBubble), Pause(2));
        Rejoice();
        await Pause(1);
        Shade(false);
        Leave(first, second).Forget();
    }

    protected override async Task<bool> Refuse(PairCard first, PairCard second)
    {
        var seen = Pause(SeenSeconds);
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.bimoFail);
        friend.State.PlayOnce("curious");
        first.Node.SayNo();
        second.Node.SayNo();
        // It counts before it is told: else the same reason would be cut off the second time.
        var needsHelp = Miss();
        await SoundLoader.Quiet(Visit);
        SoundLoader.PlayFromKey(Wrong(first, second));
        await seen;
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.cardBack);
        return needsHelp;
    }

    protected override async Task Finish()
    {
        friend.State.Set(0, "clear", loop: true);
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        await Task.WhenAll(RingOut(MO524_SoundKey.stageClear, 2.5f), Say(Index % 2 == 0 ? MO524_SoundKey.narr_12 : MO524_SoundKey.narr_13));
        CompleteStage();
    }

    /// <summary>What is said of two cards, whichever was picked first.</summary>
    private static string Together(PairCard first, PairCard second) => MO524_SoundKey.Pair.Of(System.Math.Min(first.cardVal, second.cardVal));

    /// <summary>The hand finds the first ten, which is taken like one that the child has found.</summary>
    private async Task ShowTen()
    {
        var pair = NextPair;
        var (first, second) = (pair[0], pair[1]);
        shareData?.HandGuide?.ShowAt(first.Node.Position).Delay(0.25f).Click1().Delay(0.8f).Move(second.Node.Position, 0.5f).Delay(0.35f).Click1().Delay(0.8f).Hide();
        foreach (var card in pair)
        {
            await Pause(card == first ? FirstTap : NextTap);
            PlayTouch();
            card.Select();
            SpokenNumber.Say(card.cardVal);
        }
        Shade(true);
        await Pause(AfterTaps);
        Rejoice();
        await Take(first, second);
    }

    /// <summary>The ten of which Bimo thinks has been found.</summary>
    private void Rejoice() => speechBubble.PunchScale(0.5f, 0.5f, 1);

    /// <summary>They turn over once, and are gone.</summary>
    private async Task Leave(params PairCard[] pair)
    {
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.cardReverse);
        foreach (var width in new[] { 0.05f, 1 })
        {
            foreach (var card in pair)
                card.Node.ScaleTo(new Vector3(width, 1, 1), TurnSeconds / 2);
            await Pause(TurnSeconds / 2);
        }
        SoundLoader.PlaySfxFromKey(MO524_SoundKey.cardDone);
        foreach (var card in pair)
        {
            cardDestoryParticle.PlayOnce(card.Node.Position);
            card.Node.ScaleTo(0, 0.4f).Ease(Ease.InBack);
        }
    }
}
