namespace Tovana.Contents.Logic.LD404;

/// <summary>Five friends on their way, and the bags that hang there for them.</summary>
[SoundsOf(typeof(OnlyShown))]
public sealed class LD404Scene : Lecture
{
    private const float RailHeight = 460, RackAt = 250, Apart = 225;

    private static readonly Vector2 s_bubble = new(-330, 285);

    /// <summary>How large each bag is in its owner's hand.</summary>
    private static readonly float[] s_goalSizes = [0.53f, 0.53f, 0.56f, 0.56f, 0.6f];

    /// <summary>The first bag is the right one, and there is a reason against each of the others.</summary>
    private static readonly (Backdrop Where, SkeletonData Friend, Bag[] Bags, string Hi, string Look, string[] WhyNot, string Smile)[] s_rounds =
    [
        (Backdrops.BusStop, Cast.Vovev,
            [new(BagKind.Backpack, 0xF27FA5), new(BagKind.Suitcase, 0x5B9BE0), new(BagKind.Tote, 0xF7B84B)],
            LD404_SoundKey.hiFemale, LD404_SoundKey.narr, [LD404_SoundKey.suitcase_0, LD404_SoundKey.tote_0], LD404_SoundKey.smileFemale),
        (Backdrops.Beach, Cast.Dodu,
            [new(BagKind.Tote, 0x3FB58C), new(BagKind.Tote, 0xF2705C), new(BagKind.Tote, 0x8E7BE0)],
            LD404_SoundKey.hiMale, LD404_SoundKey.narr, [LD404_SoundKey.red_1, LD404_SoundKey.purple_1], LD404_SoundKey.smileMale),
        (Backdrops.RailwayStation, Cast.Dozo,
            [new(BagKind.Suitcase, 0xE0913C, "tropical fish"), new(BagKind.Suitcase, 0xE0913C, "sunflower"), new(BagKind.Suitcase, 0xE0913C, "rocket")],
            LD404_SoundKey.hiMale_2, LD404_SoundKey.lookMale_2, [LD404_SoundKey.flower_2, LD404_SoundKey.rocket_2], LD404_SoundKey.smileMale_2),
        (Backdrops.Mountainside.In(Season.Autumn), Guests.Get("girl"),
            [new(BagKind.Backpack, 0x3D8BE0, Pattern: BagPattern.Dots), new(BagKind.Backpack, 0x3D8BE0, Pattern: BagPattern.Stripes), new(BagKind.Backpack, 0x3D8BE0, Pattern: BagPattern.Waves)],
            LD404_SoundKey.hiFemale_3, LD404_SoundKey.lookFemale_3, [LD404_SoundKey.stripes_3, LD404_SoundKey.waves_3], LD404_SoundKey.smileFemale_3),
        (Backdrops.Street.In(Season.Winter).At(Daytime.Evening), Guests.Get("grandmother"),
            [new(BagKind.Purse, 0xC0408F, "rose"), new(BagKind.Purse, 0x2FA59A, "rose"), new(BagKind.Purse, 0xC0408F, "star"), new(BagKind.Purse, 0x2FA59A, "star")],
            LD404_SoundKey.hiFemale_4, LD404_SoundKey.lookFemale_4, [LD404_SoundKey.green_4, LD404_SoundKey.star_4, LD404_SoundKey.greenStar_4], LD404_SoundKey.smileFemale_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3A8));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<LD404_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var ground = round.Where.Where(Place.Ground).Bottom;
                stage.Node.Picture(Rack.Draw(round.Bags.Length * Apart, RailHeight), new(RackAt, ground + (RailHeight / 2)), RailHeight + Rack.Over, order: 10);
                Picture[] bags = [.. round.Bags.Select(static bag => bag.Draw())];
                stage.Ask(round.Friend, new(-560, ground - 30), bags[0], s_bubble, Bag.Height);
                stage.LayOut(bags, round.WhyNot, new(RackAt, ground + RailHeight - 22 - Bag.Height), Apart, Bag.Height);
                stage.goalScale = s_goalSizes[i];
                (stage.hi, stage.look, stage.smile) = (round.Hi, round.Look, round.Smile);
            });
    }
}
