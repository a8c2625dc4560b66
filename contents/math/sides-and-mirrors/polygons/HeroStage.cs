namespace Tovana.Contents.Math.Polygons;

/// <summary>Shapes that live show their corners and sides. The view goes from one to the next, and at the end all are named.</summary>
public abstract class HeroStage : PartsStage
{
    private const float CloseUp = 0.95f, TravelSeconds = 2, SwellSeconds = 1;

    /// <summary>All shapes, in the order in which they are named at the end.</summary>
    public LivingShape[] heroes = [];

    /// <summary>The key of what is said when all have been named, if anything.</summary>
    public string closing = "";

    /// <summary>Seen as long as corners or sides of the shape can be touched.</summary>
    protected BrightEdge Edge { get; private set; } = null!;

    /// <summary>Wherever the child touches the shape, it sees what was asked for.</summary>
    protected override bool IsAllRight => true;

    protected abstract override Task Run();

    protected override void OnCreate()
    {
        base.OnCreate();
        Edge = shape.AddBrightEdge();
        Edge.IsForParts = true;
    }

    /// <summary>Looks at one of them from near, and only at this one.</summary>
    protected Task GoTo(LivingShape hero)
    {
        var (middle, size) = (hero.Node.Position.AsVector2() + hero.Area.Center, MathF.Max(hero.Area.Width, hero.Area.Height) * CloseUp);
        foreach (var each in heroes)
            each.Node.ExFadeActive(each == hero, TravelSeconds);
        return Travel(new(middle with { Y = MathF.Max(middle.Y, size - RuskelShareData.CanvasHalfHeight) }, size, Seconds: TravelSeconds));
    }

    /// <summary>Says what the child shall touch, and the hand shows it: these words may be new.</summary>
    protected async Task AskAndShow(IReadOnlyList<Node> wanted, string task)
    {
        var asked = Ask(wanted, task);
        ShowStep();
        await asked;
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.mn417_touchon_3);
    }

    /// <summary>All of them are there again.</summary>
    /// <param name="to">The view; the usual one unless it is given.</param>
    protected Task GoBack(CameraStop? to = null)
    {
        foreach (var hero in heroes)
            hero.Node.ExFadeActive(true, TravelSeconds);
        return Travel((to ?? new(default)) with { Seconds = TravelSeconds });
    }

    /// <summary>Lights corners or sides one after the other, and counts them.</summary>
    protected async Task Count(IReadOnlyList<Node> parts)
    {
        foreach (var (i, part) in parts.Index())
        {
            lights.Light([part], Polygons_SoundKey.C0562_pop_up_object_2);
            await Pause(SpokenNumber.Say(i + 1));
        }
    }

    /// <summary>All are seen, and named with the number of their sides.</summary>
    protected async Task NameAll()
    {
        foreach (var hero in heroes)
        {
            hero.Figure.State.Set(0, "smile", loop: true);
            // It swells as long as its name is heard.
            var seconds = SoundLoader.PlayFromKey(Polygons_SoundKey.Name(hero.Friend.Corners.Count));
            hero.Node.Pulse(1.15f, SwellSeconds, System.Math.Max(1, (int)(seconds / SwellSeconds)));
            await Pause(seconds);
        }
        await Say(closing);
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.mo617_xylophone_2);
        foreach (var hero in heroes)
        {
            hero.Figure.State.Set(0, "dance", loop: true);
            Burst(hero.Node);
        }
    }

    private Task Travel(CameraStop stop) => Game.Screen.MainCamera!.GoTo(stop).Finished(Visit);
}
