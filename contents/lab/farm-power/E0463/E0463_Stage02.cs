namespace Tovana.Contents.Exp.E0463;

/// <summary>The child sorts cards with horses and sheep. When all hang there, it calls the robot, which learns from one after the other.</summary>
public sealed class E0463_Stage02 : TeachStage, IShowsOnCard
{
    private const float RiseSeconds = 1, BreathSeconds = 1, RestSeconds = 2, Hidden = 700, Swelling = 1.1f;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_front = new(130, -610);

    /// <summary>What is said while the hand brings a card to each board, and how often that swells meanwhile.</summary>
    private static readonly (string Line, int Swellings)[] s_examples = [(E0463_SoundKey.kr_E0463_ppi_02, 4), (E0463_SoundKey.kr_E0463_ppi_03, 3)];

    /// <summary>Around the robot, until it is touched.</summary>
    private static readonly ParticleSettings s_glow = Particles.Twinkle with { Loops = true, Bursts = [], Rate = 18, Area = new Vector2(300, 330) };

    private readonly HashSet<object> _known = [];

    private ParticleSystem _glow = null!, _right = null!;
    private bool _isReady;

    public SkeletonRenderer friend = null!;

    /// <summary>A real one of each kind, below its board.</summary>
    public IReadOnlyList<FarmAnimal> animals = [];

    Node? IShowsOnCard.OnCard => robot.figure.Node;

    /// <summary>It comes when all cards hang there.</summary>
    bool IShowsOnCard.IsWorthShowing => _isReady;

    /// <summary>Only the card that goes back can't be taken meanwhile.</summary>
    protected override float SecondsAfterMistake => 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_glow, _right) = (robot.figure.Node.Effect(s_glow, at: new(0, 165), order: 30), Node.Effect(Particles.Burst, order: 50));
        robot.figure.Node.Position -= new Vector3(0, Hidden, 0);
        foreach (var card in table.cards)
            card.Node.Get<LoosePiece>()!.Dropped += drop =>
            {
                if (!drop.IsRight)
                    card.Node.SayNo();
            };
        foreach (var animal in animals)
            WhenTapped(animal.Node, () => animal.Answer());
    }

    protected override Task Begin()
    {
        BeginTask(E0463_SoundKey.kr_E0463_ppi_01);
        return table.Deal(Visit);
    }

    protected override void ShowTask() => ShowStep(ShowExamples);

    /// <summary>The robot isn't here yet; whoever is in the photo is glad.</summary>
    protected override Task Learn(LessonCard card)
    {
        card.Node.Pulse();
        _right.PlayOnce(card.Node.Position);
        animals.First(animal => animal.Kind.Equals(card.kind)).Answer();
        return Task.CompletedTask;
    }

    /// <summary>The first and the last of a kind are named, and the horse between them is praised, unless somebody still speaks.</summary>
    protected override string RemarkOn(LessonCard card)
    {
        var isHorse = card.kind.Equals(FarmKind.Horse);
        if (table.IsEmpty || SoundManager.Instance.IsPlayingNar)
            return "";
        if (table.Lying.Count(other => other.kind.Equals(card.kind)) == 1)
            return isHorse ? E0463_SoundKey.kr_E0463_ppi_07 : "";
        return isHorse ? E0463_SoundKey.kr_E0463_ppi_05 : E0463_SoundKey.kr_E0463_ppi_06;
    }

    protected override async Task Finish()
    {
        await Say(E0463_SoundKey.kr_E0463_ppi_11);
        SoundLoader.PlaySfxFromKey(E0463_SoundKey.c0362_06_servoout01_02);
        await robot.figure.Node.MoveBy(new(0, Hidden), RiseSeconds).Ease(Ease.OutBack).Finished(Visit);
        robot.figure.State.Set(0, "greeting", loop: true);
        _glow.Play();
        _isReady = true;
        SoundLoader.PlayFromKey(E0463_SoundKey.kr_E0463_ppi_12);
        await Touch(robot.figure.Node, E0463_SoundKey.kr_E0463_ppi_12);
        SoundLoader.PlaySfxFromKey(E0463_SoundKey.c0262_01_waterpop);
        _glow.Stop();
        foreach (var card in table.cards.OrderBy(static card => card.Node.Position.X))
        {
            await Scan(card);
            robot.figure.State.Set(0, "smile", loop: true);
            await Pause(BreathSeconds);
        }
        await Pause(RestSeconds);
        robot.Come(s_front);
        await Say(E0463_SoundKey.kr_E0463_pam_05);
        robot.Come(s_front, "dance");
        await Pause(BreathSeconds);
        robot.Celebrate(s_front, [friend, .. animals.Select(static animal => animal.Figure)]);
        Node.Effect(Particles.Clear).PlayOnce();
        await Say(E0463_SoundKey.kr_E0462_pam_10);
        await Pause(BreathSeconds);
        await Say(E0463_SoundKey.kr_E0463_ppi_13);
        await Pause(RestSeconds);
    }

    private async Task ShowExamples(CancellationToken token)
    {
        await SoundLoader.Quiet(token);
        foreach (var (board, (line, swellings)) in Piles.Zip(s_examples))
        {
            await Wait.Seconds(BreathSeconds, token);
            board.Node.Pulse(Swelling, 1, swellings).Finished(token).Forget();
            var hand = HandGuideUtils.Show(shareData?.HandGuide, ((IKnowsNextMoves)board).NextMoves().First())!;
            await Task.WhenAll(SoundLoader.Say(line, token), hand.SequenceToUniTask(token));
        }
        await Wait.Seconds(BreathSeconds, token);
        await SoundLoader.Say(E0463_SoundKey.kr_E0463_ppi_04, token);
    }

    /// <summary>Of the first of each kind the robot learns what makes it one.</summary>
    private async Task Scan(LessonCard card)
    {
        var isNew = _known.Add(card.kind);
        var line = !isNew ? card.says : card.kind.Equals(FarmKind.Horse) ? E0463_SoundKey.kr_E0463_pam_01 : E0463_SoundKey.kr_E0463_pam_03;
        await robot.Scan(card.Node, line, Visit, looks: 0);
        SoundLoader.PlaySfxFromKey(E0463_SoundKey.d0262_04_smalldown);
        _right.PlayOnce(card.Node.Position);
        if (isNew)
            animals.First(animal => animal.Kind.Equals(card.kind)).Answer();
    }
}
