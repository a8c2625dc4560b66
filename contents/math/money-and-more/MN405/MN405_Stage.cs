namespace Tovana.Contents.Math.MN405;

/// <summary>The curtain opens on some musicians who sleep. The child wakes each of them, and they are counted.</summary>
public sealed class MN405_Stage : GameRound<MN405_Manager>, IKnowsNextMoves
{
    private const float CurtainSeconds = 2, Calling = 1.2f, LightWidth = 200;

    private static readonly string[] s_counts = [MN405_SoundKey.kr_m_na_270, MN405_SoundKey.kr_m_na_271, MN405_SoundKey.kr_m_na_272, MN405_SoundKey.kr_m_na_273];
    private static readonly string[] s_totals = [MN405_SoundKey.kr_m_na_11_01, MN405_SoundKey.kr_m_na_12_01, MN405_SoundKey.kr_m_na_13_01, MN405_SoundKey.kr_m_na_14_01];

    /// <summary>Who plays, from the left.</summary>
    public IReadOnlyList<MN405_Actor> actors = [];

    /// <summary>The key of the task.</summary>
    public string task = "";

    private IEnumerable<MN405_Actor> Sleepers => actors.Where(static actor => !actor.IsPlaying);

    protected override IEnumerable<Node> Choices => Sleepers.Select(static actor => actor.Node);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? Sleepers.Select(static actor => new Move.Tap(actor.Node)) : [];

    protected override Task ShowWay(CancellationToken token) => Sleepers.Count() > 1 ? new ScaleGuide(Choices, Calling).Start(token) : base.ShowWay(token);

    protected override void SetUp()
    {
        manager.theater.count.Show(actors.Count, NumeralLook.Grey);
        foreach (var actor in actors)
            actor.Sleep();
    }

    protected override async Task Play()
    {
        await Pause(2.5f);
        manager.sound.Begin();
        manager.sound.SoundBehindCurtain(false);
        await Task.WhenAll(manager.theater.Open(), Pause(CurtainSeconds));
        foreach (var actor in actors)
            WhenTapped(actor.Node, () => Wake(actor)).ClickPredicate += (_, _) => !actor.IsPlaying;
        WhenTapped(manager.theater.count.Node, static () => Answer(MN405_SoundKey.HowMany));
        foreach (var light in manager.theater.lights.Where(light => !actors.Any(actor => MathF.Abs(actor.Node.Position.X - light.Position.X) < LightWidth)))
            WhenTapped(light, static () => Answer(MN405_SoundKey.Nobody));
        GiveTask(task);
        await Wait.Until(() => !Sleepers.Any(), Visit);
        Interact!.CanInteract = false;
        await Pause(2);
        if (actors.Count > 1)
        {
            await Pause(0.5f);
            await Count();
        }
        await Pause(1);
        manager.theater.count.Look(NumeralLook.Plain);
        manager.theater.count.Node.Pulse(1.4f, 0.7f);
        SoundLoader.PlaySfxFromKey(MN405_SoundKey.mn607_07_marimba);
        await Task.WhenAll(Say(s_totals[actors.Count - 1]), Pause(1));
        foreach (var actor in actors)
            actor.EndStage();
        manager.sound.Hush();
        if (IsLastStage)
            return;
        manager.sound.SoundBehindCurtain(true);
        await Task.WhenAll(manager.theater.Close(), Pause(CurtainSeconds));
    }

    private async Task Count()
    {
        foreach (var (actor, number) in actors.Zip(s_counts))
        {
            actor.Node.Pulse(1.2f);
            await Say(number);
            await Pause(0.2f);
        }
    }

    /// <summary>Tells whoever touches no musician what it has touched.</summary>
    private static void Answer(string what)
    {
        SoundLoader.PlaySfxFromKey(MN405_SoundKey.mo503_03_touch);
        SoundLoader.PlayFromKeyIfNotSaying(what);
    }

    private void Wake(MN405_Actor actor)
    {
        SoundLoader.PlaySfxFromKey(MN405_SoundKey.mo503_03_touch);
        Hit();
        manager.sound.Join(actor.part);
        actor.StartSong();
        Say(s_counts[actors.Count(static one => one.IsPlaying) - 1]).Forget();
    }
}
