namespace Tovana.Contents.Math.MO622;

/// <summary>Two friends eat in step, as long as the child finds a plate here for a plate there. Who goes on alone has eaten more.</summary>
public sealed class MO622_Stage : AskingStage, IKnowsNextMoves
{
    /// <summary>The friend behind the table, and the one before it.</summary>
    public MO622_Eater[] characters = [];

    public LiveLine line = null!;

    /// <summary>"4 - 3 = 1".</summary>
    public Formula formula = null!;

    /// <summary>The key of what is said about the difference.</summary>
    public string difference = "";

    public ParticleSystem joined = null!, clear = null!;

    private const int UnderLine = 22;
    private const float SecondsOfDifference = 1.9f, SecondsOfSurplus = 2.6f, Calling = 1.25f;

    /// <summary>Joins the two plates that want a line, which fills it.</summary>
    private Node? _slider;
    private readonly List<ClickableObject> _paired = [];
    private int _order = -1, _wrongLines, _wrongFriends;
    private bool _isAsking;

    private MO622_Eater More => characters.MaxBy(static one => one.foods.Length)!;

    private MO622_Eater Less => characters.MinBy(static one => one.foods.Length)!;

    protected override IEnumerable<Node> Choices => _isAsking ? characters.Select(static one => one.Node) : [];

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _isAsking ? [new Move.Tap(More.Node)] : [];

    protected override async Task Run()
    {
        foreach (var one in characters)
            WhenTapped(one.Node, () => Answer(one)).Enabled = false;
        foreach (var plate in characters.SelectMany(one => one.foods[..Less.foods.Length]))
            _paired.Add(WhenTapped(plate.Node, () => Touch(plate.Node)));
        await Pause(1.5f);
        BeginTask(task);
        Ask(0);
    }

    protected override void OnCreate()
    {
        formula.Node.IsSwitchedOn = false;
        foreach (var food in characters.SelectMany(static one => one.foods))
            line.Add(food.Node);
        // Only one pair wants a line. Whoever begins elsewhere hears which.
        line.JoinsInPassing = true;
        line.StartsAt = IsAsked;
        line.MayStartAt = _ => _order >= 0;
        line.Joins = (from, to) => IsAsked(from) && IsAsked(to);
        line.AreMeant = static (from, to) => from != to;
        line.Joined += (_, to) => Feed(to).Forget();
        line.Missed += (_, _) => SendBack();
        // Whoever takes the food to a mouth has led the line past the plates.
        line.Lost += static () => SoundLoader.PlayFromKeyIfNonePlaying(MO622_SoundKey.LineFirst);
    }

    /// <summary>One sees from afar who is meant by the question.</summary>
    protected override Task ShowWay(CancellationToken token) => _isAsking ? new ScaleGuide(Choices, Calling).Start(token) : base.ShowWay(token);

    private bool IsAsked(Node plate) => _order >= 0 && characters.Any(one => one.foods[_order].Node == plate);

    /// <summary>The next two plates want a line.</summary>
    private void Ask(int order)
    {
        _order = order;
        SoundLoader.PlaySfxFromKey(MO622_SoundKey.mn607_08_pop);
        foreach (var one in characters)
            one.foods[order].Ask(true);
        PopUp(_slider = AddSlider(characters[0].foods[order].Node.Position.AsVector2(), characters[1].foods[order].Node.Position.AsVector2()));
        OpenTurn(task);
    }

    /// <summary>Whoever touches both plates that shine, one after the other, means the line between them.</summary>
    private void Touch(Node plate)
    {
        if (line.Touch(plate))
            return;
        if (IsAsked(plate))
            plate.Pulse(1.15f);
        else
            SendBack();
    }

