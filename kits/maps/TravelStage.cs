namespace Tovana.Modules.Maps;

/// <summary>A journey to a number: the child steers from place to place, taps the one that is asked for, and meets its neighbours.</summary>
public partial class TravelStage : CustomShareDataStage<Destinations>, IKnowsNextMoves
{
    private const float TravelSeconds = 0.3f, LightSeconds = 0.2f, SecondsToBegin = 0.5f, OutOfReach = 0.35f;

    /// <summary>What lights up on an arrow that leads on.</summary>
    internal const string Light = "light";

    public NumberMap map = null!;
    public TravelLines lines = null!;
    public Node vehicle = null!, prize = null!, sign = null!;

    /// <summary>What the journey is for, as it is seen on the sign.</summary>
    public Node aim = null!;

    public Node[] joySticks = [];
    public Numeral number = null!;
    public int start;
    public int[] goals = [];
    public bool meetsAcross, isPrizeThere;

    /// <summary>How long the way is from a look at the whole map to where the journey begins; 0 if it begins there at once.</summary>
    public float secondsFromAbove;

    /// <summary>How far to the right of the middle the traveller is seen, where something covers the left edge of the map.</summary>
    public float aside;

    private readonly HashSet<int> _passed = [];

    private int _answer, _current, _presses;

    /// <summary>Whether the child has heard what to do at the goal: a hasty tap on the way is no answer to that.</summary>
    private bool _isAsked;

    /// <summary>What the child taps when it has arrived, whichever it likes: the place itself, unless the lecture has buttons for it.</summary>
    protected virtual IReadOnlyList<Node> Asking => [map[_current].Node];

    /// <summary>How large what the child taps at the goal swells.</summary>
    protected virtual float InvitingSize => 1.3f;

    /// <summary>How long one may look round at the goal before anything is said of it.</summary>
    protected virtual float SecondsToLookRound => 1;

    /// <summary>Whoever has set out, and rests at the wrong place, soon hears where to go.</summary>
    protected override bool IsBegun => _current != start;

    private bool BeginsAbove => secondsFromAbove > 0;

