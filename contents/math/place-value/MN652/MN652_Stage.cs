namespace Tovana.Contents.Math.MN652.Scripts;

/// <summary>A fairy flies along a row of islands. Where a number is missing it lands, and the child writes it.</summary>
public sealed class MN652_Stage : HoppingStage
{
    private const int Gaps = 3, StageWithStory = 1;
    private const float FlySeconds = 1, FirstSeconds = 2, FarSeconds = 3, StorySeconds = 6.8f, ShownSeconds = 2, FlyHeight = 70, DustHeight = 90;

    public HandWrite handWrite = null!;
    public ParticleSystem correct = null!, stageClear = null!;

    public Panorama land = null!;

    public bool isAtNight;

    /// <summary>The missing numbers, from left to right.</summary>
    private int[] _answers = [];

    // It has better words of its own for whoever hesitates.
    public MN652_Stage() => noReactionGuideAttachMindSet = false;

    protected override bool GoesOn => true;

    /// <summary>Whoever has chosen the keys isn't asked to write.</summary>
    private string Question => handWrite.IsKeypad ? MN652_SoundKey.withKeys : MN652_SoundKey.kr_mn652_na3_03;

    protected override (string Leap, string Landing) HopSounds => (MN652_SoundKey.c0161_04_blinkwhoosh_02, MN652_SoundKey.d0262_04_smalldown);

    protected override async Task Run()
    {
        handWrite.OnWrong += given =>
        {
            hero.Figure.State.PlayOnce("wrong");
            if (given.Length > 0)
                SoundLoader.PlayFromKey(WhyNot(given, handWrite.Answer));
        };
        hero.Figure.State.PlayOnce("greeting");
        await Pause(hero.Figure.Call(Cry.Hello));
        if (IsFirstStage)
            await Tell();
        if (isAtNight)
            Tween.Value(() => land.Dusk, value => land.Dusk = value, 1, FarSeconds).On(land);
        foreach (var answer in _answers)
        {
            if (answer != _answers[0])
                await FlyTo(answer);
            else if (IsFirstStage)
                await FlyTo(answer, FirstSeconds);
            else if (StartIndex == StageWithStory)
                await Task.WhenAll(FlyTo(answer, StorySeconds), Tell());
            else
                await FlyTo(answer, FarSeconds);
            if (answer == _answers[0])
            {
                await Recall(answer - 1);
                BeginTask(MN652_SoundKey.kr_mn652_na3_03);
                // On a pad that still grows a quick finger's lines would go astray.
                await handWrite.Node.PopUp().Finished(Visit);
            }
            else
            {
                // Whoever knows by now what to do can write at once.
                TellAndAsk(() => Recall(answer - 1), MN652_SoundKey.AndHere);
            }
            await handWrite.Ask($"{answer}");
            await Praise(answer);
        }
        handWrite.Node.IsSwitchedOn = false;
        if (IsLastStage)
            await FlyTo(islands.Last);
        hero.Figure.State.Set(0, "clear", loop: true);
        if (IsLastStage)
            hero.Node.Effect(Particles.Sparkle, at: new(0, DustHeight), order: 41).PlayOnce();
        else
        {
            stageClear.PlayOnce(hero.Node.Position);
            SoundLoader.PlaySfxFromKey(MN652_SoundKey.mn407_05_firecrackerbang);
        }
        await Say(IsLastStage ? MN652_SoundKey.kr_mn652_fch2_02 : MN652_SoundKey.RowDone);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        handWrite.Node.IsSwitchedOn = false;
        _answers = [.. ChooseGaps()];
        foreach (var answer in _answers)
            islands[answer].Number.Ask();
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token) => handWrite.Remind(Question, token);

    protected override Task RepeatTask(CancellationToken token) => handWrite.IsKeypad ? Remind(Question, token) : base.RepeatTask(token);

    private static string WhyNot(string given, string answer)
    {
        var right = int.Parse(answer);
        if (Digits(given) == Digits(answer))
            return MN652_SoundKey.Almost;
        // "Ninety-seven, ...eight": some write only what changes.
        if (answer.EndsWith(given, StringComparison.Ordinal))
            return MN652_SoundKey.OnlyEnd;
        // Many go on from 599 with 5100 or 510.
        if (right % 100 == 0 && given.StartsWith($"{right - 1}"[0]))
            return MN652_SoundKey.NewHundred;
        // And from 989 with 9810, or 981 where there is no room for more.
        if (right % 10 == 0 && given.StartsWith($"{right - 1}"[..^1], StringComparison.Ordinal))
            return MN652_SoundKey.NewTen;
        return int.TryParse(given, out var number) && number < right ? MN652_SoundKey.TooSmall : MN652_SoundKey.TooBig;
    }

    /// <summary>Whoever writes 1002 or 120 for 102 has counted right.</summary>
    private static string Digits(string number) => string.Concat(number.Where(static digit => digit != '0').Order());

    private async Task Tell()
    {
        await Say(MN652_SoundKey.kr_mn652_na3_01);
        await Say(MN652_SoundKey.kr_mn652_na3_02);
    }

    /// <summary>No two of them are neighbours. The first number is known, and in the end the last one, too.</summary>
    private IEnumerable<int> ChooseGaps()
    {
        List<int> free = [.. Enumerable.Range(islands.First + 1, islands.Islands.Count - (IsLastStage ? 2 : 1))];
        List<int> chosen = [];
        while (chosen.Count < Gaps && free.Count > 0)
        {
            var next = Game.Random.Shuffle(free).First();
            free.RemoveAll(number => System.Math.Abs(number - next) < 2);
            chosen.Add(next);
        }
        return chosen.Order();
    }

    private async Task FlyTo(int number, float seconds = FlySeconds)
    {
        SoundLoader.PlaySfxFromKey(HopSounds.Leap);
        hero.Node.Effect(Particles.FairyDust, "trail", at: new(0, DustHeight), order: 39).PlayOnce(seconds: seconds);
        // The view keeps up with her all the way.
        Game.Screen.MainCamera!.Node.MoveXTo(ViewOf(islands[number].Node.Position.X), seconds).Ease(Ease.InOutSine);
        await hero.Fly(islands[number].Landing.Position, seconds, FlyHeight);
        Line.StandAt(number - islands.First);
        Land();
        await Pause(0.4f);
    }

    /// <summary>From the number before it the child can count on.</summary>
    private async Task Recall(int number)
    {
        hero.Figure.State.Set(0, "curious", loop: true);
        if (number < _answers[0])
            await Pause(hero.Figure.Call(Cry.Wonder));
        islands[number].Number.Node.Pulse(1.4f, 0.6f);
        await Pause(SpokenNumber.Say(number));
    }

    private async Task Praise(int answer)
    {
        hero.Figure.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(MN652_SoundKey.mn509_01_clear);
        await Pause(SpokenNumber.Say(answer));
        Here.Number.Show(answer);
        Here.Number.Node.Pulse(1.5f, 0.6f);
        correct.PlayOnce(Here.Node.Position);
        SoundLoader.PlaySfxFromKey(MN652_SoundKey.c0562_outro_6);
        SoundLoader.PlaySfxFromKey(MN652_SoundKey.d0262_04_smalldown);
        hero.Figure.State.PlayOnce("correct");
        var shown = Pause(ShownSeconds);
        if (!IsLastStage)
            await Say(Index == 1 ? MN652_SoundKey.kr_good_01_2 : MN652_SoundKey.kr_good_02_2);
        await Pause(hero.Figure.Call(Cry.Joy));
        // The number stays on the pad until the next one can be written there.
        await shown;
    }
}
