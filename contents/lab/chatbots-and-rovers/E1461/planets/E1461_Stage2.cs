namespace Tovana.Contents.Exp.E1461;

/// <summary>The child rubs the sun and all planets clean, and then flies to the red one.</summary>
public sealed class E1461_Stage2 : FennikExpStage, IShowsOnCard
{
    private const float ZoomSeconds = 3.5f, ZoomSize = 5.8f, CoverAfter = 3, BlinkSeconds = 0.5f, Rest = 0.5f, Turn = 0.25f, SearchSeconds = 6;

    /// <summary>The sun, and the planets from the inside to the outside.</summary>
    public Planet[] planets = [];

    /// <summary>All of them, and Mars from near.</summary>
    public Node zoomRoot = null!, root2 = null!;

    /// <summary>They blink where ice lies, at the top and at the bottom, and then where the rover is.</summary>
    public Node[] marMarks = [];

    public FilmButton clearButton = null!, rover = null!;
    public ParticleSystem completeEffect = null!;

    /// <summary>Flies off under the finger.</summary>
    public ParticleSystem dust = null!;

    private Noise _draw = null!;
    private bool _isRubbing;

    Node IShowsOnCard.OnCard => zoomRoot;

    /// <summary>Saturn is the prettiest.</summary>
    bool IShowsOnCard.IsWorthShowing => planets[6].Dust.IsFinished && Interact is { CanInteract: true };

