namespace Tovana.Contents.Logic.LD407;

/// <summary>Five robots, each with a hole in its belly and three parts to choose from.</summary>
public sealed class LD407Scene : Lecture
{
    private const float Size = 1.45f, PartHeight = 104, Apart = 225;

    /// <summary>The middle of the belly, seen from the hip.</summary>
    private static readonly Vector2 s_belly = new(0, 48);

    private static readonly (Backdrop Where, uint Paint, string Hi, string Question, string Praise, string Smile, (string Part, string? Reason)[] Parts)[] s_rounds =
    [
        (Backdrops.PlayStreet, 0xE8503A, LD407_SoundKey.intro0, LD407_SoundKey.intro1, LD407_SoundKey.right0, LD407_SoundKey.dance0,
            [("star", LD407_SoundKey.star0), ("gear", null), ("red heart", LD407_SoundKey.heart0)]),
        (Backdrops.Garden, 0x3FA7D6, LD407_SoundKey.hello1, LD407_SoundKey.ask1, LD407_SoundKey.right1, LD407_SoundKey.dance1,
            [("red heart", null), ("droplet", LD407_SoundKey.drop1), ("crescent moon", LD407_SoundKey.moon1)]),
        // From the other side a house far away stands between the parts.
        (Backdrops.Meadow.FromOneSide, 0xF2A63B, LD407_SoundKey.hello2, LD407_SoundKey.ask2, LD407_SoundKey.right2, LD407_SoundKey.dance2,
            [("light bulb", LD407_SoundKey.bulb2), ("key", LD407_SoundKey.key2), ("battery", null)]),
        (Backdrops.Street.At(Daytime.Night), 0x8E6BD8, LD407_SoundKey.hello3, LD407_SoundKey.ask3, LD407_SoundKey.right3, LD407_SoundKey.dance3,
            [("gear", LD407_SoundKey.gear3), ("white flower", LD407_SoundKey.flower3), ("star", null)]),
        (Backdrops.Park.In(Season.Winter), 0x4BB58A, LD407_SoundKey.hello4, LD407_SoundKey.ask4, LD407_SoundKey.right4, LD407_SoundKey.dance4,
            [("trophy", LD407_SoundKey.cup4), ("bell", null), ("light bulb", LD407_SoundKey.light4)]),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        foreach (var round in s_rounds)
            scene.Stage<LD407_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var ground = round.Where.Where(Place.Ground).Bottom - 30;
                stage.hero = stage.Node.Figure(Robot(Color.Rgb(round.Paint)), new(-380, ground), Size, order: 30);
                var hole = PartPlace.On(stage.hero, "body", Pictures.Get(Array.Find(round.Parts, static part => part.Reason is null).Part), s_belly, PartHeight, order: 31);
                var bench = stage.AddBench(new(330, ground), new(700, 170), Colors.Wood);
                stage.Offer(new(hole, round.Question, round.Praise), bench, Apart, [.. round.Parts.Select(static part => (Pictures.Get(part.Part), part.Reason))]);
                stage.door = SlidingDoor.Add(stage.Node, Color.Rgb(0x7FA3C7));
                (stage.hi, stage.smile) = (round.Hi, round.Smile);
                stage.showHandGuideAtAppear = round == s_rounds[0];
            });
    }

    private static SkeletonData Robot(Color paint) => Cast.Of(new Look("robot", Color.Rgb(0xB9C0CE))
    {
        Head = "robot",
        Shirt = paint,
        Shoes = Colors.Ink,
        Build = new(Width: 1.35f, Legs: 1.05f, Head: 1.05f) { Limbs = 0.8f },
    });
}
