namespace Tovana.Contents.Coding.C1265;

/// <summary>Jake's animals are still asleep. Each kind wakes up when the child has shown how many there are.</summary>
public sealed class C1265_Phase3_3 : C1265_Game
{
    private const float GreetingSeconds = 1.4f, SignsSeconds = 1.6f, PointAfter = 0.5f;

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
        jake.State.Set(0, "talk", loop: true);
        var greeting = Say(C1265_SoundKey.kr_c1265_fch7_01);
        await Pause(GreetingSeconds);
        Show(animals, C1265_SoundKey.c0162_03_whoosh_02);
        await Pause(SignsSeconds);
        Show(signs, C1265_SoundKey.c0561_jem_04);
        await greeting;
        jake.State.Set(0, "idle", loop: true);
    }

    protected override async Task Play()
    {
        if (HasPlayed)
            FallAsleep();
        foreach (var herd in quizzes)
        {
            var question = Say(herd.Question);
            await Pause(PointAfter);
            herd.Point();
            await question;
            await _reader.Ask(herd.Animals.Count, herd.Question);
            Stage.CloseTurn();
            SoundLoader.PlaySfxFromKey(C1265_SoundKey.Found);
            correctParticle.PlayOnce(herd.Sign.Position);
            herd.WakeUp();
            // He goes on jumping while the next ones are asked for.
            var joy = jake.State.Set(0, "clear").Duration;
            jake.State.Add(0, "clear");
            jake.State.Add(0, "idle", loop: true);
            await Task.WhenAll(herd.Call(Visit), Pause(MathF.Max(joy, jake.Call(Cry.Joy))));
        }
        await Say(C1265_SoundKey.kr_c1265_fch7_10);
    }

    protected override void OnExit()
    {
        _place?.Destroy();
        base.OnExit();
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
