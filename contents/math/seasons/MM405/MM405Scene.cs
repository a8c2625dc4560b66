/*
 * Lays out the farm yard: four beds with grey flowers, friends and birds that react, bees, and a
 * tray of coloured flowers to plant. A flower's index in s_beds ties everything together: it picks
 * the picture, numbers the bed's platform and is the platformCorrectIndex of the flowers made for
 * it. AddBed and Flower must therefore be given the same index for a match.
 */
namespace Tovana.Contents.Math.MM405;

/// <summary>A farm with four flower beds. Grey flowers tell what grows in each.</summary>
public sealed class MM405Scene : OpenWorldScene
{
    private const float Width = 2600, Horizon = -140, FlowerHeight = 160, FlowerWidth = 130, BedPlace = -215;

    private static readonly Vector2 s_bed = new(420, 150);

    /// <summary>Where flowers stand in a bed; neighbours are near enough to sparkle together.</summary>
    private static readonly Vector2[] s_spots = [new(0, -12), new(-98, 6), new(98, 6)];

    /// <summary>
    /// The order sets the beds from left to right and the flower numbers 0 to 3; the friends and
    /// birds use types from 10 up, so a fifth bed still fits.
    /// </summary>
    private static readonly (string Flower, string Owner)[] s_beds =
        [("sunflower", MM405_SoundKey.Sunflowers_1), ("tulip", MM405_SoundKey.Tulips_1), ("rose", MM405_SoundKey.Roses_1), ("blossom", MM405_SoundKey.ForgetMeNots_1)];

    protected override void Build() => Build<PabboMM405, PlacedThing>(Backdrops.FarmYard.In(Season.Summer), Width, Horizon, static stage =>
    {
        stage.Node.SparklingSky();
        // Centres the four beds around x = 0, at -660, -220, 220 and 660.
        for (var i = 0; i < s_beds.Length; i++)
            AddBed(stage, i, new((i - 1.5f) * 440, BedPlace));
        Friend(stage, 10, Cast.Rudov, new(0, -150), MM405_SoundKey.Rudov);
        Friend(stage, 11, Cast.Komi, new(-440, -150), MM405_SoundKey.Komi);
        Friend(stage, 12, Guests.Get("grandmother"), new(440, -150), MM405_SoundKey.Woman);
        // The birds must all exist before they are tied, since each one's ties hold the other two.
        PlavoOpenWorldReactionObject[] hens = [Bird(stage, 13, "chicken", new(-1010, -160), MM405_SoundKey.Hen), Bird(stage, 14, "chick", new(-1120, -215), MM405_SoundKey.Chick), Bird(stage, 15, "chick", new(-930, -225))];
        // When one of them is touched, the whole family joins in.
        foreach (var hen in hens)
            hen.ties = [.. hens.Where(own => own != hen)];
        foreach (var x in new[] { -700, -200, 350 })
            PabboOpenWorldBee.Add(stage.Node, new(x, 60));
        // Tray order: rose, sunflower, blossom, tulip, so it doesn't repeat the order of the beds.
        // Each index of s_beds has to appear once, and each flower comes as often as a bed has
        // spots, three times.
        int[] order = [2, 0, 3, 1];
        stage.AddTray(Color.Rgb(0xFFF3DC), [.. order.Select(flower => new[] { new ObjectPair(flower, Look(flower), () => Flower(stage, flower)) { Count = s_spots.Length } })]);
    });

    private static Picture Look(int flower) => BedFlowers.Get(s_beds[flower].Flower);

    private static void AddBed(PabboMM405 stage, int flower, Vector2 at)
    {
        stage.Node.Soil(at, s_bed);
        // A spot marks the flower's foot, so the picture's centre is raised by half its height.
        foreach (var spot in s_spots)
            stage.Node.Picture(Look(flower).Grey(), at + spot + new Vector2(0, FlowerHeight / 2), FlowerHeight, order: 1).ExSetAlpha(0.75f);
        stage.Platform(flower, at, s_bed, s_beds[flower].Owner, s_spots);
    }

    private static PabboMM405Item Flower(PabboMM405 stage, int flower)
    {
        var node = stage.Node.Figure(Rigs.Prop(Look(flower), FlowerHeight), default).Node;
        // A rose alone is too narrow for a finger.
        node.Area(new(FlowerWidth, FlowerHeight), new(0, FlowerHeight / 2));
        return node.Add<PabboMM405Item>(own =>
        {
            (own.platformCorrectIndex, own.tapKey) = (flower, MM405_SoundKey.mm407_05_wobble);
            own.particleCorrect = node.Effect(Particles.Twinkle, at: new(0, FlowerHeight * 0.7f));
        });
    }

    private static void Friend(PabboMM405 stage, int type, SkeletonData figure, Vector2 at, string line) => Add(stage, type, figure, at, 0.62f, line, "greeting");

    private static PlavoOpenWorldReactionObject Bird(PabboMM405 stage, int type, string bird, Vector2 at, string sound = "") =>
        Add(stage, type, Animals.Get(bird), at, 0.8f, sound, "surprise").Node.Get<PlavoOpenWorldReactionObject>()!;

    private static GardenFriend Add(PabboMM405 stage, int type, SkeletonData figure, Vector2 at, float size, string sound, string reaction)
    {
        // The type is set along with destroyable = false, and the friend joins the stage's
        // characters, whichever helper asked for it.
        var friend = stage.Node.Figure(figure, at, size).Placeable<GardenFriend>(own => (own.objectType, own.destroyable) = (type, false), sound, reaction);
        stage.characters.Add(friend);
        return friend;
    }
}
