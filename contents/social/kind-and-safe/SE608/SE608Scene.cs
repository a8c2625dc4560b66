using Tovana.Contents.Social.SE608.Scripts;

namespace Tovana.Contents.Social.SE608;

/// <summary>Vezo and Vovev hide toys from each other, without knowing it. The child sees all of it, and tells what a friend can't know.</summary>
public class SE608Scene : FriendQuizScene
{
    private const float FriendSize = 1.2f, Apart = 530, FriendsFeet = -450, PlacesFeet = -240;

    /// <summary>Something to hide a toy in, how high it is, and what its doors sound like.</summary>
    protected sealed record Furniture(Picture Closed, Picture? Open, float Height, string Sound = "");

    /// <param name="IsVezo">Whether the toy is Vezo's; else it is Vovev's.</param>
    /// <param name="Places">Where it is hidden first, where then, and one more.</param>
    protected sealed record Round(bool IsVezo, string Toy, string Question, string Why, params Furniture[] Places);

    protected static Furniture Box { get; } = new(Things.Box(Colors.Orange), Things.Box(Colors.Orange, isOpen: true), 250);
    protected static Furniture Chest { get; } = new(Things.Chest(), Things.Chest(isOpen: true), 330);
    protected static Furniture Sofa { get; } = new(Things.Sofa(Colors.Red), null, 245);
    protected static Furniture Basket { get; } = new(Things.Basket(), null, 250);
    protected static Furniture Wardrobe(Color color) => new(Things.Wardrobe(color: color), Things.Wardrobe(isOpen: true, color), 400, SE608_SoundKey.drawerOpen);

    private static Furniture Bed => new(Things.Bed(Colors.Blue), null, 345);

    protected virtual Backdrop Where => Backdrops.Nursery;

    protected virtual IEnumerable<Round> Rounds =>
    [
        new(true, "teddy bear", SE608_SoundKey.narr_3, SE608_SoundKey.narr_7, Box, Sofa, Chest),
        new(false, "small airplane", SE608_SoundKey.narr_10, SE608_SoundKey.narr_13, Chest, Box, Sofa),
        new(false, "sauropod", SE608_SoundKey.narr_14, SE608_SoundKey.narr_15, Sofa, Chest, Basket),
        new(true, "yo-yo", SE608_SoundKey.narr_16, SE608_SoundKey.narr_17, Basket, Box, Sofa),
        new(false, "car", SE608_SoundKey.narr_18, SE608_SoundKey.narr_19, Bed, Chest, Box),
        new(true, "soccer ball", SE608_SoundKey.narr_20, SE608_SoundKey.narr_21, Box, Wardrobe(Colors.Yellow), Basket),
    ];

    protected sealed override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF6D2DC));
        foreach (var round in Rounds)
            scene.Stage<SE608_Stage>(stage =>
            {
                Where.AddTo(stage.Node);
                SkeletonRenderer Stand(SkeletonData who) => stage.Node.Figure(who, new(0, FriendsFeet), FriendSize, order: 30);
                (stage.friend, stage.guest) = round.IsVezo ? (Stand(Cast.Vezo), Stand(Cast.Vovev)) : (Stand(Cast.Vovev), Stand(Cast.Vezo));
                var spots = Arrange.Row(round.Places.Length, Apart).ToArray();
                spots.ExListShuffle();
                HidingPlace[] places = [.. round.Places.Zip(spots, (look, spot) => HidingPlace.Add(stage.Node, look.Closed, look.Open, spot + new Vector2(0, PlacesFeet), look.Height, order: 10))];
                foreach (var (place, look) in places.Zip(round.Places))
                    (place.opens, place.goesIn, place.comesOut) = (look.Sound, SE608_SoundKey.hideItem, SE608_SoundKey.findItem);
                (stage.first, stage.second, stage.toy) = (places[0], places[1], Pictures.Get(round.Toy));
                foreach (var (place, reply) in places.Zip(["", round.IsVezo ? SE608_SoundKey.moved_vezo : SE608_SoundKey.moved_vovev, SE608_SoundKey.narr_4]))
                    stage.Offer(place.Node, "", reply);
                (stage.question, stage.why) = (round.Question, round.Why);
                (stage.goes, stage.finds, stage.wants, stage.brings, stage.thanks) = round.IsVezo
                    ? (SE608_SoundKey.narr_0, SE608_SoundKey.narr_1, SE608_SoundKey.narr_5, SE608_SoundKey.give_vovev, SE608_SoundKey.cha_success_0)
                    : (SE608_SoundKey.narr_8_1, SE608_SoundKey.narr_9, SE608_SoundKey.narr_11, SE608_SoundKey.give_vezo, SE608_SoundKey.cha_success_1);
            });
    }
}
