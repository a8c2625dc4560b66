namespace Tovana.Contents.Math.MN509;

/// <summary>Two lines of monsters wait at the fair. The child taps the longer or the shorter one, and that one may ride.</summary>
public sealed class MN509_Stage : ChoiceRound
{
    private const float RunSpeed = 450, Apart = 0.1f, ApartOnSlide = 0.35f, SlideSeconds = 2.5f, HopHeight = 90, HopSeconds = 0.3f, Calling = 1.2f, CheerSeconds = 1, CompareSeconds = 1.3f;

    /// <summary>So many get in at once. Whoever is left of a longer line waits until there is room.</summary>
    private const int Crowd = 6;
    private const float SecondsForRoom = 2;

    public MN509_Line up = null!, down = null!;

    /// <summary>Whether more are asked for, or fewer.</summary>
    public bool isUpCount;

    /// <summary>Stands behind the upper line, where nobody sees it until they may ride.</summary>
    public Slide slide = null!;

    public Attraction ride = null!;

    /// <summary>Where the ride is.</summary>
    public Vector3 rideAt;

    public ParticleSystem goodEffect = null!;

    /// <summary>How many have come in the rounds before.</summary>
    public int comeBefore;

    /// <summary>The keys of the question, and of what is said about the answer.</summary>
    public string question = "", result = "";

    private float _ground;

    protected override IEnumerable<Node> Choices => [up.Node, down.Node];

    protected override Node Answer => Winner.Node;

    protected override IEnumerable<SpriteRenderer> Marks => [up.mark, down.mark];

    private MN509_Line Winner => up.monsters.Length > down.monsters.Length == isUpCount ? up : down;

    protected override Task ShowWay(CancellationToken token) =>
        new ScaleGuide(up.monsters.Concat(down.monsters).Select(static monster => monster.Node), Calling).Start(token);

    protected override void SetUp()
    {
        Game.Screen.MainCamera!.Node.Position = Vector3.Zero;
        slide.Node.IsSwitchedOn = false;
        up.Hide();
        down.Hide();
    }

    protected override async Task Ask()
    {
        SoundLoader.PlaySfxFromKey(MN509_SoundKey.mn509_04_ticketbooth);
        up.Call();
        down.Call();
        var walks = new List<Task>();
        foreach (var walk in up.Come(comeBefore).Concat(down.Come(comeBefore + up.monsters.Length)))
        {
            walks.Add(walk);
            await Pause(Apart);
        }
        await Task.WhenAll(walks);
        BeginTask(question);
    }

    /// <summary>Help comes at the 6th, 9th and 12th mistake of the whole visit.</summary>
    protected override bool CountMistake()
    {
        Miss();
        return MindSet.NeedsHelp(++((MN509_Manager)manager).failCount);
    }

    protected override void Refuse(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MN509_SoundKey.c0162_04_boing);
        (Winner == up ? down : up).Play("wrong");
        // Whoever takes the longer line again doesn't know the word.
        if (!isUpCount && Misses > 1)
            Say(MN509_SoundKey.Fewer).Forget();
    }

    protected override async Task Celebrate()
    {
        foreach (var sound in new[] { MN509_SoundKey.mn509_03_successtouch, MN509_SoundKey.mn401_13_laugh, MN509_SoundKey.mn509_02_clear })
            SoundLoader.PlaySfxFromKey(sound);
        Winner.Play("correct");
        (Winner == up ? down : up).Lose();
        goodEffect.PlayOnce(Winner.Node.Position + new Vector3(0, 100, 0));
        await Pause(CheerSeconds);
        _ground = down.monsters[0].Node.Position.Y;
        var told = Explain(result, [.. Winner.monsters.Select(static monster => monster.Node)]);
        // One still sees both lines while they are compared.
        await Pause(CompareSeconds);
        await Task.WhenAll(told, GetIn());
        SoundLoader.PlaySfxFromKey(MN509_SoundKey.mn401_13_laugh);
        SoundLoader.PlaySfxFromKey(ride.Sound);
        foreach (var monster in Winner.monsters)
            monster.Node.Pulse(1.15f, 0.5f, 3);
        await ride.Go();
        if (!IsLastStage)
            return;
        SoundLoader.PlaySfxFromKey(MN509_SoundKey.mn509_02_clear);
        await Pause(1);
    }

    /// <summary>They run to the ride, and the camera goes along. For the upper line a slide pops up on the way.</summary>
    private async Task GetIn()
    {
        var slides = Winner == up;
        if (slides)
        {
            SoundLoader.PlaySfxFromKey(MN509_SoundKey.mn509_05_linestep02_03);
            slide.Node.PopUp();
        }
        Travel(slides ? slide.Node.Position with { Y = 0 } : rideAt);
        var walks = new List<Task>();
        foreach (var (i, monster) in Winner.monsters.Index())
        {
            walks.Add(Sit(monster, i, slides));
            await Pause(slides ? ApartOnSlide : Apart);
        }
        if (slides)
        {
            await Pause(SlideSeconds);
            Travel(rideAt);
        }
        await Task.WhenAll(walks);
    }

    /// <summary>As fast as they run.</summary>
    private static void Travel(Vector3 to)
    {
        var camera = Game.Current.Screen.MainCamera!.Node;
        camera.MoveTo(to, Vector3.Distance(camera.Position, to) / RunSpeed).Ease(Ease.InOutQuad);
    }

    private async Task Sit(MN509_Monster monster, int seat, bool slides)
    {
        if (seat >= Crowd)
            await Pause(SecondsForRoom);
        if (slides)
            await monster.SlideDown(slide, RunSpeed);
        if (seat == 0)
            SoundLoader.PlaySfxFromKey(MN509_SoundKey.mn509_15_slidingup);
        var place = ride.Seats[seat].Position;
        // Along the ground, and not along the rails.
        await monster.Go(place with { Y = _ground }, Gait.Run, RunSpeed);
        await monster.Node.JumpTo(place, HopHeight, HopSeconds).Finished(Visit);
        ride.Take(monster.Node, seat);
        SoundLoader.PlaySfxFromKey(MN509_SoundKey.mn509_05_linestep02_03);
    }
}