    private static Camera Camera => Game.Current.Screen.MainCamera!;

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteract: true })
            return [];
        var (right, down) = WayFrom(_current);
        var arrow = down > 0 ? "down" : down < 0 ? "up" : right > 0 ? "right" : "left";
        return [new Move.Tap(_current == _answer ? Asking[0] : joySticks.First(stick => stick.Name == arrow))];
    }

    protected override async Task Run()
    {
        _answer = customShareData.Choose(goals);
        number.Show(_answer);
        foreach (var arrow in joySticks)
            WhenTapped(arrow, () => Press(arrow).Forget());
        // It stands at its place: whoever touches it means that.
        vehicle.Area(TravelScene.VehicleSize);
        WhenTapped(vehicle, () => map[_current].Node.Get<ClickableObject>()!.OnPointerClick(new()));
        HearChoice(() => Answer().Forget());
        HearBringing();
        if (BeginsAbove)
        {
            await Pause(SecondsToBegin);
            SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_map);
            // Whoever has a wish says it on the way down.
            await Task.WhenAll(Camera.GoTo(ViewOf(start) with { Seconds = secondsFromAbove }).Finished(Visit), Say(lines.Wish));
        }
        Arrive();
        await Pause(SecondsToBegin);
        sign.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_number);
        if (!BeginsAbove)
            await Say(lines.Wish);
        foreach (var arrow in joySticks)
            arrow.IsSwitchedOn = true;
        ShowWays();
        Wonder();
        await Say(lines.Task);
        sign.Pulse(1.3f, 1, 2);
        await Pause(SpokenNumber.Say(_answer));
        ShowWays();
        // Whoever begins at the goal needs no arrow.
        GiveTask(_presses == 0 && _current == _answer ? lines.Arrived : lines.HowTo);
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (_current == _answer)
            await RepeatTask(token);
        else
        {
            var presses = _presses;
            await SoundLoader.Say(lines.Reminder, token);
            // Whoever has gone on meanwhile hears the number of that place, and whoever has answered the reason.
            if (presses == _presses)
                await Wait.Seconds(SpokenNumber.Say(_answer), token);
        }
        await Hint(token);
    }

    /// <summary>Who is there only has to touch the place.</summary>
    protected override Task RepeatTask(CancellationToken token) => _current == _answer ? Remind(lines.Arrived, token) : base.RepeatTask(token);

    /// <summary>What steers is no answer to choose from: all arrows swell, and the hand touches the next one.</summary>
    protected override Task ShowWay(CancellationToken token)
    {
        if (_current == _answer)
        {
            Invite();
            return HandGuideUtils.Click(shareData?.HandGuide, Asking[0].ExGetSeenMiddle(), taps: 2)!.SequenceToUniTask(token);
        }
        ShowWays();
        return ShowNextMove(token);
    }

    /// <summary>Lets the choice be tapped.</summary>
    protected virtual void HearChoice(Action choose) => HearPlaces(choose);

    /// <summary>A tap on the next place leads there, as its arrow does. To all others only the arrows lead.</summary>
    /// <param name="here">What a tap on the place does where the traveller is.</param>
    /// <param name="neighbour">What a tap on the place with less or with more does at the goal, if the child is asked for these.</param>
    protected void HearPlaces(Action here, Action? neighbour = null)
    {
        foreach (var place in map.Places)
        {
            place.Node.Area(new(210));
            WhenTapped(place.Node, () =>
            {
                if (place.Number == _current)
                {
                    here();
                    return;
                }
                if (_current != _answer && Array.Find(joySticks, arrow => Beside(arrow) == place.Number) is { } arrow)
                {
                    Press(arrow).Forget();
                    return;
                }
                if (_isAsked && neighbour is not null && (place.Number == Neighbour(_answer, -1) || place.Number == Neighbour(_answer, 1)))
                {
                    neighbour();
                    return;
                }
                TellHow(lines.HowTo);
            }).ClickPredicate += (_, _) => place.Number == _current || IsInSight(place.Node);
        }
    }

    /// <summary>Whoever carries the parcel from the sign to a place has touched that place.</summary>
    private void HearBringing()
    {
        var (carried, home) = (aim.Add<DragEventObject>(), aim.LocalPosition);
        carried.OnDragEvent += (finger, _) => aim.Position = finger.WorldPosition;
        carried.OnEndDragEvent += (finger, _) =>
        {
            aim.MoveLocalTo(home, TravelSeconds);
            map.Places.FirstOrDefault(place => place.Node.Get<Collider>()!.Contains(finger.WorldPosition.AsVector2()))?.Node.Get<ClickableObject>()!.OnPointerClick(finger);
        };
    }

    /// <summary>The arrows are shown, or what there is to do for whoever is there.</summary>
    private void TellHow(string line)
    {
        SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_click);
        ShowWays();
        Tell(line);
    }

    /// <summary>Says this on the way, and at the goal what there is to do: whoever has heard that may answer.</summary>
    private void Tell(string onTheWay)
    {
        if (_current == _answer)
            SoundLoader.PlayFromKeyIfNonePlaying(lines.Arrived, () => _isAsked = _current == _answer);
        else
            SoundLoader.PlayFromKeyIfNonePlaying(onTheWay);
    }

    /// <summary>The traveller is here: its number is seen, and those of the places on its way, which tell how near the goal is.</summary>
    protected virtual void ShowNumbers(int here)
    {
        _passed.Add(here);
        foreach (var place in map.Places)
            place.Show(isKnown: _passed.Contains(place.Number));
    }

    protected override void OnCreate()
    {
        _current = start;
        foreach (var thing in joySticks.Append(sign).Append(prize))
            thing.IsSwitchedOn = false;
        vehicle.Position = StopAt(start);
        map.Look(BeginsAbove ? map.Above : ViewOf(start));
        // From above one sees all numbers for a moment.
        if (!BeginsAbove)
            Arrive();
    }

    /// <summary>Whether all of a place is on the screen.</summary>
    private static bool IsInSight(Node place) => Camera.WorldToViewport(place.Position) is { X: > 0.08f and < 0.92f, Y: > 0.1f and < 0.9f };

    /// <summary>Any of the places that hide their numbers may be the one that is asked for.</summary>
    protected virtual void Wonder()
    {
        foreach (var place in map.Places.Where(static place => place.Plate.Text == "?"))
            place.Plate.Node.Pulse(1.3f, 0.8f, 3);
    }

    private void Invite()
    {
        foreach (var thing in Asking)
            thing.Pulse(InvitingSize, 0.6f, 2);
    }

    private async Task Press(Node arrow)
    {
        arrow.Pulse(1.15f);
        var isAcross = s_ways[arrow.Name].Right != 0;
        if (Next(arrow) is not { } to)
        {
            SoundLoader.PlaySfxFromKey(isAcross ? Map_SoundKey.mn622_error_a : Map_SoundKey.mn622_error_b);
            Tell(Beside(arrow) is null ? Map_SoundKey.NoWay : Map_SoundKey.NoNeed);
            return;
        }
        arrow.Child(Light)!.Get<SpriteRenderer>()!.FadeTo(0, LightSeconds).From(1).Ease(Ease.InQuad);
        SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_click);
        SoundLoader.PlaySfxFromKey(isAcross ? Map_SoundKey.mn622_move_b : Map_SoundKey.mn622_move_a);
        await Travel(to);
    }

    private async Task Travel(int to)
    {
        var press = ++_presses;
        var way = map[to].Node.Position.X - map[_current].Node.Position.X;
        if (way != 0)
            vehicle.LocalScale = new(MathF.Sign(way), 1, 1);
        var isAway = StepsFrom(to) > StepsFrom(_current);
        (_current, _isAsked) = (to, false);
        Arrive();
        var place = map[to].Node.Position;
        Game.Tweens.Kill(Camera.Node);
        Game.Tweens.Kill(vehicle);
        Camera.Node.MoveTo(new Vector3(ViewOf(to).Place, Camera.Node.Position.Z), TravelSeconds);
        vehicle.MoveTo(StopAt(to), TravelSeconds);
        if (to == _answer)
        {
            SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_find);
            Invite();
        }
        await Pause(SpokenNumber.Say(to));
        // Whoever goes the wrong way hears at once where the goal lies.
        if (isAway && press == _presses)
            SoundLoader.PlayFromKeyIfNonePlaying(WhyNotHere);
        if (to != _answer)
            return;
        List<Func<Task>> steps = [Ask, () => ShowWay(Visit)];
        if (lines.There.Length > 0)
            steps.InsertRange(0, [() => Pause(SecondsToLookRound), () => SoundLoader.Quiet(Visit), () => Say(lines.There), () => Pause(SpokenNumber.Say(to))]);
        foreach (var step in steps)
        {
            if (press != _presses)
                return;
            await step();
        }
    }

    private Task Ask()
    {
        _isAsked = true;
        return Say(lines.Arrived);
    }

    private void Arrive()
    {
        ShowNumbers(_current);
        // Arrows that lead nowhere are pale.
        foreach (var arrow in joySticks)
            arrow.ExSetAlpha(Next(arrow) is null ? OutOfReach : 1);
    }

    private CameraStop ViewOf(int place)
    {
        var stop = map.Near(place);
        return stop with { Place = stop.Place - new Vector2(aside, 0) };
    }

    private Vector3 StopAt(int place) => map[place].Node.Position + map.Stop;
}
