namespace Tovana.Contents.Logic.LD413;

/// <summary>A fishing trip from the morning into the night, on which Bimo wants other fish each time.</summary>
public sealed class LD413Scene : Lecture
{
    private const float FishSize = 185;
    private const int BoatOrder = 30, FishOrder = 20, RopeOrder = 40;

    private static readonly Vector2 s_boat = new(-430, 95), s_bubble = new(210, 315), s_rest = new(0, -250);
    private static readonly Rect s_water = new(-560, -330, 1120, 330);

    /// <summary>Where the fish are at first, in another order every time.</summary>
    private static readonly Vector2[] s_places = [new(-480, -90), new(60, -300), new(470, -60), new(-220, -310), new(-150, -60), new(330, -290), new(180, -110), new(-470, -290)];

    private static readonly Round[] s_rounds =
    [
        new(Daytime.Day, 3, LD413_SoundKey.hi0, LD413_SoundKey.ask0, LD413_SoundKey.smile0,
            [Animals.Get("fish"), Animals.Get("blue fish"), Animals.Get("green fish")], ["", LD413_SoundKey.blue0, LD413_SoundKey.green0]),
        new(Daytime.Day, 3, LD413_SoundKey.hi1, LD413_SoundKey.ask1, LD413_SoundKey.smile1,
            [Animals.Get("turtle"), Animals.Get("squid"), Rigs.Animal(Pictures.Get("blowfish"))], ["", LD413_SoundKey.squid1, LD413_SoundKey.puffer1]),
        new(Daytime.Evening, 4, LD413_SoundKey.hi2, LD413_SoundKey.ask2, LD413_SoundKey.smile2,
            [Animals.Get("pink fish"), Animals.Get("purple fish"), Animals.Get("fish")], ["", LD413_SoundKey.purple2, LD413_SoundKey.orange2]),
        new(Daytime.Night, 4, LD413_SoundKey.hi3, LD413_SoundKey.ask3, LD413_SoundKey.smile3,
            [Jellyfish(Colors.Yellow), Jellyfish(Colors.Pink), Jellyfish(Colors.Blue)], ["", LD413_SoundKey.pink3, LD413_SoundKey.blue3]),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, LD413_ShareData, StageBase>(Code);
        LayTrip(scene.Share);
        foreach (var round in s_rounds)
            scene.Stage<LD413_Stage>(stage =>
            {
                stage.behind = new Node("behind the fish", stage.Node);
                stage.behind.Area(new(Backdrop.Width, 1080));
                var wish = round.Kinds[0].ToPicture("idle", 0).InBubble(-0.8f);
                stage.speech = stage.Node.Picture(wish, s_bubble, 230, order: 50).Node;
                // As many as are asked for, and the others in turns.
                stage.fish = [.. Game.Current.Random.Shuffle(s_places).Select((place, i) => LD413_Fish.Add(
                    stage.Node, round.Kinds[KindAt(i, round.Count)], KindAt(i, round.Count), place, s_water, FishSize, FishOrder + i))];
                (stage.time, stage.requiredCorrect, stage.replies) = (round.Time, round.Count, round.Replies);
                (stage.hi, stage.question, stage.smile) = (round.Hi, round.Question, round.Smile);
            });
    }

    private static void LayTrip(LD413_ShareData trip)
    {
        trip.day = Backdrops.Waterline.AddTo(trip.Node).FadesInto(Daytime.Evening);
        trip.evening = Backdrops.Waterline.At(Daytime.Evening).AddTo(trip.Node).FadesInto(Daytime.Night);
        trip.boat = LD413_Boat.Add(trip.Node, Cast.Bimo, Colors.Red, s_boat, BoatOrder);
        trip.rope = LD413_Rope.Add(trip.Node, trip.boat.Tip, s_rest, RopeOrder);
        trip.Begin();
    }

    private static int KindAt(int place, int wanted) => place < wanted ? 0 : 1 + (place % 2);

    private static SkeletonData Jellyfish(Color color) => Rigs.Animal(Pictures.Get("jellyfish").Tint(color));

    /// <param name="Count">How many fish are wanted.</param>
    /// <param name="Hi">Is said at first.</param>
    /// <param name="Question">The task.</param>
    /// <param name="Smile">Is said with the last fish.</param>
    /// <param name="Kinds">Who swims there; the first kind is wanted.</param>
    /// <param name="Replies">What is said to each kind.</param>
    private sealed record Round(Daytime Time, int Count, string Hi, string Question, string Smile, SkeletonData[] Kinds, string[] Replies);
}
