namespace Tovana.Contents.Math.MO650.Scripts;

/// <summary>A penguin hops back from floe to floe and eats a fish on each. The child writes the number to which that has led.</summary>
public sealed class MO650_Stage : SumHopStage
{
    private const float BesidePad = 760, LookSeconds = 0.8f, BiteSeconds = 0.4f, BeforeBite = 0.33f, MealSeconds = 0.7f, ShowSeconds = 1.5f, CuriousSeconds = 6, HopSeconds = 1, FadeSeconds = 0.3f;

    /// <summary>The fish on each floe of the way, in the order in which they are eaten.</summary>
    public IReadOnlyList<Node> fishs = [];

    public HandWrite handWrite = null!;
    public ParticleSystem fx_firework = null!;

    /// <summary>The key of the question for which number the penguin has reached.</summary>
    public string question = "";

    protected override string QuestionKey => question;

    protected override string AskedSum => formula.Seen;

    protected override string TaskKey => IsFirstStage ? MO650_SoundKey.kr_mo650_na3_02 : MO650_SoundKey.again[Index - 1];

    /// <summary>Only where it has landed is told.</summary>
    protected override bool RecallsStart => false;

    protected override float LeastCount => 1;

    protected override string RecallKey => MO650_SoundKey.mn411_tappingtoys_6;

    private int Hops => From - To;

    /// <summary>The last hop is marked with its number, too, and whoever adds goes the other way.</summary>
    protected override string WhyNot(int answer) =>
        answer == Hops ? "That's how many hops there were. Which number is the penguin on now?"
        : answer == From + Hops ? $"The penguin hopped back, so its number is smaller than {NumberWords.Of(From)} now."
        : base.WhyNot(answer);

    protected override void OnCreate()
    {
        base.OnCreate();
        handWrite.Node.IsSwitchedOn = false;
        LearnReasons([To + 1, Hops, From + Hops]).Forget();
        handWrite.OnWrong += number =>
        {
            // Whoever wants to type ten has typed only its one.
            var oneTooMany = $"{To + 1}";
            if (int.TryParse(handWrite.IsKeypad && oneTooMany.StartsWith(number, StringComparison.Ordinal) ? oneTooMany : number, out var answer))
                ExplainMistake(answer);
            hero.Figure.State.PlayOnce("wrong");
            SoundLoader.PlaySfxFromKey(MO650_SoundKey.kr_mn473_fch2_03);
        };
        // It looks where it hops.
        hero.Node.LocalScale = new(-1, 1, 1);
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token) =>
        handWrite.Node.IsSwitchedOn ? handWrite.Remind(question, token) : base.OnNoReactionGuideStart(token);

    /// <summary>Whoever has chosen the keys sees no pad.</summary>
    protected override Task RepeatTask(CancellationToken token) => handWrite.Node.IsSwitchedOn && handWrite.IsKeypad ? Remind(question, token) : base.RepeatTask(token);

    protected override async Task Introduce()
    {
        LookAround().Forget();
        hero.Figure.State.PlayOnce("greeting");
        SoundLoader.PlaySfxFromKey(MO650_SoundKey.kr_mn473_fch2_03);
        await Pause(1);
        if (IsFirstStage)
            await Explain(MO650_SoundKey.kr_mo650_na3_01, [hero.Node, .. fishs]);
    }

    /// <summary>It wonders when it will hop on, whenever nobody speaks.</summary>
    private async Task LookAround()
    {
        while (!handWrite.Node.IsSwitchedOn)
        {
            await Pause(CuriousSeconds);
            if (SoundManager.Instance.IsPlayingNar || hero.Figure.State.Current()?.Name != "idle")
                continue;
            hero.Figure.State.PlayOnce("curious");
            SoundLoader.PlaySfxFromKey(MO650_SoundKey.kr_mn473_fch2_03);
        }
    }

    /// <summary>With the last push the button has done its work.</summary>
    protected override Task Leap(Island next)
    {
        if (next == islands[To])
            button.Node.ExFadeActive(false, FadeSeconds);
        return Leap(next, HopSeconds);
    }

    /// <summary>Hop after hop is taken off the way again.</summary>
    protected override void TakeBack(Node arc) => arc.ExFadeActive(false, FadeSeconds);

    protected override void Land()
    {
        base.Land();
        Eat(fishs[Gone - 1]).Forget();
    }

    private async Task Eat(Node fish)
    {
        await Pause(BeforeBite);
        hero.Figure.State.PlayOnce("eat");
        fish.ScaleTo(0, BiteSeconds);
        await Pause(BiteSeconds);
        SoundLoader.PlaySfxFromKey(MO650_SoundKey.ld401_02_eat);
    }

    protected override async Task Ask()
    {
        await Pause(MealSeconds);
        await Explain(question, formula.Parts);
        SoundLoader.PlaySfxFromKey(MO650_SoundKey.c0162_04_boing);
        Here.Number.Ask();
        Here.Number.Node.Pulse(1.4f, times: 2);
        await Pause(0.5f);
        // The pad comes to the left edge, where the penguin hasn't been: the way that it came stays in sight.
        LookAt(hero.Node.Position.X + (Screen.Height * Game.Screen.MainCamera!.Aspect / 2) - BesidePad, LookSeconds);
        SoundLoader.PlaySfxFromKey(MO650_SoundKey.mn607_09_whoosh);
        BeginTask(MO650_SoundKey.kr_mo650_na3_04);
        await Pause(LookSeconds);
        // It comes quickly, and can be written on as soon as it is there.
        await handWrite.Node.PopUp(FadeSeconds).Finished(Visit);
        await handWrite.Ask($"{To}");
        Burst(handWrite.write.Node);
        hero.Figure.State.Set(0, "correct", loop: true);
        SoundLoader.PlaySfxFromKey(MO650_SoundKey.ld409_03_success_02);
        SoundLoader.PlaySfxFromKey(MO650_SoundKey.kr_mn473_fch2_03);
        await Pause(1.2f);
        handWrite.Node.IsSwitchedOn = false;
    }

    protected override async Task Finish()
    {
        SoundLoader.PlaySfxFromKey(MO650_SoundKey.kr_l_char_05_01);
        if (!IsLastStage)
        {
            fx_firework.PlayOnce(hero.Node.Position);
            SoundLoader.PlaySfxFromKey(MO650_SoundKey.mo523_03_stageclear);
            await Pause(ShowSeconds);
        }
        await Say(IsFirstStage ? MO650_SoundKey.kr_mo650_na3_08 : MO650_SoundKey.full[Index - 1]);
        await Pause(0.8f);
    }
}
