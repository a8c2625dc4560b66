using Tovana.Contents.Math.MM519.Scripts;

namespace Tovana.Contents.Math.MM519;

/// <summary>Two friends sit far apart, and a fox wants to sit near one of them: in the meadow, on the farm, and at the castle.</summary>
public sealed class MM519Scene : Lecture
{
    private const float FriendX = 600, SeatHeight = 112, ChairsApart = 185, Floor = -310, FriendHeight = 335;
    private const int ChairOrder = 10, FriendOrder = 20, FoxOrder = 30;

    private static readonly Party[] s_parties =
    [
        new(Backdrops.Meadow.In(Season.Autumn), Colors.Red, static () => (Cast.Vezo, Cast.Dozo), MM519_SoundKey.kr_mm519_na2_04, MM519_SoundKey.kr_mm519_na2_05),
        new(Backdrops.FarmYard, Colors.Blue, static () => (Guests.Get("frog"), Guests.Get("cow")), MM519_SoundKey.kr_mm519_na2_06, MM519_SoundKey.kr_mm519_na2_07),
        new(Backdrops.Castle, Colors.Purple, static () => (Guests.Get("princess"), Guests.Get("witch")), MM519_SoundKey.kr_mm519_na2_08, MM519_SoundKey.kr_mm519_na2_09),
    ];

    /// <summary>The answer is the friend whose chairs are right; a task may also name the one from whom they are far. The last line tells where the other chairs are.</summary>
    private static readonly (int Party, int Chairs, int? Answer, int? Asked, string Task, string Why)[] s_rounds =
    [
        (0, 2, null, null, MM519_SoundKey.kr_mm519_na2_01, ""),
        (1, 4, null, null, MM519_SoundKey.kr_mm519_na2_03, ""),
        (2, 4, null, null, MM519_SoundKey.kr_mm519_na2_03, ""),
        (0, 2, 1, 1, MM519_SoundKey.kr_mm519_na2_13, MM519_SoundKey.NearChick),
        (1, 4, 0, 1, MM519_SoundKey.kr_mm519_na2_14, MM519_SoundKey.NearCow),
        (2, 4, 0, 0, MM519_SoundKey.kr_mm519_na2_15, MM519_SoundKey.NearWitch),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFE3C8));
        foreach (var round in s_rounds)
            scene.Stage<MM519_Stage>(stage =>
            {
                var party = s_parties[round.Party];
                (stage.task, stage.why, stage.answer, stage.asked, stage.comments) = (round.Task, round.Why, round.Answer, round.Asked, [party.NearFirst, party.NearSecond]);
                (round.Answer is null ? party.Place : party.Place.At(Daytime.Evening)).AddTo(stage.Node);
                var (first, second) = party.Friends();
                // In each play they sit the other way round, or not.
                int[] sides = [.. new[] { -1, 1 }.ExShuffle()];
                stage.friends = [Sit(stage.Node, first, sides[0] * FriendX, party.Chairs), Sit(stage.Node, second, sides[1] * FriendX, party.Chairs)];
                // The hand points out the first right one: in each play it may be another.
                stage.chairs = [.. Enumerable.Range(0, round.Chairs).ExShuffle().Select(i => Free(stage.Node, friend: i % 2, sides[i % 2] * (FriendX - ((1 + (i / 2)) * ChairsApart)), party.Chairs))];
                Fox(stage);
                stage.stageClear = stage.Node.Effect(Particles.Clear);
            });
    }

    private static void Fox(MM519_Stage stage)
    {
        stage.vezez = stage.Node.Figure(Cast.Vezez, new(0, -515), height: 390, order: FoxOrder);
        stage.vezez.Node.Area(new(220, 360), new(0, 180));
        stage.fox = stage.vezez.Node.Add<LoosePiece>();
    }

    private static SkeletonRenderer Sit(Node stage, SkeletonData friend, float x, Color color)
    {
        Chair(stage, new(x, Floor), color);
        var figure = stage.Figure(friend, new(x, Floor + SeatHeight), height: FriendHeight, order: FriendOrder);
        figure.State.Set(0, "sit", loop: true);
        return figure;
    }

    /// <param name="friend">Who is near.</param>
    private static MM519_Chair Free(Node stage, int friend, float x, Color color)
    {
        var chair = Chair(stage, new(x, Floor), color);
        chair.Area(new(180, 330), new(0, 150));
        return chair.Add<MM519_Chair>(own => (own.friend, own.Spot, own.Swelling) = (friend, static _ => new(0, SeatHeight), 1.3f));
    }

    private static Node Chair(Node stage, Vector2 at, Color color)
    {
        var node = new Node("chair", stage) { LocalPosition = new(at, 0) };
        var picture = ChairPicture(color);
        node.Picture(picture, new(0, (picture.Size.Y / 2) - 10), order: ChairOrder);
        return node;
    }

    private static Picture ChairPicture(Color color) => Picture.Draw($"chair from the front {color}", 190, 310, p => p.At(0, -145, p =>
    {
        p.Fill(Shape.Ellipse(new(-90, -10, 180, 26)), Colors.Shadow);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Craft.Box(side * 50, 60, 14, 110, 5), Colors.Wood.Darker(0.35f));
            p.Fill(Craft.Box(side * 62, 190, 16, 180, 8), Colors.Wood.Darker(0.12f));
            p.Fill(Craft.Box(side * 70, 48, 18, 100, 6), Colors.Wood);
        }
        p.Solid(Craft.Box(0, 236, 150, 84, 26), color, 10);
        p.Solid(Craft.Box(0, 104, 172, 40, 18), color, 12);
    }));

    /// <param name="NearFirst">The key of what is told of a fox who sits near the first friend.</param>
    private sealed record Party(Backdrop Place, Color Chairs, Func<(SkeletonData First, SkeletonData Second)> Friends, string NearFirst, string NearSecond);
}
