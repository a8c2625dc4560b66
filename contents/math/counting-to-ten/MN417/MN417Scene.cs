using Tovana.Contents.Math.MN417.Script;
using Tovana.Contents.Math.MN417.Scripts;

namespace Tovana.Contents.Math.MN417;

/// <summary>Four dark skies with six to nine lights.</summary>
public sealed class MN417Scene : Lecture
{
    private const float StarsY = -400, StarsApart = 290, LightsApart = 205;

    private static readonly (Backdrop Sky, string Light, int Count, int[] Answers, string Question, string Answered, string Number)[] s_skies =
    [
        (Backdrops.SnowField.At(Daytime.Night), "snowflake", 6, [5, 6, 7], MN417_SoundKey.kr_mn417_na_01_b, MN417_SoundKey.mn417_snow_3, MN417_SoundKey.kr_m_na_16_01),
        (Backdrops.Space, "rocket", 7, [7, 6, 8], MN417_SoundKey.kr_mn417_na_02_b, MN417_SoundKey.mn417_rocket_4, MN417_SoundKey.kr_m_na_17_01),
        (Backdrops.AmusementPark.At(Daytime.Night), "balloon", 8, [7, 9, 8], MN417_SoundKey.kr_mn417_na_03_b, MN417_SoundKey.mn417_balloon_3, MN417_SoundKey.kr_m_na_18_01),
        (Backdrops.NightSky, "red-paper-lantern", 9, [8, 9, 10], MN417_SoundKey.kr_mn417_na_04_b, MN417_SoundKey.mn417_globe_2, MN417_SoundKey.kr_m_na_19_01),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, MN417_ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x2B2A55));
        scene.Share.dozo = scene.Share.Node.Figure(Cast.Dozo, new(560, -470), 0.85f, order: 30);
        scene.Share.startSlot = scene.Share.Node.Picture(Pictures.Star, new(560, 170), 200, order: 12).Node;
        scene.Share.startSlot.Get<SpriteRenderer>()!.Color = new Color(0.4f, 0.4f, 0.7f, 0.45f);
        scene.Share.starParticle = scene.Share.Node.Effect(Particles.Sparkle, order: 10);
        foreach (var sky in s_skies)
            scene.Stage<MN417_Stage>(stage =>
            {
                sky.Sky.AddTo(stage.Node);
                (stage.question, stage.answered, stage.number) = (sky.Question, sky.Answered, sky.Number);
                stage.items = [.. Arrange.Rows(sky.Count, 2, new(LightsApart, 215)).Select(at => Light(stage.Node, sky.Light, at + new Vector2(-130, 130)))];
                stage.stars = [.. sky.Answers.Zip(Arrange.Row(sky.Answers.Length, StarsApart), (number, at) => Star(stage.Node, number, at + new Vector2(-130, StarsY)))];
                stage.correctStar = stage.stars[Array.IndexOf(sky.Answers, sky.Count)];
            });
    }

    private static MN417_Item Light(Node stage, string thing, Vector2 at)
    {
        var light = new Node(thing, stage) { LocalPosition = new(at, 0) };
        light.Add<CircleCollider>(static area => (area.Radius, area.IsTrigger) = (95, true));
        return light.Add<MN417_Item>(item =>
        {
            item.touchOBJ = light.Picture(s_halo, default, 200, order: 10).Node;
            item.baseOBJ = light.Picture(Pictures.Get(thing), default, 140, order: 11);
            item.baseOBJ.Color = new Color(0.25f, 0.25f, 0.45f);
        });
    }

    private static Node Star(Node stage, int number, Vector2 at)
    {
        var star = stage.Picture(Pictures.Star, at, 230, order: 40).Node;
        star.Name = $"star {number}";
        star.Words($"{number}", new(0, -8), 96, Color.Rgb(0x8A4B00), order: 41);
        return star;
    }

    private static readonly Picture s_halo = Picture.Draw("halo", 240, 240, static p =>
    {
        p.Fill(Shape.Circle(112), Color.Rgb(0xFFF3B0).WithAlpha(0.35f));
        p.Stroke(Shape.Circle(100), Color.Rgb(0xFFE066), 9);
    });
}
