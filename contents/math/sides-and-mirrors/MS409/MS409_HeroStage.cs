namespace Tovana.Contents.Math.MS409;

/// <summary>Triangle and rectangle tell of their corners and sides. On the third shape the child finds them.</summary>
public sealed class MS409_HeroStage : HeroStage
{
    /// <summary>So long somebody speaks of the own corners, and then of the sides: they light up one after the other.</summary>
    private const float PartsSeconds = 1.1f;

    /// <summary>The lights of those who tell of themselves.</summary>
    public ShapeLights[] examples = [];

    /// <summary>The keys of what they say.</summary>
    private static readonly string[] s_greetings = [MS409_SoundKey.Triangle, MS409_SoundKey.Quadrilateral];

    protected override void OnCreate()
    {
        base.OnCreate();
        shape.TouchableFace();
        Offer(shape.Node);
    }

    protected override async Task Run()
    {
        foreach (var (hero, example, greeting) in heroes.Zip(examples, s_greetings))
        {
            await GoTo(hero);
            hero.Figure.State.PlayOnce("greeting");
            await Task.WhenAll(Say(greeting), Show(example));
            example.Darken();
            Burst(hero.Node);
        }
        await GoTo(shape);
        shape.Figure.State.PlayOnce("greeting");
        await Say(MS409_SoundKey.WhoIsThat);
        await AskAndShow(lights.Corners, MS409_SoundKey.kr_ms409_na4_05);
        await Count(lights.Corners);
        await Say(MS409_SoundKey.kr_ms409_na4_06);
        lights.Darken();
        await AskAndShow(lights.Sides, MS409_SoundKey.kr_ms409_na4_07);
        await Count(lights.Sides);
        await Say(MS409_SoundKey.kr_ms409_na4_08);
        lights.Darken();
        shape.Figure.State.PlayOnce("clear");
        Burst(shape.Node);
        await Say(MS409_SoundKey.kr_ms409_na4_09);
        await GoBack();
        await NameAll();
        await Pause(2);
        CompleteStage();
    }

    private async Task Show(ShapeLights example)
    {
        await Pause(1.2f);
        foreach (var parts in new[] { example.Corners, example.Sides })
            foreach (var part in parts)
            {
                example.Light([part], Polygons_SoundKey.C0562_pop_up_object_2);
                await Pause(PartsSeconds / parts.Count);
            }
    }
}
