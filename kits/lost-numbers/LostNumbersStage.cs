namespace Tovana.Modules.LostNumbers;

/// <summary>
/// A row of numbers, often longer than the screen, has lost some of them. They lie in a tray that travels with the view; the child puts each
/// back, and whatever was there tells its name. When all are back, the row celebrates.
/// </summary>
public class LostNumbersStage : StageBase, IShowsOnCard
{
    private const float TravelSeconds = 1, WaySeconds = 1.5f, TraySeconds = 0.5f, ShowSeconds = 0.4f;

    /// <summary>How far from the middle of the view a gap can be reached on every screen.</summary>
    private static readonly Vector2 s_seen = new(420, 330);

    public LostNumber[] numbers = [];
    public LostPart[] parts = [];
    public Node tray = null!;
    public LostNumberSounds sounds = null!;

    /// <summary>How high something stands above the uppermost number that has to be seen, too.</summary>
    public float crown;

    /// <summary>Whether the hand brings a number back for whoever waits, each time, and not only after a while.</summary>
    public bool isShownEachTime;

    private int _misses;

    protected override bool CountsSlips => true;

    protected override float SecondsAfterMistake => 0.5f;

    Node? IShowsOnCard.OnCard => NextGap?.Node;

    /// <summary>The numbers before and after it.</summary>
    IEnumerable<Node> IShowsOnCard.WithIt => NextGap is { } gap ? numbers.Where(other => other != gap && Math.Abs(other.number - gap.number) == 1).Select(static other => other.Node) : [];

    protected Camera Camera => Game.Screen.MainCamera!;

    private LostNumber? NextGap => Array.Find(numbers, static number => number.IsLost);

