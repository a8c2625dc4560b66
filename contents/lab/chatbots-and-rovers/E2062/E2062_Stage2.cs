namespace Tovana.Contents.Exp.E2062;

/// <summary>The child chooses what the robot says: hello, which cake, how many, goodbye. As long as it likes it can choose anew.</summary>
public sealed class E2062_Stage2 : StageBase
{
    private readonly HashSet<Node> _heard = [];

    /// <summary>The chat in which the robot says all that.</summary>
    public E2062_Stage3 stage3 = null!;
    public FilmButtons buttons = null!;
    public IReadOnlyList<AnswerPanel> categories = [];
    public SkeletonRenderer robot = null!, vezez = null!;
    public ParticleSystem selectEffect = null!;

    /// <summary>Leads on when all is chosen.</summary>
    public Node clearClick = null!;

    private AnswerPanel? _open;

    protected override void OnCreate() => clearClick.IsSwitchedOn = false;

    protected override async Task Run()
    {
        vezez.State.PlayOnce("talk");
        GiveTask(E2062_SoundKey.kr_E2062_po_08);
        foreach (var category in categories)
        {
            var task = _open is null ? E2062_SoundKey.kr_E2062_po_08 : E2062_SoundKey.NextPicture;
            category.Node.Pulse(times: 2);
            Node[] covered = [.. categories.SkipWhile(other => other != category).Select(static other => other.Node)];
            // Whoever chooses anew meanwhile knows already how it goes on; whoever touches a later picture sees and hears which one is next.
            for (var (showsFirst, pressed) = (true, (Node?)null); pressed != category.Node; showsFirst = covered.Contains(pressed))
            {
                if (showsFirst && pressed is not null)
                    SoundLoader.PlayFromKeyIfNonePlaying(task);
                pressed = await Press(task, showsFirst, covered);
            }
            await Open(category);
            while (category.Chosen < 0)
                await Press(category.prompt, showsFirst: false);
        }
        clearClick.IsSwitchedOn = true;
        clearClick.PopUp();
        GiveTask(E2062_SoundKey.kr_E2062_po_14);
        while (await Press(E2062_SoundKey.kr_E2062_po_14, showsFirst: false, [clearClick, .. categories.Select(static category => category.Node)]) != clearClick) { }
        stage3.categorySelect = [.. categories.Select(static category => category.Chosen)];
        CompleteStage();
    }

    private async Task Open(AnswerPanel category)
    {
        category.cover.IsSwitchedOn = false;
        Show(category);
        vezez.State.PlayOnce("talk");
        GiveTask(category.prompt);
    }

    private void Show(AnswerPanel category)
    {
        _open?.IsShown = false;
        _open = category;
        category.IsShown = true;
    }

    /// <summary>Offers buttons, and the other answers that lie there. Answers are chosen and said at once; gives what was pressed.</summary>
    /// <param name="showsFirst">Whether the hand shows at once what comes next.</param>
    private async Task<Node> Press(string task, bool showsFirst, params IReadOnlyList<Node> offered)
    {
        Node[] all = [.. offered.Where(button => button != _open?.Node), .. _open?.cards.Where(card => !_open.IsChosen(card)) ?? []];
        var pressing = offered.Count > 0 ? buttons.GoOn(task, Visit, all) : buttons.Press(task, Visit, all);
        if (showsFirst)
            ShowNextMove(Visit).Forget();
        var pressed = await pressing;
        if (_open?.cards.Contains(pressed) == true)
            await Choose(_open, pressed);
        else if (categories.FirstOrDefault(category => category.Node == pressed) is { Chosen: >= 0 } category)
        {
            category.Node.PopUp();
            Show(category);
        }
        return pressed;
    }

    private async Task Choose(AnswerPanel category, Node card)
    {
        var isNew = category.Chosen < 0;
        var line = category.Choose(card);
        if (_heard.Add(card))
        {
            SoundLoader.PlaySfxFromKey(E2062_SoundKey.d0262_04_smalldown);
            selectEffect.PlayOnce(card.Position);
        }
        robot.State.PlayOnce("talk");
        // Whoever changes its mind may do so again at once.
        if (isNew)
            await Say(line);
        else
            SoundLoader.PlayFromKey(line);
    }
}
