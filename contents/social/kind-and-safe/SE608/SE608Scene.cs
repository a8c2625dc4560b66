using Tovana.Contents.Social.SE608.Scripts;

namespace Tovana.Contents.Social.SE608;

/// <summary>Two friends hide toys from each other in the garden, without knowing it. The child sees all of it, and tells what a friend can't know.</summary>
public class SE608Scene : FriendQuizScene
{
    private const float FriendSize = 1.2f, Apart = 530, FriendsFeet = -450, PlacesFeet = -240;

    /// <summary>Something to hide a toy in, how high it is, and what its doors sound like.</summary>
    protected sealed record Furniture(Picture Closed, Picture? Open, float Height, string Sound = "");

    /// <param name="IsFirst">Whether the toy belongs to the first friend; else it is the second one's.</param>
    /// <param name="Places">Where it is hidden first, where then, and one more.</param>
    protected sealed record Round(bool IsFirst, string Toy, string Question, string Why, params Furniture[] Places);

    protected static Furniture Box { get; } = new(Things.Box(Colors.Orange), Things.Box(Colors.Orange, isOpen: true), 250);
    protected static Furniture Basket { get; } = new(Things.Basket(), null, 250);

    private static Furniture Kennel => new(Things.Kennel(Colors.Red), null, 330);
    private static Furniture Bush => new(Things.Bush(), null, 260);
    private static Furniture Tent => new(Things.Tent(), null, 330);
    private static Furniture HollowTree => new(Things.HollowTree(), null, 480);

    /// <summary>Two rounds are played in each.</summary>
    protected virtual IReadOnlyList<Backdrop> Where => [Backdrops.Garden, Backdrops.Park.In(Season.Autumn), Backdrops.Meadow.At(Daytime.Evening)];

    protected virtual (SkeletonData First, SkeletonData Second) Friends => (Cast.Dodu, Cast.Rudov);

    protected virtual IEnumerable<Round> Rounds =>
    [
        new(true, "teddy bear", SE608_SoundKey.narr_3, SE608_SoundKey.narr_7, Kennel, Bush, Box),
        new(false, "small airplane", SE608_SoundKey.narr_10, SE608_SoundKey.narr_13, Tent, Kennel, Basket),
        new(false, "sauropod", SE608_SoundKey.narr_14, SE608_SoundKey.narr_15, Bush, Tent, Box),
        new(true, "yo-yo", SE608_SoundKey.narr_16, SE608_SoundKey.narr_17, HollowTree, Basket, Bush),
        new(false, "car", SE608_SoundKey.narr_18, SE608_SoundKey.narr_19, Basket, HollowTree, Tent),
        new(true, "soccer ball", SE608_SoundKey.narr_20, SE608_SoundKey.narr_21, Tent, Bush, Kennel),
    ];

    protected sealed override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF6D2DC));
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<SE608_Stage>(stage =>
            {
                Where[i / 2].AddTo(stage.Node);
                SkeletonRenderer Stand(SkeletonData who) => stage.Node.Figure(who, new(0, FriendsFeet), FriendSize, order: 30);
                (stage.friend, stage.guest) = round.IsFirst ? (Stand(Friends.First), Stand(Friends.Second)) : (Stand(Friends.Second), Stand(Friends.First));
                var spots = Arrange.Row(round.Places.Length, Apart).ToArray();
                spots.ExListShuffle();
                HidingPlace[] places = [.. round.Places.Zip(spots, (look, spot) => HidingPlace.Add(stage.Node, look.Closed, look.Open, spot + new Vector2(0, PlacesFeet), look.Height, order: 10))];
                foreach (var (place, look) in places.Zip(round.Places))
                    (place.opens, place.goesIn, place.comesOut) = (look.Sound, SE608_SoundKey.hideItem, SE608_SoundKey.findItem);
                (stage.first, stage.second, stage.toy) = (places[0], places[1], Pictures.Get(round.Toy));
                foreach (var (place, reply) in places.Zip(["", round.IsFirst ? SE608_SoundKey.moved_0 : SE608_SoundKey.moved_1, SE608_SoundKey.narr_4]))
                    stage.Offer(place.Node, "", reply);
                (stage.question, stage.why) = (round.Question, round.Why);
                (stage.finds, stage.wants, stage.puts) = (SE608_SoundKey.found[i], SE608_SoundKey.back[i], SE608_SoundKey.puts.ElementAtOrDefault(i) ?? "");
                (stage.goes, stage.brings, stage.cheers) = round.IsFirst
                    ? (SE608_SoundKey.narr_0, SE608_SoundKey.give_0, SE608_SoundKey.cha_success_0)
                    : (SE608_SoundKey.narr_8_1, SE608_SoundKey.give_1, SE608_SoundKey.cha_success_1);
            });
        scene.CountsOpening();
    }
}
