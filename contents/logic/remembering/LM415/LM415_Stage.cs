namespace Tovana.Contents.Logic.LM415;

/// <summary>Somebody comes up out of a pool, and dives. The child recalls which one it was; in the others lives an octopus.</summary>
public sealed class LM415_Stage : RecallStage
{
    private const float BubbleSeconds = 0.25f, PopSeconds = 1.5f, FountainSeconds = 0.4f, BreathSeconds = 0.8f, RestSeconds = 1.5f, CheerSeconds = 1, Surface = 170;
    private const int Fountains = 3;

    /// <summary>Water that shoots up high.</summary>
    private static readonly ParticleSettings s_fountain = Particles.Splash with { Bursts = [], Also = [], Duration = 0.5f, Rate = 80, Life = (0.8f, 1.2f), Spread = 14, Speed = (1000, 1450) };

    /// <summary>What there is to pop before the child is asked.</summary>
    public List<LM415_Bubble> bubbles = [];

    /// <summary>What the swimmer says, before diving and when found.</summary>
    public string greet = "", told = "";

    /// <summary>What an octopus blows.</summary>
    private ParticleSystem _breath = null!;

    /// <summary>The words about the bubbles; null when none fly.</summary>
    private Task? _aboutBubbles;

    /// <summary>What whoever touches a pool meanwhile hears after them, once.</summary>
    private Task? _advice;

    protected override RecallSounds Sounds { get; } = new("", LM415_SoundKey.fail, LM415_SoundKey.success);

    protected override float SecondsAfterMistake => 1.6f;

    protected override bool IsOnlyTold => true;

    private LM415_ChoiceItem Pool => (LM415_ChoiceItem)quizItemObjList[answerIndexList[0]];

    protected override void Init()
    {
        base.Init();
        foreach (var pool in quizItemObjList.Cast<LM415_ChoiceItem>())
            pool.Touched += () => _advice ??= _aboutBubbles is null ? null : Advise(_aboutBubbles);
        _breath = Node.Effect(Particles.Bubbles with { Area = new(150, 0), Rate = 18, Size = (20, 56), Life = (0.9f, 1.5f) }, order: 60);
    }

    protected override async Task Show(bool isAgain)
    {
        await Pause(RestSeconds);
        SoundPlay(LM415_SoundKey.watersplash);
        await Pool.Move(up: true, Visit);
        Pool.chaSpine!.State.Set(0, "greeting", loop: true);
        await Say(isAgain ? LM415_SoundKey.narr_again : greet);
        SoundPlay(LM415_SoundKey.dive);
        await Pool.Move(up: false, Visit);
        await Pause(RestSeconds);
        if (bubbles.Count > 0)
            await Blow();
    }

    /// <summary>The pools stay where they are, and swell to say that they can be touched.</summary>
    protected override Task Offer()
    {
        foreach (var pool in quizItemObjList)
            pool.Node.Pulse();
        return Task.CompletedTask;
    }

    protected override Task Withdraw() => Task.CompletedTask;

    protected override async Task Wrong(BaseClickItem choice)
    {
        var pool = (LM415_ChoiceItem)choice;
        // First one sees who it is.
        DelayCall(BreathSeconds, () =>
        {
            SoundPlay(LM415_SoundKey.bubble);
            _breath.PlayOnce(pool.Node.Position + new Vector3(0, Surface, 0), BreathSeconds);
        });
        try
        {
            await Task.WhenAll(pool.Move(up: true, Visit), base.Wrong(choice));
        }
        finally
        {
            await pool.Move(up: false, Visit);
        }
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        SoundPlay(LM415_SoundKey.watersplash);
        await Pool.Move(up: true, Visit);
        Pool.chaSpine!.State.Set(0, "clear", loop: true);
        var words = Say(told);
        await Pause(CheerSeconds);
        SoundPlay(LM415_SoundKey.stageClear);
        for (var i = 0; i < Fountains && !IsLastStage; i++)
        {
            SoundPlay(LM415_SoundKey.fountain);
            Node.Effect(s_fountain, order: 60).PlayOnce(Pool.Node.Position + new Vector3((i - 1) * 120, 160, 0));
            await Pause(FountainSeconds);
        }
        await words;
    }

    private async Task Blow()
    {
        var words = Say(LM415_SoundKey.narr_bubbles);
        (_aboutBubbles, _advice) = (words, null);
        SoundPlay(LM415_SoundKey.bubble);
        foreach (var bubble in bubbles)
        {
            bubble.Appear();
            await Pause(BubbleSeconds);
        }
        await Task.WhenAll(words, Pause(PopSeconds));
        _aboutBubbles = null;
        await (_advice ?? Task.CompletedTask);
        foreach (var bubble in bubbles.Where(static bubble => bubble.Node.IsSwitchedOn))
            bubble.Hide();
    }

    private async Task Advise(Task before)
    {
        await before;
        await Say(LM415_SoundKey.narr_soon);
    }
}