    /// <summary>The line led to another plate: which two are meant?</summary>
    private void SendBack()
    {
        SoundLoader.PlaySfxFromKey(MO622_SoundKey.mo523_02_back_02_01);
        foreach (var one in characters)
            one.foods[_order].Ask(true);
        var hint = _wrongLines++ % (MO622_SoundKey.Light.Count + 1);
        if (hint < MO622_SoundKey.Light.Count)
            Say(MO622_SoundKey.Light[hint]).Forget();
        else
            ShowNextMove(Visit).Forget();
    }

    private async Task Feed(Node plate)
    {
        var order = _order;
        _order = -1;
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MO622_SoundKey.mn417_touchon_3);
        joined.PlayOnce(_slider?.Position ?? plate.Position);
        _slider?.ExFadeActive(false, 0.3f);
        foreach (var one in characters)
            one.foods[order].Ask(false);
        await Task.WhenAll(characters.Select(one => one.Eat(order, Visit)));
        if (order + 1 < Less.foods.Length)
            Ask(order + 1);
        else
            await EatRest();
    }

    private async Task EatRest()
    {
        var (more, eaten) = (More, Less.foods.Length);
        foreach (var food in more.foods[eaten..])
            food.Node.Pulse(1.2f, 0.8f);
        await Pause(0.6f);
        for (var i = eaten; i < more.foods.Length; i++)
            await more.Eat(i, Visit);
        await Task.WhenAll(characters.Select(one => one.Walk(one.goal, Visit)));
        (_isAsking, task) = (true, MO622_SoundKey.kr_mo622_na_03);
        foreach (var one in characters)
            one.Node.Get<ClickableObject>()!.Enabled = true;
        _paired.ForEach(static plate => plate.Enabled = false);
        GiveTask(task, [.. Choices]);
    }

    private void Answer(MO622_Eater one)
    {
        if (one == More)
        {
            Clear().Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO622_SoundKey.c0361_12_blockfail);
        one.figure.State.PlayOnce("wrong");
        // One sees which plates are meant.
        foreach (var food in More.foods[Less.foods.Length..])
            food.Node.Pulse(1.25f, 0.8f, 2);
        MissAndReply(_wrongFriends++ % 2 == 0 ? one.wrong : MO622_SoundKey.WithoutLine).Forget();
    }

    private async Task Clear()
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MO622_SoundKey.d0262_04_smalldown);
        More.figure.State.PlayOnce("clear");
        Less.figure.State.PlayOnce("clap");
        await Say(More.correct);
        PopUp(formula.Node);
        await Pause(0.6f);
        var surplus = Nodes(More.foods[Less.foods.Length..]);
        await formula.Read(Visit, Nodes(More.foods), Nodes(Less.foods), surplus);
        await Pause(0.8f);
        formula.Parts[^1].Pulse(1.1f, 1);
        await Task.WhenAll(Say(difference), Pause(SecondsOfDifference));
        // Once more one sees which ones they are.
        foreach (var plate in surplus)
            plate.Pulse(1.3f, 1);
        await Pause(SecondsOfSurplus);
        clear.PlayOnce();
        More.figure.State.Set(0, "clear", loop: true);
        await CompleteStage(MO622_SoundKey.mn401_02_stageclear);
    }

    /// <summary>As wide as a place at the table.</summary>
    private Node AddSlider(Vector2 one, Vector2 other)
    {
        var (width, height) = (More.foods[1].Node.Position.X - More.foods[0].Node.Position.X, MathF.Abs(one.Y - other.Y) + 120);
        var slider = Picture.Draw($"slider {width}", width, height, p =>
        {
            p.Fill(Craft.Box(0, 0, width - 8, height - 4, 56), Color.Rgb(0xFFD83D));
            p.Fill(Craft.Box(0, 0, width - 28, height - 24, 46), Color.Rgb(0xFFF6CC));
        });
        return Node.Picture(slider, (one + other) / 2, order: UnderLine).Node;
    }

    private static Node[] Nodes(MO622_Food[] plates) => Array.ConvertAll(plates, static plate => plate.Node);
}