    /// <summary>Whoever looks sees first how long the row is.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        tray.IsSwitchedOn = false;
        (Camera.Node.Position, Camera.Size) = (new(ViewOf(Place(numbers[^1])), Camera.Node.Position.Z), Screen.Height / 2);
    }

    protected override async Task Run()
    {
        foreach (var part in parts)
            part.Dropped += drop => Judge(part, drop);
        // Whoever touches a part and then a gap wants it there.
        foreach (var number in numbers)
            WhenTapped(number.Node, () => Touch(number)).ClickPredicate += (_, _) => !number.IsLost || Interact?.Stirring is null;
        LearnReasons().Forget();
        var start = ViewOf(Place(numbers[0]));
        if (Camera.Node.Position.AsVector2() == start)
        {
            tray.IsSwitchedOn = true;
            GiveTask(sounds.Task);
            return;
        }
        await Go(start, WaySeconds);
        BringTray();
        BeginTask(sounds.Task);
        await Pause(TraySeconds);
        OpenTurn(sounds.Task);
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token) =>
        isShownEachTime ? Task.WhenAll(RepeatTask(token), ShowNextMove(token)) : base.OnNoReactionGuideStart(token);

    /// <summary>It comes in from the edge.</summary>
    private void BringTray()
    {
        var edge = tray.Get<AtEdge>()!;
        var inside = edge.Distance.X;
        edge.Distance = edge.Distance with { X = -inside };
        Tween.Value(() => edge.Distance.X, x => edge.Distance = edge.Distance with { X = x }, inside, TraySeconds).Ease(Ease.OutQuad).On(edge);
        tray.IsSwitchedOn = true;
    }

    /// <summary>A number that is there was touched, or has come back.</summary>
    protected virtual void Greet(LostNumber number) => number.tile.Pulse(1.2f);

    /// <summary>A number was dropped where it doesn't belong.</summary>
    protected virtual void Refuse(LostNumber place)
    {
        place.Node.SayNo();
        place.Refuse(HidesGap).Forget();
    }

    /// <summary>Whether only the cross is seen for that moment, and no gap.</summary>
    protected virtual bool HidesGap => false;

    /// <summary>All are back.</summary>
    protected virtual async Task Celebrate()
    {
        SoundLoader.PlaySfxFromKey(sounds.Finale);
        await ShowAll();
        foreach (var number in numbers)
        {
            number.tile.Pulse(1.3f, 0.5f);
            await Pause(0.25f);
        }
    }

    /// <summary>The camera goes back until the whole row is seen.</summary>
    protected Task ShowAll()
    {
        const float Margin = 250;
        var (low, high) = (Vector2.PositiveInfinity, Vector2.NegativeInfinity);
        foreach (var number in numbers)
            (low, high) = (Vector2.Min(low, number.Node.Position.AsVector2()), Vector2.Max(high, number.Node.Position.AsVector2()));
        high.Y += crown;
        var half = ((high - low) / 2) + new Vector2(Margin);
        var size = MathF.Max(Screen.Height / 2, MathF.Max(half.X / Camera.Aspect, half.Y));
        // What already fits stays where it is.
        Camera.ZoomTo(size, ShowSeconds).Ease(Ease.InOutQuad);
        return size > Screen.Height / 2 ? Go((low + high) / 2, ShowSeconds) : Pause(ShowSeconds);
    }

    /// <summary>Where the camera stands to show a place: never beyond the ends of the row.</summary>
    protected Vector2 ViewOf(Vector2 place)
    {
        var end = new Vector2(numbers.Max(static number => number.Node.Position.X), numbers.Max(static number => number.Node.Position.Y)) - s_seen;
        // A row that is only a little longer than the view is seen from the first place.
        return Vector2.Clamp(place, Vector2.Zero, new(end.X > 300 ? end.X : 0, MathF.Max(0, end.Y + crown)));
    }

    private void Touch(LostNumber number)
    {
        if (number.IsLost)
        {
            number.gap!.Pulse(1.2f);
            SoundLoader.PlayFromKey(RestOf(sounds.Task, IsBegun) ?? sounds.Task);
            return;
        }
        SoundLoader.PlaySfxFromKey(sounds.Right);
        Greet(number);
        SpokenNumber.Say(number.number);
        CloseFor(0.5f).Forget();
    }

    private void Judge(LostPart part, Drop drop)
    {
        if (drop.IsRight)
        {
            Interact!.CanInteract = false;
            Hit();
            PutBack(part, drop.Place!.Node.Get<LostNumber>()!).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(LostNumberSounds.Refused);
        var place = drop.Place?.Node.Get<LostNumber>();
        if (place is { IsLost: true })
        {
            if (sounds.Wrong != LostNumberSounds.Refused)
                SoundLoader.PlaySfxFromKey(sounds.Wrong);
            Refuse(place);
        }
        MissAndReply(() => place is { IsLost: true } ? Explain(part, place) : ShowGap(part)).Forget();
    }

    /// <summary>Whoever lets go beside all gaps hears where it goes. A gap that can't be seen yet is none to be sent to.</summary>
    private async Task ShowGap(LostPart part) =>
        await Say(IsInReach(Array.Find(numbers, own => own.number == part.number)!) ? LostRow_SoundKey.gap : await ReasonOf(part, isLater: true));

    /// <summary>Whoever is wrong again hears from which number to count on, where that one is there.</summary>
    private async Task Explain(LostPart part, LostNumber place)
    {
        var isHelped = ++_misses % 2 == 0 && Array.Exists(numbers, other => other.number == place.number - 1 && !other.IsLost);
        await Say(await (isHelped ? HintTo(place) : ReasonOf(part, isLater: part.number > place.number)));
    }

    private static Task<string> HintTo(LostNumber place) => SoundLoader.Join("Which number comes right after", $"{NumberWords.Of(place.number - 1)}?");

    /// <summary>Whoever reads 21 as twelve has brought it to the right place, as far as it knows: so it hears which number that is.</summary>
    private static Task<string> ReasonOf(LostPart part, bool isLater) =>
        SoundLoader.Join("That's", $"{NumberWords.Of(part.number)}.", isLater ? LostRow_SoundKey.later : LostRow_SoundKey.earlier);

    private async Task LearnReasons()
    {
        foreach (var part in parts)
            foreach (var isLater in new[] { true, false })
                await ReasonOf(part, isLater);
        foreach (var gap in numbers.Where(static number => number.IsLost && number.number > 1))
            await HintTo(gap);
    }

    private async Task PutBack(LoosePiece part, LostNumber number)
    {
        SoundLoader.PlaySfxFromKey(sounds.Right);
        await Pause(0.25f);
        part.Node.IsSwitchedOn = false;
        number.Return();
        Greet(number);
        if (NextGap is { } next)
        {
            if (!IsInReach(next))
            {
                SoundLoader.PlaySfxFromKey(sounds.Travel);
                // It may still be on its way to the place before.
                Game.Tweens.Kill(Camera.Node);
                Go(ViewOf(Place(next)), TravelSeconds).Forget();
            }
            // The next one can be taken as soon as the view has arrived: that cuts off what is said.
            await GoOn(() => Pause(SpokenNumber.Say(number.number)), TravelSeconds);
            return;
        }
        await Pause(SpokenNumber.Say(number.number));
        tray.IsSwitchedOn = false;
        await Celebrate();
        if (!IsLastStage)
        {
            await Pause(0.5f);
            Node.Effect(Particles.Clear, order: 70).PlayOnce(Camera.Node.Position with { Z = 0 });
            await Pause(1.5f);
        }
        CompleteStage();
    }

    /// <summary>
    /// The tray lies on the left. On the right, below the buttons, a gap only has to be seen: many a child is on its way there already. So it is where the view
    /// comes no nearer.
    /// </summary>
    private bool IsInReach(LostNumber number)
    {
        const float HalfTile = 100, Buttons = 150;
        var (place, view) = (Place(number), Camera.Node.Position.AsVector2());
        var way = place - view;
        return Vector2.Distance(ViewOf(place), view) < 1
            || (way.X > -s_seen.X && MathF.Abs(way.Y) <= s_seen.Y
                && (way.X <= s_seen.X || (way.Y < Buttons && Camera.WorldToViewport(number.Node.Position + new Vector3(HalfTile, 0, 0)).X < 1)));
    }

    private static Vector2 Place(LostNumber number) => number.Node.Position.AsVector2();

    protected Task Go(Vector2 place, float seconds)
    {
        Camera.Node.MoveTo(place, seconds).Ease(Ease.InOutQuad);
        return Pause(seconds);
    }
}
