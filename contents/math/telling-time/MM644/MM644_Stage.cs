namespace Tovana.Contents.Math.MM644;

/// <summary>The child carries parts of five animals onto its clock, changes them as it likes, and says when the clock is done.</summary>
public sealed class MM644_Stage : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const int PartsToEnd = 5;
    private const float LaySeconds = 0.2f, FillSeconds = 0.4f, MoveSeconds = 0.8f, Breath = 0.2f, ShineSeconds = 1, TurnSeconds = 2;

    public TurningClock clock = null!;
    public MM644_TabTotal tabs = null!;

    /// <summary>What glitters around the finished clock.</summary>
    public ParticleSystem shine = null!;

    private readonly Dictionary<ClockPart, DropPlace> _places = [];
    private OwnClock _own = new();
    private MM644_Object? _lost;
    private int _laid;
    private bool _hasBegun, _mayEnd;

    Node IShowsOnCard.OnCard => tabs.Node;

    private bool IsWhole => Array.TrueForAll(Enum.GetValues<ClockPart>(), part => _own.Find(part) is not null);

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        if (_mayEnd)
            return [new Move.Confirm()];
        return tabs.Parts.Where(static piece => piece.Node.IsActive && piece.IsLoose).OrderBy(piece => piece != _lost).ThenBy(piece => _own.Find(piece.part) is not null)
            .Select(piece => new Move.Drag(piece.Node, clock.PartOf(piece.part)));
    }

    protected override bool CountsSlips => true;

    protected override Task Run()
    {
        TellAndAsk(_own.Parts.Count > 0 ? MM644_SoundKey.Again : MM644_SoundKey.kr_m_na_50_03, MM644_SoundKey.kr_m_na_51_03);
        return ShowTab(FullTab());
    }

    /// <summary>All that lies in the box swells for whoever waits, and the finger leads one part to its place.</summary>
    protected override Task ShowWay(CancellationToken token)
    {
        if (!_mayEnd)
        {
            foreach (var piece in tabs.Parts.Where(static piece => piece.Node.IsActive && piece.IsLoose))
                piece.Node.Pulse(1.3f, 1.4f, 2);
        }
        return base.ShowWay(token);
    }

    protected override void OnCreate()
    {
        _own = SaveUtils.LoadFromLecture<OwnClock>() ?? new();
        clock.CanTurn = false;
        clock.Minutes = (9 * TurningClock.Hour) + 15;
        foreach (var part in Enum.GetValues<ClockPart>())
        {
            clock.Wear(part, _own.Find(part));
            _places[part] = AddPlace(part);
        }
        foreach (var piece in tabs.Parts)
        {
            piece.OnBeginDragEvent += (_, _) =>
            {
                _hasBegun = true;
                // Whoever lets go of a hand on the three means the watch: only numbers belong there.
                foreach (var (_, place) in _places.Where(static place => place.Key >= ClockPart.One))
                    place.Room = piece.part >= ClockPart.One ? 1 : 0;
                SoundLoader.PlaySfxFromKey(MM644_SoundKey.mo503_03_touch);
            };
            piece.CameHome += () => piece.Node.Pulse(1.2f, 0.2f);
            piece.Dropped += Judge;
            if (_own.Find(piece.part) != piece.animal)
                continue;
            piece.Settle(_places[piece.part]);
            piece.Node.IsSwitchedOn = false;
        }
        foreach (var (i, tab) in tabs.Tabs.Index())
            WhenTapped(tab, () =>
            {
                _hasBegun = true;
                ChangeTab((ClockAnimal)i);
            });
    }

    /// <summary>The hand shows that there is more behind the tabs, unless the child has found something already.</summary>
    private async Task ShowTab(ClockAnimal animal)
    {
        await Pause(3);
        if (_hasBegun)
            return;
        HandGuideUtils.Click(shareData?.HandGuide, tabs.Tabs[(int)animal].Position);
        await Pause(1.3f);
        if (!_hasBegun)
            ChangeTab(animal);
    }

    /// <summary>The lion's at first, and later one whose parts are still in the box.</summary>
    private ClockAnimal FullTab() => new[] { ClockAnimal.Lion, ClockAnimal.Bear, ClockAnimal.Frog, ClockAnimal.Owl }.MinBy(animal => _own.Parts.Values.Count(own => own == animal));

    private void ChangeTab(ClockAnimal animal)
    {
        SoundLoader.PlaySfxFromKey(MM644_SoundKey.Tab);
        tabs.ChangeTab(animal);
        tabs.Tabs[(int)animal].Pulse();
    }

    private DropPlace AddPlace(ClockPart part)
    {
        var node = clock.PartOf(part);
        // The whole watch takes the hands, which lie across it.
        var isHand = part is ClockPart.HourHand or ClockPart.MinuteHand;
        node.Area(part switch
        {
            ClockPart.Strap => new(760, 1200),
            ClockPart.Frame => new(760),
            ClockPart.Face => new(640),
            _ => isHand ? new(1200, 760) : new(124),
        }, isHand ? -node.LocalPosition.AsVector2() : default);
        // What the watch wears can't be pulled off: something else takes its place.
        var pulled = node.Add<DragEventObject>();
        pulled.BeginDragPredicate += (_, _) => _own.Parts.Count > 0 && Interact is { CanInteractAndNotInteracting: true };
        pulled.OnBeginDragEvent += (_, _) =>
        {
            Interact!.ClickInteraction();
            SoundLoader.PlayFromKeyIfNotSaying(MM644_SoundKey.Change);
        };
        var place = node.Add<DropPlace>(place =>
        {
            (place.Exchanges, place.Takes) = (true, piece => piece is MM644_Object own && own.part == part);
            // It would ask for other parts for ever: the stage says what comes next.
            place.Wants = static _ => false;
        });
        // A part that has made room for another one lies in the box again.
        place.Changed += () =>
        {
            foreach (var piece in tabs.Parts.Where(piece => piece.part == part && !piece.Node.IsSwitchedOn && !place.Pieces.Contains(piece)))
                (piece.Node.IsSwitchedOn, piece.Node.LocalScale) = (true, Vector3.One);
        };
        return place;
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            _lost = null;
            Lay((MM644_Object)drop.Piece).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MM644_SoundKey.mo523_02_back);
        // Whoever needs help sees where just this part belongs.
        _lost = (MM644_Object)drop.Piece;
        // Only a number can be brought to the place of another one.
        MissAndReply(drop, place => _lost.part < ClockPart.One ? "" : _places.Any(other => other.Key >= ClockPart.One && other.Value == place) ? MM644_SoundKey.LookThere : MM644_SoundKey.AtEdge).Forget();
    }

    /// <summary>The part grows into its place, and from now on the clock has it.</summary>
    private async Task Lay(MM644_Object piece)
    {
        SoundLoader.PlaySfxFromKey(MM644_SoundKey.mo523_01_smalldrop);
        piece.Node.ScaleTo(piece.Growth * clock.Node.LocalScale.X, LaySeconds);
        await Pause(LaySeconds);
        if (piece.Place is null)
            return;
        piece.Node.IsSwitchedOn = false;
        Wear(piece.part, piece.animal);
        if (++_laid < PartsToEnd && !IsWhole || _mayEnd)
            return;
        _mayEnd = true;
        End().Forget();
    }

    /// <summary>Kept at once: whoever leaves early finds all of it again.</summary>
    private void Wear(ClockPart part, ClockAnimal animal)
    {
        _own.Parts[part] = animal;
        SaveUtils.SaveInLecture(_own);
        clock.Wear(part, animal);
        clock.PartOf(part).Pulse(1.2f, 0.2f);
        SoundLoader.PlaySfxFromKey(MM644_SoundKey.mn607_07_marimba);
    }

    private async Task End()
    {
        await this.UntilDone(MM644_SoundKey.kr_mn452_na_01_b, Visit);
        tabs.Node.MoveBy(new(1200, 0), 0.6f).Ease(Ease.InQuad);
        await Pause(1);
        if (!IsWhole)
            await Say(MM644_SoundKey.kr_m_na_52_02);
        var coming = clock.Node.MoveLocalTo(Vector2.Zero, MoveSeconds).Finished(Visit);
        foreach (var part in Enum.GetValues<ClockPart>().Where(part => _own.Find(part) is null).ToArray())
        {
            Wear(part, ClockAnimal.Cat);
            await Pause(FillSeconds);
        }
        await coming;
        await Pause(Breath);
        SoundLoader.PlaySfxFromKey(MM644_SoundKey.mm644_clockapear_4);
        shine.PlayOnce(clock.Node.Position);
        clock.Node.Pulse(1.06f, 0.6f);
        await Pause(ShineSeconds);
        SoundLoader.PlaySfxFromKey(MM644_SoundKey.mm601_clock_02);
        await Pause(Breath);
        await Task.WhenAll(Say(MM644_SoundKey.Ready), clock.RunTo(3 * TurningClock.Hour, TurnSeconds, Visit));
        CompleteStage();
    }
}
