namespace Tovana.Contents.Math.MM406;

/// <summary>The play in a season: its scenery slides down, three ants are busy, and a grasshopper makes music.</summary>
public sealed class MM406_SeasonStage : Component
{
    private const float HideYPos = 1000, ShowYPos = 125, SlideSeconds = 1.5f, FadeSeconds = 2, SceneryHeight = 700, Front = -460, Back = -365;

    private static readonly Dictionary<Season, (string[] Food, string Song)> s_acts = new()
    {
        [Season.Spring] = (["seedling", "leafy green", "cherry blossom"], MM406_SoundKey.mm406_08_humming),
        [Season.Summer] = (["strawberry", "cherries", "blueberries"], MM406_SoundKey.mm406_09_humming),
        [Season.Autumn] = (["chestnut", "brown mushroom", "ear of corn"], MM406_SoundKey.mm480_02_guitarloop_03),
        [Season.Winter] = (["bread", "strawberry", "cheese wedge"], MM406_SoundKey.mm406_11_cold),
    };

    /// <summary>What the ants have at home in winter.</summary>
    private static readonly string[] s_store = ["ear of corn", "red apple", "bread", "grapes", "brown mushroom", "cheese wedge"];

    public Season season;
    public Node scenery = null!;
    public MM406_Ant[] ants = [];
    public MM406_Grasshopper grasshopper = null!;

    /// <summary>What falls from the sky, if anything does.</summary>
    public ParticleSystem? weather;

    private readonly List<Node> _sounds = [];

    private bool IsWinter => season == Season.Winter;

    public static MM406_SeasonStage Add(Node stage, Season season)
    {
        var play = new Node("season", stage, active: false);
        return play.Add<MM406_SeasonStage>(own =>
        {
            own.season = season;
            own.scenery = play.Picture(Scenery(season), new(0, HideYPos), SceneryHeight, order: 20).Node;
            own.grasshopper = MM406_Grasshopper.Add(play, new(-220, Back), season);
            // In winter they sit around what they have gathered.
            own.ants = [.. s_acts[season].Food.Select((food, i) => MM406_Ant.Add(play, new((i * 230) + (season == Season.Winter ? 130 : -60), Front + (i % 2 * 34)), food, i))];
            if (season == Season.Winter)
                foreach (var (i, food) in s_store.Index())
                    play.Picture(Pictures.Get(food), new(150 + (i * 95), Back + 30 + (i % 2 * 14)), 120, order: 30 - (i % 2));
            own.weather = season switch
            {
                Season.Autumn => play.Effect(Particles.Leaves, at: new(0, 540), order: 60),
                Season.Winter => play.Effect(Particles.Snow, at: new(0, 540), order: 60),
                _ => null,
            };
            // It falls behind the curtain.
            own.weather?.SortingLayer = SortingLayers.Object;
        });
    }

    /// <summary>Ends when everybody is there, while the scenery still comes down.</summary>
    /// <param name="change">What happens as soon as the scenery hides the rest of the stage.</param>
    public async Task Show(Action change)
    {
        Node.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(MM406_SoundKey.mm406_14_downslide);
        scenery.MoveLocalTo(new Vector2(0, ShowYPos), SlideSeconds).Ease(Ease.OutQuad).OnComplete(() =>
        {
            change();
            weather?.PlayOnce();
        });
        Begin(s_acts[season].Song);
        grasshopper.Play();
        foreach (var ant in ants)
            ant.Play(IsWinter);
        await Wait.Seconds(1, Lifetime.Token);
        if (season is Season.Summer or Season.Winter)
            Begin(IsWinter ? MM406_SoundKey.mn480_03_snowwindloop_02 : MM406_SoundKey.mm480_01_cicadaloop_02);
    }

    /// <summary>In winter an ant gives something to the grasshopper. False when nothing of that kind happens.</summary>
    public async Task<bool> Finish()
    {
        if (!IsWinter)
            return false;
        Fade();
        await ants[0].Share(grasshopper);
        return true;
    }

    /// <summary>Music and cicadas grow silent while the curtain closes.</summary>
    public void Fade()
    {
        foreach (var sound in _sounds)
            sound.FadeAway(FadeSeconds);
        _sounds.Clear();
    }

    protected override void OnDestroy() => _sounds.ForEach(static sound => sound.Destroy());

    private void Begin(string key)
    {
        if (SoundLoader.PlaySfxLoopFromKey(key) is { } sound)
            _sounds.Add(sound);
    }

    /// <summary>A painted cloth on a pole, as it hangs in a theatre.</summary>
    private static Picture Scenery(Season season) => Picture.Draw($"scenery of {season}", 1500, SceneryHeight, p =>
    {
        var cloth = Rect.FromEdges(-740, -350, 740, 330);
        p.Within(Shape.Box(cloth), p => p.Draw(Backdrops.Meadow.In(season).ToPicture(), Rect.Around(new(0, 20), new(Backdrop.Width * 0.68f, Backdrop.Height * 0.68f))));
        p.Solid(Craft.Box(0, 334, 1500, 26, 13), Colors.Wood, 8);
    });
}
