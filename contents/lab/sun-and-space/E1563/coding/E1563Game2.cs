namespace Tovana.Contents.Exp.E1563;

/// <summary>
/// The child joins the parts of the machine: heat shall open the sunshade, and wind shall fold it. Then a new day comes, and the child watches how all
/// goes by itself.
/// </summary>
public sealed class E1563Game2 : StageBase
{
    /// <summary>Seconds for one degree: while the child thinks, and while it looks on.</summary>
    private const float NormalTime = 5, Stage1FastTime = 2, Stage2FastTime = 0.2f, Stage3FastTime = 0.5f;

    private const float FoldSeconds = 0.28f, DuskSeconds = 3, SettleSeconds = 0.5f, BreathSeconds = 0.5f, JoySeconds = 1, RestSeconds = 1;
    private const int Cold = 10, Hottest = 35;

    /// <summary>What the frogs say while it gets hotter, and while the wind blows. None is heard again before all others were.</summary>
    private static readonly string[]
        s_heat = [E1563_SoundKey.Frog6, E1563_SoundKey.Frog8, E1563_SoundKey.Granma4, E1563_SoundKey.Frog7],
        s_wind = [E1563_SoundKey.Frog9, E1563_SoundKey.Frog10, E1563_SoundKey.Frog11, E1563_SoundKey.Granma6, E1563_SoundKey.Granma7, E1563_SoundKey.Granma8],
        s_opened = [E1563_SoundKey.Frog1, E1563_SoundKey.Frog2, E1563_SoundKey.Frog3],
        s_thanks = [E1563_SoundKey.Granma1, E1563_SoundKey.Granma2],
        s_folded = [E1563_SoundKey.Frog4, E1563_SoundKey.Frog5, E1563_SoundKey.Granma3];

    private readonly HashSet<LoosePiece> _found = [];
    private Queue<string> _complaints = [];
    private CodingRoom _room = null!;
    private int _folded = Sunshade.Steps;

    public ShadeChoice choice = null!;

    protected override bool KeepsMistakes => false;

    private E1563Weather Weather => _room.Weather;

    public override void ActivateStage()
    {
        _room ??= new(Node, choice.Shape);
        base.ActivateStage();
    }

