using Tovana.Contents.Math.MN417.Script;

namespace Tovana.Contents.Math.MN417;

/// <summary>Four dark skies with six to nine lights.</summary>
public sealed class MN417Scene : Lecture
{
    private const float StarsY = -400, StarsApart = 290, LightsApart = 205, Thing = 120;

    private static readonly (Backdrop Sky, string Light, int Count, int[] Answers, string Question, string Answered, string Number)[] s_skies =
    [
        (Backdrops.SnowField.At(Daytime.Night), "snowflake", 6, [5, 6, 7], MN417_SoundKey.kr_mn417_na_01_b, MN417_SoundKey.mn417_snow_3, MN417_SoundKey.kr_m_na_16_01),
        (Backdrops.Space, "rocket", 7, [7, 6, 8], MN417_SoundKey.kr_mn417_na_02_b, MN417_SoundKey.mn417_rocket_4, MN417_SoundKey.kr_m_na_17_01),
        (Backdrops.AmusementPark.At(Daytime.Night), "balloon", 8, [7, 9, 8], MN417_SoundKey.kr_mn417_na_03_b, MN417_SoundKey.mn417_balloon_3, MN417_SoundKey.kr_m_na_18_01),
        (Backdrops.NightSky, "red-paper-lantern", 9, [8, 9, 10], MN417_SoundKey.kr_mn417_na_04_b, MN417_SoundKey.mn417_globe_2, MN417_SoundKey.kr_m_na_19_01),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 9);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN417_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x2B2A55));
        scene.Share.dozo = scene.Share.Node.Figure(Cast.Dozo, new(560, -470), 0.85f, order: 30);
        var room = scene.Share.dozo.LocalBounds;
        scene.Share.dozo.Node.Area(room.Size, room.Center);
        scene.Share.startSlot = scene.Share.Node.Picture(s_gap, new(530, 40), 160, order: 12).Node;
        scene.Share.starParticle = scene.Share.Node.Effect(Particles.Sparkle, order: 10);
        foreach (var sky in s_skies)
            scene.Stage<MN417_Stage>(stage =>
            {
                sky.Sky.AddTo(stage.Node);
                (stage.question, stage.answered, stage.number) = (sky.Question, sky.Answered, sky.Number);
                stage.items = [.. Arrange.Rows(sky.Count, 2, new(LightsApart, 215)).Select(at => Light(stage.Node, sky.Light, at + new Vector2(-130, 130)))];
                var answers = Game.Current.Random.Shuffle(sky.Answers);
                stage.stars = [.. answers.Zip(Arrange.Row(answers.Length, StarsApart), (number, at) => Star(stage.Node, number, at + new Vector2(-130, StarsY)))];
                stage.correctStar = stage.stars[Array.IndexOf(answers, sky.Count)];
            });
    }

    private static MN417_Item Light(Node stage, string thing, Vector2 at)
    {
        var light = new Node(thing, stage) { LocalPosition = new(at, 0) };
        light.Add<CircleCollider>(static area => (area.Radius, area.IsTrigger) = (95, true));
        return light.Add<MN417_Item>(item =>
        {
            item.touchOBJ = light.Picture(s_ring, default, 200, order: 10).Node;
            item.bulb = light.Picture(s_bulb, default, 176, order: 11);
            item.baseOBJ = light.Picture(Pictures.Get(thing), default, Thing, order: 12);
            item.spine = light.Figure(Rigs.Prop(Pictures.Get(thing), Thing), new(0, -Thing / 2), order: 12);
        });
    }

    private static Node Star(Node stage, int number, Vector2 at)
    {
        var star = stage.Picture(Pictures.Star, at, 230, order: 40).Node;
        star.Name = $"star {number}";
        star.Words($"{number}", new(0, -8), 96, Color.Rgb(0x8A4B00), order: 41);
        return star;
    }

    private static readonly Picture s_ring = Picture.Draw("ring", 240, 240, static p => p.Fill(Shape.Circle(116), Color.Rgb(0xFF9A3D)));

    private static readonly Picture s_bulb = Picture.Draw("bulb", 200, 200, static p =>
    {
        p.Fill(Shape.Circle(98), Color.Rgb(0xFFE58A));
        p.Fill(Shape.Circle(86), Color.Rgb(0xFFF9DE));
    });

    /// <summary>Where a star is missing in the sky.</summary>
    private static readonly Picture s_gap = Picture.Draw("gap", 240, 240, static p =>
    {
        p.Fill(Shape.Star(5, 116, 58), Color.Rgb(0xFFE58A));
        p.Fill(Shape.Star(5, 98, 49), Color.Rgb(0x3A3768));
    });
}
