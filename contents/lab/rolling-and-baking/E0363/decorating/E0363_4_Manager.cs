namespace Tovana.Contents.Exp.E0363;

/// <summary>The child decorates the last cupcake as it likes, and says itself when it is done.</summary>
public sealed class E0363_4_Manager : FennikExpStage, IKnowsNextMoves
{
    private const float OnTableSize = 0.75f, LookSeconds = 1;

    /// <summary>Cream, sprinkles, decorations.</summary>
    public IReadOnlyList<E0363_4_Topping> pages = [];

    /// <summary>Lead to the shelf before, and to the next one.</summary>
    public Node leftBtn = null!, rightBtn = null!;

    /// <summary>Leads there, too.</summary>
    public ShelfSwipe swipe = null!;

    /// <summary>The child is done.</summary>
    public Node clearBtn = null!;

    public Cupcake cupcake = null!;
    public SkeletonRenderer baker = null!;
    public ParticleSystem clearEffect = null!;

    private readonly HashSet<E0363_4_Topping> _known = [];
    private int _page;

    public E0363_4_Manager() => noReactionGuideInterval = Hesitation.Short;

    private E0363_4_ToppingLarge Large => (E0363_4_ToppingLarge)pages[0];

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteractAndNotInteracting: true } ? []
        : !pages[_page].IsUsed ? pages[_page].FirstMoves()
        : [new Move.Tap(_page < pages.Count - 1 ? rightBtn : clearBtn)];

    protected override Task Run()
    {
        WhenTapped(leftBtn, () => Turn(-1));
        WhenTapped(rightBtn, () => Turn(1));
        swipe.Pulled += way => pages[_page].Follow(LeadsOn(-way) ? way : 0);
        swipe.Swiped += way =>
        {
            if (LeadsOn(way))
                Turn(way);
        };
        WhenTapped(clearBtn, () => End().Forget());
        Large.OnCream += OnCream;
        Large.tray.Fell += static () => SoundLoader.PlayFromKeyIfNonePlaying(E0363_SoundKey.FellOff);
        GiveTask(E0363_SoundKey.br_01);
        ShowHow();
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        foreach (var node in pages.Skip(1).Select(static page => page.Node).Append(leftBtn).Append(rightBtn).Append(clearBtn))
            node.IsSwitchedOn = false;
        _known.Add(pages[0]);
    }

    /// <summary>It outlives the stage, and is seen from here on.</summary>
    protected override void OnEnable() => cupcake.Node.IsSwitchedOn = true;

    /// <summary>Whether there is a shelf to the right of this one, or to the left for less than 0.</summary>
    private bool LeadsOn(float way) => (way > 0 ? rightBtn : leftBtn).IsSwitchedOn;

    private void OnCream()
    {
        foreach (var small in pages.OfType<E0363_4_ToppingSmall>())
            small.sprinkles.Settle();
        Hit();
        baker.State.PlayOnce("clap");
        if (clearBtn.IsSwitchedOn)
            return;
        foreach (var button in new[] { rightBtn, clearBtn })
        {
            button.IsSwitchedOn = true;
            button.PopUp();
        }
        GiveTask(Large.task);
    }

    /// <summary>To the next shelf, or back. What can be done there is told the first time.</summary>
    private void Turn(int way)
    {
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.slide);
        pages[_page].ToppingEnd(-way);
        _page += way;
        var page = pages[_page];
        page.ToppingStart(way);
        (leftBtn.IsSwitchedOn, rightBtn.IsSwitchedOn) = (_page > 0, _page < pages.Count - 1);
        if (!_known.Add(page))
        {
            OpenTurn(page.task);
            return;
        }
        GiveTask(page.task);
        // The hand begins where things lie when they have come.
        ShowStepAfter(E0363_4_Topping.SlideSeconds);
    }

    private async Task End()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.waterpop);
        pages[_page].Sink();
        foreach (var button in new[] { leftBtn, rightBtn, clearBtn })
            button.IsSwitchedOn = false;
        Hit();
        baker.State.Set(0, "clap", loop: true);
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.clear);
        clearEffect.PlayOnce();
        await Pause(LookSeconds);
        await Say(E0363_SoundKey.br_04);
        await Pause(LookSeconds);
        var home = cupcake.Node.Parent!;
        var film = Task.CompletedTask;
        await ChangeScene(() =>
        {
            expShare.SetNextStageProgress();
            film = PlayVideo_1(CupcakeParty.BringsACamera, events: [new(CupcakeParty.ShowCupcake, PutOnTable)]);
        });
        await film;
        cupcake.Node.SetParent(home);
        cupcake.Node.IsSwitchedOn = false;
        SoundLoader.PlayBgm(E0363_SoundKey.BGM002);
        CompleteStage();
    }

    /// <summary>Everybody in the film speaks of it, so it is there as the child has made it.</summary>
    private void PutOnTable()
    {
        cupcake.Node.SetParent(Node.OverFilm());
        (cupcake.Node.LocalPosition, cupcake.Node.LocalScale) = (new(CupcakeParty.OnTable, 0), new(OnTableSize, OnTableSize, 1));
    }
}
