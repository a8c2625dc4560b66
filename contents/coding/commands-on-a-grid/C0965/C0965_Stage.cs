namespace Tovana.Contents.Coding.C0965;

/// <summary>The child makes a road dirty. A car cleans it and counts what it finds, and all of that fills a pie.</summary>
public sealed class C0965_Stage : SearchWalkStage
{
    private const float AppearSeconds = 0.5f, LookSeconds = 1, ClapSeconds = 2, FadeSeconds = 0.8f, SignSeconds = 0.6f, Below = 900;

    public CleaningCar car = null!;
    public SkeletonRenderer vezez = null!;
    public Pie pie = null!;

    /// <summary>The keys of what is said when all is dirty, when all is clean, and about the pie.</summary>
    public string dirty = "", clean = "", analysis = "";

    internal CountPanel panel = null!;

    protected override (string TilePlaced, string TurnBack, string NotAtTheEnds, string BesideTheWay) Sounds => (C0965_SoundKey.TilePlaced, C0965_SoundKey.TurnBack, C0965_SoundKey.NotAtTheEnds, C0965_SoundKey.BesideTheWay);

    protected override (string Lies, string NoMore) Replies => (C0965_SoundKey.StaysThere, C0965_SoundKey.NoMore);

    protected override void OnCreate()
    {
        base.OnCreate();
        pie.Node.LocalPosition -= new Vector3(0, Below, 0);
        car.Node.IsSwitchedOn = panel.Node.IsSwitchedOn = vezez.Node.IsSwitchedOn = false;
    }

    protected override async Task Introduce()
    {
        await panel.Enter().Finished(Visit);
        await vezez.Node.PopUp(AppearSeconds).Finished(Visit);
    }

    protected override void Lay(SearchTile tile, SearchThing thing)
    {
        SoundLoader.PlaySfxFromKey(C0965_SoundKey.PlaceTrash);
        panel.Count(thing.kind);
    }

    protected override async Task Prepare()
    {
        vezez.State.Set(0, "clap", loop: true);
        SoundLoader.PlaySfxFromKey(C0965_SoundKey.Clap);
        await Pause(ClapSeconds);
        await Talk(dirty);
        await panel.Renew(Visit);
        SoundLoader.PlaySfxFromKey(C0965_SoundKey.ObjectAppear);
        car.Node.IsSwitchedOn = true;
        StandAtStart();
        car.Node.PopUp(AppearSeconds);
        await Pause(AppearSeconds + LookSeconds);
        await Talk(C0965_SoundKey.kr_c0965_po_09);
        car.Start();
    }

    protected override async Task Find(SearchTile tile, SearchThing thing)
    {
        if (Kinds[thing.kind].Thing == Litter.Stain)
        {
            thing.Look.FadeTo(0, FadeSeconds);
            await car.Brush(() => GoOn(), Visit);
        }
        else
            await car.Swallow(thing.Node, () => GoOn(), Visit);
        thing.Node.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(C0965_SoundKey.CountUp);
        panel.Count(thing.kind);
    }

    protected override async Task Read()
    {
        await car.Stop(Visit);
        await Talk(clean);
        await ServePie();
        vezez.State.Set(0, "talk", loop: true);
        await Explain(analysis, [.. pie.Parts.Reverse().Select(static part => part.Node)]);
        vezez.State.Set(0, "idle", loop: true);
        await pie.Finish(Visit);
        await Pause(LookSeconds);
        vezez.State.Set(0, "clap", loop: true);
        SoundLoader.PlaySfxFromKey(C0965_SoundKey.Clap);
        await Pause(ClapSeconds);
    }

    private async Task ServePie()
    {
        await pie.Node.MoveBy(new(0, Below), SignSeconds).Ease(Ease.OutBack).Finished(Visit);
        foreach (var part in pie.Parts)
        {
            var kind = Kinds.Index().First(one => one.Item.Thing == part.Kind.Icon).Index;
            await pie.Serve(part, _ => panel.Swell(kind), Visit);
            panel.Finish(kind);
            await Pause(SignSeconds);
        }
    }

    private async Task Talk(string soundKey)
    {
        vezez.State.Set(0, "talk", loop: true);
        await Say(soundKey);
        vezez.State.Set(0, "idle", loop: true);
    }
}