    protected override async Task Run()
    {
        foreach (var part in _room.Parts.Select(static part => part.Get<E1563CodingItem>()!))
        {
            part.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1563_SoundKey.SelectTouch);
            part.Sounds(E1563_SoundKey.Join, E1563_SoundKey.Paper);
            part.Dropped += Judge;
            // Before the wind comes there is no new row, and in the end everything has a place already.
            part.Slipped += drop => SoundLoader.PlayFromKey(drop.Place is not { } taken || _found.Count == _room.Parts.Count() ? "" : Weather.IsWindy ? E1563_SoundKey.Taken : WhyNotAt(_room.Board.TypeOf(taken)));
        }
        Weather.OnDegree += _ => Complain().Forget();
        SoundLoader.PlayBgm(E1563_SoundKey.BGM001);
        await OpenInTheHeat();
        await FoldInTheWind();
        await WatchItWork();
        CompleteStage();
    }

    /// <summary>Each part has its own place: the hand brings one.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await ShowNextMove(token);
    }

    /// <summary>Whoever watches how all works has nothing to do.</summary>
    protected override Task RepeatTask(CancellationToken token) =>
        _room.IsPartMissing ? base.RepeatTask(token) : IsJoinedWrongly ? Remind(E1563_SoundKey.JoinedWrongly, token) : Task.CompletedTask;

    /// <summary>In the last round all can be taken out, and put back into the other row.</summary>
    private bool IsJoinedWrongly => Weather.IsHot && !_room.Board.Joins(E1563CodingType.Open);

    private async Task OpenInTheHeat()
    {
        Weather.Go(E1563Weather.Hot, Stage1FastTime);
        await Explain(E1563_SoundKey.Dozo2, _room.Dozo);
        await Wait.Until(() => Weather.IsHot, Visit);
        Suffer(FrogSkin.Damp, Mood.Tired, "wrong");
        _room.Bring(E1563CodingType.Battery, E1563CodingType.Hot, E1563CodingType.Open);
        _room.Board.LetGo(E1563CodingType.Battery, E1563CodingType.Hot, E1563CodingType.Open);
        SoundLoader.PlaySfxFromKey(E1563_SoundKey.MapTile);
        TellAndAsk(() => Begin(Say(E1563_SoundKey.Granma5), Hottest, s_heat), E1563_SoundKey.JoinHot);
        ShowHow(alsoWhich: true);
        await Obey(E1563CodingType.Open);
        await Pause(JoySeconds);
        await Say(Game.Random.Pick(s_opened));
        await Pause(BreathSeconds);
        await Say(Game.Random.Pick(s_thanks));
        await Pause(BreathSeconds);
    }

    private async Task FoldInTheWind()
    {
        await Pause(RestSeconds);
        Weather.Go(Cold, Stage2FastTime);
        await FadeInto(1);
        await Wait.Until(() => Weather.Degrees <= Cold, Visit);
        var wind = SoundLoader.PlaySfxLoopFromKey(E1563_SoundKey.Wind);
        try
        {
            Weather.IsWindy = true;
            _room.Shade.Fold(_folded, isWindy: true);
            Suffer(FrogSkin.Well, Mood.Afraid, "shiver");
            _room.Board.OpenSecondRow();
            _room.Bring(E1563CodingType.Wind, E1563CodingType.Close);
            // What works already stays.
            _room.Board.LetGo(E1563CodingType.Wind, E1563CodingType.Close);
            SoundLoader.PlaySfxFromKey(E1563_SoundKey.MapTile);
            var storm = Game.Random.Shuffle(s_wind);
            TellAndAsk(() => Begin(Explain(E1563_SoundKey.Dozo3, _room.Dozo), 1, [.. storm, .. storm]), E1563_SoundKey.JoinWind);
            await Obey(E1563CodingType.Close);
            await Pause(JoySeconds);
            await Say(Game.Random.Pick(s_folded));
            await Pause(BreathSeconds);
        }
        finally
        {
            if (wind.Alive())
                wind.Destroy();
        }
    }

    /// <summary>All that the child has joined works without it, unless it takes a part out again.</summary>
    private async Task WatchItWork()
    {
        Weather.IsWindy = false;
        _room.Shade.Fold(_folded, isWindy: false);
        FadeInto(0).Forget();
        await Pause(RestSeconds);
        Weather.Go(E1563Weather.Hot, Stage3FastTime);
        await Explain(E1563_SoundKey.Dozo8, _room.Dozo);
        await Pause(BreathSeconds);
        _room.Board.LetGo(Enum.GetValues<E1563CodingType>());
        BeginTask(E1563_SoundKey.Dozo9);
        OpenTurn(E1563_SoundKey.JoinHot_Rest);
        await Wait.Until(() => Weather.IsHot, Visit);
        Weather.Go(Hottest, NormalTime);
        await SoundLoader.Quiet(Visit);
        if (!_room.Board.Joins(E1563CodingType.Open))
        {
            Suffer(FrogSkin.Damp, Mood.Tired, "wrong");
            SoundLoader.PlayFromKey(_room.IsPartMissing ? E1563_SoundKey.JoinHot_Rest : E1563_SoundKey.JoinedWrongly);
        }
        await Obey(E1563CodingType.Open);
        SoundLoader.PlaySfxFromKey(E1563_SoundKey.GameClear);
        Node.Effect(Particles.Clear).PlayOnce();
        await Pause(BreathSeconds);
        foreach (var gone in _room.Parts.Append(_room.Tray).Append(_room.Board.Node))
            gone.ExFadeActive(false, SettleSeconds);
        foreach (var friend in _room.FrogsHere.Append(_room.Bimo).Append(_room.Dozo))
            friend.State.Set(0, "dance", loop: true);
        await Say(E1563_SoundKey.Granma9);
        await Say(E1563_SoundKey.Frog12);
        await _room.Rudov.Go(_room.Rudov.Node.Position with { X = 360 }, Gait.Run, Visit);
        _room.Rudov.Hold(Pictures.Get("camera"));
        await Explain(E1563_SoundKey.Chuck1, _room.Rudov);
        await Pause(JoySeconds);
        await Say(E1563_SoundKey.Bimo7);
        await Pause(BreathSeconds);
        await Say(E1563_SoundKey.Bimo8);
        SoundLoader.PlayBgm(E1563_SoundKey.BGM002);
        await Pause(JoySeconds);
    }

    /// <summary>When it is told what the weather does, or the child has begun already, it gets hotter or colder slowly, and the frogs complain.</summary>
    private async Task Begin(Task told, float degrees, IEnumerable<string> complaints)
    {
        try
        {
            await told;
            _room.Dozo.State.PlayOnce("talk");
        }
        finally
        {
            _complaints = new(complaints);
            Weather.Go(degrees, NormalTime);
        }
    }

    /// <summary>Ends the child's turn when all is joined that this needs, and lets it happen.</summary>
    private async Task Obey(E1563CodingType action)
    {
        await Wait.Until(() => _room.Board.Joins(action) && Interact is { IsInteracting: false }, Visit);
        _complaints.Clear();
        CloseTurn();
        await Pause(SettleSeconds);
        // A reply to the last part may have opened it again.
        CloseTurn();
        await SoundLoader.Quiet(Visit);
        await Move(action);
    }

    /// <summary>The motor opens or folds the sunshade, as soon as power comes to it.</summary>
    private async Task Move(E1563CodingType action)
    {
        await Wait.Until(() => _room.Board.Works == action, Visit);
        SoundLoader.PlaySfxFromKey(E1563_SoundKey.Auto);
        var way = action == E1563CodingType.Open ? -1 : 1;
        while (_folded + way is >= 0 and <= Sunshade.Steps)
        {
            _folded += way;
            _room.Shade.Fold(_folded, Weather.IsWindy);
            await Pause(FoldSeconds);
        }
        Suffer(FrogSkin.Well, Mood.Glad, "correct");
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            // Nobody complains on while the child helps.
            if (s_heat.Concat(s_wind).Any(SoundLoader.IsSaying))
                SoundLoader.StopNarration();
            // Whoever takes it out and puts it back has found nothing new.
            if (_found.Add(drop.Piece))
                Hit();
            return;
        }
        MissAndReply(WhyNotAt(_room.Board.TypeOf(drop.Place!))).Forget();
    }

    private static string WhyNotAt(E1563CodingType place) => place switch
    {
        E1563CodingType.Battery => E1563_SoundKey.NotBattery,
        E1563CodingType.Hot or E1563CodingType.Wind => E1563_SoundKey.NotSensor,
        _ => E1563_SoundKey.NotAction,
    };

    /// <summary>The frogs say what the weather does to them, as long as the child has something to bring. Whoever speaks just then is heard out.</summary>
    private async Task Complain()
    {
        // Nobody speaks later of what it was like before the child's turn.
        if (Interact is not { CanInteract: true })
            return;
        await SoundLoader.Quiet(Visit);
        if (Interact is not { CanInteract: true } || !_room.IsPartMissing || SoundManager.Instance.IsPlayingNar)
            return;
        if (_complaints.TryDequeue(out var line))
            SoundLoader.PlayFromKey(line);
    }

    private void Suffer(FrogSkin skin, Mood mood, string act)
    {
        foreach (var frog in _room.FrogsHere)
        {
            frog.Turn(skin);
            frog.Feel(mood);
            if (act == "shiver")
                frog.State.Set(0, act, loop: true);
            else
                frog.State.PlayOnce(act);
        }
    }

    private async Task Explain(string line, SkeletonRenderer friend)
    {
        friend.State.PlayOnce("talk");
        await Say(line);
    }

    private Task FadeInto(float dusk) => Tween.Value(() => _room.Land.Dusk, value => _room.Land.Dusk = value, dusk, DuskSeconds).On(Node).Finished(Visit);
}
