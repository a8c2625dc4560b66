namespace Tovana.Contents.Coding.C0864;

/// <summary>The child hides toys on a way while the police dog sleeps. She finds them all, and each goes into its column.</summary>
public sealed class C0864_Stage : SearchWalkStage, IShowsOnCard
{
    private const float ChartSeconds = 0.8f, FlightSeconds = 1, BesideScreen = 1100, ToySize = 0.6f, ComeSeconds = 3, LookSeconds = 1;

    public SkeletonRenderer dog = null!, bimo = null!;
    public Graph chart = null!;

    /// <summary>What goes when the chart comes.</summary>
    public Node kennel = null!;

    /// <summary>The keys of what is said when all is hidden, when all is found, and about the columns.</summary>
    public string hidden = "", found = "", analysis = "";

    /// <summary>The key of what the chart is for, where it is new.</summary>
    public string aboutChart = "";

    private ParticleSystem _shine = null!;
    private int _found;

    Node IShowsOnCard.OnCard => dog.Node;

    protected override bool CountsOnTray => true;

    protected override (string TilePlaced, string TurnBack, string NotAtTheEnds, string BesideTheWay) Sounds => (C0864_SoundKey.TilePlaced, C0864_SoundKey.TurnBack, C0864_SoundKey.NotAtTheEnds, C0864_SoundKey.BesideTheWay);

    protected override (string Lies, string NoMore) Replies => (C0864_SoundKey.StaysHidden, C0864_SoundKey.NoMore);

    /// <summary>On every third piece grass grows; the others are bare.</summary>
    public void AddHidingPlaces(Color earth, Color grass)
    {
        foreach (var (i, tile) in Way.Tiles.Index())
            if (tile.place is null)
                continue;
            else if (i % 3 == 2)
                tile.Node.Add<C0864_ObjectInGrass>(place => place.grass = grass);
            else
                tile.Node.Add<C0864_ObjectInGround>(place => place.earth = earth);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        chart.Node.LocalPosition += new Vector3(BesideScreen, 0, 0);
        _shine = Node.Effect(Particles.Twinkle with { Area = new(150, 130), Size = (40, 90) }, order: 160);
        dog.State.Set(0, "sleep", loop: true);
    }

    protected override void Lay(SearchTile tile, SearchThing thing) => tile.Node.Get<HidingPlace>()!.Hide(thing);

    protected override async Task Prepare()
    {
        bimo.State.Set(0, "clap", loop: true);
        await Pause(SoundLoader.PlaySfxFromKey(C0864_SoundKey.Clap));
        await Talk(hidden);
        kennel.ExFadeActive(false, ChartSeconds);
        chart.Node.MoveBy(new(-BesideScreen, 0), ChartSeconds).Ease(Ease.OutSine);
        await dog.Go(Way.Tiles[0].Node.Position + new Vector3(stand, 0), Gait.Walk, Visit, ComeSeconds);
        StandAtStart();
        if (aboutChart.Length > 0)
        {
            chart.Node.Pulse(1.05f);
            await Talk(aboutChart);
        }
        await Pause(LookSeconds);
        dog.State.Set(0, "sit", loop: true);
        await Talk(C0864_SoundKey.kr_c0864_bi_12);
    }

    protected override async Task Find(SearchTile tile, SearchThing thing)
    {
        await tile.Node.Get<HidingPlace>()!.Search(thing, dog, isSlow: _found++ == 0, Visit);
        SoundLoader.PlaySfxFromKey(C0864_SoundKey.StepClear);
        _shine.PlayOnce(thing.Node.Position);
        await Pause(ChartSeconds / 2);
        thing.Node.ScaleTo(ToySize, ChartSeconds);
        var bar = chart.Bars[thing.kind];
        var cell = bar.Reserve();
        await bar.Fetch(thing.Node, cell, thing.Node.MoveTo(bar.CellAt(cell), FlightSeconds).Ease(Ease.InSine), Visit);
    }

    protected override async Task Read()
    {
        dog.State.Set(0, "sit", loop: true);
        foreach (var bar in chart.Bars)
            WhenTouched(bar.Node, _ =>
            {
                SoundLoader.PlaySfxFromKey(C0864_SoundKey.c0262_01_waterpop_02);
                bar.Node.Pulse(1.08f, 0.4f);
            });
        await LightUp();
        await Talk(found);
        await Rise();
        await Talk(analysis);
        bimo.State.Set(0, "clear", loop: true);
        dog.State.Set(0, "clear", loop: true);
        await Pause(1);
    }

    private async Task LightUp()
    {
        foreach (var bar in chart.Bars.OrderBy(static bar => bar.Count))
        {
            await bar.LightUp(Visit);
            await Pause(LookSeconds);
        }
    }

    /// <summary>The first bar has a sound of its own.</summary>
    private async Task Rise()
    {
        foreach (var (i, bar) in chart.Bars.Index())
        {
            SoundLoader.PlaySfxFromKey(i == 0 ? Chart_SoundKey.BarGraph3dRise1St : Chart_SoundKey.BarGraph3dRise2Nd);
            await bar.Rise(LookSeconds);
            await Pause(LookSeconds);
        }
    }

    private async Task Talk(string soundKey)
    {
        bimo.State.Set(0, "talk", loop: true);
        await Say(soundKey);
        bimo.State.Set(0, "idle", loop: true);
    }
}