    protected override void OnCreate()
    {
        root2.IsSwitchedOn = false;
        foreach (var mark in marMarks)
            mark.IsSwitchedOn = false;
        _draw = Node.Add<Noise>();
        foreach (var planet in planets)
        {
            planet.Dust.IsPainting.Subscribe(Rub).AddTo(this);
            planet.Dust.Painted += at =>
            {
                dust.Node.Position = new(at.X, at.Y, 0);
                Rub(planet.IsDustyAt(at));
            };
            WhenTapped(planet.Node, () => TellMore(planet)).Enabled = false;
        }
        Cover(planets[1..], true);
        var cloth = Cloth.Add(Node);
        cloth.Moved += Wipe;
        cloth.Left += () => Rub(false);
        // Some fly it to Mars themselves.
        clearButton.Node.Add<DragEventObject>().OnEndDragEvent += (pointer, _) => clearButton.Node.Get<ClickableObject>()?.OnPointerClick(pointer);
    }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E1461_SoundKey.BGM011);
        await Pause(1);
        await Say(E1461_SoundKey.kr_E1461_mini_01);
        await Pause(1);
        BeginTask(E1461_SoundKey.kr_e1461_mini_18);
        Listen(planets[1..], true);
        await Clean(planets[..1]);
        Listen(planets[1..], false);
        await ShowPlanets();
        BeginTask(E1461_SoundKey.kr_E1461_mini_03);
        await Clean(planets[1..]);
        await Pause(1);
        await Say(E1461_SoundKey.kr_E1461_bi_05);
        await Pause(1);
        await clearButton.Press(E1461_SoundKey.kr_E1461_ppi_01, Visit);
        await FlyToMars();
        await LookAtMars();
        await rover.Press(E1461_SoundKey.kr_E1461_mini_20, Visit);
        await ChangeScene(RoverStory.WakesUp);
        expShare.SetNextStageProgress();
        await PlayVideo_1(RoverStory.WakesUp);
        CompleteStage();
    }

    /// <summary>In any order. Each is told of when it is clean.</summary>
    private async Task Clean(IEnumerable<Planet> dusty)
    {
        var left = dusty.ToList();
        foreach (var planet in left)
            planet.Dust.TakesPaint = true;
        Cover(left, false);
        OpenTurn();
        ShowNextMove(Visit).Forget();
        while (left.Count > 0)
        {
            await Wait.Until(() => left.Exists(static planet => planet.Dust.IsFinished), Visit);
            var clean = left.Find(static planet => planet.Dust.IsFinished)!;
            left.Remove(clean);
            CloseTurn();
            Rub(false);
            Cover(left, true);
            Hit();
            SoundLoader.PlaySfxFromKey(E1461_SoundKey.smalldown);
            completeEffect.PlayOnce(clean.Node.Position);
            clean.Node.Pulse(clean == planets[0] ? 1.05f : 1.2f, 0.7f);
            await Pause(Rest);
            await Say(clean.Kind.Line);
            clean.Node.Get<ClickableObject>()!.Enabled = true;
            if (left.Count == 0)
                continue;
            Cover(left, false);
            await Pause(Rest);
            OpenTurn(E1461_SoundKey.kr_E1461_mini_12);
        }
    }

    /// <summary>From the inside to the outside: they are next.</summary>
    private async Task ShowPlanets()
    {
        foreach (var planet in planets[1..])
        {
            planet.Node.Pulse(1.2f, 2 * Turn);
            await Pause(Turn);
        }
    }

    private static void Cover(IEnumerable<Planet> dusty, bool isCovered)
    {
        foreach (var planet in dusty)
            planet.Cover(isCovered);
    }

    private static void Listen(IEnumerable<Planet> touched, bool isListening)
    {
        foreach (var planet in touched)
            planet.Node.Get<ClickableObject>()!.Enabled = isListening;
    }

    /// <summary>Whoever rubs a planet before the sun takes it for the sun.</summary>
    private void TellMore(Planet planet)
    {
        if (!planet.Dust.IsFinished)
        {
            SoundLoader.PlayFromKeyIfNonePlaying(E1461_SoundKey.NotTheSun);
            return;
        }
        SoundLoader.PlaySfxFromKey(E1461_SoundKey.pop);
        planet.Node.Pulse(1.2f, 0.7f);
        SoundLoader.PlayFromKey(Game.Random.Pick(planet.Kind.Facts));
    }

    private async Task FlyToMars()
    {
        var mars = planets.First(static planet => planet.Kind.Look == FromSpace.Mars).Node.LocalPosition;
        await Pause(1);
        SoundLoader.PlayFromKey(E1461_SoundKey.kr_E1461_mini_13);
        zoomRoot.ScaleTo(ZoomSize, ZoomSeconds).Ease(Ease.InCubic);
        zoomRoot.MoveLocalTo(mars * -ZoomSize, ZoomSeconds).Ease(Ease.InCubic);
        await Pause(CoverAfter);
        await ChangeScene(() => (zoomRoot.IsSwitchedOn, root2.IsSwitchedOn) = (false, true));
        expShare.SetNextStageProgress();
        await Pause(1);
    }

    /// <summary>Both places with ice blink when they have been named, and then the one from where the rover calls.</summary>
    private async Task LookAtMars()
    {
        SoundLoader.PlayFromKey(E1461_SoundKey.kr_E1461_mini_19);
        await Pause(SearchSeconds);
        await Blink(3, marMarks[..^1]);
        await Blink(4, marMarks[^1]);
    }

    private static Task Blink(int seconds, params Node[] marks)
    {
        foreach (var mark in marks)
            mark.IsSwitchedOn = true;
        return Task.WhenAll(marks.Select(mark => TrovikTweenPresets.Blink(mark.Get<SpriteRenderer>()!, seconds, BlinkSeconds)));
    }

    private void Wipe(Vector3 from, Vector3 to)
    {
        var dusty = Interact is { CanInteract: true } ? planets.FirstOrDefault(planet => planet.IsDustyAt(to)) : null;
        if (dusty is null)
        {
            Rub(false);
            return;
        }
        Interact!.ClickInteraction();
        dusty.Dust.Paint(from, to);
    }

    private void Rub(bool isRubbing)
    {
        if (isRubbing == _isRubbing)
            return;
        _isRubbing = isRubbing;
        if (isRubbing)
        {
            dust.Play();
            _draw.Begin(E1461_SoundKey.draw);
            return;
        }
        dust.Stop();
        _draw.Fade(Lifetime.Token).Quietly();
    }
}
