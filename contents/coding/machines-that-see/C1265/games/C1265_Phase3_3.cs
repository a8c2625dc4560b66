namespace Tovana.Contents.Coding.C1265;

/// <summary>Jake's animals are still asleep. Each kind wakes up when the child has shown how many there are.</summary>
public sealed class C1265_Phase3_3 : C1265_Game
{
    private const float LookSeconds = 1, PointAfter = 0.5f, WakeSeconds = 2, RestSeconds = 0.5f, GoOnSeconds = 2;

    /// <summary>Makes the robot that reads numbers; each visit has its own.</summary>
    public Func<Node, PaperReader> makeReader = null!;

    public SkeletonRenderer jake = null!;
    public IReadOnlyList<Herd> quizzes = [];
    public ParticleSystem correctParticle = null!, resetParticle = null!;

    private Node? _place;
    private PaperReader _reader = null!;

    /// <summary>Shows how the number is written.</summary>
    public override Task? Help(CancellationToken token) => _reader.Remind(token);

    protected override async Task Introduce()
    {
        _place = new Node("place", Node, active: false);
        _reader = makeReader(_place);
        _place.IsSwitchedOn = true;
        var (animals, signs) = (quizzes.SelectMany(static herd => herd.Animals).Select(static animal => animal.Node).ToArray(), quizzes.Select(static herd => herd.Sign).ToArray());
        foreach (var thing in animals.Concat(signs))
            thing.IsSwitchedOn = false;
        foreach (var herd in quizzes)
            herd.Sleep();
        await Pause(LookSeconds);
        await Tell(C1265_SoundKey.kr_c1265_fch7_01);
        Show(animals, C1265_SoundKey.c0162_03_whoosh_02);
        await Pause(LookSeconds);
        await Tell(C1265_SoundKey.kr_c1265_fch7_02);
        Show(signs, C1265_SoundKey.c0561_jem_04);
        await Pause(LookSeconds);
    }

    protected override async Task Play()
    {
        if (HasPlayed)
        {
            await Pause(GoOnSeconds);
            FallAsleep();
            await Pause(GoOnSeconds);
        }
        foreach (var herd in quizzes)
        {
            var question = Say(herd.Question);
            await Pause(PointAfter);
            herd.Point();
            await question;
            await _reader.Ask(herd.Animals.Count, herd.Question, herd.Sign);
            Stage.CloseTurn();
            await Pause(LookSeconds);
            SoundLoader.PlaySfxFromKey(C1265_SoundKey.Found);
            correctParticle.PlayOnce(herd.Sign.Position);
            herd.WakeUp();
            await Task.WhenAll(herd.Call(Visit), Pause(WakeSeconds));
            jake.CallInTurn(Cry.Joy);
            var joy = jake.State.Set(0, "clear").Duration + jake.State.Add(0, "clear").Duration;
            jake.State.Add(0, "idle", loop: true);
            await Pause(joy + RestSeconds);
            if (herd != quizzes[^1])
                await Pause(GoOnSeconds);
        }
        await Say(C1265_SoundKey.kr_c1265_fch7_10);
    }

    protected override void OnExit()
    {
        _place?.Destroy();
        base.OnExit();
    }

    private async Task Tell(string line)
    {
        jake.State.Set(0, "talk", loop: true);
        await Say(line);
        jake.State.Set(0, "idle", loop: true);
        await Pause(LookSeconds);
    }

    private static void Show(IReadOnlyList<Node> things, string sound)
    {
        SoundLoader.PlaySfxFromKey(sound);
        foreach (var thing in things)
        {
            thing.IsSwitchedOn = true;
            thing.PopUp();
        }
    }

    /// <summary>All of them, for another round.</summary>
    private void FallAsleep()
    {
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0362_07_paper);
        foreach (var herd in quizzes)
        {
            herd.Sleep();
            resetParticle.PlayOnce(herd.Animals[^1].Node.Position);
        }
    }
}
