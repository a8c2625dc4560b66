namespace Tovana.Contents.Math.MM675;

/// <summary>Two kinds of animals fly onto the board, and from there into a graph, which is then read aloud.</summary>
public sealed class MM675_IntroStage : MM675_TallyStage
{
    private const float FlightSeconds = 1.2f, GlideSeconds = 1.2f, SmallInFlight = 0.45f, NumberSeconds = 1, BoardSeconds = 0.8f;

    /// <summary>Holds all that stands in this place: it glides to the left when the graph shall be seen.</summary>
    public Node view = null!;
    public Panorama place = null!;

    /// <summary>How far it glides.</summary>
    public float way;

    /// <summary>The animals of each kind.</summary>
    public IReadOnlyList<SkeletonRenderer[]> animals = [];

    private static readonly (string Opening, string Task, string Counts, string More)[] s_narrations =
    [
        (MM675_SoundKey.kr_mm675_na2_01, MM675_SoundKey.kr_mm675_na2_04, MM675_SoundKey.kr_mm675_na2_05, MM675_SoundKey.kr_mm675_na2_06),
        (MM675_SoundKey.kr_mm675_na2_09, MM675_SoundKey.kr_mm675_na2_12, MM675_SoundKey.kr_mm675_na2_13, MM675_SoundKey.kr_mm675_na2_14),
    ];

    protected override string TouchSound => MM675_SoundKey.c0161_07_bigfinger;

    protected override void OnCreate()
    {
        // Later they stand there from the beginning.
        foreach (var animal in animals.SelectMany(static herd => herd))
            animal.Node.IsSwitchedOn = !IsFirstStage;
    }

    protected override async Task StartStageAsync()
    {
        var lines = s_narrations[Index];
        if (IsFirstStage)
            Appear().Forget();
        await Say(lines.Opening);
        foreach (var (row, herd) in board.Rows.Zip(animals))
        {
            await Task.WhenAll(herd.Select((animal, i) => Fly(animal, row, i * 0.2f)));
            await Pause(1);
        }
        // One looks at the full board first.
        await Pause(BoardSeconds);
        view.MoveLocalXTo(-way, GlideSeconds).Ease(Ease.InOutQuad);
        Tween.Value(() => place.Way, gone => place.Way = gone, way, GlideSeconds).Ease(Ease.InOutQuad).On(place);
        BeginTask(lines.Task);
        await Pause(GlideSeconds);
        await FillGraph();
        RaiseBars().Forget();
        await Task.WhenAll(Explain(lines.Counts, [.. graph.Bars.Select(static bar => bar.Node)]), Glitter());
        await Pause(1);
        await Explain(lines.More, graph.Longest.Node);
        if (IsFirstStage)
            await Say(MM675_SoundKey.kr_mm675_na2_08);
        await Pause(1);
        CompleteStage();
    }

    /// <summary>Each bar when its number is said.</summary>
    private async Task Glitter()
    {
        foreach (var bar in graph.Bars)
        {
            await Pause(NumberSeconds);
            bar.Node.Effect(Particles.SmallTwinkle, order: 80).PlayOnce(bar.Head);
        }
    }

    private async Task Appear()
    {
        foreach (var (herd, kind) in animals.Zip(herds))
        {
            // The sounds name what each kind calls.
            SoundLoader.PlaySfxFromKey(kind.Animal);
            foreach (var animal in herd)
            {
                animal.Node.PopUp();
                SoundLoader.PlaySfxFromKey(MM675_SoundKey.mn607_08_pop);
                await Pause(0.12f);
            }
        }
    }

    private async Task Fly(SkeletonRenderer animal, CountRow row, float after)
    {
        await Pause(after);
        SoundLoader.PlaySfxFromKey(row == board.Rows[0] ? MM675_SoundKey.c0161_06_ding01_03 : MM675_SoundKey.c0161_06_ding05_03);
        animal.SortingOrder += 100;
        animal.Node.Effect(Particles.FairyDust, "trail", order: 70).PlayOnce(seconds: FlightSeconds);
        animal.Node.ScaleTo(SmallInFlight, FlightSeconds);
        await TrovikTweenPresets.Comeback(animal.Node, row.Icon.Position, FlightSeconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MM675_SoundKey.C0562_fit_3);
        row.Icon.Pulse(1.15f, 0.3f);
        board.Change(row, 1);
        animal.Node.ExFadeActive(false, 0.25f);
    }
}
