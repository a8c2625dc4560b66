namespace Tovana.Contents.Math.MO667;

/// <summary>Vezo bakes along: with each digit comes a cake, which gets its icing, and is packed.</summary>
public sealed class MO667_ShareData : MO671_BaseShareData
{
    public const float BoxX = 628, BakerX = 425;

    private const float ReadySeconds = 0.4f, NoteSeconds = 0.5f, IcingSeconds = 0.4f, PackSeconds = 0.7f, CakeHeight = 150, CakeY = -185, Hop = 130, DuskSeconds = 2;

    /// <summary>Who bakes.</summary>
    public SkeletonRenderer miniSpine = null!;

    /// <summary>While he bakes it gets evening.</summary>
    public Panorama kitchen = null!;

    /// <summary>Where the cakes go.</summary>
    public Node box = null!;

    /// <summary>The colour of the cake in hand: red or purple, in turn.</summary>
    public bool isRed;

    private SpriteRenderer? _cake;
    private ParticleSystem? _glitter;

    protected override string HowToType => MO667_SoundKey.narr_0;

    protected override bool KeepsKeypad => true;

    protected override float SecondsToResult => 1;

    protected override float SecondsToSparkle => NoteSeconds;

    protected override IEnumerable<Node> Company => [miniSpine.Node];

    protected override async Task Greet()
    {
        Play("clap");
        await Say(MO667_SoundKey.narr_1);
        Play("idle");
        await Say(MO667_SoundKey.narr_2);
        await Cover(true);
        miniSpine.Node.LocalPosition += new Vector3(BakerX, 0, 0);
        await Cover(false);
    }

    protected override void Restart() => Play("idle");

    protected override async Task Ready()
    {
        if (_cake.Alive())
            await PutInCake();
        isRed = !isRed;
        SoundLoader.PlayFromKey(MO667_SoundKey.cakeInOut);
        Play("hold");
        _cake = board.Picture(Bakery.Cake(CakeLook.Plain, isRed), new(BakerX, CakeY), CakeHeight, order: 33);
        await Staticfunction_Fennik.ShowTweenZeroDavi(_cake.Node, 1.2f, ReadySeconds).Finished(Lifetime.Token);
    }

    protected override Task<(int Mistakes, bool IsClear)> Ask(int question)
    {
        Tween.Value(() => kitchen.Dusk, dusk => kitchen.Dusk = dusk, question / (QuestionCount - 1f), DuskSeconds).On(kitchen);
        return base.Ask(question);
    }

    protected override async Task Succeed()
    {
        Ice(CakeLook.Done);
        Play("clear");
        await Pause(NoteSeconds);
        SoundLoader.PlayFromKey(MO667_SoundKey.success);
        _glitter ??= board.Effect(Particles.Sparkle, order: 40);
        _glitter.PlayOnce(_cake!.Node.Position, seconds: IcingSeconds);
        await Pause(IcingSeconds);
    }

    protected override async Task Fail()
    {
        Ice(CakeLook.Wobbly);
        await Pause(miniSpine.State.Set(0, "wrong").Duration);
        Play("sad");
    }

    /// <summary>Where a ten is crossed no column tells why: neither the ones alone nor tens that aren't seen.</summary>
    protected override async Task GoOn()
    {
        await Pause(NoteSeconds);
        if (Sum!.Get<MO671_TypeItem>() is not { Sum: { CrossesTen: true } sum, answerIndex: var found })
            return;
        var reason = await ReasonOf(sum, isTens: found > 1);
        await SoundLoader.Quiet(Lifetime.Token);
        await Say(reason);
    }

    protected override Task Leave() => PutInCake();

    /// <summary>The key of "Nine and one make ten." for 10 - 9, of "Seven and nine make sixteen." for the six of 7 + 9, and of "There's one ten in sixteen." for its one.</summary>
    private static async Task<string> ReasonOf(MO686_QuizInfo sum, bool isTens)
    {
        if (isTens)
            return sum.Answer == 10 ? MO667_SoundKey.JustOneTen : await SoundLoader.Join("There's one ten in", $"{NumberWords.Of(sum.Answer)}.");
        var line = sum.Answer > 9 ? $"{sum.expression} = {sum.Answer}" : $"{sum.Numbers[1]} + {sum.Answer} = {sum.Numbers[0]}";
        await Formula.Learn([line]);
        return line;
    }

    private void Ice(CakeLook look)
    {
        _cake!.Sprite = new Sprite(Bakery.Cake(look, isRed)) { PixelsPerUnit = _cake.Sprite!.PixelsPerUnit };
        _cake.Node.Pulse(1.15f, 0.4f);
    }

    /// <summary>The cake hops into the box.</summary>
    private async Task PutInCake()
    {
        Play("push");
        SoundLoader.PlayFromKey(MO667_SoundKey.cakeInOut);
        await _cake!.Node.JumpTo(box.Position, Hop, PackSeconds).Finished(Lifetime.Token);
        _cake.Node.Destroy();
        box.Pulse(1.12f, 0.3f);
        Play("idle");
    }

    private void Play(string animation) => miniSpine.State.Set(0, animation, loop: true);

    private Task Say(string soundKey) => Pause(SoundLoader.PlayFromKey(soundKey));
}
